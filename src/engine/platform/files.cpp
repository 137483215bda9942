/*
 * Reads and replaces files, finds assets in a list of folders and keeps the folder for saves.
 * Asset lookups go through the folders in order and take the first match, while listing merges
 * them all. The save folder is shared state, set on first use unless setSaveFolder came before.
 */
#include "engine/platform/files.h"

#include <filesystem>
#include <fstream>
#include <set>

#include <fcntl.h>
#include <unistd.h>

#include <SDL_filesystem.h>

#include "engine/base/log.h"

namespace fs = std::filesystem;

namespace engine {

std::optional<std::string> readFile(const std::string& path) {
    std::ifstream file(path, std::ios::binary);
    // Opening a folder as a stream can succeed, so it is ruled out separately. An empty file gives
    // an empty text, not an empty optional.
    if (!file || fs::is_directory(path)) return {};
    std::string content;
    std::error_code unknown;
    // Only a hint that saves reallocations; the loop reads to the end whatever the size says.
    if (const auto size = fs::file_size(path, unknown); !unknown) content.reserve(size);
    // The last, short block makes read fail, yet gcount still tells its length: 70000 bytes come
    // as 65536 and 4464.
    for (char block[1 << 16]; file.read(block, sizeof block) || file.gcount() > 0;)
        content.append(block, size_t(file.gcount()));
    return content;
}

bool writeFile(const std::string& path, std::string_view content, bool ownerOnly) {
    // Written in the same folder and then renamed, so readers of the path see the old content or
    // the new, never a half. If anything fails before that, the old file stays.
    const std::string beside = path + ".new";
    int file = open(beside.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, ownerOnly ? 0600 : 0644);
    bool good = file >= 0;
    while (good && !content.empty()) {
        // One call may take fewer bytes than offered; the rest goes in the next round.
        ssize_t written = write(file, content.data(), content.size());
        if (written < 0) good = false;
        else content.remove_prefix(size_t(written));
    }
    // The content must be on the disk before the name points to it.
    good = good && fsync(file) == 0;
    if (file >= 0) close(file);
    std::error_code error;
    if (good) fs::rename(beside, path, error);
    if (!good || error) {
        log("could not write " + path);
        fs::remove(beside, error);
        return false;
    }
    return true;
}

static std::vector<std::string> assetFolders() {
    const char* own = std::getenv("VESPERIN_ASSETS");
    std::string all = own ? own : ASSET_FOLDERS;
    std::vector<std::string> folders;
    for (size_t from = 0; from <= all.size();) {
        // Without another colon the end of the text closes the last folder. "a:b" is cut at 1 and
        // 3, then `from` is 4 and the loop ends.
        size_t to = std::min(all.find(':', from), all.size());
        folders.push_back(all.substr(from, to - from));
        from = to + 1;
    }
    return folders;
}

std::string assetPath(const std::string& name) {
    // Built on the first call and kept, so later changes of the environment do not count here.
    static const auto folders = assetFolders();
    for (auto& folder : folders) {
        std::string path = folder + '/' + name;
        if (fs::is_regular_file(path)) return path;
    }
    return {};
}

std::optional<std::string> readAsset(const std::string& name) {
    std::string path = assetPath(name);
    return path.empty() ? std::nullopt : readFile(path);
}

std::vector<std::string> listAssets(const std::string& folder, const std::string& ending) {
    // The set sorts the names and merges those found in several folders.
    std::set<std::string> names;
    for (auto& root : assetFolders()) {
        // With this, a folder that does not exist simply yields no entries.
        std::error_code error;
        for (auto& entry : fs::recursive_directory_iterator(root + '/' + folder, error))
            if (entry.path().extension() == ending)
                names.insert(fs::relative(entry.path(), root + '/' + folder).replace_extension().string());
    }
    return {names.begin(), names.end()};
}

// Created on first use, so it is ready even for calls made while other globals are being set up.
static std::string& folderOfSaves() {
    static std::string folder;
    return folder;
}

const std::string& saveFolder() {
    if (folderOfSaves().empty()) {
        char* own = SDL_GetPrefPath("", "vesperin");
        // Without a path from SDL, a folder relative to the working directory is used.
        setSaveFolder(own ? own : "vesperin-save");
        SDL_free(own);
    }
    return folderOfSaves();
}

// The folder is remembered even if it could not be created. Slashes at the end are dropped,
// "saves//" becoming "saves", but a lone "/" stays.
void setSaveFolder(const std::string& folder) {
    std::error_code error;
    fs::create_directories(folder, error);
    folderOfSaves() = folder;
    while (folderOfSaves().size() > 1 && folderOfSaves().back() == '/') folderOfSaves().pop_back();
}

}  // namespace engine

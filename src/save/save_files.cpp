// Where the saved game meets the disk: in local mode one file a table, and always what could not be understood.
#include <filesystem>
#include <future>

#include "core/popups.h"
#include "engine/base/log.h"
#include "engine/platform/files.h"
#include "save/user_manager.h"

namespace fs = std::filesystem;
using engine::log;

struct UserManager::Writing {
    std::future<bool> stored;
};

namespace {

using Files = std::vector<std::pair<std::string, std::string>>;  ///< path and text

/// No file is replaced before all are on the disk: a full disk must not store a price without what it bought.
bool writeAll(const Files& files) {
    auto staged = [](const std::string& path) { return path + ".next"; };
    bool good = std::all_of(files.begin(), files.end(),
                            [&](auto& file) { return engine::writeFile(staged(file.first), file.second); });
    for (auto& [path, text] : files) {
        std::error_code error;
        if (good) fs::rename(staged(path), path, error);
        good = good && !error;
        if (!good) fs::remove(staged(path), error);
    }
    return good;
}

/// In a list, {"NULL": true} is an empty place just as null is.
void dropEmptyPlaces(rapidjson::Value& json) {
    if (json.IsObject())
        for (auto& member : json.GetObject()) dropEmptyPlaces(member.value);
    if (!json.IsArray()) return;
    for (auto& item : json.GetArray()) {
        if (item.IsObject() && item.HasMember("NULL")) item.SetNull();
        else dropEmptyPlaces(item);
    }
}

}  // namespace

std::string UserManager::fileOf(const SavedTable& table) const { return data_path + table.tableName + ".json"; }

void UserManager::LoadDataInLocal(SavedTable& table) {
    std::error_code error;
    const std::string path = fileOf(table);
    if (!fs::exists(path, error) && !error) return;  // a new player
    auto text = engine::readFile(path);
    if (!text) {
        // Out of the way it can be mended; where it stands it would be written over.
        fs::rename(path, path + ".unreadable", error);
        table.canSave_ = !error;
        m_bSetAside = true;
        return log("Could not read " + path);
    }
    engine::JsonText file(*text, &table.problems_);
    rapidjson::Document row;
    row.CopyFrom(file.root(), row.GetAllocator());
    dropEmptyPlaces(row);
    if (file.isObject()) table.Load(row);
    else table.problems_.push_back("no saved game");
    if (!table.problems_.empty()) table.original_ = *text;
}

void UserManager::SaveInLocal(const std::vector<SavedTable*>& tables) {
    awaitFiles();
    Files files;
    for (SavedTable* table : tables) {
        if (!table->canSave_) continue;
        // Other programs expect a byte-order mark, except on the items.
        const char* mark = table == &m_UserItemData ? "" : "\xEF\xBB\xBF";
        files.emplace_back(fileOf(*table), mark + table->text(Kept::InFile, nullptr));
    }
    std::error_code error;
    fs::create_directories(data_path, error);
    // The disk takes its time with each, and the game goes on meanwhile.
    files_ = std::make_shared<Writing>();
    files_->stored = std::async(std::launch::async, [files = std::move(files)] { return writeAll(files); });
}

void UserManager::awaitFiles() {
    if (auto writing = std::exchange(files_, nullptr); writing && !writing->stored.get()) saveFailed();
}

/// Files are saved only when the player leaves, which is too late to tell her that the folder takes none.
void UserManager::probeFolder() {
    const std::string path = data_path + "probe";
    std::error_code error;
    fs::create_directories(data_path, error);
    if (!engine::writeFile(path, "probe")) saveFailed();
    fs::remove(path, error);
}

void UserManager::setAside(SavedTable& table) {
    log(table.tableName + " was not understood completely:");
    for (auto& problem : table.problems_) log("  " + problem);
    // The same original is kept once, however often the game starts before it saves.
    const std::string path = fileOf(table) + ".kept-" + std::to_string(std::hash<std::string>()(table.original_));
    std::error_code error;
    fs::create_directories(data_path, error);
    table.canSave_ = fs::exists(path, error) || engine::writeFile(path, table.original_);
    table.original_.clear();
    m_bSetAside = true;
}

void UserManager::tellSetAside() {
    if (std::exchange(m_bSetAside, false)) popups().showNotice(Popups::Notice{"손상된 저장 파일을 따로 보관했습니다."});
}

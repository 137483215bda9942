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
    std::future<void> done;
};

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
    if (file.isObject()) table.Load(file.root());
    else table.problems_.push_back("no saved game");
    if (!table.problems_.empty()) table.original_ = *text;
}

void UserManager::SaveInLocal() {
    std::vector<std::pair<std::string, std::string>> files;
    for (SavedTable* table : m_UserDataList) {
        if (!table->canSave_) continue;
        // Other programs expect a byte-order mark, except on the items.
        const char* mark = table == &m_UserItemData ? "" : "\xEF\xBB\xBF";
        files.emplace_back(fileOf(*table), mark + table->text(Kept::InFile, nullptr));
    }
    awaitFiles();
    std::error_code error;
    fs::create_directories(data_path, error);
    // The disk takes its time with each, and the game goes on meanwhile.
    files_ = std::make_shared<Writing>();
    files_->done = std::async(std::launch::async, [files = std::move(files)] {
        for (auto& [path, text] : files) engine::writeFile(path, text);
    });
}

void UserManager::awaitFiles() {
    if (auto writing = std::exchange(files_, nullptr)) writing->done.get();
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

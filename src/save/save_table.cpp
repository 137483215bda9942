/*
 * Collects the names of changed columns until UserManager sends them at the end of the frame, and
 * keeps the text of a row that was not fully understood until UserManager sets it aside.
 */
#include "save/save_table.h"

#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

#include "core/game_manager.h"
#include "save/user_manager.h"

bool SavedTable::CheckCorrectData(const rapidjson::Value& json, const char* key) {
    return json.IsObject() && json.HasMember(key) && !json[key].IsNull();
}

void SavedTable::send(std::initializer_list<const char*> columns) {
    changed_.insert(columns.begin(), columns.end());
    // An empty list sets the flag for the whole table; later calls that name columns leave it set.
    allChanged_ |= columns.size() == 0;
    if (UserManager* saved = game().UserManager()) saved->sendAtFrameEnd();
}

void SavedTable::sendAlong(const char* column) { changed_.insert(column); }

void SavedTable::keepOriginal(const rapidjson::Value& row, std::vector<std::string> problems) {
    rapidjson::StringBuffer buffer;
    rapidjson::Writer writer(buffer);
    row.Accept(writer);
    original_.assign(buffer.GetString(), buffer.GetSize());
    problems_ = std::move(problems);
}

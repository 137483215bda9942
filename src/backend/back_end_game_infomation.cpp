/*
 * Moves save tables between memory and their rows on the service. `GetMyData` has to come first:
 * it loads the row, or inserts one from the table's present values, and marks the table as read,
 * without which an insert is refused. After that `inDate` decides the kind of write: empty means
 * insert, filled means update, and the two write methods hand over to each other accordingly.
 * Writes made while an insert is pending wait for its end.
 */
#include "backend/back_end_game_infomation.h"

#include "backend/back_end_manager.h"
#include "engine/base/log.h"
#include "service/cells.h"

using Table = engine::Part<BackEndData>;

// Gives an empty string when the column is missing or holds something other than a string.
static std::string textOf(const rapidjson::Value& row, const char* column) {
    auto member = row.FindMember(column);
    return member != row.MemberEnd() && member->value.IsString() ? member->value.GetString() : "";
}

BackEndGameInfomation::Rows BackEndGameInfomation::RowsOf(const service::Reply& reply) {
    Rows rows;
    if (!reply.json.IsObject()) return rows;
    auto list = reply.json.FindMember("rows");
    if (list == reply.json.MemberEnd() || !list->value.IsArray()) return rows;
    for (auto& row : list->value.GetArray())
        rows.push_back(std::make_shared<rapidjson::Document>(service::fromCells(row)));
    return rows;
}

void BackEndGameInfomation::GetMyData(BackEndData& data, Then<> next, int limit) {
    request(operations::GetMyData, {{"table", data.tableName}, {"limit", std::to_string(limit)}},
            [this, table = Table(&data), next](const service::Reply& reply) {
                // The table may be gone by the time the reply comes; then `next` is not called
                // either.
                if (!table) return;
                Rows rows = RowsOf(reply);
                // Must be set before the insert below, which would otherwise be refused.
                table->read_ = true;
                if (rows.empty()) return InsertData(*table, next);
                table->Load(*rows.front());
                table->inDate = textOf(*rows.front(), "inDate");
                next();
            });
}

void BackEndGameInfomation::GetMyData() {
    // Loads nothing and offers an empty object, so a new row is made without any column values.
    struct NoColumns : BackEndData {
        void Load(const rapidjson::Value&) override {}
        std::string GetParam() const override { return "{}"; }
    };
    const auto table = std::make_shared<NoColumns>();
    table->tableName = "UserInfoData";
    GetMyData(*table, {this, [table] {}});  // the callback keeps it alive until the reply
}

void BackEndGameInfomation::InsertData(BackEndData& data, Then<> next, Then<const std::string&> failed) {
    if (!data.inDate.empty()) return UpdateData(data, data.GetParam(), next, failed);
    if (!hub().Initialized()) return;
    if (!data.read_) return engine::log("Not saved, because it was never read: " + data.tableName);
    if (data.inserting_) {
        // Runs the whole method again after the pending insert. If that stored the row, `inDate`
        // is filled and this becomes an update with the values of that moment; if not, it is a new
        // insert.
        data.waiting_.add([this, table = Table(&data), next, failed] {
            if (table) InsertData(*table, next, failed);
        });
        return;
    }
    data.inserting_ = true;
    auto end = [table = Table(&data), next] {
        if (!table) return;
        // Cleared before the waiting writes run, or they would queue themselves again. The table
        // is tested once more below because `next` may have destroyed it.
        table->inserting_ = false;
        next();
        if (table) table->waiting_();
    };
    request(
        operations::InsertData, {{"table", data.tableName}, {"columns", service::toCells(data.GetParam())}},
        [table = Table(&data), end](const service::Reply& reply) {
            // The id has to be in place before `end`, so that the waiting writes update this row
            // and don't insert a second.
            if (table) table->inDate = reply.rowId;
            end();
        },
        [end, failed](const std::string& error) {
            failed(error);
            end();
        });
}

void BackEndGameInfomation::UpdateData(BackEndData& table, Then<> next) { UpdateData(table, table.GetParam(), next); }

void BackEndGameInfomation::UpdateData(BackEndData& table, const std::string& columns, Then<> next,
                                       Then<const std::string&> failed) {
    if (columns.empty()) return;
    // Without a row there is nothing to update, so the whole table is inserted, not just
    // `columns`.
    if (table.inDate.empty()) return InsertData(table, next, failed);
    request(
        operations::UpdateData,
        {{"table", table.tableName}, {"row", table.inDate}, {"columns", service::toCells(columns)}},
        [next](auto&) { next(); },
        [next, failed, name = table.tableName](const std::string& error) {
            engine::log("Faild Data Update " + error + " Table Name : " + name);
            failed(error);
            next();
        });
}

void BackEndGameInfomation::GetData(const std::string& tableName, const std::string& ownerInDate,
                                    Then<const Rows&> next, Then<const std::string&> failed) {
    // Emptied at the call, not at the reply: with two calls under way the list collects the rows
    // of both, while each `next` gets just those of its own reply.
    CurrentUserDatas.clear();
    request(
        operations::GetData, {{"table", tableName}, {"owner", ownerInDate}, {"limit", "1"}},
        [this, next](const service::Reply& reply) {
            Rows rows = RowsOf(reply);
            CurrentUserDatas.insert(CurrentUserDatas.end(), rows.begin(), rows.end());
            next(rows);
        },
        [failed](const std::string& error) { failed(error); });
}

void BackEndGameInfomation::CovertJsonToUserInfoData(const rapidjson::Value& row, BackEndData* userInfo) {
    if (!userInfo) return;
    userInfo->Load(row);
    userInfo->inDate = textOf(row, "owner_inDate");
}

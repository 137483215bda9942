#include "backend/back_end_game_log.h"

#include "backend/back_end_manager.h"
#include "engine/json/fields.h"

static const Operation insert{"log/insert", "Success InsertLog", "Failed InsertLog "};
static const Operation insertLater{"log/insert", "Success InsertLogByAsync Callback",
                                   "Failed InsertLogByAsync Callback "};

void BackEndGameLog::LogAdd(const std::string& line) {
    LogList.push_back(line);
    if (LogList.size() > m_LogHistoryCount) LogList.erase(LogList.begin());
}

void BackEndGameLog::SendQuitLog() {
    Columns columns;
    for (size_t i = 0; i < LogList.size(); i++) columns["LogDescription " + std::to_string(i)] = LogList[i];
    InsertLog(hub().surroundings().productName + "_Quit_Log", columns);
}

void BackEndGameLog::InsertLog(const std::string& logType, const Columns& columns) {
    request(insert, {{"type", logType}, {"columns", engine::writeJson(columns)}});
    hub().AwaitReplies(3);
}

void BackEndGameLog::InsertLogByAsync(const std::string& logType, const Columns& columns, Then<> next) {
    request(insertLater, {{"type", logType}, {"columns", engine::writeJson(columns)}}, [next](auto&) { next(); });
}

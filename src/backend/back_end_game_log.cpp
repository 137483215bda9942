/*
 * Keeps the latest log lines in memory and sends log rows to the service, with or without waiting
 * for the reply.
 */
#include "backend/back_end_game_log.h"

#include "backend/back_end_manager.h"
#include "engine/json/fields.h"

void BackEndGameLog::LogAdd(const std::string& line) {
    LogList.push_back(line);
    // With the limit at 10, the eleventh line pushes out the first.
    if (LogList.size() > m_LogHistoryCount) LogList.erase(LogList.begin());
}

void BackEndGameLog::SendQuitLog() {
    Columns columns;
    // Number 0 is the oldest line that is still kept.
    for (size_t i = 0; i < LogList.size(); i++) columns["LogDescription " + std::to_string(i)] = LogList[i];
    InsertLog(hub().surroundings().productName + "_Quit_Log", columns);
}

void BackEndGameLog::InsertLog(const std::string& logType, const Columns& columns) {
    request(operations::InsertLog, {{"type", logType}, {"columns", engine::writeJson(columns)}});
    // This waits for other pending requests too, and their callbacks run inside this call.
    hub().AwaitReplies(3);
}

void BackEndGameLog::InsertLogByAsync(const std::string& logType, const Columns& columns, Then<> next) {
    request(operations::InsertLogByAsync, {{"type", logType}, {"columns", engine::writeJson(columns)}},
            [next](auto&) { next(); });
}

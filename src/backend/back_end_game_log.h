#pragma once
#include "backend/sub_client.h"

/// Writes rows to the operator's log on the service.
class BackEndGameLog : public SubClient {
  public:
    using Columns = std::map<std::string, std::string>;

    std::vector<std::string> LogList;  ///< the newest lines, for the log that is sent at the end
    size_t m_LogHistoryCount = 10;

    void LogAdd(const std::string& line);
    void SendQuitLog();
    /// Waits for the reply, a few seconds at most.
    void InsertLog(const std::string& logType, const Columns& columns);
    void InsertLogByAsync(const std::string& logType, const Columns& columns, Then<> next = {});
};

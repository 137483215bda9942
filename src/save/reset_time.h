#pragma once
#include "save/records.h"

/// A named time stamp: when a tab restocks, a free box returns or a buff ends.
struct UserDetailResetTimeData {
    std::string KeyName;
    int64_t resetTimeStamp = 0;
    FIELDS(KeyName, resetTimeStamp)
};

/// Time stamps by name.
struct ResetTimes : Records<UserDetailResetTimeData> {
    UserDetailResetTimeData* named(const std::string& name) const;
    void set(const std::string& name, int64_t stamp);
    /// 0, which is long past, when there is none.
    int64_t get(const std::string& name) const;
};

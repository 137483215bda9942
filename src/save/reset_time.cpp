/*
 * Only writing makes a missing record; reading one gives 0, and no column is marked for sending,
 * which stays with the caller.
 */
#include "save/reset_time.h"

UserDetailResetTimeData* ResetTimes::named(const std::string& name) const {
    return find(&UserDetailResetTimeData::KeyName, name);
}

void ResetTimes::set(const std::string& name, int64_t stamp) {
    findOrMake(&UserDetailResetTimeData::KeyName, name).resetTimeStamp = stamp;
}

int64_t ResetTimes::get(const std::string& name) const {
    auto* record = named(name);
    return record ? record->resetTimeStamp : 0;
}

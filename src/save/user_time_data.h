#pragma once
#include "save/reset_time.h"
#include "save/save_table.h"

/// Timers that last only for this run.
class UserTimeData : public SaveTable<UserTimeData> {
  public:
    float characterStatusBuffActiveTime = 0;  ///< seconds left of doubled damage
    ResetTimes FlyItemBoxBuffResetTimeStamp;  ///< when the buffs of the flying box end

    template <class V> void fields(V& v) {
        v("characterStatusBuffActiveTime", characterStatusBuffActiveTime, Kept::Noted);
        v("FlyItemBoxBuffResetTimeStamp", FlyItemBoxBuffResetTimeStamp, Kept::Noted);
    }

    ResetTimes& GetFlyItemBoxBuffResetDataList() { return FlyItemBoxBuffResetTimeStamp; }
    UserDetailResetTimeData* GetFlyItemBoxBuffResetTimeData(const std::string& name) {
        return FlyItemBoxBuffResetTimeStamp.named(name);
    }
    void AddFlyItemBoxBuffResetTimeStamp(const std::string& name, int64_t stamp) {
        FlyItemBoxBuffResetTimeStamp.set(name, stamp);
    }
};

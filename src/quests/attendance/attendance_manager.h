#pragma once
#include "data/items.h"
#include "engine/tree/component.h"

/// A row of rewards that are taken one after the other: everything up to `current` is open, up to `received` it is
/// taken.
struct AttendanceTrack {
    struct Reward {
        int step = 0;  ///< a day, or a level
        DropItemData item;
    };
    std::vector<Reward> rewards;
    int current = 0, received = 0;
};

/// Pays the player for coming back every day, for her first days, and for growing.
class AttendanceManager : public engine::Component {
  public:
    void InGameSetup();
    /// Opens the daily popup when a reward waits there.
    void SetupDailyAttendanceReward();
    // Each moves its track on as far as time or the hero's level allow.
    void SetupDailyAttendance();
    void SetupFirstAttendance();
    void SetupLevelupEvent();
    // The caller has granted the reward.
    void ReceiveDailyAttendance();
    void ReceiveFirstAttendance();
    void ReceiveLevelupEvent(int level);

    AttendanceTrack daily() const;
    AttendanceTrack first() const;
    AttendanceTrack levelUp() const;
    int DailyCurrentStep() const { return daily().current; }
    int DailyReceiveStep() const { return daily().received; }
    int FirstCurrentStep() const { return first().current; }
    int FirstReceiveStep() const { return first().received; }
    int LevelupEventCurrentStep() const { return levelUp().current; }
    int LevelupEventReceiveStep() const { return levelUp().received; }

    void onStarted() override { InGameSetup(); }
};

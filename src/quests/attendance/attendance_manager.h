#pragma once
#include "data/items.h"
#include "engine/tree/component.h"

/// A sequence of rewards that are claimed in order: steps up to `current` are unlocked, those up to `received` are
/// claimed.
struct AttendanceTrack {
    struct Reward {
        int step = 0;  ///< a day, or a level
        DropItemData item;
    };
    std::vector<Reward> rewards;
    int current = 0, received = 0;
};

/// The three attendance tracks: daily logins, the player's first days, and the hero's levels.
class AttendanceManager : public engine::Component {
  public:
    void InGameSetup();
    /// Opens the daily popup when a reward waits there.
    void SetupDailyAttendanceReward();
    // Each advances its track as far as the date or the hero's level allows.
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

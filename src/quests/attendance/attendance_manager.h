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

/// Pays the player for coming back every day, for his first days, and for growing.
class AttendanceManager : public engine::Component {
  public:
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

    void onStarted() override;

  private:
    /// Shows what waits for the player today.
    void SetupDailyAttendanceReward();
};

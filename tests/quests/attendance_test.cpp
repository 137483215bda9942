/*
 * Checks the daily, first-days and level-up rewards against a clock that the test moves by hand.
 * sleep() advances it by whole days and then runs the two set-ups once, as one visit would, so a
 * long absence still counts as a single visit. Steps that are open and steps that are received are
 * compared separately in the save.
 */
#include "quests/attendance/attendance_manager.h"

#include "core/time_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"

struct Attendance : RunningBattle {
    AttendanceManager& manager = *game().AttendanceManager();
    UserAttendance& saved = game().UserManager()->m_UserAttendance;
    int64_t now = wallClock();
    Attendance() {
        wallClock = [this] { return now; };
    }
    void sleep(int days) {
        now += int64_t(days) * 86400;
        manager.SetupDailyAttendance();
        manager.SetupFirstAttendance();
    }
};

TEST_F(Attendance, EveryVisitBringsOneDayAndTheCycleBeginsAnew) {
    EXPECT_EQ(saved.daily_attendance_step, 1);
    manager.SetupDailyAttendance();
    EXPECT_EQ(saved.daily_attendance_step, 1) << "the same day";
    sleep(5);
    EXPECT_EQ(saved.daily_attendance_step, 2) << "away for five days";
    EXPECT_EQ(saved.daily_attendance_received_step, 0) << "both days can still be taken";
    const int last = manager.daily().rewards.back().step;
    saved.daily_attendance_step = last;
    // Two rewards are still untaken at the end of the cycle; the next visit drops them and begins
    // again at 1 and 0.
    saved.daily_attendance_received_step = last - 2;
    sleep(1);
    EXPECT_EQ(saved.daily_attendance_step, 1);
    EXPECT_EQ(saved.daily_attendance_received_step, 0);
}

TEST_F(Attendance, AFirstDayWaitsUntilItIsTaken) {
    sleep(3);
    EXPECT_EQ(saved.first_attendance_step, 1);
    manager.ReceiveFirstAttendance();
    EXPECT_EQ(saved.first_attendance_step, 1) << "not before midnight";
    sleep(1);
    EXPECT_EQ(saved.first_attendance_step, 2);
    // Everything is open and received, and unlike the daily cycle this one doesn't wrap round.
    saved.first_attendance_step = saved.first_attendance_received_step = manager.first().rewards.back().step;
    sleep(2);
    EXPECT_EQ(saved.first_attendance_step, manager.first().rewards.back().step) << "over for good";
}

TEST_F(Attendance, LevelsOpenTheirRewards) {
    saved.level_up_event_step = 0;
    game().UserManager()->m_UserCharacterData.level = 25;
    manager.SetupLevelupEvent();
    // Level 25 has passed the reward for 20 but not the next one.
    EXPECT_EQ(manager.levelUp().current, 20);
    manager.ReceiveLevelupEvent(10);
    EXPECT_EQ(manager.levelUp().received, 10);
}

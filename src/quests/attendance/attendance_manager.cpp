/*
 * Keeps three reward tracks, each with a step that is open and a step that was claimed. Both
 * numbers live in the saved UserAttendance, with a due time for the two tracks that go by days;
 * the AttendanceTrack objects are built anew from the data tables on request. The Setup methods
 * move the open step on, the Receive methods record a claim, save it and run the matching Setup
 * again.
 */
#include "quests/attendance/attendance_manager.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/frame.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(AttendanceManager);
MANAGER(AttendanceManager, "AttendanceManager");

static UserAttendance& saved() { return game().UserManager()->m_UserAttendance; }
static int64_t now() { return game().TimeManager()->GetTimeStamp(); }
static int64_t midnight() { return game().TimeManager()->GetTimeStampAddDays(1); }

// The member pointer names the column that numbers the steps, so day and level tables share this
// code. Only the first reward of a row is used, and at(0) throws if a row has none.
template <class Row>
static AttendanceTrack trackOf(const std::vector<Row>& rows, int Row::*step, int current, int received) {
    AttendanceTrack track{{}, current, received};
    for (const Row& row : rows)
        track.rewards.push_back(
            {row.*step, {game().DataManager()->GetItemData(row.reward_item_ids.at(0)), row.reward_item_amounts.at(0)}});
    return track;
}

AttendanceTrack AttendanceManager::daily() const {
    return trackOf(game().DataManager()->SerializableDailyAttendanceData.datas, &AttendanceData::days,
                   saved().daily_attendance_step, saved().daily_attendance_received_step);
}
AttendanceTrack AttendanceManager::first() const {
    return trackOf(game().DataManager()->SerializableFirstAttendanceData.datas, &AttendanceData::days,
                   saved().first_attendance_step, saved().first_attendance_received_step);
}
AttendanceTrack AttendanceManager::levelUp() const {
    return trackOf(game().DataManager()->serializableLevelUpEventData.datas, &LevelUpEventData::level,
                   saved().level_up_event_step, saved().level_up_event_received_step);
}

void AttendanceManager::InGameSetup() {
    SetupDailyAttendance();
    SetupFirstAttendance();
    SetupLevelupEvent();
    // The popup waits for the end of the frame, and self is tested because the component may be
    // gone by then.
    atFrameEnd([self = Part(this)] {
        if (self) self->SetupDailyAttendanceReward();
    });
}

void AttendanceManager::SetupDailyAttendanceReward() {
    // This quest holds back only the popup; the daily step moves on without it.
    if (!game().QuestManager()->CheckClearedMainQuest("visit to the blacksmith")) return;
    if (DailyReceiveStep() < DailyCurrentStep()) goTo("UIDailyAttendancePopup");
}

// --- daily attendance ---

void AttendanceManager::SetupDailyAttendance() {
    UserAttendance& mine = saved();
    const auto& rows = game().DataManager()->SerializableDailyAttendanceData.datas;
    if (mine.next_daily_attendance_time_stamp >= now() || rows.empty()) return;
    // One day on, however long the player was away.
    mine.next_daily_attendance_time_stamp = midnight();
    // Past the last day the round starts over. With days 1 to 7, step 7 becomes 8 and wraps to 1
    // with received 0, so day 1 can be claimed again. Rewards left unclaimed in the old round are
    // dropped.
    if (++mine.daily_attendance_step > rows.back().days) {
        mine.daily_attendance_step = rows.front().days;
        mine.daily_attendance_received_step = rows.front().days - 1;
    }
    mine.SaveReceivedDailyAttendance();
}

void AttendanceManager::ReceiveDailyAttendance() {
    saved().daily_attendance_received_step++;
    saved().SaveReceivedDailyAttendance();
    // A claim leaves the due time alone, so this opens another day only if that time has passed
    // meanwhile.
    SetupDailyAttendance();
}

// --- the first days: the next one waits until this one's reward was taken ---

void AttendanceManager::SetupFirstAttendance() {
    UserAttendance& mine = saved();
    const auto& rows = game().DataManager()->SerializableFirstAttendanceData.datas;
    // True while one open step is unclaimed, as with step 3 and received 2.
    const bool waits = mine.first_attendance_step == mine.first_attendance_received_step + 1;
    // Unlike the daily track, this one stops at its last day and does not wrap.
    if (rows.empty() || waits || mine.first_attendance_step >= rows.back().days ||
        mine.next_first_attendance_time_stamp >= now())
        return;
    mine.next_first_attendance_time_stamp = midnight();
    mine.first_attendance_step++;
    mine.SaveReceivedFirstAttendance();
}

void AttendanceManager::ReceiveFirstAttendance() {
    saved().first_attendance_received_step++;
    // The wait starts again at the claim, so a reward left lying for days is not followed by the
    // next one at once.
    saved().next_first_attendance_time_stamp = midnight();
    saved().SaveReceivedFirstAttendance();
    SetupFirstAttendance();
}

// --- the hero's levels ---

void AttendanceManager::SetupLevelupEvent() {
    // The last matching row wins, so the rows must rise by level. With rows 10, 20 and 30 and a
    // hero at 25 the step becomes 20; below the first row it stays as it was.
    for (const LevelUpEventData& row : game().DataManager()->serializableLevelUpEventData.datas)
        if (row.level <= game().UserManager()->m_UserCharacterData.level) saved().level_up_event_step = row.level;
}

void AttendanceManager::ReceiveLevelupEvent(int level) {
    // The level itself is stored, not a count of claims, because steps on this track are hero
    // levels.
    saved().level_up_event_received_step = level;
    saved().SaveReceivedLevelupEventAttendance();
    SetupLevelupEvent();
}

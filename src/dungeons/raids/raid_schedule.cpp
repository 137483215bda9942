/*
 * Looks up the table rows for a king and answers when his raid can be fought, both as a test and
 * as text for the player. The row's is_daily_raid flag picks between opening hours and a list of
 * weekdays. Lookups can return null, which callers have to check.
 */
#include "dungeons/raids/raid_schedule.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "data/data_manager.h"

/// A daily raid's window on one day.
struct BossRaidOpenData {
    int64_t OpenTimeStamp, CloseTimeStamp;
};

const BossRaidData* raidOf(EBOSS_RAID_TYPE king) {
    return first(game().DataManager()->serializableBossRaidData.datas, &BossRaidData::boss_raid_type, king);
}

const RaidMonsterData* kingOf(EBOSS_RAID_TYPE king) {
    return first(game().DataManager()->serializableRaidMonsterData.datas, &RaidMonsterData::boss_raid_type, king);
}

bool isOpen(const BossRaidData& raid, int64_t now) {
    const TimeManager& time = *game().TimeManager();
    if (!raid.is_daily_raid) return std::ranges::count(raid.day_of_week, EDAY_OF_WEEK_TYPE(time.GetDayOfWeek())) > 0;
    // Both timestamps belong to today, so a window cannot cross midnight: opening at 22 and
    // closing at 2 would never be open.
    const BossRaidOpenData today{time.GetTodayTimeStamp(0, raid.open_time_hour, 0, 0),
                                 time.GetTodayTimeStamp(0, raid.close_time_hour, 0, 0)};
    return today.OpenTimeStamp < now && now < today.CloseTimeStamp;
}

std::string scheduleText(const BossRaidData& raid) {
    if (raid.is_daily_raid) {
        const int hour = raid.open_time_hour;
        // Hour 20 becomes 8 in the afternoon text, while 12 itself stays in the plain one.
        return hour > 12 ? ownText("name_daily_at_pm", {std::to_string(hour - 12)})
                         : ownText("매일 {0}시", {std::to_string(hour)});
    }
    // Indexed by the weekday's enum value, with Sunday at 0.
    static constexpr const char* letters[] = {"일", "월", "화", "수", "목", "금", "토"};
    std::string days;
    for (const EDAY_OF_WEEK_TYPE& day : raid.day_of_week) {
        // Comparing addresses finds the first element, which is why the loop must go by reference.
        // Saturday and Sunday give "토/일".
        if (&day != &raid.day_of_week.front()) days += "/";
        if (size_t(day) < std::size(letters)) days += ownText(letters[size_t(day)]);
    }
    return ownText("매주 {0}", {days});
}

/*
 * Every current time comes from `GetTimeStamp`, the device's clock plus an offset that the
 * server's time sets. Stamps for whole days and months go through local calendar fields, so they
 * fall on local midnight even where a day has 23 or 25 hours. Shorter spans are added as plain
 * seconds.
 */
#include "core/time_manager.h"

#include "core/game_manager.h"
#include "core/wall_clock.h"
#include "engine/scene/kinds.h"

COMPONENT(TimeManager);
MANAGER(TimeManager, "TimeManager");

static std::tm localTime(int64_t stamp) {
    const std::time_t at = stamp;
    std::tm result{};
    localtime_r(&at, &result);
    return result;
}

/// Puts dates such as the 32nd right; whether that day has summer time is looked up.
static int64_t stampOf(std::tm local) {
    local.tm_isdst = -1;
    return std::mktime(&local);
}

int64_t TimeManager::GetTimeStamp() const { return wallClock() + diffTimeStamp; }

void TimeManager::SetTimeStampToServerTimeStamp(int64_t serverTimeStamp) {
    // Only the difference is kept, so time runs on with the device's clock: server 1000 and device
    // 940 store 60.
    diffTimeStamp = serverTimeStamp - wallClock();
}

std::tm TimeManager::UnixTimestampToDateTime(int64_t unixTime) {
    const std::time_t at = unixTime;
    std::tm result{};
    gmtime_r(&at, &result);
    return result;
}

// `timegm` reads the fields as UTC, whereas `mktime` in `stampOf` reads them as local time.
int64_t TimeManager::DateTimeToUnixTimestamp(std::tm utc) { return timegm(&utc); }

int64_t TimeManager::GetTimeStampAddDays(int amount) const { return GetTodayTimeStamp(amount, 0, 0, 0); }

int64_t TimeManager::GetTimeStampAddSec(float amount) const { return CalcuTimeStamp(GetTimeStamp(), 0, 0, 0, amount); }

int64_t TimeManager::GetTimeStampAddMonth(int amount) const {
    std::tm date = localTime(GetTimeStamp());
    // On 15 March, 0 gives 1 April and 2 gives 3 April. In December the month becomes 12, which
    // `mktime` carries into January.
    return stampOf({.tm_mday = 1 + amount, .tm_mon = date.tm_mon + 1, .tm_year = date.tm_year});
}

int64_t TimeManager::GetTimeStampNextDayOfWeek(int dayOfWeek) const {
    if (dayOfWeek < 0 || dayOfWeek > 6) dayOfWeek = 0;
    // On a Wednesday (3), Monday (1) is 1 + 7 - 3 = 5 days away. The result is at least 1 day, and
    // a Sunday asked for on a Sunday is 7 days away.
    return GetTimeStampAddDays(dayOfWeek + 7 - localTime(GetTimeStamp()).tm_wday);
}

int64_t TimeManager::GetTimeStampAdd(int day, int hour, int min, int sec) const {
    // At 15:00, one day and two hours give 02:00 tomorrow, but two hours alone give 17:00 today.
    if (day != 0) return GetTodayTimeStamp(day, hour, min, sec);
    return CalcuTimeStamp(GetTimeStamp(), 0, hour, min, sec);
}

int64_t TimeManager::GetTodayTimeStamp(int day, int hour, int min, int sec) const {
    std::tm date = localTime(GetTimeStamp());
    return stampOf({.tm_sec = sec,
                    .tm_min = min,
                    .tm_hour = hour,
                    .tm_mday = date.tm_mday + day,
                    .tm_mon = date.tm_mon,
                    .tm_year = date.tm_year});
}

int64_t TimeManager::CalcuTimeStamp(int64_t timestamp, double day, double hour, double min, double sec) {
    // Fractions count until the sum is cut to whole seconds: 1.5 minutes add 90, while 0.9 seconds
    // add nothing.
    return int64_t(double(timestamp) + ((day * 24 + hour) * 60 + min) * 60 + sec);
}

float TimeManager::GetRemainTimeToMinutes(int64_t end) const { return std::max<int64_t>(GetRemainTime(end), 0) / 60.f; }

#pragma once
#include <ctime>

#include "engine/base/manager.h"
#include "engine/tree/component.h"

/// Makes and compares time stamps: whole seconds since 1970, UTC. Days begin at the player's own midnight.
class TimeManager : public engine::Component, public Manager {
  public:
    void Init() override {}

    int64_t GetTimeStamp() const;
    std::tm GetDateTime() const { return UnixTimestampToDateTime(GetTimeStamp()); }  ///< in UTC
    int32_t GetDayOfWeek() const { return GetDateTime().tm_wday; }                   ///< in UTC, Sunday 0
    static std::tm UnixTimestampToDateTime(int64_t unixTime);
    static int64_t DateTimeToUnixTimestamp(std::tm utc);

    // --- future time stamps ---
    int64_t GetTimeStampAddDays(int amount) const;  ///< the midnight that begins that day; 1: the next daily reset
    int64_t GetTimeStampAddMin(float amount) const { return GetTimeStampAddSec(amount * 60); }
    int64_t GetTimeStampAddSec(float amount) const;
    int64_t GetTimeStampAddMonth(int amount) const;          ///< so many days after the first of the next month
    int64_t GetTimeStampNextDayOfWeek(int dayOfWeek) const;  ///< that weekday of the next week, which begins on Sunday
    int64_t GetTimeStampAdd(int day, int hour, int min, int sec) const;  ///< from midnight, or from now when `day` is 0
    int64_t GetTodayTimeStamp(int day, int hour, int min, int sec) const;
    static int64_t CalcuTimeStamp(int64_t timestamp, double day, double hour, double min, double sec);

    // --- durations ---
    int64_t GetPassedTime(int64_t start) const { return GetTimeStamp() - start; }
    int64_t GetRemainTime(int64_t end) const { return end - GetTimeStamp(); }
    float GetRemainTimeToMinutes(int64_t end) const;  ///< never below 0

    // --- the server's clock: all later stamps follow it instead of the device's ---
    void SetTimeStampToServerTimeStamp(int64_t serverTimeStamp);
    void SetTimeStampSyncByServerDateTime(const std::tm& utc) {
        SetTimeStampToServerTimeStamp(DateTimeToUnixTimestamp(utc));
    }

    /// The time of the previous login; set when the saved game is loaded.
    int64_t LastLoginTimeStamp = 0;

  private:
    int64_t diffTimeStamp = 0;
};

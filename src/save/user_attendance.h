/*
 * Keeps a received step and a current step for each track, and for the daily and first tracks also
 * the stamp of the next one. Callers change the public fields first and then call the track's Save
 * method, which only marks its columns, so that they are stored together or not at all.
 */
#pragma once
#include "save/save_table.h"

/// How far the player is on the three attendance tracks.
class UserAttendance : public SaveTable<UserAttendance> {
  public:
    int daily_attendance_received_step = 0, daily_attendance_step = 0;
    int64_t next_daily_attendance_time_stamp = 0;
    int first_attendance_received_step = 0, first_attendance_step = 0;
    int64_t next_first_attendance_time_stamp = 0;
    int level_up_event_received_step = 0, level_up_event_step = 0;
    // The Save methods repeat these names as strings, so a renamed field must be changed there
    // too.
    FIELDS(daily_attendance_received_step, daily_attendance_step, next_daily_attendance_time_stamp,
           first_attendance_received_step, first_attendance_step, next_first_attendance_time_stamp,
           level_up_event_received_step, level_up_event_step)

    void SaveReceivedDailyAttendance() {
        send({"daily_attendance_received_step", "daily_attendance_step", "next_daily_attendance_time_stamp"});
    }
    void SaveReceivedFirstAttendance() {
        send({"first_attendance_received_step", "first_attendance_step", "next_first_attendance_time_stamp"});
    }
    void SaveReceivedLevelupEventAttendance() { send({"level_up_event_received_step", "level_up_event_step"}); }
};

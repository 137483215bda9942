#pragma once
#include "save/save_table.h"

/// A ticket that is refilled once a day.
struct DailyRefill {
    const char* column;  ///< the column of the next refill's time stamp
    int64_t& next;
    int item, amount;
    enum { Add, FillUp } how;
};

/// Grants what is due now and at each midnight from now on. What the player holds above the daily number stays.
void refillDaily(SavedTable& table, std::initializer_list<DailyRefill> refills);

#pragma once
#include "save/save_table.h"

/// A ticket that comes once a day.
struct DailyRefill {
    const char* column;  ///< where the next time stands
    int64_t& next;
    int item, amount;
    enum { Add, FillUp } how;
};

/// Grants what is due. Tickets and times are stored together; what the player holds above the daily number stays his.
void refillDaily(SavedTable& table, std::initializer_list<DailyRefill> refills);

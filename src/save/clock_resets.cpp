/*
 * Keeps a list of saved time stamps and renews those that have passed. Adding a reset and the
 * check once a second both go through runIfDue.
 */
#include "save/clock_resets.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "save/user_manager.h"

int64_t nextMidnight() { return game().TimeManager()->GetTimeStampAddDays(1); }

ClockResets& clockResets() { return game().UserManager()->node().need<ClockResets>(); }

static void runIfDue(const ClockReset& reset) {
    // A stamp equal to the current time is not due yet.
    if (reset.stamp >= game().TimeManager()->GetTimeStamp() || !reset.applies()) return;
    // Set before the action, so that an action which calls check does not find the old stamp due
    // again.
    reset.stamp = reset.next();
    reset.table.send({reset.column});
    reset.action();
}

void ClockResets::add(engine::Object* owner, ClockReset reset) {
    // Stamps are compared by address: two entries are the same reset only if they refer to the
    // same variable. Entries whose owner is gone are dropped here too.
    std::erase_if(entries_, [&](auto& entry) { return !entry->owner || &entry->reset.stamp == &reset.stamp; });
    entries_.push_back(std::make_shared<Entry>(Entry{owner, reset}));
    runIfDue(reset);
}

void ClockResets::check() {
    sinceCheck_ = 0;
    for (const auto& entry : std::vector(entries_))  // a copy: an action may add a reset
        if (entry->owner) runIfDue(entry->reset);
}

void ClockResets::onFrame() {
    sinceCheck_ += engine::frameTime().step();
    if (sinceCheck_ >= 1) check();
}

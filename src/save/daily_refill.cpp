/*
 * Registers a timed reset for each refill, whose action grants the item in full or tops it up to
 * the daily amount.
 */
#include "save/daily_refill.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/clock_resets.h"
#include "save/item_grants.h"
#include "save/user_manager.h"

static void grant(const DailyRefill& refill) {
    UserManager& saved = *game().UserManager();
    const ItemDataBase* item = game().DataManager()->GetItemData(refill.item);
    const UserDetailItemData* mine = saved.m_UserItemData.GetUserDetailItemData(item);
    // With an amount of 5, FillUp grants 2 to a player who holds 3 and nothing to one who holds 7.
    // Add counts as holding 0 and grants 5 to both.
    const int held = refill.how == DailyRefill::FillUp && mine ? mine->count : 0;
    if (held < refill.amount) ItemGrants::get().grant(item, refill.amount - held);
}

void refillDaily(SavedTable& table, std::initializer_list<DailyRefill> refills) {
    for (const DailyRefill& refill : refills) {
        if (!game().DataManager()->GetItemData(refill.item)) return;
        // The action holds its own copy of the refill, since it can run long after the caller's
        // list is gone.
        clockResets().add(game().UserManager(), {table, refill.column, refill.next, [refill] { grant(refill); }});
    }
}

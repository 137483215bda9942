#include "save/daily_refill.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"

void refillDaily(SavedTable& table, std::initializer_list<DailyRefill> refills) {
    const int64_t now = game().TimeManager()->GetTimeStamp(), next = game().TimeManager()->GetTimeStampAddDays(1);
    UserManager& saved = *game().UserManager();
    for (const DailyRefill& refill : refills) {
        const ItemDataBase* item = game().DataManager()->GetItemData(refill.item);
        if (refill.next >= now || !item) continue;
        const UserDetailItemData* mine = saved.m_UserItemData.GetUserDetailItemData(item);
        const int held = refill.how == DailyRefill::FillUp && mine ? mine->count : 0;
        if (held < refill.amount) saved.grantItem(item, refill.amount - held);
        refill.next = next;
        table.send({refill.column});
    }
}

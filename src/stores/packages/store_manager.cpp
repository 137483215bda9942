/*
 * Pays the gifts of monthly packages while they run. Setup lists the monthly rows, each frame
 * drops those that keepPaying rejects, and RecordGrant writes a package's times and then calls
 * Setup, which puts a newly taken one back on the list.
 */
#include "stores/packages/store_manager.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/rows.h"
#include "engine/scene/kinds.h"
#include "items/item_manager.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"
#include "stores/packages/package.h"
#include "world/town_manager.h"

COMPONENT(StoreManager);
TOWN_MANAGER(StoreManager);

static UserStoreData& saved() { return game().UserManager()->m_UserStoreData; }
static int64_t now() { return game().TimeManager()->GetTimeStamp(); }
static int64_t nextGift() { return game().TimeManager()->GetTimeStampAddMin(60); }

void StoreManager::Setup() {
    m_MonthlyStoreData = all(package::all(), &StoreData::store_type, ESTORE_TYPE::SDT_MONTHLY_PACKAGE);
}

void StoreManager::RecordGrant(const StoreData& package) {
    const bool isMonthly = package.store_type == ESTORE_TYPE::SDT_MONTHLY_PACKAGE;
    UserDetailInAppStoreData& record = saved().PurchasedInAppStore(package.id);
    record.purchasedTimeStamp = now();
    record.ResetTimeStamp = isMonthly ? nextMidnight() : now();
    record.nextTimeStamp = isMonthly ? nextGift() : 0;
    Setup();
}

void StoreManager::onFrame() {
    std::erase_if(m_MonthlyStoreData, [this](const StoreData* package) { return !keepPaying(*package); });
}

bool StoreManager::keepPaying(const StoreData& package) {
    UserDetailInAppStoreData* record = saved().GetPurchasedInAppdStoreData(package.id);
    // Removing the record of an expired package also lets the player take it again. A reset time
    // equal to now still counts as running.
    if (!record || record->ResetTimeStamp < now()) {
        saved().RemoveInAppStore(package.id);
        return false;
    }
    if (now() >= record->nextTimeStamp) {
        // Counted from now and not from the time that was due: if a gift due at 10:00 is noticed
        // at 13:00, one round is paid and the next is due at 14:00.
        record->nextTimeStamp = nextGift();
        saved().send({"PurchasedInAppStoreDataList"});
        game().ItemManager()->AddItem(package::giftsOf(package));
    }
    return true;
}

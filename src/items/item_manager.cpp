/*
 * Looks items up in the data tables, stores grants in the saved game, measures the room in the
 * bag, and works out what an absence has earned. The owned items live in the user manager's saved
 * data, and this class reads and changes them there. A list of grants goes entry by entry through
 * the single grants, and what they refuse is mailed; an offline reward without a popup takes the
 * same path. InGameSetup has to run first, because until then each limit is zero and the tested
 * kinds are refused.
 */
#include "items/item_manager.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/time_manager.h"
#include "core/wall_clock.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "items/offline_limit.h"
#include "items/ui_offline_rewards_popup.h"
#include "online/mailbox/local_letter.h"
#include "save/item_grants.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"

using enum EITEM_TYPE;

COMPONENT(ItemManager);
MANAGER(ItemManager, "ItemManager");

static UserManager& saved() { return *game().UserManager(); }

namespace {

/// The room in the bag for each kind, in the order of EITEM_TYPE.
struct Room {
    int limit;
    bool counts;    ///< what the player owns takes up room; otherwise the limit is for one grant
    bool isTested;  ///< a grant is refused when it does not fit
};
// Indexed directly by the number of the type, so a new kind needs its row at the same position.
// Essences show how the two flags differ: 100 is the most that one grant may bring, whatever is
// owned already, and a grant of 101 is refused.
const Room rooms[] = {
    {150, true, true},     // equipment
    {150, true, true},     // accessories
    {150, true, true},     // fairy equipment
    {1000, false, false},  // costumes
    {100, false, false},   // etc
    {100, false, true},    // essences
    {100, true, false},    // magic stones
    {10, false, false},    // caravans
    {150, true, true},     // caravan equipment
    {100, true, false},    // cards
    {100, false, false},   // goods
    {100, false, false},   // scripts
};

constexpr int64_t shortestAbsence = 180, longestPaid = 10800, secondsAKill = 5;

// Grants made through this interface go by AddItem, with its room test, its event and its rebuild
// of the auto-equip list.
struct GrantsForSaveTables final : ItemGrants {
    void grant(const ItemDataBase* item, int count) override { game().ItemManager()->AddItem(item, count); }
} grantsForSaveTables;

}  // namespace

void ItemManager::Init() { game().DataManager()->connect(player_, *game().NumericalControlManager()); }

void ItemManager::InGameSetup() {
    canHold_ = true;
    SetupBoxItem();
    SetActiveCostumeSetData();
    ResetPotionStore();
    SetupAutoEquipItem();
}

const ItemDataBase* ItemManager::GetItemData(int id) const { return game().DataManager()->GetItemData(id); }

std::vector<const ItemDataBase*> ItemManager::GetItemDatas(const std::vector<int>& ids) const {
    std::vector<const ItemDataBase*> items;
    for (int id : ids) items.push_back(GetItemData(id));
    return items;
}

UserDetailItemData* ItemManager::GetUserDetailItemData(int id) const {
    return saved().m_UserItemData.GetUserDetailItemData(GetItemData(id));
}

UserDetailItemData* ItemManager::GetUserDetailItemData(int id, int subID) const {
    return saved().m_UserItemData.GetUserDetailItemData(GetItemData(id), subID);
}

std::vector<UserDetailItemData*> ItemManager::GetUserDetailItemDatas(int id) const {
    return saved().m_UserItemData.GetUserDetailItemDatas(GetItemData(id));
}

std::vector<UserDetailItemData*> ItemManager::GetUserDetailItemInInventory(EITEM_TYPE type,
                                                                           const std::vector<int>& except) const {
    std::vector<UserDetailItemData*> all;
    if (const ItemKind* kind = ItemKind::of(type))
        for (UserDetailItemData& record : kind->list(saved().m_UserItemData)) all.push_back(&record);
    // The lookup goes to the saved game, not to this list, so an id given twice finds the same
    // first record again and takes out one copy, not two.
    for (int id : except) std::erase(all, GetUserDetailItemData(id));
    return all;
}

// --- room ---

int ItemManager::GetLimitItenInventory(EITEM_TYPE type) const {
    return canHold_ && type < IT_NONE ? rooms[int(type)].limit : 0;
}

int ItemManager::GetItenInventoryAvailableQuantity(EITEM_TYPE type) const {
    if (!canHold_ || type >= IT_NONE) return 0;
    const ItemKind* kind = ItemKind::of(type);
    const bool counts = rooms[int(type)].counts && kind;
    // Room is counted in records: 148 records of equipment leave 150 - 148 = 2. The result can
    // fall below zero for magic stones and cards, which AddItem takes without a room test.
    return GetLimitItenInventory(type) - (counts ? int(kind->list(saved().m_UserItemData).size()) : 0);
}

bool ItemManager::CheckAddableItemInInvetory(EITEM_TYPE type, double amount) const {
    switch (type) {
        case IT_COSTUME:
        case IT_ETC:
        case IT_CARAVAN:
        case IT_GOODS:
        case IT_NONE: return true;
        // Magic stones, cards and scripts are compared here, although AddItem does not test them.
        // A caller that wants their limit kept has to ask first.
        default: return amount <= GetItenInventoryAvailableQuantity(type);
    }
}

void ItemManager::CheckAddableDropItemInInvetory(std::vector<DropItemData>& list) const {
    std::map<EITEM_TYPE, int> used;
    std::erase_if(list, [&](const DropItemData& entry) {
        const EITEM_TYPE type = entry.itemDataBase ? entry.itemDataBase->item_type : IT_NONE;
        // An entry takes one place whatever its count. With room for two more pieces of equipment,
        // the first two entries stay and the third is removed. The exempt types are sorted out
        // before the counter is raised.
        return type != IT_ETC && type != IT_GOODS && type != IT_NONE &&
               ++used[type] > GetItenInventoryAvailableQuantity(type);
    });
}

// --- granting and spending ---

bool ItemManager::AddItem(const ItemDataBase* item, int count, bool mustAutoSetup) {
    if (!item || item->item_type >= IT_NONE) return false;
    if (item->item_type == IT_GOODS) return AddGoods(item, count);
    // All or nothing: three pieces with room for two are refused whole, and none is stored.
    if (count > 0 && rooms[int(item->item_type)].isTested && count > GetItenInventoryAvailableQuantity(item->item_type))
        return false;
    if (auto* part = dynamic_cast<const CaravanEquipItemDataBase*>(item)) {
        // Each copy belongs to a set of its own.
        for (int i = 0; i < count; i++) {
            const auto* set = game().DataManager()->MakeCaravanEquipmentSetEffectAbility();
            CaravanEquipItemData copy(*part);
            // Without a set the copy keeps the type from its table row.
            if (set) copy.caravan_equipment_set_effect_ability_type = set->caravan_equipment_set_effect_abliity_type;
            saved().m_UserItemData.AddItem(&copy, 1);
        }
    } else if (auto* stone = dynamic_cast<const MagicStoneData*>(item)) {
        AddMagicStone(stone);
    } else {
        saved().m_UserItemData.AddItem(item, count);
    }
    // Raised after storing, so that listeners find the item in the saved game. Goods have left
    // above, and AddGoods raises the event for them.
    if (count > 0) added(*item, count);
    if (mustAutoSetup) SetupAutoEquipItem();
    return true;
}

std::vector<DropItemData> ItemManager::AddItem(const std::vector<DropItemData>& list) {
    std::vector<DropItemData> stored;
    bool mailed = false;
    for (const DropItemData& entry : list) {
        if (!entry.itemDataBase) continue;
        // Goods keep their count as a double. Other counts are clamped first, because converting a
        // double that an int cannot hold is undefined. Passing false puts the rebuild of the
        // auto-equip list off until the whole list is done.
        if (entry.itemDataBase->item_type == IT_GOODS
                ? AddGoods(entry.itemDataBase, entry.count)
                : AddItem(entry.itemDataBase, int(std::clamp(entry.count, 0., 1e9)), false))
            stored.push_back(entry);
        else if (entry.count > 0) mailed |= mailToSelf(entry.itemDataBase->id, entry.count);
    }
    // One notice stands for the whole list, however many letters were sent.
    if (mailed && game().SubPopupPanel()) refuse(notificationOf("notice_sent_to_mailbox"));
    SetupAutoEquipItem();
    return stored;
}

bool ItemManager::AddGoods(EGOODS_TYPE type, double count) {
    if (!saved().m_UserGoodsData.AddGoods(type, count)) return false;
    // Goods without a table row, and counts of zero or less, change the store without raising the
    // event.
    if (const ItemDataBase* item = game().DataManager()->GetGoodsItemDataToGoodsType(type); item && count > 0)
        added(*item, count);
    return true;
}

bool ItemManager::AddGoods(const ItemDataBase* item, double count) {
    // The cast gives null for a null item as well as for another kind, so both end in false.
    const auto* goods = dynamic_cast<const GoodsItemData*>(item);
    return goods && AddGoods(goods->goods_type, count);
}

void ItemManager::UseItem(const UserDetailItemData* record, int amount) {
    if (!record) return;
    saved().m_UserItemData.UseItem(record, amount);
    SetupAutoEquipItem();
}

// --- offline rewards ---

int64_t longestPaidAbsence() {
    // The bonus is added in seconds and loses its fraction: 10800 with a bonus of 600.5 gives
    // 11400.
    return longestPaid + int64_t(game().NumericalControlManager()->m_OfflineTimeLength.m_fPlusNumerical);
}

std::vector<DropItemData> ItemManager::GetOfflineRewards(int stage, int64_t seconds) const {
    auto& all = *game().NumericalControlManager();
    const int64_t counted = std::min(seconds, longestPaidAbsence());
    // Also catches a negative time, which would otherwise give negative kills.
    if (counted < secondsAKill) return {};
    const double kills = double(counted / secondsAKill);
    // An absence of 20000 seconds without extra time counts as 10800, which is 2160 kills. At 50
    // gold a kill and a bonus of 20 percent that makes 50 * 2160 * 1.2 = 129600.
    const double gold = game().DataManager()->calcData.GetStagePerMonsterGold(stage) * kills *
                        (all.m_OfflineGoldAmount.m_fMultiplyNumerical + 100) * 0.01;
    std::vector<DropItemData> rewards{{game().DataManager()->GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_GOLD), gold}};
    for (DropItemData drop : GetStageMonsterDropItems(stage, true)) {
        // A count below 1 is taken as 1, so a drop listed with 0 still gives one piece a kill.
        drop.count = std::max(drop.count, 1.0) * kills;
        rewards.push_back(drop);
    }
    return rewards;
}

static UIOfflineRewardsPopup* offlineRewards() {
    auto* panel = game().SubPopupPanel();
    return panel ? panel->m_UIOfflineRewardsPopup.get() : nullptr;
}

void ItemManager::SetupOfflineReward(std::function<void()> OnPopupClose) {
    // A stamp of zero means that there is no absence to measure. A clock that was set back gives a
    // negative time, which fails the test as well.
    const int64_t last = saved().m_UserInfoData.lastEndTimeStamp, away = wallClock() - last;
    if (last && away >= shortestAbsence) {
        const auto rewards = GetOfflineRewards(saved().m_UserMapData.maxStage, away);
        if (auto* popup = offlineRewards()) {
            // The callback is handed over before the popup opens, and the return below keeps it
            // from running here too. Nothing is granted by this method on that path.
            if (OnPopupClose) popup->m_OnClose.add(std::move(OnPopupClose));
            return popup->ShowPopup(rewards, float(away));
        }
        AddItem(rewards);
    }
    if (OnPopupClose) OnPopupClose();
}

bool ItemManager::IsOfflineRewardWaiting() const { return offlineRewards() && offlineRewards()->isOpen(); }

void ItemManager::PayOfflineReward() {
    if (IsOfflineRewardWaiting()) offlineRewards()->ClosePopup();
}

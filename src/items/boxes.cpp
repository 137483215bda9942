// Draw boxes, and what the stores remember of the player.
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "items/item_manager.h"
#include "save/saved_bonuses.h"
#include "save/user_manager.h"

using enum EBOX_TYPE;

// Rolls the contents of draw boxes, adds them to the player's items and counts each box's progress
// towards its next level. Opening an owned box runs through the same purchase path as a bought
// one, and the box is used up afterwards. The bonus from box levels is worked out again from the
// saved levels whenever boxBonuses refreshes. The rest keeps the potion store's timed renewal and
// the reset times of event store products.
static UserManager& saved() { return *game().UserManager(); }

// Two box types share IT_ETC, so the item type alone does not lead back to the box.
EITEM_TYPE ItemManager::GetBoxTypeTargetItemType(EBOX_TYPE boxType) {
    switch (boxType) {
        case BT_EQUIPMENT: return EITEM_TYPE::IT_EQUIPMENT;
        case BT_ACC: return EITEM_TYPE::IT_ACC;
        case BT_FAIRY_EQUIPMENT: return EITEM_TYPE::IT_FAIRY_EQUIPMENT;
        case BT_CARAVAN_EQUIPMENT: return EITEM_TYPE::IT_CARAVAN_EQUIPMENT;
        case BT_MAGICSTONE: return EITEM_TYPE::IT_MAGIC_STONE;
        case BT_FAIRY_MATERIAL: return EITEM_TYPE::IT_FAIRY_RESEARCH;
        case BT_REINFORCEMENTSTONE:
        case BT_BREAKTHROUGHSCROLL: return EITEM_TYPE::IT_ETC;
        default: return EITEM_TYPE::IT_NONE;
    }
}

/// One level at most, however much was drawn at once.
static void grow(UserDetailBoxItemData& record, const BoxItemData& box, int amount) {
    // A box at its highest level stops counting: its experience stays put and nothing is sent.
    if (record.level >= box.max_level) return;
    record.exp += amount;
    const auto* level = game().DataManager()->GetBoxLevelPerData(box.box_type, record.level);
    saved().m_UserItemData.send({"boxItemList"});
    // Nothing here lowers exp on a level-up, so the limit is compared with the running total. With
    // limits of 10 and 30, drawing 50 at the first level raises it once; the next draw raises it
    // again.
    if (!level || record.exp < level->level_exp_max) return;
    record.level++;
    game().ItemManager()->BoxItemLevelUp();
}

std::vector<const ItemDataBase*> ItemManager::PurchaseItemBox(const BoxItemData& box, int amount,
                                                              float addProbability) {
    const DataManager& data = *game().DataManager();
    UserDetailBoxItemData* record = saved().m_UserItemData.GetUserDetailBoxItemData(box.id);
    std::vector<const ItemDataBase*> drawn;
    if (!record || amount < 1) return drawn;
    if (box.box_type == BT_MAGICSTONE) {  // a stone is the player's as soon as it is rolled
        drawn = OpenMagicStoneBox(amount, addProbability);
    } else {
        drawn = data.GetSelectBoxItemsToTier(box.box_type, amount);
        std::vector<DropItemData> granted;
        // Duplicates stay separate entries of one each, and the whole draw goes to AddItem in a
        // single call.
        for (auto* item : drawn) granted.push_back({item, 1});
        AddItem(granted);
    }
    // Experience counts the boxes asked for, not the items that came out; an empty draw earns
    // none.
    if (!drawn.empty()) grow(*record, box, amount);
    return drawn;
}

std::vector<const ItemDataBase*> ItemManager::UseItemBox(const BoxItemData& box, int amount) {
    const UserDetailItemData* owned = GetUserDetailItemData(box.id);
    if (!owned) return {};
    const auto drawn = PurchaseItemBox(box, std::min(amount, owned->count));
    // The box is paid for only after the draw gave something. Asking for 10 with 3 owned draws 3
    // and uses 3.
    if (!drawn.empty()) UseItem(owned, std::min(amount, owned->count));
    return drawn;
}

static std::vector<Bonus> bonusesOfBoxLevels(NumericalControlManager& all) {
    std::vector<Bonus> bonuses;
    for (const BoxItemData& box : game().DataManager()->serializableBoxItemData.datas) {
        if (box.box_type != BT_MAGICSTONE && box.box_type != BT_FAIRY_MATERIAL) continue;
        const auto* record = saved().m_UserItemData.GetUserDetailBoxItemData(box.id);
        // A box without a record or a level row still gets an entry, with a bonus of 0.
        const auto* level = record ? game().DataManager()->GetBoxLevelPerData(box.box_type, record->level) : nullptr;
        bonuses.push_back({box.box_type == BT_MAGICSTONE ? all.m_IncreaseAbilityMagicStoneAtBox
                                                         : all.m_IncreaseAbilityFariyResearchAtBox,
                           level ? level->increase_equipped_item_ability : 0});
    }
    return bonuses;
}

static const SavedBonuses boxBonuses{"draw box levels", bonusesOfBoxLevels};

void ItemManager::SetupBoxItem() {
    boxBonuses.refresh();
    SetupMagicStone();
}

/// The potions on offer are not saved. After a start they are drawn again, and the saved prices stay.
static void drawMissingPotions(UserMiniGameData& store) {
    if (!store.exposePostionItemList.empty()) return;
    // The reset fills in prices as well as potions, so the saved prices are moved aside first and
    // put back over the new ones.
    auto prices = std::move(store.potionStoreExchangeDataList);
    game().DataManager()->ResetPotionStoreExchange();
    store.potionStoreExchangeDataList = std::move(prices);
}

void ItemManager::ResetPotionStore() {
    constexpr int tickets = 5;
    UserMiniGameData& store = saved().m_UserMiniGameData;
    if (store.resetPotionStoreTimestamp >= game().TimeManager()->GetTimeStamp()) return drawMissingPotions(store);
    // Tickets, new offers and the next time all depend on the ticket's row. Without it the
    // timestamp stays old, and the next call tries again.
    if (const ItemDataBase* item = GetItemData(itemId::brewingTicket)) {
        AddItem(item, tickets);
        game().DataManager()->ResetPotionStoreExchange();
        // Counted from now, not from the time that was missed, so a long absence brings one batch
        // of 5 tickets.
        store.resetPotionStoreTimestamp = game().TimeManager()->GetTimeStampAddMin(15);
        store.send({"resetPotionStoreTimestamp", "potionStoreExchangeDataList"});
    }
}

UserDetailEventStoreData& ItemManager::MakeEventStore(const EventStoreData& product) {
    const TimeManager& time = *game().TimeManager();
    UserDetailEventStoreData& record = saved().m_UserStoreData.MakeUserDetailEventStoreData(product.id);
    switch (product.event_store_date_type) {
        case EEVENT_STORE_DATE_TYPE::ESDT_DAILY: record.ResetTimeStamp = time.GetTimeStampAddDays(1); break;
        case EEVENT_STORE_DATE_TYPE::ESDT_WEEKLY: record.ResetTimeStamp = time.GetTimeStampNextDayOfWeek(1); break;
        case EEVENT_STORE_DATE_TYPE::ESDT_MONTHLY: record.ResetTimeStamp = time.GetTimeStampAddMonth(1); break;
        default: record.ResetTimeStamp = 0;
    }
    return record;
}

/*
 * Answers questions about the player from the saved game and the battle's units, and writes new
 * stones and shop stock back into the save. Each question reads the current data again; only the
 * magic stones made here are kept as copies. Restocking replaces earlier entries and doesn't add
 * to them.
 */
#include "growth/player_as_played.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "save/user_manager.h"

static UserManager& saved() { return *game().UserManager(); }

ECAMP_TYPE PlayerAsPlayed::campType() const { return saved().m_UserCharacterData.campType; }
EBATTLE_STYLE_TYPE PlayerAsPlayed::battleStyleType() const { return saved().m_UserCharacterData.battleStyleType; }
int PlayerAsPlayed::adventurerLevel() const { return saved().m_UserInfoData.level; }
int PlayerAsPlayed::fairyResearchPoint() const { return saved().m_UserFairyData.GetCurResearchPoint(); }

std::vector<PlayerState::Unit> PlayerAsPlayed::units() const {
    std::vector<Unit> all;
    // Without a battle manager there are no units, and callers get an empty list.
    if (!game().InGameManager()) return all;
    // Empty slots and locked units are left out. Each entry points at the unit's own status, so
    // the list must not outlive the units.
    for (auto& one : game().InGameManager()->CharacterManager->m_CharacterList)
        if (one && !one->m_bIsLock) all.push_back({one->characterType, &one->status});
    return all;
}

const MagicStoneData* PlayerAsPlayed::addMagicStone(const MagicStoneData& stone) {
    // The stone must carry its additive property data, which is read here without a check. The
    // returned sub id ties the copy below to the saved record.
    const int subId = saved().m_UserItemData.AddMagicStoneItem(
        stone.id, stone.rating_type, stone.m_fReinforce_value,
        stone.m_MagicStoneAddtivePropertyReferenceData->addtive_property, stone.m_fAddtive_damage_property_value);
    // The map doesn't move its entries, so the returned pointer stays good while further stones
    // are added. It lasts as long as this object.
    MagicStoneData& kept = stones_[subId] = stone;
    kept.m_iRefUserDataIndex = subId;
    return &kept;
}

void PlayerAsPlayed::restock(EGOODS_TYPE coin, const std::vector<BackStreetProduct>& products) {
    UserStoreData& store = saved().m_UserStoreData;
    // Removes only the products sold for this coin; the stock for other coins stays.
    store.RemoveBackStreetStoreItemsTargetGoods(coin);
    for (const BackStreetProduct& product : products) {
        UserDetailStoreItemData record;
        record.id = product.id;
        record.count = product.count;
        record.level = product.level;
        record.itemType = product.itemType;
        record.price = product.price;
        record.rating_type = product.rating_type;
        record.target_goods_type = coin;
        store.BackStreetStoreItemDataList.add(std::move(record));
    }
}

void PlayerAsPlayed::renewPotions(const std::vector<PotionPrice>& prices,
                                  const std::vector<const PotionItemData*>& shown) {
    UserMiniGameData& store = saved().m_UserMiniGameData;
    store.potionStoreExchangeDataList.clear();
    for (const PotionPrice& price : prices) {
        UserDetailExchageBaseData record;
        record.id = price.id;
        record.price_exchange_amount = price.price_exchange_amount;
        store.potionStoreExchangeDataList.add(std::move(record));
    }
    store.exposePostionItemList.clear();
    for (const PotionItemData* potion : shown) {
        UserDetailETCData record;
        // A potion that can't be described is skipped, so the saved list may be shorter than the
        // one passed in.
        if (!record.describe(*potion)) continue;
        record.count = 1;
        record.level = potion->level;
        store.exposePostionItemList.add(std::move(record));
    }
}

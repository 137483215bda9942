/*
 * Answers the static tables' questions about the player straight from the saved tables, and stores
 * what those tables produce: a made magic stone, restocked shelves, new potion prices. Nothing is
 * cached except the made stones. The answers and the changes all go through saved(), so
 * UserManager must exist before the first call.
 */
#include "save/saved_player.h"

#include "core/game_manager.h"
#include "save/user_manager.h"

static UserManager& saved() { return *game().UserManager(); }

ECAMP_TYPE SavedPlayer::campType() const { return saved().m_UserCharacterData.campType; }
EBATTLE_STYLE_TYPE SavedPlayer::battleStyleType() const { return saved().m_UserCharacterData.battleStyleType; }
int SavedPlayer::adventurerLevel() const { return saved().m_UserInfoData.level; }
int SavedPlayer::fairyResearchPoint() const { return saved().m_UserFairyData.GetCurResearchPoint(); }

const MagicStoneData* SavedPlayer::addMagicStone(const MagicStoneData& stone) {
    // A deque does not move its elements when it grows at the end, so pointers returned for
    // earlier stones stay valid.
    MagicStoneData& made = stones_.emplace_back(stone);
    const auto* property = stone.m_MagicStoneAddtivePropertyReferenceData;
    // The returned index ties this copy to its record in the item table. A stone without a
    // property row is stored with the enum's zero value.
    made.m_iRefUserDataIndex = saved().m_UserItemData.AddMagicStoneItem(
        stone.id, stone.rating_type, stone.m_fReinforce_value,
        property ? property->addtive_property : EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE{},
        stone.m_fAddtive_damage_property_value);
    return &made;
}

void SavedPlayer::restock(EGOODS_TYPE coin, const std::vector<BackStreetProduct>& products) {
    UserStoreData& store = saved().m_UserStoreData;
    // Comes before the loop because each add() makes a new shelf; otherwise the old offers for
    // this coin would stay beside the new ones.
    store.RemoveBackStreetStoreItemsTargetGoods(coin);
    for (const BackStreetProduct& product : products) {
        UserDetailStoreItemData& shelf = store.BackStreetStoreItemDataList.add();
        shelf.id = product.id;
        shelf.count = product.count;
        shelf.level = product.level;
        shelf.itemType = product.itemType;
        shelf.rating_type = product.rating_type;
        shelf.price = product.price;
        shelf.target_goods_type = coin;
    }
}

void SavedPlayer::renewPotions(const std::vector<PotionPrice>& prices,
                               const std::vector<const PotionItemData*>& shown) {
    UserMiniGameData& store = saved().m_UserMiniGameData;
    store.potionStoreExchangeDataList.clear();
    for (const PotionPrice& price : prices)
        store.potionStoreExchangeDataList.add({price.id, price.price_exchange_amount});
    store.exposePostionItemList.clear();
    for (const PotionItemData* potion : shown) {
        UserDetailETCData& offer = store.exposePostionItemList.add();
        offer.describe(*potion);
        offer.level = potion->level;
        offer.count = 1;
    }
    // Only the prices are a column. The shown potions are written to the file as a note that is
    // never read back, so they are not named here.
    store.send({"potionStoreExchangeDataList"});
}

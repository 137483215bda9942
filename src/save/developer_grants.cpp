/*
 * Adds a fixed set of items, gold and rubies to a save, then equips the caravan from that set.
 */
#include "save/developer_grants.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "save/user_manager.h"

void grantForDevelopers(UserManager& saved) {
    constexpr int caravan = 370000;
    constexpr std::pair<int, int> grants[] = {{itemId::furnaceFuel, 10},
                                              {itemId::magicStonePiece, 100},
                                              {itemId::cardPiece, 100},
                                              {itemId::magicCube, 5},
                                              {caravan, 1}};
    // AddItem takes a definition, so each id is first looked up in the item data.
    for (auto [id, count] : grants) saved.m_UserItemData.AddItem(game().DataManager()->GetItemData(id), count);
    saved.m_UserGoodsData.AddGoods(EGOODS_TYPE::GT_GOLD, 200'000'000);
    saved.m_UserGoodsData.AddGoods(EGOODS_TYPE::GT_RUBY, 100'000'000);
    // Must follow the loop above: the caravan is looked up among the owned items by its id, and
    // only there does it have a record to equip.
    saved.m_UserCaravanData.EquipCaravanData(
        saved.m_UserItemData.caravanItemList.find(&UserDetailCaravanItemData::id, caravan));
}

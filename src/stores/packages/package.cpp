/*
 * Decides whether a package of the main store can be taken, works out its contents and grants it.
 * canClaim combines the kind, the earlier purchase and the unlocking quest, while acquire asks
 * only whether it was taken already, so a caller that wants the lock respected must ask canClaim
 * first. The record of what was taken lies in the player's UserStoreData, which StoreManager also
 * uses to pay monthly gifts.
 */
#include "stores/packages/package.h"

#include "battle/in_game_manager.h"
#include "battle/skills/buff_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "growth/dresser.h"
#include "growth/level_up.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "stores/offers.h"
#include "stores/packages/store_manager.h"
#include "world/town_manager.h"

using enum ESTORE_TYPE;

static const DataManager& data() { return *game().DataManager(); }
static UserStoreData& saved() { return game().UserManager()->m_UserStoreData; }

const std::vector<StoreData>& package::all() { return data().serializableStoreData.datas; }

bool package::isCostumeSet(const StoreData& row) {
    return row.store_type == SDT_COSTUME_SET || row.store_type == SDT_COSTUME_SET_BEST_EQUIPMENTS;
}

bool package::isHad(const StoreData& row) {
    // Kinds not listed here never count as had, even with a record, so they can be taken again. A
    // monthly package becomes available again when StoreManager removes its record.
    const bool isOnceOnly = isCostumeSet(row) || row.store_type == SDT_SPECIAL_STORE ||
                            row.store_type == SDT_BEGINNER_PACKAGE || row.store_type == SDT_MONTHLY_PACKAGE;
    return isOnceOnly && saved().GetPurchasedInAppdStoreData(row.id);
}

bool package::isUnlocked(const StoreData& row) {
    const std::string& keyword = row.unlock_quest_keyword;
    const QuestManager& quests = *game().QuestManager();
    // An empty keyword means no condition. The quest is looked up first, so CheckClearedMainQuest
    // is asked only about a quest that exists.
    return keyword.empty() || (quests.GetMainQuestData(keyword) && quests.CheckClearedMainQuest(keyword));
}

bool package::canClaim(const StoreData& row) {
    return row.store_type != SDT_TRADE_MANAGE && !isHad(row) && isUnlocked(row);
}

std::vector<DropItemData> package::giftsOf(const StoreData& row) {
    return pairedItems(row.daily_gift_item_ids, row.daily_gift_item_amounts);
}

/// What one level costs the whole company, ten levels from now.
static double referenceGold() {
    const size_t present = game().InGameManager()->CharacterManager->GetCurrentOpenCharacterDatas().size();
    const int level = game().UserManager()->m_UserCharacterData.level + 10;
    // The hero's price is counted once for each character present: at level 40 with three
    // characters, it is three times the price at level 50. With no characters the factor is still
    // 1, so the gold does not vanish.
    return levelUp::cost(heroRow(), level, 1) * double(std::max<size_t>(1, present));
}

std::vector<DropItemData> package::goodsOf(const StoreData& row) {
    std::vector<DropItemData> goods;
    if (isCostumeSet(row)) {
        for (auto* costume : data().GetALLCostumeDataTargetCostumeSetEffect(row.store_costume_set_type))
            goods.push_back({costume, 1});
        // A costume set ends here, so item lists, gifts or gold in its row are ignored.
        return goods;
    }
    goods = pairedItems(row.target_item_ids, row.target_item_amounts);
    // The first round of gifts comes with the package. For a monthly one, RecordGrant sets the
    // next round 60 minutes later, so this one is not paid twice.
    std::ranges::copy(giftsOf(row), std::back_inserter(goods));
    if (row.reference_gold_multiply_amount > 0)
        goods.push_back({data().GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_GOLD),
                         row.reference_gold_multiply_amount * referenceGold()});
    return goods;
}

std::vector<package::Buff> package::buffsOf(const StoreData& row) {
    std::vector<Buff> found;
    const auto& types = row.target_buff_store_production_types;
    const auto& seconds = row.target_buff_store_production_durations;
    // Types and durations belong together by index. Surplus entries in either list and types
    // without a product are left out.
    for (size_t i = 0; i < types.size() && i < seconds.size(); i++)
        if (auto* product = data().GetBuffStoreProductDataToType(types[i])) found.push_back({product, seconds[i]});
    return found;
}

bool package::acquire(const StoreData& row) {
    auto grant = [&row] {
        // Not as the purchase's goods: a full bag is no reason to refuse, the rest goes to the mailbox.
        const std::vector<DropItemData> goods = goodsOf(row);
        game().ItemManager()->AddItem(goods);
        revealGoods("구매완료", goods);
        // A costume set needs only its record, with no times and no buffs. For the other kinds
        // RecordGrant makes the record that isHad looks for.
        if (isCostumeSet(row)) return void(saved().PurchasedInAppStore(row.id));
        game().TownManager()->StoreManager()->RecordGrant(row);
        for (auto [product, seconds] : buffsOf(row)) buffs().PurchaseBuffStoreProductByInApp(*product, seconds);
    };
    return Purchase{.limit = [&row] { return isHad(row) ? "name_store_had_already" : ""; }, .done = grant}.complete();
}

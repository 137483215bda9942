/*
 * Checks how items are found, evolved, dropped, drawn from boxes and put on sale. The fixture
 * fills one equipment table with a regular grid of slots and tiers, and single tests add the few
 * other rows they need. Results come back in two ways: as return values, and as calls on the fake
 * player, which stores stones, shelves and potion prices for inspection. The dice are reseeded for
 * each test, since draws and rolls share them.
 */
#include "data/data_manager.h"
#include "engine/base/random.h"

using enum EITEM_TYPE;

namespace {

/// Remembers what the tables gave to the player.
struct Player : PlayerState {
    ECAMP_TYPE camp = ECAMP_TYPE::CT_LIGHT;
    // A coin gets an entry when its shelf is restocked, so the size tells how many coins were
    // touched.
    std::map<EGOODS_TYPE, std::vector<BackStreetProduct>> shelves;
    std::vector<PotionPrice> prices;
    std::vector<int> potions;
    // Holds the latest stone; the next one overwrites it, and pointers handed out earlier then
    // show the new values.
    mutable MagicStoneData stone;

    ECAMP_TYPE campType() const override { return camp; }
    int adventurerLevel() const override { return 3; }
    const MagicStoneData* addMagicStone(const MagicStoneData& made) override { return &(stone = made); }
    void restock(EGOODS_TYPE coin, const std::vector<BackStreetProduct>& products) override {
        shelves[coin] = products;
    }
    void renewPotions(const std::vector<PotionPrice>& changes,
                      const std::vector<const PotionItemData*>& shown) override {
        prices = changes;
        // A renewal replaces the list shown before, it does not extend it.
        potions.clear();
        for (auto* potion : shown) potions.push_back(potion->id);
    }
};

struct ItemsTest : testing::Test {
    DataManager data;
    Player player;
    NumericalControlManager modifiers;

    /// Four tiers of each of the six equipment slots and the four accessory slots.
    ItemsTest() {
        data.connect(player, modifiers);
        engine::dice().reseed(9);
        // Ids run on through both kinds: equipment takes 200000 to 200023 and accessories 200024
        // to 200039. The first slot's tier 2 is 200001.
        int id = 200000;
        for (EITEM_TYPE kind : {IT_EQUIPMENT, IT_ACC})
            for (int slot = 0; slot < (kind == IT_EQUIPMENT ? 6 : 4); slot++)
                for (int tier = 1; tier <= 4; tier++) {
                    EquipItemData row;
                    row.id = id++;
                    row.item_type = kind;
                    // The slot type of the other kind is set to none, so an accessory can't be
                    // found as equipment of the same slot number.
                    row.equip_item_type = kind == IT_EQUIPMENT ? EEQUIP_ITEM_TYPE(slot) : EEQUIP_ITEM_TYPE::ET_NONE;
                    row.acc_item_type = kind == IT_ACC ? EACC_ITEM_TYPE(slot) : EACC_ITEM_TYPE::AT_NONE;
                    row.level = tier;
                    row.max_level = 4;
                    // Tier 1 covers 0 to 100 experience, tier 2 covers 100 to 200, and so on
                    // without gaps.
                    row.target_eveloution_exp_min = (tier - 1) * 100;
                    row.target_eveloution_exp_max = tier * 100;
                    data.serializableEquipItemData.datas.push_back(row);
                }
    }
    // The first equipment slot's row for a tier. at() throws when there is none, which fails the
    // test instead of reading past the end.
    const TierItemDataBase& weapon(int tier) { return *data.tierItems(IT_EQUIPMENT, 0, tier).at(0); }
    // Appends a row with its id and returns it for further filling. Finish with the reference
    // before adding to the same table again, because growth may move the rows.
    template <class Row> Row& add(Serializable<Row>& table, int id) {
        table.datas.emplace_back().id = id;
        return table.datas.back();
    }
};

}  // namespace

TEST_F(ItemsTest, AnIdSelectsItsTable) {
    // Neighbouring ids on the two sides of a border: the id alone decides which table is searched.
    add(data.serializableDemonSoldierCardItemDataBase, 380999);
    add(data.serializableCharacterScriptItemData, 381000);
    add(data.serializableGoodsItemData, 310000).icon_name = "first";
    // When an id occurs twice, the first row wins.
    add(data.serializableGoodsItemData, 310000).icon_name = "second";
    // This row exists, yet its id lies outside the ranges that are searched, so both lookups below
    // return null.
    add(data.serializablePartyData, 199999);
    EXPECT_TRUE(dynamic_cast<const DemonSoldierCardItemDataBase*>(data.GetItemData(380999)));
    EXPECT_TRUE(dynamic_cast<const CharacterScriptItemData*>(data.GetItemData(381000)));
    EXPECT_EQ(data.GetItemData(310000)->icon_name, "first");
    for (int id : {-1, 0, 199999, 209999, 400000}) EXPECT_EQ(data.GetItemData(id), nullptr) << id;
    EXPECT_EQ(data.GetCharacterData(199999), nullptr);

    // Unknown ids are left out, so the result can be shorter than the request. The order is kept.
    auto some = data.GetItemDatas({200000, 1, 310000});
    ASSERT_EQ(some.size(), 2u);
    EXPECT_EQ(some[1]->id, 310000);
}

TEST_F(ItemsTest, TheHerosRowFollowsHerCamp) {
    // Both rows share one id and the light one comes first, so a match by id alone would return
    // the wrong camp.
    for (auto camp : {ECAMP_TYPE::CT_LIGHT, ECAMP_TYPE::CT_DARK})
        add(data.serializablePlayerData, 100000).camp_type = camp;
    player.camp = ECAMP_TYPE::CT_DARK;
    EXPECT_EQ(static_cast<const PlayerData*>(data.GetCharacterData(100000))->camp_type, ECAMP_TYPE::CT_DARK);
}

TEST_F(ItemsTest, ItemsEvolveThroughTheirTiers) {
    EXPECT_EQ(data.GetNextTierItemToTargetItem(weapon(3)), &weapon(4));
    EXPECT_EQ(data.GetNextTierItemToTargetItem(weapon(4)), nullptr);
    EXPECT_EQ(data.GetMaxTierItemToTargetItem(weapon(1)), &weapon(4));
    // The lower bound belongs to a tier and the upper one does not: 100 is already tier 2, and 400
    // is past the end of tier 4.
    EXPECT_EQ(data.GetTierItemToTargetItemToEXP(weapon(1), 100), &weapon(2));
    EXPECT_EQ(data.GetTierItemToTargetItemToEXP(weapon(1), 400), nullptr);
    // Six slots have a tier 2 row, and the excluded id takes one away.
    EXPECT_EQ(data.GetEquipItemListToTier(2, {weapon(2).id}).size(), 5u);
    EXPECT_EQ(data.GetAccItemListToTier(2).size(), 4u);
    EXPECT_EQ(data.GetALLTierItemData(2).size(), 10u);
}

TEST_F(ItemsTest, ReinforcementIsReadByLevelAndByTier) {
    // The row for slot 1 goes in first with a different factor of 9, so a search by tier alone
    // would be caught.
    for (int slot : {1, 0}) {
        ReinforceableItemLevelPerData row;
        row.target_tier_level = 2;
        row.equip_item_type = EEQUIP_ITEM_TYPE(slot);
        // Experience is this amount times the factor: 40 * 1.5 = 60 for slot 0.
        row.receive_exp_amount = 40;
        row.reinfoce_per_multiply = slot == 0 ? 1.5 : 9;
        row.reinfoce_per_multiply_max = 50;
        data.serializableReinforceableItemLevelPerData.datas.push_back(row);
    }
    EXPECT_EQ(data.GetReinforceableItemLevelAddtiveValue(weapon(1), 2), 1.5);
    EXPECT_EQ(data.GetReinforceableItemLevelAddtiveValue(weapon(1), 3), 0);
    EXPECT_EQ(data.GetEvolutionItemExpTargetItem(weapon(2).id, 2), 50);  // 60, but no more than the limit
    // An id without an item gives 0.
    EXPECT_EQ(data.GetEvolutionItemExpTargetItem(1, 2), 0);
}

TEST_F(ItemsTest, StagesDropARangeOfTiers) {
    EXPECT_TRUE(data.GetStageDropTierItemTierRangeList(1).empty());
    data.serializableStageDropTierItemReferenceData.datas = {{0, 1, 10, 1, 1}, {0, 21, 30, 3, 5}};
    EXPECT_EQ(data.GetStageDropTierItemTierRangeList(10), std::vector<int>{1});
    // Stage 15 falls between the two ranges and 1000 lies beyond them; both get tiers 3 to 5 of
    // the last row.
    for (int stage : {25, 15, 1000})
        EXPECT_EQ(data.GetStageDropTierItemTierRangeList(stage), (std::vector<int>{3, 4, 5}));
}

TEST_F(ItemsTest, BoxesGiveWhatTheyHold) {
    int drawn = 0;
    // A draw that lands on a tier without rows adds no item, so fewer than 4000 come back, about
    // 1443.
    for (auto* item : data.GetSelectBoxItemsToTier(EBOX_TYPE::BT_ACC, 4000)) {
        EXPECT_EQ(item->item_type, IT_ACC);
        drawn++;
    }
    EXPECT_NEAR(drawn, 4000 * 0.3607, 130);  // only the first four of thirty tiers have rows here
    EXPECT_TRUE(data.GetSelectBoxItemsToTier(EBOX_TYPE::BT_GOLD, 5).empty());
    EXPECT_TRUE(data.GetSelectBoxItemsToTier(EBOX_TYPE::BT_REINFORCEMENTSTONE, 5).empty());

    BoxItemData box;
    box.box_type = EBOX_TYPE::BT_EQUIPMENT;
    auto odds = data.GetBoxItemProbabilityInformation(box);
    // The odds list all thirty tiers, whether or not the item table has rows for them.
    ASSERT_EQ(odds.size(), 30u);
    EXPECT_EQ(odds[29].name, "Tier 30");
    double sum = 0;
    for (auto& line : odds) sum += line.percent;
    EXPECT_NEAR(sum, 100, 1e-3);
}

TEST_F(ItemsTest, RatingOddsFollowTheBoxLevel) {
    // The chance is one divided by the second column: 1/2, 1/4, 2 and 1/250. The two that remain
    // add up to 0.75, so their shares are 2/3 and 1/3.
    data.serializableProbabilityReferenceData.datas = {{1, 2, 1}, {2, 4, 1}, {3, 0.5, 1}, {4, 250, 1}};
    auto shares = data.GetRatingPercent(1);  // a half and a quarter; the others are too likely or too rare
    ASSERT_EQ(shares.size(), 2u);
    // The two fields are the start and end of a stretch between 0 and 1: the first runs from 0 to
    // 2/3, the second from there to 1.
    EXPECT_EQ(shares[0].rate_cur_value_percent, 0);
    EXPECT_DOUBLE_EQ(shares[0].rate_cur_value_calcu_percent, 2 / 3.);
    EXPECT_DOUBLE_EQ(shares[1].rate_cur_value_percent, 2 / 3.);
    EXPECT_DOUBLE_EQ(shares[1].rate_cur_value_calcu_percent, 1);
    EXPECT_TRUE(data.GetRatingPercent(0).empty());
    EXPECT_TRUE(data.GetRatingPercent(5).empty());
}

TEST_F(ItemsTest, AStoneIsRolledAndKept) {
    // Nothing can be rolled from empty tables, so the result is null.
    EXPECT_EQ(data.GetRandomMagicStone(0), nullptr);
    add(data.serializableMagicStoneBaseData, 360000).reinforce_abillity_type =
        EMAGICSTONE_REINFORCE_ABILITY_TYPE::MRAT_PLAYER_STRENGTH;
    auto& tables = data.serializableMagicStoneReferencesData;
    // With one rating at 100, one property from 5 to 5 and one ability, the roll has a single
    // possible outcome.
    tables.RatingDatas = {{ERATING_TYPE::RT_B, 100, ""}};
    tables.AddtivePropertyDatas = {
        {0, EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE::MADPT_DARKKINGDOM_MONSTER_ADD_DAMAGE, "", 5, 5}};
    tables.ReinforceAbilityDatas = {
        {EMAGICSTONE_REINFORCE_ABILITY_TYPE::MRAT_PLAYER_STRENGTH, {0, 0, 2.3f}, {0, 0, 2.9f}}};
    // The chances have all their weight in the third place, which turns a synthesis of C stones
    // into a B stone.
    tables.SynthesizeDatas = {{}, {ERATING_TYPE::RT_C, {0, 0, 1}}};
    for (auto* stone : {data.GetRandomMagicStone(0), data.GetSynthesizeMagicStone(ERATING_TYPE::RT_C)}) {
        ASSERT_EQ(stone, &player.stone);
        EXPECT_EQ(stone->id, 360000);
        EXPECT_EQ(stone->rating_type, ERATING_TYPE::RT_B);
        EXPECT_EQ(stone->m_fReinforce_value, 2);  // strength comes whole
        EXPECT_EQ(stone->m_fAddtive_damage_property_value, 5);
    }
    // No row describes a synthesis from this rating.
    EXPECT_EQ(data.GetSynthesizeMagicStone(ERATING_TYPE::RT_S), nullptr);
}

TEST_F(ItemsTest, TheBackStreetFillsTheShelvesOfOneCoin) {
    BackStreetStoreData row;
    // The rows are for sale for arena coins and no other, so the other coins further down find
    // nothing.
    row.sellable_arena_coin = true;
    row.price_arena_coin = 12;
    row.target_item_amount = 2;
    for (auto kind : {IT_EQUIPMENT, IT_ETC, IT_CARAVAN}) {
        row.target_iitem_type = kind;
        row.target_item_id = 340000;
        data.serializableBackStreetStoreData.datas.push_back(row);
    }
    add(data.serializableETCItemData, 340000).item_type = IT_ETC;
    // Three rows match the coin but two products come out: the caravan row yields none.
    EXPECT_EQ(data.ResetBackStreetStoreItems(EGOODS_TYPE::GT_COIN_ARENA).size(), 2u);
    ASSERT_EQ(player.shelves.size(), 1u);
    for (auto& product : player.shelves[EGOODS_TYPE::GT_COIN_ARENA]) {
        EXPECT_EQ(product.price, 12);
        EXPECT_EQ(product.count, 2);
        // Equipment takes the adventurer level of the player, 3 here; other goods have level 0.
        EXPECT_EQ(product.level, product.itemType == IT_EQUIPMENT ? 3 : 0);
    }
    EXPECT_TRUE(data.ResetBackStreetStoreItems(EGOODS_TYPE::GT_COIN_TOWN).empty());
    EXPECT_TRUE(data.ResetBackStreetStoreItems(EGOODS_TYPE::GT_GOLD).empty());
    // A coin with nothing to sell leaves the shelves alone and does not add an empty one.
    EXPECT_EQ(player.shelves.size(), 1u);
}

TEST_F(ItemsTest, FivePotionsAreShownAndPricesMove) {
    for (int i = 0; i < 7; i++) {
        auto& potion = add(data.serializablePotionItemData, 350000 + i);
        potion.level = 10 - i;
        // The last potion is certain to be shown and the others have no chance of their own, yet
        // five places must be filled.
        potion.expose_probabilty_amount = i == 6 ? 100 : 0;
    }
    auto& reference = data.serializablePotionStoreReferenceData;
    // A chance of 1 is certain: the price goes up, and of the two steps the second is taken, 0.2
    // for potion 350001.
    reference.main_increase_percent = 1;
    reference.sub_increase_percent = {0, 1};
    reference.datas = {{350001, {}, {0.1f, 0.2f}}};
    data.ResetPotionStoreExchange();
    // The certain potion is joined by the first four of the table, and the five are sorted by
    // rising level, 4, 7, 8, 9 and 10.
    EXPECT_EQ(player.potions, (std::vector<int>{350006, 350003, 350002, 350001, 350000}));
    ASSERT_EQ(player.prices.size(), 7u);
    // Prices are renewed for all seven potions, shown or not, and one without a reference row
    // doesn't move.
    EXPECT_EQ(player.prices[0].price_exchange_amount, 0);
    EXPECT_EQ(player.prices[1].price_exchange_amount, 0.2f);
}

/*
 * Checks how owned items are stacked, sorted, worn, evolved and used up. The fixture fills a small
 * item table and starts a game on local data; the tests then act on the item, character, party and
 * fairy tables of the saved game. Table rows are looked up by id, and separate copies of one row
 * are told apart by subid. Wearers and inventory must agree, so several tests change one side and
 * read the other.
 */
#include "save/saved_game.h"

namespace {

using Kind = EITEM_TYPE;

struct OwnedItemsTest : SavedGameTest {
    void fillTables() override {
        // The tests also use ids such as 340001 and 370000, which the rows below do not cover, so
        // the base tables are needed too.
        SavedGameTest::fillTables();
        for (int tier : {1, 2, 3}) {
            auto weapon = item<EquipItemData>(200000 + tier, Kind::IT_EQUIPMENT);
            weapon.level = tier;
            weapon.target_eveloution_exp_min = tier * 100;
            data->serializableEquipItemData.datas.push_back(weapon);
        }
        for (int id : {300000, 300001}) {
            auto hat = item<CostumeData>(id, Kind::IT_COSTUME);
            data->serializableCostumeData.datas.push_back(hat);
        }
        auto essence = item<FairyResearchData>(330000, Kind::IT_FAIRY_RESEARCH);
        essence.start_level = 1;
        essence.max_level = 3;
        essence.required_material_count = 2;
        essence.default_value = 5;
        essence.level_per_value = 0.5f;
        data->serializableFairyResearchData.datas = {essence};
        data->serializableFairyUpgradeData.datas.resize(2);
        data->serializableFairyUpgradeData.datas[0].research_count = 1;
        data->serializableFairyUpgradeData.datas[0].research_probability = 101;
        data->serializableFairyUpgradeData.datas[1].research_count = 3;
        auto card = item<DemonSoldierCardItemDataBase>(380000, Kind::IT_DEMONSOLDIER_CARD);
        card.rate_value_amount.resize(5);
        data->serializableDemonSoldierCardItemDataBase.datas = {card};
    }
    void SetUp() override { start(eUserDataType::eLocalData); }
    UserItemData& items() { return saved->m_UserItemData; }
    const ItemDataBase* row(int id) { return data->GetItemData(id); }
};

TEST_F(OwnedItemsTest, CopiesHaveUniqueSubIdsAndTheBestIsFound) {
    items().AddItem(row(200001), 3000);
    std::set<int> numbers;
    for (auto& copy : items().equippedItemList) numbers.insert(copy.subid);
    EXPECT_EQ(numbers.size(), 3000u);

    items().AddItem(row(200002), 2);
    auto& list = items().equippedItemList;
    EXPECT_EQ((std::array{list[0].id, list[1].id, list[2].id}), (std::array{200002, 200002, 200001}));
    // The two 200002 copies sort in front, so the 200001 copies fill places 2 to 3001 and this is
    // one of them. Those two share an id, which leaves the reinforcement level to decide the best.
    auto* held = &list[2999];
    list[1].reinforcementlevel = 2;
    EXPECT_EQ(items().GetBestUserDetailEquipmentItem(EEQUIP_ITEM_TYPE::ET_WEAPON), &list[1]);

    // Evolving moves it to the front; whoever held the record still holds it.
    held->id = 200003;
    held->level = 3;
    // The new id and level are already in the record; the call has to restore the order, in which
    // 200003 comes first.
    items().EvolutionItem(*held);
    EXPECT_EQ(held, &list[0]);
    EXPECT_EQ(items().GetBestUserDetailReinforceableItem(dynamic_cast<const TierItemDataBase*>(row(200001))), held);
    EXPECT_EQ(items().GetUserDetailItemData(row(200003), held->subid), held);

    items().UseItem(held, 1);
    EXPECT_EQ(items().GetUserDetailItemData(row(200003)), nullptr);
}

TEST_F(OwnedItemsTest, StacksGrowShrinkAndEnd) {
    struct Case {
        int id, add, thenAdd, left;
        bool stays;
    };
    // The cases share one saved game, so their order counts: the first leaves 5 - 3 = 2 of 340001,
    // and the second takes those 2 and ends the record. Taking more than there is stops at 0, as
    // with 1 - 5 for 300000. That record goes too, while 330000 and 370000 keep theirs at a count
    // of 0.
    for (Case c : {Case{340001, 5, -3, 2, true}, Case{340001, -2, 0, 0, false}, Case{340004, -1, 0, 0, false},
                   Case{300000, 1, -5, 0, false}, Case{330000, 1, -5, 0, true}, Case{370000, 1, -1, 0, true}}) {
        items().AddItem(row(c.id), c.add);
        if (c.thenAdd) items().AddItem(row(c.id), c.thenAdd);
        EXPECT_EQ(count(c.id), c.left) << c.id;
        EXPECT_EQ(items().GetUserDetailItemData(row(c.id)) != nullptr, c.stays) << c.id;
    }
    using Rating = ERATING_TYPE;
    // Cards stack by id and rating together: the D cards make one record of 2 + 1 = 3, and the A
    // card gets its own, sorted in front although it came later.
    items().AddDemonSoldierCardItem(380000, Rating::RT_D, 2);
    items().AddDemonSoldierCardItem(380000, Rating::RT_A, 1);
    items().AddDemonSoldierCardItem(380000, Rating::RT_D, 1);
    auto& cards = items().demonSoldierCardItemList;
    ASSERT_EQ(cards.size(), 2u);
    EXPECT_EQ(cards[0].ratingType, Rating::RT_A);
    EXPECT_EQ(cards[1].count, 3);
    items().AddDemonSoldierCardItem(380000, Rating::RT_A, -1);
    EXPECT_EQ(cards.size(), 1u);
}

TEST_F(OwnedItemsTest, TheLastCostumeIsTakenOffWhoeverWearsIt) {
    CharacterData wizard;
    wizard.id = 140000;
    items().AddItem(row(300000), 2);
    items().AddItem(row(300001), 1);
    items().ChangeCostumeValue(300000, ESTATUS_TYPE::ST_AGILITY, 4);
    saved->m_UserCharacterData.EquipItem(row(300001), items().GetUserDetailItemData(row(300001)));
    saved->m_UserPartyData.EquipItem(wizard.id, row(300000), items().GetUserDetailItemData(row(300000)));
    const SlotAddress heroHat{100000, Kind::IT_COSTUME, 0}, wizardHat{wizard.id, Kind::IT_COSTUME, 0};
    auto* worn = saved->m_UserPartyData.GetCostumeData(wizard.id, ECOSTUME_ITEM_TYPE::CT_HELMET);
    ASSERT_EQ(saved->worn(wizardHat), worn);
    EXPECT_EQ(worn->value, 4);

    // One of two hats goes and the wizard keeps wearing the other; the worn record has to show the
    // new count as well.
    items().AddItem(row(300000), -1);
    EXPECT_EQ(worn->count, 1);
    items().RemoveItem(Kind::IT_COSTUME, 300000);
    EXPECT_EQ(saved->worn(wizardHat), nullptr);
    ASSERT_NE(saved->worn(heroHat), nullptr);
    items().UseItem(items().GetUserDetailItemData(row(300001)), 1);
    EXPECT_EQ(saved->worn(heroHat), nullptr);
}

TEST_F(OwnedItemsTest, AWornCopyKeepsItsReinforcementAcrossARestart) {
    items().AddItem(row(200001), 2);
    auto& copies = items().equippedItemList;
    copies[1].reinforcementlevel = 7;
    saved->wear(100000, copies[0]);
    // Both copies go into the same slot, so the second replaces the first. They share an id; only
    // the subid and the level of 7 tell which one was loaded.
    saved->wear(100000, copies[1]);
    restart();
    auto& worn = saved->m_UserCharacterData.equippedItemList;
    ASSERT_EQ(worn.size(), 1u);
    EXPECT_EQ(worn[0].reinforcementlevel, 7);
    EXPECT_EQ(worn[0].subid, items().equippedItemList[1].subid);
}

TEST_F(OwnedItemsTest, AStoneSitsInOneSocket) {
    auto add = [&](float value) {
        return items().AddMagicStoneItem(360012, ERATING_TYPE::RT_A, value, EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE(2),
                                         10.2f);
    };
    const int stone = add(25.7f);
    // Integer division drops the last three digits of the difference, so a number less than 1000
    // away from 12322510 passes.
    EXPECT_EQ((stone - 12322510) / 1000, 0);
    EXPECT_GT(add(9e9f), 0) << "too many digits for a number";
    auto& hero = saved->m_UserCharacterData;
    hero.EquipMagicStone(2, stone);
    // Moving the stone to 5 has to free slot 2, and the request for 99 must not take it out of 5.
    hero.EquipMagicStone(5, stone);
    hero.EquipMagicStone(99, stone);
    EXPECT_EQ(hero.GetMagicStoneDataToSlotIdx(2), nullptr);
    EXPECT_EQ(items().magicstoneItemList[0].slotidx, -1);
    EXPECT_TRUE(hero.GetMagicStoneDataToSubId(stone) == hero.GetMagicStoneDataToSlotIdx(5));
}

TEST_F(OwnedItemsTest, AnEssenceCostsMaterialAndStopsAtItsLimit) {
    auto& fairy = saved->m_UserFairyData;
    EXPECT_FALSE(fairy.UpgradeFairyResearch(330000, 1)) << "no material";
    // Five pieces pay for two attempts at 2 each and leave 1. The first asks for 9 levels and ends
    // at the max_level of 3; the second fails and still pays.
    items().AddItem(row(330000), 5);
    EXPECT_TRUE(fairy.UpgradeFairyResearch(330000, 9));
    EXPECT_EQ(fairy.GetFairyResearchData(330000)->level, 3);
    EXPECT_FALSE(fairy.UpgradeFairyResearch(330000, 1)) << "bad luck";
    EXPECT_EQ(count(330000), 1) << "spent all the same";
    // At level 3 this is 5 + 3 * 0.5.
    EXPECT_EQ(fairy.GetFairyResearchValue(330000), 6.5f);
    EXPECT_EQ(fairy.GetFairyResearchValue(329999), 0);
}

}  // namespace

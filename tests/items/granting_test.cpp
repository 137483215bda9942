/*
 * Checks how granted items reach the player's save: into a bag or currency while there is room,
 * into letters once a bag is full, and how equipping, auto-equip and stage drops build on those
 * bags. GrantingTest empties the equipment bag, the worn list, the mailbox and the gold before
 * each test, so counts start from zero. DropsTest also empties the drop table, and its tests fill
 * it with rows of their own. Tests act mostly through ItemManager and then read the saved lists
 * directly.
 */
#include "battle/hud/main/main_ui_manager.h"
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "items/purchase/cost.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"

using enum EITEM_TYPE;

struct GrantingTest : BattleScreen {
    ItemManager& items = *game().ItemManager();
    UserManager& saved = *game().UserManager();
    DataManager& data = *game().DataManager();
    // The second argument picks the slot and the third the tier, so sword and shield never compete
    // for one slot. front() needs the tables to hold at least one such item.
    const ItemDataBase& sword = *data.tierItems(IT_EQUIPMENT, 0, 1).front();
    const ItemDataBase& shield = *data.tierItems(IT_EQUIPMENT, 1, 1).front();
    const ItemDataBase& gold = *data.GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_GOLD);

    GrantingTest() {
        // In spite of the shared name, this list is the bag, while the one in m_UserCharacterData
        // holds what is worn. A test that relies on other saved lists clears them itself.
        saved.m_UserItemData.equippedItemList.clear();
        saved.m_UserCharacterData.equippedItemList.clear();
        saved.m_UserPostData.m_UserDetailItemPostData.clear();
        saved.m_UserGoodsData.Gold = 0;
    }
    // Counts the whole equipment bag, so a stored shield would count as well.
    size_t swords() { return saved.m_UserItemData.equippedItemList.size(); }
    auto& mail() { return saved.m_UserPostData.m_UserDetailItemPostData; }
};

TEST_F(GrantingTest, WhatDoesNotFitWaitsInTheMailbox) {
    // Leaves one free place of the 150 in the equipment bag.
    EXPECT_TRUE(items.AddItem(&sword, 149));
    // Gold keeps its fraction, 1.9 swords are cut to 1 and take the last place, the shield finds
    // no room and becomes a letter, and the null entry is skipped. That leaves two stored entries.
    const auto stored = items.AddItem({{&gold, 1234.75}, {&sword, 1.9}, {&shield, 1}, {nullptr, 1}});
    EXPECT_EQ(stored.size(), 2u);
    EXPECT_EQ(double(saved.m_UserGoodsData.Gold), 1234.75);
    EXPECT_EQ(swords(), 150u);
    ASSERT_EQ(mail().size(), 1u);
    EXPECT_EQ(mail()[0].item_id, shield.id);
    EXPECT_FALSE(items.AddItem(&sword, 1));

    // The mailbox has an end too.
    for (int i = 0; i < 600; i++) items.AddItem({{&shield, 1}});
    // One letter was there and 600 more shields were sent, so the mailbox stops taking letters at
    // 500.
    EXPECT_EQ(mail().size(), 500u);
}

TEST_F(GrantingTest, TooManyEssencesComeInLettersThatCanBeFetched) {
    // A letter carries at most 100 of these, so 250 are split into 100, 100 and 50.
    items.AddItem({{&data.serializableFairyResearchData.datas.front(), 250}});
    std::vector<double> amounts;
    for (auto& letter : mail()) amounts.push_back(letter.itemCount);
    // The order of the letters is not part of the promise, only their amounts.
    std::ranges::sort(amounts);
    EXPECT_EQ(amounts, (std::vector{50., 100., 100.}));
}

TEST_F(GrantingTest, AnAmountBeyondAnIntStillAdds) {
    const ItemDataBase& coal = *data.GetItemData(340012);
    const double before = Cost::owned(coal);
    // 1e12 is far above the int limit of 2,147,483,647. Only growth is checked, so a total that
    // stops at some maximum would pass too.
    items.AddItem({{&coal, 1e12}});
    EXPECT_GT(Cost::owned(coal), before);
}

TEST_F(GrantingTest, AnEvolvedPieceJoinsTheCollectionAndAGrantedLineTheSpeakers) {
    saved.m_UserEncyclopediaData.equipmentList.clear();
    items.AddItem(&sword, 1);
    const TierItemDataBase* better = items.GetItemDataToTargetTier(&sword, 3);
    // The bag was empty before the grant, so index 0 is the tier 1 sword, which becomes the tier 3
    // piece here.
    items.EvolutionItem(*better, saved.m_UserItemData.equippedItemList[0]);
    EXPECT_TRUE(saved.m_UserEncyclopediaData.GetUserDetailEncyclopediaData(better));

    auto& lines = game().InGameManager()->CharacterManager->m_AvailableCharacterScriptItemData;
    // The vector holds pointers, so this copy stays usable after the list is cleared.
    const CharacterScriptItemData* line = lines.back();
    lines.clear();
    items.AddItem(line, 1);
    EXPECT_EQ(lines, std::vector{line});
}

TEST_F(GrantingTest, CardsAndLinesAreNotUsedUpAndALineHasNoSubId) {
    UserItemData& table = saved.m_UserItemData;
    table.AddDemonSoldierCardItem(380000, ERATING_TYPE::RT_D, 1);
    const UserDetailItemData& line = table.scriptItemList[0];
    const int lines = line.count;
    table.UseItem(&table.demonSoldierCardItemList[0], 1);
    table.UseItem(&line, 1);
    EXPECT_EQ(table.demonSoldierCardItemList.size(), 1u);
    EXPECT_EQ(line.count, lines);
    EXPECT_EQ(items.GetUserDetailItemData(line.id), &line);
    // Looking up by id alone finds the line, but asking with a sub id finds nothing, even when it
    // is the line's own.
    EXPECT_EQ(items.GetUserDetailItemData(line.id, line.subid), nullptr);
}

TEST_F(GrantingTest, OnlyTheWornCopyIsExcludedFromTheBagList) {
    items.AddItem(&sword, 3);
    // The three copies share one id and differ only in subid, so wearing the middle one shows that
    // the filter compares subid.
    auto& worn = saved.m_UserItemData.equippedItemList[1];
    const int number = worn.subid;
    items.EquipItem(worn);
    const auto free = items.GetUserDetailItemInInventoryExceptEquippedItem(IT_EQUIPMENT);
    ASSERT_EQ(free.size(), 2u);
    for (auto* one : free) EXPECT_NE(one->subid, number);
}

TEST_F(GrantingTest, CaravanPartsComeWithASet) {
    saved.m_UserItemData.caravanEquipItemList.clear();
    items.AddItem(data.tierItems(IT_CARAVAN_EQUIPMENT).front(), 20);
    // The set is stored on each copy, so more than one value among 20 copies of one item shows
    // that the item itself does not fix it.
    std::set<ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE> sets;
    for (auto& part : saved.m_UserItemData.caravanEquipItemList)
        sets.insert(part.caravan_equipment_set_effect_abliity_type);
    EXPECT_GT(sets.size(), 1u);
    EXPECT_FALSE(sets.contains(ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE::CESEAT_NONE));
}

TEST_F(GrantingTest, AutoEquipFindsBetterItemsForEachSlot) {
    auto better = [&] { return items.GetAutoEquipItemList().size(); };
    ASSERT_EQ(better(), 0u);
    items.AddItem(&sword, 1);
    ASSERT_EQ(better(), 1u);
    // The suggestion names an item, and best() turns it into the owned copy to put on. It is
    // dereferenced at once, so that copy must exist.
    items.EquipItem(*saved.best(items.GetAutoEquipItemList().front()));
    EXPECT_EQ(better(), 0u);
    // A second sword equal to the worn one is no improvement, while the tier 2 item for the same
    // slot below is.
    items.AddItem(&sword, 1);
    EXPECT_EQ(better(), 0u);
    items.AddItem(data.tierItems(IT_EQUIPMENT, 0, 2).front(), 1);
    EXPECT_EQ(better(), 1u);
}

TEST_F(GrantingTest, TheEquipmentHelperEquipsEverySuggestion) {
    // The way into the helper is shown only while there is something better to wear, so it doubles
    // as a check of the suggestions.
    auto& way = *game().MainUIManager()->node().find("MainUI/AutoEquipButton/Content");
    EXPECT_FALSE(way.isShown());
    // Two different slots give two suggestions, and one press below must equip both.
    items.AddItem({{&sword, 1}, {&shield, 1}});
    ASSERT_TRUE(way.isShown());
    way.get<engine::Button>()->press();
    UIPopupBase& helper = popup("UIEquipmentHelperPopup");
    ASSERT_TRUE(helper.isOpen());
    button(helper, "Content/AutoEquipButton").press();
    EXPECT_EQ(saved.m_UserCharacterData.equippedItemList.size(), 2u);
    EXPECT_FALSE(helper.isOpen());
    EXPECT_FALSE(way.isShown());
}

// --- what stages give ---

struct DropsTest : GrantingTest {
    using Row = StageRewardItemReferenceData;
    std::vector<Row>& rows = data.serializableStageRewardItemReferenceData.datas;
    static constexpr int memory = 340001, other = 340002;

    DropsTest() { rows.clear(); }
    // The returned reference points into the vector and may dangle after the next add(), so
    // callers change the row at once.
    Row& add(const char* keyword, int item, float chance, int amount = 1) {
        Row& row = rows.emplace_back();
        row.keyword = keyword;
        row.target_reward_id = item;
        row.reward_main_probability = chance;
        row.reward_amount = amount;
        row.target_stage_monster_type = eStageMonsterType::SMT_NONE;
        row.target_kingdom_type = EMONSTER_TRIBE_TYPE::MTT_NONE;
        return row;
    }
    static std::vector<int> ids(const std::vector<DropItemData>& drops) {
        std::vector<int> all;
        for (auto& drop : drops) all.push_back(drop.itemDataBase->id);
        return all;
    }
};

TEST_F(DropsTest, EachRewardGroupGivesItsLastMatchingRow) {
    // Rows with the same keyword form one group. With chances of 100, 100 and 0, the second row is
    // the last to succeed, so `other` drops. Away, the third row wins in spite of its zero chance.
    add("piece of memory", memory, 100);
    add("piece of memory", other, 100);
    add("piece of memory", memory, 0);
    EXPECT_EQ(ids(items.GetStageMonsterDropItems(1, false)), std::vector{other});
    EXPECT_EQ(ids(items.GetStageMonsterDropItems(1, true)), std::vector{memory});  // away, every roll succeeds
}

TEST_F(DropsTest, FullBagsLoseOnlyWhatNeedsRoom) {
    add("piece of memory", memory, 100);
    // Item id 0 with an item type makes the row stand for some item of that type instead of a
    // fixed one.
    add("Equipment Item (Normal)", 0, 100).reward_item_type = IT_EQUIPMENT;
    EXPECT_EQ(items.GetStageMonsterDropItems(1, false).size(), 2u);
    EXPECT_EQ(items.GetStageMonsterDropItems(1, true).size(), 1u);  // nobody finds a sword while away
    items.AddItem(&sword, 150);
    EXPECT_EQ(ids(items.GetStageMonsterDropItems(1, false)), std::vector{memory});
}

TEST_F(DropsTest, ABossPaysByRatingAndStars) {
    auto boss = [&](const char* keyword, int item) -> Row& {
        // The chance is 0 and the rewards still come, because boss rows are decided by rating and
        // stars instead of a roll.
        Row& row = add(keyword, item, 0);
        row.is_boss_reward = true;
        return row;
    };
    boss("Demon King Coin", memory).required_stage_clear_rating_type = ERATING_TYPE::RT_A;
    boss("letter of breakthrough", other).required_stage_clear_star_count = 5;
    const MonsterData& lion = *data.GetMonsterDataToStage(1);
    const double perKill = data.calcData.GetStagePerMonsterGold(saved.m_UserMapData.stage);

    auto rewards = items.GetStageBossMonsterRewardItems(lion, ERATING_TYPE::RT_A, 5);
    EXPECT_EQ(ids(rewards), (std::vector{gold.id, memory, other}));
    // Gold comes first and is 3 percent above an ordinary kill: 100 per kill would give 103.
    EXPECT_DOUBLE_EQ(rewards[0].count, perKill * 1.03);
    // An S clear does not earn the row that asks for A, and 4 stars miss the row that asks for 5,
    // so only gold is left.
    EXPECT_EQ(ids(items.GetStageBossMonsterRewardItems(lion, ERATING_TYPE::RT_S, 4)), std::vector{gold.id});
}

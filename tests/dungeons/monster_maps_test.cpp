/*
 * Fights through the monster maps, where each map has three difficulties that are won one after
 * another, and every victory adds a point to the progress. Filling a world with victories opens
 * the next one and grants a lasting benefit, which the tests read off level-up prices and quest
 * rewards. The first test goes through the screens; the second records victories directly to reach
 * the far end of the table.
 */
#include "dungeons/dungeon_game.h"
#include "dungeons/monster_maps/monster_map.h"
#include "save/saved_bonuses.h"

struct MonsterMaps : DungeonGame {
    static constexpr const char* screen = "UIMonsterAppearsPopup";
    const std::vector<MonsterAppearsMapData>& maps = data.serializableMonsterAppearsMapData.datas;
};

TEST_F(MonsterMaps, EachDifficultyPaysOnceAndALockedMapIsOnlySelected) {
    goTo(screen);
    ASSERT_TRUE(pressControl(screen, "MapCard10"));
    // A locked card can be touched, but it shows neither the challenge panel nor its name.
    EXPECT_FALSE(shows(screen, "Challenge"));
    EXPECT_EQ(text(screen, "MapCard10/NameText"), "???");

    ASSERT_TRUE(pressControl(screen, "MapCard1"));
    ASSERT_TRUE(pressControl(screen, "BattleButton"));
    ASSERT_TRUE(runOutOfTime());
    ASSERT_TRUE(pressOnResult("ReturnButton"));
    ASSERT_TRUE(backOn(screen));
    // After the defeat the same map is still chosen, so the battle button works without touching a
    // card again. This press also starts the first round of the loop below.
    ASSERT_TRUE(pressControl(screen, "BattleButton")) << "the challenge panel is open again";

    const MonsterAppearsMapData& map = maps[1];
    for (size_t step = 0; step < 3; step++) {
        const double before = owned(map.target_reward_item_id[step]);
        ASSERT_TRUE(fightBegins());
        EXPECT_EQ(monster().m_iTargetLevel, map.target_boss_level_step[step]);
        EXPECT_TRUE(text("InGameBossPopup", "MonsterName").ends_with(std::to_string(step + 1)));
        ASSERT_TRUE(win());
        EXPECT_EQ(owned(map.target_reward_item_id[step]), before + map.target_reward_item_amount[step]);
        // The next button starts the following difficulty, whose beginning the next round awaits.
        // After the third victory there is nothing to go on to, so the press must fail.
        EXPECT_EQ(pressOnResult("NextButton"), step < 2);
    }
    ASSERT_TRUE(pressOnResult("ReturnButton"));
    ASSERT_TRUE(backOn(screen));
    EXPECT_FALSE(shows(screen, "Challenge"));
    // Three victories make three points; the lost fight added none.
    EXPECT_EQ(dungeons().MonsterAppearsCurrentLevelPoint(), 3);
}

TEST_F(MonsterMaps, TheLastVictoryOfAWorldBringsItsBenefit) {
    const double price = data.calcData.GetCharacterLevelUpGold(heroId, 20);
    // Three victories a map: 29 of them fill maps 0 to 8 and leave map 9 one short, since 28 / 3
    // is still 9. The world must not advance yet.
    for (int i = 0; i < 29; i++) dungeons().ClearMonsterAppearsDungeonStageLevel(&maps[size_t(i / 3)]);
    EXPECT_EQ(progress.monsterAppearsDungeonWorldLevel, 1);
    EXPECT_EQ(data.calcData.GetCharacterLevelUpGold(heroId, 20), price);
    dungeons().ClearMonsterAppearsDungeonStageLevel(&maps[9]);
    EXPECT_TRUE(MonsterMap{maps[10]}.canBeFought());
    // The thirtieth victory opens map 10 and takes three percent off the price.
    EXPECT_DOUBLE_EQ(data.calcData.GetCharacterLevelUpGold(heroId, 20), price * 0.97);

    const QuestDataBase& quest = *game().QuestManager()->GetMainQuestData("Lion King's Wrath");
    const double reward = QuestManager::rewardsOf(quest).at(0).count;
    // Goes on from the thirty victories already recorded, so i = 30 falls on map 10.
    for (size_t i = 30; i < 3 * maps.size(); i++) dungeons().ClearMonsterAppearsDungeonStageLevel(&maps[i / 3]);
    EXPECT_EQ(progress.monsterAppearsDungeonWorldLevel, maps.back().target_world_level);
    // The raised reward is rounded down: 15 would become 16, not 16.5.
    EXPECT_DOUBLE_EQ(QuestManager::rewardsOf(quest).at(0).count, std::floor(reward * 1.1))
        << "the tenth benefit can be reached";
}

/*
 * Plays the two ladders, tower and underground, through entry, victory, defeat, giving up and the
 * daily sweep. Both are paid with the same ticket, and the saved floor is the one to be fought
 * next, so a victory raises it by one while a sweep pays for the floor below it. The tests set
 * floor and tickets directly, then check that a ticket goes only when a fight or sweep really
 * takes place.
 */
#include "battle/hud/boss/in_game_boss_popup.h"
#include "battle/hud/in_game_ui_manager.h"
#include "battle/hud/ui_hp_bar.h"
#include "dungeons/dungeon_game.h"
#include "dungeons/ladders/ladder.h"
#include "engine/widgets/image.h"

using Ladders = DungeonGame;

TEST_F(Ladders, NextFightsTheFloorAboveAndGivingUpLeadsBack) {
    for (const Ladder* ladder : {&tower, &underground}) {
        SCOPED_TRACE(ladder->screen);
        // Each ladder names its own field in the saved progress through a member pointer, so one
        // loop serves both.
        progress.*ladder->floorField = 3;
        // One ticket for the entrance and one for the next floor, which is why none is left after
        // the second fight begins.
        own(Ladder::ticketId, 2);
        // The reward is looked up for floor 3 before the fight, because the victory moves the
        // ladder on to floor 4.
        const DropItemData reward = ladder->clearReward(3).at(0);
        const double before = Cost::owned(*reward.itemDataBase);
        goTo(ladder->screen);
        ASSERT_TRUE(pressControl(ladder->screen, "EntranceButton"));
        ASSERT_TRUE(win());
        EXPECT_EQ(ladder->floor(), 4);
        EXPECT_EQ(Cost::owned(*reward.itemDataBase), before + reward.count);

        ASSERT_TRUE(pressOnResult("NextButton"));
        ASSERT_TRUE(fightBegins());
        EXPECT_EQ(battle.CurrentFight().row, ladder->row(4));
        EXPECT_EQ(owned(Ladder::ticketId), 0);

        BattleExits::get().leaveFight();
        ASSERT_TRUE(backOn(ladder->screen));
        // Giving up on floor 4 neither raises nor lowers the floor.
        EXPECT_EQ(ladder->floor(), 4);
        EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_TOWN);
        EXPECT_EQ(openPopups(), (Names{"UIDungeonSelectPopup", ladder->screen}));
        EXPECT_FALSE(battle.InGameTimeManager->m_bCheckBossChallengeTime);
    }
}

TEST_F(Ladders, ADefeatSpendsTheTicketAndOffersHelp) {
    own(Ladder::ticketId, 1);
    ASSERT_TRUE(tower.entry().complete());
    ASSERT_TRUE(fightBegins());
    // Opens the question whether to give up and leaves it unanswered, so that time runs out
    // underneath it.
    pressControl("InGameBossPopup", "ReturnButton");
    ASSERT_TRUE(runOutOfTime());
    EXPECT_EQ(openPopups(), Names{"UIBossResultPopup"}) << "the question whether to give up is gone";
    EXPECT_EQ(tower.floor(), 1);
    EXPECT_FALSE(shows("UIBossResultPopup", "NextButton"));
    EXPECT_TRUE(shows("UIBossResultPopup", "TicketNotice"));
    // The support buttons are taken by position; the third one leads to the magic stone screen.
    findControl("UIBossResultPopup", "Card/Support/Buttons")->children()[2]->get<engine::Button>()->press();
    ASSERT_TRUE(backOn("UIMagicStonePopup"));
    // The single ticket went with the defeat, so another entry is refused.
    EXPECT_FALSE(tower.entry().complete());
}

TEST_F(Ladders, NoTicketIsTakenForAFightThatDoesNotBegin) {
    own(Ladder::ticketId, 5);
    // The number of rows is the highest floor that can be stored, but not one that can be fought:
    // with 100 rows, floor 99 is the last to be entered.
    const int top = int(data.serializableTowerDungeonStageMapData.datas.size());
    progress.towerDungeonStage = top;
    EXPECT_FALSE(tower.entry().complete());
    progress.towerDungeonStage = top - 1;
    EXPECT_TRUE(tower.entry().complete());
    EXPECT_FALSE(tower.entry().complete()) << "a second touch during the fade";
    EXPECT_EQ(owned(Ladder::ticketId), 4);
    // The game type changes only after the fade, so the test waits for it before it tries to win.
    ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME_DUNGEON; }));
    ASSERT_TRUE(win());
    EXPECT_FALSE(shows("UIBossResultPopup", "NextButton")) << "the top floor cannot be entered";
}

TEST_F(Ladders, TheTowersHitPointBarIncludesDeadMonsters) {
    own(Ladder::ticketId, 1);
    ASSERT_TRUE(tower.entry().complete());
    ASSERT_TRUE(fightBegins());
    // The hero must do no damage of her own, or the bar would fall further than the one death
    // accounts for.
    hero.status.damage = 0;
    strikeDown(monster());
    run(0.05f);
    const engine::Node& bar = game().InGameUIManager()->bossHud().GetEnemyHPBar()->node();
    // Two thirds remain after one death. If the dead monster dropped out of the total, the
    // survivors alone would fill the bar to 1.
    EXPECT_NEAR(bar.find("CurHP")->get<engine::Image>()->amount, 2.f / 3, 0.02);
}

TEST_F(Ladders, ASweepPaysTheClearedFloorOnceADay) {
    own(Ladder::ticketId, 3);
    EXPECT_FALSE(tower.sweep().complete()) << "nothing is cleared";
    progress.towerDungeonStage = progress.magicStoneUnderGroundStage = 3;
    saved.m_UserGoodsData.Gold = 0;
    EXPECT_TRUE(tower.sweep().complete());
    // Floor 3 is the next to be fought, so the sweep pays by the row of floor 2. Two tickets left
    // of three also shows that the refused sweep above took none.
    EXPECT_EQ(saved.m_UserGoodsData.Gold, tower.row(2)->sweep_gold_amount);
    EXPECT_EQ(owned(Ladder::ticketId), 2);
    // The daily limit is kept for each ladder apart, so the tower's sweep leaves the underground's
    // open.
    EXPECT_TRUE(underground.sweep().isPossible());
    // One second before midnight is still the same day; one second after it the sweep is back.
    setClock(friday + day - 1);
    EXPECT_FALSE(tower.sweep().complete());
    setClock(friday + day + 1);
    EXPECT_TRUE(tower.sweep().isPossible());
    own(Ladder::ticketId, 0);
    EXPECT_FALSE(tower.sweep().complete());
}

/*
 * Covers the boss raids, which open by the clock, and the night raid, which can be entered once a
 * day. A boss raid goes from its entry through a confirmation and a narration to a timed fight,
 * and pays by the number of bars broken; the dark king's best score is also kept for the ranking.
 * The night raid pays by kills and by whether the guarded stone survives. Most tests first clear
 * the quest that unlocks the raid and then set the clock, since openings depend on both.
 */
#include "battle/foes.h"
#include "battle/hud/boss/in_game_boss_popup.h"
#include "battle/hud/in_game_ui_manager.h"
#include "battle/raids/night_raid.h"
#include "battle/raids/raid_monster.h"
#include "battle/skills/status_effects.h"
#include "battle/units/in_game_object_manager.h"
#include "dungeons/dungeon_game.h"
#include "dungeons/raids/raid_entry.h"
#include "dungeons/raids/raid_rewards.h"
#include "dungeons/raids/raid_schedule.h"

using enum EBOSS_RAID_TYPE;

struct Raids : DungeonGame {
    static constexpr int ticket = 340002, ruby = 310001;

    EBOSS_RAID_TYPE openKing() {
        const RaidMonsterData* king = dungeons().GetOpenedBossRaidMonstData();
        // No open raid is reported as a null pointer, which becomes RT_NONE so that cases can be
        // compared directly.
        return king ? king->boss_raid_type : RT_NONE;
    }
    void breakBars(int bars) {
        // Casting to a reference throws when the monster is not a raid king, so a wrong fight ends
        // the test at once.
        auto& king = dynamic_cast<RaidMonster&>(monster());
        // A high hit rate makes the blows land, and without criticals none grows beyond the hit
        // points the king has left.
        hero.status.hitRate = 1000;
        hero.status.criticalRate = 0;
        while (king.brokenBars() < bars) king.TakeDamage(king.m_curHP, eDamageType::eUtil, &hero);
    }
};

TEST_F(Raids, EachBossRaidHasItsOwnOpeningHours) {
    // This hour lies inside the lion's opening, so only the uncleared quest can keep the raid
    // shut.
    setClock(friday + 14 * hour);
    EXPECT_EQ(openKing(), RT_NONE) << "still locked";
    clearQuest(DungeonManager::m_RaidDungeonkeyword);
    // Times count from Friday's midnight. The lion's hours exclude both ends: at 13:00 sharp it is
    // closed, a second later open, and at 17:00 closed again. The dark king is there from Saturday
    // to Sunday evening and gone by Monday at one.
    const std::pair<int64_t, EBOSS_RAID_TYPE> cases[] = {
        {13 * hour, RT_NONE},
        {13 * hour + 1, RT_BOSS_RAID_LION},
        {17 * hour, RT_NONE},
        {18 * hour, RT_BOSS_RAID_SWEET},
        {23 * hour, RT_BOSS_RAID_THORN},
        {day + hour, RT_BOSS_RAID_DARK},
        {day + 14 * hour, RT_BOSS_RAID_LION},  // the weekly raid gives way, though it opened first
        {2 * day + 20 * hour + 60, RT_BOSS_RAID_DARK},
        {3 * day + hour, RT_NONE},
    };
    for (auto [time, king] : cases) {
        setClock(friday + time);
        EXPECT_EQ(openKing(), king) << time;
        // The button on the main screen has to follow the clock without being reopened.
        EXPECT_EQ(shows("MainUIManager", "UIRaidButton"), king != RT_NONE) << time;
    }
}

TEST_F(Raids, AKingSpeaksFirstAndPaysByBrokenBars) {
    clearQuest(DungeonManager::m_RaidDungeonkeyword);
    setClock(friday + 14 * hour);
    own(ticket, 1);
    goTo("UIBossRaidPopup");
    ASSERT_TRUE(pressControl("UIBossRaidPopup", "EntranceButton"));
    // The ticket is paid on confirmation, not when the entrance button is touched.
    ASSERT_TRUE(pressControl("UINoticePopup", "ConfirmButton"));
    EXPECT_EQ(owned(ticket), 0);
    ASSERT_TRUE(backOn("UINarrationPopup"));
    // Five seconds pass while the king is still speaking; neither the countdown nor the score may
    // move before the narration is touched away.
    run(5);
    EXPECT_EQ(battle.InGameTimeManager->m_BossChallengeTime, 60);
    EXPECT_EQ(dungeons().BossRaidDamageScore, 0);

    ASSERT_TRUE(fightBegins());
    const InGameBossPopup& hud = game().InGameUIManager()->bossHud();
    const double score = hud.m_dTotalRaidScore, received = hud.m_dReceived_damage_amount;
    hero.m_curHP = 1e6;
    // A strongly negative dodge rate makes both blows land, and the large store of hit points
    // keeps her alive.
    hero.status.dodgeRate = -1000;
    for (int i = 0; i < 2; i++) hero.TakeDamage(1000, eDamageType::ePhysics, &monster());
    EXPECT_LT(hero.m_curHP, 1e6);
    // Measured against the hit points she really lost rather than the 2000 dealt, since her
    // defence may lower the blows.
    EXPECT_NEAR(hud.m_dReceived_damage_amount - received, 1e6 - hero.m_curHP, 1e-6) << "what she lost is added up";
    EXPECT_EQ(hud.m_dTotalRaidScore, score) << "and costs no points";

    const double rubies = owned(ruby);
    // Three broken bars reach the second band, which pays 20 rubies instead of 10.
    breakBars(3);
    ASSERT_TRUE(runOutOfTime());
    EXPECT_TRUE(shows("UIBossResultPopup", "Cleared")) << "a boss raid always counts as won";
    EXPECT_EQ(owned(ruby), rubies + 20);
    EXPECT_GT(progress.bossRaideBestDamage, 0);
    EXPECT_EQ(saved.m_UserRankData.bossRaidDamaged, 0) << "only the dark king is ranked";
    ASSERT_TRUE(pressOnResult("ReturnButton"));
    ASSERT_TRUE(backOn("UIBossRaidPopup"));
    EXPECT_EQ(openPopups(), Names{"UIBossRaidPopup"}) << "she did not come from the town";
}

TEST_F(Raids, TheDarkKingsBestScoreIsKeptAlsoWhenSheGivesUp) {
    clearQuest(DungeonManager::m_RaidDungeonkeyword);
    setClock(friday + day + hour);
    own(ticket, 2);
    // The better attempt comes first. The second, with one bar, must not replace it, so the score
    // divided by 10000 stays 2 both times.
    for (int bars : {2, 1}) {
        ASSERT_TRUE(bossRaidEntry(RT_BOSS_RAID_DARK).complete());
        ASSERT_TRUE(fightBegins());
        breakBars(bars);
        // Leaves without a result screen, so the score has to be stored on the way out.
        BattleExits::get().leaveFight();
        ASSERT_TRUE(backOn("UIBossRaidPopup"));
        EXPECT_EQ(int(saved.m_UserRankData.bossRaidDamaged / 10000), 2);
    }
}

TEST_F(Raids, OpeningHoursAreCheckedAgainAfterTheConfirmation) {
    clearQuest(DungeonManager::m_RaidDungeonkeyword);
    // The confirmation is opened one second before the lion closes and answered one second after,
    // so a check at the start alone would let her in.
    setClock(friday + 17 * hour - 1);
    own(ticket, 1);
    bossRaidEntry(RT_BOSS_RAID_LION).start();
    setClock(friday + 17 * hour + 1);
    ASSERT_TRUE(pressControl("UINoticePopup", "ConfirmButton"));
    run(0.1f);
    EXPECT_EQ(owned(ticket), 1);
    // She is still on the road, and the ticket was not taken.
    EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_INGAME);
}

TEST_F(Raids, RewardsGoByBands) {
    struct Case {
        int bars;
        double tickets, rubies, scrolls;
    };
    // Two bars still pay like none, and three double everything. From 60 to 500 bars only the
    // rubies grow, from 90 to 100, while tickets and scrolls stay at 9.
    for (const Case& c : {Case{0, 1, 10, 1}, {2, 1, 10, 1}, {3, 2, 20, 2}, {60, 9, 90, 9}, {500, 9, 100, 9}}) {
        std::vector<double> amounts;
        for (const DropItemData& reward : rollBossRaidRewards(*raidOf(RT_BOSS_RAID_SWEET), c.bars))
            amounts.push_back(reward.count);
        // The comparison also fixes the order of the rewards: tickets, rubies, scrolls.
        EXPECT_EQ(amounts, (std::vector{c.tickets, c.rubies, c.scrolls})) << c.bars;
    }
    EXPECT_EQ(rollBossRaidRewards(*raidOf(RT_BOSS_RAID_DARK), 500).size(), 1u);
}

TEST_F(Raids, TheNightsRevealEndsOnWhatWasGranted) {
    clearQuest(DungeonManager::m_NightDungeonkeyword);
    int64_t now = friday + 12 * hour;
    // Two nights in a row: in the first the stone holds until time runs out, in the second it is
    // destroyed.
    for (bool holds : {true, false}) {
        SCOPED_TRACE(holds);
        EXPECT_TRUE(shows("MainUIManager", "UINightRaidButton"));
        ASSERT_TRUE(nightRaidEntry().complete());
        ASSERT_TRUE(fightBegins());
        // A fatal assertion inside a helper leaves only the helper, so this wrapper is needed to
        // stop the test as well.
        ASSERT_NO_FATAL_FAILURE(meet());
        // The kills are set by hand, so the band is known without fighting for it.
        battle.InGameObjectManager->node().get<NightRaid>()->killCount = 37;
        const NightRaidRewardData& band = *nightRewardFor(37);
        const double before = owned(band.reward_id);
        // A blow far beyond the stone's hit points ends the raid at once, so the result is awaited
        // without touching the countdown.
        if (!holds) battle.InGameObjectManager->guarded()->TakeDamage(1e100, eDamageType::ePhysics, &monster());
        ASSERT_TRUE(holds ? runOutOfTime() : resultShows());
        if (holds) {
            EXPECT_EQ(text("UIBossResultPopup", "Card/Title"), "03:00 / 37 KILL");
        }
        const int granted = int(owned(band.reward_id) - before);
        // A stone that holds doubles the band's amount, a lost one halves it: 10 becomes 20 or 5.
        EXPECT_EQ(granted, holds ? band.reward_amount_default * 2 : band.reward_amount_default / 2);
        // Looks the label up anew on each call, because its text changes while the result is
        // revealed.
        auto shown = [&] {
            return findControl("UIBossResultPopup", "Card/Rewards/Items")
                ->children()[0]
                ->find("ItemCount")
                ->get<engine::Text>()
                ->text();
        };
        // The reveal first shows the band's plain amount and only later the amount granted, so the
        // label is read once in each phase.
        run(0.7f);
        EXPECT_TRUE(shown().ends_with(std::to_string(band.reward_amount_default))) << shown();
        run(1);
        EXPECT_TRUE(shown().ends_with(std::to_string(granted))) << shown();

        ASSERT_TRUE(pressOnResult("ReturnButton"));
        ASSERT_TRUE(backOn("UINightRaidPopup"));
        EXPECT_FALSE(shows("UINightRaidPopup", "BattleButton"));
        EXPECT_FALSE(shows("MainUIManager", "UINightRaidButton"));
        EXPECT_FALSE(nightRaidEntry().isPossible());
        // The raid screen is still open and must offer the battle again once the day changes. The
        // second round of the loop depends on this step.
        setClock(now += day);
        EXPECT_TRUE(shows("UINightRaidPopup", "BattleButton"));
    }
}

TEST_F(Raids, TheShieldStoneCatchesNoAilments) {
    ASSERT_TRUE(nightRaidEntry().complete());
    ASSERT_TRUE(fightBegins());
    // Looks for a wave whose boss does carry ailments; with any other wave the test would pass
    // without proving anything.
    const NightRaidMonsterSpawnData* sickening =
        firstIf(data.serializableNightRaidMonsterSpawnData.datas, [&](auto& wave) {
            return !data.GetMonsterStatusEffectData(
                            data.GetKingdomCompositionStageMapData(wave.target_level)->boss_status_ailment)
                        .empty();
        });
    ASSERT_TRUE(sickening);
    battle.EnemyManager->SpawnNightRaidMonster(*sickening);
    Enemy* foe = battle.EnemyManager->m_curEnemy;
    Character& stone = *battle.InGameObjectManager->guarded();
    // Many tiny blows give an ailment that comes by chance ample opportunity, while costing the
    // stone little.
    for (int blow = 0; blow < 200; blow++) stone.TakeDamage(1, eDamageType::ePhysics, foe);
    // Having no effects component at all is as good as having an empty one.
    EXPECT_FALSE(StatusEffects::on(stone) && StatusEffects::on(stone)->count() > 0);
}

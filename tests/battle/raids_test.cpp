/*
 * Plays whole fights of each kind from entry to the return to the road. A test fills a
 * FightRequest, enter() moves into the fight and waits for a living target, and the outcome is
 * either forced or awaited through the request's afterwards callback. Further tests look inside a
 * fight: projectiles, the guarded stone, the hit point bars of a raid boss, the skill cut-in, the
 * crowd and immunity to effects.
 */
#include "battle/battle_field.h"
#include "battle/raids/night_raid.h"
#include "battle/raids/raid_monster.h"
#include "battle/skills/skill_manager.h"
#include "battle/skills/status_effects.h"
#include "battle/units/in_game_object.h"
#include "battle/units/in_game_object_manager.h"
#include "data/data_manager.h"
#include "ui/navigation.h"

using namespace engine;
using enum eState;
using enum EGAME_TYPE;

struct Fights : BattleField {
    const DataManager& data = *game().DataManager();
    InGameObjectManager& field = *battle.InGameObjectManager;

    /// A won raid clears a stage, where a quest's scene might begin.
    Fights() {
        for (const MainQuestData& quest : data.serializableMainQuestData.datas)
            saved.m_UserQuestData.ClearMainQuest(quest.id);
    }

    // Starts a fight and returns once the mode has changed and the hero has a living target. It
    // first waits for a running switch to finish. The type is copied before the request is moved
    // away. A failed ASSERT leaves only this method, so callers have to wrap it in
    // ASSERT_NO_FATAL_FAILURE to stop as well.
    void enter(FightRequest request) {
        const EGAME_TYPE type = request.type;
        until([&] { return !battle.isSwitching(); });
        ASSERT_TRUE(battle.MoveInGameBossBattle(std::move(request)));
        ASSERT_TRUE(talkUntil([&] { return game().m_GameType == type && hero.hasLiveTarget(); }));
    }
    /// Raids begin and end with a narration.
    bool talkUntil(const std::function<bool()>& so) {
        // Every poll tries to press the narration away. The comma drops the result of the press,
        // so a missing narration does no harm and only so() decides.
        return until([&] { return pressControl("UINarrationPopup", "TouchPanel"), so(); });
    }
    // The mode alone is not enough, as a fight on the road also needs a living enemy.
    bool isOnTheRoad() { return game().m_GameType == GT_INGAME && battle.EnemyManager->GetCurLiveEnemy(); }
};

TEST_F(Fights, EachKindBringsItsMonstersAndLeadsBackToTheRoad) {
    using enum EBOSS_RAID_TYPE;
    struct Case {
        const char* what;
        FightRequest request;
        int monsterId;
        size_t count;
    };
    auto fight = [](EGAME_TYPE type, const DungeonStageMapDataBase* row, int level = 0) {
        FightRequest request;
        request.type = type;
        request.row = row;
        request.level = level;
        return request;
    };
    auto raid = [](EBOSS_RAID_TYPE king) {
        FightRequest request;
        request.type = GT_INGAME_RAID;
        request.raid = ERAID_TYPE::RT_BOSS_RAID;
        request.king = king;
        return request;
    };
    const auto& town = data.serializableOccupationStageMapData.datas[0];
    const auto* floor = data.GetTowerDungeonStageMapData(1);
    const auto& wanted = data.serializableMonsterAppearsMapData.datas[0];
    const Case cases[] = {
        {"town", fight(GT_INGAME_OCCUPIED, &town), data.GetMonsterDataToStage(town.target_boss_stage_level)->id, 1},
        {"tower", fight(GT_INGAME_DUNGEON, floor), 116000, size_t(floor->moster_count)},
        {"underground", fight(GT_INGAME_DUNGEON, data.GetMagicStoneUnderGroundDungeonStageMapData(1)), 116001, 1},
        {"wanted", fight(GT_INGAME_DUNGEON, &wanted, 42), data.GetMonsterDataToStage(42)->id, 1},
        {"lion", raid(RT_BOSS_RAID_LION), 117000, 1},
        {"sweet", raid(RT_BOSS_RAID_SWEET), 117001, 1},
        {"thorn", raid(RT_BOSS_RAID_THORN), 117002, 1},
        {"dark", raid(RT_BOSS_RAID_DARK), 117003, 1},
    };
    for (const Case& c : cases)
        for (bool wins : {true, false}) {
            SCOPED_TRACE(std::string(c.what) + (wins ? " won" : " lost"));
            // Three states in one number: -1 as long as nobody has reported, then 0 for a lost and
            // 1 for a won fight.
            int told = -1;
            // A copy, because enter() moves the request away and the same case is played twice,
            // once won and once lost.
            FightRequest request = c.request;
            request.afterwards = [&](bool won) { told = won; };
            ASSERT_NO_FATAL_FAILURE(enter(std::move(request)));
            EXPECT_EQ(battle.EnemyManager->live().size(), c.count);
            EXPECT_EQ(monster().ID, c.monsterId);
            EXPECT_TRUE(battle.InGameTimeManager->m_bCheckBossChallengeTime);
            // A win takes the death of every living enemy. A loss is brought about by letting the
            // challenge time run out, here after 0.01 seconds.
            if (wins)
                for (Enemy* enemy : battle.EnemyManager->live()) strikeDown(*enemy);
            else battle.InGameTimeManager->m_BossChallengeTime = 0.01f;
            ASSERT_TRUE(talkUntil([&] { return told >= 0; }));
            EXPECT_EQ(told, wins);
            EXPECT_TRUE(until([&] { return isOnTheRoad(); }));  // after the world map, when a raid opened a chapter
            // Nothing of the fight may stay behind: neither its objects nor the dungeon type,
            // which would otherwise reach into the next case.
            EXPECT_TRUE(field.m_InGameObjects.empty());
            EXPECT_EQ(game().m_DungeonType, EDUNGEON_TYPE::DT_NONE);
            ASSERT_NO_FATAL_FAILURE(meet());
        }
}

TEST_F(Fights, ARaidBossProjectileHitsTheHero) {
    for (int king = 0; king < 4; king++) {
        SCOPED_TRACE(king);
        FightRequest raid;
        raid.type = GT_INGAME_RAID;
        raid.raid = ERAID_TYPE::RT_BOSS_RAID;
        raid.king = EBOSS_RAID_TYPE(king);
        ASSERT_NO_FATAL_FAILURE(enter(std::move(raid)));
        bool struck = false;
        // Counts only physical blows that land on the hero. The listener refers to a local of this
        // round, so it has to be removed by the same key before the round ends.
        battle.struck.add(&field, [&](Character& whom, const Blow& blow, Character&) {
            struck |= &whom == &hero && blow.type == eDamageType::ePhysics;
        });
        EXPECT_TRUE(until([&] {
            // Refilled at every poll, so that the hero cannot die before the projectile arrives.
            hero.m_curHP = hero.status.healthPoint = 1e100;
            return struck;
        }));
        battle.struck.remove(&field);
        bool back = false;
        // The fight is broken off without a winner. The callback tells when the road is reached,
        // and only then may the next king be asked for.
        ASSERT_TRUE(battle.MoveInGame(nullptr, [&] { back = true; }));
        ASSERT_TRUE(until([&] { return back; }));
    }
}

TEST_F(Fights, NightRaidMonstersAttackTheShieldStone) {
    for (bool wins : {true, false}) {
        SCOPED_TRACE(wins);
        int told = -1;
        FightRequest night;
        night.type = GT_INGAME_RAID;
        night.raid = ERAID_TYPE::RT_NIGHT_RAID;
        night.afterwards = [&](bool won) { told = won; };
        ASSERT_NO_FATAL_FAILURE(enter(std::move(night)));
        Character* stone = field.guarded();
        ASSERT_TRUE(stone);
        // The stone starts with as much health as the hero has at full.
        EXPECT_EQ(stone->m_curHP, hero.status.healthPoint);
        // With 1e15 the hero kills whatever is struck. With 0 the monsters survive and get through
        // to the stone.
        hero.status.damage = wins ? 1e15 : 0;
        // The walking animation has to run exactly while a monster moves, neither longer nor
        // shorter.
        for (Enemy* enemy : battle.EnemyManager->live())
            EXPECT_EQ(enemy->characterSpine->CheckAnimationInTrack(0, "walk"), enemy->state == Move);
        if (wins) {
            hero.m_curHP = stone->m_curHP = 1e15;
            ASSERT_FALSE(monster().stageRow()->boss_status_ailment.empty()) << "the first wave must carry an ailment";
            // The check before makes sure that this attacker has an ailment to give. After 200
            // blows without one, the stone can be taken to be immune rather than lucky.
            for (int blow = 0; blow < 200; blow++) stone->TakeDamage(1, eDamageType::ePhysics, &monster());
            EXPECT_EQ(StatusEffects::of(*stone).count(), 0u);
            run(25);
            EXPECT_GT(scenes().all<NightRaid>().front()->killCount, 0);
            // Running out of time wins a night raid, whereas it loses the fights of the test
            // above.
            battle.InGameTimeManager->m_BossChallengeTime = 0.01f;
        } else {
            stone->m_curHP = 1;  // whoever reaches it breaks it
        }
        ASSERT_TRUE(until([&] { return told >= 0; }));
        EXPECT_EQ(told, wins);
        ASSERT_NO_FATAL_FAILURE(meet());
    }
}

TEST_F(Fights, ARaidBossLosesItsHitPointBarsOneByOne) {
    FightRequest raid;
    raid.type = GT_INGAME_RAID;
    raid.raid = ERAID_TYPE::RT_BOSS_RAID;
    raid.king = EBOSS_RAID_TYPE::RT_BOSS_RAID_LION;
    ASSERT_NO_FATAL_FAILURE(enter(std::move(raid)));
    auto& boss = dynamic_cast<RaidMonster&>(monster());
    boss.SetupStatus(true);
    // Blows must always land and never be critical, otherwise the amounts below would not match
    // the health they are worked out from.
    hero.status.hitRate = 1000;
    hero.status.criticalRate = 0;
    auto strike = [&](double amount) { boss.TakeDamage(amount, eDamageType::eUtil, &hero); };

    // A bar is worth 10000 points, so a quarter of the first one gives 2500.
    strike(boss.m_curHP * 0.25);
    EXPECT_NEAR(boss.score(), 2500, 1);
    strike(boss.m_curHP);
    EXPECT_EQ(boss.brokenBars(), 1);
    EXPECT_EQ(boss.m_iTargetLevel, 110);
    EXPECT_EQ(boss.m_curHP, boss.status.healthPoint);
    // What is left of a blow goes on to the next lives.
    Status next;
    // The blow holds the rest of the bar at level 110, the whole bar at level 120 and 1 more. It
    // therefore breaks two bars at once, from 1 to 3, and the boss stands at level 130.
    strike(boss.m_curHP + data.calcData.GetMonsterStagePerStatus(next, boss.row(), 120).healthPoint + 1);
    EXPECT_EQ(boss.brokenBars(), 3);
    EXPECT_EQ(boss.m_iTargetLevel, 130);
    while (boss.m_iCurHpStep > 489) strike(boss.m_curHP);
    // The sum is ten rises of 10 and one of 20 above the first level of 100, so 220: the rises
    // become larger as bars are lost.
    EXPECT_EQ(boss.m_iTargetLevel, 100 + 10 * 10 + 20);
    EXPECT_FALSE(boss.isDead());
    // A single blow runs through all bars that are left, and the score stops at 500 bars of 10000
    // points.
    strike(1e100);
    EXPECT_TRUE(boss.isDead());
    EXPECT_EQ(boss.score(), 500 * 10000);
}

TEST_F(Fights, ASkillCutInPausesTheBattle) {
    ASSERT_NO_FATAL_FAILURE(enterBoss());
    monster().m_curHP = monster().status.healthPoint = 1e15;
    const int skill = data.serializablePlayerSkillData.datas.front().id;
    int used = 0;
    battle.SkillManager->skillUsed.add(&hero, [&](const PlayerSkillData& row) { used += row.id == skill; });
    // The call stops the battle at once, but the skill counts as used only when the cut-in is over
    // and time runs again.
    hero.UsePlayerSkill(skill);
    EXPECT_EQ(battleTime().scale, 0);
    EXPECT_EQ(used, 0);
    EXPECT_TRUE(until([&] { return used == 1; }));
    EXPECT_GT(battleTime().scale, 0);
    // Another one does not wait for the first, and nothing of it reaches into the next fight.
    hero.UsePlayerSkill(skill);
    // The second call makes the first take effect immediately, which raises the count from 1 to 2.
    // Its own cut-in is still running when the battle moves on, so it is dropped and the count
    // stays at 2.
    hero.UsePlayerSkill(skill);
    EXPECT_EQ(used, 2);
    ASSERT_TRUE(battle.MoveInGame());
    ASSERT_TRUE(until([&] { return isOnTheRoad(); }));
    EXPECT_EQ(used, 2);
    EXPECT_GT(battleTime().scale, 0);
    // While skills are blocked, a call may not even begin a cut-in, which would show as a scale of
    // 0.
    hero.m_bBlockSkillAttack = true;
    hero.UsePlayerSkill(skill);
    EXPECT_GT(battleTime().scale, 0);
}

TEST_F(Fights, TheThornKingsCrowdLinesTheWholeView) {
    enter({.type = GT_INGAME_RAID, .raid = ERAID_TYPE::RT_BOSS_RAID, .king = EBOSS_RAID_TYPE::RT_BOSS_RAID_THORN});
    int leftHalf = 0;
    for (auto& soldier : field.m_InGameObjects) leftHalf += soldier->node().worldPosition().x < 0;
    EXPECT_EQ(field.m_InGameObjects.size(), 24u);
    // Half of the 24 soldiers are expected left of the middle, with room for one that stands close
    // to it.
    EXPECT_NEAR(leftHalf, 12, 1);
}

TEST_F(Fights, AKingTakesNoEffects) {
    // With every chance at 100, an effect that fails to appear cannot be put down to bad luck. The
    // rows are reached through game(), because the fixture's data is const.
    for (auto& row : game().DataManager()->serializableStatusEffectData.datas) row.default_activation_probability = 100;
    for (auto type : {ESTATUS_EFFECT_TYPE::SET_WEAK, ESTATUS_EFFECT_TYPE::SET_SMITE})
        battle.SkillManager->AddIsNotPlayerSkillStatusEffect(type);
    ASSERT_NO_FATAL_FAILURE(
        enter({.type = GT_INGAME_RAID, .raid = ERAID_TYPE::RT_BOSS_RAID, .king = EBOSS_RAID_TYPE(0)}));
    monster().TakeDamage(1, eDamageType::ePhysics, &hero);
    // Both sides are added up, so an effect on the hero would fail the test as well.
    EXPECT_EQ(StatusEffects::of(monster()).count() + StatusEffects::of(hero).count(), 0u);
}

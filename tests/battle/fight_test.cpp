/*
 * Plays fights in a running battle, frame by frame, and checks what they leave in the saved game,
 * the fighters' stats and the battle's mode. A test typically meets a monster, forces a situation
 * by writing health, rates or clocks directly, and then plays until a condition holds or a minute
 * has passed. Outcomes are read from the game itself or from listeners on the battle's events.
 * Huge health keeps a monster alive for the length of a test, and extreme hit or critical rates
 * keep chance out of the numbers.
 */
#include "battle/battle_field.h"

#include "battle/hud/ui_hp_bar.h"
#include "battle/units/attack_obj.h"
#include "battle/units/parabolic_motion_obj.h"
#include "battle/units/party.h"
#include "battle/units/party_manager.h"
#include "battle/units/special_attack.h"
#include "core/object_pool_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "story/illustration/character_lines.h"
#include "ui/shared/ui_effect_popup.h"

using enum eState;

TEST_F(BattleField, AKillPaysAndTheNextMonsterComes) {
    int killed = 0;
    battle.killed.add(&battle, [&](Enemy&) { killed++; });
    meet();
    const double gold = saved.m_UserGoodsData.Gold;
    // Kept as a pointer, because after the kill GetCurLiveEnemy need not return this monster any
    // more.
    Enemy* first = &monster();
    strikeDown(*first);
    int shown = 0;
    // Listens only after the deadly blow, so the count holds the late one alone: it is still
    // reported, but must not pay or count as a second kill.
    battle.struck.add(&battle, [&](Character&, const Blow&, Character&) { shown++; });
    first->TakeDamage(1e12, eDamageType::eUtil, &hero);  // a second projectile on its way
    battle.struck.remove(&battle);
    EXPECT_EQ(shown, 1);
    EXPECT_EQ(killed, 1);
    EXPECT_EQ(battle.CurrentStageKillCount(), 1);
    EXPECT_GT(saved.m_UserGoodsData.Gold, gold);
    EXPECT_TRUE(until([&] { return battle.EnemyManager->GetCurLiveEnemy() != nullptr; }));
    meet();
}

TEST_F(BattleField, TenKillsOpenTheWayToTheBoss) {
    for (int i = 0; i < 10; i++) {
        // Asked before each kill, so nine kills must not be enough; the tenth opens the way after
        // the loop.
        EXPECT_FALSE(battle.ReachBossChallange());
        ASSERT_TRUE(until([&] { return battle.EnemyManager->GetCurLiveEnemy() != nullptr; }));
        strikeDown(monster());
    }
    EXPECT_TRUE(battle.ReachBossChallange());
}

TEST_F(BattleField, AKillThatBeginsTheBossFightIsCountedFirst) {
    battle.SetActiveAutoBossChallange(true, true);
    // Nine of the ten kills are already done, so a single strike completes the road and sets off
    // the boss fight.
    saved.m_UserMapData.stagePrograss = 9;
    int fallen = 0;
    battle.fallen.add(&battle, [&](Enemy&) { fallen++; });
    meet();
    strikeDown(monster());
    EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_INGAME) << "the mode changes only when the frame is over";
    EXPECT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS; }));
    EXPECT_EQ(fallen, 1);
}

TEST_F(BattleField, AWonBossOpensTheNextStage) {
    // Copied before the fight, because winning changes the saved stage.
    const int stage = saved.m_UserMapData.stage;
    enterBoss();
    EXPECT_TRUE(monster().isBoss());
    strikeDown(monster());
    ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME; }));
    EXPECT_EQ(saved.m_UserMapData.stage, stage + 1);
    EXPECT_EQ(saved.m_UserMapData.maxStage, stage + 1);
    EXPECT_EQ(battle.CurrentStageKillCount(), 0);
    meet();
}

TEST_F(BattleField, ALostBossLeadsBackToTheRoad) {
    // Losing at stage 5 must lead back to 4, while the highest stage reached stays 5.
    saved.m_UserMapData.stage = saved.m_UserMapData.maxStage = 5;
    enterBoss();
    // More health than the hero can take away before the clock runs out.
    monster().m_curHP = monster().status.healthPoint = 1e15;
    // Leaves a tenth of a second, so the fight is lost by time and the hero is still alive
    // afterwards.
    battle.InGameTimeManager->m_BossChallengeTime = 0.1f;
    ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME; }));
    EXPECT_EQ(saved.m_UserMapData.stage, 4);
    EXPECT_EQ(saved.m_UserMapData.maxStage, 5);
    EXPECT_FALSE(hero.isDead());
    meet();
}

TEST_F(BattleField, AHeroWhoFallsOnTheRoadGetsUpAgain) {
    meet();
    // Sets the state directly, without a blow, so the test does not depend on what a monster can
    // do to her.
    hero.ChangeState(Die);
    ASSERT_TRUE(until([&] { return !hero.isDead(); }));
    EXPECT_EQ(hero.m_curHP, hero.status.healthPoint);
    meet();
}

TEST_F(BattleField, ATapStrikesAgainAfterAStrokeWasCutShort) {
    meet();
    hero.Attack();
    ASSERT_TRUE(hero.m_BoostAttack);
    // Leaves the stroke while its boost flag is still set; the next tap has to start a new stroke
    // all the same.
    hero.ChangeState(eState::Idle);
    hero.Attack();
    EXPECT_EQ(hero.state, eState::Attack);
}

TEST_F(BattleField, TheNextFightStartsAfterTheOldRequestIsCleared) {
    bool back = false, second = false;
    FightRequest first;
    // Runs in the middle of the switch back. The request must already be empty by then, or a fight
    // begun later could meet the old callback.
    first.afterwards = [&](bool) {
        back = true;
        EXPECT_FALSE(battle.CurrentFight().afterwards);
        EXPECT_TRUE(battle.isSwitching()) << "the screen is still black";
    };
    ASSERT_TRUE(battle.MoveInGameBossBattle(std::move(first)));
    ASSERT_TRUE(until([&] { return hero.hasLiveTarget() && battle.EnemyManager->GetCurLiveEnemy()->isBoss(); }));
    strikeDown(monster());
    // Having been called back is not enough, since that happens while the switch is still going
    // on; the next fight is requested once the switch is over too.
    ASSERT_TRUE(until([&] { return back && !battle.isSwitching(); }));
    ASSERT_TRUE(battle.MoveInGameBossBattle({.atEnd = [&] { second = true; }}));
    EXPECT_TRUE(until([&] { return second; }));
}

TEST_F(BattleField, StatsAreMadeFromScratchEachTime) {
    const double interval = hero.status.attackSpeed, damage = hero.status.damage;
    // Repeated, because a bonus added on top of the previous result would grow with every call and
    // show up as a difference.
    for (int i = 0; i < 3; i++) hero.SetupStatus(false);
    EXPECT_EQ(hero.status.attackSpeed, interval);
    EXPECT_EQ(hero.status.damage, damage);

    // Flat strength counts after the percentages.
    auto& registry = *game().NumericalControlManager();
    auto& strength = registry.m_PlayerStatus[ESTATUS_TYPE::ST_STRENGTH];
    strength.m_fPlusNumerical += 100;
    hero.SetupStatus(false);
    // With damage 1000, the result may lie between 900 and 1300. Flat strength multiplied by large
    // percentages would land far above that.
    EXPECT_NEAR(hero.status.damage, damage + 100, damage * 0.2);
    strength.m_fPlusNumerical -= 100;
}

TEST_F(BattleField, PastTheLastLevelTheHeroStaysStrong) {
    auto damageAt = [&](int level) {
        saved.m_UserCharacterData.level = level;
        hero.SetupStatus(true);
        return hero.status.damage;
    };
    // The last row's max_level is the highest level the table covers; beyond it there is no row to
    // read.
    const int last = game().DataManager()->serializablePlayerLevelData.datas.back().max_level;
    EXPECT_GT(damageAt(last), damageAt(last - 1));
    // Compared exactly: a thousand levels too many must give the same damage as the last level,
    // not fall back to a weak default.
    EXPECT_EQ(damageAt(last + 1000), damageAt(last));
}

TEST_F(BattleField, AMonsterCanBeSlowed) {
    meet();
    auto& faster = game().NumericalControlManager()->m_MonsterIncreaseAttackSpeed.m_fMultiplyNumerical;
    // Read once before the loop, so that the expected intervals do not build on the case before.
    const double usual = monster().status.attackSpeed;
    struct Case {
        double percent, interval;
    };
    for (Case c : {Case{-50, usual * 2}, {-100, usual}, {100, usual}, {300, usual / 4}}) {
        faster = c.percent;
        monster().SetupStatus(false);
        EXPECT_NEAR(monster().status.attackSpeed, c.interval, 1e-4) << c.percent;
    }
    faster = 0;
}

TEST_F(BattleField, ASkillCalledWhileTheFightFadesLeavesTheRoadRunning) {
    enterBoss();
    run(1.5f);
    ASSERT_TRUE(battle.MoveInGame());
    // The switch waits 0.2 s and takes a second to turn black, so the skill is called while the
    // screen is still darkening.
    run(0.5f);
    hero.UsePlayerSkill(500015);
    run(20);
    // A time scale left at 0 by the skill would freeze the road for good.
    EXPECT_GT(battle.InGameTimeManager->GetTimeScale(), 0);
}

TEST_F(BattleField, ACompanionsCostumeGivesItsStatAndItsRolledBonus) {
    constexpr int wizardId = 140000;
    battle.PartyManager->AddPartyMember(wizardId);
    Party& wizard = *battle.PartyManager->GetParty(wizardId);
    // A copy, not a reference, because SetupStatus below rewrites the wizard's status.
    const Status before = wizard.status;
    const auto& costumes = game().DataManager()->serializableCostumeData.datas;
    const CostumeData& row = *first(costumes, &CostumeData::status_type, ESTATUS_TYPE::ST_INTELLIGENCE);
    UserDetailCostumeData& worn = saved.m_UserPartyData.costumeItemList.add();
    worn.id = row.id;
    worn.level = 1;
    worn.targetId = wizardId;
    worn.costumeItemType = row.costume_item_type;
    // The rolled bonus uses another stat than the row's own, so the two can be checked apart.
    worn.statusType = ESTATUS_TYPE::ST_CRITICAL_CHANCE;
    worn.value = 2;
    NumericalControlManager& all = *game().NumericalControlManager();
    NumericalCalculator& slot = all.m_PlayerCostumes[row.costume_item_type];
    // Adds just what is lacking, so the slot stands at 50 whatever it held before.
    all.put("test", {{slot, 50 - slot.m_fMultiplyNumerical}});
    wizard.SetupStatus(true);
    // The slot's 50 percent multiplies the row's own stat, so 10 would count as 15. To the rolled
    // critical chance it is added instead: 2 + 50 = 52.
    EXPECT_DOUBLE_EQ(wizard.status.intelligence, before.intelligence + row.status_value * 1.5);
    EXPECT_FLOAT_EQ(wizard.status.criticalRate, before.criticalRate + 52);
    EXPECT_GT(wizard.status.damage, before.damage);
}

TEST_F(BattleField, TheFairysSkillsForCompanionsReachTheirStats) {
    using enum ESTATUS_TYPE;
    battle.PartyManager->AddPartyMember(firstCompanionId);
    Party& wizard = *battle.PartyManager->GetParty(firstCompanionId);
    NumericalControlManager& all = *game().NumericalControlManager();
    for (ESTATUS_TYPE stat :
         {ST_CRITICAL_CHANCE, ST_CRITICAL_DAMAGE, ST_PENETRAION_RATE, ST_HIT_RATE, ST_ATTACK_SPEED}) {
        const double before = wizard.status.GetStatusValueByStatusType(stat);
        // There is no call to SetupStatus here: putting the value in must refresh the companion's
        // status by itself. The stat's name serves as the key, so one entry does not replace
        // another.
        all.put(std::string(engine::enumName(stat)), {{all.m_PartyStatus[stat], 25}});
        // Attack speed is an interval and shrinks when the companion gets faster: 2 s become 2 /
        // 1.25 = 1.6 s. The other stats gain 25 points.
        EXPECT_NEAR(wizard.status.GetStatusValueByStatusType(stat),
                    stat == ST_ATTACK_SPEED ? before / 1.25 : before + 25, 1e-4)
            << engine::enumName(stat);
    }
}

TEST_F(BattleField, AFrozenBattleStandsStillAndGoesOn) {
    meet();
    battle.SetInGameScale(0);
    const double health = monster().m_curHP;
    run(3);
    EXPECT_EQ(monster().m_curHP, health);
    battle.SetInGameScale(1);
    // The null check comes first, because monster() dereferences the live enemy, and the monster
    // may have died instead of being wounded.
    EXPECT_TRUE(until([&] { return !battle.EnemyManager->GetCurLiveEnemy() || monster().m_curHP < health; }));
}

TEST_F(BattleField, TheHeroKeepsHerWoundsAfterAStageBoss) {
    enterBoss();
    hero.m_curHP = hero.status.healthPoint * 0.2;
    ASSERT_TRUE(until([&] { return hero.state == eState::Attack; }));
    strikeDown(monster());
    ASSERT_TRUE(until([&] { return hero.state == eState::Emotion; }));
    // Half is a loose limit above the 20 percent she started with: it allows small changes during
    // the fight, but not a refill.
    EXPECT_LT(hero.m_curHP, hero.status.healthPoint / 2);
}

TEST_F(BattleField, AModeSwitchRebuildsTheFieldOnlyWhenTheScreenIsBlack) {
    enterBoss();
    int atBlack = 0, atEnd = 0;
    ASSERT_TRUE(battle.MoveInGame([&] { atBlack++; }, [&] { atEnd++; }));
    run(1.1f);  // a delay of 0.2 s, then a second each way
    EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_LOADING);
    // Now at 2.1 s: the screen was black at 1.2 s, and the end is due at 2.2 s, which the last run
    // passes.
    run(1);
    EXPECT_EQ(atBlack, 1);
    EXPECT_EQ(atEnd, 0);
    run(0.3f);
    EXPECT_EQ(atEnd, 1);
}

TEST_F(BattleField, AScreenFlashDoesNotInterruptTheReturnToTheRoad) {
    enterBoss();
    battle.backToRoad(false);
    run(0.5f);
    // Asks for another fade while the switch is under way. The switch must still reach its end and
    // bring the road back.
    game().SubPopupPanel()->m_UIEffectPopup->ShowFadeInOut(0, 1, 0);
    meet();
    EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_INGAME);
}

TEST_F(BattleField, ACompanionsIntervalDoesNotRunWhileThePartyWalks) {
    battle.PartyManager->AddPartyMember(firstCompanionId);
    Party& wizard = *battle.PartyManager->GetParty(firstCompanionId);
    battle.EnemyManager->Release();
    battle.CharacterManager->Move();
    // Far longer than a strike interval. Had the interval been running during the walk, the wizard
    // would strike as soon as the monster is met.
    run(10);
    battle.EnemyManager->SpawnEnemy();
    monster().m_curHP = 1e100;
    meet();
    float waited = 0;
    // The comma adds one step per check before the state is tested. until asks once more for its
    // return value, so the sum ends one step too long.
    ASSERT_TRUE(until([&] { return waited += wizard.time.step(), wizard.state == Attack; }));
    EXPECT_GT(waited, wizard.status.attackSpeed * 0.8);
    // Puts the wizard back to walking with the monster still in front, to show that the state
    // alone holds back the strike.
    wizard.ChangeState(Move);
    run(5);
    EXPECT_EQ(wizard.state, Move) << "whoever walks does not strike";
}

TEST_F(BattleField, TheFairysBoltStaysWhereItIsAndHitsAfterItsDelayAndItsTime) {
    meet();
    monster().m_curHP = 1e40;
    hero.status.hitRate = 1000;
    auto& bolt = *game().ObjectPoolManager()->GetObject<AttackObj_Fairy>("AttackObj_Fairy");
    // Four to the left and four above the target, so the bolt has to point down to the right, at
    // -45 degrees.
    const engine::Vec2 place = monster().hitPoint(Character::Body) + engine::Vec2{-4, 4};
    bolt.node().setWorldPosition(place);
    bolt.FeverFire(hero, monster(), 2e39, 0.3f, 0.2f, eDamageType::eUtil);
    // The bolt runs on the hero's clock, so the times are divided by her time scale. It is due at
    // 0.3 + 0.2 = 0.5 s; the checks fall at 0.45 s and 0.55 s.
    run(0.45f / hero.GetTimeScale());
    EXPECT_LT((bolt.node().worldPosition() - place).length(), 0.01);
    EXPECT_NEAR(bolt.node().rotation(), -45, 0.1);
    // The bolt takes 2e39 and leaves at most 8e39. A limit of 9.9e39 ignores ordinary hits from
    // the rest of the fight.
    EXPECT_GT(monster().m_curHP, 9.9e39);
    run(0.1f / hero.GetTimeScale());
    EXPECT_LT(monster().m_curHP, 9.9e39);
}

TEST_F(BattleField, EverySpecialAttackHitsOnceAlsoInTheFastestGame) {
    auto& all = *game().NumericalControlManager();
    meet();
    monster().m_curHP = 1e100;
    all.put("test", {{all.m_IncreaseGameSpeed, 160}});  // the runaway at its best and the speed automaton
    for (int type = 0; type < int(ePartyType::PT_NONE); type++) {
        battle.PartyManager->AddPartyMember(firstCompanionId + type);
        Party& member = *battle.PartyManager->GetParty(firstCompanionId + type);
        // Without this, normal strikes would be counted along with the special attack.
        member.m_bBlockNormalAttack = true;
        int hits = 0;
        battle.struck.add(&member, [&](Character&, const Blow&, Character& by) { hits += &by == &member; });
        const engine::Ref attack(SpecialAttack::take(ePartyType(type)));
        attack->Attack(member, monster(), 1, eDamageType::eUtil);
        // The reference turns false once the attack object is gone. Waiting for that, not for the
        // first hit, also catches a second hit.
        EXPECT_TRUE(until([&] { return !attack; }));
        battle.struck.remove(&member);
        EXPECT_EQ(hits, 1) << type;
    }
}

TEST_F(BattleField, AFormationCanStrengthenTheSpecialAttacks) {
    auto& all = *game().NumericalControlManager();
    battle.PartyManager->AddPartyMember(firstCompanionId + int(ePartyType::PT_WARRIOR));
    Party& warrior = *battle.PartyManager->GetParty(firstCompanionId + int(ePartyType::PT_WARRIOR));
    meet();
    auto specialBlow = [&](double percent) {
        // Uses the same key for both calls, so the second set of values takes the place of the
        // first. The probability of 100 makes the strikes special.
        all.put("test", {{all.m_PartySpecialSkillProbability, 100}, {all.m_PartySkillDamage, percent}});
        // Set after the put, because a put can recompute the status and would wipe this out.
        warrior.status.criticalRate = -1000;
        monster().m_curHP = 1e100;
        double amount = 0;
        battle.struck.add(&warrior, [&](Character&, const Blow& blow, Character& by) {
            if (&by == &warrior) amount = blow.amount;
        });
        EXPECT_TRUE(until([&] { return amount > 0; }));
        battle.struck.remove(&warrior);
        return amount;
    };
    const double usual = specialBlow(0);
    // 100 percent more means double the blow; the margin accepts ratios from 1.7 to 2.3.
    EXPECT_NEAR(specialBlow(100) / usual, 2, 0.3);
}

TEST_F(BattleField, ACharacterSaysOnlyTheLinesThatThePlayerOwns) {
    auto& table = game().DataManager()->serializableCharacterScriptItemData.datas;
    CharacterScriptItemData &common = table[0], &bought = table[1], &locked = table[2];
    // Three kinds of line: common is a default one, bought is owned without being a default, and
    // locked is neither.
    bought.is_default = locked.is_default = false;
    auto& owned = saved.m_UserItemData.scriptItemList;
    // The common line is taken away as well, so that finding it later proves Setup granted it.
    for (auto* line : {&common, &locked}) owned.remove(owned.find(&UserDetailItemData::id, line->id));
    battle.CharacterManager->m_AvailableCharacterScriptItemData.clear();
    battle.CharacterManager->Setup();
    auto times = [](const CharacterScriptItemData& line) { return std::ranges::count(linesOf(line.target_id), &line); };
    EXPECT_TRUE(game().ItemManager()->GetUserDetailItemData(common.id)) << "a default line is granted";
    EXPECT_EQ(times(common), 1);
    EXPECT_EQ(times(bought), 1);
    EXPECT_EQ(times(locked), 0);
    // Added twice on purpose: a second copy must not make the line come up twice.
    for (int i = 0; i < 2; i++) game().ItemManager()->AddItem(&locked, 1);
    EXPECT_EQ(times(locked), 1);
}

TEST_F(BattleField, TheSummonersWeaponsEachThrowHalfHerDamage) {
    constexpr int summonerId = firstCompanionId + int(ePartyType::PT_SUMMONER);
    auto& all = *game().NumericalControlManager();
    all.put("test", {{all.m_PartySpecialSkillProbability, -100}});
    battle.PartyManager->AddPartyMember(summonerId);
    Party& summoner = *battle.PartyManager->GetParty(summonerId);
    monster().m_curHP = 1e100;
    summoner.status.criticalRate = -1000;
    std::vector<double> blows;
    battle.struck.add(&summoner, [&](Character&, const Blow& blow, Character& by) {
        if (&by == &summoner) blows.push_back(blow.amount);
    });
    ASSERT_TRUE(until([&] { return !blows.empty(); }));
    battle.struck.remove(&summoner);
    // until stops after the first frame with a blow, so two entries mean that both weapons hit in
    // the same frame.
    ASSERT_EQ(blows.size(), 2u);
    EXPECT_NEAR(blows[0], summoner.status.damage / 2, summoner.status.damage * 0.1);
}

TEST_F(BattleField, TheGoldenPigHasABarLikeAnyMonsterOfTheRoad) {
    battle.EnemyManager->Release();
    battle.EnemyManager->SpawnGoldenPig();
    // A blow of 0 is enough to call up the bar and leaves the pig alive.
    monster().TakeDamage(0, eDamageType::eUtil, &hero);
    const auto bars = engine::scenes().all<UIHPBar>();
    EXPECT_TRUE(std::ranges::any_of(bars, [&](UIHPBar* bar) { return bar->unit() == &monster(); }));
}

TEST_F(BattleField, AThrowPassesItsPeakAndSnapsToItsEnd) {
    engine::Node& thrown = hero.node();
    // Flies 20 units in one second with a peak of 5, so at half time it should be near (10, 5).
    // The end is checked far more tightly, because the last step snaps to it.
    thrown.need<ParabolicMotionObj>().Play({0, 0}, {20, 0}, false, 1, 5);
    run(0.5f);
    EXPECT_NEAR(thrown.worldPosition().x, 10, 0.4);
    EXPECT_NEAR(thrown.worldPosition().y, 5, 0.05);
    run(0.5f);
    EXPECT_NEAR((thrown.worldPosition() - engine::Vec2{20, 0}).length(), 0, 1e-4);
}

/*
 * Tests skills, fever, blessings and status effects on a live battle. Most tests put a skill
 * record or an effect in place by hand, note a stat or the health, let frames pass with wait() and
 * compare again, both while the effect lasts and after it has ended. Chances are pushed to
 * certainty through hit, dodge and critical rates or the data tables, so that the results do not
 * hang on luck. Listeners on battle.struck count blows and are removed before the locals they
 * refer to go away.
 */
#include "battle/battle_field.h"
#include "battle/hud/boss/ui_in_game_boss_battle_active_skill.h"
#include "battle/hud/ui_active_skill_icon_effect.h"
#include "battle/skills/buff_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/skills/skill_obj.h"
#include "battle/skills/skill_rules.h"
#include "battle/skills/status_effect_manager.h"
#include "core/figures/outfit.h"
#include "core/object_pool_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/widgets/button.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "ui/navigation.h"

using enum ESTATUS_TYPE;
using enum ESTATUS_EFFECT_TYPE;

struct Skills : BattleField {
    const DataManager& data = *game().DataManager();
    SkillManager& skills = *battle.SkillManager;
    FeverManager& fever = *battle.FeverManager;
    UserSkillData& mine = saved.m_UserSkillData;
    Character& fairy = *battle.CharacterManager->GetCharacter(*data.GetCharacterData(130000));

    // Every test starts without learned skills or filled slots, so that just what it adds itself
    // can take effect, and with 100 points to spend.
    Skills() {
        mine.playerSkillData.clear();
        mine.activeSkillSlot.clear();
        mine.playerSkillPoint = 100;
    }
    // Writes the record directly, past EquipPlayerSkill(), so no points are spent and no other
    // skill is replaced. The charges begin at the number in the skill's row.
    void know(int id, int level = 1) {
        auto& record = mine.playerSkillData.add();
        record.id = id;
        record.level = level;
        record.count = skills.row(id)->start_count;
        record.bIsEquip = true;
    }
    // Goes to the manager directly instead of through the hero's UsePlayerSkill().
    void call(int id) { skills.useSkill(*skills.row(id), hero); }
    // Plays frames of equal length until the time is reached, so the real duration can exceed the
    // given one by part of a frame.
    void wait(float seconds) {
        for (float t = 0; t < seconds; t += engine::steadyStep) engine::playFrame(engine::steadyStep);
    }
    static double stat(const Character& who, ESTATUS_TYPE type) { return who.status.GetStatusValueByStatusType(type); }
    // Makes an effect from the first table row of this type, given by the character passed in, and
    // replaces its duration. A type without a row throws, which fails the test instead of letting
    // it run on with an empty effect.
    StatusEffect effect(ESTATUS_EFFECT_TYPE type, Character& by, float seconds) {
        for (auto& row : data.serializableStatusEffectData.datas)
            if (row.status_effect_type == type) {
                StatusEffect made = StatusEffect::of(row, &by);
                made.m_fDurationLength = seconds;
                return made;
            }
        throw std::runtime_error("no such effect");
    }
};

TEST_F(Skills, AHundredStrokesStartAFever) {
    fever.MustAddPlayerFeverCount();
    fever.ResetFeverCount();
    // 99 strokes must not be enough; the hundredth starts the fever.
    for (int i = 0; i < 99; i++) fever.AddFeverCount();
    EXPECT_FALSE(fever.IngFeverTime());
    fever.AddFeverCount();
    EXPECT_TRUE(fever.IngFeverTime());
    fever.AddFeverCount();
    EXPECT_EQ(fever.GetPlayerFever().fever_count, 0) << "it takes nothing while it burns";
    fairy.node().show();
    wait(1);
    // The fairy floats at a height of 2 during the fever and has to be back on the ground when it
    // is over, here within 11 seconds.
    EXPECT_EQ(fairy.characterSpine->node().position().y, 2);
    wait(10);
    EXPECT_EQ(fairy.characterSpine->node().position().y, 0);
    EXPECT_FALSE(fever.IngFeverTime());
}

TEST_F(Skills, ABlessingBuffsThenCoolsDown) {
    const double before = hero.status.damage;
    fever.ActiveBlessingYou();
    EXPECT_GT(hero.status.damage, before * 1.2);
    // Shortens the time that is left instead of waiting for the blessing to run its course.
    fever.BlessingYouRemainActiveTime = 0.1f;
    wait(0.2f);
    EXPECT_NEAR(hero.status.damage, before, before * 1e-9);
    EXPECT_TRUE(fever.IngBlessingYouCoolTime());
    // A second blessing during the cool-down must be refused, so no active time may begin.
    fever.ActiveBlessingYou();
    EXPECT_FALSE(fever.IngBlessingYouActiveTime());
}

TEST_F(Skills, EveryActiveSkillHasATimedEffect) {
    meet();
    hero.m_bBlockNormalAttack = true;
    game().NumericalControlManager()->withdraw("fairy research");  // it strengthens all skills
    // The expected value is the one before times the factor, plus the addend: 1.5 and 0 mean half
    // as much again, 1 and 15 mean 15 points more. An attack speed falls when attacks become
    // quicker, so a haste of 25 % is written as 1 / 1.25, which is 0.8.
    struct Case {
        int id;
        Character& whom;
        ESTATUS_TYPE stat;
        double times, plus;  ///< of the value before
    };
    // With the values of the first level.
    const Case cases[] = {
        {500005, hero, ST_ARMOR_RATE, 1, 15},        {500006, hero, ST_DAMAGE, 1.5, 0},
        {500006, hero, ST_HEALTH_POINT, 2, 0},       {500007, hero, ST_HEALTH_POINT, 1.2, 0},
        {500008, fairy, ST_ATTACK_SPEED, 1 / 3., 0}, {500010, hero, ST_DODGE_RATE, 1, 12},
        {500011, hero, ST_ATTACK_SPEED, 1 / 1.5, 0}, {500012, hero, ST_PENETRAION_RATE, 1, 15},
        {500013, fairy, ST_ATTACK_SPEED, 0.5, 0},    {500015, hero, ST_ATTACK_SPEED, 1 / 1.25, 0},
        {500016, hero, ST_DAMAGE, 1.3, 0},           {500018, fairy, ST_DAMAGE, 1.4, 0},
        {500022, hero, ST_HIT_RATE, 1, 15},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.id);
        mine.playerSkillData.clear();
        // She has no record of the skill yet, so this call must do nothing. Were its effect
        // already in before, the last comparison, made after everything has run out, would fail.
        call(c.id);
        const double before = stat(c.whom, c.stat);
        know(c.id);
        call(c.id);
        wait(1);  // a transformation takes a moment
        EXPECT_NEAR(stat(c.whom, c.stat), before * c.times + c.plus, before * 1e-6 + 1e-6);
        wait(skills.row(c.id)->duration + 0.8f);
        EXPECT_NEAR(stat(c.whom, c.stat), before, before * 1e-9);
    }
}

TEST_F(Skills, AKnightKeepsOnlyHerSwordAndShield) {
    // Puts on equipment first, so that there is a helmet to disappear and a look of her own to
    // come back.
    for (const TierItemDataBase* item : data.GetEquipItemListToTier(12)) {
        game().ItemManager()->AddItem(item, 1);
        game().ItemManager()->EquipItem(*game().ItemManager()->GetUserDetailItemData(item->id));
    }
    const auto& skins = hero.characterSpine->SkinNames;
    // A copy of the look as it is now, while skins refers to the live one and follows the change.
    const auto own = skins;
    ASSERT_NE(own[Outfit::Helmet], "");
    know(500006);
    call(500006);
    wait(1);
    // The transformation empties the helmet, takes the coat from the skill's row and leaves the
    // weapon alone. Once it ends, all parts must be as before.
    EXPECT_EQ(skins[Outfit::Helmet], "");
    EXPECT_EQ(skins[Outfit::Coat], skills.row(500006)->skin_name_body);
    EXPECT_EQ(skins[Outfit::Weapon], own[Outfit::Weapon]);
    wait(skills.row(500006)->duration + 1);
    EXPECT_EQ(skins, own);
}

TEST_F(Skills, AStrokesOwnStrikeShowsOnTheTargetAndHitsOnce) {
    using enum ECAMP_TYPE;
    // hitsAtOnce is 1 where the blow lands inside Attack() itself and 0 where it follows during
    // the animation. Either way there must be one hit in total. The same thrust differs by camp:
    // at the foot with scale 2 for the light, at the body with scale 0.5 for the dark.
    const struct {
        const char* key;
        int id;
        ECAMP_TYPE camp;
        Character::HitPoint at;
        float scale;
        int hitsAtOnce;
    } cases[] = {{"Skill_Down_Strike", 500000, CT_LIGHT, Character::Body, 1, 1},
                 {"Skill_Up_Strike", 500001, CT_DARK, Character::Body, 1, 1},
                 {"Skill_Turning_Strike", 500002, CT_LIGHT, Character::Body, 0.5f, 0},
                 {"Skill_Thrust", 500003, CT_LIGHT, Character::Foot, 2, 0},
                 {"Skill_Thrust", 500003, CT_DARK, Character::Body, 0.5f, 0}};
    meet();
    monster().m_curHP = hero.m_curHP = 1e100;
    hero.status.hitRate = 1000;
    int hits = 0;
    // The strike is given 1e60, so counting only blows above 1e50 leaves out ordinary ones. The
    // 1e100 health outlasts them all.
    battle.struck.add(&hero, [&](Character&, const Blow& blow, Character&) { hits += blow.amount > 1e50; });
    for (auto& c : cases) {
        SCOPED_TRACE(c.key);
        know(c.id, 0);  // so that her own strokes do not fire it
        saved.m_UserCharacterData.campType = c.camp;
        hits = 0;
        // The reference becomes empty when the object goes back to the pool, which the last check
        // of the round relies on.
        const engine::Ref<SkillObj> strike = game().ObjectPoolManager()->GetObject<SkillObj>(c.key);
        const engine::Vec2 place = monster().hitPoint(c.at);
        strike->Attack(1e60, &hero, &monster());
        EXPECT_EQ(hits, c.hitsAtOnce);
        EXPECT_LT((strike->node().worldPosition() - place).length(), 0.01);
        EXPECT_EQ(strike->node().scale().x, c.scale);
        wait(1.5f);
        EXPECT_EQ(hits, 1);
        EXPECT_FALSE(strike) << "it is back in the pool";
    }
    battle.struck.remove(&hero);
}

TEST_F(Skills, EverySkillHasItsPicture) {
    for (auto& row : data.serializablePlayerSkillData.datas) {
        if (row.skill_key_name.empty()) continue;
        auto* object = game().ObjectPoolManager()->GetObject<SkillObj>(row.skill_key_name);
        EXPECT_TRUE(object) << row.skill_key_name;
        if (object) object->Release();
        // An active skill needs a rule and any other kind must have none; the comparison fails in
        // both directions.
        EXPECT_EQ(row.skill_type == ESKILL_TYPE::ST_ACTIVE, skillRule(row.id) != nullptr) << row.id;
    }
}

TEST_F(Skills, LearningReplacesTheOldSkillAndNeedsPoints) {
    auto isLearned = [&](int id) { return skills.mine(id) && skills.mine(id)->bIsEquip; };
    EXPECT_TRUE(skills.EquipPlayerSkill(*skills.row(500014)));
    EXPECT_EQ(mine.playerSkillPoint, 99);
    skills.EquipActiveSkillToSlot(2, *skills.row(500014));
    // Putting a skill into a second slot takes it out of the first, so one entry remains, in slot
    // 0.
    skills.EquipActiveSkillToSlot(0, *skills.row(500014));
    EXPECT_EQ(mine.activeSkillSlot.size(), 1u) << "it moves";

    const int other = 500036;  // an effect of the same step
    // Without points the new skill is refused and the old one must stay learned. With one point it
    // takes the old one's place, which also empties the slot the old one was in.
    mine.playerSkillPoint = 0;
    EXPECT_FALSE(skills.EquipPlayerSkill(*skills.row(other)));
    EXPECT_TRUE(isLearned(500014));
    mine.playerSkillPoint = 1;
    EXPECT_TRUE(skills.EquipPlayerSkill(*skills.row(other)));
    EXPECT_FALSE(isLearned(500014));
    EXPECT_FALSE(skills.inSlot(0));
}

TEST_F(Skills, AFightLimitsSkillUsesAndTheChargeReturns) {
    saved.m_UserQuestData.ClearMainQuest(game().QuestManager()->GetMainQuestData("Character Transcendence")->id);
    know(500016);
    skills.EquipActiveSkillToSlot(0, *skills.row(500016));
    enterBoss();
    auto* button = findControl("InGameBossPopup", "ActiveSkills")->all<UIInGameBossBattleActiveSkill>()[0];
    const int charges = skills.mine(500016)->count;
    const double before = hero.status.damage;
    // Three presses in a row may cost only one charge, and the damage rises by one factor of 1.3
    // and not by three.
    for (int i = 0; i < 3; i++) button->node().get<engine::Button>()->press();
    EXPECT_EQ(skills.mine(500016)->count, charges - 1);
    wait(1);
    EXPECT_NEAR(hero.status.damage, before * 1.3, before * 1e-6);
    // Makes the next charge due now instead of waiting for its real time.
    skills.mine(500016)->rechargeTimeStamp = game().TimeManager()->GetTimeStamp();
    wait(0.1f);
    EXPECT_EQ(skills.mine(500016)->count, charges);
}

TEST_F(Skills, WeakeningLowersMagicArmourAndAHangoverSlowsByTheOpponentValue) {
    meet();
    const Status before = hero.status;
    const StatusEffect weakening = effect(SET_WEAKENING, monster(), 5);
    StatusEffects::of(hero).receive(weakening);
    EXPECT_DOUBLE_EQ(hero.status.magicArmorRate, before.magicArmorRate - weakening.m_OwnerMainValue);

    StatusEffect hangover = effect(SET_HANGOVER, monster(), 5);
    // The effect points to this row and the hero still carries it when the test body ends, so the
    // row has to be static. It is a copy, which leaves the table itself unchanged.
    static StatusEffectData row = *hangover.m_StatusEffectData;
    // With the main value at 0, any slowing must come from the opponent value of 20. A higher
    // attack speed means slower attacks.
    row.default_main_effect_value = hangover.m_OwnerMainValue = 0;
    row.default_opponent_effect_value = 20;
    hangover.m_StatusEffectData = &row;
    StatusEffects::of(hero).receive(hangover);
    EXPECT_GT(hero.status.attackSpeed, before.attackSpeed * 1.15);
}

TEST_F(Skills, StealingSlowsByTheOpponentValueAndBleedingHitsAtOnce) {
    meet();
    const double heros = hero.status.attackSpeed, foes = monster().status.attackSpeed;
    StatusEffect steal = effect(SET_STEAL, monster(), 5);
    static StatusEffectData row = *steal.m_StatusEffectData;
    // The hero loses 20 %, so her value is divided by 0.8, and the thief gains 25 %, so its value
    // is divided by 1.25.
    row.default_main_effect_value = steal.m_OwnerMainValue = 25;
    row.default_opponent_effect_value = 20;
    steal.m_StatusEffectData = &row;
    hero.ReceiveStatusEffect(steal);
    EXPECT_NEAR(hero.status.attackSpeed, heros / 0.8, 1e-6);
    EXPECT_NEAR(monster().status.attackSpeed, foes / 1.25, 1e-6);

    hero.status.dodgeRate = -1000;
    const double health = hero.m_curHP;
    // No frame passes between receiving the effect and reading the health, so the loss has to come
    // from the first hit at once. The dodge rate of -1000 keeps that hit from missing.
    hero.ReceiveStatusEffect(effect(SET_MAJOR_BLOOD, monster(), 5));
    EXPECT_LT(hero.m_curHP, health - hero.status.healthPoint * 0.005);
}

TEST_F(Skills, StatusEffectsDoNotStackAndAreRemovedCompletely) {
    meet();
    Enemy& foe = monster();
    StatusEffects& carried = StatusEffects::of(foe);
    const Status before = foe.status;
    for (int type = 0; type < int(SET_NONE); type++) {
        SCOPED_TRACE(type);
        // Some effects wound, so the foe gets its full health back before each type.
        foe.m_curHP = foe.status.healthPoint;
        EXPECT_TRUE(carried.receive(effect(ESTATUS_EFFECT_TYPE(type), hero, 100)));
        EXPECT_FALSE(carried.receive(effect(ESTATUS_EFFECT_TYPE(type), hero, 100)));
        // Read both lines as conditions: stun must block attacks and skills, and a destroyed
        // armour must lower the armour rate, while other types pass unchecked.
        EXPECT_TRUE(type != int(SET_STUN) || (foe.m_bBlockNormalAttack && foe.m_bBlockSkillAttack));
        EXPECT_TRUE(type != int(SET_DESTROY_ARMOR) || foe.status.armorRate < before.armorRate);
        carried.endAll();
        EXPECT_FALSE(foe.m_bBlockNormalAttack || foe.m_bBlockSkillAttack || foe.m_bBlockTakeDamage);
        // Compares every stat and not just the one the type is known for, so that nothing is left
        // over after endAll().
        for (int stat = 0; stat < int(ST_NONE); stat++)
            EXPECT_DOUBLE_EQ(foe.status.GetStatusValueByStatusType(ESTATUS_TYPE(stat)),
                             before.GetStatusValueByStatusType(ESTATUS_TYPE(stat)));
    }
}

TEST_F(Skills, AWoundBleedsEverySecondUntilItCloses) {
    meet();
    hero.status.hitRate = 1000;
    hero.m_bBlockNormalAttack = true;
    int ticks = 0;
    battle.struck.add(&battle, [&](Character& whom, const Blow&, Character& by) {
        if (&whom == &monster() && &by == &hero) ticks++;
    });
    StatusEffects::of(monster()).receive(effect(SET_OVERDOSE, hero, 2.5f));
    wait(4);
    // A wound of 2.5 seconds bleeds after 1 and after 2 seconds; a third tick would come at 3,
    // when it has closed.
    EXPECT_EQ(ticks, 2);
    EXPECT_EQ(StatusEffects::of(monster()).count(), 0u);
    battle.struck.remove(&battle);
}

TEST_F(Skills, StageBuffsApplyOnlyInTheBossFight) {
    auto& buff = game().NumericalControlManager()->m_StageMonsterbuff;
    // Adds up the multipliers of all stats, so the test does not depend on which of them the stage
    // strengthens.
    auto sum = [&] {
        double all = 0;
        for (int i = 0; i < int(ST_NONE); i++) all += buff[i].m_fMultiplyNumerical;
        return all;
    };
    saved.m_UserMapData.stage = saved.m_UserMapData.maxStage = 15;
    enterBoss();
    EXPECT_EQ(sum(), 4) << "the least, so early on the road";
    ASSERT_TRUE(battle.MoveInGame());
    ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME; }));
    EXPECT_EQ(sum(), 0);
}

TEST_F(Skills, TwoUsesAddUpAndEndOneByOne) {
    constexpr int haste = 500015;  // of 25 %
    const double before = hero.status.attackSpeed;
    know(haste);
    call(haste);
    wait(2);
    call(haste);
    // Two uses multiply: 0.8 times 0.8 is 0.64.
    EXPECT_NEAR(hero.status.attackSpeed, before * 0.64, 1e-6);
    // The first use began 2 seconds earlier. It is now 1 second past its end, while the second has
    // 1 second left, so one factor of 0.8 remains.
    wait(skills.row(haste)->duration - 1);
    EXPECT_NEAR(hero.status.attackSpeed, before * 0.8, 1e-6);
}

TEST_F(Skills, ASkillRunsOnWhileACloseUpStopsTheBattle) {
    constexpr int haste = 500015;
    const double before = hero.status.attackSpeed;
    know(haste);
    call(haste);
    battle.SetInGameScale(0);
    // One use began before the stop and one during it. Both must run out, although the battle's
    // scale stays at 0.
    call(haste);
    wait(skills.row(haste)->duration + 0.1f);
    EXPECT_NEAR(hero.status.attackSpeed, before, 1e-6);
}

TEST_F(Skills, AnEncoreHealsAboveTheMaximumAndItLasts) {
    constexpr int encore = 500023;  // of 25 %
    know(encore);
    call(encore);
    // Recalculating the stats must not cut the health back to the maximum; a quarter above it has
    // to remain.
    StatusEffects::of(hero).receive(effect(SET_DEFENSE, hero, 1));  // works out her stats again
    wait(0.5f);
    EXPECT_NEAR(hero.m_curHP, hero.status.healthPoint * 1.25, 1);
}

TEST_F(Skills, AWeakSpotIsAddedBeforeTheKingdomsFactor) {
    meet();
    Enemy& foe = monster();
    foe.m_curHP = 1e12;
    StatusEffect weak = effect(SET_WEAK, hero, 10);
    weak.m_OwnerMainValue = 50;
    auto& all = *game().NumericalControlManager();
    // The kingdom's bonus of 100 tells the two ways of reckoning apart. Added to it, a weak spot
    // of 50 would raise the blow from 200 to 250, a ratio of 1.25; as a factor of its own it gives
    // 1.5.
    all.put("test", {{all.m_ALLKingdomMonsterAdditionalDamage, 100}});
    // Returns the health one blow takes. The rates are set anew each time, as receiving an effect
    // can recalculate the hero's stats.
    auto blow = [&] {
        hero.status.hitRate = 1000;
        hero.status.criticalRate = -1000;
        const double before = foe.m_curHP;
        foe.TakeDamage(hero.status.damage, eDamageType::eUtil, &hero);
        return before - foe.m_curHP;
    };
    const double plain = blow();
    StatusEffects::of(foe).receive(weak);
    EXPECT_NEAR(blow() / plain, 1.5, 1e-3);
}

TEST_F(Skills, AFullCostumeSetGivesItsEffectToTheHerosHits) {
    const CostumeSetEffectData& set = data.serializableCostumeSetEffectData.datas.front();
    ItemManager& items = *game().ItemManager();
    for (const CostumeData* piece : data.GetALLCostumeDataTargetCostumeSetEffect(set.costume_set_type)) {
        // Checked before every piece, the last one included, so an incomplete set must give
        // nothing.
        EXPECT_TRUE(battle.StatusEffectManager->canGive(hero).empty());
        items.AddItem(piece, 1);
        items.EquipItem(*items.GetUserDetailItemData(piece->id), heroId);
    }
    const auto effects = battle.StatusEffectManager->canGive(hero);
    ASSERT_EQ(effects.size(), 1u);
    EXPECT_EQ(effects[0].type(),
              skills.row(set.has_set_effect_player_skill_target_ids.back())->target_status_effect_type);
}

TEST_F(Skills, EveryAilmentHasABossInTheFirstWorld) {
    std::set<ESTATUS_EFFECT_TYPE> met;
    for (int stage = 1; stage <= 100; stage++)
        for (auto* row :
             data.GetMonsterStatusEffectData(data.GetKingdomCompositionStageMapData(stage)->boss_status_ailment))
            met.insert(row->status_effect_type);
    // The set keeps each type once, however many stages share it.
    EXPECT_EQ(met.size(), 14u);
}

TEST_F(Skills, ABlowThatMissesStillRollsItsEffects) {
    constexpr int lethargy = 500030;
    // With every level at 100, the effect is certain to be given, so only the miss could prevent
    // it.
    for (auto& level : game().DataManager()->serializablePlayerLevelPerSkillData.datas)
        level.activation_probability = 100;
    saved.m_UserCharacterData.campType = skills.row(lethargy)->camp_type;
    enterBoss();
    skills.EquipPlayerSkill(*skills.row(lethargy));
    hero.status.hitRate = 0;
    const double health = monster().m_curHP;
    monster().TakeDamage(10, eDamageType::ePhysics, &hero);
    EXPECT_EQ(monster().m_curHP, health);
    EXPECT_TRUE(StatusEffects::of(monster()).find(SET_LETHARGY));
}

TEST_F(Skills, AnAilmentCountsForTheBlowThatBringsIt) {
    for (auto& row : game().DataManager()->serializableStatusEffectData.datas) row.default_activation_probability = 100;
    saved.m_UserMapData.stage = saved.m_UserMapData.maxStage = 65;  // its boss weakens
    for (const MainQuestData& quest : data.serializableMainQuestData.datas)
        saved.m_UserQuestData.ClearMainQuest(quest.id);
    enterBoss();
    // Adds the difference to 50, so the armour rate is exactly 50 whatever the hero wears.
    hero.put("test", {{ST_ARMOR_RATE, 50 - hero.status.armorRate}, {ST_DODGE_RATE, -1000}});
    const double magicArmour = hero.status.magicArmorRate, health = hero.m_curHP;
    monster().status.criticalRate = -1000;
    // Measures a blow without its ailment, by making the hero immune for its length. The exchange
    // yields the health after the blow and restores the old value in one step.
    const double plain = [&] {
        hero.m_bAntiStatusEffect = true;
        hero.TakeDamage(10, eDamageType::ePhysics, &monster());
        hero.m_bAntiStatusEffect = false;
        return health - std::exchange(hero.m_curHP, health);
    }();
    hero.TakeDamage(10, eDamageType::ePhysics, &monster());
    // Armour of 50 lets 50 of 100 through, and armour of 45 lets 55 through. The ratio of 1.1
    // appears only if the ailment is applied before the damage is worked out.
    EXPECT_NEAR((health - hero.m_curHP) / plain, 55. / 50, 1e-6) << "five points less armour";
    EXPECT_EQ(hero.status.magicArmorRate, magicArmour - 5);
}

TEST_F(Skills, TheEffectOfWhoeverDiedEndsBeforeItsNextTick) {
    meet();
    StatusEffect wound = effect(SET_OVERDOSE, monster(), 10);
    // A full second has already gathered, so the next tick would be due in the very next frame if
    // the effect outlived its owner.
    wound.m_fCurPerSecond = 1;
    hero.ReceiveStatusEffect(wound);
    strikeDown(monster());
    int ticks = 0;
    battle.struck.add(&hero, [&](Character& whom, const Blow&, Character&) { ticks += &whom == &hero; });
    wait(0.1f);
    battle.struck.remove(&hero);
    EXPECT_EQ(ticks, 0);
    EXPECT_EQ(StatusEffects::of(hero).count(), 0u);
}

TEST_F(Skills, AnAffiliationHoldsOneSkillAStepAcrossItsCamps) {
    constexpr int ofLight = 500004, ofDark = 500009, ofOneHand = 500014;
    mine.playerSkillPoint = 0;
    // There are no points to spend, so the second argument is what lets these succeed. The dark
    // skill comes last and pushes out the light one of the same step, while the third skill keeps
    // its place.
    for (int id : {ofLight, ofOneHand, ofDark}) EXPECT_TRUE(skills.EquipPlayerSkill(*skills.row(id), true));
    EXPECT_FALSE(skills.mine(ofLight)->bIsEquip);
    EXPECT_TRUE(skills.mine(ofDark)->bIsEquip && skills.mine(ofOneHand)->bIsEquip);
}

TEST_F(Skills, ACalledSkillShowsItsIcon) {
    enterBoss();
    hero.UsePlayerSkill(500015);
    const auto icons = engine::scenes().all<UIActiveSkillIconEffect>();
    // Several icon objects may exist in the scene, but one call may make only one of them visible.
    EXPECT_EQ(std::ranges::count_if(icons, [](auto* icon) { return icon->node().isVisible(); }), 1);
}

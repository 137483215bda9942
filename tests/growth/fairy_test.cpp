/*
 * Drives the fairy's growth in a running battle: her entrance, essences, skill points and
 * transcendence. The tests prepare saved levels and item counts, operate a tab through its click
 * handlers or named buttons, and then read the saved records, the modifiers or her status. Many
 * start from the exact amount needed or one short of it, so the stock and point counts before a
 * click matter as much as the click.
 */
#include "battle/units/fairy.h"
#include "battle/units/fairy_manager.h"
#include "growth/fairy/essences.h"
#include "growth/fairy/fairy_skills.h"
#include "growth/fairy/fairy_transcendence.h"
#include "growth/fairy/ui_fairy_popup_research.h"
#include "growth/fairy/ui_fairy_popup_skill.h"
#include "growth/fairy/ui_fairy_popup_transcendance.h"
#include "growth/hub_screen.h"

struct FairyGrowth : HubScreen {
    Fairy& fairy = *battle.FairyManager->m_Fairy;
};

TEST_F(FairyGrowth, SheFliesInFromTheLeft) {
    const engine::Vec2 place = fairy.node().position();
    bool arrived = false;
    battle.FairyManager->AppearFairy(nullptr, [&] { arrived = true; });
    // She has to be moved aside at once, before a single frame has run.
    EXPECT_LT(fairy.node().position().x, place.x - 1);
    // The callback is expected between 2.4 and 2.7 seconds, so a changed flight time needs both
    // numbers adjusted.
    run(2.4f);
    EXPECT_FALSE(arrived);
    run(0.3f);
    EXPECT_TRUE(arrived);
    EXPECT_NEAR(fairy.node().position().x, place.x, 1e-4);
}

TEST_F(FairyGrowth, OnlyAnOwnedEssenceIsEquippedAndALevelCountsAtOnce) {
    const FairyResearchData& strength = *essences::listed().front();
    auto& tab = hub.panel<UIFairyPopup_Research>();
    hub.ShowPopup(1, 1);
    tab.MustClickFairyReserchCardToIndex(0);
    tab.OnClickEquipButton();
    EXPECT_EQ(essences::equipped(), nullptr);

    // Exactly the copies for one upgrade. The same equip click that did nothing without a copy now
    // works.
    own(strength.id, strength.required_material_count);
    tab.OnClickEquipButton();
    EXPECT_EQ(essences::equipped(), &strength);

    const double before = data.GetTotalPower();
    tab.OnClickUpgradeButton();
    for (int i = 0; i < 2; i++) press("EnhanceButton", "UIEnhancePopup");  // the second has no copies
    EXPECT_EQ(essences::recordOf(strength).level, 1);
    EXPECT_GT(data.GetTotalPower(), before);
    EXPECT_EQ(saved.m_UserCharacterData.maxPower, data.GetTotalPower());
    EXPECT_TRUE(essences::isOwned(strength)) << "equipped, without a copy left";
}

TEST_F(FairyGrowth, NoDrawGivesAnEssenceWithoutEffect) {
    // The draw is random, so a single try would prove little. ASSERT stops at the first wrong draw
    // and avoids a long list of equal failures.
    for (int i = 0; i < 500; i++) ASSERT_NE(data.GetRandomFairyReserch()->id, 330031);
}

TEST_F(FairyGrowth, SkillPointsMoveFreelyWithinTheRanksAllowance) {
    const auto skills = fairySkills::ofGroup(EFAIRY_SKILL_TYPE::FST_PLAYER);
    auto& tab = hub.panel<UIFairyPopup_Skill>();
    auto bonus = [&] { return modifiers.m_PlayerNormalMonsterAdditionalDamage.m_fMultiplyNumerical; };
    const double before = bonus();
    const int points = fairySkills::pointsLeft();
    // One stage short of the unlock, which is the last stage at which the skill must still be
    // locked.
    game().UserManager()->m_UserMapData.maxStage = skills[10]->unlock_stage - 1;
    hub.ShowPopup(1, 4);
    tab.OnClickSkillSlot(true, 10);
    ASSERT_TRUE(fairySkills::isLocked(*skills[10]));
    tab.OnClickUpButton();
    EXPECT_EQ(fairySkills::pointsLeft(), points);

    tab.OnClickMenuToggle(true, 1);  // a shorter group: its first skill is selected
    tab.OnClickMenuToggle(true, 0);
    // All points go into the first skill, so the bonus must grow by its value times the number of
    // points.
    for (int i = 0; i < points; i++) tab.OnClickUpButton();
    EXPECT_EQ(bonus(), before + skills[0]->value * float(points));
    // No point is left here, so raise must leave the second skill at level 0.
    fairySkills::raise(*skills[1]);
    EXPECT_EQ(fairySkills::levelOf(*skills[1]), 0);

    // One click more than the levels that were bought: the extra one lands on level 0 and must
    // neither lower the bonus further nor hand out a point.
    for (int i = 0; i <= points; i++) tab.OnClickDownButton();
    EXPECT_EQ(bonus(), before);
    EXPECT_EQ(fairySkills::pointsLeft(), points);
}

TEST_F(FairyGrowth, AStepRaisesTheOpenLineByItsOwnLevelAndPaysItsChanceItems) {
    using enum EFAIRY_TRANSCENDANCE_TYPE;
    // Returns a reference into the saved data, so the test can set a level as well as read it.
    auto level = [&](EFAIRY_TRANSCENDANCE_TYPE type) -> int& {
        return saved.m_UserFairyData.GetFairyTransendanceData(type).level;
    };
    const FairyTranscendanceData& mind = *fairyTranscendence::lineOf(FUT_MENTAL);
    level(FUT_WINGS) = level(FUT_BODY) = level(FUT_DEW) = mind.max_level;
    // The other three lines are full and this one lacks a single level, so the next step is its
    // last.
    level(FUT_MENTAL) = mind.max_level - 1;
    // The status is worked out again from the levels just written; only then is the chance a fair
    // starting value.
    fairy.SetupStatus(true);
    const double chance = fairy.status.criticalRate;
    const FairyUpgradeData& step = *fairyTranscendence::nextStep();
    auto& tab = hub.panel<UIFairyPopup_Transcendance>();
    hub.ShowPopup(1, 3);

    // The stone is both a material and the chance item.
    auto tryWith = [&](int extraStones) {
        own(step.transcendance_material_id_1, step.transcendance_material_count_1 + 3);
        own(step.transcendance_material_id_2, step.transcendance_material_count_2);
        own(step.transcendance_material_id_3, step.transcendance_material_count_3);
        tab.UseAddProbability(3);
        tab.OnClickEnhanceButton();
        // The stock is changed while the question is open. With 2 extra stones the cost, which
        // includes 3 chance items, is one short at OK and nothing may be taken; with 3 it fits
        // exactly and ends at 0.
        own(step.transcendance_material_id_1, step.transcendance_material_count_1 + extraStones);
        confirm();
    };
    tryWith(2);
    EXPECT_EQ(count(step.transcendance_material_id_2), step.transcendance_material_count_2) << "tested again at OK";
    // A step can fail, so it is tried up to 30 times, until nextStep returns null because the last
    // line is full.
    for (int i = 0; i < 30 && fairyTranscendence::nextStep(); i++) {
        tryWith(3);
        EXPECT_EQ(count(step.transcendance_material_id_1), 0) << "won or lost";
    }
    EXPECT_EQ(level(FUT_MENTAL), mind.max_level);
    EXPECT_NEAR(fairy.status.criticalRate, chance + mind.level_per_value, 1e-3);
    // With no step left the button must not ask for a confirmation.
    tab.OnClickEnhanceButton();
    EXPECT_FALSE(popup("UINoticePopup").isOpen());
}

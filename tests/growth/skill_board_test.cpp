/*
 * Runs one skill through the board: learned, levelled, put into a slot, used, recharged and reset.
 * The fixture learns the skill before each test, so the tests start with one point spent and the
 * skill known. Changes made in the tab are then checked in the skill manager and in the texts of
 * the cards.
 */
#include "battle/skills/skill_manager.h"
#include "core/time_manager.h"
#include "growth/hub_screen.h"
#include "growth/skills/active_skill_view.h"
#include "growth/skills/ui_character_total_popup_player_skill.h"
#include "growth/skills/ui_skill_slot.h"

struct SkillBoard : HubScreen {
    SkillManager& skills = *battle.SkillManager;
    UICharacterTotalPopup_PlayerSkill& tab = hub.panel<UICharacterTotalPopup_PlayerSkill>();
    const PlayerSkillData& skill = *skills.row(500014);  // the first of the one-handed sword

    SkillBoard() {
        // Two points: learning below takes one, and the level-up in the first test takes the
        // other.
        saved.m_UserSkillData.playerSkillPoint = 2;
        hub.ShowPopup(0, 4);
        tab.OnClickSlotToggle(true, skill.slot_index);
        press("SkillBoard/Bottom/EquipButton");
    }
    // The steps depend on each other: the equip page first, then the slot, then a skill from the
    // list, and only then the button that puts it in. The list's first entry is the skill these
    // tests expect.
    void putIntoSlot(int slot) {
        tab.OnClickMenuToggle(true, 1);
        tab.OnClickActiveSlot(true, slot);
        at("SkillEquip/Scroll View/Content").children()[0]->get<engine::Button>()->press();
        press("ActiveSkillEquipButton");
    }
};

TEST_F(SkillBoard, LearnsLevelsSlotsAndResets) {
    ASSERT_TRUE(skills.mine(skill.id));
    press("SkillBoard/Bottom/LevelUpButton");
    EXPECT_EQ(words(popup("UIEnhancePopup"), "Content/PlayerSkillPanel/NeedPoint/Value"), "1p");
    EXPECT_EQ(skills.GetCurPlayerSkillPoint(), 1) << "the price is shown before anything is paid";
    press("ReinfoceButton", "UIEnhancePopup");  // from the first level it always succeeds
    press("ReinfoceButton", "UIEnhancePopup");  // no points left
    EXPECT_EQ(skills.mine(skill.id)->level, 2);
    putIntoSlot(3);
    EXPECT_EQ(skills.inSlot(3), &skill);

    saved.m_UserGoodsData.Ruby = 100;
    tab.OnClickMenuToggle(true, 0);
    press("SkillTypeList/BattleStyle/ResetButton");
    confirm();
    // The reset keeps the skill's record but takes it out of its slot, and costs all 100 rubies.
    EXPECT_FALSE(skills.mine(skill.id)->bIsEquip);
    EXPECT_EQ(skills.inSlot(3), nullptr);
    EXPECT_EQ(double(saved.m_UserGoodsData.Ruby), 0);
    EXPECT_EQ(skills.GetCurPlayerSkillPoint(), 0) << "a reset returns no points";
}

TEST_F(SkillBoard, ALearnedSkillOpensTheNextStepAndShadesItsNeighbour) {
    const auto slots = at("SkillSlot/Slots").all<UISkillSlot>();
    const auto first = size_t(skill.slot_index);
    EXPECT_FALSE(slots[first]->IsNeighborsEquipped());
    // Slot + 5 is a neighbour of the learned skill and shaded; slot + 1 has been opened by it,
    // while slot + 2 still waits.
    EXPECT_TRUE(slots[first + 5]->IsNeighborsEquipped());
    EXPECT_FALSE(slots[first + 1]->IsLock());
    EXPECT_TRUE(slots[first + 2]->IsLock());
}

TEST_F(SkillBoard, ABoughtChargeMayLieAboveTheCapAndIsNotCutBack) {
    putIntoSlot(0);
    engine::Node& card = *at("SkillEquip/ActiveSlot").children()[0];
    auto shown = [&] { return card.find("InnerPanel/CountText")->get<engine::Text>()->text(); };
    auto recharge = [&] {
        card.find("InnerPanel/ResetButton")->get<engine::Button>()->press();
        confirm();
    };
    // Using the skill takes one of 5 charges, which starts the recharge timer.
    skills.UserPlayerActiveSkill(skill);
    EXPECT_EQ(shown(), "4 / 5");
    EXPECT_TRUE(card.find("InnerPanel/ResetTime")->isShown());

    saved.m_UserGoodsData.Ruby = 14;
    // Of the 14 rubies 10 are spent and the count goes from 4 to 6. The 4 that remain buy nothing
    // more, and above the cap no timer is shown.
    for (int i = 0; i < 3; i++) recharge();
    EXPECT_EQ(shown(), "6 / 5");
    EXPECT_EQ(double(saved.m_UserGoodsData.Ruby), 4);
    EXPECT_FALSE(card.find("InnerPanel/ResetTime")->isShown());

    // A time in the past makes a recharge due at the next update, which must not pull the 6
    // charges down to the cap of 5.
    skills.mine(skill.id)->rechargeTimeStamp = game().TimeManager()->GetTimeStamp() - 5;
    run(0.1f);
    EXPECT_EQ(skills.mine(skill.id)->count, 6);
}

TEST_F(SkillBoard, AnEmptySlotOfTheBossChallengeLeadsHereAndShowsWhatWasPutIn) {
    hub.ClosePopup();
    goTo("UIBossChallengePopup");
    // The second slot of the challenge popup. It is kept by reference to show that it picks up the
    // new skill after the player has been to the hub.
    UIActiveSkillInfo& slot = *popup("UIBossChallengePopup").node().all<UIActiveSkillInfo>()[1];
    slot.OnClickButton();
    ASSERT_TRUE(hub.isOpen());
    putIntoSlot(1);
    EXPECT_EQ(slot.GetPlayerSkillData(), &skill);
}

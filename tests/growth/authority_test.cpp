/*
 * Puts soldier cards into the slots of the hub's tab and checks what they do to the hero's
 * strength, the power total, the inventory and the screen. Job 0 is the style and job 1 the camp,
 * each with its own slots. The helpers click through the tab as a player would, and strength()
 * reads the shared modifiers that the cards feed. Expectations are given relative to the strength
 * measured before a card was placed.
 */
#include "battle/skills/skill_manager.h"
#include "growth/authority/authority_widgets.h"
#include "growth/authority/ui_character_total_popup_player_transcendence_job.h"
#include "growth/hub_screen.h"
#include "growth/ui_armed_and_bless_you_select_popup.h"
#include "upgrades/alchemy/alchemy_recipe.h"

using enum ERATING_TYPE;

struct Authority : HubScreen {
    static constexpr int strengthCard = 380000, staminaCard = 380001, pieces = 340004;
    static constexpr const char* choice = "UIArmedAndBlessYouSelectPopup";
    UICharacterTotalPopup_PlayerTranscendenceJob& tab = hub.panel<UICharacterTotalPopup_PlayerTranscendenceJob>();
    // Measured while the members are initialised, before the constructor opens the hub and before
    // a card is placed.
    const double plain = strength();

    Authority() { hub.ShowPopup(0, 3); }
    double strength() { return modifiers.m_PlayerStatus[ESTATUS_TYPE::ST_STRENGTH].m_fMultiplyNumerical; }
    double worth(ERATING_TYPE rating) {
        return data.serializableDemonSoldierCardItemDataBase.find(strengthCard)->rate_value_amount[size_t(rating)];
    }
    /// Into the first slot of the style (0) or the camp (1).
    void place(int job, int card, ERATING_TYPE rating) {
        // The card goes into the save first, then the first entry of the list is chosen. The new
        // card therefore has to be at the head of that list.
        saved.m_UserItemData.AddDemonSoldierCardItem(card, rating, 1);
        tab.OnClickMenuToggle(true, job);
        tab.OnClickItemCardButton(0);
        tab.OnClickAuthorityButton();
        confirm();
    }
    // Stops short of the confirmation, so that a test can confirm the change or check that no
    // question came.
    void changeCamp(const std::string& card) {
        tab.OnClickMenuToggle(true, 1);
        tab.OnClickChangeButton();
        press("Cards/" + card, choice);
        press("OkButton", choice);
    }
};

TEST_F(Authority, EachSlotCountsItsOwnCard) {
    const double power = data.GetTotalPower();
    // The same card sits in both slots with different ratings, and both amounts are added.
    place(1, strengthCard, RT_S);
    place(0, strengthCard, RT_D);
    EXPECT_NEAR(strength(), plain + worth(RT_S) + worth(RT_D), 1e-4);
    EXPECT_GT(data.GetTotalPower(), power);

    // The stamina card replaces the one in the style slot, which takes back the D amount and
    // leaves the S amount of the camp slot.
    place(0, staminaCard, RT_D);
    EXPECT_NEAR(strength(), plain + worth(RT_S), 1e-4);
    EXPECT_TRUE(saved.m_UserItemData.demonSoldierCardItemList.empty()) << "the old card is not returned";
}

TEST_F(Authority, ASlotShowsItsLockItsDotAndItsSelection) {
    // One stage short of what the second slot asks for, so that slot is locked while the first is
    // open.
    saved.m_UserMapData.maxStage = AuthoritySlot::ofCurrentCamp(1).row()->required_stage - 1;
    tab.OnClickMenuToggle(true, 1);
    auto look = [&](size_t index) {
        const engine::Node& slot = tab.node().all<UIEquippableItemPlayerTranscendenceJobSlot>()[index]->node();
        std::string shown;
        // Joins the names of the shown children in tree order, so one string tells the whole look
        // of a slot.
        for (const engine::Node* part : slot.children()) shown += part->isShown() ? part->name + ' ' : "";
        return shown;
    };
    EXPECT_EQ(look(0), "SelectedPanel NonEquippedItemPanel ");
    EXPECT_EQ(look(1), "LcokEquippedItemPanel ");
    place(1, strengthCard, RT_D);
    EXPECT_EQ(look(0), "UIItemCard SelectedPanel ");
}

TEST_F(Authority, TenPiecesMakeACard) {
    own(pieces, 10);
    ASSERT_TRUE(AlchemyRecipe::all()[1].batch(0, [] {}).complete());
    EXPECT_EQ(count(pieces), 0);
    EXPECT_EQ(saved.m_UserItemData.demonSoldierCardItemList.size(), 1u);
}

TEST_F(Authority, BreakingUpGivesPiecesByRatingAndAnEmptySlotNothing) {
    for (auto [rating, gained] : {std::pair(RT_S, 10), {RT_D, 1}}) {
        own(pieces, 0);
        place(1, strengthCard, rating);
        tab.OnClickDecompositionButton();
        confirm();
        // The slot was emptied by the click above. Breaking it up once more must add no pieces, so
        // the count stays at 10 or 1.
        game().ItemManager()->DecompositionDemonSoldierCard(AuthoritySlot::ofCurrentCamp(0));
        EXPECT_EQ(count(pieces), gained);
        EXPECT_NEAR(strength(), plain, 1e-4);
    }
}

TEST_F(Authority, AChangeOfCampEmptiesTheSkillSlotsKeepsTheCardsAndComesOnceADay) {
    SkillManager& skills = *battle.SkillManager;
    saved.m_UserSkillData.playerSkillPoint = 1;
    skills.EquipPlayerSkill(*skills.row(500014));
    // Fills the slot before the change, so that finding it empty afterwards can be put down to the
    // change of camp.
    skills.EquipActiveSkillToSlot(0, *skills.row(500014));
    place(1, strengthCard, RT_S);

    changeCamp("Second");
    confirm();
    const auto& row = dynamic_cast<const PlayerData&>(*battle.CharacterManager->hero()->characterData);
    EXPECT_EQ(row.camp_type, ECAMP_TYPE::CT_DARK);
    EXPECT_EQ(skills.inSlot(0), nullptr);
    hub.OnClickMenuToggle(true, 0);
    EXPECT_EQ(hub.row(), &row) << "the other tabs show the new camp";
    hub.OnClickMenuToggle(true, 3);
    // Takes the card bonus away and rebuilds it from the save. The strength returns only if the
    // card itself was kept, not merely its effect in memory.
    modifiers.withdraw("demon soldier cards");
    SavedBonuses::refreshAll();  // as at the next start
    EXPECT_NEAR(strength(), plain + worth(RT_S), 1e-4);

    // A second change on the same day brings up no question. After going back, the callback for
    // the choice must be empty.
    changeCamp("First");
    EXPECT_FALSE(popup("UINoticePopup").isOpen());
    press("BackButton", choice);
    EXPECT_FALSE(panel.m_UIArmedAndBlessYouSelectPopup->OnClickSelect) << "nothing waits for a choice that never came";
}

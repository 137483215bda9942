/*
 * Tests small widgets by building them from their own layout on top of the hub. Some are pointed
 * at records or items and must follow their values; others carry buttons that buy levels with
 * exact amounts of gold.
 */
#include "growth/small_cards.h"

#include "engine/scene/build.h"
#include "growth/fairy/essences.h"
#include "growth/fairy/ui_fairy_popup_character.h"
#include "growth/hub_screen.h"
#include "growth/level_up.h"
#include "quests/quest_manager.h"

/// The widgets that no screen holds, laid over the hub.
struct SmallCards : HubScreen {
    engine::Node* cards = nullptr;

    SmallCards() {
        hub.ShowPopup();
        // The hub is opened first and becomes the parent, so the cards live in a shown screen and
        // are updated by run.
        cards = engine::buildFile("growth/parts/SmallCards", hub.node());
    }
    template <class Card> Card& card(const char* name) { return cards->find(name)->need<Card>(); }
};

TEST_F(SmallCards, CountersFollowWhatTheyShow) {
    // A local record that the widget only points to. It must be let go before the test ends,
    // because the widget outlives it; setting the pointer to null further down does this.
    UserDetailSkillData record;
    auto& charges = card<UISkill_Change>("UISkill_Change");
    EXPECT_TRUE(charges.node().find("OffImage")->isShown());
    charges.m_userSkillData = &record;
    record.count = 3;
    saved.m_UserFairyData.level = 7;
    // The texts change during an update and not at the moment of assignment.
    run(0.1f);
    EXPECT_EQ(words(charges, "ValueText"), "x3");
    EXPECT_EQ(words(card<UIPartyButton>("UIPartyButton"), "ValueText"), "Lv.7");
    charges.m_userSkillData = nullptr;

    const FairyResearchData& essence = *essences::listed().front();
    auto& material = card<UIFairyMaterialCard>("UIFairyMaterialCard");
    own(essence.id, 3);
    // Owning 3 of 5 is too few, so the owned number turns red.
    material.Setup(&essence, 5);
    EXPECT_EQ(words(material, "ValueText"), "<color=#ff0000>3</color> / 5");
}

TEST_F(SmallCards, TheirButtonsBuyLevelsWhileTheGoldLasts) {
    const CharacterData &hero = *data.GetCharacterData(heroId), &fairy = *data.GetCharacterData(fairyId);
    const int heroLevel = levelUp::levelOf(hero), fairyLevel = levelUp::levelOf(fairy);
    auto& jump = card<UICharacterLevelUpJumpButton>("UICharacterLevelUpJumpButton");
    jump.Setup(hero, 5);
    // Pays for five levels exactly, so the second press finds no gold and the hero stays at + 5.
    saved.m_UserGoodsData.Gold = levelUp::cost(hero, heroLevel, 5);
    for (int i = 0; i < 2; i++) jump.node().need<engine::Button>().press();
    EXPECT_EQ(levelUp::levelOf(hero), heroLevel + 5);

    // The quest is marked as cleared before the fairy's card is built and used.
    saved.m_UserQuestData.ClearMainQuest(game().QuestManager()->GetMainQuestData("fairy equipment")->id);
    auto& older = engine::buildFile("growth/parts/FairyCharacter", hub.node())->need<UIFairyPopup_Character>();
    older.ShowPopup();
    // Enough for one level, so two presses again raise her only once.
    saved.m_UserGoodsData.Gold = levelUp::cost(fairy, fairyLevel, 1);
    for (int i = 0; i < 2; i++) button(older, "LevelUpButton").press();
    EXPECT_EQ(words(older, "Level/Value"), std::to_string(fairyLevel + 1));
}

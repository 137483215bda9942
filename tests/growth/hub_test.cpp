/*
 * Exercises the character hub: the touched character's lines, the full view, level purchases,
 * character selection, slot marks and the bag that a costume part opens. Tests under HubTest start
 * at level 1 and address controls below the character info page, while those under HubScreen
 * search from the popup itself. Both let time pass with run wherever an animation, a held button
 * or a periodic refresh is involved.
 */
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "data/data_manager.h"
#include "engine/widgets/toggle.h"
#include "growth/hub/ui_character_total_popup.h"
#include "growth/hub/ui_character_total_popup_costume.h"
#include "growth/hub_screen.h"
#include "growth/level_up.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"

using engine::input;

struct HubTest : BattleScreen {
    UserManager& saved = *game().UserManager();
    UICharacterTotalPopup& hub = *panel.m_UICharacterTotalPopup;
    const CharacterData& hero = *game().DataManager()->GetCharacterData(100000);
    static constexpr const char* info = "InnerPanel/CharacterInfo";

    // A known level keeps the prices small and gives the held-button test its starting point.
    HubTest() { saved.m_UserCharacterData.level = 1; }
    // Paths start below the info page and must exist, because the result is dereferenced without a
    // check.
    engine::Node& at(const std::string& path) { return *hub.node().find(info + ("/" + path)); }
    // Read from the laid-out screen, so the popup must be open before it is asked.
    engine::Vec2 buttonPlace() { return at("UICharacterLevelUpButton/Content").screenRect().center(); }
    void choose(int index) {
        at("UICharacterLevelUpButton/ToggleGroup").children()[size_t(index)]->get<engine::Toggle>()->press();
    }
};

TEST_F(HubTest, ATouchedCharacterSaysALine) {
    hub.ShowPopup();
    engine::Node& words = at("CharacterSpinePanel/Window/IllustrationControl/IllustrationPanel/ScriptPanel");
    at("CharacterSpinePanel/Touch").get<engine::Button>()->press();
    EXPECT_TRUE(words.isVisible());
    EXPECT_NE(words.find("ScriptText")->get<engine::Text>()->text(), "");
    // Long enough for the line to disappear by itself, with no second touch.
    run(3.2f);
    EXPECT_FALSE(words.isVisible());
}

TEST_F(HubTest, TheBackKeyLeavesTheFullViewFirstAndClosingEverythingLeavesBoth) {
    const engine::Node& fullView = *hub.node().find("FullIllustration");
    auto& enlarge = *at("CharacterSpinePanel/FullImageButton").get<engine::Button>();
    hub.ShowPopup();
    enlarge.press();
    ASSERT_TRUE(fullView.isVisible());
    // The first close takes away only the full view and leaves the hub open; closing everything,
    // further down, ends both in one call.
    game().UIManager()->ClosePopup();
    EXPECT_FALSE(fullView.isVisible());
    EXPECT_TRUE(hub.isOpen());

    enlarge.press();
    game().UIManager()->CloseAllPopup();
    EXPECT_FALSE(hub.isOpen());
}

TEST_F(HubTest, LeavingTheFullViewWhileItsBarsSlideOutBringsTheHeaderBack) {
    hub.ShowPopup();
    run(0.5f);
    const engine::Node& header = *hub.node().find("Header");
    // The place at rest, read after half a second and compared again at the end.
    const float home = header.position().y;
    at("CharacterSpinePanel/FullImageButton").get<engine::Button>()->press();
    hub.node().find("FullIllustration/BottomPanel/HideUIButton")->get<engine::Button>()->press();
    // Just long enough for the header to have started moving out. Closing the view now must win
    // over that movement, and the second allowed below is for the way back.
    run(0.1f);
    ASSERT_GT(header.position().y, home);
    game().UIManager()->ClosePopup();
    run(1);
    EXPECT_FLOAT_EQ(header.position().y, home);
}

TEST_F(HubTest, ADropDoesNotEmptyTheFullViewOfTheCostumeTab) {
    hub.ShowPopup(0, 2);
    engine::Node& stage = *hub.node().find("InnerPanel/CharacterCostume/CharacterSpinePanel");
    const engine::Node& illustration =
        *stage.find("Window/IllustrationControl/IllustrationPanel/CharacterSpineIllustration/Skeleton");
    stage.find("FullImageButton")->get<engine::Button>()->press();
    // Automatic equipping takes place while the full view is showing the tab's illustration, which
    // must stay visible until the view is closed.
    game().ItemManager()->OnAutoEquipItem();
    EXPECT_TRUE(illustration.isVisible());
    game().UIManager()->ClosePopup();
    EXPECT_FALSE(illustration.isVisible()) << "the tab shows the figure";
}

TEST_F(HubTest, TenLevelsCostTenPricesAndAreBoughtTogether) {
    // Over the border between two bands.
    const int border = game().DataManager()->serializablePlayerLevelData.datas[0].max_level;
    // Starts 4 levels below the border, so ten levels cross it and end at border + 6.
    saved.m_UserCharacterData.level = border - 4;
    double price = 0;
    // Adds the prices of levels border - 4 to border + 5 one by one, because the two bands need
    // not cost the same.
    for (int i = 0; i < 10; i++)
        price += game().DataManager()->calcData.GetCharacterLevelUpGold(hero.id, border - 4 + i);
    hub.ShowPopup();
    // The third toggle stands for ten levels at a time.
    choose(2);
    auto& button = *at("UICharacterLevelUpButton/Content").get<engine::Button>();

    // The largest number below the price. Even this smallest shortfall must refuse all ten levels
    // and not sell a part of them.
    saved.m_UserGoodsData.Gold = std::nextafter(price, 0);
    button.press();
    EXPECT_EQ(saved.m_UserCharacterData.level, border - 4);
    // With exactly the price the purchase goes through and leaves no gold.
    saved.m_UserGoodsData.Gold = price;
    button.press();
    EXPECT_EQ(saved.m_UserCharacterData.level, border + 6);
    EXPECT_EQ(double(saved.m_UserGoodsData.Gold), 0);
    EXPECT_EQ(words(hub, std::string(info) + "/SimpleInfo/LevelText"),
              "Lv.<color=#FFFFFF>" + std::to_string(border + 6) + "</color>");
}

TEST_F(HubTest, AHeldButtonGoesOnBuying) {
    // Plenty of gold, so that time and not money limits how many levels are bought.
    saved.m_UserGoodsData.Gold = 1e6;
    hub.ShowPopup();
    run(0.1f);
    input().press(1, buttonPlace());
    run(1.2f);
    input().release(1, buttonPlace());
    // Gives buying that failed to stop at the release time to run past the upper limit.
    run(0.5f);
    const int level = saved.m_UserCharacterData.level;
    // From level 1 this allows 4 to 10 purchases in 1.2 seconds. The range is wide on purpose: it
    // proves repetition, not an exact rhythm.
    EXPECT_GT(level, 4);
    EXPECT_LT(level, 12);
}

TEST_F(HubTest, ARefusedLevelUpCostsNothing) {
    using levelUp::Answer;
    // So much gold that it cannot be the reason for a refusal.
    saved.m_UserGoodsData.Gold = 1e300;
    // With an empty party the companion is not there to be levelled, which is an answer of its
    // own.
    saved.m_UserPartyData.partyList.clear();
    EXPECT_EQ(levelUp::buy(*game().DataManager()->GetCharacterData(140000), 1), Answer::NotHere);
    // Three levels remain. A request for 5 is refused as a whole and not cut down to 3, while a
    // request for 3 is granted.
    saved.m_UserCharacterData.level = game().DataManager()->calcData.GetCharacterMaxLevel(hero.id) - 3;
    EXPECT_EQ(levelUp::buy(hero, 5), Answer::LastLevel);
    EXPECT_EQ(double(saved.m_UserGoodsData.Gold), 1e300);
    EXPECT_EQ(levelUp::buy(hero, 3), Answer::Yes);
}

TEST_F(HubTest, ComesBackWithTheSameCharacter) {
    hub.ShowPage(1, 0);
    EXPECT_EQ(hub.row()->id, 130000);
    hub.ClosePopup();
    // Opened without arguments, the hub keeps the character chosen before it was closed.
    hub.ShowPopup();
    EXPECT_EQ(hub.row()->id, 130000);
    // Each shows only what belongs to it.
    EXPECT_TRUE(at("EquippedItems/UIEquippableResearchSlot").isShown());
    EXPECT_FALSE(at("StatusInfo").children()[2]->isShown());
    hub.OnClickCharacterSelectToggle(true, 0);
    EXPECT_EQ(hub.row()->id, hero.id);
    EXPECT_FALSE(at("EquippedItems/UIEquippableResearchSlot").isShown());
}

TEST_F(HubTest, SlotsShowTheWornItemAndADotForABetterOne) {
    using enum EITEM_TYPE;
    const DataManager& data = *game().DataManager();
    // Owned and worn items are kept in separate lists, so both must be emptied for a bare slot.
    saved.m_UserItemData.equippedItemList.clear();
    saved.m_UserCharacterData.equippedItemList.clear();
    hub.ShowPopup();
    engine::Node& weapon = *at("EquippedItems").children()[0];
    // The first value tells whether a worn item is displayed, the second whether the dot is. The
    // states run from nothing owned, through a sword in the bag and the same sword worn, to a
    // better one waiting beside it.
    auto look = [&] {
        return std::pair(weapon.find("EquippedItemPanel")->isShown(), weapon.find("UIRedDot")->isShown());
    };
    EXPECT_EQ(look(), std::pair(false, false));
    game().ItemManager()->AddItem(data.tierItems(IT_EQUIPMENT, 0, 1).front(), 1);
    EXPECT_EQ(look(), std::pair(false, true));
    game().ItemManager()->EquipItem(saved.m_UserItemData.equippedItemList[0]);
    EXPECT_EQ(look(), std::pair(true, false));
    game().ItemManager()->AddItem(data.tierItems(IT_EQUIPMENT, 0, 2).front(), 1);
    EXPECT_EQ(look(), std::pair(true, true));
}

TEST_F(HubScreen, TheLevelButtonLightsUpWhenTheGoldComesIn) {
    saved.m_UserGoodsData.Gold = 0;
    hub.ShowPopup(0, 0);
    engine::Node& dot = at("UICharacterLevelUpButton/Content/UIRedDot");
    run(0.05f);
    EXPECT_FALSE(dot.isShown());
    // Written straight into the save, so the open button has to notice the gold by itself within
    // the 0.3 seconds that follow.
    saved.m_UserGoodsData.Gold = 1e30;
    run(0.3f);
    EXPECT_TRUE(dot.isShown());
}

TEST_F(HubScreen, TheBagOfAnEmptyCostumePartClosesWithTheItemPopup) {
    UIPopupBase &bag = *game().UIManager()->find("UIInventoryPopup"),
                &item = *game().UIManager()->find("UIItemInformationPopup");
    // Choosing the hair part, which is empty, opens the bag and ties it to the item popup.
    auto pick = [this] {
        hub.panel<UICharacterTotalPopup_Costume>().MustClickCostumeStatusInfoCardToIndex(ECOSTUME_ITEM_TYPE::CT_HAIR);
    };
    hub.ShowPopup(0, 2);
    pick();
    ASSERT_TRUE(bag.isOpen());
    item.ClosePopup();
    EXPECT_FALSE(bag.isOpen());

    pick();
    // Closing the bag and opening it again by itself must break that tie, so closing the item
    // popup no longer takes the bag along.
    bag.ClosePopup();
    bag.ShowPopup();
    item.ClosePopup();
    EXPECT_TRUE(bag.isOpen()) << "opened for something else";
}

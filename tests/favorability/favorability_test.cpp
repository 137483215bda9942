/*
 * Tests the friendship with one companion against the game's own data tables and a save that the
 * tests alter freely. Gifts and stories go through the popup, where buttons are pressed directly.
 * Rewards, the memory circle and costumes are tried on the objects behind the screens. The record
 * inside Friendship is the common state: handing over gifts raises it, and rewards and stories
 * open up according to it.
 */
#include "battle/battle_field.h"
#include "favorability/memory_circle.h"
#include "favorability/ui_favorability_popup.h"
#include "favorability/ui_favorability_popup_awakening.h"
#include "items/item_manager.h"
#include "story/illustration/illustration.h"
#include "story/ui_narration_popup.h"
#include "ui/navigation.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/widgets/ui_caption_text_ctrl.h"

using namespace engine;

struct Favorability : BattleField {
    // The order of these members matters: wizard is read from data, and mine is built from wizard.
    const DataManager& data = *game().DataManager();
    const CharacterData& wizard = *data.GetCharacterData(firstCompanionId);
    const Friendship mine{wizard};
    UIFavorabilityPopup& screen = *game().SubPopupPanel()->m_UIFavorabilityPopup;

    void open(int tab) {
        screen.ShowPopup(&wizard);
        screen.OnClickMenuButtons(tab);
        run(0.3f);
    }
    Node& at(const std::string& path) { return *findControl("UIFavorabilityPopup", path); }
    // Triggers the button itself, without a pointer, so it makes no difference what lies over it
    // on the screen.
    void press(Node& button) { button.get<Button>()->press(); }
};

TEST_F(Favorability, GiftsLandWhereThePreviewSaidAndLeaveTheCargo) {
    const auto& good = static_cast<const TradeItemData&>(*data.GetItemData(mine.profile->favorite_item_id));
    auto& cargo = saved.m_UserCaravanData.m_TradeInventoryList;
    cargo.clear();
    // The same item in two stacks of 30. The 50 given below are more than either holds, so the
    // gift has to draw on both and leave 10.
    cargo.add({0, good.id, 30});
    cargo.add({1, good.id, 30});
    open(2);
    Node& card = *at("ItemList/Content").children().front();
    press(card);
    // Raises the signal of a held button directly, so no time has to pass for the repeats.
    for (int held = 0; held < 51; held++) card.get<Button>()->repeated();
    press(*card.find("CancelButton"));
    auto header = [&](const char* text) {
        return at(std::string("FavorabilityGift/LeftPanel/Favorability/") + text).get<Text>()->text();
    };
    // Read before anything is given. The record is still at 0 then, so the header shows a preview
    // that has not touched the save.
    const std::string level = header("Level/Text"), points = header("Gauge/Text");
    EXPECT_EQ(mine.record.point, 0);
    press(at("GiveButton"));
    // The companion's favourite item counts double: 2 * 50 gifts * the points of one.
    EXPECT_EQ(mine.record.point, 2 * 50 * good.receive_favorability_amount);
    EXPECT_GT(mine.record.level, 2);
    EXPECT_EQ(level, std::to_string(mine.record.level));
    EXPECT_EQ(points, header("Gauge/Text"));
    EXPECT_EQ(Friendship::cargo().at(0).count, 10);
    const Node& heart = *findControl("UIEffectPopup", "IconImage/IconText");
    EXPECT_TRUE(heart.isVisible());
    run(1.2f);
    EXPECT_FALSE(heart.isVisible()) << "the new level goes with its flash";
}

TEST_F(Favorability, RewardsComeOnceAndInOrder) {
    const auto rows = mine.rewardRows();
    // Brings the points exactly to the second row's target, so two rows are reached and the third
    // is not.
    saved.m_UserCharacterFavorabilityData.AddFavorabilityPoint(wizard, float(rows[1]->target_point));
    const double before = Cost::owned(*mine.stepReward(*rows[0]).item.itemDataBase);
    // The second row is refused until the first is claimed, and the first pays just once. The
    // third is refused even when its turn has come, because its points are missing.
    for (auto [row, granted] : {std::pair{1, false}, {0, true}, {0, false}, {2, false}, {1, true}, {2, false}})
        EXPECT_EQ(mine.stepReward(*rows[size_t(row)]).claim(), granted) << row;
    EXPECT_EQ(Cost::owned(*mine.stepReward(*rows[0]).item.itemDataBase), before + rows[0]->reward_item_amount);
    EXPECT_TRUE(mine.levelReward(*rows[0]).claim());
    EXPECT_FALSE(mine.hasRewardWaiting());
}

TEST_F(Favorability, PiecesComeBackWithWhatWasPaidAndAFullCircleSucceeds) {
    MemoryCircle circle;
    circle.bind(wizard);
    circle.topUp();
    auto& gold = saved.m_UserGoodsData.Gold;
    for (int level = 0; level < 20; level++) {
        circle.topUp();
        const int pieces = circle.ownedPieces();
        gold = 1e6;
        // place() answers with a message, and an empty one means success. On a full circle it
        // refuses with words of its own.
        EXPECT_EQ(circle.place(), "");
        ASSERT_TRUE(circle.isFull()) << level;
        EXPECT_NE(circle.place(), "");
        // Gold was set to 1e6 just before placing, so that same sum must come back, along with the
        // pieces counted above. The circle is then filled anew for the roll.
        circle.takeBack();
        EXPECT_EQ(gold, 1e6);
        EXPECT_EQ(circle.ownedPieces(), pieces);
        circle.topUp();
        circle.place();
        // A full circle must succeed at each of the 20 levels, and the roll has to leave it ready
        // to be filled again.
        ASSERT_TRUE(circle.roll());
    }
    circle.topUp();
    EXPECT_NE(circle.place(), "") << "the last level";
}

TEST_F(Favorability, QuickClicksPlaceGrowingBatches) {
    MemoryCircle circle;
    circle.bind(wizard);
    // Pieces and gold are plentiful, so the pace of the clicks alone decides how many are placed.
    game().ItemManager()->AddItem(circle.piece(), 100);
    saved.m_UserGoodsData.Gold = 1e6;
    // The quick clicks add 1, 1, 1, 2, 2, 2 and 4, which makes 13. After a pause of a whole second
    // the batch falls back to 1, hence 14.
    for (auto [pause, total] :
         {std::pair{0.1f, 1}, {0.1f, 2}, {0.1f, 3}, {0.1f, 5}, {0.1f, 7}, {0.1f, 9}, {0.1f, 13}, {1.f, 14}}) {
        circle.passTime(pause);
        circle.place();
        EXPECT_EQ(circle.record().itemCount, total);
    }
}

TEST_F(Favorability, AChoiceLeadsToItsOwnAnswerAndOnlyTheFirstReadingPays) {
    auto& narration = *game().SubPopupPanel()->m_UINarrationPopup;
    open(4);
    Node& card = *at("StoryPanel").children().front();
    press(card);
    EXPECT_FALSE(narration.isOpen()) << "locked";
    mine.record.level = 3;
    const double rubies = saved.m_UserGoodsData.Ruby;
    std::set<std::string> heard[2];
    // Reads the same story twice with a different choice each time. The rubies are compared with
    // the sum from before both readings, so the second one must add nothing.
    for (size_t choice : {0, 1}) {
        press(card);
        // The limit of 100 touches ends the loop should the story never close.
        for (int touches = 0; touches < 100 && narration.isOpen(); touches++) {
            heard[choice].insert(narration.node().first<UICaptionTextCtrl>()->node().get<Text>()->text());
            Node& choices = *narration.node().find("Contents/SelectPanel");
            // While choices are shown, the answer under test is pressed. Otherwise a touch on the
            // panel moves the story on.
            press(choices.isShown() ? *choices.children().at(choice) : *findControl("UINarrationPopup", "TouchPanel"));
        }
        EXPECT_FALSE(narration.isOpen());
        EXPECT_EQ(saved.m_UserGoodsData.Ruby, rubies + 100);
    }
    EXPECT_GE(heard[0].size(), 8u);
    EXPECT_NE(heard[0], heard[1]);
}

TEST_F(Favorability, ACoatChangesTheIllustration) {
    const CharacterData& heroine = *data.GetCharacterData(heroId);
    const Illustration own = illustrationOf(heroine);
    // Looks for a coat drawn on the heroine's present figure, so that the skin is what has to
    // change.
    const CostumeData* coat = firstIf(data.serializableCostumeData.datas, [&](const CostumeData& row) {
        return int(row.costume_item_type) == int(ECOSTUME_ITEM_TYPE::CT_COAT) &&
               row.illustration_spine_name == own.figure;
    });
    // The coat must be owned first, because equipping takes the entry in the inventory and not the
    // data row.
    game().ItemManager()->AddItem(coat, 1);
    game().ItemManager()->EquipItem(*game().ItemManager()->GetUserDetailItemData(coat->id), heroId);
    EXPECT_EQ(illustrationOf(heroine).skin, coat->illustration_initial_skin_name);
    EXPECT_NE(illustrationOf(heroine), own);
}

/*
 * Checks one item card in the battle scene: its tier badge, its costume and reinforcement marks,
 * and the tooltip that opens from a reward. The fixture builds a bare card on the main canvas, and
 * the tests fill it through Setup. They call Setup repeatedly on the same card, because a mark
 * left over from the item before is what they look for.
 */
#include "data/data_manager.h"
#include "engine/draw/sprites.h"
#include "engine/scene/build.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;
using enum EITEM_TYPE;

struct ItemCard : BattleScreen {
    DataManager& data = *game().DataManager();
    const Document* file = Document::fromText("item-card-test", "<item-card/>");
    // Members are initialised in the order of their declaration, so file has to stay above card.
    UIItemCard& card = *build(Markup(*file, file->root()), *scenes().find("Main Canvas")).get<UIItemCard>();

    bool shows(const char* path) { return card.node().find(path)->isShown(); }
};

TEST_F(ItemCard, TheBadgeFollowsTheTier) {
    // The tiers stand at the edges of the badges: 9 is the last low one, 10 and 19 enclose the
    // middle, 20 begins the top. A single digit is padded, 9 to "09".
    for (auto [tier, text, badge] : {std::tuple{9, "09", "ui/ui_level_low"},
                                     {10, "10", "ui/ui_level"},
                                     {19, "19", "ui/ui_level"},
                                     {20, "20", "ui/ui_level_top"}}) {
        card.Setup(data.tierItems(IT_EQUIPMENT, 0, tier).front());
        EXPECT_EQ(words(card, "ItemTierLevel"), text);
        EXPECT_EQ(card.node().find("ItemTierLevel/TierImage")->get<Image>()->sprite(), findSprite(badge));
    }
}

TEST_F(ItemCard, MarksAreClearedWhenTheItemChanges) {
    // A copy, so that the changes below do not reach the shared item data. The id must belong to a
    // costume, as the result of the cast is used unchecked.
    CostumeData coat = *dynamic_cast<const CostumeData*>(data.GetItemData(300003));
    coat.illustration_initial_skin_name = "summer";
    card.Setup(&coat);
    EXPECT_TRUE(shows("Costume"));
    // The skin name stays "summer" and the address stays the same; only the type differs. Setup
    // therefore has to read the item anew and take the mark away.
    coat.costume_item_type = ECOSTUME_ITEM_TYPE::CT_HELMET;
    card.Setup(&coat);
    EXPECT_FALSE(shows("Costume"));

    const ItemDataBase* sword = data.tierItems(IT_EQUIPMENT, 0, 1).front();
    UserDetailEquipItemData owned;
    owned.reinforcementlevel = 7;
    card.Setup(sword, owned);
    EXPECT_EQ(words(card, "Transcendance"), "07");
    EXPECT_TRUE(shows("Transcendance"));
    // Level 7 reads "07", but level 0 hides the mark instead of showing "00".
    owned.reinforcementlevel = 0;
    card.Setup(sword, owned);
    EXPECT_FALSE(shows("Transcendance"));
}

TEST_F(ItemCard, ARewardsTooltipOpensInFrontOfTheRewards) {
    UIDisplayReceivedItemPopup& received = *panel.m_UIDisplayReceivedItemPopup;
    received.SetupDropItem("", {{data.GetItemData(340001), 5}});
    run(1);
    Button& reward = *received.node().first<UIItemCard>()->GetInfoButton();
    reward.press();
    run(steadyStep);
    // Asks which popup owns the touchable that would be hit at the middle of the reward; being
    // open is not enough if the rewards still lie above the tooltip.
    EXPECT_EQ(touchableAt(reward.node().screenRect().center())->node().above<UIPopupBase>(), &popup("UIInfoPopup"));
}

/*
 * Runs the blacksmith popup end to end: a test puts items into the saved inventory, opens a page,
 * touches item cards, presses the panel's buttons and then reads the inventory back. Reinforcing,
 * evolving, decomposing, the furnace and joining pieces are each covered. The fixture holds
 * references into the live save, so what the popup does shows up in them at once. Cards are filled
 * some frames after a page opens, which is why frames have to run before a card is touched or a
 * result is read.
 */
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/sound/sound_source.h"
#include "engine/widgets/text.h"
#include "items/bag/ui_inven_item_card.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "upgrades/forge/ui_blacksmith_popup.h"

using enum EITEM_TYPE;

struct ForgeTest : BattleScreen {
    ItemManager& items = *game().ItemManager();
    UserManager& saved = *game().UserManager();
    DataManager& data = *game().DataManager();
    UIBlacksmithPopup& forge = *panel.m_UIBlacksmithPopup;
    ItemList<UserDetailEquipItemData>& owned = saved.m_UserItemData.equippedItemList;
    static constexpr int hero = 100000, coal = 340012;

    // Empties equipment, accessories, worn gear and points, so that the tests can assert exact
    // counts and use owned[0] for the first item they add.
    ForgeTest() {
        owned.clear();
        saved.m_UserItemData.accItemList.clear();
        saved.m_UserCharacterData.equippedItemList.clear();
        saved.m_UserItemData.item_decomposition_point = 0;
    }
    const TierItemDataBase* sword(int tier) { return data.tierItems(IT_EQUIPMENT, 0, tier).front(); }
    void touch(const UserDetailItemData& item) {
        forge.OnClickItemCardsButton(*forge.node().first<UIOwnedItemList>()->cardOf(item));
    }
    // Frames run after the press because the list may be filled again, and the next touch needs
    // its cards.
    void press(const char* name) { button(forge, std::string("WorkPanel/Buttons/") + name).press(), awaitFill(); }
    void awaitFill() { run(2 * engine::steadyStep); }
    // Something must already be equipped in the hero's slot 0, since the result is dereferenced
    // without a check.
    const UserDetailEquipItemData& worn() {
        return static_cast<UserDetailEquipItemData&>(*saved.worn({hero, IT_EQUIPMENT, 0}));
    }
};

TEST_F(ForgeTest, ATargetThatIsGoneClearsTheAnvil) {
    // These two bystanders are what remains after each pass, which shows that the button press
    // consumed nothing.
    items.AddItem(sword(2), 2);
    for (const char* name : {"FillButton", "WorkButton"}) {
        items.AddItem(sword(1), 1);
        auto* target = owned.find(&UserDetailEquipItemData::id, sword(1)->id);
        forge.ShowReinforcePopup(*target);
        awaitFill();
        // Uses up the target while the popup still shows it, so the press that follows meets an
        // item that no longer exists.
        items.UseItem(target, 1);
        press(name);
        EXPECT_FALSE(button(forge, "WorkPanel/Buttons/FillButton").node().isVisible()) << name;
        EXPECT_EQ(owned.size(), 2u);
    }
}

TEST_F(ForgeTest, OpenedFromACardItSelectsThatItemAFrameLaterAndLeavesTheSoundOn) {
    auto volume = [] { return game().SoundManager()->m_inGameAudioSource->volume(); };
    auto isShown = [&](const char* path) { return forge.node().find(path)->isVisible(); };
    const auto* wheel = data.tierItems(IT_CARAVAN_EQUIPMENT, 1, 1).front();
    items.AddItem(wheel, 1);
    forge.ShowReinforcePopup(*items.GetUserDetailItemData(wheel->id));
    EXPECT_TRUE(isShown("ItemPanel/LoadingImage"));
    EXPECT_FALSE(isShown("WorkPanel/Target"));
    awaitFill();
    EXPECT_FALSE(isShown("ItemPanel/LoadingImage"));
    EXPECT_TRUE(isShown("WorkPanel/Target"));
    EXPECT_EQ(volume(), 1);

    bool filled = false;
    forge.OnComplateSetCardList.add([&] { filled = true; });
    // No frame is run here: with no cards to build, the completion callback fires inside the call
    // itself.
    forge.OnClickMenuButton(0);
    EXPECT_TRUE(filled) << "at once: the first tab is empty";
    forge.ClosePopup();
    // Closing drops the card listeners, so the next opening does not start with old ones.
    EXPECT_TRUE(forge.OnSmityCardClick.empty());
    forge.ShowPopup();
    // Opened without an item the forge silences the battle, whereas opening it from a card left
    // the volume at 1.
    EXPECT_EQ(volume(), 0);
}

TEST_F(ForgeTest, ThreeCopiesMakeAWornSwordStronger) {
    // One of the four copies is the target and three are the price. Of five swords in all, 5 - 3 =
    // 2 remain: the target and the tier 2 sword.
    items.AddItem(sword(1), 4);
    items.AddItem(sword(2), 1);
    auto& target = *owned.find(&UserDetailEquipItemData::id, sword(1)->id);
    items.EquipItem(target);
    forge.ShowReinforcePopup(target);
    awaitFill();
    // A sword of another tier is no valid copy, so touching it and pressing work leaves the level
    // at 0.
    touch(*owned.find(&UserDetailEquipItemData::id, sword(2)->id));
    press("WorkButton");
    EXPECT_EQ(target.reinforcementlevel, 0);
    press("FillButton");
    press("WorkButton");
    EXPECT_EQ(target.reinforcementlevel, 1);
    EXPECT_EQ(worn().reinforcementlevel, 1);
    EXPECT_EQ(owned.size(), 2u);
    press("WorkButton");  // nothing is left to put in
    EXPECT_EQ(target.reinforcementlevel, 1);

    // One below reinforce_max_level is already the end, and there the work button is no longer
    // shown.
    target.reinforcementlevel = data.GetReinforceableItemLevelPerData(*sword(1), 1)->reinforce_max_level - 1;
    forge.ShowReinforcePopup(target);
    awaitFill();
    EXPECT_FALSE(forge.node().find("WorkPanel/Buttons/WorkButton")->isShown());
}

TEST_F(ForgeTest, MaterialsEvolveAnItem) {
    items.AddItem(sword(1), 1);
    auto& target = owned[0];
    // Starts above zero so that the later check for 0 proves that evolving resets the
    // reinforcement level.
    target.reinforcementlevel = 2;
    items.EquipItem(target);
    items.AddItem(data.tierItems(IT_EQUIPMENT, 1, 1).front(), 40);
    forge.ShowEvolutionPopup(target);
    awaitFill();

    // Too little is remembered.
    const double worth = data.GetEvolutionItemExpTargetItem(owned[1].id, 1), next = sword(2)->target_eveloution_exp_min;
    // If one material were enough to evolve, the partly fed state below would never occur.
    ASSERT_LT(worth, next);
    touch(owned[1]);
    const auto& action = *forge.node().find("WorkPanel/Buttons/WorkButton")->first<engine::Text>();
    EXPECT_EQ(action.text(), nameOf("name_feed"));
    press("WorkButton");
    EXPECT_EQ(target.level, 1);
    EXPECT_EQ(target.exp, worth);

    // Fill takes more than the gauge's end, whatever the item has already; the rest stays on it.
    press("FillButton");
    press("WorkButton");
    // The count ignores the experience already fed. If next were 100 and worth 30, fill would take
    // floor(3.33) + 1 = 4 materials, and with the one fed earlier the item would end at 5 * 30 =
    // 150. The threshold is not subtracted on evolving.
    const double filled = std::floor(next / worth) + 1;
    EXPECT_EQ(target.id, sword(2)->id);
    EXPECT_EQ(worn().id, sword(2)->id);
    EXPECT_EQ(worn().reinforcementlevel, 0);
    // Of the 41 items, one material went by hand and the filled ones went now; the target itself
    // stays, which gives 41 - 1 - filled.
    EXPECT_EQ(owned.size(), 40 - size_t(filled));
    EXPECT_DOUBLE_EQ(target.exp, (filled + 1) * worth);
}

TEST_F(ForgeTest, FillEvolvesOneTierAndTouchesAsManyAsTheyAreWorth) {
    // The same tier 20 sword is fed both ways. Its experience passes the tier 3 threshold each
    // time, yet after a fill the target stops at level 2, while after a touch it does not.
    for (bool byFill : {true, false}) {
        owned.clear();
        items.AddItem(sword(1), 1);
        auto& target = owned[0];
        items.AddItem(sword(20), 1);
        forge.ShowEvolutionPopup(target);
        awaitFill();
        byFill ? press("FillButton") : touch(*owned.find(&UserDetailEquipItemData::id, sword(20)->id));
        press("WorkButton");
        EXPECT_EQ(target.level == 2, byFill);
        EXPECT_GT(target.exp, sword(3)->target_eveloution_exp_min);
    }
}

TEST_F(ForgeTest, SpareItemsDecomposeIntoPoints) {
    items.AddItem(sword(1), 2);
    forge.ShowPage(2, 0);
    touch(owned[0]);
    press("WorkButton");
    EXPECT_EQ(owned.size(), 2u);  // it asks first
    button(popup("UINoticePopup"), "InnerPanel/Buttons/ConfirmButton").press();
    EXPECT_EQ(owned.size(), 1u);
    const int points = saved.m_UserItemData.item_decomposition_point;
    EXPECT_TRUE(points >= 1 && points <= 4);

    // A stone costs 300 points. 599 is one short of two stones, so the first call leaves 299 and
    // the second must refuse without changing points or stones.
    auto& left = saved.m_UserItemData.item_decomposition_point = 599;
    const size_t stones = saved.m_UserItemData.magicstoneItemList.size();
    EXPECT_TRUE(forge::makeStone(forge::stoneMakings[0]));
    EXPECT_FALSE(forge::makeStone(forge::stoneMakings[0]));
    EXPECT_EQ(left, 299);
    EXPECT_EQ(saved.m_UserItemData.magicstoneItemList.size(), stones + 1);
}

TEST_F(ForgeTest, TheForecastOfPointsIncludesTheWorldBenefit) {
    // The bonus is set before the card is touched, because the forecast under test is the one made
    // by that touch.
    game().NumericalControlManager()->m_IncreaseDecompositionItemPoint.m_fMultiplyNumerical = 100;
    items.AddItem(sword(1), 1);
    forge.ShowPage(2, 0);
    touch(owned[0]);
    const auto texts = forge.node().find("WorkPanel/Gauge")->all<engine::Text>();
    EXPECT_TRUE(std::ranges::any_of(texts, [](auto* text) { return text->text() == "10/3010"; }));
}

TEST_F(ForgeTest, TheFurnaceNeedsCoal) {
    items.AddItem(sword(3), 1);
    saved.m_UserItemData.RemoveItem(IT_ETC, coal);
    forge.ShowPage(3, 0);
    touch(owned[0]);
    press("WorkButton");
    // Without coal the press must leave the sword exactly as it was.
    EXPECT_EQ(owned[0].id, sword(3)->id);
    items.AddItem(data.GetItemData(coal), 1);
    press("WorkButton");
    ASSERT_EQ(owned.size(), 1u);
    // Only the tier is compared, not the id: one item of tier 3 goes in and one comes out, for one
    // coal.
    EXPECT_EQ(owned[0].level, 3);
    EXPECT_FALSE(items.GetUserDetailItemData(coal));
}

TEST_F(ForgeTest, ThirtyPiecesOfAnyKindMakeAWhole) {
    saved.m_UserItemData.etcItemList.clear();
    auto& pieces = data.serializableTierItemPieceData.datas;
    items.AddItem(&pieces[0], 20);
    items.AddItem(&pieces[1], 20);
    auto &first = *items.GetUserDetailItemData(pieces[0].id), &second = *items.GetUserDetailItemData(pieces[1].id);
    forge.ShowPage(4, 0);
    forge.node().find("WorkPanel/Products/Content")->children()[0]->get<engine::Button>()->press();
    // Touches beyond the owned count add nothing, so 20 pieces are offered, which is short of 30.
    for (int i = 0; i < 25; i++) touch(first);  // there are only twenty
    press("WorkButton");
    EXPECT_EQ(owned.size(), 0u);
    for (int i = 0; i < 15; i++) touch(second);
    // 150 swords fill the bag. The 35 pieces now offered would be enough, but without room for the
    // product none may be spent.
    items.AddItem(sword(1), 150);
    press("WorkButton");
    EXPECT_EQ(first.count, 20);  // there was no room
    owned.clear();
    press("WorkButton");
    EXPECT_EQ(owned.size(), 1u);
    // The 30 are taken in the order of touching: all 20 of the first kind, then 10 of the second,
    // which leaves 10 there. The used up kind is looked up by id and no longer read through its
    // reference.
    EXPECT_EQ(second.count, 10);
    EXPECT_FALSE(items.GetUserDetailItemData(pieces[0].id));
}

TEST_F(ForgeTest, FillSkipsACopyWithEvolutionExperience) {
    items.AddItem(sword(2), 4);
    const auto copies = items.GetUserDetailItemInInventory(IT_EQUIPMENT);
    ASSERT_EQ(copies.size(), 4u);
    // This copy has been fed, so it is not offered as material. Beside the target only two plain
    // copies remain, one short of the three needed, and all four survive.
    static_cast<UserDetailReinforceableItem*>(copies[1])->exp = sword(2)->target_eveloution_exp_min + 1;
    forge.ShowReinforcePopup(*copies[0]);
    awaitFill();
    press("FillButton");
    press("WorkButton");
    EXPECT_EQ(items.GetUserDetailItemInInventory(IT_EQUIPMENT).size(), 4u);
}

/*
 * Checks the bag and the item popup: order and filters of the list, which actions an item offers,
 * and what those actions do to worn and owned items. Each test starts from emptied lists and gives
 * itself the items it needs. The two popups work together, since touching a card in the bag opens
 * the item popup, and an action there must show up in the bag behind it. Kinds are told apart by
 * an item type and an index, 0 for swords and 1 for shields.
 */
#include "data/data_manager.h"
#include "items/bag/item_sections.h"
#include "items/bag/item_uses.h"
#include "items/bag/ui_inven_item_card.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/bag/ui_item_information_card.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "ui/navigation.h"
#include "ui/widgets/ui_item_card.h"

using enum EITEM_TYPE;
using enum EITEMINFORMATION_POPUP_BUTTON_TYPE;

struct BagTest : BattleScreen {
    ItemManager& items = *game().ItemManager();
    UserManager& saved = *game().UserManager();
    DataManager& data = *game().DataManager();
    UIInventoryPopup& bag = *panel.m_UIInventoryPopup;
    UIItemInformationPopup& more = *panel.m_UIItemInformationPopup;
    static constexpr int hero = 100000, wizard = 140000;

    // Clears the list of every section and then the list of what is worn, which is kept apart.
    // Without this, items from the starting save would show up in the expected lists.
    BagTest() {
        for (const ItemSection& section : ItemSection::all())
            ItemKind::of(section.kind)->list(saved.m_UserItemData).clear();
        saved.m_UserCharacterData.equippedItemList.clear();
    }
    /// Its record, where it has one.
    UserDetailItemData* give(const ItemDataBase* item, int count = 1) {
        items.AddItem(item, count);
        return items.GetUserDetailItemData(item->id);
    }
    // The item must have a record, because the pointer is dereferenced. A test that wants the same
    // sword twice gets the same table row each time.
    UserDetailItemData& sword(int tier) { return *give(data.tierItems(IT_EQUIPMENT, 0, tier).front()); }
    // Returns the ids in the order of the cards, so comparing them checks sorting and filter at
    // once.
    std::vector<int> shownIds() {
        std::vector<int> ids;
        for (auto* card : bag.node().first<UIOwnedItemList>()->cards()) ids.push_back(card->GetItemData()->id);
        return ids;
    }
};

TEST_F(BagTest, WhatIsWornComesFirstAndThenTheBest) {
    auto &worn = sword(1), &good = sword(3), &better = sword(4);
    auto& shield = *give(data.tierItems(IT_EQUIPMENT, 1, 2).front());
    items.EquipItem(worn);
    bag.ShowPopup();
    // The worn sword leads although it is only tier 1. Tiers 4 and 3 follow, and the shield comes
    // after all swords.
    EXPECT_EQ(shownIds(), (std::vector{worn.id, better.id, good.id, shield.id}));
    EXPECT_EQ(words(bag, "RightPanel/InventoryCount"), "(4/150)");
    bag.DropdownValueChanged(2);  // shields
    EXPECT_EQ(shownIds(), std::vector{shield.id});
    bag.RefrashItemList();
    EXPECT_EQ(shownIds(), std::vector{shield.id});
    // Asking for a slot replaces the shield filter that the drop-down had set.
    bag.ShowEquippedItem({hero, IT_EQUIPMENT, 0});
    EXPECT_EQ(shownIds(), (std::vector{worn.id, better.id, good.id}));
}

TEST_F(BagTest, AWizardIsOfferedWhatSuitsHerAndNobodyWears) {
    // Writes into the loaded table, so that this costume suits everyone. It has to happen before
    // the lists are made.
    auto& common = const_cast<CostumeData&>(*dynamic_cast<const CostumeData*>(data.GetItemData(300020)));
    common.costume_item_use_type = ECOSTUME_ITEM_USE_TYPE::CUT_COMMON;
    give(data.GetItemData(300000));  // the hero's
    auto &hers = *give(data.GetItemData(300010)), &shared = *give(&common);
    auto offered = [&] { return listOwned(IT_COSTUME, 0, data.GetCharacterData(wizard)); };
    EXPECT_EQ(offered(), (std::vector{&hers, &shared}));
    // Once the hero wears the shared costume it is no longer offered to the wizard, though the
    // full list without a character still counts all three.
    items.EquipItem(shared, hero);
    EXPECT_EQ(offered(), std::vector{&hers});
    EXPECT_EQ(listOwned(IT_COSTUME).size(), 3u);
}

TEST_F(BagTest, AnItemShowsOnlyTheActionsThatApply) {
    // Collects the visible buttons among the nine listed here. A button type that is not in this
    // list goes unnoticed, so a new action must be added for the comparisons to cover it.
    auto shown = [&] {
        std::set<EITEMINFORMATION_POPUP_BUTTON_TYPE> all;
        for (auto type : {IPBT_USE, IPBT_EQUIP, IPBT_UNEQUIP, IPBT_CHANGE, IPBT_BEST_TIER_EQUIP,
                          IPBT_COSTUME_PLAYER_EQUIP, IPBT_COSTUME_PARTY_EQUIP, IPBT_COSTUME_SET_EQUIP, IPBT_EVOLUTION})
            if (more.GetActionButton(type)->node().isShown()) all.insert(type);
        return all;
    };
    using Buttons = std::set<EITEMINFORMATION_POPUP_BUTTON_TYPE>;
    auto &first = sword(1), &second = sword(2);
    more.ShowPopup(first, true);
    EXPECT_EQ(shown(), (Buttons{IPBT_EQUIP, IPBT_BEST_TIER_EQUIP, IPBT_EVOLUTION}));
    items.EquipItem(first);
    more.ShowPopup(first, true);
    EXPECT_EQ(shown(), (Buttons{IPBT_UNEQUIP, IPBT_EVOLUTION}));
    // The second argument makes a difference for a worn item: with false it also offers the
    // change, with true it does not.
    more.ShowPopup(first, false);
    EXPECT_EQ(shown(), (Buttons{IPBT_UNEQUIP, IPBT_CHANGE, IPBT_EVOLUTION}));
    // Another sword is worn already, so this one offers a change in place of equipping, and the
    // left panel appears beside it.
    more.ShowPopup(second, true);
    EXPECT_EQ(shown(), (Buttons{IPBT_CHANGE, IPBT_EVOLUTION}));
    EXPECT_TRUE(more.node().find("Content/LeftPanel")->isShown());

    auto& costume = const_cast<CostumeData&>(*dynamic_cast<const CostumeData*>(data.GetItemData(300020)));
    costume.costume_item_use_type = ECOSTUME_ITEM_USE_TYPE::CUT_COMMON;
    more.ShowPopup(*give(&costume), true);
    EXPECT_EQ(shown(), (Buttons{IPBT_COSTUME_PLAYER_EQUIP, IPBT_COSTUME_PARTY_EQUIP}));
    more.OnClickActionButton(IPBT_COSTUME_PARTY_EQUIP);
    EXPECT_TRUE(more.isOpen());  // nobody was chosen
    // The button's index counts companions from 140000, so 1 gives the target 140001.
    more.OnClickCostumePartySelectButton(1);
    more.OnClickActionButton(IPBT_COSTUME_PARTY_EQUIP);
    EXPECT_FALSE(more.isOpen());
    EXPECT_EQ(items.GetUserDetailItemData(costume.id)->targetId, wizard + 1);
}

TEST_F(BagTest, ATouchedCardCanBePutOn) {
    auto &old = sword(1), &better = sword(2);
    items.EquipItem(old);
    bag.ShowPopup();
    // The worn sword stands first, so index 1 is the better one. After the change the two swap
    // places, which is why index 0 is the one taken off later.
    bag.MustClickInvenCard(1);
    more.OnClickActionButton(IPBT_CHANGE);
    EXPECT_TRUE(items.GetUserDetailItemEquippedItem(better));
    EXPECT_EQ(shownIds(), (std::vector{better.id, old.id}));
    bag.MustClickInvenCard(0);
    more.OnClickActionButton(IPBT_UNEQUIP);
    EXPECT_EQ(saved.worn({hero, IT_EQUIPMENT, 0}), nullptr);
}

TEST_F(BagTest, TheHelperRefreshesTheBagBehindIt) {
    sword(1);
    bag.ShowPopup();
    bag.MustClickInvenCard(0);
    // This opens the helper as a third popup; pressing its button must update the bag, which has
    // been open all the time.
    more.OnClickActionButton(IPBT_BEST_TIER_EQUIP);
    ASSERT_TRUE(pressControl("UIEquipmentHelperPopup", "AutoEquipButton"));
    EXPECT_TRUE(bag.node().first<UIOwnedItemList>()->cards()[0]->node().find("UIItemCard/EquippedPanel")->isShown());
}

TEST_F(BagTest, TheRerollOpensOnTheCostumeThatWasTouched) {
    give(data.GetItemData(300000));
    const auto& coat = *give(data.GetItemData(300003));
    // Given second, so a popup that simply opened on the first costume would fail here.
    more.ShowPopup(coat, true);
    more.OnClickActionButton(IPBT_CONSTUME_EMPOWERMENT);
    EXPECT_EQ(popup("UICostumeStatusResetPopup")
                  .node()
                  .first<UIItemInformationCard>()
                  ->node()
                  .first<UIItemCard>()
                  ->m_itemData->id,
              coat.id);
}

TEST_F(BagTest, TheDropDownsFilterSurvivesARefresh) {
    sword(1);
    const int shield = give(data.tierItems(IT_EQUIPMENT, 1, 1).front())->id;
    bag.ShowPopup();
    bag.DropdownValueChanged(2);
    // A refresh builds the list again and must keep the chosen kind, or the sword would come back.
    bag.RefrashItemList();
    EXPECT_EQ(shownIds(), std::vector{shield});
}

TEST_F(BagTest, AKindWithoutAPageOpensTheFirst) {
    const int id = sword(1).id;
    // The bag has no page for this kind, so it falls back to the first page, where the sword is.
    bag.ShowPopup(IT_FAIRY_RESEARCH);
    EXPECT_EQ(shownIds(), std::vector{id});
}

TEST_F(BagTest, OpeningAnItemUsesItUp) {
    const BagItemData& coins = data.serializableBagItemData.datas.front();
    const ItemDataBase& inside = *data.GetItemData(coins.target_item_id);
    // Goods are counted in the goods data and other items in their own record, so the test works
    // whichever of the two the table puts inside.
    auto amount = [&] {
        auto* goods = dynamic_cast<const GoodsItemData*>(&inside);
        return goods ? saved.m_UserGoodsData.GetGoods(goods->goods_type)
                     : items.GetUserDetailItemData(inside.id)->count;
    };
    // One is given beforehand so that a record exists when the amount is first read.
    give(&inside);
    const double before = amount();
    // Opens 3 of 5, which leaves 2 and yields three times the amount of a single one.
    openItems(*give(&coins, 5), 3);
    EXPECT_EQ(items.GetUserDetailItemData(coins.id)->count, 2);
    EXPECT_EQ(amount(), before + 3 * coins.target_item_amount);
    EXPECT_TRUE(popup("UIDisplayReceivedItemPopup").isOpen());

    const AncientSummonsScrollItem& scroll = data.serializableAncientSummonsScrollItem.datas.front();
    auto& owned = *give(&scroll, 3);
    // The bag showed a limit of 150 for equipment. With 148 pieces of the kind the scroll summons,
    // the room left is too small and the scroll must stay closed.
    items.AddItem(data.tierItems(scroll.summon_item_type, 0, 1).front(), 148);
    EXPECT_FALSE(canOpen(owned));
}

/*
 * Decides what an owned item's "use" action does and carries it out. useOf first looks the item up
 * in a table of screens, then tests for the rapid battle scroll, and finally asks canOpen whether
 * the item holds something. The result is a deferred action, and a null one means there is nothing
 * to do now. Opening runs through a count popup into openItems, which works out the contents,
 * spends the stack, adds the contents and redraws the bag. Actions keep ids or strings rather than
 * records, since a record may be gone by the time they run.
 */
#include "items/bag/item_uses.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "engine/base/random.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_calculator_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"

namespace {

/// Where a thing is spent, once its main quest is cleared.
struct Way {
    int item;
    const char *quest, *place;
};
// A place is a popup name, optionally followed by a space and a page. An empty quest means the way
// is open from the start.
const Way ways[] = {
    {itemId::magicStonePiece, "Legendary Magic Stone", "UIAlchemyPopup 0"},
    {itemId::raidTicket, "Monster Appears", "UIDungeonSelectPopup"},
    {itemId::labyrinthTicket, "Monster Appears", "UIDungeonSelectPopup"},
    {itemId::cardPiece, "Demon King Cards and Alchemy", "UIAlchemyPopup 1"},
    {itemId::brewingTicket, "postion store", "UIPotionStorePopup"},
    {itemId::dart, "lucky dart", "UILuckyStorePopup"},
    {itemId::rouletteTicket, "lucky roulette", "UILuckyStorePopup"},
    {itemId::slotMachineTicket, "Lucky Store", "UILuckyStorePopup"},
    {itemId::furnaceFuel, "visit to the blacksmith", "UIBlacksmithPopup"},
    {itemId::equipmentDraw, "", "UIItemBoxStorePopup"},
    {itemId::fairyGearDraw, "fairy equipment", "UIItemBoxStorePopup 2"},
    {itemId::caravanPartDraw, "town occupation", "UIItemBoxStorePopup 3"},
    {itemId::magicStoneDraw, "Legendary Magic Stone", "UIItemBoxStorePopup 4"},
    {itemId::essenceDraw, "fairy equipment", "UIItemBoxStorePopup 5"},
    {itemId::breakthroughDraw, "party transcendence", "UIItemBoxStorePopup 6"},
};

const DataManager& data() { return *game().DataManager(); }
bool isCleared(const std::string& quest) {
    return quest.empty() || game().QuestManager()->CheckClearedMainQuest(quest);
}

/// Opens a screen over the bag, which afterwards shows what is left.
std::function<void()> visit(std::string place) {
    // goTo gets the full text, but find needs the bare popup name: "UIAlchemyPopup 1" is cut to
    // "UIAlchemyPopup", and a place without a space stays whole. The popup is looked up after goTo
    // has opened it.
    return [place] {
        goTo(place);
        game().UIManager()->find(place.substr(0, place.find(' ')))->m_OnClose.add(refreshBag);
    };
}

/// What is in so many of them; nothing for what cannot be opened.
std::vector<DropItemData> contentsOf(const ItemDataBase& item, int count) {
    if (auto* bag = dynamic_cast<const BagItemData*>(&item)) {
        const ItemDataBase* target = data().GetItemData(bag->target_item_id);
        if (!target) return {};
        // Fixed contents simply scale: 3 bags of 100 give one entry of 300.
        return {{target, double(count) * bag->target_item_amount}};
    }
    if (auto* bag = dynamic_cast<const GodsBagItem*>(&item)) {
        const ItemDataBase* target = data().GetItemData(bag->target_item_id);
        double amount = 0;
        // Each bag rolls separately and the fraction is dropped once, from the sum: rolls of 1.6
        // and 1.7 make 3.3 and give 3, where truncating each would give 2.
        for (int i = 0; i < count; i++)
            amount += engine::dice().between(float(bag->target_random_item_amount_min),
                                             float(bag->target_random_item_amount_max));
        if (!target) return {};
        return {{target, std::trunc(amount)}};
    }
    std::vector<DropItemData> summoned;
    // Each scroll draws its own tier and then an item of that tier, so equal items may appear as
    // separate entries. A draw without an item adds nothing.
    if (auto* scroll = dynamic_cast<const AncientSummonsScrollItem*>(&item))
        for (int i = 0; i < count; i++)
            if (auto* one = data().randomTierItem(
                    scroll->summon_item_type,
                    data().GetAncientSummonsScrollTier(scroll->ancient_summons_scroll_rating_type)))
                summoned.push_back({one, 1});
    return summoned;
}

}  // namespace

bool canOpen(const UserDetailItemData& owned) {
    const ItemDataBase* item = data().GetItemData(owned.id);
    // For a scroll, room is checked for the whole owned stack, not for the number chosen later. An
    // unknown id leaves item null, so all three casts fail and the answer is false.
    if (auto* scroll = dynamic_cast<const AncientSummonsScrollItem*>(item))
        return game().ItemManager()->CheckAddableItemInInvetory(scroll->summon_item_type, owned.count);
    if (auto* bag = dynamic_cast<const BagItemData*>(item))
        return data().GetItemData(bag->target_item_id) && isCleared(bag->unlock_main_quest_keyword);
    auto* bag = dynamic_cast<const GodsBagItem*>(item);
    return bag && data().GetItemData(bag->target_item_id);
}

void openItems(const UserDetailItemData& owned, int count) {
    ItemManager& items = *game().ItemManager();
    const ItemDataBase* item = data().GetItemData(owned.id);
    // The contents are settled before anything is spent, so an item that yields nothing is kept.
    // After UseItem, `owned` is not read again, as its record may have been removed.
    count = std::min(count, owned.count);
    if (!item || count < 1) return;
    const auto contents = contentsOf(*item, count);
    if (contents.empty()) return;
    items.UseItem(&owned, count);
    // What went to the mailbox is told by a message, not shown as received.
    if (const auto stored = items.AddItem(contents); !stored.empty())
        game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem(ownText("아이템 획득"), stored);
    refreshBag();
}

std::function<void()> useOf(const UserDetailItemData& owned) {
    for (const Way& way : ways)
        if (way.item == owned.id) {
            // A listed item whose quest is still open ends here and does not fall through to the
            // opening code below.
            if (!isCleared(way.quest)) return nullptr;
            return visit(way.place);
        }
    if (dynamic_cast<const RapidBattleScrollItemData*>(data().GetItemData(owned.id))) {
        if (!isCleared("rapid battle")) return nullptr;
        return visit("UIRapidBattlePopup");
    }
    if (!canOpen(owned)) return nullptr;
    return [id = owned.id] {
        // The stack is looked up when the button is pressed and again when the count is confirmed,
        // because it may have changed in between.
        const auto* bag = game().ItemManager()->GetUserDetailItemData(id);
        if (!bag) return;
        game().SubPopupPanel()->m_UICalculatorPopup->ShowPopup(bag->count, [id](int count) {
            if (const auto* mine = game().ItemManager()->GetUserDetailItemData(id)) openItems(*mine, count);
        });
    };
}

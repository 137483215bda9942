// Wearing the best, and opening boxes and bags.
#include "bot/items.h"
#include "bot/rules.h"
#include "core/game_manager.h"
#include "items/bag/item_sections.h"
#include "items/bag/item_uses.h"
#include "items/bag/ui_inven_item_card.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/stack/ui_manager.h"

using engine::Node;

namespace bot {

// Puts on what the game suggests and uses up the boxes and bags among the owned items. A step for
// an item keeps only its id and subid and looks up the item and its card when the control is
// wanted; either may be missing by then, which gives nullptr. openItem places such a step behind
// the bag's menu, and the box rule adds the touches that use the item.
Step touchOwned(const std::string& screen, const UserDetailItemData& item) {
    return touch(screen + " item " + std::to_string(item.id), [screen, id = item.id, subid = item.subid]() -> Node* {
        const auto* owned =
            game().UserManager()->m_UserItemData.GetUserDetailItemData(game().ItemManager()->GetItemData(id), subid);
        UIInvenItemCard* card =
            owned ? game().UIManager()->find(screen)->node().first<UIOwnedItemList>()->cardOf(*owned) : nullptr;
        return card ? &card->node() : nullptr;
    });
}

Errand openItem(const UserDetailItemData& item) {
    // The section's offset in the array of all sections serves as the menu position: the third
    // section gives 2. Both orders must agree.
    const int page = int(ItemSection::of(item.itemType) - ItemSection::all().data());
    return {menu("InventoryButton"), touch("UIInventoryPopup", "MenuPanel", page),
            touchOwned("UIInventoryPopup", item)};
}

namespace {

const Rule wear{"wear the best", []() -> Errand {
                    if (game().ItemManager()->GetAutoEquipItemList().empty()) return {};
                    const Step equip = touch("UIEquipmentHelperPopup", "Content/AutoEquipButton");
                    // Both ways lead to the same helper popup. The direct button is preferred once
                    // its quest is cleared; before that the detour through the store is taken.
                    if (cleared("Adventurer's Advancement")) return {menu("AutoEquipButton/Content"), equip};
                    if (!cleared("equipment draw")) return {};
                    return {menu("PickButton"), touch("UIItemBoxStorePopup", "AutoEquip/Content"), equip};
                }};

const Rule openBoxes{"open boxes",
                     []() -> Errand {
                         for (const auto& owned : game().UserManager()->m_UserItemData.etcItemList) {
                             if (owned.count < 1 || !canOpen(owned)) continue;
                             Errand errand = openItem(owned);
                             // The number key is then touched once per digit of the count: 250
                             // shrinks to 25, 2 and 0, which makes three touches. Counts below 1
                             // were skipped, so there is at least one.
                             errand.push_back(touch("UIItemInformationPopup", "UseButton"));
                             // The calculator stops at what is owned.
                             for (int digits = owned.count; digits > 0; digits /= 10)
                                 errand.push_back(touch("UICalculatorPopup", "NumBtns", 8));
                             errand.push_back(touch("UICalculatorPopup", "ActionBtns", 1));
                             return errand;
                         }
                         return {};
                     },
                     30};

}  // namespace
}  // namespace bot

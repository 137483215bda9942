// Steps that lead through the screens.
#include "core/game_manager.h"
#include "engine/widgets/button.h"
#include "engine/widgets/scroll.h"
#include "items/bag/ui_inven_item_card.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/item_manager.h"
#include "quests/main_quest_result_panel.h"
#include "save/user_manager.h"
#include "story/production/ui_main_quest_production_popup.h"
#include "story/production/vocabulary.h"
#include "ui/navigation.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"
#include "ui/widgets/ui_equippable_item_slot.h"

using namespace engine;
using Scene = UIMainQuestProductionPopup;

namespace script {

static constexpr const char* hub = "UICharacterTotalPopup";

/// The tabs of a screen may each have a control of that name.
static Node* visibleBelow(const Node* node, const char* path) {
    // A hidden node ends the search for its whole branch, so a control on a closed tab is not
    // found even if it is itself switched on.
    if (!node || !node->isVisible()) return nullptr;
    if (Node* found = node->find(path); found && found->isVisible()) return found;
    // Reached also when the path exists here but is hidden; a visible one may still lie deeper.
    // The first in depth order wins.
    for (const Node* child : node->children())
        if (Node* found = visibleBelow(child, path)) return found;
    return nullptr;
}

Control control(const char* screen, const char* path) {
    // The lambda keeps the pointers, not the text, so both strings must outlive the step; literals
    // do.
    return {std::string(screen) + " " + path, [=] { return visibleBelow(findControl(screen, ""), path); }};
}

Control control(const char* screen, const char* list, int child) {
    return {std::string(screen) + " " + list + " " + std::to_string(child), [=]() -> Node* {
                const Node* parent = visibleBelow(findControl(screen, ""), list);
                // `child` counts from 0 and includes hidden children: in a list of 4, 3 gives the
                // last and 4 gives nullptr. Only the list itself has to be visible.
                return parent && child < std::ssize(parent->children()) ? parent->children()[size_t(child)] : nullptr;
            }};
}

Control menu(const char* button) { return control("MainUIManager", button); }

Test isShown(Control target) {
    return [target] { return target.find() != nullptr; };
}

Step press(Control target, Action instead) {
    // With `instead` given, the touch runs that action and the control's own press is left out.
    return {[=](Scene& scene) { return scene.press(target, instead); }};
}

Step show(const char* place) {
    return call([place] { goTo(place); });
}

Step close(const char* screen) {
    return call([screen] {
        // A popup that is already closed is left alone, but the name must belong to an existing
        // one, as the result of find is used unchecked.
        if (UIPopupBase* popup = game().UIManager()->find(screen); popup->isOpen()) popup->ClosePopup();
    });
}

Step closeScreens() {
    return call([] { game().UIManager()->CloseAllPopup(); });
}

Step refreshOnResult(const char* screen) {
    return call([screen] {
        // The step only subscribes. Setup runs later, when the result panel shows, and only if the
        // screen is open at that moment.
        MainQuestResultPanel::one().OnShowPanel.add([screen] {
            if (UIPopupBase* popup = game().UIManager()->find(screen); popup->isOpen()) popup->Setup();
        });
    });
}

Step leave(const char* screen) { return press(control(screen, "PrevButton")); }

// --- the hub and the town ---

Step openHub(int character) {
    // The arrow points at the menu button, but the touch opens the hub directly on the wanted
    // character.
    return press(menu("CharacterButton"), [character] { game().UIManager()->find(hub)->ShowPage(character, 0); });
}

Step hubCharacter(int character) {
    return press(control(hub, "CharacterSelectMenu", character),
                 [character] { game().UIManager()->find(hub)->ShowPage(character, 0); });
}

Step hubTab(int tab) { return press(control(hub, "Menu", tab)); }

Step enterTown() {
    return when([] { return game().m_GameType != EGAME_TYPE::GT_TOWN; }, {press(menu("TownButton"))});
}

Step enterHouse(const char* popup) {
    return together({enterTown(), unlockContents(), press(control("TownManager", popup))});
}

Step lookAtHouse(const char* popup) {
    return {[house = control("TownManager", popup)](Scene&) -> Routine {
        co_await seconds(0.3f);  // the town may have been entered just now
        // A house that is not found is passed over without a word; one that is found must lie
        // inside a Scroll.
        if (const Node* found = house.find()) found->above<Scroll>()->show(*found);
    }};
}

// --- putting an item on ---

static const UserDetailItemData* owned(int item) { return game().ItemManager()->GetUserDetailItemData(item); }

// The item must be owned, since the entry is dereferenced unchecked.
static SlotAddress placeOf(int item) { return ItemManager::placeOf(*owned(item)); }

Test canPutOn(int item) {
    // The order counts: placeOf may run only once `owned` has proved that there is an entry.
    return [item] { return owned(item) && game().UserManager()->best(placeOf(item)); };
}

Step pressSlotOf(int item) {
    auto slotOfItem = [item]() -> Node* {
        for (auto* slot : findControl(hub, "CharacterInfo/EquippedItems")->all<UIEquippableItemSlot>())
            if (slot->node().isVisible() && slot->place().kind == placeOf(item).kind &&
                slot->place().slot == placeOf(item).slot)
                return &slot->node();
        return nullptr;
    };
    // A touch on a slot that is filled would open the worn item, not the bag.
    return press({"the slot of item " + std::to_string(item), slotOfItem},
                 [item] { game().SubPopupPanel()->m_UIInventoryPopup->ShowEquippedItem(placeOf(item)); });
}

Step pressCardOf(int item) {
    return press({"the card for the slot of item " + std::to_string(item), [item]() -> Node* {
                      // The card belongs to the best item for that place, which need not be `item`
                      // itself. Needs canPutOn to hold, because the result of `best` is
                      // dereferenced.
                      auto* list = game().SubPopupPanel()->m_UIInventoryPopup->node().first<UIOwnedItemList>();
                      UIInvenItemCard* card = list->cardOf(*game().UserManager()->best(placeOf(item)));
                      return card ? &card->node() : nullptr;
                  }});
}

Step pressEquip() {
    const Control button = control("UIItemInformationPopup", "EquipButton");
    // Without the test, press would wait in vain for a hidden button and then complain.
    return when(isShown(button), {press(button)}, {close("UIItemInformationPopup")});  // it may be worn already
}

}  // namespace script

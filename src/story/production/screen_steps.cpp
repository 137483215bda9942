// Steps that lead through the screens.
#include "core/game_manager.h"
#include "engine/widgets/button.h"
#include "items/bag/ui_inven_item_card.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/item_manager.h"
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
    if (!node || !node->isVisible()) return nullptr;
    if (Node* found = node->find(path); found && found->isVisible()) return found;
    for (const Node* child : node->children())
        if (Node* found = visibleBelow(child, path)) return found;
    return nullptr;
}

Control control(const char* screen, const char* path) {
    return {std::string(screen) + " " + path, [=] { return visibleBelow(findControl(screen, ""), path); }};
}

Control control(const char* screen, const char* list, int child) {
    return {std::string(screen) + " " + list + " " + std::to_string(child), [=]() -> Node* {
                const Node* parent = visibleBelow(findControl(screen, ""), list);
                return parent && child < std::ssize(parent->children()) ? parent->children()[size_t(child)] : nullptr;
            }};
}

Control menu(const char* button) { return control("MainUIManager", button); }

Test isShown(Control target) {
    return [target] { return target.find() != nullptr; };
}

Step press(Control target, Action instead) {
    return {[=](Scene& scene) { return scene.press(target, instead); }};
}

Step show(const char* place) {
    return call([place] { goTo(place); });
}

Step close(const char* screen) {
    return call([screen] {
        if (UIPopupBase* popup = game().UIManager()->find(screen); popup->isOpen()) popup->ClosePopup();
    });
}

Step closeScreens() {
    return call([] { game().UIManager()->CloseAllPopup(); });
}

Step leave(const char* screen) { return press(control(screen, "PrevButton")); }

// --- the hub and the town ---

Step openHub(int character) {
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

Step enterHouse(const char* popup) { return together({enterTown(), press(control("TownManager", popup))}); }

// --- putting an item on ---

static const UserDetailItemData* owned(int item) { return game().ItemManager()->GetUserDetailItemData(item); }

Test canPutOn(int item) {
    return [item] { return owned(item) && !game().UserManager()->worn(ItemManager::placeOf(*owned(item))); };
}

Step pressSlotOf(int item) {
    return press({"the slot of item " + std::to_string(item), [item]() -> Node* {
                      const SlotAddress place = ItemManager::placeOf(*owned(item));
                      for (auto* slot : findControl(hub, "CharacterInfo/EquippedItems")->all<UIEquippableItemSlot>())
                          if (slot->node().isVisible() && slot->place().kind == place.kind &&
                              slot->place().slot == place.slot)
                              return &slot->node();
                      return nullptr;
                  }});
}

Step pressCardOf(int item) {
    return press({"the card of item " + std::to_string(item), [item]() -> Node* {
                      auto* list = game().SubPopupPanel()->m_UIInventoryPopup->node().first<UIOwnedItemList>();
                      UIInvenItemCard* card = list->cardOf(*owned(item));
                      return card ? &card->node() : nullptr;
                  }});
}

Step pressEquip() { return press(control("UIItemInformationPopup", "EquipButton")); }

}  // namespace script

#include "ui/navigation.h"

#include <sstream>

#include "core/game_manager.h"
#include "engine/widgets/button.h"
#include "engine/widgets/toggle.h"
#include "ui/feature_calls.h"
#include "ui/stack/ui_manager.h"

using namespace engine;

bool goTo(const std::string& place) {
    std::istringstream words(place);
    std::string name;
    words >> name;
    if (name == "town" || name == "road") {
        if (!game().SubPopupPanel()) return false;  // not in the battle scene
        BattleExits::get().MoveInGameToTown(name == "town");
        return true;
    }
    UIPopupBase* popup = game().UIManager()->find(name);
    int page = 0, tab = 0;
    if (!popup) return false;
    if (words >> page) popup->ShowPage(page, words >> tab ? tab : 0);
    else popup->ShowPopup();
    return true;
}

static Node* below(Node& node, const std::string& control) {
    if (Node* found = node.find(control)) return found;
    for (Node* child : node.children())
        if (Node* found = below(*child, control)) return found;
    return nullptr;
}

Node* findControl(const std::string& screen, const std::string& control) {
    if (UIPopupBase* popup = game().UIManager()->find(screen)) return below(popup->node(), control);
    Node* root = below(scenes().active(), screen);
    return root ? below(*root, control) : nullptr;
}

bool pressControl(const std::string& screen, const std::string& control) {
    Node* node = findControl(screen, control);
    auto* widget = node ? node->get<Touchable>() : nullptr;
    if (!widget || !widget->isActive() || !widget->usable) return false;
    if (auto* button = dynamic_cast<Button*>(widget)) button->press();
    else if (auto* toggle = dynamic_cast<Toggle*>(widget)) toggle->press();
    else return false;
    return true;
}

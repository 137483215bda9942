/*
 * Turns names from data into actions on the interface: opening a place, finding a control,
 * pressing it. goTo reads a short command of words. pressControl builds on findControl, which
 * searches a popup if one has the given name and otherwise a node of the active scene.
 */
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
        // True means only that the request was passed on; the way into the town can still be
        // refused.
        BattleExits::get().MoveInGameToTown(name == "town");
        return true;
    }
    UIPopupBase* popup = game().UIManager()->find(name);
    int page = 0, tab = 0;
    if (!popup) return false;
    // "UICharacterTotalPopup 0 2" opens page 0 with tab 2, and without the last number the tab is
    // 0. If no number follows the name, the popup opens in its plain way.
    if (words >> page) popup->ShowPage(page, words >> tab ? tab : 0);
    else popup->ShowPopup();
    return true;
}

/// Depth first. Only the path's first name is compared on the way down, for a screen has thousands of nodes.
static Node* below(Node& node, std::string_view first, std::string_view path) {
    for (const Node* child : node.children())
        if (child->name == first) {
            if (Node* found = node.find(path)) return found;
            // One try per level is enough: find starts from `node`, so a second child of the same
            // name would only repeat the same search.
            break;
        }
    for (Node* child : node.children())
        if (Node* found = below(*child, first, path)) return found;
    return nullptr;
}

static Node* below(Node& node, std::string_view path) {
    // An empty path means the node itself. For "Desc/DescText" the first name is "Desc"; without a
    // slash it is the whole path.
    return path.empty() ? &node : below(node, path.substr(0, path.find('/')), path);
}

Node* findControl(const std::string& screen, const std::string& control) {
    if (UIPopupBase* popup = game().UIManager()->find(screen)) return below(popup->node(), control);
    // Cached: looking for a screen walks the whole scene.
    static std::map<std::pair<std::string, std::string>, Part<Node>> roots;
    // A reference, so that the search below also fills the cache. The scene's name is part of the
    // key, because two scenes may have a screen of the same name.
    Part<Node>& root = roots[{scenes().activeName(), screen}];
    // A new entry is empty and leads to a search, as does one whose node now bears another name. A
    // failed search is repeated at the next call.
    if (!root || root->name != screen) root = below(scenes().active(), screen);
    return root ? below(*root, control) : nullptr;
}

bool pressControl(const std::string& screen, const std::string& control) {
    Node* node = findControl(screen, control);
    auto* widget = node ? node->get<Touchable>() : nullptr;
    // An inactive or unusable control is refused before press, so a caller cannot do what the
    // player could not.
    if (!widget || !widget->isActive() || !widget->usable) return false;
    if (auto* button = dynamic_cast<Button*>(widget)) button->press();
    else if (auto* toggle = dynamic_cast<Toggle*>(widget)) toggle->press();
    else return false;
    return true;
}

#include "ui/stack/popup_place.h"

#include "engine/platform/files.h"
#include "engine/scene/build.h"
#include "ui/stack/ui_coming_popup.h"

using namespace engine;

static bool hasScreen(const std::string& type) {
    static const std::vector<std::string> files = listAssets("scenes/popups", ".xml");
    return std::find(files.begin(), files.end(), type) != files.end();
}

Component* makePopup(const PopupRow& row, Node& layer) {
    Node& shelf = layer.addChild("being built");
    shelf.hide();
    const std::string file = hasScreen(row.type) ? row.type : "UIComingPopup";
    Node* node = buildFile("popups/" + file, shelf);
    if (!node) return nullptr;
    node->name = row.object;
    node->hide();
    node->moveTo(layer);
    shelf.destroy();

    auto* popup = node->first<UIPopupBase>();
    if (!popup) return node->components().empty() ? nullptr : node->components().front().get();
    popup->m_PopupType = row.group;
    if (auto* coming = dynamic_cast<UIComingPopup*>(popup)) coming->standFor(row.type, row.title);
    return popup;
}

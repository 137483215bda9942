#include "ui/stack/popup_place.h"

#include "engine/platform/files.h"
#include "engine/scene/build.h"

using namespace engine;

/// A popup's scene file has the name of its class and lies in the folder of its feature.
static std::string sceneOf(const std::string& type) {
    static const std::vector<std::string> files = listAssets("scenes", ".xml");
    for (const std::string& file : files)
        if (file.ends_with('/' + type)) return file;
    return type;  // reported as missing when it is loaded
}

Component* makePopup(const PopupRow& row, Node& layer) {
    // Below a hidden node: no hook runs before the popup itself is hidden.
    Node& hidden = layer.addChild("being built");
    hidden.hide();
    Node* node = buildFile(sceneOf(row.type), hidden);
    if (!node) return nullptr;
    node->name = row.object;
    node->hide();
    node->moveTo(layer);
    hidden.destroy();

    auto* popup = node->first<UIPopupBase>();
    if (!popup) return node->components().empty() ? nullptr : node->components().front().get();
    popup->m_PopupType = row.group;
    return popup;
}

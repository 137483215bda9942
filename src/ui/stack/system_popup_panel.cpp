/*
 * Builds every popup of SYSTEM_POPUPS in one go when the panel is created, each directly under the
 * panel's node.
 */
#include "ui/stack/system_popup_panel.h"

#include "core/game_manager.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(SystemPopupPanel);
MANAGER(SystemPopupPanel, "System Canvas/SystemPopupPanel");

void SystemPopupPanel::onCreated() {
#define POPUP(type, group, ...) m_##type = makePopup({#type, EPOPUP_TYPE::group, __VA_ARGS__}, node());
    SYSTEM_POPUPS(POPUP)
#undef POPUP
}

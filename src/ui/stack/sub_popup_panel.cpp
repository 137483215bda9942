/*
 * Builds the popups of IN_GAME_POPUPS one per step, each in one of two layers, and prepares those
 * under the stacked layer once the whole list exists.
 */
#include "ui/stack/sub_popup_panel.h"

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(SubPopupPanel);
MANAGER(SubPopupPanel, "Sub Canvas/SubPopupPanel");

void SubPopupPanel::parts(Binder& b) {
    b("CurrentOpen", m_CurrentOpenOpenPopupTR);
    b("AlwaysOpen", m_AlwaysOpenPopupTR);
}

bool SubPopupPanel::buildStep() {
    auto make = [this](const PopupRow& row) {
        const bool always = row.group == EPOPUP_TYPE::ALWAYS_OPEN_POPUP;
        return makePopup(row, always ? *m_AlwaysOpenPopupTR : *m_CurrentOpenOpenPopupTR);
    };
    // Each entry expands to one test, so a call builds only the entry whose position equals
    // built_: at 2, the third.
    int index = 0;
#define POPUP(type, group, ...) \
    if (index++ == built_) m_##type = make({#type, EPOPUP_TYPE::group, __VA_ARGS__});
    IN_GAME_POPUPS(POPUP)
#undef POPUP
    return built_++ < index;
}

void SubPopupPanel::onCreated() {
    // Builds whatever earlier steps left over, since built_ keeps the position between calls.
    while (buildStep()) {
    }
    // Now that they can find each other.
    for (auto* popup : std::vector(UIPopupBase::all()))
        for (const Node* at = &popup->node(); at; at = at->parent())
            if (at == m_CurrentOpenOpenPopupTR) popup->prepare();
}

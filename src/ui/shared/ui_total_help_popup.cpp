#include "ui/shared/ui_total_help_popup.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(UITotalHelpPopup);

void UITotalHelpPopup::parts(Binder& b) { b("Contents", m_ManagedPanelList); }

void UITotalHelpPopup::Init() {
    node().find("TouchPanel")->get<Button>()->clicked.add(this, [this] { ClosePopup(); });
    auto& move = *node().find("Contents/CharacterTranscendenceJobInformationPanel/InfoPanel/MoveButton")->get<Button>();
    move.clicked.add(this, [this] {
        goTo("UIAlchemyPopup 1");
        ClosePopup();
    });
}

void UITotalHelpPopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    for (Node* panel : m_ManagedPanelList->children()) panel->hide();
}

void UITotalHelpPopup::OpenPanel(int idx) {
    ShowPopup();
    auto& panels = m_ManagedPanelList->children();
    if (idx >= 0 && idx < int(panels.size())) panels[size_t(idx)]->show();
}

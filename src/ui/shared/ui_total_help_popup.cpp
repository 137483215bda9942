/*
 * Shows one help panel out of the children of Contents. OpenPanel goes through ShowPopup, which
 * hides all panels, and then shows the one asked for, so nothing of an earlier subject remains.
 * ShowPopup alone therefore opens the window with no panel.
 */
#include "ui/shared/ui_total_help_popup.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(UITotalHelpPopup);

void UITotalHelpPopup::parts(Binder& b) {
    b("Contents", m_ManagedPanelList);
    b("TouchPanel", touchPanel_);
    b("CloseButton", closeButton_);
    b("Contents/CharacterTranscendenceJobInformationPanel/InfoPanel/MoveButton", moveButton_);
}

void UITotalHelpPopup::Init() {
    for (Button* button : {touchPanel_.get(), closeButton_.get()}) button->clicked.add(this, [this] { ClosePopup(); });
    moveButton_->clicked.add(this, [this] { OnClickMoveAlchmeyButton(); });
}

void UITotalHelpPopup::OnClickMoveAlchmeyButton() {
    goTo("UIAlchemyPopup 1");
    ClosePopup();
}

void UITotalHelpPopup::ShowPopup() {
    UIPopupBase::ShowPopup();
    ReleasePanels();
}

void UITotalHelpPopup::ReleasePanels() {
    for (Node* panel : m_ManagedPanelList->children()) panel->hide();
}

void UITotalHelpPopup::OpenPanel(int idx) {
    ShowPopup();
    auto& panels = m_ManagedPanelList->children();
    // An index outside the list, such as -1, or 5 with five panels, leaves the window open without
    // a panel.
    if (idx >= 0 && idx < int(panels.size())) panels[size_t(idx)]->show();
}

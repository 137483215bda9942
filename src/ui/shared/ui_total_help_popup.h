/*
 * Declares the help window, in which each subject has a named method that passes a fixed index to
 * OpenPanel.
 */
#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
}

/// Explains how something is earned: one window with a panel for each subject.
class UITotalHelpPopup : public UIPopupBase {
  public:
    void ShowPopup() override;
    void OpenPanel(int idx);
    void ReleasePanels();
    void OnClickMoveAlchmeyButton();

    // The numbers are positions among the children of Contents, so adding, removing or moving a
    // panel in the scene means changing them here too.
    void ShowCharacterSkillPointInformationPanel() { OpenPanel(0); }
    void ShowTradeLevelInformationPanel() { OpenPanel(1); }
    void ShowFairyResearchInformationPanel() { OpenPanel(2); }
    void ShowFairySkillPointInformationPanel() { OpenPanel(3); }
    void ShowCharacterTranscendenceJobInformationPanel() { OpenPanel(4); }

    void Init() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_ManagedPanelList;
    engine::Part<engine::Button> touchPanel_, closeButton_, moveButton_;
};

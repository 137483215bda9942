#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Toggle;
class ToggleGroup;
}  // namespace engine
class UIPopupTopUI;

/// The quest screen, with three tabs: main quests, daily quests and achievements. It opens on the last tab.
class UIQuestPopup : public UIPopupBase {
  public:
    using UIPopupBase::ShowPopup;
    void ShowPopup(int idx) { ShowPage(idx, 0); }
    void OnClickTabButton(int idx) { ShowPage(idx, 0); }
    void ShowPage(int page, int tab) override;
    void OnClickCloseButton() { ClosePopup(); }

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupInnerPanel(int tab);
    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::ToggleGroup> tabs_;
    std::vector<engine::Part<engine::Toggle>> m_TabButtons;
    std::vector<engine::Part<engine::Node>> panels_;
    int m_iTabIdx = 0;
};

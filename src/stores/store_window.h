#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
}
class UIMenuButton;

/// A store in a window over the road (`stores/Window`), with tabs at its side.
class StoreWindow : public UIPopupBase {
  public:
    void OnClickCloseButton();

    void Init() override;
    void parts(engine::Binder& b) override;

  protected:
    virtual void OnClickTabButton(int tab) = 0;
    void markTab(int tab);

    std::vector<engine::Part<UIMenuButton>> m_TabButtons;

  private:
    engine::Part<engine::Button> m_TouchPanel, m_CloseButton;
};

#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Text;
}

/// A blocking loading spinner. The back key does nothing until it closes.
class UISystemLoadingPopup : public UIPopupBase {
  public:
    void Init() override;
    void ShowPopup() override;
    void ClosePopup() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Routine countDots();
    engine::Part<engine::Text> m_LoadingText;
    engine::Running counting_;
};

#pragma once
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Text;
class Button;
}  // namespace engine

/// Keeps the place of a popup that has no screen yet: a frame with its title and a way back.
class UIComingPopup : public UIPopupBase {
  public:
    void standFor(std::string type, const std::string& title);
    std::string className() const override { return type_; }

    void Init() override;
    void Setup() override;
    void parts(engine::Binder& b) override;

  private:
    std::string type_, title_;
    engine::Part<engine::Text> m_titleText;
    engine::Part<engine::Button> m_CloseButton;
};

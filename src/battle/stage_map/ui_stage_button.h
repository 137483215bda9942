#pragma once
#include "ui/widgets/content_lock.h"

namespace engine {
class Button;
class Image;
}  // namespace engine
class UIButtonAlertCtrl;

/// Challenges the stage's boss. It lights up once enough monsters are killed.
class UIStageButton : public UIContentButtonWithMainQuest {
  public:
    void Setup();
    void OnClickButton();

    void parts(engine::Binder& b) override;
    void onCreated() override;
    void onEnabled() override { Setup(); }
    void onStarted() override;

  private:
    engine::Part<engine::Button> m_ContentButton;
    engine::Part<engine::Image> m_BossImage;
    engine::Part<engine::Node> m_FireEffectTR;
    engine::Part<UIButtonAlertCtrl> m_ButtonAlertCtrl;
};

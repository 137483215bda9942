#pragma once
#include "ui/widgets/content_lock.h"

namespace engine {
class Image;
}
class UIButtonAlertCtrl;

/// Calls the boss. It burns once he can be challenged.
class UIStageButton : public UIButtonWithContent {
  public:
    void Setup();
    void OnClickButton();

    void onCreated() override;
    void onEnabled() override { Setup(); }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> m_BossImage;
    engine::Part<engine::Node> m_FireEffectTR;
    engine::Part<UIButtonAlertCtrl> m_ButtonAlertCtrl;
};

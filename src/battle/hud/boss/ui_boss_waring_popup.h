#pragma once
#include "data/enums.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// The warning curtain before a boss fight. The field is rebuilt behind it.
class UIBossWaringPopup : public engine::Component {
  public:
    /// `atBlack` runs while the field is covered, `atEnd` when it is visible again. Both run even if the curtain is
    /// hidden early.
    void ShowBossWarning(EGAME_TYPE to, std::function<void()> atBlack, std::function<void()> atEnd);

    void ReleaseBossWarning() { node().hide(); }
    void SetActiveImages(bool bActive);
    void SetImagesAlpha(float alpha) { node().opacity = alpha; }
    void SetCenterPanelTextColor(float alpha);

    void onDisabled() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_MainText, m_SubText;
    engine::OneShot<> OnFadeOutFinishedFunc, OnFadeInFinishedFunc;
    engine::Running fading_;
};

#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class PanZoom;
class UIAnchoredPositionCtrl;

/// The full-screen view of an illustration (`story/FullIllustration.xml`): drag, zoom between 0.4 and 2.5, hide the
/// bars, reset. Place and zoom are kept from one opening to the next.
class UIFullIllustrationPanel : public engine::Component {
  public:
    /// The screen's own header, which slides away with the bottom bar.
    void setTopBar(engine::Node& bar);
    void setBackground(const engine::Image& light);

    /// The illustration moves into this view until its owner takes it back.
    void ShowPanel(engine::Node& illustration);
    void ClosePanel();
    void HideUI();
    void ShowUI();
    void SetActiveUI(bool on);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<PanZoom> view_;
    engine::Part<engine::Node> m_TargetRect;
    engine::Part<engine::Image> light_;
    engine::Part<UIAnchoredPositionCtrl> m_TopUIRect, m_BottomPanel;
    engine::Part<engine::Button> m_HideUIButton, m_ReturnPositionButton;
    engine::Vec2 m_IllustDefaultPosition;
    bool m_bHideUI = false;
};

#pragma once
#include "ui/stack/ui_popup_base.h"
#include "ui/widgets/unfold.h"

namespace engine {
class Particles;
class Text;
}  // namespace engine

/// A banner with the name of a new main quest. A newer one takes its place.
class UINewQuestNoticeCard : public engine::Component {
  public:
    engine::OneShot<> OnEndFunc;

    void ShowNewMainQuestNotice(const std::string& strText, std::function<void()> endFunc);
    void HideNewMainQuestNotice();
    /// Stops the animation and drops its callback.
    void Release();

    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Part<engine::Node> m_FramePanel;
    engine::Part<engine::Text> m_MainQuestNameText;
    engine::Part<engine::Particles> m_LightParticle;
    Unfold unfold_;
    engine::Running showing_;
};

/// Holds the new-quest banner, above the battle and all open popups.
class UIQuestNoticePopup : public UIPopupBase {
  public:
    void ShowNewQuestNoticeCard(const std::string& name);
    void HideNewQuestNoticeCard();

    void Init() override { m_bCantClosePopup = true; }
    /// It is never put on the popup stack.
    void ShowPopup() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<UINewQuestNoticeCard> m_NewQuestNoticeCard;
};

#pragma once
#include "engine/tree/node.h"
#include "ui/widgets/ui_speechbubble.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UINarrationPopup;
struct Line;

/// The screen over a flashback: its title, the skip button, the speech bubbles and a fade for cuts.
class UIReminiscePopup : public engine::Component {
  public:
    using Callback = std::function<void()>;

    /// The title is the name of the main quest with that keyword.
    void Setup(const std::string& key);
    void SetActiveSkipButton(bool on);
    void SetActiveBlurImage(bool on) { m_BlurImage->show(on); }
    /// Covers the screen, holds, and clears it. A new fade replaces a running one and its callbacks.
    void FadeInOut(engine::Colour colour, float delay, Callback covered, Callback done);

    /// Typed, over a point of the world. It stays until the caller arms its auto-hide or releases it.
    UISpeechbubble& ShowSpeechBubble_Top(const std::string& text, engine::Vec2 world, Speech look,
                                         Callback typed = nullptr);
    void ShowSpeechBubble_Top_Special_Attack_NoAnim(const std::string& text, engine::Vec2 world, float duration,
                                                    Callback closed = nullptr);
    engine::Vec2 GetSpawnWorldPostionToViewPort(engine::Vec2 world) const;
    void ReleaseSpeechBubbles();

    /// A line in the flashback's own dialogue box, which lies below the skip button.
    void ShowNarrationPopup(const Line& line, Callback next = nullptr);
    void ReleaseNarraition();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    /// Reuses a hidden bubble, or creates one.
    UISpeechbubble& takeBubble();

    engine::Part<engine::Node> m_BlurImage, m_SpeechbubblePanelTR;
    engine::Part<engine::Text> m_TitleText;
    engine::Part<engine::Image> m_FadeInOutImage;
    engine::Part<engine::Button> m_SkipBtn;
    engine::Part<UINarrationPopup> m_UINarrationPopup;
    engine::Running fading_;
};

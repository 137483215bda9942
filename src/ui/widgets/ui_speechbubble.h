#pragma once
#include "engine/base/event.h"
#include "engine/draw/text_layout.h"
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
class UICaptionTextCtrl;

enum class Speech { White, Dark, Special };

/// The comic speech bubble, `<speech-bubble/>`: its text is typed or shown whole, and it stays until it is released or
/// hides itself after a time. It runs on frame time, so a skill cut-in does not hold it.
class UISpeechbubble : public engine::Component {
  public:
    using Callback = std::function<void()>;
    static constexpr float bodyAboveTip = 46;  ///< the body's border and the tail, as the template draws them

    // --- showing; (x, y) is the bottom centre of the body ---
    void ShowSpeechBubble_Top(const std::string& text, float x, float y, Callback typed = nullptr);
    /// A duration of 0 leaves the auto-hide as it is.
    void ShowSpeechBubble_Top_NoAnim(const std::string& text, float x, float y, float duration,
                                     Callback closed = nullptr);
    /// The whole text, where the bubble stands, without a smallest width.
    void SetSpeech(const std::string& text);
    /// The common case: the whole text at once, timed, with the tip of the tail at `at`.
    void say(const std::string& text, Speech look, engine::Vec2 at, float seconds);
    /// Hides it without calling its callbacks.
    void Release();

    // --- looks ---
    void setLook(Speech look);
    void SetupWhiteBubble() { setLook(Speech::White); }
    void SetupDarkBubble() { setLook(Speech::Dark); }
    void SetupSpecialAttackBubble() { setLook(Speech::Special); }
    void SetArrowPositionCenter() { placeTail(0); }
    void SetArrowPositionLeft() { placeTail(-1); }
    void SetArrowPositionRight() { placeTail(1); }
    void SetCaptionTextAnchor(engine::Align align);

    // --- timing ---
    void SetCaptionDelay(float secondsALetter);
    void SetCaptionEndFunc(Callback typed);
    void SetCloseFunc(Callback closed);
    void SetAutoInActive(float duration);
    void SetAutoActive(bool on) { m_bAutoInActive = on; }

    /// Another feature owns it: a host that releases all its bubbles skips it.
    void SetManagedOther(bool on) { m_bMangedOther = on; }
    bool MangedOther() const { return m_bMangedOther; }

    // --- its box ---
    void SetPivot(engine::Vec2 pivot);
    void SetAnchors(engine::Vec2 min, engine::Vec2 max);
    void SetAnchorsPosition(engine::Vec2 at) { node().setPosition(at); }
    void SetSizeDelta(engine::Vec2 size) { node().setSize(size); }
    engine::Vec2 GetSizeDelta() const { return node().size(); }
    void SetBackImageScale(engine::Vec2 scale);
    /// Moves it to stay `margin` from the sides and the top of its parent, which fills the screen. The tail of a bubble
    /// that had to move far turns to the side that the voice comes from.
    void keepOnScreen(engine::Vec2 margin);

    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    void showWhole(const std::string& text, float leastWidth);
    void standAt(engine::Vec2 at, float bodyScale);
    void placeTail(float side, float height = 2);

    engine::Part<engine::Image> m_BubbleImage, m_ArrowImage;
    engine::Part<UICaptionTextCtrl> m_UICaptionTextCtrl;
    engine::Part<engine::Text> text_;
    engine::OneShot<> m_OnCloseFunc;
    float secondsLeft_ = 0;
    bool m_bFixedPosition = false, m_bAutoInActive = false, m_bMangedOther = false;
};

#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// A typewriter effect for the text on its node. Settings: `delay` and `fast-delay` in seconds per letter, and
/// `text-id`, the key of a name that is typed in place of any given text.
class UICaptionTextCtrl : public engine::Component {
  public:
    /// `OnEnd` runs once, when all of it can be read; not when another text takes its place or the text is hidden.
    void ShowCatpion(const std::string& text, std::function<void()> OnEnd = nullptr);
    /// Types the text that `SetCaptionText` has stored.
    void ShowCatpion(std::function<void()> OnEnd);
    void SetCaptionText(const std::string& text) { m_strCaption = text; }
    void ShowCaptionNoAnim(const std::string& text);
    /// Shows the rest at once.
    void StopCaption();
    void ReleaseCaption();
    /// Adds a callback for the end of the text that is being typed.
    void addEndCallback(std::function<void()> more);
    void SetCaptionDelay(float secondsALetter) { m_fDelay = secondsALetter; }
    void SetFastCaption(bool on) { m_bFastCaption = on; }
    engine::Text& CaptionText() const { return *m_CaptionText; }
    bool IngCaption() const { return typing_; }

    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;
    void onFrame() override;
    void onDisabled() override { ReleaseCaption(); }

  private:
    void reveal();
    engine::Part<engine::Text> m_CaptionText;
    std::function<void()> OnEndCaption;
    std::string m_strCaption, textID;
    float m_fDelay = 0.1f, m_fFastDelay = 0.05f, left_ = 0;
    bool m_bFastCaption = false, typing_ = false;
};

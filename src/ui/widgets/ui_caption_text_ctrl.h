#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// Types the text beside it, one letter after the other.
class UICaptionTextCtrl : public engine::Component {
  public:
    /// `OnEnd` runs once, when all of it can be read; not when another text takes its place or the text is hidden.
    void ShowCatpion(const std::string& text, std::function<void()> OnEnd = nullptr);
    void ShowCaptionNoAnim(const std::string& text);
    /// Shows the rest at once.
    void StopCaption();
    void ReleaseCaption();
    /// Also runs when the text that is being typed ends.
    void addEndCallback(std::function<void()> more);
    void setDelay(float secondsALetter) { m_fDelay = secondsALetter; }
    bool IngCaption() const { return typing_; }

    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;
    void onFrame() override;
    void onDisabled() override { ReleaseCaption(); }

  private:
    void reveal();
    engine::Part<engine::Text> m_CaptionText;
    std::function<void()> OnEndCaption;
    float m_fDelay = 0.1f, left_ = 0;  ///< seconds a letter
    bool typing_ = false;
};

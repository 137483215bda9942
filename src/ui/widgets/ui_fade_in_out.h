#pragma once
#include "engine/base/event.h"
#include "ui/widgets/fade.h"

/// Flashes its picture once, to draw the eye to something new.
class UIFadeInOut : public engine::Component {
  public:
    std::function<void()> OnStartFadeInOut, OnEndFadeInOut;  ///< each time
    engine::OneShot<> OnFadeOutFinishedFunc;                 ///< once, at the peak
    engine::OneShot<> OnFadeInFinishedFunc;                  ///< once, when it is gone

    /// From the beginning, also while it flashes.
    void ShowFadeInOut();
    void Release() { flashing_.stop(); }

    void settings(engine::Settings& s) override;

  private:
    engine::Colour m_TargetColor;
    float m_fFadeInOutTimeLength = 1;
    engine::Running flashing_;
};

#pragma once
#include "engine/tree/component.h"

/// The prologue: what a new player sees before the first battle.
class UIOpeningPopup : public engine::Component {
  public:
    void onStarted() override { End(); }

  private:
    /// The player gets his first gold and his caravan, and the road begins.
    void End();
};

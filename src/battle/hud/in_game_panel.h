#pragma once
#include "engine/input/touchable.h"

/// The battlefield as the player touches it: a touch lets the hero strike, and kindles his fever.
class InGamePanel : public engine::Touchable {
  public:
    void Touch();
    void onPress(engine::Vec2) override { Touch(); }
};

#pragma once
#include "engine/input/touchable.h"

/// The touch area over the battlefield: a tap makes the hero attack and fills the fever gauge.
class InGamePanel : public engine::Touchable {
  public:
    void Touch();
    void onPress(engine::Vec2) override { Touch(); }
};

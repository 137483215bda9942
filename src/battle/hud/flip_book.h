#pragma once
#include <vector>

#include "engine/tree/component.h"

namespace engine {
class Image;
struct Sprite;
}  // namespace engine

/// Animates the image on its node through numbered sprites: "fx/coin-" with six frames is "fx/coin-1" to "fx/coin-6".
/// At rest it shows the first.
class FlipBook : public engine::Component {
  public:
    void onEnabled() override;
    void onFrame() override;
    void onDisabled() override;
    void settings(engine::Settings& s) override;

  private:
    std::vector<const engine::Sprite*> moments_;
    float length_ = 0.5f, time_ = 0;  ///< seconds for all frames
    bool loops_ = false;
};

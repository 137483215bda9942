#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
class ToggleGroup;
}  // namespace engine

/// Makes magic stones of decomposition points: the more points, the better the odds.
class StoneMakingPanel : public engine::Component {
  public:
    std::function<void()> made;
    void Setup(int choice);

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void make();
    engine::Part<engine::ToggleGroup> choices_;
    engine::Part<engine::Node> odds_;
    engine::Part<engine::Button> makeButton_;
    int choice_ = 0;
};

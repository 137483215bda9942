#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class Friendship;

/// A character's favorability level, rating name and gauge (`favorability/Header.xml`). A touch opens the list of
/// bands.
class AffectionHeader : public engine::Component {
  public:
    void show(const Friendship& friendship);
    /// Shows the level and gauge that this total of points would give.
    void preview(const Friendship& friendship, float points);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void showLevel(const Friendship& friendship, int level);
    void showPoints(int level, float points);

    engine::Part<engine::Text> levelText_, nameText_, gaugeText_, startText_;
    engine::Part<engine::Image> gauge_;
    engine::Part<engine::Node> light_, redDot_;
};

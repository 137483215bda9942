#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

/// The caravan on the map: its wagon, the trade level, and a crate for each cargo slot in use.
class CaravanMarker : public engine::Component {
  public:
    void Setup();
    void standAt(engine::Vec2 town);
    /// Places the wagon between two towns; `progress` goes from 0 to 1.
    void drive(engine::Vec2 from, engine::Vec2 to, float progress);

    void parts(engine::Binder& b) override;

  private:
    void head(engine::Vec2 direction);
    engine::Part<engine::Node> holder_, cargo_;
    engine::Part<engine::Image> wagon_;
    engine::Part<engine::Text> level_;
};

#pragma once
#include "engine/base/colour.h"
#include "engine/tree/node.h"

/// A radar chart that fills its box: a web with one spoke for each value, and the polygon of the values over it.
class RadarChart : public engine::Component {
  public:
    std::vector<float> values;  ///< 0 to 1, clockwise

    void onDraw(engine::Painter& painter) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Vec2 corner(size_t index, float distance) const;

    engine::Colour colour_{1, 0.83f, 0.41f};
    float firstAngle_ = 90;  ///< degrees of the first spoke, counterclockwise from the right
};

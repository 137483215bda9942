#pragma once
#include <string_view>
#include <vector>

namespace engine {

/// A value over time, drawn through points: "0:1 0.5:1.2 1:1". It goes softly from one to the next.
class Curve {
  public:
    Curve() = default;
    explicit Curve(std::string_view points) { parse(points, *this); }
    static bool parse(std::string_view text, Curve& out);

    float at(float time) const;
    float end() const { return points_.empty() ? 1 : points_.back().time; }
    bool empty() const { return points_.empty(); }

  private:
    struct Point {
        float time, value;
    };
    std::vector<Point> points_;
};

/// From 0 to 1 with a soft start and a soft end.
constexpr float soft(float t) { return t * t * (3 - 2 * t); }

}  // namespace engine

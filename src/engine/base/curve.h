#pragma once
#include <string_view>
#include <vector>

namespace engine {

/// A value over time, given as time:value points: "0:1 0.5:1.2 1:1". It eases from one point to the next.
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

/// Smoothstep: from 0 to 1 with ease-in and ease-out.
constexpr float soft(float t) { return t * t * (3 - 2 * t); }

}  // namespace engine

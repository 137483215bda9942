#pragma once
#include <cmath>

namespace engine {

/// A point or a direction. Up is positive everywhere: in the world, on a canvas and in screen pixels.
struct Vec2 {
    float x = 0, y = 0;

    constexpr Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
    constexpr Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
    constexpr Vec2 operator-() const { return {-x, -y}; }
    constexpr Vec2 operator*(float k) const { return {x * k, y * k}; }
    constexpr Vec2 operator/(float k) const { return {x / k, y / k}; }
    constexpr Vec2 operator*(Vec2 o) const { return {x * o.x, y * o.y}; }
    constexpr Vec2& operator+=(Vec2 o) { return *this = *this + o; }
    constexpr Vec2& operator-=(Vec2 o) { return *this = *this - o; }
    constexpr Vec2& operator*=(float k) { return *this = *this * k; }
    constexpr bool operator==(const Vec2&) const = default;

    float length() const { return std::hypot(x, y); }
    /// The same direction with length 1; a zero vector stays zero.
    Vec2 normalized() const {
        float l = length();
        return l > 0 ? *this / l : Vec2{};
    }
};

constexpr float mix(float a, float b, float t) { return a + (b - a) * t; }
constexpr Vec2 mix(Vec2 a, Vec2 b, float t) { return {mix(a.x, b.x, t), mix(a.y, b.y, t)}; }
constexpr float clamp01(float t) { return t < 0 ? 0 : t > 1 ? 1 : t; }

/// A rectangle by its lower left corner and its size.
struct Rect {
    float x = 0, y = 0, w = 0, h = 0;

    constexpr float right() const { return x + w; }
    constexpr float top() const { return y + h; }
    constexpr Vec2 size() const { return {w, h}; }
    constexpr Vec2 center() const { return {x + w / 2, y + h / 2}; }
    constexpr bool contains(Vec2 p) const { return p.x >= x && p.x <= x + w && p.y >= y && p.y <= y + h; }
    constexpr bool overlaps(const Rect& o) const {
        return x < o.right() && o.x < right() && y < o.top() && o.y < top();
    }
    constexpr bool operator==(const Rect&) const = default;
};

/// Position, rotation and scale as an affine matrix: (x, y) -> (a x + c y + tx, b x + d y + ty).
struct Matrix {
    float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

    static Matrix place(Vec2 at, float degrees = 0, Vec2 scale = {1, 1}) {
        if (degrees == 0) return {scale.x, 0, 0, scale.y, at.x, at.y};
        float r = degrees * 0.017453292f, cs = std::cos(r), sn = std::sin(r);
        return {cs * scale.x, sn * scale.x, -sn * scale.y, cs * scale.y, at.x, at.y};
    }
    constexpr Vec2 operator*(Vec2 p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    constexpr Matrix operator*(const Matrix& m) const {
        return {a * m.a + c * m.b, b * m.a + d * m.b,        a * m.c + c * m.d,
                b * m.c + d * m.d, a * m.tx + c * m.ty + tx, b * m.tx + d * m.ty + ty};
    }
    Matrix inverse() const {
        float det = a * d - b * c;
        if (det == 0) return {0, 0, 0, 0, 0, 0};
        float k = 1 / det;
        return {d * k, -b * k, -c * k, a * k, (c * ty - d * tx) * k, (b * tx - a * ty) * k};
    }
    float degrees() const { return std::atan2(b, a) * 57.29578f; }
    Vec2 scale() const { return {std::hypot(a, b), std::hypot(c, d)}; }
};

}  // namespace engine

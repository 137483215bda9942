#pragma once
#include <string>
#include <string_view>

namespace engine {

/// Red, green, blue and opacity, each from 0 to 1.
struct Colour {
    float r = 1, g = 1, b = 1, a = 1;

    constexpr Colour operator*(const Colour& o) const { return {r * o.r, g * o.g, b * o.b, a * o.a}; }
    constexpr Colour withAlpha(float alpha) const { return {r, g, b, alpha}; }
    constexpr bool operator==(const Colour&) const = default;

    template <class V> void fields(V& v) { v("r", r)("g", g)("b", b)("a", a); }

    /// Reads "RRGGBB" or "RRGGBBAA", with or without a leading "#". Anything else gives false and changes nothing.
    static bool parse(std::string_view text, Colour& out);
    /// For colour literals in the code.
    static Colour hex(std::string_view text);
    /// "RRGGBB"
    std::string toHex() const;
};

constexpr Colour mix(const Colour& a, const Colour& b, float t) {
    return {a.r + (b.r - a.r) * t, a.g + (b.g - a.g) * t, a.b + (b.b - a.b) * t, a.a + (b.a - a.a) * t};
}

}  // namespace engine

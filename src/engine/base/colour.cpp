/*
 * Converts colours between hexadecimal text and channels from 0 to 1.
 */
#include "engine/base/colour.h"

#include <charconv>

namespace engine {

bool Colour::parse(std::string_view text, Colour& out) {
    if (text.starts_with('#')) text.remove_prefix(1);
    if (text.size() != 6 && text.size() != 8) return false;
    // Opacity starts at 1, so six digits give an opaque colour.
    float part[4] = {0, 0, 0, 1};
    for (size_t i = 0; i < text.size() / 2; i++) {
        const char* at = text.data() + i * 2;
        unsigned value = 0;
        // from_chars stops at the first character that is no hex digit, so "1G" ends one short and
        // is refused.
        if (std::from_chars(at, at + 2, value, 16).ptr != at + 2) return false;
        part[i] = value / 255.f;
    }
    out = {part[0], part[1], part[2], part[3]};
    return true;
}

// Text that cannot be parsed leaves the default, opaque white.
Colour Colour::hex(std::string_view text) {
    Colour colour;
    parse(text, colour);
    return colour;
}

std::string Colour::toHex() const {
    std::string text;
    for (float part : {r, g, b}) {
        // Rounding brings parsed digits back unchanged: "80" is read as 128 / 255 and written as
        // 128 again. Opacity is left out.
        int value = int(std::lround(std::clamp(part, 0.f, 1.f) * 255));
        for (int digit : {value >> 4, value & 15}) text += "0123456789ABCDEF"[digit];
    }
    return text;
}

}  // namespace engine

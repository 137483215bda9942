#pragma once
#include <string>
#include <vector>

#include "engine/base/colour.h"
#include "engine/base/vec.h"

namespace engine {

enum class Align { Left, Center, Right };

/// How a text is set.
struct TextStyle {
    float size = 32;
    float width = 0;  ///< lines end there; 0: only where the text says so
    Align align = Align::Left;
    float lineSpacing = 1;
    bool tags = false;  ///< understands <color=#RRGGBB> and <size=N>; never for words from outside

    bool operator==(const TextStyle&) const = default;
};

/// A letter with its pen position, seen from the upper left of the text (y up, so negative).
struct PlacedLetter {
    char32_t letter;
    Vec2 pen;
    float size;
    Colour tint;  ///< from a tag; otherwise white
    bool tinted;
};

struct TextLayout {
    std::vector<PlacedLetter> letters;
    Vec2 size;
    int lines = 0;
};

TextLayout layOut(std::string_view text, const TextStyle& style);

}  // namespace engine

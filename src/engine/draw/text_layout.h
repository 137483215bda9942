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
    float width = 0;  ///< the wrap width; 0: no wrapping
    Align align = Align::Left;
    float lineSpacing = 1;
    bool tags = false;  ///< parses <color=#RRGGBB> and <size=N>; never for user input

    bool operator==(const TextStyle&) const = default;
};

/// A letter with its pen position, relative to the text's upper left (y is up, so it is negative).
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

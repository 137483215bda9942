#pragma once
#include <string>
#include <string_view>

#include "engine/base/vec.h"

namespace engine {

/// A letter as a picture on an atlas page.
struct Glyph {
    int page = -1;
    Rect onPage;
    Vec2 offset;  ///< lower left corner, seen from the pen, in pixels of the size it was drawn for
};

/// The game's one typeface. Measures are the same on every screen; letters are drawn for the screen's own pixels when
/// they are first seen, beside the sprites they appear with.
class Font {
  public:
    Font();
    ~Font();

    /// How far the pen moves at a size of 1.
    float advance(char32_t letter);
    /// From the line's top to the letters' foot: the ideographic box, not the face's own, which leaves room for more
    /// scripts.
    static constexpr float ascent = 0.88f, lineHeight = 1.25f;

    /// The pixel sizes in which letters exist; asking for few of them keeps the atlas small.
    static int pixelSize(float wanted);
    /// `outline`: thickness around the letter in pixels; that glyph is drawn below the plain one.
    const Glyph& glyph(char32_t letter, int pixels, int outline);

  private:
    struct Inside;
    std::unique_ptr<Inside> in_;
    std::unordered_map<char32_t, float> advances_;
};

Font& font();

std::u32string decode(std::string_view utf8);
std::string encode(std::u32string_view text);

}  // namespace engine

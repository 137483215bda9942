#pragma once
#include <string>
#include <string_view>

#include "engine/base/vec.h"

namespace engine {

/// A letter as a picture on an atlas page.
struct Glyph {
    int page = -1;
    Rect onPage;
    Vec2 offset;  ///< lower left corner relative to the pen, in pixels of its rendered size
};

/// The game's one typeface. Metrics are the same on every screen; glyphs are rendered at the screen's resolution on
/// first use and cached on the sprites' atlas page.
class Font {
  public:
    Font();
    ~Font();

    /// How far the pen moves at a size of 1.
    float advance(char32_t letter);
    /// From the line's top to the baseline. It uses the ideographic box, since the face's own ascent leaves room for
    /// other scripts.
    static constexpr float ascent = 0.88f, lineHeight = 1.25f;

    /// Rounds to one of a few glyph sizes, which keeps the atlas small.
    static int pixelSize(float wanted);
    /// Call it before each frame. Once the cache is nearly full it is emptied, and that frame renders every letter on
    /// the screen again, so that no text blinks.
    void makeRoom();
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

/*
 * Turns letters into white pictures on an atlas page, and text from UTF-8 to code points and back.
 * A request for a glyph is answered from the cache; otherwise FreeType renders the shape, Strip
 * finds room below the page's own pictures, and Graphics paints it there. Strip and cache describe
 * the same pixels, so they are emptied together. A returned Glyph reference lasts only until the
 * next emptying, which makeRoom or a later call of glyph can cause.
 */
#include "engine/draw/font.h"

#include <filesystem>

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_GLYPH_H
#include FT_STROKER_H

#include "engine/base/log.h"
#include "engine/draw/graphics.h"
#include "engine/draw/sprites.h"
#include "engine/platform/files.h"

namespace engine {
namespace {

/// Finds room for letters in the empty strip of an atlas page, shelf by shelf.
class Strip {
  public:
    int page = -1;

    // Chooses the page with the most free rows, once. If no page has more than 100, page stays -1
    // and place refuses every letter.
    Strip() {
        int most = 100;  // the page that keeps room for letters
        for (size_t i = 0; i < atlasPages().size(); i++)
            if (int room = atlasPages()[i].pageHeight - atlasPages()[i].freeFrom; room > most)
                page = int(i), most = room;
        clear();
    }
    void clear() {
        x_ = 0;
        row_ = 0;
        y_ = page < 0 ? 0 : atlasPages()[size_t(page)].freeFrom + 1;
    }
    /// The last quarter is kept for what one frame can add.
    bool isNearlyFull() const {
        if (page < 0) return false;
        const auto& file = atlasPages()[size_t(page)];
        return y_ + row_ > file.pageHeight - (file.pageHeight - file.freeFrom) / 4;
    }
    // A shelf is as high as its tallest letter, and a letter that would cross the right edge opens
    // the next one. On false, x and y keep their values.
    bool place(int w, int h, int& x, int& y) {
        if (page < 0) return false;
        auto& file = atlasPages()[size_t(page)];
        if (x_ + w > file.pageWidth) {
            x_ = 0;
            y_ += row_;
            row_ = 0;
        }
        if (y_ + h > file.pageHeight) return false;
        x = x_;
        y = y_;
        x_ += w;
        row_ = std::max(row_, h);
        return true;
    }

  private:
    int x_ = 0, y_ = 0, row_ = 0;
};

std::string findTypeface() {
    for (std::string path :
         {assetPath("font/NotoSansCJK-Bold.ttc"), std::string("/usr/share/fonts/opentype/noto/NotoSansCJK-Bold.ttc")})
        if (std::filesystem::exists(path)) return path;
    return {};
}

}  // namespace

struct Font::Inside {
    FT_Library library = nullptr;
    FT_Face face = nullptr;
    FT_Stroker stroker = nullptr;
    Strip strip;
    std::unordered_map<uint64_t, Glyph> glyphs;
    int size = 0;
    bool wasFull = false;  ///< before the last frame

    void clear() {
        strip.clear();
        glyphs.clear();
    }
    void setSize(int pixels) {
        if (size == pixels) return;
        FT_Set_Pixel_Sizes(face, 0, FT_UInt(pixels));
        size = pixels;
    }
};

Font::Font() : in_(std::make_unique<Inside>()) {
    std::string path = findTypeface();
    FT_Init_FreeType(&in_->library);
    // Face 1 of the collection has the Korean shapes and every other script too.
    if (path.empty() || FT_New_Face(in_->library, path.c_str(), 1, &in_->face) != 0) {
        complain("no typeface: texts stay invisible");
        in_->face = nullptr;
        return;
    }
    FT_Stroker_New(in_->library, &in_->stroker);
}

// Stroker and face belong to the library, so it goes last.
Font::~Font() {
    if (in_->stroker) FT_Stroker_Done(in_->stroker);
    if (in_->face) FT_Done_Face(in_->face);
    if (in_->library) FT_Done_FreeType(in_->library);
}

float Font::advance(char32_t letter) {
    auto [at, fresh] = advances_.try_emplace(letter, 0.6f);
    // Unscaled metrics are in font units and do not depend on the size set for rendering: 920 of
    // 1000 units give 0.92. If loading fails, 0.6 is remembered for the letter.
    if (fresh && in_->face && FT_Load_Char(in_->face, letter, FT_LOAD_NO_SCALE) == 0)
        at->second = float(in_->face->glyph->metrics.horiAdvance) / in_->face->units_per_EM;
    return at->second;
}

int Font::pixelSize(float wanted) {
    // Rounds up, in coarser steps for bigger letters: 50 has step 8 and becomes 56, 100 has step
    // 16 and becomes 112.
    int size = std::clamp(int(std::ceil(wanted)), 8, 240), step = size <= 48 ? 4 : size <= 96 ? 8 : 16;
    return (size + step - 1) / step * step;
}

void Font::makeRoom() {
    // Still full after it was emptied: the screen alone needs all of it.
    const bool isFull = in_->strip.isNearlyFull(), isFullAgain = std::exchange(in_->wasFull, isFull);
    if (!isFull || isFullAgain) return;
    in_->clear();
    // Graphics::begin sets the letter count back to zero, so this lasts only if makeRoom runs
    // after it.
    graphics().allowAllLetters();
}

const Glyph& Font::glyph(char32_t letter, int pixels, int outline) {
    // Needs an outline below 256 and pixels below 4096, or the fields run into each other.
    const uint64_t key = uint64_t(letter) << 20 | uint64_t(pixels) << 8 | uint64_t(outline);
    if (auto found = in_->glyphs.find(key); found != in_->glyphs.end()) return found->second;
    static const Glyph none;
    // The empty answer is not cached, so a letter over the budget is tried again in the next
    // frame.
    if (!in_->face || !graphics().mayRenderLetter()) return none;

    in_->setSize(pixels);
    FT_Glyph shape = nullptr;
    if (FT_Load_Char(in_->face, letter, FT_LOAD_NO_HINTING) != 0 || FT_Get_Glyph(in_->face->glyph, &shape) != 0)
        return in_->glyphs[key];
    if (outline) {
        // The stroker takes its radius in 1/64 pixel: 3 becomes 192. Only the outer border is
        // kept, which gives a filled, thicker letter.
        FT_Stroker_Set(in_->stroker, outline * 64, FT_STROKER_LINECAP_ROUND, FT_STROKER_LINEJOIN_ROUND, 0);
        FT_Glyph_StrokeBorder(&shape, in_->stroker, false, true);
    }
    FT_Glyph_To_Bitmap(&shape, FT_RENDER_MODE_NORMAL, nullptr, true);
    auto* bitmap = reinterpret_cast<FT_BitmapGlyph>(shape);
    const int w = int(bitmap->bitmap.width), h = int(bitmap->bitmap.rows);
    // Each letter is painted with a clear border: the strip is reused without being wiped, and filtering reads one
    // pixel beyond the letter.
    const int paddedW = w + 2, paddedH = h + 2;
    int x = 0, y = 0;
    // A letter without pixels, such as a space, takes no room but is still cached, with page -1.
    if (w && h && !in_->strip.place(paddedW, paddedH, x, y)) {
        // Full in the middle of a frame: the texts already drawn in it are wrong until the next one.
        in_->clear();
        if (!in_->strip.place(paddedW, paddedH, x, y)) {
            FT_Done_Glyph(shape);
            return none;
        }
    }
    // Looked up only now, since clear would have dropped the entry.
    Glyph& glyph = in_->glyphs[key];
    if (w && h) {
        // Coverage goes into all four bytes, as colours are premultiplied: 0x80 becomes
        // 0x80808080, half-opaque white. The border stays 0.
        std::vector<uint32_t> white(size_t(paddedW) * size_t(paddedH));
        for (int row = 0; row < h; row++)
            for (int column = 0; column < w; column++)
                white[size_t((row + 1) * paddedW + column + 1)] =
                    bitmap->bitmap.buffer[row * bitmap->bitmap.pitch + column] * 0x01010101u;
        graphics().paint(in_->strip.page, x, y, paddedW, paddedH, white.data());
        // Leaves out the border. The offset counts from the baseline: top 30 with height 38 gives
        // -8, a letter reaching 8 pixels below it.
        glyph = {in_->strip.page,
                 {float(x + 1), float(y + 1), float(w), float(h)},
                 {float(bitmap->left), float(bitmap->top - h)}};
    }
    FT_Done_Glyph(shape);
    return glyph;
}

Font& font() {
    static Font one;
    return one;
}

std::u32string decode(std::string_view utf8) {
    std::u32string text;
    for (size_t i = 0; i < utf8.size();) {
        auto lead = uint8_t(utf8[i++]);
        int more = lead < 0x80 ? 0 : lead >= 0xF0 ? 3 : lead >= 0xE0 ? 2 : lead >= 0xC0 ? 1 : -1;
        // The mask keeps the lead byte's share of the letter: C3 A9 gives 3 first, then 3 << 6 |
        // 0x29 = 0xE9. A stray follow-up byte becomes 0xFFFD.
        char32_t letter = more < 0 ? 0xFFFD : more == 0 ? lead : lead & (0x3F >> more);
        for (; more > 0; more--) {
            // The byte that does not fit is not consumed, so it starts the next letter.
            if (i >= utf8.size() || (uint8_t(utf8[i]) & 0xC0) != 0x80) {
                letter = 0xFFFD;
                break;
            }
            letter = letter << 6 | (uint8_t(utf8[i++]) & 0x3F);
        }
        text += letter;
    }
    return text;
}

std::string encode(std::u32string_view text) {
    std::string utf8;
    for (char32_t c : text) {
        if (c < 0x80) utf8 += char(c);
        else if (c < 0x800) utf8 += {char(0xC0 | c >> 6), char(0x80 | (c & 63))};
        else if (c < 0x10000) utf8 += {char(0xE0 | c >> 12), char(0x80 | (c >> 6 & 63)), char(0x80 | (c & 63))};
        else
            utf8 +=
                {char(0xF0 | c >> 18), char(0x80 | (c >> 12 & 63)), char(0x80 | (c >> 6 & 63)), char(0x80 | (c & 63))};
    }
    return utf8;
}

}  // namespace engine

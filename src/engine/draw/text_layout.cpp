#include "engine/draw/text_layout.h"

#include <algorithm>

#include "engine/draw/font.h"

namespace engine {
namespace {

/// Japanese and Chinese lines may end after any sign, Korean and Latin ones between words.
bool breaksAnywhere(char32_t c) { return (c >= 0x3040 && c < 0x3100) || (c >= 0x3400 && c < 0xA000); }
bool neverStartsALine(char32_t c) {
    static const std::u32string signs = U"、。，．・：；？！」』）】〉》ー々ゃゅょっャュョッ.,!?:;)]}%";
    return signs.find(c) != signs.npos;
}

/// The typeface sets an ellipsis at mid-height, as Korean and Japanese do. In Latin text it stands on the line.
std::u32string withLatinEllipsis(std::u32string text) {
    if (std::ranges::any_of(text, [](char32_t c) { return c >= 0x3000; })) return text;
    for (size_t at = text.find(U'…'); at != text.npos; at = text.find(U'…', at)) text.replace(at, 1, U"...");
    return text;
}

struct Tag {
    std::vector<Colour> colours;
    std::vector<float> sizes;

    /// Takes a tag that begins at `i`; false when it is only a "<".
    bool take(const std::u32string& text, size_t& i) {
        size_t end = text.find(U'>', i);
        if (end == text.npos) return false;
        std::string tag = encode(std::u32string_view(text).substr(i + 1, end - i - 1));
        Colour colour;
        if (tag == "/color" && !colours.empty()) colours.pop_back();
        else if (tag == "/size" && !sizes.empty()) sizes.pop_back();
        else if (tag.starts_with("color=") && Colour::parse(std::string_view(tag).substr(6), colour))
            colours.push_back(colour);
        else if (tag.starts_with("size=") && std::atof(tag.c_str() + 5) > 0)
            sizes.push_back(float(std::atof(tag.c_str() + 5)));
        else return false;
        i = end;
        return true;
    }
};

class Setter {
  public:
    explicit Setter(const TextStyle& style) : style_(style) {}

    TextLayout set(std::string_view utf8) {
        const std::u32string text = withLatinEllipsis(decode(utf8));
        Tag tag;
        for (size_t i = 0; i < text.size(); i++) {
            const char32_t sign = text[i];
            if (style_.tags && sign == U'<') {
                if (text.compare(i, 3, U"<<>") == 0) i += 2;  // the sign itself, which begins no tag
                else if (tag.take(text, i)) continue;
            }
            if (sign == U'\n') {
                endLine(out_.letters.size());
                continue;
            }
            if (sign == U'\r') continue;
            PlacedLetter letter{
                sign, {x_, 0}, tag.sizes.empty() ? style_.size : tag.sizes.back(), {}, !tag.colours.empty()};
            if (letter.tinted) letter.tint = tag.colours.back();
            place(letter);
        }
        endLine(out_.letters.size());
        for (size_t i = 0; i < lines_.size(); i++) align(lines_[i]);
        out_.size.y = -y_;
        out_.lines = int(lines_.size());
        return std::move(out_);
    }

  private:
    struct Line {
        size_t from, to;
        float width;
    };

    void place(const PlacedLetter& letter) {
        const float step = font().advance(letter.letter) * letter.size;
        auto& all = out_.letters;
        const bool space = letter.letter == U' ';
        if (style_.width > 0 && x_ + step > style_.width + 0.01f && !space && all.size() > start_) {
            size_t at = canBreak_ > start_ ? canBreak_ : all.size();
            std::vector<PlacedLetter> rest(all.begin() + long(at), all.end());
            all.resize(at);
            endLine(at);
            for (PlacedLetter& moved : rest) put(moved);
        }
        PlacedLetter copy = letter;
        if ((breaksAnywhere(copy.letter) || (!all.empty() && breaksAnywhere(all.back().letter))) &&
            !neverStartsALine(copy.letter))
            canBreak_ = all.size();
        put(copy);
        if (space) canBreak_ = all.size();
    }
    void put(PlacedLetter& letter) {
        letter.pen.x = x_;
        x_ += font().advance(letter.letter) * letter.size;
        tallest_ = std::max(tallest_, letter.size);
        out_.letters.push_back(letter);
    }
    void endLine(size_t to) {
        if (tallest_ == 0) tallest_ = style_.size;
        float width = 0;
        for (size_t i = to; i-- > start_;)
            if (out_.letters[i].letter != U' ') {
                width = out_.letters[i].pen.x + font().advance(out_.letters[i].letter) * out_.letters[i].size;
                break;
            }
        // The letters' foot stands so that the line's spare height is shared above and below.
        const float foot = y_ - tallest_ * (Font::ascent + (Font::lineHeight - 1) / 2);
        for (size_t i = start_; i < to; i++) out_.letters[i].pen.y = foot;
        y_ -= tallest_ * Font::lineHeight * style_.lineSpacing;
        lines_.push_back({start_, to, width});
        out_.size.x = std::max(out_.size.x, width);
        start_ = canBreak_ = to;
        x_ = 0;
        tallest_ = 0;
    }
    void align(const Line& line) {
        const float room = (style_.width > 0 ? style_.width : out_.size.x) - line.width;
        const float shift = style_.align == Align::Left ? 0 : style_.align == Align::Right ? room : room / 2;
        for (size_t i = line.from; i < line.to; i++) out_.letters[i].pen.x += shift;
    }

    const TextStyle& style_;
    TextLayout out_;
    std::vector<Line> lines_;
    size_t start_ = 0, canBreak_ = 0;
    float x_ = 0, y_ = 0, tallest_ = 0;
};

}  // namespace

TextLayout layOut(std::string_view text, const TextStyle& style) { return Setter(style).set(text); }

}  // namespace engine

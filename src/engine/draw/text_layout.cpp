#include "engine/draw/text_layout.h"

#include <algorithm>

#include "engine/draw/font.h"

namespace engine {
namespace {

/// How well a line can end between two letters, from worst to best.
enum class Break { Never, InWord, AfterWord, AfterPause };

/// Korean and Latin lines end between words. Japanese ones may end anywhere but before closing and after opening
/// punctuation (kinsoku), and read best when they end with a word, which shows in punctuation or a change of script.
Break breakBetween(char32_t before, char32_t after) {
    using Signs = std::u32string_view;
    constexpr Signs closing = U"、。，．・：；？！」』）］】〉》", opening = U"「『（［【〈《([{",
                    trailing = U"…～ー々ぁぃぅぇぉゃゅょっァィゥェォャュョッ.,!?:;)]}%", honorific = U"おご";
    auto among = [](Signs signs, char32_t c) { return signs.find(c) != signs.npos; };
    auto hiragana = [](char32_t c) { return c >= 0x3040 && c < 0x30A0; };
    auto katakana = [](char32_t c) { return c >= 0x30A0 && c < 0x3100; };
    auto kanji = [](char32_t c) { return c >= 0x3400 && c < 0xA000; };
    auto japanese = [&](char32_t c) { return hiragana(c) || katakana(c) || kanji(c); };

    if (before == U' ') return Break::AfterPause;
    if (among(opening, before) || among(closing, after)) return Break::Never;
    if (after == U'…' && among(U"。？！", before)) return Break::AfterPause;  // it begins the next sentence
    if (among(trailing, after)) return Break::Never;
    if (among(closing, before)) return Break::AfterPause;
    if (hiragana(before) && !hiragana(after) && !among(honorific, before)) return Break::AfterWord;
    if ((katakana(before) && kanji(after)) || (kanji(before) && katakana(after))) return Break::AfterWord;
    return japanese(before) || japanese(after) ? Break::InWord : Break::Never;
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

    void place(PlacedLetter letter) {
        auto& all = out_.letters;
        const float step = font().advance(letter.letter) * letter.size;
        if (style_.width > 0 && x_ + step > style_.width + 0.01f && letter.letter != U' ' && all.size() > start_) {
            all.push_back(letter);
            const size_t at = lineEnd();
            const std::vector<PlacedLetter> rest(all.begin() + long(at), all.end());
            all.resize(at);
            endLine(at);
            for (const PlacedLetter& moved : rest) place(moved);
            return;
        }
        letter.pen.x = x_;
        x_ += step;
        tallest_ = std::max(tallest_, letter.size);
        all.push_back(letter);
    }
    /// Where to end the line whose last letter does not fit: at the last break, or at a better one not far before it.
    size_t lineEnd() const {
        const auto& all = out_.letters;
        size_t end = all.size() - 1;
        Break best = Break::Never;
        for (size_t at = end; at > start_; at--) {
            const Break kind = breakBetween(all[at - 1].letter, all[at].letter);
            const float leastFill = best == Break::Never ? 0 : best == Break::InWord ? 0.5f : 0.66f;
            if (kind <= best || all[at].pen.x < style_.width * leastFill) continue;
            end = at;
            best = kind;
        }
        return end;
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
        start_ = to;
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
    size_t start_ = 0;
    float x_ = 0, y_ = 0, tallest_ = 0;
};

}  // namespace

TextLayout layOut(std::string_view text, const TextStyle& style) { return Setter(style).set(text); }

}  // namespace engine

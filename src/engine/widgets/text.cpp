/*
 * Keeps a label's words and style, lays them out when needed and draws the letters. The setters
 * only mark the layout stale; layout rebuilds it on the next request, so measuring and drawing
 * share one cached result. A hugging text asks at once, to grow its node. Words that came from a
 * key keep that key, which lets translateAgain replace them.
 */
#include "engine/widgets/text.h"

#include "engine/draw/font.h"
#include "engine/draw/painter.h"
#include "engine/draw/screen.h"
#include "engine/draw/world_scale.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/tree.h"

namespace engine {

COMPONENT(Text);

void Text::translateAgain() {
    for (Text* text : tree().all<Text>())
        if (!text->source_.empty()) text->put(Translator::get().translate(text->source_));
    // Raised after the keyed texts are translated, so listeners that compose a text find those
    // already in the new language.
    languageChanged()();
}

Event<>& Text::languageChanged() {
    static Event<> event;
    return event;
}

void Text::settings(Settings& s) {
    const Markup& m = s.markup();
    // Set before "fit" is read, so the scene file can still choose another.
    if (!m.get("width") && !(m.get("left") && m.get("right"))) fit_ = Fit::Hug;
    s("text", source_);
    s("size", style_.size);
    s("colour", colour);
    s("below", colourBelow);
    s("outline", outline);
    s("outline-width", outlineWidth);
    s("align", style_.align);
    s("stand", stand_);
    s("line-spacing", style_.lineSpacing);
    s("wrap", wrap_);
    s("fit", fit_);
    s("tags", style_.tags);
    s("line-width", style_.width);
    // An outline colour without a width gets a fifth of the print size: 6 for size 30.
    if (outline.a > 0 && outlineWidth == 0) outlineWidth = std::round(style_.size * 0.2f);
    put(Translator::get().translate(source_));
}

void Text::setText(std::string words) {
    // Without this, the next change of language would overwrite the words.
    source_.clear();
    put(std::move(words));
}

void Text::setKey(std::string key) {
    source_ = std::move(key);
    put(Translator::get().translate(source_));
}

void Text::put(std::string words) {
    if (words == text_) return;
    text_ = std::move(words);
    changed();
}
void Text::setSize(float size) {
    if (style_.size == size) return;
    style_.size = size;
    changed();
}
void Text::setWidth(float width) {
    style_.width = width;
    changed();
}
void Text::setAlign(Align align) {
    style_.align = align;
    changed();
}
void Text::setTags(bool understood) {
    style_.tags = understood;
    changed();
}

void Text::changed() {
    stale_ = true;
    if (fit_ == Fit::Hug) node().growTo(layout().size);
}

const TextLayout& Text::layout() const {
    TextStyle style = style_;
    // A hugging box takes its size from the layout, so it must not feed back into it.
    const Vec2 box = fit_ == Fit::Hug ? Vec2{} : node().size();
    if (wrap_ && fit_ != Fit::Hug) style.width = box.x;
    // Comparing the style and box here catches a resized node, which doesn't mark the text stale.
    // The wrap width is part of the style, so the box itself counts only for shrinking.
    if (!stale_ && style == laidOut_ && (fit_ != Fit::Shrink || box == laidIn_)) return layout_;
    stale_ = false;
    laidIn_ = box;
    laidOut_ = style;
    layout_ = layOut(text_, style);
    shrunk_ = narrowed_ = 1;
    lineWidth_ = style.width;
    if (fit_ == Fit::Shrink && box.x > 0) shrinkToFit(style, box);
    return layout_;
}

void Text::shrinkToFit(TextStyle style, Vec2 box) const {
    // Print set smaller than the limit keeps its own size instead of being enlarged.
    const float least = std::min(leastSize, style_.size);
    auto tooWide = [&] { return layout_.size.x > box.x + 0.5f; };
    auto tooHigh = [&] { return layout_.size.y > box.y + 0.5f; };
    // A wrapped text that gets smaller also gets new lines, so try; a single line only needs one factor.
    while (style.size > least && (tooWide() || (wrap_ && tooHigh()))) {
        style.size = std::max(least, wrap_ ? style.size - 2 : style.size * box.x / layout_.size.x);
        layout_ = layOut(text_, style);
        if (!wrap_) break;
    }
    shrunk_ = style.size / style_.size;
    if (!tooWide()) return;

    if (text_.find(' ') != text_.npos) {
        style.width = box.x;
        if (TextLayout wrapped = layOut(text_, style); wrapped.size.y <= box.y + 0.5f) {
            layout_ = std::move(wrapped);
            lineWidth_ = box.x;
            return;
        }
    }
    // Only the pen positions are squeezed here; onDraw applies the same factor to the glyphs'
    // widths and offsets.
    narrowed_ = box.x / layout_.size.x;
    for (PlacedLetter& letter : layout_.letters) letter.pen.x *= narrowed_;
    layout_.size.x = box.x;
}

Vec2 Text::naturalSize() const {
    // Words that come later need a line to stand on.
    return text_.empty() ? Vec2{fit_ == Fit::Hug ? fromContent : 0, layOut("0", style_).size.y} : textSize();
}

void Text::onDraw(Painter& painter) {
    const TextLayout& words = layout();
    if (words.letters.empty()) return;
    const Matrix before = painter.matrix;
    const bool box = node().isBox();
    if (!box) painter.matrix = before * Matrix::place({}, 0, {worldUnit, worldUnit});
    const Rect frame = box ? node().rect() : Rect{-words.size.x / 2, -words.size.y / 2, words.size.x, words.size.y};
    // Lines laid out in a given width are already aligned within it, so that width is placed, not
    // the widest line.
    const float spareX = frame.w - (lineWidth_ > 0 ? lineWidth_ : words.size.x), spareY = frame.h - words.size.y;
    const Vec2 corner{frame.x + spareX * (style_.align == Align::Left    ? 0
                                          : style_.align == Align::Right ? 1
                                                                         : 0.5f),
                      frame.top() - spareY * (stand_ == Stand::Top      ? 0
                                              : stand_ == Stand::Bottom ? 1
                                                                        : 0.5f)};

    // While a text swells, its letters are only stretched: cutting them for every size on the way costs more than all
    // else.
    const float seen = painter.matrix.scale().y;
    // Glyphs are cut anew only when the scale equals the last frame's. A first drawing in a box
    // uses the screen's scale: a text that swells from 0.5 to 2 on a screen of scale 2 is cut for
    // 2 from the start.
    if (seen == lastSeen_ || cutFor_ == 0) cutFor_ = box && seen != lastSeen_ ? screen().scale() : seen;
    lastSeen_ = seen;
    const float toPixels = cutFor_;
    // Letters are held back after the layout, so words don't move while a text is being typed.
    const size_t count = letters < 0 ? words.letters.size() : std::min(words.letters.size(), size_t(letters));
    auto write = [&](int edge, const Colour& top, const Colour& below, bool tints) {
        for (size_t i = 0; i < count; i++) {
            const PlacedLetter& l = words.letters[i];
            const int pixels = Font::pixelSize(l.size * toPixels);
            const float k = l.size / float(pixels);  // from the letter's own pixels to canvas units
            // Half the outline's width in the glyph's pixels, at least one so that a thin outline
            // doesn't vanish. Width 6 with k at 0.5 gives 6 pixels.
            const int around = edge ? std::max(1, int(std::lround(outlineWidth * shrunk_ / k / 2))) : 0;
            const Glyph& g = font().glyph(l.letter, pixels, around);
            if (g.page < 0) continue;
            const Rect where{corner.x + l.pen.x + g.offset.x * k * narrowed_, corner.y + l.pen.y + g.offset.y * k,
                             g.onPage.w * k * narrowed_, g.onPage.h * k};
            // A tinted letter takes the label's alpha, so it fades along, and shows no gradient.
            const Colour a = tints && l.tinted ? l.tint.withAlpha(top.a) : top;
            painter.quad(g.page, g.onPage, where, a, tints && l.tinted ? a : below);
        }
    };
    // All outlines come first, or a letter's outline would cover its neighbour's face.
    if (outline.a > 0 && outlineWidth > 0) write(1, outline, outline, false);
    write(0, colour, colourBelow.a > 0 ? colourBelow : colour, true);
    painter.matrix = before;
}

}  // namespace engine

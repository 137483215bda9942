/*
 * Gathers the triangles of sprites, quads and meshes into one batch for Graphics. A frame starts
 * with begin and needs a last flush; use, clip and the group calls flush in between, since page,
 * clip and render target hold for a whole batch. Matrix, opacity and glow are worked into each
 * corner by push, so they can change inside a batch.
 */
#include "engine/draw/painter.h"

#include "engine/draw/sprites.h"

namespace engine {

void Painter::begin(Vec2 pixels) {
    height_ = pixels.y;
    clips_ = {Rect{0, 0, pixels.x, pixels.y}};
    corners_.clear();
    indices_.clear();
    // Stands for no page, so that the first use, even of -1, counts as a change.
    page_ = -2;
}

// Turns y around: on a screen 1080 high, a clip from y 100 to 300 starts 780 from the top. The
// screen's own clip becomes the empty rectangle, meaning none.
Rect Painter::clipFromTop() const {
    const Rect& c = clips_.back();
    return clips_.size() > 1 ? Rect{c.x, height_ - c.top(), c.w, c.h} : Rect{};
}

void Painter::flush() {
    const Rect clip = clipFromTop();
    if (group_)
        for (const Corner& c : corners_) {
            group_->least = {std::min(group_->least.x, c.x), std::min(group_->least.y, c.y)};
            group_->most = {std::max(group_->most.x, c.x), std::max(group_->most.y, c.y)};
        }
    if (clips_.size() == 1 || (clip.w > 0 && clip.h > 0)) graphics().draw(page_, corners_, indices_, clip);
    corners_.clear();
    indices_.clear();
}

void Painter::clip(const Rect& area) {
    flush();
    const Rect& outer = clips_.back();
    // Clips that do not meet give size 0, not a negative one: 0 to 100 with 150 to 200 gives x 150
    // and width 0.
    float x = std::max(outer.x, area.x), y = std::max(outer.y, area.y);
    clips_.push_back({x, y, std::max(0.f, std::min(outer.right(), area.right()) - x),
                      std::max(0.f, std::min(outer.top(), area.top()) - y)});
}

void Painter::unclip() {
    flush();
    clips_.pop_back();
}

void Painter::beginGroup() {
    flush();
    // The layer is faded as a whole, so its parts are drawn at full opacity. Without a layer,
    // group_ stays empty, the parts fade one by one and endGroup does nothing.
    if (graphics().beginLayer()) group_ = Group{std::exchange(opacity, 1.f)};
}

void Painter::endGroup() {
    if (!group_) return;
    // Has to come before the reset: the last batch still belongs to the layer and widens the
    // bounds.
    flush();
    const Rect& all = clips_.front();
    // Corners from 20.6 to 80.2 give x 20 and width 60.2, which Graphics rounds up to 61 pixels.
    const float x = std::floor(std::clamp(group_->least.x, 0.f, all.w));
    const float y = std::floor(std::clamp(group_->least.y, 0.f, all.h));
    const Rect area{x, y, std::clamp(group_->most.x, x, all.w) - x, std::clamp(group_->most.y, y, all.h) - y};
    opacity = group_->opacity;
    group_.reset();
    graphics().endLayer(area, opacity, clipFromTop());
}

void Painter::use(int page) {
    if (page == page_) return;
    flush();
    page_ = page;
}

Painter::Page Painter::pageSize(int page) const {
    if (page < 0 || size_t(page) >= atlasPages().size()) return {1, 1};
    auto& file = atlasPages()[size_t(page)];
    return {float(file.pageWidth), float(file.pageHeight)};
}

void Painter::push(Vec2 at, const Colour& c, float u, float v) {
    Vec2 p = matrix * at;
    // Half-opaque red at opacity 0.5 gives 0.25 * 255 + 0.5, cut to 64. The member opacity is not
    // clamped and must lie within 0 to 1.
    const float a = clamp01(c.a) * opacity * 255;
    auto part = [a](float value) { return uint8_t(clamp01(value) * a + 0.5f); };
    corners_.push_back({p.x, height_ - p.y, part(c.r), part(c.g), part(c.b), uint8_t(glow ? 0 : a + 0.5f), u, v});
}

void Painter::quad(int page, const Rect& onPage, const Rect& where, const Colour& top, const Colour& bottom) {
    use(page);
    const Page size = pageSize(page);
    const float u0 = onPage.x / size.width, v0 = onPage.y / size.height;
    const float u1 = onPage.right() / size.width, v1 = onPage.top() / size.height;
    // Read after use, which may have emptied corners_.
    const int first = int(corners_.size());
    push({where.x, where.top()}, top, u0, v0);
    push({where.right(), where.top()}, top, u1, v0);
    push({where.right(), where.y}, bottom, u1, v1);
    push({where.x, where.y}, bottom, u0, v1);
    for (int i : {0, 1, 2, 0, 2, 3}) indices_.push_back(first + i);
}

void Painter::piece(const Sprite& s, const Rect& where, Vec2 from, Vec2 to, const Colour& tint) {
    const float kx = where.w / s.width, ky = where.h / s.height;
    // The paint may end before the sprite's edge or hang over it, as a shadow does. Measured from the lower left.
    const float low = s.height - s.top - float(s.h), right = s.left + float(s.w), high = low + float(s.h);
    // Fractions 0 and 1 take the paint's own edges, so an overhang with left -5 is kept. Others
    // are cut to the paint: width 100, left 10 and to.x 0.5 give 10 to 50, which is 40 pixels of
    // the page.
    const float x0 = from.x <= 0 ? s.left : std::max(from.x * s.width, s.left);
    const float x1 = to.x >= 1 ? right : std::min(to.x * s.width, right);
    const float y0 = from.y <= 0 ? low : std::max(from.y * s.height, low);
    const float y1 = to.y >= 1 ? high : std::min(to.y * s.height, high);
    if (x1 <= x0 || y1 <= y0) return;
    quad(s.page, {s.x + x0 - s.left, s.y + high - y1, x1 - x0, y1 - y0},
         {where.x + x0 * kx, where.y + y0 * ky, (x1 - x0) * kx, (y1 - y0) * ky}, tint, tint);
}

void Painter::sprite(const Sprite& s, const Rect& where, const Colour& tint) {
    if (!s.isFrame()) return piece(s, where, {0, 0}, {1, 1}, tint);
    const float w = float(s.w), h = float(s.h), left = float(s.cut[0]), top = float(s.cut[1]);
    const float right = float(s.cut[2]), bottom = float(s.cut[3]);
    // A box smaller than the borders shrinks them alike.
    const float inside = left + right - (w - s.width), tall = top + bottom - (h - s.height);
    const float k = std::min({1.f, where.w / std::max(1.f, inside), where.h / std::max(1.f, tall)});
    const float x0 = where.x + s.left * k, x3 = where.right() + (s.left + w - s.width) * k;
    const float y0 = where.top() - s.top * k, y3 = where.y - (s.top + h - s.height) * k;
    const float xs[4] = {x0, x0 + left * k, x3 - right * k, x3}, us[4] = {0, left, w - right, w};
    const float ys[4] = {y0, y0 - top * k, y3 + bottom * k, y3}, vs[4] = {0, top, h - bottom, h};
    for (int row = 0; row < 3; row++)
        for (int column = 0; column < 3; column++) {
            const Rect from{s.x + us[column], s.y + vs[row], us[column + 1] - us[column], vs[row + 1] - vs[row]};
            const Rect to{xs[column], ys[row + 1], xs[column + 1] - xs[column], ys[row] - ys[row + 1]};
            if (from.w > 0 && from.h > 0 && to.w > 0 && to.h > 0) quad(s.page, from, to, tint, tint);
        }
}

void Painter::sprite(const Sprite& s, const Matrix& at, const Colour& tint) {
    const Matrix before = matrix;
    matrix = matrix * at;
    piece(s, {-s.width / 2, -s.height / 2, s.width, s.height}, {0, 0}, {1, 1}, tint);
    matrix = before;
}

void Painter::mesh(const Sprite& s, std::span<const MeshCorner> corners, std::span<const int> triangles) {
    use(s.page);
    const Page size = pageSize(s.page);
    const int first = int(corners_.size());
    // Texture coordinates span the untrimmed sprite, and left and top lead to its paint: width
    // 100, left 10 and 0.5 give s.x + 40.
    for (const MeshCorner& c : corners)
        push(c.at, c.colour, (s.x + c.onSprite.x * s.width - s.left) / size.width,
             (s.y + c.onSprite.y * s.height - s.top) / size.height);
    for (int i : triangles) indices_.push_back(first + i);
}

}  // namespace engine

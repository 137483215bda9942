#include "engine/draw/painter.h"

#include "engine/draw/sprites.h"

namespace engine {

void Painter::begin(Vec2 pixels) {
    height_ = pixels.y;
    clips_ = {Rect{0, 0, pixels.x, pixels.y}};
    corners_.clear();
    indices_.clear();
    page_ = -2;
}

void Painter::flush() {
    Rect clip;
    if (clips_.size() > 1) {
        const Rect& c = clips_.back();
        clip = {c.x, height_ - c.top(), c.w, c.h};
    }
    if (clips_.size() == 1 || (clip.w > 0 && clip.h > 0)) graphics().draw(page_, corners_, indices_, clip);
    corners_.clear();
    indices_.clear();
}

void Painter::clip(const Rect& area) {
    flush();
    const Rect& outer = clips_.back();
    float x = std::max(outer.x, area.x), y = std::max(outer.y, area.y);
    clips_.push_back({x, y, std::max(0.f, std::min(outer.right(), area.right()) - x),
                      std::max(0.f, std::min(outer.top(), area.top()) - y)});
}

void Painter::unclip() {
    flush();
    clips_.pop_back();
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
    const float a = clamp01(c.a) * opacity * 255;
    auto part = [a](float value) { return uint8_t(clamp01(value) * a + 0.5f); };
    corners_.push_back({p.x, height_ - p.y, part(c.r), part(c.g), part(c.b), uint8_t(glow ? 0 : a + 0.5f), u, v});
}

void Painter::quad(int page, const Rect& onPage, const Rect& where, const Colour& top, const Colour& bottom) {
    use(page);
    const Page size = pageSize(page);
    const float u0 = onPage.x / size.width, v0 = onPage.y / size.height;
    const float u1 = onPage.right() / size.width, v1 = onPage.top() / size.height;
    const int first = int(corners_.size());
    push({where.x, where.top()}, top, u0, v0);
    push({where.right(), where.top()}, top, u1, v0);
    push({where.right(), where.y}, bottom, u1, v1);
    push({where.x, where.y}, bottom, u0, v1);
    for (int i : {0, 1, 2, 0, 2, 3}) indices_.push_back(first + i);
}

void Painter::piece(const Sprite& s, const Rect& where, Vec2 from, Vec2 to, const Colour& tint) {
    // The empty borders that were cut off count as part of the sprite.
    const float kx = where.w / s.width, ky = where.h / s.height;
    const float low = s.height - s.top - s.h;
    const float x0 = std::max(from.x * s.width, s.left), x1 = std::min(to.x * s.width, s.left + s.w);
    const float y0 = std::max(from.y * s.height, low), y1 = std::min(to.y * s.height, low + s.h);
    if (x1 <= x0 || y1 <= y0) return;
    quad(s.page, {s.x + x0 - s.left, s.y + (s.height - s.top - y1), x1 - x0, y1 - y0},
         {where.x + x0 * kx, where.y + y0 * ky, (x1 - x0) * kx, (y1 - y0) * ky}, tint, tint);
}

void Painter::sprite(const Sprite& s, const Rect& where, const Colour& tint) {
    if (!s.isFrame()) return piece(s, where, {0, 0}, {1, 1}, tint);
    const float left = s.cut[0], top = s.cut[1], right = s.cut[2], bottom = s.cut[3];
    // A box smaller than the borders shrinks them alike.
    const float k = std::min({1.f, where.w / std::max(1.f, left + right), where.h / std::max(1.f, top + bottom)});
    const float xs[4] = {where.x, where.x + left * k, where.right() - right * k, where.right()};
    const float ys[4] = {where.top(), where.top() - top * k, where.y + bottom * k, where.y};
    const float us[4] = {0, left, s.width - right, s.width}, vs[4] = {0, top, s.height - bottom, s.height};
    for (int row = 0; row < 3; row++)
        for (int column = 0; column < 3; column++) {
            // Trimmed borders: only the part that lies on the page.
            float u0 = std::max(us[column], s.left), u1 = std::min(us[column + 1], s.left + s.w);
            float v0 = std::max(vs[row], s.top), v1 = std::min(vs[row + 1], s.top + s.h);
            float w = us[column + 1] - us[column], h = vs[row + 1] - vs[row];
            if (u1 <= u0 || v1 <= v0) continue;
            float dx = (xs[column + 1] - xs[column]) / w, dy = (ys[row] - ys[row + 1]) / h;
            Rect to{xs[column] + (u0 - us[column]) * dx, ys[row] - (v1 - vs[row]) * dy, (u1 - u0) * dx, (v1 - v0) * dy};
            if (to.w > 0 && to.h > 0)
                quad(s.page, {s.x + u0 - s.left, s.y + v0 - s.top, u1 - u0, v1 - v0}, to, tint, tint);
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
    for (const MeshCorner& c : corners)
        push(c.at, c.colour, (s.x + c.onSprite.x * s.width - s.left) / size.width,
             (s.y + c.onSprite.y * s.height - s.top) / size.height);
    for (int i : triangles) indices_.push_back(first + i);
}

}  // namespace engine

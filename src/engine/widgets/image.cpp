#include "engine/widgets/image.h"

#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/draw/world_scale.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

namespace engine {

COMPONENT(Image);

void Image::settings(Settings& s) {
    std::string name;
    s("sprite", name);
    s("colour", colour);
    s("fill", fill);
    s("amount", amount);
    s("glows", glows);
    if (!name.empty()) setSprite(name);
}

void Image::setSprite(std::string_view name) { sprite_ = name.empty() ? nullptr : &engine::sprite(name); }

void Image::setGrey(bool grey) {
    if (!sprite_) return;
    std::string name = sprite_->name.substr(0, sprite_->name.find(":grey"));
    const Sprite* wanted = findSprite(grey ? name + ":grey" : name);
    if (wanted) sprite_ = wanted;
}

Vec2 Image::naturalSize() const {
    return sprite_ && !sprite_->isFrame() ? Vec2{sprite_->width, sprite_->height} : Vec2{};
}

void Image::onDraw(Painter& painter) {
    if (!sprite_ || colour.a <= 0) return;
    const Colour tint = colour;
    Rect where = node().rect();
    if (!node().isBox()) {
        const Vec2 size = Vec2{sprite_->width, sprite_->height} * worldUnit;
        where = {-size.x / 2, -size.y / 2, size.x, size.y};
    }
    const float part = clamp01(amount);
    painter.glow = glows;
    if (fill == Fill::None) painter.sprite(*sprite_, where, tint);
    else if (fill == Fill::Round) drawRound(painter, where, tint);
    // A frame grows to its place, so that its end stays round; a picture is uncovered.
    else if (sprite_->isFrame()) {
        if (fill == Fill::Right) where.w *= part;
        else where.h *= part;
        if (part > 0) painter.sprite(*sprite_, where, tint);
    } else {
        const Vec2 to = fill == Fill::Right ? Vec2{part, 1} : Vec2{1, part};
        painter.piece(*sprite_, where, {0, 0}, to, tint);
    }
    painter.glow = false;
}

void Image::drawRound(Painter& painter, const Rect& where, const Colour& tint) {
    // A fan from the middle over the square's edge, clockwise from the top.
    std::vector<MeshCorner> corners{{where.center(), tint, {0.5f, 0.5f}}};
    std::vector<int> triangles;
    const float end = clamp01(amount) * 8;
    // It stays on the painted pixels. Beyond them lies another sprite or the page's edge, and one corner outside the
    // page makes the renderer drop the whole batch.
    const Sprite& s = *sprite_;
    auto painted = [](float at, float from, int pixels, float size) {
        return std::clamp(at, from / size, (from + float(pixels)) / size);
    };
    auto edge = [&](float step) {
        const float a = step * 0.78539816f, x = std::sin(a), y = std::cos(a),
                    k = 0.5f / std::max(std::abs(x), std::abs(y));
        const Vec2 on{painted(0.5f + x * k, s.left, s.w, s.width), painted(0.5f - y * k, s.top, s.h, s.height)};
        corners.push_back({{where.x + on.x * where.w, where.top() - on.y * where.h}, tint, on});
        if (corners.size() > 2)
            triangles.insert(triangles.end(), {0, int(corners.size()) - 2, int(corners.size()) - 1});
    };
    for (float step = 0; step < end; step++) edge(step);
    edge(end);
    painter.mesh(*sprite_, corners, triangles);
}

}  // namespace engine

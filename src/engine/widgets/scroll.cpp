/*
 * Moves the child "Content" behind a clipping window. Drags, wheel, coasting and the jumps to a
 * piece end in setOffset, which clamps to reach and raises `moved`. The offset is measured from
 * the content's actual place, not stored. It grows downward while y points up, hence the opposite
 * signs for y.
 */
#include "engine/widgets/scroll.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

namespace engine {

COMPONENT(Scroll);

void Scroll::settings(Settings& s) {
    s("across", across_);
    s("down", down_);
    node().clips = true;
}

Node* Scroll::content() const { return node().find("Content"); }

Vec2 Scroll::reach() const {
    const Node* inside = content();
    if (!inside) return {};
    const Vec2 more = inside->size() * inside->scale() - node().size();
    return {across_ ? std::max(0.f, more.x) : 0, down_ ? std::max(0.f, more.y) : 0};
}

Vec2 Scroll::offset() const {
    const Node* inside = content();
    if (!inside) return {};
    // From the window's upper left corner to the content's.
    const Rect window = node().rect(), own = inside->rect();
    const Vec2 corner = node().matrix().inverse() * (inside->matrix() * Vec2{own.x, own.top()});
    return {window.x - corner.x, corner.y - window.top()};
}

void Scroll::setOffset(Vec2 wanted) {
    Node* inside = content();
    if (!inside) return;
    const Vec2 most = reach(), now = offset();
    // Content 1000 high in a window of 400 has a reach of 600, so a wish for 700 becomes 600.
    wanted = {std::clamp(wanted.x, 0.f, most.x), std::clamp(wanted.y, 0.f, most.y)};
    if ((wanted - now).length() < 0.01f) return;
    inside->setPosition(inside->position() + Vec2{now.x - wanted.x, wanted.y - now.y});
    moved();
}

void Scroll::show(const Node& piece) {
    const Vec2 middle = node().matrix().inverse() * (piece.matrix() * piece.rect().center());
    const Vec2 away = middle - node().rect().center();
    // Ends a fling, which would carry the piece away again.
    speed = {};
    setOffset(offset() + Vec2{away.x, -away.y});
}

void Scroll::uncover(const Node& piece, float air) {
    const Rect own = piece.rect();
    const float bottom = (node().matrix().inverse() * (piece.matrix() * Vec2{own.x, own.y})).y - air;
    speed = {};
    if (bottom < node().rect().y) setOffset(offset() + Vec2{0, node().rect().y - bottom});
}

void Scroll::onDrag(Vec2, Vec2 moved) {
    const float k = 1 / std::max(node().matrix().scale().x, 1e-6f);
    // Gathers all drags of a frame; onFrame turns the sum into a speed.
    pull_ += moved * k;
    setOffset(offset() + Vec2{-moved.x, moved.y} * k);
}

bool Scroll::onWheel(float steps) {
    if (reach() == Vec2{}) return false;
    setOffset(offset() - (down_ ? Vec2{0, steps * 90} : Vec2{steps * 90, 0}));
    return true;
}

void Scroll::onFrame() {
    const float step = frameTime().step();
    if (step <= 0) return;
    if (pulled_) {
        // Averaging evens out jerky frames, and a finger that rests halves the speed each frame,
        // so letting go then hardly flings.
        speed = mix(speed, pull_ / step, 0.5f);
        pull_ = {};
    } else if (speed != Vec2{}) {
        const Vec2 before = offset();
        setOffset(before + Vec2{-speed.x, speed.y} * step);
        // The power makes the slowing independent of the frame rate: 8% of the speed is left after
        // a second.
        speed *= std::pow(0.08f, step);
        if (speed.length() < 20 || offset() == before) speed = {};
    }
}

}  // namespace engine

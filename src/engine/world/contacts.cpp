/*
 * Keeps a list of the enabled colliders and compares them pair by pair. An overlap is remembered
 * on both sides, in the inside_ list of each collider, and the two lists must always change
 * together. meetAll compares the geometry with that memory and raises entered or left only on a
 * change, while onDisabled ends the overlaps of a collider that drops out.
 */
#include "engine/world/contacts.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

namespace engine {

COMPONENT(Collider);

static std::vector<Ref<Collider>>& all() {
    static std::vector<Ref<Collider>> list;
    return list;
}

void Collider::settings(Settings& s) {
    s("shape", shape);
    s("offset", offset);
    s("radius", radius);
    s("size", size);
    s("layer", layer);
}
void Collider::onEnabled() { all().push_back(this); }

// Empty references are dropped from the list along with this one. The overlaps are moved out of
// inside_ before any event is raised, so a listener that changes inside_ cannot disturb the loop.
void Collider::onDisabled() {
    std::erase_if(all(), [this](auto& c) { return c.get() == this || !c; });
    for (auto& other : std::exchange(inside_, {})) {
        if (!other) continue;
        std::erase_if(other->inside_, [this](auto& c) { return c.get() == this; });
        other->left(*this);
        left(*other);
    }
}

std::vector<Collider*> Collider::inside() const {
    std::vector<Collider*> now;
    for (auto& c : inside_)
        if (c) now.push_back(c);
    return now;
}

// A circle of radius 0.5 at x 0 and a box 2 wide at x 1.4 leave a gap of 1.4 - 1 = 0.4, which is
// within 0.5, so they touch. Two boxes are allowed no gap, but edges that just meet count.
bool Collider::touches(const Collider& other) const {
    const Vec2 a = node().matrix() * offset, b = other.node().matrix() * other.offset;
    const Vec2 ka = node().matrix().scale(), kb = other.node().matrix().scale();
    const bool roundA = shape == Shape::Circle, roundB = other.shape == Shape::Circle;
    if (roundA && roundB) return (a - b).length() <= radius * ka.x + other.radius * kb.x;
    const Vec2 away{std::abs(a.x - b.x), std::abs(a.y - b.y)};
    // What a circle adds to a box is its radius towards the box's nearest point.
    const Vec2 half = (roundA ? Vec2{} : size * ka * 0.5f) + (roundB ? Vec2{} : other.size * kb * 0.5f);
    const Vec2 gap{std::max(0.f, away.x - half.x), std::max(0.f, away.y - half.y)};
    return gap.length() <= (roundA ? radius * ka.x : 0) + (roundB ? other.radius * kb.x : 0);
}

void Collider::meetAll() {
    // Works on a copy, because listeners may enable or disable colliders and so change the list
    // during the loop. One enabled meanwhile is first tested in the next call.
    const std::vector<Ref<Collider>> now = all();
    for (size_t i = 0; i < now.size(); i++)
        for (size_t k = i + 1; k < now.size(); k++) {
            if (!now[i] || !now[k]) continue;  // a listener may send either back to its pool
            Collider &a = *now[i], &b = *now[k];
            const bool before = std::any_of(a.inside_.begin(), a.inside_.end(), [&](auto& c) { return c.get() == &b; });
            if (a.touches(b) == before) continue;
            // Both lists are updated before the events, so a listener that calls inside() sees the
            // new state.
            if (before) {
                std::erase_if(a.inside_, [&](auto& c) { return c.get() == &b; });
                std::erase_if(b.inside_, [&](auto& c) { return c.get() == &a; });
            } else {
                a.inside_.push_back(&b);
                b.inside_.push_back(&a);
            }
            (before ? a.left : a.entered)(b);
            // Listeners of the first event may have released either collider, so both are checked
            // again.
            if (now[i] && now[k]) (before ? b.left : b.entered)(a);
        }
}

}  // namespace engine

/*
 * Turns an element's attributes into a node's transform, look and anchors. The tag decides the
 * placement: a `thing` gets a plain point, a `canvas` none here, and other tags become boxes,
 * worked out per axis by `Side` from the attributes, the pivot and the natural size of the
 * components.
 */
#include "engine/scene/place.h"

#include "engine/scene/settings.h"
#include "engine/tree/node.h"

namespace engine {
namespace {

/// One direction of a box: its distance from the lower side (left, bottom) and the upper one (right, top).
struct Side {
    float anchorMin = 0.5f, anchorMax = 0.5f, size = 0, position = 0;

    Side(const Markup& m, const char* low, const char* high, const char* length, const char* shift, float pivot,
         float natural) {
        float fromLow = 0, fromHigh = 0, moved = 0;
        size = natural;
        Settings read(m);
        read(low, fromLow);
        read(high, fromHigh);
        read(length, size);
        read(shift, moved);
        const bool hasLow = m.get(low).has_value(), hasHigh = m.get(high).has_value();
        const bool hasSize = natural > 0 || m.get(length).has_value();
        if ((hasLow && hasHigh) || !hasSize) {
            anchorMin = 0;
            anchorMax = 1;
            // The size is relative to the parent: distances of 20 and 40 store -60, so in a parent
            // of 400 the box is 340 long. With a pivot of 0.5 the position is 10 - 20 = -10 from
            // the parent's middle.
            size = -fromLow - fromHigh;
            position = fromLow * (1 - pivot) - fromHigh * pivot;
        } else if (hasLow || hasHigh) {
            anchorMin = anchorMax = hasLow ? 0.f : 1.f;
            // The distance runs from the named side to the pivot: `right="20"` with a size of 100
            // and a pivot of 0.5 gives -70.
            position = hasLow ? fromLow + size * pivot : -fromHigh - size * (1 - pivot);
        } else {
            // Shifts the pivot so that the middle of the box stays on the middle of the parent.
            position = (pivot - 0.5f) * size;
        }
        position += moved;
    }
};

}  // namespace

void place(Node& node, const Markup& markup) {
    Settings read(markup);
    Vec2 at, scale{1, 1};
    float turn = 0, factor = 1;
    bool hidden = false;
    read("scale", factor);
    read("scale-xy", scale);
    read("turn", turn);
    read("opacity", node.opacity);
    read("order", node.order);
    read("hidden", hidden);
    read("clips", node.clips);
    node.setRotation(turn);
    node.setScale(scale * factor);
    if (markup.tag() == "thing") {
        read("at", at);
        node.setPosition(at);
    } else if (markup.tag() != "canvas") {
        Vec2 pivot{0.5f, 0.5f}, natural;
        read("pivot", pivot);
        // The components must be attached by now, or their natural size is missed.
        for (auto& component : node.components()) {
            Vec2 size = component->naturalSize();
            natural = {std::max(natural.x, size.x), std::max(natural.y, size.y)};
        }
        Side h(markup, "left", "right", "width", "x", pivot.x, natural.x);
        Side v(markup, "bottom", "top", "height", "y", pivot.y, natural.y);
        node.setAnchors({{h.anchorMin, v.anchorMin}, {h.anchorMax, v.anchorMax}, pivot, {h.size, v.size}});
        node.setPosition({h.position, v.position});
    }
    // Without a `needs` attribute the comparison holds too, so the node is shown.
    node.show(!hidden && markup.get("needs") != "");
}

}  // namespace engine

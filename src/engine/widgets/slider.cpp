/*
 * Turns touches and calls into a value within a range and shows it by the fill and the knob.
 * Presses and drags reach set through pull; it rounds, clamps, and acts only on a real change.
 */
#include "engine/widgets/slider.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"
#include "engine/widgets/image.h"

namespace engine {

COMPONENT(Slider);

void Slider::settings(Settings& s) {
    s("least", least_);
    s("most", most_);
    s("value", value_);
    s("whole", whole_);
    s("usable", usable);
}

void Slider::setRange(float least, float most, bool whole) {
    least_ = least;
    most_ = std::max(least, most);
    whole_ = whole;
    set(value_);
    // Needed even when the value stays: 5 is half of 0 to 10 but a quarter of 0 to 20.
    look();
}

void Slider::set(float value) {
    value = std::clamp(whole_ ? std::round(value) : value, least_, most_);
    if (value == value_) return;
    value_ = value;
    // Drawn before the event, so a handler that sets another value has the last word.
    look();
    changed(value);
}

void Slider::pull(Vec2 at) {
    const Rect area = node().rect();
    const Vec2 own = node().matrix().inverse() * at;
    if (area.w > 0) set(least_ + clamp01((own.x - area.x) / area.w) * (most_ - least_));
}

void Slider::look() {
    const float part = most_ > least_ ? (value_ - least_) / (most_ - least_) : 0;
    if (Node* fill = node().find("Fill"))
        if (auto* image = fill->get<Image>()) image->amount = part;
    if (Node* knob = node().find("Knob")) {
        Anchors anchors = knob->anchors();
        anchors.min.x = anchors.max.x = part;
        knob->setAnchors(anchors);
    }
}

}  // namespace engine

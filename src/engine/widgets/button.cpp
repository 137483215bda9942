/*
 * Turns touches into clicks, repeats and the matching look. A press sinks the button and may start
 * the repeat() routine, which is stopped when the finger leaves or lifts, or when the button is
 * disabled or made unusable. Changes of look go through look(), which picks the sprite and moves
 * the face.
 */
#include "engine/widgets/button.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"
#include "engine/widgets/image.h"

namespace engine {

COMPONENT(Button);

void Button::settings(Settings& s) {
    s("sprite", sprite_);
    s("pressed", pressed_);
    s("unusable", unusable_);
    s("usable", usable);
    s("sink", sink_);
    s("repeat-after", repeatAfter_);
    s("repeat-every", repeatEvery_);
}

void Button::press() {
    if (usable && isActive()) clicked();
}

void Button::setUsable(bool on) {
    usable = on;
    if (!on) repeating_.stop();
    look(false);
}

bool Button::setDimmed(bool on) {
    if (unusable_.empty()) return false;
    dimmed_ = on;
    look(sunk_);
    return true;
}

void Button::look(bool pressed) {
    auto* image = node().get<Image>();
    // Unusable or dimmed wins over pressed, and a state without its own sprite falls back to
    // `sprite_`.
    const std::string& wanted = !usable || dimmed_ ? unusable_ : pressed ? pressed_ : sprite_;
    if (image && !sprite_.empty()) image->setSprite(wanted.empty() ? sprite_ : wanted);
    // The face is moved by an offset, so a repeated call with the same state must not move it
    // again.
    if (pressed == sunk_) return;
    sunk_ = pressed;
    if (Node* face = node().find("Face")) face->setPosition(face->position() + Vec2{0, pressed ? -sink_ : sink_});
}

void Button::onPress(Vec2) {
    under_ = true;
    hasRepeated_ = false;
    look(true);
    if (repeatAfter_ > 0) rerun(repeating_, repeat());
}

void Button::onHover(bool inside) {
    under_ = inside;
    look(inside);
    if (!inside) repeating_.stop();
}

void Button::onRelease() {
    repeating_.stop();
    look(false);
    // False if the finger had slid off. It is cleared before the handlers run.
    if (std::exchange(under_, false)) released();
}

void Button::onClick(Vec2) {
    if (!hasRepeated_) clicked();
}

void Button::onDisabled() {
    repeating_.stop();
    look(false);
}

Routine Button::repeat() {
    co_await seconds(repeatAfter_);
    // In a long frame it repeats as often as it would have in short ones.
    for (float waited = repeatEvery_;; waited += frameTime().step()) {
        for (int times = int(waited / repeatEvery_ + 1e-3f); times > 0 && isActive(); times--) {
            hasRepeated_ = true;
            waited = 0;
            repeated();
        }
        co_await nextFrame();
    }
}

}  // namespace engine

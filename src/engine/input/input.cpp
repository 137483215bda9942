/*
 * Turns queued finger, wheel and key input into calls on widgets. press, drag and release only
 * record state in fingers_; deliver later walks those fingers, and endFrame drops the lifted ones
 * and clears the per-frame flags, so it must come after deliver. The list of holds outlives the
 * frame: begin adds an entry for a touched widget, move may turn it into a drag, and end settles
 * release and click. A finger without a hold has nothing more to tell the widgets.
 */
#include "engine/input/input.h"

#include "engine/draw/screen.h"
#include "engine/input/touchable.h"
#include "engine/tree/node.h"
#include "engine/widgets/input_field.h"

namespace engine {
namespace {

/// What one finger is doing to the widgets.
struct Hold {
    int finger;
    Ref<Touchable> pressed;  ///< none once it has become a drag of something else
    Ref<Touchable> dragged;
    Vec2 from;
    bool inside = true, far = false;
};
std::vector<Hold> holds;

/// A finger trembles; only beyond this many canvas units it drags.
constexpr float trembling = 14;

Touchable* dragTarget(Touchable* from) {
    for (Node* at = from ? &from->node() : nullptr; at; at = at->parent())
        if (auto* t = at->get<Touchable>(); t && t->isActive() && t->usable && t->takesDrags()) return t;
    return nullptr;
}

// The text field loses its focus before the touch is dispatched, even if no widget was hit. An
// unusable widget still gets a hold, but no onPress.
void begin(const Finger& finger) {
    Touchable* touched = touchableAt(finger.at);
    InputField::blurUnless(touched);
    if (!touched) return input().onTouch(finger.at);
    holds.push_back({finger.id, touched, nullptr, finger.at});
    if (touched->usable) touched->onPress(finger.at);
}

void move(Hold& hold, const Finger& finger) {
    if (hold.dragged) return hold.dragged->onDrag(finger.at, finger.moved);
    // Positions are pixels, so the limit is scaled: at a scale of 2 the finger must go more than
    // 28 pixels.
    if (!hold.far && (finger.at - hold.from).length() > trembling * screen().scale()) {
        // Set even if nothing takes drags, so the search for a target runs once per touch.
        hold.far = true;
        Touchable* target = dragTarget(hold.pressed);
        if (target) {
            // A parent takes over, for example a list under a button: the pressed widget is let go
            // without a click, and clearing the reference keeps end from releasing it twice.
            if (target != hold.pressed.get() && hold.pressed && hold.pressed->usable) {
                hold.pressed->onHover(false);
                hold.pressed->onRelease();
                hold.pressed = nullptr;
            }
            hold.dragged = target;
            target->onDragBegin(hold.from);
            // The first drag step covers the whole way from the press, so the distance spent on
            // the threshold is not lost.
            if (hold.dragged) hold.dragged->onDrag(finger.at, finger.at - hold.from);
            return;
        }
    }
    // onHover is called only when the finger crosses the border, not on each move.
    if (hold.pressed && hold.pressed->usable && hold.inside != hold.pressed->contains(finger.at)) {
        hold.inside = !hold.inside;
        hold.pressed->onHover(hold.inside);
    }
}

// The click is decided before onRelease runs, and the reference is tested again afterwards because
// that callback may change things. A far move that found no drag target still clicks if it ends
// inside.
void end(Hold hold, const Finger& finger) {
    const bool dragged = hold.dragged.get() != nullptr;
    if (dragged) hold.dragged->onDragEnd(finger.at);
    if (!hold.pressed || !hold.pressed->usable) return;
    const bool click = hold.inside && !dragged && hold.pressed->isActive();
    hold.pressed->onRelease();
    if (click && hold.pressed) hold.pressed->onClick(finger.at);
}

}  // namespace

// Skips lifted fingers, so an id that is released and pressed again within one frame gets a second
// entry. The older entry is delivered first.
Finger* Input::finger(int id) {
    auto found = std::find_if(fingers_.begin(), fingers_.end(), [&](Finger& f) { return f.id == id && !f.ended; });
    return found == fingers_.end() ? nullptr : &*found;
}

void Input::press(int id, Vec2 at) {
    if (!finger(id)) fingers_.push_back({id, at, {}, true, false});
}
void Input::drag(int id, Vec2 at) {
    if (Finger* f = finger(id)) {
        // Adds up over several calls in a frame: x going from 10 to 13 to 18 gives 8.
        f->moved += at - f->at;
        f->at = at;
    }
}
void Input::release(int id, Vec2 at) {
    // The last move must come first, since a finger marked as ended is no longer found.
    drag(id, at);
    if (Finger* f = finger(id)) f->ended = true;
}
void Input::wheel(Vec2 at, float steps) { wheels_.push_back({at, steps}); }

void Input::endFrame() {
    std::erase_if(fingers_, [](const Finger& f) { return f.ended; });
    for (Finger& f : fingers_) f.began = false, f.moved = {};
}

void Input::deliver() {
    backNow_ = std::exchange(back_, false);
    // A copy, because callbacks may feed new input and so change fingers_ during the loop.
    const std::vector<Finger> now = fingers_;
    // Read once per call. The lock stops new presses and wheel steps; holds that already exist
    // still move and end.
    const bool locked = lock.held();
    for (const Finger& f : now) {
        if (f.began && !locked) begin(f);
        auto hold = std::find_if(holds.begin(), holds.end(), [&](Hold& h) { return h.finger == f.id; });
        if (hold == holds.end()) continue;
        if (f.moved != Vec2{}) move(*hold, f);
        if (!f.ended) continue;
        // The hold leaves the list before end calls the widget, so callbacks no longer find it
        // there. A finger that began and ended in one frame passes through begin and end in the
        // same round.
        Hold last = *hold;
        holds.erase(hold);
        end(last, f);
    }
    for (const Wheel& w : std::exchange(wheels_, {}))
        for (Node* at = locked || !touchableAt(w.at) ? nullptr : &touchableAt(w.at)->node(); at; at = at->parent())
            if (auto* t = at->get<Touchable>(); t && t->isActive() && t->onWheel(w.steps)) break;
    // Typed text goes in before the keys, whatever order they arrived in; without a focused field
    // both are dropped.
    if (InputField* field = InputField::focused()) {
        if (!typed_.empty()) field->type(typed_);
        for (Key key : keys_) key == Key::Erase ? field->erase() : field->submit();
    }
    typed_.clear();
    keys_.clear();
}

Input& input() {
    static Input one;
    return one;
}

}  // namespace engine

/*
 * Plays keyframe curves on the nodes of a screen. One move is read per child element, then parts
 * binds its target and notes the place at rest, and run shows the motion frame by frame through
 * showAt. Positions are added to the place at rest, while scale, turn and opacity replace the
 * node's values.
 */
#include "engine/widgets/motion.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"

namespace engine {

COMPONENT(Motion);

void Motion::settings(Settings& s) {
    s("name", name);
    s("length", length_);
    s("loops", loops_);
    s("auto", auto_);
    for (const Markup& child : s.markup().children(Markup::Whose::Template)) {
        Move& move = moves_.emplace_back();
        Settings read(child);
        read("target", move.target);
        read("x", move.x);
        read("y", move.y);
        read("scale", move.scale);
        read("turn", move.turn);
        read("opacity", move.opacity);
        child.complainOfUnread();
    }
}

void Motion::parts(Binder& b) {
    for (Move& move : moves_) {
        b(move.target, move.node);
        if (move.node) move.from = move.node->position();
    }
}

void Motion::showAt(float time) {
    for (Move& m : moves_) {
        if (!m.node) continue;
        // An axis without a curve stays at its place at rest; without both, the position isn't
        // touched.
        if (!m.x.empty() || !m.y.empty())
            m.node->setPosition(m.from + Vec2{m.x.empty() ? 0 : m.x.at(time), m.y.empty() ? 0 : m.y.at(time)});
        if (!m.scale.empty()) m.node->setScale(m.scale.at(time));
        if (!m.turn.empty()) m.node->setRotation(m.turn.at(time));
        if (!m.opacity.empty()) m.node->opacity = clamp01(m.opacity.at(time));
    }
}

void Motion::play() { rerun(running_, run()); }
void Motion::onEnabled() {
    if (auto_) play();
}

Routine Motion::run() {
    do {
        for (float time = 0; time < length_; time += frameTime().step()) {
            showAt(time);
            co_await nextFrame();
        }
    } while (loops_);
    // Steps seldom land on the length, so the end is shown exactly. A looping motion doesn't get
    // here.
    showAt(length_);
    finished();
}

}  // namespace engine

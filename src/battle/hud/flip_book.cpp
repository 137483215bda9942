/*
 * Plays a strip of sprites on its node's Image in battle time. Enabling sets the clock, onFrame
 * shows the sprite for the elapsed share of the length, and disabling puts the first one back.
 */
#include "battle/hud/flip_book.h"

#include "battle/units/character.h"
#include "engine/base/random.h"
#include "engine/draw/sprites.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"
#include "engine/widgets/image.h"

using namespace engine;

COMPONENT(FlipBook);

void FlipBook::settings(Settings& s) {
    std::string name;
    int count = 6;
    s("sprite", name);
    s("count", count);
    s("length", length_);
    s("loops", loops_);
    for (int i = 1; i <= count; i++) moments_.push_back(&sprite(name + std::to_string(i)));
}

// A looping strip starts at a random time, so that several enabled together don't move in step.
void FlipBook::onEnabled() { time_ = loops_ ? visualRandom().between(0, length_) : 0; }

void FlipBook::onFrame() {
    time_ += battleTime().step();
    if (loops_) time_ = std::fmod(time_, length_);
    // Six frames over 0.5 s at time 0.25 give index 3. A strip that doesn't loop runs past its
    // end, so the index is held at the last frame.
    const size_t moment = size_t(time_ / length_ * float(moments_.size()));
    node().get<Image>()->setSprite(moments_[std::min(moment, moments_.size() - 1)]);
}

void FlipBook::onDisabled() { node().get<Image>()->setSprite(moments_.front()); }

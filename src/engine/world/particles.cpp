/*
 * Simulates and draws a cloud of short-lived sprites. New ones come from the steady rate in
 * onFrame or from burst, and both go through add, which rolls the dice for each particle. onFrame
 * then ages, moves and removes them, and onDraw derives size and colour from the share of life
 * that has passed. Positions are kept relative to the emitter's centre.
 */
#include "engine/world/particles.h"

#include "engine/base/angle.h"
#include "engine/base/random.h"
#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/draw/world_scale.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"

namespace engine {

COMPONENT(Particles);

void Particles::settings(Settings& s) {
    // The sprite used when the settings name none.
    std::string name = "ui/glow";
    s("sprite", name);
    s("rate", rate);
    s("life", life_);
    s("least-speed", speedMin_);
    s("most-speed", speedMax_);
    s("angle", angle_);
    s("spread", spread_);
    s("area", area_);
    s("pull", pull_);
    s("size", scale_);
    s("size-over-life", size_);
    s("spin", spin_);
    s("from", from_);
    s("to", to_);
    s("glows", glows_);
    s("emits", emitting_);
    s("points", points_);
    sprite_ = &sprite(name);
}

// Life is rolled at 0.7 to 1 times life_, never above it, which lets length() serve as the upper
// bound for a burst.
void Particles::add() {
    Random& dice = visualRandom();
    const Vec2 direction = directionOf(angle_ + dice.between(-spread_, spread_));
    const float speed = dice.between(speedMin_, speedMax_);
    flying_.push_back({{dice.between(-0.5f, 0.5f) * area_.x, dice.between(-0.5f, 0.5f) * area_.y},
                       direction * speed,
                       0,
                       life_ * dice.between(0.7f, 1),
                       dice.between(0, 360),
                       dice.between(-spin_, spin_),
                       scale_ * dice.between(0.7f, 1.2f)});
}

void Particles::burst(int count) {
    while (count-- > 0) add();
}

void Particles::onFrame() {
    const float step = clock->step() * simulationSpeed;
    // due_ carries the fraction of a particle over to the next frame. At a rate of 10 and a step
    // of 0.25 s, 2.5 are due: two are added and 0.5 waits. Without it, a low rate would emit
    // nothing at short steps.
    if (emitting_)
        for (due_ += rate * step; due_ >= 1; due_--) add();
    for (Flyer& f : flying_) {
        f.age += step;
        // The pull changes the speed first, and the new speed then moves the particle.
        f.speed += pull_ * step;
        f.at += f.speed * step;
        f.turn = points_ ? degreesOf(f.speed) : f.turn + f.spin * step;
    }
    std::erase_if(flying_, [](const Flyer& f) { return f.age >= f.life; });
}

void Particles::onDraw(Painter& painter) {
    if (!sprite_) return;
    // Sizes are scaled by worldUnit in the world, but taken as they are on a box node.
    const float unit = node().isBox() ? 1 : worldUnit;
    painter.glow = glows_;
    for (const Flyer& f : flying_) {
        const float t = f.age / f.life, size = f.size * unit * (size_.empty() ? 1 : size_.at(t));
        painter.sprite(*sprite_, Matrix::place(f.at, f.turn, {size, size}), mix(from_, to_, t));
    }
    // The painter is shared, so the glow must not carry over to what is drawn next.
    painter.glow = false;
}

}  // namespace engine

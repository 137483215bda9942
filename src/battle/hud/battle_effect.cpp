/*
 * Takes a one-shot effect from the object pool, places it, lets its motions and particles run
 * until its length is over, then hands it back. show() sets the node up before play() starts
 * everything; onFrame() adds up time on the chosen clock and calls Release(). Figures stay hidden
 * until the caller starts a clip on them with playClip().
 */
#include "battle/hud/battle_effect.h"

#include "battle/hud/places.h"
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/widgets/motion.h"
#include "engine/world/particles.h"

using namespace engine;

COMPONENT(BattleEffect);

void BattleEffect::settings(Settings& s) {
    PoolingObject::settings(s);
    s("length", length_);
    s("sparks", sparks_);
    s("lies", lies_);
    s("real-time", realTime_);
}

BattleEffect* BattleEffect::show(const std::string& key, Vec2 at, int order, float scale, float degrees) {
    auto* effect = game().ObjectPoolManager()->GetObject<BattleEffect>(key);
    if (!effect) return nullptr;
    Node& node = effect->node();
    node.setWorldPosition(at);
    node.setScale(scale);
    node.setRotation(degrees);
    node.order = order;
    effect->play();
    return effect;
}

void BattleEffect::play() {
    time_ = 0;
    // A pooled effect still carries the clock of its last showing, which endAfter() may have
    // changed, so it is chosen anew.
    clock_ = realTime_ ? &frameTime() : &battleTime();
    for (Figure* figure : node().all<Figure>()) figure->node().hide();
    for (Motion* motion : node().all<Motion>()) motion->play();
    for (Particles* particles : node().all<Particles>()) particles->burst(sparks_);
}

Figure& BattleEffect::playClip(const char* child, const std::string& clip, float speed, const Clock& clock) {
    Figure& figure = *node().find(child)->get<Figure>();
    figure.node().show();
    figure.speed = speed;
    figure.clock = &clock;
    figure.play(clip, false, 0, 0);
    return figure;
}

void BattleEffect::endAfter(float seconds, const Clock& clock) {
    length_ = seconds;
    clock_ = &clock;
}

void BattleEffect::onFrame() {
    if (lies_) passWithGround(node());
    time_ += clock_->step();
    if (time_ >= length_) Release();
}

void BattleEffect::Release() {
    // Listeners are told while the effect is still out of the pool.
    OnEndAnimation();
    PoolingObject::Release();
}

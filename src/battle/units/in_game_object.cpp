/*
 * Runs a prop on the battle's time: each frame it may scroll with the ground, takes its draw order
 * from its height, calls out and walks. Move and PlaySpeechBubble only store what to do, and
 * onFrame carries it out. Walking comes last, because arrival releases the prop through its
 * manager.
 */
#include "battle/units/in_game_object.h"

#include "battle/in_game_manager.h"
#include "battle/units/character.h"
#include "battle/units/in_game_object_manager.h"
#include "core/game_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/world/draw_order.h"

using namespace engine;

COMPONENT(InGameObject);

/// A call is seen for three seconds, then it is quiet for as long.
constexpr float callTime = 3, callsEvery = 6;

void InGameObject::settings(Settings& s) {
    PoolingObject::settings(s);
    s("passes", passes_);
    s("speed", m_fMoveSpeed);
}

void InGameObject::Init() {
    for (Figure* one : node().all<Figure>()) one->clock = &battleTime();
    PoolingObject::Init();
}

Figure* InGameObject::figure() const {
    // The first visible figure is the skin now shown, so the bubble belongs to the right speaker.
    for (Figure* one : node().all<Figure>())
        if (one->node().isVisible()) return one;
    return nullptr;
}

void InGameObject::Spawn(Vec2 position) { node().setWorldPosition(position); }

float InGameObject::GetWidth() const {
    // A radius of 0.5 under a scale of 2 gives a width of 2.
    const auto* body = node().first<Collider>();
    return body ? body->radius * 2 * body->node().matrix().scale().x : 0;
}

void InGameObject::Setup(const std::string& character_name) {
    // A name that no child has hides all of them.
    for (Node* look : node().children()) look->show(look->name == character_name);
}

void InGameObject::Move(Vec2 to) {
    m_EndPosition = to;
    m_bStartMove = true;
}

void InGameObject::PlaySpeechBubble(const std::string& text, float fDelayTime) {
    m_strSpeechBubbleText = text;
    quietFor_ = fDelayTime;
}

void InGameObject::onFrame() {
    if (passes_) passWithGround(node());
    node().order = orderAt(node().worldPosition().y);
    if (!m_strSpeechBubbleText.empty()) callOut();
    if (m_bStartMove) walk();
}

void InGameObject::callOut() {
    quietFor_ -= battleTime().step();
    if (quietFor_ > 0) return;
    // Added and not assigned, so the overshoot is kept: from -0.02 the next wait is 5.98 seconds
    // and the rhythm does not drift.
    quietFor_ += callsEvery;
    if (Figure* speaker = figure())
        game().InGameManager()->said(*speaker, m_strSpeechBubbleText, callTime / std::max(1.f, battleTime().scale));
}

void InGameObject::walk() {
    const Vec2 left = m_EndPosition - node().worldPosition();
    const float step = m_fMoveSpeed * battleTime().step();
    // Ends once the rest fits into one step, so the prop never overshoots. Going through the
    // manager also takes it off the list there.
    if (left.length() <= step) return game().InGameManager()->InGameObjectManager->Release(*this);
    node().setWorldPosition(node().worldPosition() + left.normalized() * step);
}

void InGameObject::Release() {
    // The object is reused from the pool, so an old walk or call must not go on in its next use.
    m_bStartMove = false;
    m_strSpeechBubbleText.clear();
    PoolingObject::Release();
}

/*
 * Carries the guarded stone from setup through hits to its breaking. Setup gives it the hero's
 * health, TakeDamage lowers m_curHP and starts the flash that onFrame paints on the shield's
 * image, and at zero the change to Die lets begin play the break and hand on m_OnDieAction.
 */
#include "battle/raids/shield_stone.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/image.h"

using namespace engine;

COMPONENT(InGameObject_ShieldStone);

constexpr float breakTime = 1.5f, redTime = 0.25f, growTime = 0.25f;

void InGameObject_ShieldStone::parts(Binder& b) {
    Character::parts(b);
    b("Shield", shield_);
}

void InGameObject_ShieldStone::Setup() {
    m_bAntiStatusEffect = true;
    shield_->hide();
    SetupStatus(true);
    ChangeState(eState::Idle);
}

// A hero must already exist, since the stone's health is read from him.
void InGameObject_ShieldStone::SetupStatus(bool) {
    status.healthPoint = m_curHP = game().InGameManager()->CharacterManager->hero()->status.healthPoint;
}

void InGameObject_ShieldStone::ShowShield() {
    shield_->show();
    Timeline(battleTime()).ramp(growTime, [this](float t) { shield_->setScale(t); }).play(*this);
}

void InGameObject_ShieldStone::begin(eState next) {
    if (next != eState::Die) return loop("magic_stone_night");
    shield_->hide();
    act("magic_stone_night_break", breakTime, [this] { m_OnDieAction(); });
}

// The blow is reported before the isDead test, so hits on a broken stone are reported too; without
// an attacker there is no report.
void InGameObject_ShieldStone::TakeDamage(double amount, eDamageType type, Character* by) {
    if (by) game().InGameManager()->struck(*this, {amount, type}, *by);
    if (isDead()) return;
    // Stopping at zero makes the exact comparison below reliable.
    m_curHP = std::max(0.0, m_curHP - amount);
    redFor_ = redTime;
    if (m_curHP == 0) ChangeState(eState::Die);
}

void InGameObject_ShieldStone::onFrame() {
    Character::onFrame();
    redFor_ = std::max(0.f, redFor_ - time.step());
    const float white = redFor_ > 0 ? redFor_ / redTime : 1;
    Image& shield = *shield_->first<Image>();
    shield.colour = Colour{1, white, white}.withAlpha(shield.colour.a);
}

// Dropping the callbacks keeps them from firing in a later use.
void InGameObject_ShieldStone::Release() {
    m_OnDieAction.clear();
    redFor_ = 0;
    Character::Release();
}

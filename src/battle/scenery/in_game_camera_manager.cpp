/*
 * Moves the camera's node around a resting position, with shakes and close-ups as two timelines
 * that exclude each other. Battle events start the shakes, and a running hero ends them. A
 * close-up stops any shake and blocks new ones until it is over, while a change of mode stops both
 * and takes the camera's current distance as the new resting one.
 */
#include "battle/scenery/in_game_camera_manager.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/world/camera.h"

using namespace engine;

COMPONENT(InGameCameraManager);

constexpr float usualShake = 0.5f, usualShakeTime = 0.2f;

static bool heroRuns() {
    const Character* hero = game().InGameManager()->CharacterManager->hero();
    return hero && hero->state == eState::Move;
}

void InGameCameraManager::onStarted() {
    InGameManager& battle = *game().InGameManager();
    stepBack();
    battle.modeChanged.add(this, [this] { stepBack(); });
    // Amount and time must be set first, because Shake reads the time when it builds the timeline.
    battle.quake.add(this, [this](float amount, float seconds) {
        m_fShakeAmount = amount;
        m_fShakeTime = seconds;
        Shake(true, 1);
    });
    battle.struck.add(this, [this](Character& whom, const Blow& blow, Character&) {
        // A miss has power 0, which also stills a shake already running.
        if (whom.characterType == eCharacterType::CT_ENEMY && !heroRuns())
            Shake(false, blow.type == eDamageType::eMiss ? 0 : 1);
    });
}

void InGameCameraManager::onFrame() {
    if (m_ShakeCoroutine && heroRuns()) StopShake();
}

/// Whoever steps back also goes up a little, so that the road keeps its place in the picture.
void InGameCameraManager::stepBack() {
    m_FocusCoroutine.stop();
    m_fDefaultDistance = m_Camera->distance;
    // Two units beyond the usual distance raise the camera by 0.58.
    SetDefaultPosition({0, (m_fDefaultDistance - Camera::usualDistance) * 0.29f});
}

void InGameCameraManager::SetDefaultPosition(Vec2 at) {
    StopShake();
    m_CameraDefaultPosition = at;
    // During a close-up the position is only stored; the way back ends there.
    if (!m_FocusCoroutine) node().setPosition(at);
}

// --- shakes ---

void InGameCameraManager::Shake(bool forcefully, float powerMultiply) {
    // Set before the early return, since a running shake reads it at every step.
    m_fShakePowerMultiply = powerMultiply;
    if (!isActive() || m_FocusCoroutine || (m_ShakeCoroutine && !forcefully)) return;
    m_ShakeCoroutine.stop();
    auto tremble = [this](float) {
        // While the battle's time stands still, so does the picture.
        if (battleTime().step() == 0) return;
        const float away = visualRandom().insideCircle().x * m_fShakeAmount * m_fShakePowerMultiply;
        node().setPosition(m_CameraDefaultPosition + Vec2{away, 0});
    };
    m_ShakeCoroutine = Timeline(battleTime()).ramp(m_fShakeTime, tremble).call([this] { shakeEnded(); }).play(*this);
}

void InGameCameraManager::shakeEnded() {
    node().setPosition(m_CameraDefaultPosition);
    m_fShakeAmount = usualShake;
    m_fShakeTime = usualShakeTime;
    if (OnComplateShake) OnComplateShake();
}

void InGameCameraManager::StopShake() {
    if (!m_ShakeCoroutine) return;
    m_ShakeCoroutine.stop();
    node().setPosition(m_CameraDefaultPosition);
    // A shake that is cut short drops its callback uncalled.
    OnComplateShake = nullptr;
}

// --- zoom on a target ---

void InGameCameraManager::FocusTarget(Focus focus) {
    if (!isActive() || !m_bFocusCameraOn) return;
    // The shake ends before the position is read below, so the close-up starts from rest and not
    // from a shaken place.
    StopShake();
    m_FocusCoroutine.stop();
    constexpr float nearer = 2;  // units a second
    // With inTime 1.5 and delay 0.5 the approach lasts 1 second and comes 2 units nearer; the
    // delay is then spent waiting there. The delay must not exceed inTime.
    const float way = focus.inTime - focus.delay, far = m_Camera->distance, near = far - nearer * way;
    const Vec2 from = node().position(), to{focus.target.x * 0.25f, from.y};
    // Calling an empty std::function throws, so callbacks left out are skipped here.
    auto call = [](const std::function<void()>& told) {
        return [told] {
            if (told) told();
        };
    };
    auto come = [=, this, shakes = focus.shakes](float t) {
        node().setPosition(mix(from, to, t) + Vec2{0, shakes ? visualRandom().insideCircle().y * 0.1f : 0});
        m_Camera->distance = mix(far, near, t);
    };
    // The resting position and distance are read at each step, so a change during the close-up
    // still counts.
    auto go = [=, this](float t) {
        node().setPosition(mix(to, m_CameraDefaultPosition, t));
        m_Camera->distance = mix(near, m_fDefaultDistance, t);
    };
    m_FocusCoroutine = Timeline()
                           .call(call(focus.inStart))
                           .ramp(way, come)
                           .call(call(focus.inComplete))
                           .wait(focus.delay)
                           .call(call(focus.outStart))
                           .ramp(focus.outTime, go)
                           .call(call(focus.outComplete))
                           .play(*this);
}

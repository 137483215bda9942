/*
 * Moves its node, and the distance of a Camera on it, part of the way to the target in each late
 * frame.
 */
#include "scenery/follow_camera.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/world/camera.h"

using namespace engine;

COMPONENT(FollowCamera);

void FollowCamera::settings(Settings& s) { s("distance", dist)("height", height)("damp", dampTrace); }

void FollowCamera::onLateFrame() {
    if (!m_targetTR) return;
    const Vec2 ahead{3, height};
    // With dampTrace 20 and a step of 0.02, t is 0.4; the clamp stops long frames from
    // overshooting.
    const float t = clamp01(frameTime().step() * dampTrace);
    node().setWorldPosition(mix(node().worldPosition(), m_targetTR->worldPosition() + ahead, t));
    if (Camera* camera = node().get<Camera>()) camera->distance = mix(camera->distance, dist, t);
}

/*
 * Moves a spark along a curve given by three points and reports its landing. StartFireFly() stores
 * the flight and resets its clock, onFrame() advances it, and EndFireFly() calls back and hides
 * the node, which makes CanUse() true again.
 */
#include "battle/hud/buffs/ui_fever_fire_fly_effect.h"

#include "core/utils.h"
#include "engine/base/clock.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(UIFeverFireFlyEffect);

void UIFeverFireFlyEffect::StartFireFly(Vec2 startPos, Vec2 centerPos, Vec2 endPos, float flyTimeLength,
                                        std::function<void()> onEnd) {
    m_StartPos = startPos;
    m_CenterPos = centerPos;
    m_EndPos = endPos;
    m_fCurFireFlyTime = 0;
    m_fCurFireFlyTimeLength = flyTimeLength;
    OnEndFireFly = std::move(onEnd);
    node().setPosition(startPos);
}

void UIFeverFireFlyEffect::onFrame() {
    m_fCurFireFlyTime += frameTime().step();
    const float t = m_fCurFireFlyTime / m_fCurFireFlyTimeLength;
    // At 0.3 s of a 0.6 s flight t is 0.5. The clamp makes a late frame draw the end point instead
    // of overshooting it.
    node().setPosition(UtilsClass::BezierInterpolate3(m_StartPos, m_CenterPos, m_EndPos, clamp01(t)));
    if (t > 1) EndFireFly();
}

void UIFeverFireFlyEffect::EndFireFly() {
    // The callback runs before hide(), because onDisabled() drops it. Taking it out first keeps it
    // from running twice.
    if (auto landed = std::exchange(OnEndFireFly, nullptr)) landed();
    node().hide();
}

/*
 * Drives a node's scale along a curve: each frame advances the cycle time, turns it into a
 * position from 0 to 1, and multiplies the scale recorded at binding by the factor found there. At
 * the end of a cycle it either begins again or stops. The second class replaces just the factor,
 * by axis and direction.
 */
#include "ui/widgets/ui_scale_ctrl.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"

using namespace engine;

COMPONENT(UIScaleCtrl);
COMPONENT(UIScaleCtrl2);

void UIScaleCtrl::settings(Settings& s) {
    s("curve", m_AnimationCurve);
    s("length", OnceCycleTimeLength);
    s("loops", m_bIsLoop);
    s("auto", m_bAutoEnableStart);
    s("running", m_bingScaling);  // from its creation on, and not again when it is shown
}

void UIScaleCtrl::parts(Binder& b) {
    b("", m_TargetRect);
    // Later scales are this one times a factor, so cycles do not build up on each other.
    m_OriginScale = m_TargetRect->scale();
}

void UIScaleCtrl::onEnabled() {
    if (m_bAutoEnableStart) StartLoopScale(m_bIsLoop);
}

void UIScaleCtrl::StartLoopScale(bool _isLoop) {
    m_bIsLoop = _isLoop;
    m_bingScaling = true;
    m_fCurOnceCycleTime = 0;
    scaleTo(factor(0));
    OnStartScale();
}

void UIScaleCtrl::EndLoopScale() {
    m_bingScaling = false;
    ReleaseLoopScale();
}

void UIScaleCtrl::ReleaseLoopScale() {
    m_fCurOnceCycleTime = 0;
    scaleTo(1);
}

void UIScaleCtrl::ReleaseScaleCallback() {
    OnStartScale.clear();
    OnComplateScale.clear();
}

void UIScaleCtrl::onFrame() {
    if (!m_bingScaling) return;
    m_fCurOnceCycleTime += frameTime().step();
    const bool over = m_fCurOnceCycleTime >= OnceCycleTimeLength;
    // A long frame still lands on the curve's end: 1.6 of 1.5 seconds gives 1, not 1.07.
    scaleTo(factor(over ? 1 : m_fCurOnceCycleTime / OnceCycleTimeLength));
    if (!over) return;
    m_fCurOnceCycleTime = 0;
    // Set before the event, so a handler that starts a new cycle is not overruled afterwards.
    m_bingScaling = m_bIsLoop;
    OnComplateScale();
}

void UIScaleCtrl2::settings(Settings& s) {
    UIScaleCtrl::settings(s);
    s("reverse", ReverseEvaluate);
    s("axis", m_ScaleCtrlType);
}

Vec2 UIScaleCtrl2::factor(float t) const {
    if (m_ScaleCtrlType == eScaleCtrlType::eScaleZ) return {1, 1};  // a screen is flat
    const float k = m_AnimationCurve.at(ReverseEvaluate ? 1 - t : t);
    return {m_ScaleCtrlType == eScaleCtrlType::eScaleY ? 1 : k, m_ScaleCtrlType == eScaleCtrlType::eScaleX ? 1 : k};
}

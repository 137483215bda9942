/*
 * Repeats a pulse in which the target picture grows while it fades out. Starting and stopping both
 * put it back to normal size and the cycle to its beginning.
 */
#include "ui/widgets/ui_red_dot.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"

using namespace engine;

COMPONENT(UIRedDot);

void UIRedDot::parts(Binder& b) { b("TargetImage", m_TargetImage); }

void UIRedDot::StartLoopScale() {
    enable(true);
    ReleaseLoopScale();
}

void UIRedDot::EndLoopScale() {
    enable(false);
    ReleaseLoopScale();
}

void UIRedDot::ReleaseLoopScale() {
    m_TargetImage->node().setScale(1);
    m_fCurOnceCycleTime = 0;
}

void UIRedDot::onFrame() {
    constexpr float growth = 0.9f;
    // Halfway, t = 0.5 gives scale 1.45 and alpha 0.5.
    const float t = m_fCurOnceCycleTime / m_fOnceCycleTimeLength;
    m_TargetImage->node().setScale(1 + growth * t);
    m_TargetImage->colour = m_DefaultColor.withAlpha(1 - t);
    // Keeps the time beyond the cycle's end, so the rhythm does not drift.
    m_fCurOnceCycleTime = std::fmod(m_fCurOnceCycleTime + frameTime().step(), m_fOnceCycleTimeLength);
}

/*
 * Moves the marker back and forth at even speed until stop(), which leaves it where it was for the
 * caller to read.
 */
#include "world/minigames/sweep_gauge.h"

#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"

using namespace engine;

COMPONENT(SweepGauge);
COMPONENT(PressArea);

void SweepGauge::parts(Binder& b) { b("Marker", m_Prograss); }
void SweepGauge::settings(Settings& s) { s("seconds", m_fGaugeTimeLength); }

void SweepGauge::start() {
    sweeping_ = true;
    time_ = 0;
    setProgress(1);
}

void SweepGauge::setProgress(float progress) {
    m_fCurPrograss = progress;
    m_Prograss->setPosition({offset(), 0});
}

void SweepGauge::onFrame() {
    if (!sweeping_) return;
    time_ = std::fmod(time_ + frameTime().step(), 2 * m_fGaugeTimeLength);
    // With 5 seconds per crossing, time 0 gives 1, time 5 gives 0 and time 7.5 gives 0.5 on the
    // way back.
    setProgress(std::abs(1 - time_ / m_fGaugeTimeLength));
}

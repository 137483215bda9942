/*
 * Times a group of particle systems: Play starts them and the clock, and onFrame stops the
 * emission and calls back when the time is up.
 */
#include "core/particle_system_event.h"

#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/world/particles.h"

using namespace engine;

COMPONENT(ParticleSystemEvent);

void ParticleSystemEvent::settings(Settings& s) {
    s("length", length_);
    s("loops", loops_);
}

void ParticleSystemEvent::emit(bool on) {
    for (Particles* one : node().all<Particles>()) one->emit(on);
}

void ParticleSystemEvent::Play() {
    m_fDuration = length_;
    // Without a set length the longest system decides: lengths of 0.5 and 2 give 2. With no
    // systems the duration stays at 0 or below, and the next frame completes.
    if (length_ <= 0)
        for (Particles* one : node().all<Particles>()) m_fDuration = std::max(m_fDuration, one->length());
    m_fCurTime = 0;
    playing_ = true;
    emit(true);
}

void ParticleSystemEvent::onFrame() {
    // A looping effect is not timed, so it never calls back from here.
    if (!playing_ || loops_) return;
    m_fCurTime += frameTime().step();
    if (m_fCurTime < m_fDuration) return;
    m_fCurTime = 0;
    emit(false);
    HandleComplete();
}

void ParticleSystemEvent::HandleComplete() {
    if (auto complete = m_OnComplete) complete();  // a copy: it may clear the callback
}

void ParticleSystemEvent::Release() {
    m_OnComplete = nullptr;
    m_fDuration = m_fCurTime = 0;
    playing_ = false;
}

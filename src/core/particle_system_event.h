#pragma once
#include <functional>

#include "engine/tree/component.h"

/// Plays the particle systems at and below its node for a duration, then calls back.
class ParticleSystemEvent : public engine::Component {
  public:
    std::function<void()> m_OnComplete;  ///< again after each duration, until its owner clears it
    float m_fDuration = 0, m_fCurTime = 0;

    void Play();
    void Stop() { emit(false); }
    void HandleComplete();
    void Release();

    void onFrame() override;
    void settings(engine::Settings& s) override;

  private:
    void emit(bool on);
    bool loops_ = false, playing_ = false;
    float length_ = 0;  ///< 0: as long as the longest particle lives
};

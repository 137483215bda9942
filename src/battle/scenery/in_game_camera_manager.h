#pragma once
#include <functional>

#include "engine/scene/binder.h"

namespace engine {
class Camera;
}

/// Moves the battle camera: zoom out for large monsters, shake on hits, close-ups.
class InGameCameraManager : public engine::Component {
  public:
    float m_fShakeAmount = 0.5f;   ///< how far the next shake goes, in world units
    float m_fShakeTime = 0.2f;     ///< and how long, in the battle's time
    bool m_bFocusCameraOn = true;  ///< whether close-ups are allowed
    std::function<void()> OnComplateShake;

    /// A running shake continues with the new power; only a forced one restarts.
    void Shake(bool forcefully, float powerMultiply);
    void StopShake();

    struct Focus {
        engine::Vec2 target;
        float inTime = 1.5f, delay = 0, outTime = 1.5f;  ///< the way there takes `inTime` less the delay
        bool shakes = false;
        std::function<void()> inStart, inComplete, outStart, outComplete;
    };
    void FocusTarget(Focus focus);
    /// Sets the camera's resting position.
    void SetDefaultPosition(engine::Vec2 at);

    void parts(engine::Binder& b) override { b("", m_Camera); }
    void onStarted() override;
    void onFrame() override;
    void onDisabled() override { StopShake(); }

  private:
    void stepBack();
    void shakeEnded();
    engine::Part<engine::Camera> m_Camera;
    engine::Vec2 m_CameraDefaultPosition;
    float m_fDefaultDistance = 10, m_fShakePowerMultiply = 1;
    engine::Running m_ShakeCoroutine, m_FocusCoroutine;
};

#pragma once
#include "engine/tree/component.h"

/// Shakes the camera beside it sideways. The bars of narrow screens are the engine's.
class CameraManager : public engine::Component {
  public:
    void Shake(float fShakeTimeLength = 0.5f, float fShakeAmount = 0.5f);
    void onStarted() override;
    void onDisabled() override { rest(); }
    /// Width by height; the log gets its usual name, such as "16:9".
    static float GetAspectRatio(int aScreenWidth, int aScreenHeight);

    float m_ScaleHeight = 1, m_ScaleWidth = 1;  ///< the screen's shape against 16:9, and its inverse

  private:
    void rest();
    engine::Vec2 m_CameraDefaultPosition;
    engine::Running m_ShakeCoroutine;
};

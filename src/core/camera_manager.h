#pragma once
#include "engine/tree/component.h"

/// Shakes the camera on its node sideways. Letterboxing is done by the engine.
class CameraManager : public engine::Component {
  public:
    void Shake(float fShakeTimeLength = 0.5f, float fShakeAmount = 0.5f);
    void onStarted() override;
    void onDisabled() override { rest(); }
    /// Returns width / height and logs the ratio's usual name, such as "16:9".
    static float GetAspectRatio(int aScreenWidth, int aScreenHeight);

    float m_ScaleHeight = 1, m_ScaleWidth = 1;  ///< the screen's shape against 16:9, and its inverse

  private:
    void rest();
    engine::Vec2 m_CameraDefaultPosition;
    engine::Running m_ShakeCoroutine;
};

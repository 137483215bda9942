#include "core/camera_manager.h"

#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"

using namespace engine;

COMPONENT(CameraManager);

void CameraManager::rest() {
    if (!m_ShakeCoroutine) return;
    m_ShakeCoroutine.stop();
    node().setPosition(m_CameraDefaultPosition);
}

void CameraManager::Shake(float fShakeTimeLength, float fShakeAmount) {
    if (!node().isVisible()) return;
    rest();
    const Vec2 home = m_CameraDefaultPosition = node().position();
    m_ShakeCoroutine =
        Timeline()
            .ramp(fShakeTimeLength,
                  [=, this](float) {
                      node().setPosition({home.x + visualRandom().insideCircle().x * fShakeAmount, home.y});
                  })
            .call([=, this] { node().setPosition(home); })
            .play(*this);
}

/*
 * Jolts its node sideways for a set time and puts it back, and measures the screen's shape against
 * 16:9. The resting place is read from the node when a shake starts, so a running shake is undone
 * first. GetAspectRatio stands apart and touches no member.
 */
#include "core/camera_manager.h"

#include "engine/base/log.h"
#include "engine/base/random.h"
#include "engine/draw/screen.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"

using namespace engine;

COMPONENT(CameraManager);

void CameraManager::onStarted() {
    // At 2400 x 1080 this is 2.222 / 1.778 = 1.25, and the inverse is 0.8.
    m_ScaleHeight = screen().pixels().x / screen().pixels().y / (16.f / 9);
    m_ScaleWidth = 1 / m_ScaleHeight;
    log("sizeHeight : " + std::to_string(m_ScaleHeight));
}

void CameraManager::rest() {
    // Without this, disabling a camera that never shook would move it to a position never taken
    // from it.
    if (!m_ShakeCoroutine) return;
    m_ShakeCoroutine.stop();
    node().setPosition(m_CameraDefaultPosition);
}

void CameraManager::Shake(float fShakeTimeLength, float fShakeAmount) {
    if (!node().isVisible()) return;
    // Must come before the position is read, or a second shake would take a displaced spot for
    // home.
    rest();
    const Vec2 home = m_CameraDefaultPosition = node().position();
    m_ShakeCoroutine =
        Timeline()
            .ramp(fShakeTimeLength,
                  [=, this](float) {
                      // Offsets start from home, not from the last frame, so they do not add up.
                      node().setPosition({home.x + visualRandom().insideCircle().x * fShakeAmount, home.y});
                  })
            .call([=, this] { node().setPosition(home); })
            .play(*this);
}

float CameraManager::GetAspectRatio(int aScreenWidth, int aScreenHeight) {
    static const std::map<std::string, std::string> names = {
        {"2.00", "18:9"}, {"2.37", "21:9"}, {"2.39", "21:9"}, {"2.22", "20:9"},  {"2.11", "19:9"},
        {"1.25", "5:4"},  {"1.33", "4:3"},  {"1.50", "3:2"},  {"1.56", "16:10"}, {"1.60", "16:10"},
        {"1.67", "16:9"}, {"1.77", "16:9"}, {"1.78", "16:9"}, {"0.67", "2:3"},   {"0.56", "9:16"},
    };
    const float ratio = float(aScreenWidth) / float(aScreenHeight);
    char digits[48];
    // 1920 x 1080 gives 1.7778, hence the key "1.78" and the name "16:9".
    std::snprintf(digits, sizeof digits, "%.2f", ratio);
    const auto name = names.find(digits);
    log(std::string("Aspect ratio ") + digits + " " + (name == names.end() ? "UnValue" : name->second));
    return ratio;
}

#pragma once
#include "engine/tree/node.h"

namespace engine {
class Figure;
class Image;
}  // namespace engine
struct BlessingYouBuffData;

/// The effect figures around the heroine (`battle/HeroEffects.xml`): the trail of a stroke and the camp's blessing.
class HeroEffects : public engine::Component {
  public:
    /// The trail of a stroke, for as long as the stroke.
    void PlayEffectAnimation(const std::string& animName, float seconds);
    void setStrokeSpeed(float speed);
    void StopAllEffectAnimation();
    /// None hides it.
    void showBlessing(const BlessingYouBuffData* blessing);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Figure> stroke_, blessing_, blessingStart_;
    engine::Part<engine::Image> m_BlessingYouSpriteRenderer;
};

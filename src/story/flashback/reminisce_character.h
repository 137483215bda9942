#pragma once
#include "engine/tree/node.h"

namespace engine {
class Figure;
}

/// An actor of a flashback. Lower actors are drawn in front, also after they have moved.
class ReminisceCharacter : public engine::Component {
  public:
    void SetupSkeletonDataAsset(const std::string& asset);
    void SetupSkin(const std::string& base, std::vector<std::string> equipped);
    void SetupAnimation(const std::string& clip, bool loops, float timeScale = 1);
    /// Below 0: mirrored.
    void SetupScale(float scale);
    /// The base size of its kind, by which the scale is multiplied.
    void SetupSkeletonAnimScale(float scale);
    /// A soft shadow, as wide as the actor and a fifth as high.
    void SetupShadow();
    /// In world units.
    engine::Vec2 GetSize() const;

    void onFrame() override;

  private:
    engine::Part<engine::Figure> figure_;
    engine::Part<engine::Node> m_Shadow;
    float scale_ = 1, figureScale_ = 1;
};

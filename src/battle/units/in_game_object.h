#pragma once
#include "core/pooling_object.h"
#include "engine/base/vec.h"

namespace engine {
class Figure;
}

/// A battlefield prop that does not fight: a crowd, a tower, a running lion. Its template defines its look and whether
/// it scrolls with the ground.
class InGameObject : public PoolingObject {
  public:
    void Spawn(engine::Vec2 position);
    /// Of its collider; 0 without one.
    float GetWidth() const;
    /// Shows one of its skins.
    void Setup(const std::string& character_name);
    /// Walks to a position, then returns to the pool.
    void Move(engine::Vec2 to);
    /// Shows a speech bubble every few seconds, the first after the delay.
    void PlaySpeechBubble(const std::string& text, float fDelayTime);

    void Init() override;
    void Release() override;
    void onFrame() override;
    void settings(engine::Settings& s) override;

  private:
    void walk();
    void callOut();
    engine::Figure* figure() const;
    engine::Vec2 m_EndPosition;
    bool passes_ = false, m_bStartMove = false;
    float m_fMoveSpeed = 7.5f;  ///< world units a second
    std::string m_strSpeechBubbleText;
    float quietFor_ = 0;
};

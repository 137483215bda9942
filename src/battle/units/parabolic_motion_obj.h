#pragma once
#include "engine/base/vec.h"
#include "engine/tree/component.h"

/// Throws its node along a ballistic arc.
class ParabolicMotionObj : public engine::Component {
  public:
    /// `maxHeight` is the peak's height in the world; it is reached after half of `throwLength` seconds. `isInGame`:
    /// on the battle's time.
    void Play(engine::Vec2 start, engine::Vec2 end, bool isInGame, float throwLength, float maxHeight);
    void onFrame() override;

  private:
    engine::Vec2 m_vStartPos, m_vEndPos, velocity_;
    float m_fGravity = 0, m_fEndTime = 0, m_fTime = 0;
    bool m_Move = false, m_bIsInGame = false;
};

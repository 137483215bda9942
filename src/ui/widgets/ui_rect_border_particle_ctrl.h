#pragma once
#include "engine/tree/node.h"

/// Lets lights run along the border of a card: through its marks and back to the first, all at one speed.
class UIRectBorderParticleCtrl : public engine::Component {
  public:
    /// Each light back to its own mark.
    void Release();

    void onEnabled() override { Release(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Part<engine::Node> m_Positions, m_Particles;
    std::vector<float> legs_;                         ///< the length of each segment
    std::vector<float> ways_;                         ///< how far each light has come, counted from the first mark
    std::vector<int> m_ExceptParticlesPartrollIndex;  ///< lights that stay hidden: except="1 3"
    float m_fMoveTimeLength = 3;                      ///< seconds for the longest segment
};

#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// Where the player stands on the road, and how many kills the boss still wants to see.
class UIStage : public engine::Component {
  public:
    void Setup();

    void onCreated() override;
    void onEnabled() override { Setup(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_WorldInfoText, stageText_, killsText_;
    engine::Part<engine::Node> pips_, m_InfinityImage;
    int m_curStage = 0;
};

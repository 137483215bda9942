#pragma once
#include "engine/tree/node.h"

/// The hero remembers the quest when nothing has come of it for a while: a bubble above her head.
class UIQuestBubble : public engine::Component {
  public:
    void onCreated() override;
    void onLateFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> bubble_;
    engine::Running showing_;
};

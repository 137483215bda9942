#pragma once
#include "engine/tree/node.h"

/// Focus lines around something on the battlefield. They follow it, and hide when it is gone.
class UIBossKillConcentraionLine : public engine::Component {
  public:
    /// Without a target they hide.
    void Setup(engine::Node* targetObj);
    void onFrame() override;

  private:
    engine::Ref<engine::Node> m_TargetObj;
};

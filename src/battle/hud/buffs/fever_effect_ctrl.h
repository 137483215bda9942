#pragma once
#include "engine/tree/node.h"

/// The flame effect on a unit during fever.
class FeverEffectCtrl : public engine::Component {
  public:
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> flame_;
};

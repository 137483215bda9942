#pragma once
#include "engine/tree/node.h"

/// The flame of a unit in fever: it flares up with the fever and dies down after it.
class FeverEffectCtrl : public engine::Component {
  public:
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> flame_;
};

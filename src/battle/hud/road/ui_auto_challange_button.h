#pragma once
#include "engine/tree/node.h"

/// Lets the road challenge each boss by itself, or no longer.
class UIAutoChallangeButton : public engine::Component {
  public:
    void Setup();

    void onCreated() override;
    void onEnabled() override { Setup(); }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_ActivePanel, m_InActivePanel, m_RedDotPanel;
};

/*
 * Shows whether auto-challenge is on and flips it on a click; enabling it redraws the panels from
 * the battle's state.
 */
#pragma once
#include "engine/tree/node.h"

/// The HUD's auto-challenge toggle.
class UIAutoChallangeButton : public engine::Component {
  public:
    void Setup();
    void OnClickButton();

    void onCreated() override;
    void onEnabled() override { Setup(); }
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_ActivePanel, m_InActivePanel, m_RedDotPanel;
};

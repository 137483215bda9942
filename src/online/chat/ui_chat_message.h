#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
}

/// The chat ticker at the bottom of the HUD, with the newest lines. A touch opens the chat window.
class UIChatMessage : public engine::Component {
  public:
    std::string m_strMsg;

    /// Back to its small size.
    void Setup() { setLarge(false); }
    /// Shows `m_strMsg` as a line without a sender.
    void SetMsg();

    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    void redraw();
    void setLarge(bool large);

    engine::Part<engine::Button> open_, sizeUp_, sizeDown_;
    engine::Part<engine::Node> lines_;
};

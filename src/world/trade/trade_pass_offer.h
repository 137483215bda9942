#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine

/// Sells the trade-management pass for ruby, and pauses or resumes the one that is held. It needs nothing of its host:
/// include `world/trade/Pass.xml`.
class TradePassOffer : public engine::Component {
  public:
    void Setup();
    void OnClickAmountButton(int idx);
    void OnClickAmountLockButton();
    /// 0 runs, 1 pauses.
    void OnClickPauseButton(int idx);

    void onCreated() override;
    void onEnabled() override { Setup(); }
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> cards_, bottom_;
    engine::Part<engine::Text> timeLeft_;
    std::vector<engine::Part<engine::Button>> pauseButtons_;
};

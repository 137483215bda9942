#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIItemCard;

/// Shows what the freed sites have just paid for the day.
class UIOccupationMapPopup_ContinuRewardPanel : public engine::Component {
  public:
    /// Only in the frame of a payment; otherwise it hides.
    void ShowPopup();
    void ClosePopup() { node().hide(); }

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> touchPanel_;
    engine::Part<engine::Text> count_;
    engine::Part<UIItemCard> food_, gold_;
};

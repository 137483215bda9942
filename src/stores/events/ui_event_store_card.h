#pragma once
#include "engine/tree/node.h"
#include "stores/events/event_offer.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class CostView;

/// One package of the event store. It redraws itself when its period ends.
class UIEventStoreCard : public engine::Component {
  public:
    void Setup(const EventStoreData* row);
    void OnClickPurchaseButton();
    /// Grants the package without taking its price.
    void OnCallBackPurchase(bool granted);
    void OnClickFreePurchaseButton();

    void onCreated() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    void draw();

    EventOffer offer_;
    int64_t drawnAt_ = 0;  ///< a time stamp
    engine::Part<engine::Text> m_TitleText, m_SubText, m_InformationText, m_PurchaseCountText;
    engine::Part<engine::Node> items_, randomNote_, freeText_, soldOut_;
    engine::Part<engine::Button> m_PurchaseButton, m_FreePurchaseButton;
    engine::Part<CostView> price_;
};

#pragma once
#include "stores/buffs/timed_product_card.h"

class CaptionedGauge;
class UIStatsInfo;

/// An automaton: time for rubies, transcendental stones or town coins.
class UIBuffStoreProductCard : public TimedProductCard {
  public:
    using TimedProductCard::SetupData;
    void SetupData(const BuffStoreProductData& product) { show(product, BuffOffer::of(product)); }
};

/// The magic runaway, in one of two roles: the card that sells its time, or the one that raises its level.
class UIBuffStoreMagicRunawayProductCard : public TimedProductCard {
  public:
    void SetupPurchaseData(const std::vector<const BuffStoreProductData*>& rows);
    void SetupReinforceData(const BuffStoreProductData& product);
    void OnClickReinforcePurchaseButton(int option) { OnClickPurchaseButton(option); }
    /// Whatever product ended: one of another type can be what this card sells or strengthens.
    void OnEndBuffStoreProduct(EBUFF_STORE_PRODUCT_TYPE type);

    void Setup() override;
    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    std::string remainingText(float seconds) const override;
    void drawLevel();

    bool m_bIsPurchasCard = false;
    engine::Part<CaptionedGauge> gauge_;
    engine::Part<engine::Node> stats_, upgradeMark_, maxMark_;
};

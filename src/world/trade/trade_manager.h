#pragma once
#include "data/items.h"
#include "data/town.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"

/// The towns' markets, the trade level, and the pass that lets the caravan trade by itself.
///
/// A town sells its own goods at their base price and buys those of the others at a price that is drawn each midnight.
/// Prices are in occupation coins; a price change is a fraction of the base price.
class TradeManager : public engine::Component {
  public:
    /// Before the caravan's `Setup`: a running pass speeds a saved trip.
    void InGameSetup();
    void onFrame() override { CheckTradeManage(); }
    void settings(engine::Settings& s) override;

    // --- the markets (market.cpp) ---
    /// Draws new markets now if midnight has passed, and at each midnight from here on.
    void CheckTradeTown();
    void ResetTownTradeData();
    engine::Event<> marketsChanged;  ///< by the reset, a purchase or a sale
    static std::vector<const TradeItemData*> goodsOf(int townId);
    /// Today's stock in the good's home town.
    int stockOf(const TradeItemData& good) const;
    /// Includes the bonuses of booster and trade level, which scale a fall as well as a rise.
    double priceChange(const TradeItemData& good, int townId) const;
    double salePrice(const TradeItemData& good, int townId) const;
    /// The best town by today's price change alone; none if every town pays 10 % less or worse.
    const OccupationChapterMapData* FindBestSalePriceChapterToItemID(int item_id) const;
    /// None: a good is sold only in its home town and at its base price, so no town is best for buying.
    const OccupationChapterMapData* FindBestPurchasePriceChapter() const { return nullptr; }
    /// The town's first good that is in stock.
    const TradeItemData* FindBestPurchasePriceChapterToItemID(int townId) const;

    // --- buying and selling: cargo, coins, stock and experience change together, or nothing does and it is false ---
    /// As many as are in stock, fit, and can be paid.
    int mostToBuy(const TradeItemData& good) const;
    bool PurchaseTradeItem(const TradeItemData& good, int amount);
    /// A good's home town does not buy it back.
    bool SaleTradeItem(const TradeItemData& good, int amount, int town_id);

    // --- the trade level ---
    int level() const;
    double CurExperience() const;
    double MaxExperience() const;  ///< where the level ends
    float GetExperiencePercent() const;
    float AddExchangeAmount() const;
    /// The suspension raises a gain. A loss can cost levels.
    void AddTradeExp(double exp);
    engine::Event<> OnTradeLevelChange;

    // --- the pass (pass.cpp) ---
    /// Starts a pass for `_duration` seconds of play. It takes no rubies, and does nothing while a pass is held.
    void PurchaseTradeManage(float _duration);
    /// Resuming also ends a stop.
    void SetPauseTradeManage(bool bPause);
    void CheckTradeManage();
    float StopTimeLength() const { return m_fStopTimeLengh; }
    double TotalTradeRevenueAtTradeManage() const { return m_fTotalTradeRevenueAtTradeManage; }
    /// Bought, ended, paused or resumed, stopped after a full period.
    engine::Event<> OnActiveTradeManage, OnInActiveTradeManage, OnPauseTradeManage, OnStopTradeManage;

  private:
    const TradeLevelPerData& levelRow() const;
    void account(double coins);
    void passChanged(engine::Event<>& news);
    void applyPass();

    float m_fStopTimeLengh = 10800;  ///< the pass stops after so many seconds until the player resumes it
    double m_fTotalTradeRevenueAtTradeManage = 0;
    double uncounted_ = 0;  ///< the fraction of a second that is not counted yet
};

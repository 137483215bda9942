#pragma once
#include "data/enums.h"
#include "ui/widgets/value_counter.h"

/// How much of one currency the player has.
class UIGoods : public ValueCounter {
  public:
    /// Another currency.
    void SetupGoods(EGOODS_TYPE goods_type);
    /// For caravan food, which is counted against what the caravan can carry.
    void SetMaxValue(double maxValue);
    EGOODS_TYPE GoodsType() const { return m_GoodsType; }

    void onEnabled() override;
    void settings(engine::Settings& s) override;

  private:
    double amount() const override;
    std::string words(double amount) const override;
    EGOODS_TYPE m_GoodsType = EGOODS_TYPE::GT_GOLD;
    double dCurMaxValue = 0;
};

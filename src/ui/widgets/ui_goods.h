#pragma once
#include "data/enums.h"
#include "ui/widgets/value_counter.h"

/// How much of one currency the player has.
class UIGoods : public ValueCounter {
  public:
    explicit UIGoods(EGOODS_TYPE type = EGOODS_TYPE::GT_GOLD) : m_GoodsType(type) {}

    void Setup();
    void SetupIconImage();
    /// Sets the counter up again if it shows that currency.
    void UpdateGoods(EGOODS_TYPE good_type);
    /// Switches to another currency.
    void SetupGoods(EGOODS_TYPE goods_type);
    /// For caravan food, which is counted against what the caravan can carry.
    void SetMaxValue(double maxValue);
    EGOODS_TYPE GoodsType() const { return m_GoodsType; }

    void onEnabled() override { Setup(); }
    void settings(engine::Settings& s) override;

  private:
    double amount() const override;
    std::string words(double amount) const override;
    EGOODS_TYPE m_GoodsType;
    double dCurMaxValue = 0;
};

// Counters of one fixed currency.
struct UIGoods_Gold : UIGoods {
    UIGoods_Gold() : UIGoods(EGOODS_TYPE::GT_GOLD) {}
};
struct UIGoods_Ruby : UIGoods {
    UIGoods_Ruby() : UIGoods(EGOODS_TYPE::GT_RUBY) {}
};
struct UIGoods_Coin : UIGoods {
    UIGoods_Coin() : UIGoods(EGOODS_TYPE::GT_COIN_OCCUPATION) {}
};

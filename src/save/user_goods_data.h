#pragma once
#include "data/enums.h"
#include "save/save_table.h"

/// The player's seven currencies. Gold changes with every kill, so it is only sent along with other changes.
class UserGoodsData : public SaveTable<UserGoodsData> {
  public:
    /// One balance: reads as a number, and setting it stores it.
    class Balance {
      public:
        Balance(UserGoodsData& goods, const char* column, bool quiet = false)
            : goods_(goods), column_(column), quiet_(quiet) {}
        operator double() const { return amount_; }
        /// A value that is not a number is ignored.
        Balance& operator=(double amount);
        Balance& operator+=(double amount) { return *this = amount_ + amount; }
        Balance& operator-=(double amount) { return *this = amount_ - amount; }

      private:
        friend class UserGoodsData;
        UserGoodsData& goods_;
        const char* column_;
        bool quiet_;
        double amount_ = 0;
    };
    Balance Gold{*this, "Gold", true}, Ruby{*this, "Ruby"}, TownCoin{*this, "TownCoin"}, ArenaCoin{*this, "ArenaCoin"},
        OccupationCoin{*this, "OccupationCoin"}, DemonSoliderCoin{*this, "DemonSoliderCoin"},
        CaravanFood{*this, "CaravanFood"};

    template <class V> void fields(V& v) {
        for (Balance* balance : all()) v(balance->column_, balance->amount_, Range{0});
    }

    engine::Event<EGOODS_TYPE> OnChangedGoods;
    /// False, and nothing changes, if the result would be negative or not a number.
    bool AddGoods(EGOODS_TYPE type, double amount);
    double GetGoods(EGOODS_TYPE type);
    void SaveGold() { send({"Gold"}); }

  private:
    std::array<Balance*, 7> all() {
        return {&Gold, &Ruby, &TownCoin, &ArenaCoin, &OccupationCoin, &DemonSoliderCoin, &CaravanFood};
    }
};

#pragma once
#include "save/owned_items.h"
#include "save/price_change.h"
#include "save/save_table.h"

/// One town's market today.
struct UserDetailTradeTownData : UserDetailExchageBaseData {
    Records<UserDetailETCData> SaleItemList;                      ///< its own goods; `count` is the stock
    Records<UserDetailExchageBaseData> OtherTownItemExchageList;  ///< what it pays for the others'
    FIELDS_AFTER(UserDetailExchageBaseData, SaleItemList, OtherTownItemExchageList)
};

/// The trade between towns: experience, markets, and the pass that trades by itself.
class UserTradeData : public SaveTable<UserTradeData> {
  public:
    int64_t tradeTownResetTimeStamp = 0;
    int trade_level = 1;
    double trade_exp = 0;
    Records<UserDetailTradeTownData> tradeTownList;
    bool purchasedTradeManage = false, isPauseTradeManage = false, isStopTradeManage = false;
    float remainTradeManageTime = 0;      ///< seconds of the pass left
    float remainStopTradeManageTime = 0;  ///< seconds since it last stopped
    int64_t ResetTradeManageRewardGoldTimeStamp = 0;
    FIELDS(tradeTownResetTimeStamp, trade_level, trade_exp, tradeTownList, purchasedTradeManage, isPauseTradeManage,
           isStopTradeManage, remainTradeManageTime, remainStopTradeManageTime, ResetTradeManageRewardGoldTimeStamp)

    UserDetailTradeTownData* GetUserDetailTradeTownData(int id) const;
    UserDetailETCData* GetUserDetailETCDataInTradeTown(int town, int item) const;
    void SetTradeTownResetTimeStamp(int64_t to) { tradeTownResetTimeStamp = to, send({"tradeTownResetTimeStamp"}); }
    void SetTradeExp(double to) { trade_exp = to, send({"trade_exp"}); }
    void SetTradeLevel(int to) { trade_level = to, send(); }
};

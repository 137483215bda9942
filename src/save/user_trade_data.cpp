/*
 * Looks up a town's market by id and, through it, one item on sale there; an unknown town gives
 * null.
 */
#include "save/user_trade_data.h"

UserDetailTradeTownData* UserTradeData::GetUserDetailTradeTownData(int id) const {
    return tradeTownList.find(&UserDetailTradeTownData::id, id);
}

UserDetailETCData* UserTradeData::GetUserDetailETCDataInTradeTown(int town, int item) const {
    auto* market = GetUserDetailTradeTownData(town);
    return market ? market->SaleItemList.find(&UserDetailETCData::id, item) : nullptr;
}

/*
 * Changes balances and queues them for saving: quiet ones go along with other changes, the others
 * are sent at once.
 */
#include "save/user_goods_data.h"

#include <cmath>

UserGoodsData::Balance& UserGoodsData::Balance::operator=(double amount) {
    if (!std::isfinite(amount)) return *this;
    amount_ = amount;
    quiet_ ? goods_.sendAlong(column_) : goods_.send({column_});
    return *this;
}

bool UserGoodsData::AddGoods(EGOODS_TYPE type, double amount) {
    const size_t index = size_t(type);
    if (index >= all().size()) return false;
    Balance& balance = *all()[index];
    const double after = balance + amount;
    // Checked before the assignment, which would ignore a non-finite amount but accept a negative
    // one.
    if (!std::isfinite(after) || after < 0) return false;
    balance = after;
    OnChangedGoods(type);
    return true;
}

double UserGoodsData::GetGoods(EGOODS_TYPE type) {
    const size_t index = size_t(type);
    return index < all().size() ? double(*all()[index]) : 0;
}

#pragma once
#include "engine/json/record.h"

/// Today's relative change of a price.
struct UserDetailExchageBaseData {
    int id = 0;
    float price_exchange_amount = 0;
    FIELDS(id, price_exchange_amount)
};

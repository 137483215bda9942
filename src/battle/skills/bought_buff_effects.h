#pragma once
#include "data/stores.h"

/// Whether the player has this product and has not paused it.
bool isInForce(EBUFF_STORE_PRODUCT_TYPE type);
/// Brings the bonuses and the flag of one product in line with the saved records.
void refreshEffectOf(EBUFF_STORE_PRODUCT_TYPE type);

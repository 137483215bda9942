/*
 * Turns rows of the buff store's table into the offers behind a card's buttons, and an offer into
 * a Purchase. The two factories fix route, currency, price and time. The route then decides which
 * cool-down holds the offer back and which call of the buff manager delivers it. The lambdas of a
 * Purchase copy the offer, so they don't depend on the card's list, but the product row they point
 * to must stay alive.
 */
#include "stores/buffs/buff_offer.h"

#include "battle/skills/buff_manager.h"
#include "battle/skills/magic_runaway.h"
#include "core/game_manager.h"
#include "data/item_ids.h"
#include "save/user_manager.h"
#include "stores/offers.h"

using namespace itemId;

/// The free offers have no cool-down, so without this limit quick touches would buy hours.
constexpr float mostFreeSeconds = 60;

// The order matters, because a button finds its offer by position and index 0 is taken to be the
// ruby offer. A payment below 1 stays in the list and is merely hidden through isOffered(), so the
// other positions don't shift.
std::vector<BuffOffer> BuffOffer::of(const BuffStoreProductData& row) {
    const float seconds = row.activation_time_sec;
    return {{&row, Route::Ruby, ruby, row.ruby_payment, seconds},
            {&row, Route::Stone, transcendentalStone, row.transcendental_stone_payment, seconds},
            {&row, Route::Coin, townCoin, row.town_coin_payment, seconds}};
}

std::vector<BuffOffer> BuffOffer::ofRunaway(const std::vector<const BuffStoreProductData*>& rows) {
    // All four rows are read by position below, so a shorter list gives no offers at all.
    if (rows.size() < 4) return {};
    // A zero price falls back to the row's ruby payment.
    auto price = [&](size_t row) { return rows[row]->price ? rows[row]->price : rows[row]->ruby_payment; };
    auto seconds = [&](size_t row, size_t entry) {
        return entry < rows[row]->activation_time_secs.size() ? rows[row]->activation_time_secs[entry] : 0;
    };
    // The second costs rubies too, and borrows the stones' cool-down.
    return {{rows[0], Route::Ruby, ruby, price(0), rows[0]->activation_time_sec},
            {rows[0], Route::Stone, ruby, price(1), seconds(0, 1)},
            {rows[0], Route::Free, 0, 0, seconds(2, 0)},
            {rows[0], Route::Free, 0, 0, seconds(3, 0)}};
}

bool BuffOffer::enhances() const {
    return product->buff_store_product_type == EBUFF_STORE_PRODUCT_TYPE::BSPT_REINFOCE_MAGIC_RUNAWAY;
}

std::optional<float> BuffOffer::coolDown() const {
    constexpr BoughtBuffs::CoolDown ofRoute[] = {BoughtBuffs::rubyCoolDown, BoughtBuffs::stoneCoolDown,
                                                 BoughtBuffs::coinCoolDown};
    const auto* record = buffs().GetUserDetailBuffStoreProductData(product->buff_store_product_type);
    if (!record || route == Route::Free || enhances()) return {};
    // The array follows the order Ruby, Stone, Coin of Route. Free has no entry in it and must be
    // ruled out before this index is used.
    const auto& [runs, left] = ofRoute[int(route)];
    return record->*runs ? std::optional(record->*left) : std::nullopt;
}

// Rounds down, so a price of 12.7 costs 12. An offer with a price below 1 isn't offered, so
// rounding makes no offered paid route free.
Cost BuffOffer::cost() const { return route == Route::Free ? Cost() : Cost::item(currency, std::floor(price)); }

std::string BuffOffer::refusal() const {
    if (enhances() && game().UserManager()->m_UserStoreData.m_MagicRunawayReinforceLevel >= highestRunawayLevel)
        return "name_runaway_at_its_best";
    const auto* record = buffs().GetUserDetailBuffStoreProductData(product->buff_store_product_type);
    // With 45 seconds left, a free offer of 20 would reach 65 and is refused, while one of 15
    // reaches exactly 60 and passes. Without a record there is nothing to add up and the limit
    // doesn't apply.
    if (route == Route::Free && record && record->remainTime + seconds > mostFreeSeconds)
        return "name_runaway_free_limit";
    return !isOffered() || coolDown() ? "name_store_not_now" : "";
}

void BuffOffer::deliver() const {
    playPurchaseSound();
    switch (route) {
        case Route::Ruby: return buffs().PurchaseBuffProductByRuby(*product);
        // The enhancement buys a level and not time, so it passes zero seconds.
        case Route::Stone:
            return buffs().PurchaseBuffStoreProductByTranscendentalStone(*product, enhances() ? 0 : seconds);
        case Route::Coin: return buffs().PurchaseBuffStoreProductByTownCoin(*product);
        case Route::Free: return buffs().PurchaseBuffStoreProductByCash(*product, seconds);
    }
}

Purchase BuffOffer::purchase() const {
    // The limit is worked out when it is asked for, so it sees the remaining time and cool-down of
    // that moment. The cost is fixed here.
    return {.limit = [*this] { return refusal(); }, .cost = cost(), .done = [*this] { deliver(); }};
}

// The stores: what is free, the automata, and the town's shops.
#include "battle/skills/buff_manager.h"
#include "bot/rules.h"
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "stores/buffs/buff_offer.h"
#include "stores/buffs/ui_buff_store_popup.h"
#include "stores/events/event_offer.h"
#include "stores/packages/package.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {
namespace {

constexpr const char *buffStore = "UIBuffStorePopup", *mainStore = "UIStorePopup", *eventStore = "UIEventStorePopup",
                     *backStreet = "UIBackStreetStorePopup", *workshop = "UIPotionStorePopup";

UserManager& saved() { return *game().UserManager(); }
Errand visit(const char* house) { return {menu("TownButton"), touch("TownManager", house)}; }

/// A control on one card of a list.
Step touchOnCard(const char* screen, const char* list, size_t card, const char* control) {
    // The card is found by its index only when the step runs, since the earlier steps of the
    // errand open the screen it lies on. An index past the end gives null.
    return touch(std::string(screen) + " " + control, [=]() -> Node* {
        const auto& cards = findControl(screen, list)->children();
        return card < cards.size() ? cards[card]->find(control) : nullptr;
    });
}

// Restarts at most one automaton an errand: the first that has no entry in the buff manager and an
// option that can be paid. Others wait for a later turn.
Errand restartAutomaton() {
    if (!cleared("Automata")) return {};
    const auto products = automata();
    // The index serves both the product list and the panel, so the two must have the same order:
    // card 1 with option 0 touches the first child of AutomataPanel/1/Options.
    for (size_t card = 0; card < products.size(); card++) {
        if (buffs().GetUserDetailBuffStoreProductData(products[card]->buff_store_product_type)) continue;
        for (int option : {2, 0, 1})  // stones come last: growth needs them
            if (BuffOffer::of(*products[card])[size_t(option)].purchase().isPossible())
                return {menu("BuffStoreButton"),
                        touch(buffStore, "AutomataPanel/" + std::to_string(card) + "/Options", option)};
    }
    return {};
}
const Rule automatons{"keep the automata running", restartAutomaton};

/// With town coins, and only with those that the automata leave over.
Errand strengthenRunaway() {
    constexpr int coinOption = 2, coinsToKeep = 500;
    const auto* product =
        game().DataManager()->GetBuffStoreProductDataToType(EBUFF_STORE_PRODUCT_TYPE::BSPT_REINFOCE_MAGIC_RUNAWAY);
    Purchase level = BuffOffer::of(*product)[coinOption].purchase();
    // The coins to keep are added to this copy of the purchase, for the test alone: a level that
    // costs 300 town coins is bought from 800 on.
    level.cost = level.cost + Cost::goods(EGOODS_TYPE::GT_COIN_TOWN, coinsToKeep);
    if (!cleared("magic runaway") || !level.isPossible()) return {};
    return {menu("BuffStoreButton"), touch(buffStore, "Tabs", 1),
            touch(buffStore, "ReinforceCard/Options", coinOption)};
}
const Rule runaway{"strengthen the runaway", strengthenRunaway, 3600};

Errand claimPackage() {
    for (size_t tab = 0; tab < package::all().size(); tab++) {
        if (!package::canClaim(package::all()[tab])) continue;
        // Searches the panel that is shown when the step runs, so this step must follow the touch
        // on the tab.
        auto button = []() -> Node* {
            for (Node* panel : findControl(mainStore, "Panels")->children())
                if (panel->isShown()) return panel->find("PurchaseButton");
            return nullptr;
        };
        return {menu("StoreButton"), touch(mainStore, "Tabs/Content", int(tab)), touch("the package", button)};
    }
    return {};
}
const Rule packages{"claim a package", claimPackage};

Errand claimEvent() {
    if (!cleared("equipment draw")) return {};  // the first lessons come first
    for (int tab = 0; tab < 3; tab++) {
        // The tab number is cast to the date type, so the values 0 to 2 of the enumeration must
        // follow the order of the tabs.
        const auto offers = EventOffer::of(EEVENT_STORE_DATE_TYPE(tab));
        // An offer with a free claim is taken with the free button; another that is free now goes
        // through the ordinary purchase button.
        for (size_t card = 0; card < offers.size(); card++)
            if (offers[card].isFreeNow())
                return {menu("UIEventStoreButton"), touch(eventStore, "Tabs", tab),
                        touchOnCard(eventStore, "Cards/Content", card,
                                    offers[card].hasFreeClaim() ? "FreePurchaseButton" : "PurchaseButton")};
    }
    return {};
}
const Rule events{"claim an event's gift", claimEvent};

/// Only with arena coins, which buy nothing else.
Errand shopInBackStreet() {
    constexpr int tab = 1;
    constexpr auto coin = EGOODS_TYPE::GT_COIN_ARENA;
    if (!cleared("backstreet store")) return {};
    Errand errand = visit(backStreet);
    const UserStoreData& store = saved().m_UserStoreData;
    // Once the reset time has passed, nothing is picked from the saved shelf: the errand is then
    // just the two steps that open the store.
    if (store.GetBackStreetStoreResetTimeStamp(coin) < game().TimeManager()->GetTimeStamp()) return errand;
    const auto shelf = store.GetUserBackStreetStoreItemsToTargetGoods(coin);
    for (size_t card = 0; card < shelf.size(); card++) {
        const UserDetailStoreItemData& goods = *shelf[card];
        // Goods that are passed over still count for the index, because the cards on the screen
        // are addressed by their place on the whole shelf.
        if (goods.purchased || goods.itemType != EITEM_TYPE::IT_ETC || !Cost::goods(coin, goods.price).isAffordable())
            continue;
        // One purchase an errand; the next one is planned after the rest, with the shelf and the
        // coins read again.
        errand.insert(errand.end(), {touch(backStreet, "Tabs", tab),
                                     touchOnCard(backStreet, "Cards/Content", card, "PurchaseButton"), confirm()});
        return errand;
    }
    return {};
}
const Rule shopping{"shop in the back street", shopInBackStreet, 60};

Errand sellPotions() {
    if (!cleared("postion store")) return {};
    const auto& potions = game().DataManager()->serializablePotionItemData.datas;
    for (size_t card = 0; card < potions.size(); card++) {
        // At most ten of one kind an errand, with one touch of the plus button for each: 37 owned
        // give ten touches, 4 give four.
        const size_t count = std::min<size_t>(10, size_t(Cost::owned(potions[card])));
        const auto* price = saved().m_UserMiniGameData.GetPotionStoreExchangeData(potions[card].id);
        // A negative exchange amount holds the potion back; without a price entry it is sold.
        if (count == 0 || (price && price->price_exchange_amount < 0)) continue;
        Errand errand = visit(workshop);
        errand.push_back(touchOnCard(workshop, "Potions/Cards", card, "CardButton"));
        errand.insert(errand.end(), count, touch(workshop, "PlusButton"));
        errand.push_back(touch(workshop, "SaleButton"));
        return errand;
    }
    return {};
}
const Rule selling{"sell potions", sellPotions, 60};

}  // namespace
}  // namespace bot

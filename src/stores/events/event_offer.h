#pragma once
#include "data/stores.h"
#include "items/purchase/purchase.h"

struct UserDetailEventStoreData;

/// A package of the event store, which can be bought a limited number of times per day, week or month.
struct EventOffer {
    const EventStoreData* row = nullptr;

    static std::vector<EventOffer> of(EEVENT_STORE_DATE_TYPE period);
    static bool anyIsFreeNow();

    /// The record of the current period; it starts a new period if the last one has ended.
    UserDetailEventStoreData& record() const;
    bool isSoldOut() const;
    /// A package with a price can be claimed once for free.
    bool hasFreeClaim() const;
    bool isFreeNow() const { return hasFreeClaim() || (row->is_free && !isSoldOut()); }

    /// All of these are granted, or one of them from a random package.
    std::vector<DropItemData> items() const;
    Cost cost() const;
    Purchase purchase() const;
    Purchase freeClaim() const;
    /// Counts one purchase and hands it over, without payment.
    void grant() const;

  private:
    std::string refusal(bool available) const;
    void handOver() const;
};

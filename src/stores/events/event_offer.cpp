/*
 * Turns a row of the event store into something that can be bought or claimed. The row holds the
 * terms and the player's record holds the count and the end of the period, so most answers compare
 * the two. A purchase ends in grant, a free claim marks itself as used, and both deliver through
 * handOver. The row must be set before any of this is called.
 */
#include "stores/events/event_offer.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "stores/offers.h"

static UserStoreData& saved() { return game().UserManager()->m_UserStoreData; }

std::vector<EventOffer> EventOffer::of(EEVENT_STORE_DATE_TYPE period) {
    std::vector<EventOffer> offers;
    for (const EventStoreData& row : game().DataManager()->serializableEventStoreData.datas)
        if (row.event_store_date_type == period) offers.push_back({&row});
    return offers;
}

bool EventOffer::anyIsFreeNow() {
    return std::ranges::any_of(game().DataManager()->serializableEventStoreData.datas,
                               [](const EventStoreData& row) { return EventOffer{&row}.isFreeNow(); });
}

UserDetailEventStoreData& EventOffer::record() const {
    UserDetailEventStoreData* known = saved().GetUserDetailEventStoreData(row->id);
    // A period has ended once its reset time is reached: at stamp 100, a reset at 101 is still
    // current, but one at 100 is replaced.
    const bool isCurrent = known && known->ResetTimeStamp > game().TimeManager()->GetTimeStamp();
    return isCurrent ? *known : game().ItemManager()->MakeEventStore(*row);
}

bool EventOffer::isSoldOut() const { return record().purchas_count >= row->purchas_max_count; }

bool EventOffer::hasFreeClaim() const { return !row->is_free && !saved().GetFreeEventStoreData(row->id); }

std::vector<DropItemData> EventOffer::items() const {
    const std::vector<int>& ids = row->package_item_ids;
    // A random package has one amount for all its items. It is repeated for each id because
    // pairedItems stops at the shorter list: three ids and an amount of 5 give 5, 5, 5.
    return pairedItems(
        ids, row->is_random_item ? std::vector(ids.size(), row->random_item_amount) : row->package_item_amounts);
}

Cost EventOffer::cost() const { return row->is_free ? Cost() : Cost::goods(row->goods_type, row->price); }

std::string EventOffer::refusal(bool available) const {
    const std::vector<DropItemData> goods = items();
    if (!available || goods.empty()) return "name_store_sold_out";
    if (!row->is_random_item) return refusalWithoutRoom(goods);
    // The item is picked only in handOver, so each candidate must fit by itself. They need not all
    // fit together.
    for (const DropItemData& candidate : goods)
        if (std::string noRoom = refusalWithoutRoom({candidate}); !noRoom.empty()) return noRoom;
    return "";
}

Purchase EventOffer::purchase() const {
    // The steps hold copies of the offer, so the Purchase can outlive it. Only the row must stay
    // alive.
    return {.limit = [*this] { return refusal(!isSoldOut()); },
            .cost = cost(),
            .whenShort = "재화가 부족합니다.",
            .done = [*this] { grant(); }};
}

Purchase EventOffer::freeClaim() const {
    auto claim = [*this] {
        saved().PurchasFreeEventStore(row->id);
        saved().SaveFreeEventStoreData();
        handOver();
    };
    return {.limit = [*this] { return refusal(hasFreeClaim()); }, .done = claim};
}

void EventOffer::grant() const {
    // grant can be called without the purchase's limit, so an empty package is stopped here,
    // before it is counted and before handOver picks an index.
    if (items().empty()) return;
    record().purchas_count++;
    saved().SaveEventStoreData();
    handOver();
}

void EventOffer::handOver() const {
    std::vector<DropItemData> goods = items();
    if (row->is_random_item) goods = {goods[size_t(UtilsClass::GetRandomIndex(int(goods.size())))]};
    game().ItemManager()->AddItem(goods);
    revealGoods("구매 완료", goods);
}

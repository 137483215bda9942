/*
 * Manages store stock, reset times and purchase records in the save. Reset times are kept under
 * text keys, a coin's name or a box's number, and the constructor enters the known keys with 0.
 * Stock and package changes call send here, while event store changes wait for SaveEventStoreData
 * or SaveFreeEventStoreData.
 */
#include "save/user_store_data.h"

using engine::enumName;

// The constructor, setter and getter all build the coin's key here; a different spelling in one of
// them would miss the entry.
static std::string nameOf(EGOODS_TYPE coin) { return std::string(enumName(coin)); }

UserStoreData::UserStoreData() {
    // The loop runs over the enum's numbers, so the coins of the back street must stay
    // consecutive, with both ends included.
    for (int coin = int(EGOODS_TYPE::GT_COIN_TOWN); coin <= int(EGOODS_TYPE::GT_COIN_DEMONSOLIDER); coin++)
        BackStreetStoreResetTimeStamp.set(nameOf(EGOODS_TYPE(coin)), 0);
    // Nine boxes, 320000 to 320008, keyed by their decimal text such as "320003".
    for (int box = 320000; box <= 320008; box++) ItemBoxStoreResetTimeStamp.set(std::to_string(box), 0);
}

// Both ratings are plain ints in the save, so a value outside RT_D to RT_S is moved to the nearer
// end before use.
void UserStoreData::onLoaded() {
    // Tables are indexed by these ratings.
    for (int* rating : {&AlchemyDemonSoliderCardRatingIndex, &AlchemyMagicStonRatingIndex})
        *rating = std::clamp(*rating, int(ERATING_TYPE::RT_D), int(ERATING_TYPE::RT_S));
}

void UserStoreData::SetBackStreetStoreResetTimeStamp(EGOODS_TYPE coin, int64_t stamp) {
    BackStreetStoreResetTimeStamp.set(nameOf(coin), stamp);
    send({"BackStreetStoreResetTimeStamp"});
}
int64_t UserStoreData::GetBackStreetStoreResetTimeStamp(EGOODS_TYPE coin) const {
    return BackStreetStoreResetTimeStamp.get(nameOf(coin));
}

// Clears the stock of one coin and leaves that of the others. It sends even if nothing matched.
void UserStoreData::RemoveBackStreetStoreItemsTargetGoods(EGOODS_TYPE coin) {
    BackStreetStoreItemDataList.removeIf([&](auto& item) { return item.target_goods_type == coin; });
    send({"BackStreetStoreItemDataList"});
}

void UserStoreData::PurchasedBackStreetStoreItem(int id) {
    UserDetailStoreItemData* item = FindUserBackStreetStoreItem(id);
    if (!item) return;
    // The item stays in the list, only marked, so the store can still tell that it was there and
    // sold.
    item->purchased = true;
    send({"BackStreetStoreItemDataList"});
}

void UserStoreData::SetItemBoxStoreResetTimeStamp(int box, int64_t stamp) {
    ItemBoxStoreResetTimeStamp.set(std::to_string(box), stamp);
    send({"ItemBoxStoreResetTimeStamp"});
}

UserDetailEventStoreData& UserStoreData::MakeUserDetailEventStoreData(int id) {
    // Assigning {id} also wipes an existing record: a purchas_count of 3 and its ResetTimeStamp
    // both go back to 0.
    return EventStoreDataList.findOrMake(&UserDetailEventStoreData::id, id) = {id};
}

UserDetailInAppStoreData& UserStoreData::PurchasedInAppStore(int id) {
    send({"PurchasedInAppStoreDataList"});
    // Unlike the event store's Make method, this keeps the stamps of a package already held. A new
    // record has only its id, so the caller fills in the times.
    return PurchasedInAppStoreDataList.findOrMake(&UserDetailInAppStoreData::id, id);
}
void UserStoreData::RemoveInAppStore(int id) {
    // Sends only when remove reports that a package was taken out.
    if (PurchasedInAppStoreDataList.remove(GetPurchasedInAppdStoreData(id))) send({"PurchasedInAppStoreDataList"});
}

std::vector<UserDetailStoreItemData*> UserStoreData::GetUserBackStreetStoreItemsToTargetGoods(EGOODS_TYPE coin) const {
    return BackStreetStoreItemDataList.all(&UserDetailStoreItemData::target_goods_type, coin);
}

UserDetailStoreItemData* UserStoreData::FindUserBackStreetStoreItem(int id) const {
    return BackStreetStoreItemDataList.find(&UserDetailStoreItemData::id, id);
}

UserDetailEventStoreData* UserStoreData::GetUserDetailEventStoreData(int id) const {
    return EventStoreDataList.find(&UserDetailEventStoreData::id, id);
}

UserDetailEventStoreData* UserStoreData::GetFreeEventStoreData(int id) const {
    return FreeEventStoreDataList.find(&UserDetailEventStoreData::id, id);
}

// The record's presence is the mark that the free offer was taken, so a second call changes
// nothing.
void UserStoreData::PurchasFreeEventStore(int id) {
    FreeEventStoreDataList.findOrMake(&UserDetailEventStoreData::id, id);
}

UserDetailInAppStoreData* UserStoreData::GetPurchasedInAppdStoreData(int id) const {
    return PurchasedInAppStoreDataList.find(&UserDetailInAppStoreData::id, id);
}

/*
 * Declares the saved records of the stores and the table that holds them. The back street and the
 * draw boxes each have reset times looked up by text, and the event store keeps paid and free
 * offers in two lists of one record type. Callers change event records through the returned
 * pointers or references and then call the matching Save method. Fields lists the members for the
 * table base under the names that send uses.
 */
#pragma once
#include "save/owned_items.h"
#include "save/reset_time.h"
#include "save/save_table.h"

/// A product of the buff store that is active or cooling down. Times are seconds left.
struct UserDetailBuffStoreProductData {
    int id = 0;
    EBUFF_STORE_PRODUCT_TYPE buff_store_product_type{};
    // Each of the three ways to pay has its own purchased flag and its own countdown, so using one
    // leaves the others as they were.
    bool bPurchasedRuby = false;
    float rubyresetremainTime = 0;
    bool bPurchasedTranscendentalStone = false;
    float transcendentalstoneresetremainTime = 0;
    bool bPurchasedTownCoin = false;
    float towncoinresetremainTime = 0;
    // Separate from the three payment countdowns above.
    float remainTime = 0;
    bool bLimit = false;  ///< its timers do not run
    bool isPause = false;
    FIELDS(id, buff_store_product_type, bPurchasedRuby, rubyresetremainTime, bPurchasedTranscendentalStone,
           transcendentalstoneresetremainTime, bPurchasedTownCoin, towncoinresetremainTime, remainTime, bLimit, isPause)
};
struct UserDetailEventStoreData {
    // The count starts at 0 and returns there when MakeUserDetailEventStoreData renews the record.
    int id = 0, purchas_count = 0;
    int64_t ResetTimeStamp = 0;
    FIELDS(id, purchas_count, ResetTimeStamp)
};
/// A package that the player holds.
struct UserDetailInAppStoreData {
    int id = 0;
    // Both stay 0 in a record just made by PurchasedInAppStore until the caller sets them.
    int64_t purchasedTimeStamp = 0, ResetTimeStamp = 0;
    int64_t nextTimeStamp = 0;  ///< of a monthly package: its next gift
    FIELDS(id, purchasedTimeStamp, ResetTimeStamp, nextTimeStamp)
};

/// The saved state of the stores, the bought buffs and alchemy.
class UserStoreData : public SaveTable<UserStoreData> {
  public:
    // Enters a zero reset time for each back street coin and draw box.
    UserStoreData();

    ResetTimes BackStreetStoreResetTimeStamp;  ///< by the coin's name
    // Holds the stock of all coins together; target_goods_type tells which coin an item belongs
    // to.
    Records<UserDetailStoreItemData> BackStreetStoreItemDataList;
    bool m_bPurchasedMagicRunawayLimit = false;
    int m_MagicRunawayReinforceLevel = 1;
    int64_t resetAlchemyDemonSoliderCardTimestamp = 0, resetAlchemyMagicStoneTimestamp = 0;
    // Clamped to RT_D through RT_S after loading, since an index outside that range would miss the
    // tables.
    int AlchemyDemonSoliderCardRatingIndex = 0, AlchemyMagicStonRatingIndex = 0;  ///< an `ERATING_TYPE`
    // Steps begin at 1 while the points below begin at 0.
    int AlchemyDemonSoliderCardReceiveStep = 1, AlchemyMagicStoneReceiveStep = 1;
    int AlchemyDemonSoliderCardReceivePoint = 0, AlchemyMagicStoneReceivePoint = 0;
    Records<UserDetailBuffStoreProductData> buffStoreProductDataList;
    ResetTimes ItemBoxStoreResetTimeStamp;  ///< by the box's id
    // Same record type, but separate lists: an id in one says nothing about the other, and each
    // has its own lookup and Save method.
    Records<UserDetailEventStoreData> EventStoreDataList, FreeEventStoreDataList;
    Records<UserDetailInAppStoreData> PurchasedInAppStoreDataList;

    // A member left out here is not visited by the table base. The text must stay equal to what
    // the send calls use, for example "EventStoreDataList".
    template <class V> void fields(V& v) {
        // Points to the KeyName member, by which both reset time tables identify their entries.
        // They are the two that also ask for Merge::Replace.
        const auto name = &UserDetailResetTimeData::KeyName;
        v("BackStreetStoreResetTimeStamp", BackStreetStoreResetTimeStamp, Merge::Replace, name);
        v("BackStreetStoreItemDataList", BackStreetStoreItemDataList);
        v("m_bPurchasedMagicRunawayLimit", m_bPurchasedMagicRunawayLimit);
        v("m_MagicRunawayReinforceLevel", m_MagicRunawayReinforceLevel);
        v("resetAlchemyDemonSoliderCardTimestamp", resetAlchemyDemonSoliderCardTimestamp);
        v("resetAlchemyMagicStoneTimestamp", resetAlchemyMagicStoneTimestamp);
        v("AlchemyDemonSoliderCardRatingIndex", AlchemyDemonSoliderCardRatingIndex);
        v("AlchemyMagicStonRatingIndex", AlchemyMagicStonRatingIndex);
        v("AlchemyDemonSoliderCardReceiveStep", AlchemyDemonSoliderCardReceiveStep);
        v("AlchemyMagicStoneReceiveStep", AlchemyMagicStoneReceiveStep);
        v("AlchemyDemonSoliderCardReceivePoint", AlchemyDemonSoliderCardReceivePoint);
        v("AlchemyMagicStoneReceivePoint", AlchemyMagicStoneReceivePoint);
        v("buffStoreProductDataList", buffStoreProductDataList);
        v("ItemBoxStoreResetTimeStamp", ItemBoxStoreResetTimeStamp, Merge::Replace, name);
        v("EventStoreDataList", EventStoreDataList);
        v("FreeEventStoreDataList", FreeEventStoreDataList);
        v("PurchasedInAppStoreDataList", PurchasedInAppStoreDataList);
    }

    // --- the back street ---
    void SetBackStreetStoreResetTimeStamp(EGOODS_TYPE coin, int64_t stamp);
    int64_t GetBackStreetStoreResetTimeStamp(EGOODS_TYPE coin) const;
    // Takes the key as text, so the caller passes the coin's enum name; the getter above builds it
    // from the enum value.
    UserDetailResetTimeData* FindUserDetailBackStreetStoreData(const std::string& name) const {
        return BackStreetStoreResetTimeStamp.named(name);
    }
    void RemoveBackStreetStoreItemsTargetGoods(EGOODS_TYPE coin);
    // The vector is built on each call; fetch it again after stock has been added or removed.
    std::vector<UserDetailStoreItemData*> GetUserBackStreetStoreItemsToTargetGoods(EGOODS_TYPE coin) const;
    // Searches by id across all coins.
    UserDetailStoreItemData* FindUserBackStreetStoreItem(int id) const;
    void PurchasedBackStreetStoreItem(int id);

    // --- draw boxes ---
    void SetItemBoxStoreResetTimeStamp(int box, int64_t stamp);
    // Must turn the number into text just as the setter does, or it would look under another key.
    int64_t GetItemBoxStoreResetTimeStamp(int box) const { return ItemBoxStoreResetTimeStamp.get(std::to_string(box)); }
    // Here the name is the box's number as text, such as "320000".
    UserDetailResetTimeData* FindUserDetailItemBoxStoreData(const std::string& name) const {
        return ItemBoxStoreResetTimeStamp.named(name);
    }

    // --- the event store ---
    /// Creates a fresh record, replacing an old one.
    UserDetailEventStoreData& MakeUserDetailEventStoreData(int id);
    // Only looks; a missing record is not made.
    UserDetailEventStoreData* GetUserDetailEventStoreData(int id) const;
    // To be called after changing a record obtained above, because neither making nor editing one
    // sends it.
    void SaveEventStoreData() { send({"EventStoreDataList"}); }
    UserDetailEventStoreData* GetFreeEventStoreData(int id) const;
    // Adds the record without sending it; SaveFreeEventStoreData has to follow.
    void PurchasFreeEventStore(int id);
    void SaveFreeEventStoreData() { send({"FreeEventStoreDataList"}); }

    // --- packages ---
    UserDetailInAppStoreData* GetPurchasedInAppdStoreData(int id) const;
    /// Sent together with what the package gives.
    UserDetailInAppStoreData& PurchasedInAppStore(int id);
    // Does nothing to the other packages, and afterwards the lookup no longer finds this one.
    void RemoveInAppStore(int id);

  protected:
    // Brings the two alchemy ratings into range after a load.
    void onLoaded() override;
};

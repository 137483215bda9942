/*
 * Asks the service about coupons and stores each answer in the object before the caller's
 * `success` runs, so that callback can read `curCouponData` or `CouponListDatas` at once.
 */
#include "backend/back_end_coupon.h"

#include "backend/records.h"

namespace {

// The id sits one level down under `item`, and both numbers arrive as text; `UseCoupon` turns them
// into integers.
struct ItemRow {
    struct Item {
        std::string item_id;
        FIELDS(item_id)
    } item;
    std::string itemCount;
    FIELDS(item, itemCount)
};

}  // namespace

void BackEndCoupon::UseCoupon(const std::string& couponCode, Then<> success, Then<> failed) {
    auto read = [this, success](const service::Reply& reply) {
        // Replaces the whole struct, so that no goods of an earlier coupon stay in `itemObject`.
        curCouponData = {reply.text("uuid")};
        for (const ItemRow& row : plainRecords<ItemRow>(reply, "itemObject"))
            curCouponData.itemObject.push_back({wholeNumber(row.item.item_id), wholeNumber(row.itemCount)});
        success();
    };
    request(operations::UseCoupon, {{"code", couponCode}}, read, [failed](auto&) { failed(); });
}

void BackEndCoupon::GetCouponList(Then<> success, Then<> failed) {
    auto read = [this, success](const service::Reply& reply) {
        CouponListDatas = plainRecords<CouponListData>(reply);
        success();
    };
    request(operations::GetCouponList, {}, read, [failed](auto&) { failed(); });
}

#pragma once
#include "backend/sub_client.h"
#include "engine/json/record.h"

struct CouponItemData {
    int item_id = 0, itemCount = 0;
};

struct CouponData {
    std::string uuid;
    std::vector<CouponItemData> itemObject;
};

struct CouponListData {
    std::string uuid, title, type, version, redundant;
    FIELDS(uuid, title, type, version, redundant)
};

/// Asks the service what a coupon's code is worth.
class BackEndCoupon : public SubClient {
  public:
    CouponData curCouponData;  ///< the last that was accepted
    std::vector<CouponListData> CouponListDatas;
    std::string Test_CouponCode;

    /// Success means that its goods may be granted. The code is used up by `BackEndSocial::markTaken`.
    void UseCoupon(const std::string& couponCode, Then<> success, Then<> failed = {});
    void UseCoupon() { UseCoupon(Test_CouponCode, {}); }
    void GetCouponList(Then<> success = {}, Then<> failed = {});
};

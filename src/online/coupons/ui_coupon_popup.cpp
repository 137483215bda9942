/*
 * Redeems a coupon code typed by the player. The button and the field's submit both lead to
 * OnClickReceiveButton, which asks the service about the code. Approval turns the coupon's items
 * into one claim and grants it; refusal shows a message. The button stays unusable from the
 * question until the final reply, which keeps a second request from starting meanwhile.
 */
#include "online/coupons/ui_coupon_popup.h"

#include "backend/back_end_coupon.h"
#include "backend/back_end_manager.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/base/log.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/input_field.h"
#include "online/claims.h"
#include "save/user_manager.h"
#include "service/coupon_code.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/control_look.h"

using namespace engine;

COMPONENT(UICouponPopup);

static BackEndCoupon& coupons() { return *game().BackEndManager()->BackEndCoupon; }

void UICouponPopup::parts(Binder& b) {
    b("Content/InputField", m_InputField);
    b("Content/RegisterButton", m_RegisterButton);
    b("Content/CloseButton", m_CloseButton);
    b("TouchPanel", m_TouchPanel);
}

void UICouponPopup::Init() {
    m_InputField->submitted.add(this, [this] { OnClickReceiveButton(); });
    m_RegisterButton->clicked.add(this, [this] { OnClickReceiveButton(); });
    m_CloseButton->clicked.add(this, [this] { OnClickCloseButton(); });
    m_TouchPanel->clicked.add(this, [this] { ClosePopup(); });
}

void UICouponPopup::Setup() {
    m_InputField->setText("");
    showState(m_RegisterButton->node(), possibleIf(game().UserManager()->isOnline()));
}

void UICouponPopup::OnClickCloseButton() {
    playCancelSound();
    ClosePopup();
}

void UICouponPopup::OnClickReceiveButton() {
    // Submitting from the field bypasses the button, so its state is tested here as well.
    if (!game().UserManager()->isOnline() || !m_RegisterButton->usable) return;
    playSelectSound();
    const std::string code = service::couponCode(m_InputField->text());
    // Until the mark is stored the service could approve this code again, so a code already paid
    // is refused here without asking.
    if (Claims::one().isGranted({{"code", code}})) return refuseCode();
    m_RegisterButton->setUsable(false);
    coupons().UseCoupon(code, {this, [this, code] { grant(code); }}, {this, [this] { refuseCode(); }});
}

void UICouponPopup::grant(const std::string& code) {
    log("Success Use Coupon");
    Claim claim{{{"code", code}}};
    // Items with an unknown id are left out. The claim is granted even if nothing remains, so that
    // the coupon is still marked as used.
    for (const CouponItemData& item : coupons().curCouponData.itemObject)
        if (const DropItemData goods = goodsOf(item.item_id, item.itemCount); goods.itemDataBase)
            claim.goods.push_back(goods);
    // The goods are revealed at once, but the button waits for the service's reply to the save.
    revealReceived(Claims::one().grant({claim}, {this, [this] { m_RegisterButton->setUsable(true); }}));
}

void UICouponPopup::refuseCode() {
    log("Failed Use Coupon");
    m_RegisterButton->setUsable(true);
    refuse("유효하지 않거나, 이미 사용된 쿠폰입니다.");
}

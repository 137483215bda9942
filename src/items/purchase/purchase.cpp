/*
 * Carries a purchase from the question to the delivery. start() asks if there is a question and
 * leads to complete(), which tests with check(), runs deliver, pays, adds the goods and calls
 * done, in that order. isPossible() makes the same tests without a popup.
 */
#include "items/purchase/purchase.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/item_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"

static UINoticePopup& notice() { return *game().SubPopupPanel()->m_UINoticePopup.get(); }

static void offerToMakeRoom(EITEM_TYPE kind) {
    auto openBag = [kind] {
        if (kind == EITEM_TYPE::IT_MAGIC_STONE) goTo("UIMagicStonePopup");
        else game().SubPopupPanel()->m_UIInventoryPopup->ShowPopup(kind);
    };
    notice().ShowPopup("notice_not_enough_inventory_slot")->ShowOKButton(openBag, "name_shortcut")->ShowCancelButton();
}

/// The kind of item for which there is no room, or IT_NONE.
EITEM_TYPE Purchase::fullBag() const {
    // Amounts are summed by kind before the test: two entries of 3 need room for 6 together. A
    // room that is not filled in adds 0 of IT_NONE.
    std::map<EITEM_TYPE, double> coming;
    for (const DropItemData& entry : goods)
        if (entry.itemDataBase) coming[entry.itemDataBase->item_type] += entry.count;
    coming[room.kind] += room.count;
    for (auto [kind, count] : coming)
        if (!game().ItemManager()->CheckAddableItemInInvetory(kind, count)) return kind;
    return EITEM_TYPE::IT_NONE;
}

bool Purchase::isPossible() const {
    return (!limit || limit().empty()) && cost.isAffordable() && fullBag() == EITEM_TYPE::IT_NONE;
}

bool Purchase::check() const {
    if (const std::string reason = limit ? limit() : ""; !reason.empty()) {
        refuse(reason);
    } else if (!cost.isAffordable()) {
        // This is null when the cost is refused for naming an unknown item, hence the last text,
        // which names none.
        const ItemDataBase* item = cost.missing();
        refuse(!whenShort.empty() ? whenShort
               : item             ? notificationOf("notice_not_enough_item_00", {nameOf(item->textcode_name)})
                                  : "재화가 부족합니다.");
    } else if (const EITEM_TYPE full = fullBag(); full != EITEM_TYPE::IT_NONE) {
        offerToMakeRoom(full);
    } else {
        return true;
    }
    return false;
}

void Purchase::start() const {
    if (question.key.empty()) return void(complete());
    if (!question.beforeTests && !check()) return;
    // OK is touched after this call has returned, so the button keeps a copy of the purchase.
    // Objects that its callbacks point to are not copied and must still exist then. complete()
    // tests again, as funds and room may have changed meanwhile.
    notice()
        .ShowItemPopup(question.items, question.key, "", question.parameters)
        ->ShowOKButton([purchase = *this] { purchase.complete(); })
        ->ShowCancelButton(question.cancelled);
}

bool Purchase::complete() const {
    // deliver runs after the tests but before the payment, so when it returns false the cost is
    // untouched.
    if (!check() || (deliver && !deliver())) return false;
    cost.pay();
    if (!goods.empty()) game().ItemManager()->AddItem(goods);
    if (done) done();
    return true;
}

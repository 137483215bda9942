/*
 * Pays out approved claims and tells the service that they are taken. grant puts the goods in the
 * bag and asks for a save; sendMarks runs before each save goes out and sends a mark for every
 * unconfirmed key. A stored mark removes its key, while a failed one leaves it for a later save.
 */
#include "online/claims.h"

#include "backend/back_end_manager.h"
#include "backend/back_end_social.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(Claims);

Claims& Claims::one() { return *game().node().find("Claims")->get<Claims>(); }

std::vector<DropItemData> Claims::grant(const std::vector<Claim>& claims, Then<> answered) {
    std::vector<DropItemData> goods;
    // A key that is still unconfirmed adds no goods, so granting the same claim twice pays once.
    for (const Claim& claim : claims)
        if (unconfirmed_.insert(claim.key).second) goods.insert(goods.end(), claim.goods.begin(), claim.goods.end());
    if (claims.empty()) {
        answered();
        return {};
    }
    waiting_.push_back(std::move(answered));
    UserManager& saved = *game().UserManager();
    // Removing first leaves a single subscription, however many grants come before the next save.
    saved.OnBeforeSend.remove(this);
    saved.OnBeforeSend.add(this, [this] { sendMarks(); });
    saved.sendAtFrameEnd();  // gold alone would wait for another change
    return game().ItemManager()->AddItem(goods);
}

void Claims::sendMarks() {
    auto waiting = std::exchange(waiting_, {});
    size_t left = unconfirmed_.size();
    for (const service::Arguments& key : unconfirmed_) {
        // Only the last key's reply carries the callbacks: with three keys, left runs 2, 1, 0 and
        // the first two get an empty list.
        auto answered = [waiting = --left ? std::vector<Then<>>{} : waiting] {
            for (const Then<>& next : waiting) next();
        };
        auto stored = [this, key, answered] {
            unconfirmed_.erase(key);
            answered();
        };
        auto failed = [this, answered](const std::string&) {
            // The key stays unconfirmed. The callers are still answered, so an answer means a
            // reply, not a stored mark.
            if (!game().BackEndManager()->TokenErr()) rerun(retry_, sendAgainSoon());
            answered();
        };
        game().BackEndManager()->BackEndSocial->markTaken(key, {this, stored}, {this, failed});
    }
    if (unconfirmed_.empty())  // an earlier unit has stored them meanwhile
        for (const Then<>& next : waiting) next();
}

Routine Claims::sendAgainSoon() {
    co_await seconds(2);
    game().UserManager()->sendAtFrameEnd();
}

DropItemData goodsOf(int itemId, double amount) {
    // NaN, infinite and negative amounts all become 0.
    return {game().DataManager()->GetItemData(itemId), std::isfinite(amount) ? std::max(amount, 0.0) : 0};
}

void revealReceived(const std::vector<DropItemData>& goods) {
    if (!goods.empty()) game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", goods);
}

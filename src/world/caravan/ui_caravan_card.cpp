/*
 * Fills one wagon card from its table row and from the player's save. SetupData has to come first,
 * because it sets the pointer that Setup and the ownership tests read. Setup can then run again
 * whenever the equipped wagon, the owned items or the trade level change.
 */
#include "world/caravan/ui_caravan_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UICaravanCard);

void UICaravanCard::parts(Binder& b) {
    b("", m_CardBtn);
    b("SelectedImage", m_SeletedImage);
    b("UIItemCard", m_ItemCard);
    b("Name/NameText", m_NamText);
    b("Name/EquippedText", m_EquippedText);
    b("ItemInfoTexts/Weight", weight_);
    b("ItemInfoTexts/Slots", slots_);
    b("ItemInfoTexts/Speed", speed_);
    b("Level", level_);
    b("Price", price_);
    b("LockPanel", m_LockPanel);
}

bool UICaravanCard::Equipped() const {
    return game().UserManager()->m_UserCaravanData.m_EquippedCarvanItem.id == m_CaravanItemData->id;
}
// The equipped wagon counts as owned by itself, whether or not the item list has an entry for it.
bool UICaravanCard::HasItem() const {
    return Equipped() || game().ItemManager()->GetUserDetailItemData(m_CaravanItemData->id);
}
// Owning a wagon outweighs the trade level, so an owned one never shows the lock even if its
// required level is higher than the player's.
bool UICaravanCard::UnLocked() const {
    return HasItem() || game().UserManager()->m_UserTradeData.trade_level >= m_CaravanItemData->need_trade_level;
}

// Keeps a pointer to the row, not a copy, so the table has to outlive the card.
void UICaravanCard::SetupData(const CaravanItemData& wagon) {
    m_CaravanItemData = &wagon;
    node().name = std::to_string(wagon.id);
}

void UICaravanCard::Setup() {
    m_LockPanel->show(!UnLocked());
    m_EquippedText->show(Equipped());
    SetupItemInfos();
}

void UICaravanCard::SetupItemInfos() {
    const CaravanItemData& wagon = *m_CaravanItemData;
    m_NamText->setText(nameOf(wagon.textcode_name));
    m_NamText->colour = game().ResourcesManager()->GetRatingColor(wagon.rating_type);
    m_ItemCard->Setup(&wagon);
    weight_->setText(ownText("총중량 : ") + std::to_string(wagon.gross_weight));
    slots_->setText(ownText("슬롯 수 : ") + std::to_string(wagon.slot_amount));
    speed_->setText(ownText("이동속도(초) : ") + plainNumber(wagon.move_speed));
    level_->setText(ownText("무역레벨 {0}", {std::to_string(wagon.need_trade_level)}));
    // A price of zero or less is shown as free instead of as a number.
    price_->setText(wagon.price > 0 ? ownText("코인 {0}", {plainNumber(wagon.price)}) : ownText("코인 FREE"));
}

/*
 * Shows one trade good and tracks how many pieces of it the player wants to give. Nothing leaves
 * the cargo here: the card only changes UseAmount and tells its owner through OnChangeAmount. Both
 * callbacks must be assigned before the card is touched, as calling an empty std::function throws.
 */
#include "favorability/ui_favorability_gift_item_card.h"

#include "core/resources_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/widgets/button_behaviours.h"

using namespace engine;

COMPONENT(UIFavorabilityGiftItemCard);

void UIFavorabilityGiftItemCard::parts(Binder& b) {
    b("CancelButton", cancelButton_);
    b("ItemPanel/IconImage", icon_);
    b("SeletedPanel", m_SeletedPanel);
    b("FavoriteItemImage", m_FavoriteItemTR);
    b("AmountText", m_AmountText);
    b("ChosenText", chosenText_);
}

void UIFavorabilityGiftItemCard::onCreated() {
    auto add = [this] { OnCardButtonCtrlPointerDown(); };
    auto takeBack = [this] { OnCancelButtonCtrlPointerDown(); };
    // A hold is no click, so the card is selected when the finger lifts.
    node().need<UIButtonCtrl>().Setup(add, [this] { selected(); });
    cancelButton_->clicked.add(this, takeBack);
    cancelButton_->node().need<UIButtonCtrl>().Setup(takeBack);
}

void UIFavorabilityGiftItemCard::ReleaseCard() {
    m_TradeItemData = nullptr;
    UseAmount = m_iOriginAmount = 0;
    SetActiveSelected(false);
}

// The card is released first, so a reused one keeps no earlier choice or selection. With no good
// or no pieces it stays hidden with an amount of 0.
void UIFavorabilityGiftItemCard::Setup(const CharacterData& character, const TradeItemData* good, int originCount) {
    ReleaseCard();
    node().show(good && originCount > 0);
    if (!node().isShown()) return;
    m_TradeItemData = good;
    m_iOriginAmount = originCount;
    icon_->setSprite(iconOf(good->icon_name));
    m_FavoriteItemTR->show(Friendship(character).isFavourite(*good));
    showAmounts();
}

void UIFavorabilityGiftItemCard::choose(int amount) {
    // With 5 in the cargo, a sixth addition stays at 5, and taking back at 0 stays at 0.
    // OnChangeAmount is called even then.
    UseAmount = std::clamp(amount, 0, m_iOriginAmount);
    showAmounts();
    OnChangeAmount();
}

void UIFavorabilityGiftItemCard::showAmounts() {
    // With 5 pieces and 2 chosen, the card reads "3" and "+2"; with none chosen the second text is
    // empty.
    m_AmountText->setText(std::to_string(m_iOriginAmount - UseAmount));
    chosenText_->setText(UseAmount ? "+" + std::to_string(UseAmount) : "");
}

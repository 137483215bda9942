/*
 * Fills the two card widgets of the authority tab from an AuthoritySlot or from a card definition.
 * Setup can be called again at any time and sets each part anew, so nothing of the previous card
 * stays. A null card is a normal input in both.
 */
#include "growth/authority/authority_widgets.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_stats_info.h"

using namespace engine;
using JobSlot = UIEquippableItemPlayerTranscendenceJobSlot;

COMPONENT(UIEquippableItemPlayerTranscendenceJobSlot);
COMPONENT(AuthorityCardInfo);

void JobSlot::parts(Binder& b) {
    b("", m_ItemBtn);
    b("UIItemCard", m_UIItemCard);
    b("NonEquippedItemPanel", m_NonEquippedItemPanel);
    b("LcokEquippedItemPanel", m_LcokEquippedItemPanel);
    b("LcokEquippedItemPanel/Text", stage_);
    b("SelectedPanel", m_SelectedPanel);
}

// Touches on a slot are meant for m_ItemBtn, which is bound to the slot's own node, so the inner
// card's button is switched off.
void JobSlot::onCreated() { m_UIItemCard->GetInfoButton()->enable(false); }

void JobSlot::Setup(const AuthoritySlot& slot) {
    slot_ = slot;
    // A card in a closed slot counts as none, so the lock stands alone. An open slot whose card
    // has no definition looks empty.
    const DemonSoldierCardItemData* card = slot.isOpen() && slot.card() ? definitionOf(*slot.card()) : nullptr;
    m_UIItemCard->Setup(card);
    m_UIItemCard->node().show(card);
    m_NonEquippedItemPanel->show(slot.isOpen() && !card);
    SetLockPanel(!CanActive());
    stage_->setText(slot.row() ? ownText("STAGE {0}", {std::to_string(slot.row()->required_stage)}) : "");
}

void AuthorityCardInfo::parts(Binder& b) {
    b("UIItemCard", card_);
    b("NameText", name_);
    b("Status", bonus_);
}

// Null gives dashes, the RT_NONE colour and a hidden card.
void AuthorityCardInfo::Setup(const DemonSoldierCardItemData* card) {
    card_->Setup(card);
    card_->node().show(card);
    name_->setText(card ? nameOf(card->textcode_name) : "-");
    name_->colour = game().ResourcesManager()->GetRatingColor(card ? card->rating_type : ERATING_TYPE::RT_NONE);
    if (card)
        bonus_->Setup(explanationOf(card->textcode_explain), "+" + numberText(card->value_amount, Measure::Percent));
    else bonus_->Setup("-", "");
}

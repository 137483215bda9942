/*
 * Draws the two kinds of card on the vow tab: a line with its level, and a scroll with its stock
 * and the number put in. The cards keep no counts; the tab passes them to showCounts after each
 * change and listens to the buttons. A scroll card needs Setup before scroll() is called, as that
 * follows the pointer stored there.
 */
#include "growth/party/vow_cards.h"

#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "data/items.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/motion.h"
#include "engine/widgets/text.h"
#include "growth/party/vows.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIPartyTranscendanceCard);
COMPONENT(UIPartyTranscendanceItemCard);

// --- a line ---

void UIPartyTranscendanceCard::parts(Binder& b) {
    b("", button_);
    b("IconImage", icon_);
    b("Text", level_);
    b("NameText", name_);
    b("SelectImage", selectImage_);
}

void UIPartyTranscendanceCard::Setup(const PartyTranscendanceData& line) {
    icon_->setSprite(iconOf(line.icon_name));
    name_->setText(nameOf(line.textcode_name));
    // This is the saved level, so scrolls in the preview don't change it until the tab sets the
    // card up again after a commit.
    level_->setText("Lv." + std::to_string(vows::savedProgress(line).level));
}

// --- a scroll ---

void UIPartyTranscendanceItemCard::parts(Binder& b) {
    b("", button_);
    b("UIItemCard", card_);
    b("ExpText", exp_);
    b("SelectedImage", selectedImage_);
    b("CancelButton", cancelButton_);
    b("CancelButton/Face/Text", putIn_);
    b("EffectImage", effect_);
}

void UIPartyTranscendanceItemCard::onCreated() { card_->GetInfoButton()->enable(false); }

void UIPartyTranscendanceItemCard::Setup(const BreakThroughScrollItemData& scroll) {
    scroll_ = &scroll;
    card_->Setup(&scroll);
    // Rounded for display only: 12.5 reads as 13, while vows::expOf adds up the exact amount.
    exp_->setText("exp +" + std::to_string(std::lround(scroll.favorability_amount)));
}

void UIPartyTranscendanceItemCard::showCounts(int left, int putIn) {
    card_->SetItemAmount(left);
    // Faded only when the player owns none. With 3 owned and all 3 put in, the stock reads 0 but
    // the card stays bright.
    card_->node().opacity = left + putIn > 0 ? 1 : 0.45f;
    SetActiveSelect(putIn > 0);
    putIn_->setText(std::to_string(putIn));
}

void UIPartyTranscendanceItemCard::SetActiveSelect(bool selected) {
    selectedImage_->show(selected);
    cancelButton_->node().show(selected);
}

void UIPartyTranscendanceItemCard::PlayEffect() {
    // Disabling the card hides the effect, so it has to be shown again before its motion plays.
    effect_->show();
    effect_->get<Motion>()->play();
}

/*
 * Shows one essence as a card, combining its fixed data row with the player's record of it. Setup
 * stores the row and SetupContent draws everything from it, so SetupContent can be called alone
 * when only the record has changed. The two click handlers pass the stored essence on, to be
 * equipped or to the enhance popup, and do not redraw the card themselves.
 */
#include "growth/fairy/ui_fairy_reserch_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/fairy/essences.h"
#include "growth/ui_enhance_popup.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIFairyReserchCard);

void UIFairyReserchCard::parts(Binder& b) {
    b("", m_Button);
    b("UIItemCard", m_UIItemCard);
    b("NameText", m_nameText);
    b("DescText", m_descText);
    b("Gauge/GaugeText", m_LevelGagueText);
    b("Gauge/Fill", m_LevelGagueImage);
    b("CardButtons", buttons_);
    b("CardButtons/Equip", m_equipButton);
    b("CardButtons/Upgrade", m_upgradeButton);
    b("EquippedPanel", m_EquippedImage);
    b("SelectedImage", m_SelectImage);
    b("EmptyPanel", m_EmptyPanel);
    b("EmptyPanel/Text", emptyText_);
    b("RatingText", m_RatingText);
}

void UIFairyReserchCard::onCreated() { m_UIItemCard->GetInfoButton()->enable(false); }

void UIFairyReserchCard::Setup(const FairyResearchData& essence) {
    m_fairyResearchData = &essence;
    SetupContent();
}

// Dereferences the stored essence, so Setup must have run before.
UserDetailFairyResearchData& UIFairyReserchCard::UserFairyResearchData() const {
    return essences::recordOf(*essence());
}
void UIFairyReserchCard::OnClickEquipButton() { essences::equip(*essence()); }
void UIFairyReserchCard::OnClickUpgradeButton() { game().SubPopupPanel()->m_UIEnhancePopup->ShowPopup(*essence()); }

void UIFairyReserchCard::SetupContent() {
    const FairyResearchData& essence = *m_fairyResearchData;
    const UserDetailFairyResearchData& mine = UserFairyResearchData();
    // The equipped essence is recognised by its address, not by an id, so the card has to be given
    // the very row that essences::equipped() returns.
    const bool isEquipped = &essence == essences::equipped(), isOwned = essences::isOwned(essence);
    m_UIItemCard->Setup(&essence);
    m_UIItemCard->SetItemAmount(mine.count);
    m_nameText->setText(nameOf(essence.textcode_name));
    m_RatingText->setText(DataManager::GetRatingTypeName(essence.rating_type) + " <color=#B4C0E4>" + ownText("등급") +
                          "</color>");
    m_nameText->colour = m_RatingText->colour = game().ResourcesManager()->GetRatingColor(essence.rating_type);
    m_descText->setText(essences::effectText(essence));
    m_LevelGagueText->setText("Lv. " + outOf(mine.level, essence.max_level));
    // Level 3 of 12 fills 0.25 of the gauge. A maximum of 0 leaves it empty instead of dividing by
    // zero.
    m_LevelGagueImage->amount = essence.max_level > 0 ? float(mine.level) / float(essence.max_level) : 0;
    m_EquippedImage->show(isEquipped);
    // IsEmpty() reads the visibility of this panel back, so its answer is only as fresh as the
    // last SetupContent.
    m_EmptyPanel->show(!isOwned);
    // Its levels count also after the last copy was spent.
    emptyText_->setText(mine.level > 0 ? nameOf("name_no_copies") : ownText("미획득"));
    // This hides the parent of both buttons, so the equip button's own state below matters only
    // for an owned essence.
    buttons_->show(isOwned);
    m_equipButton->node().show(!isEquipped);
    showState(m_upgradeButton->node(), waitingIf(essences::canUpgrade(essence)));
}

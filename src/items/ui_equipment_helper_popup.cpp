/*
 * Offers better equipment or a whole costume set and puts it on with one touch. m_CostumeData
 * decides between the two: the ShowPopup methods set or clear it, and Setup() and the equip button
 * read it. Both ways of equipping measure power first, change the equipment, show the rise and end
 * in finish(). The item manager's OnAutoEquipItem event refreshes the open popup as well as the
 * button that leads to it.
 */
#include "items/ui_equipment_helper_popup.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "growth/ui_character_spine_control.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/item_manager.h"
#include "items/power_rise.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIEquipmentHelperPopup);
COMPONENT(UIEquipmentHelperCard);
COMPONENT(UIAutoEquipButton);

// --- a slot's card ---

void UIEquipmentHelperCard::parts(Binder& b) {
    b("EquippedItemPanel", m_EquippedItemCard);
    b("EquipableItemPanel", m_EquipableItemCard);
}

void UIEquipmentHelperCard::Setup(const SlotAddress& place) {
    m_EquippedItemCard->Setup(place);
    if (const auto* best = game().UserManager()->best(place))
        m_EquipableItemCard->Setup(game().DataManager()->GetItemData(best->id), *best);
}

// The left card is set up as an empty costume slot of the matching piece, with 0 for the wearer,
// so it does not show what is worn there.
void UIEquipmentHelperCard::Setup(const CostumeData& costume) {
    m_EquippedItemCard->SetupEmpty({0, EITEM_TYPE::IT_COSTUME, int(costume.costume_item_type)});
    m_EquipableItemCard->Setup(&costume);
}

// --- the popup ---

void UIEquipmentHelperPopup::parts(Binder& b) {
    b("TouchPanel", m_TouchPanel);
    b("Content/Title/Text", m_TitleText);
    b("Content/Stage/UICharacterSpineControl", figure_);
    b("Content/CloseButton", m_CloseButton);
    b("Content/AutoEquipButton", m_AutoEquipButton);
    b("Content/NoticePanel", m_EquipmentPanelNoticeText);
    b("Content/ItemListPanel/Content", m_EquipmentPanelCards);
}

void UIEquipmentHelperPopup::Init() {
    // The mode is looked up at each touch, so this one handler serves both ways of opening the
    // popup.
    m_AutoEquipButton->clicked.add(
        this, [this] { m_CostumeData ? OnClickEquipCostumSetButton() : OnClickAutoEquipButton(); });
    game().ItemManager()->OnAutoEquipItem.add(this, [this] {
        if (isOpen()) Setup();
    });
    m_TouchPanel->clicked.add(this, [this] { ClosePopup(); });
    m_CloseButton->clicked.add(this, [this] { OnClickCloseButton(); });
}

void UIEquipmentHelperPopup::OnClickCloseButton() {
    playCancelSound();
    ClosePopup();
}

void UIEquipmentHelperPopup::ShowPopup_AutoEquip() {
    m_CostumeData = nullptr;
    UIPopupBase::ShowPopup();
}

void UIEquipmentHelperPopup::ShowPopup_CostumeSetEquip(const CostumeData& costume, int wearer) {
    // Only the address is kept, so the costume must outlive its use here. It stays set until
    // ShowPopup_AutoEquip() clears it.
    m_CostumeData = &costume;
    wearer_ = wearer;
    UIPopupBase::ShowPopup();
}

void UIEquipmentHelperPopup::Setup() {
    const std::string title = ownText(m_CostumeData ? "코스튬 세트 장착" : "자동장착");
    m_TitleText->setText(title);
    figure_->Setup(game().DataManager()->GetCharacterData(m_CostumeData ? wearer_ : heroId));
    m_AutoEquipButton->node().first<Text>()->setText(title);
    m_EquipmentPanelNoticeText->node().show(!m_CostumeData);
    // An earlier automatic offer with nothing to equip may have hidden the button, and the costume
    // branch returns before the line that decides this for the other mode.
    m_AutoEquipButton->node().show();
    if (m_CostumeData)
        return fill<UIEquipmentHelperCard>(
            *m_EquipmentPanelCards,
            game().DataManager()->GetALLCostumeDataTargetCostumeSetEffect(m_CostumeData->costume_set_type),
            [](UIEquipmentHelperCard& card, const CostumeData* piece) { card.Setup(*piece); });

    const auto& better = game().ItemManager()->GetAutoEquipItemList();
    m_EquipmentPanelNoticeText->setText(
        ownText(better.empty() ? "자동 장착 가능한 아이템이 없습니다." : "자동 장착이 가능합니다."));
    m_AutoEquipButton->node().show(!better.empty());
    fill<UIEquipmentHelperCard>(*m_EquipmentPanelCards, better,
                                [](UIEquipmentHelperCard& card, const SlotAddress& place) { card.Setup(place); });
}

void UIEquipmentHelperPopup::OnClickAutoEquipButton() {
    ItemManager& items = *game().ItemManager();
    const std::vector<SlotAddress> places = items.GetAutoEquipItemList();  // a copy: each piece rebuilds the list
    std::optional<PowerRise> rise;  // of the last character who gets something, by that piece
    for (const SlotAddress& place : places) {
        // Measured before the piece goes on, and replaced for each further one. If two pieces
        // raise a character from 100 to 120 and then to 150, the alert shows a gain of 30. Caravan
        // equipment has no character to measure, so a list with nothing else leaves `rise` empty
        // and shows no alert.
        if (place.kind != EITEM_TYPE::IT_CARAVAN_EQUIPMENT) rise.emplace(place.wearer);
        if (const auto* best = game().UserManager()->best(place)) items.EquipItem(*best);
    }
    if (rise) rise->CheckCombatAndAlertMessage();
    finish("아이템이 자동 장착되었습니다.");
}

void UIEquipmentHelperPopup::OnClickEquipCostumSetButton() {
    if (!m_CostumeData) return;
    // Must be built before the set is equipped, or the power before and after would be the same.
    const PowerRise rise(wearer_);
    game().ItemManager()->EquipCostumeSetItems(wearer_, *m_CostumeData);
    rise.CheckCombatAndAlertMessage();
    finish("코스튬 세트 아이템들이 장착되었습니다.");
}

// The common end of both ways of equipping. It must run after the items are on, since
// storeTotalPower() saves the total as it is at that moment.
void UIEquipmentHelperPopup::finish(const std::string& message) {
    refreshBag();
    tell(message);
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
    storeTotalPower();
    ClosePopup();
}

// --- the button that opens it ---

void UIAutoEquipButton::parts(Binder& b) { b("Content", m_ContentButton); }

void UIAutoEquipButton::onStarted() {
    game().ItemManager()->OnAutoEquipItem.add(this, [this] { OnAutoEquipItem(); });
    OnComplateMainQuest.add(this, [this] { OnAutoEquipItem(); });
    // The events report only later changes, so the first state has to be worked out here.
    OnAutoEquipItem();
}

void UIAutoEquipButton::OnAutoEquipItem() {
    m_ContentButton->show(UnLockContent() && game().ItemManager()->AvableAutoEquip());
}

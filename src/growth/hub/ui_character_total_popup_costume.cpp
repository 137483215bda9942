/*
 * Shows a character's costume slots beside the character, and lets the player open, pick and hide
 * costumes. Setup gives each card the address of one slot, and the card looks up what is worn
 * there. SetupCharacterPanel then draws the character as figure or illustration, as a stored
 * preference says, with the illustration's name and the set effect. A touched card leads to the
 * item's popup, or to the bag when the slot is empty. The toggle on a card stores whether that
 * costume is visible and redraws the character here, in battle and in town.
 */
#include "growth/hub/ui_character_total_popup_costume.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/figures/outfit.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/platform/preferences.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "growth/dresser.h"
#include "growth/hub/hub_stage.h"
#include "growth/ui_character_spine_control.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "ui/widgets/ui_stats_info.h"
#include "world/town_manager.h"

using namespace engine;
using enum ECOSTUME_ITEM_TYPE;

COMPONENT(UICharacterTotalPopup_Costume);
COMPONENT(UICostumeStatusInfoCard);
COMPONENT(UICostumeSetEffectInformationCard);

// --- a slot's card ---

void UICostumeStatusInfoCard::parts(Binder& b) {
    b("CardPanel", m_CardPanelTR);
    b("CardPanel/ItemNameText", m_ItemNameText);
    b("EmptyPanel", m_ItemTypeText);
    b("CardPanel/Stats/BasicUIStatsInfo", m_BasicUIStatsInfo);
    b("CardPanel/Stats/AdditionalUIStatsInfo", m_AdditionalUIStatsInfo);
    b("CardPanel/CostumeViewToggle", m_CostumeViewToggle);
    b("Slot/UIEquippableItemSlot", m_UIEquippableItemSlot);
}

/// The place is touched through its card.
void UICostumeStatusInfoCard::onCreated() { m_UIEquippableItemSlot->GetButton().enable(false); }

Button& UICostumeStatusInfoCard::GetButton() const { return *node().get<Button>(); }
const SlotAddress& UICostumeStatusInfoCard::place() const { return m_UIEquippableItemSlot->place(); }

void UICostumeStatusInfoCard::Setup(const SlotAddress& place) {
    const auto part = ECOSTUME_ITEM_TYPE(place.slot);
    m_UIEquippableItemSlot->Setup(place);
    // Null for an empty slot as well as for an item that is no costume; the card then shows only
    // the name of its part.
    const auto* costume = dynamic_cast<const CostumeData*>(m_UIEquippableItemSlot->GetItemData());
    m_CardPanelTR->show(costume);
    m_ItemTypeText->node().show(!costume);
    m_ItemTypeText->setText(DataManager::GetCostumeItemTypeName(part));
    if (!costume) return;
    // The static_cast relies on the check above that the item is a costume.
    const auto& worn = static_cast<const UserDetailCostumeData&>(*m_UIEquippableItemSlot->GetUserDetailItemData());
    m_ItemNameText->setText(nameOf(costume->textcode_name));
    m_BasicUIStatsInfo->Setup(costume->status_type, costume->status_value, ENUMBER_TYPE::NT_PERCENT);
    if (worn.statusType == ESTATUS_TYPE::ST_NONE) m_AdditionalUIStatsInfo->Setup(ownText("능력부여 가능"), "");
    else m_AdditionalUIStatsInfo->Setup(worn.statusType, worn.value, ENUMBER_TYPE::NT_PERCENT);
    // Set silently, since a changed event would run OnChangeView and redraw the battle and town
    // figures for a mere refill.
    m_CostumeViewToggle->setSilently(showsCostume(place.wearer, part));
}

// --- the tab ---

void UICharacterTotalPopup_Costume::parts(Binder& b) {
    b("CharacterSpinePanel/UICharacterSpineControl", m_UICharacterSpineControl);
    b("CharacterSpinePanel", stage_);
    b("ChangeButton", m_ChangeButton);
    b("ChangeButton/Face/On", figureMark_);
    b("Name/Text", m_IllustrationNameText);
    b("SetEffectText", m_CostumeSetEffectText);
    b.each("CostumeStatusInfo", m_UICostumeStatusInfoCard);
}

void UICharacterTotalPopup_Costume::onCreated() {
    for (auto& card : m_UICostumeStatusInfoCard) {
        card->GetButton().clicked.add(this, [this, card] { OnClickCard(*card); });
        card->GetViewToggle().changed.add(this, [this, card](bool on) { OnChangeView(*card, on); });
    }
    m_ChangeButton->clicked.add(this, [this] { OnClickChangeButton(); });
    // A hidden tab can skip this, as it is refilled when it is shown.
    game().ItemManager()->OnAutoEquipItem.add(this, [this] {
        if (node().isVisible() && m_CharacterData) Setup(*m_CharacterData);
    });
}

void UICharacterTotalPopup_Costume::Setup(const CharacterData& row) {
    // Cards get their part by position, so the third card is the helmet. The loop runs over the
    // cards, so the scene may hold no more than these seven.
    constexpr ECOSTUME_ITEM_TYPE order[] = {CT_WEAPON, CT_SHIELD, CT_HELMET, CT_HAIR, CT_FACE, CT_COAT, CT_SHOES};
    m_CharacterData = &row;
    for (size_t i = 0; i < m_UICostumeStatusInfoCard.size(); i++)
        m_UICostumeStatusInfoCard[i]->Setup({row.id, EITEM_TYPE::IT_COSTUME, int(order[i])});
    SetupCharacterPanel();
}

/// The preference is 1 for the small figure and 2 for the illustration.
static std::string showValueKey(const CharacterData& who) { return std::to_string(who.id) + "_ShowValue"; }

void UICharacterTotalPopup_Costume::OnClickChangeButton() {
    if (!m_CharacterData) return;
    const int64_t shown = preferences().number(showValueKey(*m_CharacterData), 1);
    // 3 - shown swaps the two: 1 becomes 2 and 2 becomes 1. With nothing stored the figure counts
    // as shown, so the first touch stores 2.
    if (shown == 1 || shown == 2) preferences().setNumber(showValueKey(*m_CharacterData), 3 - shown);
    SetupCharacterPanel();
}

void UICharacterTotalPopup_Costume::SetupCharacterPanel() {
    const bool showsFigure = preferences().number(showValueKey(*m_CharacterData), 1) == 1;
    figureMark_->show(showsFigure);
    // The stage takes the character from this figure, so the figure must be set up first;
    // otherwise the illustration would be that of the previous character.
    m_UICharacterSpineControl->Setup(m_CharacterData);
    stage_->showIllustration(!showsFigure);
    // A worn coat names the illustration; without one, or without its data, the character's own
    // name for it is used.
    const auto* coat = game().UserManager()->worn({m_CharacterData->id, EITEM_TYPE::IT_COSTUME, int(CT_COAT)});
    const ItemDataBase* item = coat ? game().DataManager()->GetItemData(coat->id) : nullptr;
    m_IllustrationNameText->setText(nameOf(item ? item->textcode_name : m_CharacterData->textcode_illustration_name));
    const CharacterCostumeSetEffect set = game().ItemManager()->GetActiveCostumeSetEffectData(*m_CharacterData);
    // A negative ActiveIndex means no active effect, and ConstumeSetEffectData is read only when
    // there is one.
    m_CostumeSetEffectText->node().show(set.ActiveIndex >= 0);
    m_CostumeSetEffectText->setText(set.ActiveIndex >= 0 ? nameOf(set.ConstumeSetEffectData->textcode_name)
                                                         : ownText("적용중인 효과 없음"));
}

void UICharacterTotalPopup_Costume::OnClickCard(const UICostumeStatusInfoCard& card) {
    const SlotAddress place = card.place();
    SubPopupPanel& panel = *game().SubPopupPanel();
    if (const auto* worn = game().UserManager()->worn(place))
        return panel.m_UIItemInformationPopup->ShowPopup(*worn, false, place.wearer);
    panel.m_UIInventoryPopup->ShowEquippedItem(place);
    // The bag was opened to pick one costume, so it closes with that costume's popup.
    picking_ = true;
    // The bag clears picking_ when it closes, so an item popup that closes later leaves the bag
    // alone. Both handlers test tab because the tab may be gone by then.
    panel.m_UIInventoryPopup->m_OnClose.add([tab = Part(this)] {
        if (tab) tab->picking_ = false;
    });
    panel.m_UIItemInformationPopup->m_OnClose.add([tab = Part(this), &panel] {
        if (tab && tab->picking_) panel.m_UIInventoryPopup->ClosePopup();
    });
}

void UICharacterTotalPopup_Costume::OnChangeView(const UICostumeStatusInfoCard& card, bool shown) {
    setShowsCostume(m_CharacterData->id, ECOSTUME_ITEM_TYPE(card.place().slot), shown);
    SetupCharacterPanel();
    // There may be no unit for this character.
    if (auto* unit = game().InGameManager()->CharacterManager->GetCharacter(*m_CharacterData))
        unit->SetupCharacterSpine();
    game().TownManager()->SetupTownCharactersSpine();
}

// Goes by the addresses the cards received in Setup, so that must have run.
UICostumeStatusInfoCard* UICharacterTotalPopup_Costume::GetCostumeStatusInfoCard(ECOSTUME_ITEM_TYPE part) const {
    for (auto& card : m_UICostumeStatusInfoCard)
        if (card->place().slot == int(part)) return card;
    return nullptr;
}

bool UICharacterTotalPopup_Costume::MustClickCostumeStatusInfoCardToIndex(ECOSTUME_ITEM_TYPE part) {
    const auto* card = GetCostumeStatusInfoCard(part);
    if (card) OnClickCard(*card);
    // True when a card exists for the part, whichever popup it opened.
    return card;
}

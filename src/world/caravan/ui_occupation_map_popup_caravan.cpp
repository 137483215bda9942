/*
 * Runs the garage, where the player looks at the equipped wagon, picks a card and buys or equips
 * that wagon. The cards are made once from the wagon table, and Setup only refreshes them together
 * with the slots, the stats and the buttons. A click on a card sets the selection, which the two
 * buttons then act on. Changes go through the caravan manager, whose equipmentChanged event brings
 * the open popup up to date.
 */
#include "world/caravan/ui_occupation_map_popup_caravan.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/bag/ui_item_information_popup.h"
#include "items/purchase/cost_view.h"
#include "items/purchase/purchase.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "ui/widgets/ui_stats_info.h"
#include "world/caravan/caravan_manager.h"
#include "world/caravan/ui_caravan_card.h"
#include "world/occupation/ui_occupation_map_popup.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(UIOccupationMapPopup_Caravan);

static CaravanManager& caravan() { return *game().TownManager()->CaravanManager(); }
// Both the price on the button and the payment come from here, so the player is charged what was
// shown.
static Cost priceOf(const UICaravanCard& card) {
    return Cost::goods(EGOODS_TYPE::GT_COIN_OCCUPATION, card.CaravanItem().price);
}

// Takes a fraction: 0.125 is passed on as 12.5 with two decimals, while zero gets none.
static std::string percentOf(double fraction) { return exactPercent(100 * fraction, fraction == 0 ? 0 : 2); }

void UIOccupationMapPopup_Caravan::parts(Binder& b) {
    b("TouchPanel", touchPanel_);
    b("InnerPanel/CloseButton", close_);
    b("InnerPanel/EquipPanel/Picture/Wagon", wagon_);
    b("InnerPanel/EquipPanel/NameText", name_);
    b("InnerPanel/EquipPanel/ExplainText", explanation_);
    b.each("InnerPanel/EquipPanel/EquipItemCards", m_EquippableItemSlots);
    b("InnerPanel/EquipPanel/DetailInfo", stats_);
    b("InnerPanel/GaragePanel/ItemList/Content", cardList_);
    b("InnerPanel/GaragePanel/PurchaseButton", purchase_);
    b("InnerPanel/GaragePanel/PurchaseButton/Face/Cost", price_);
    b("InnerPanel/GaragePanel/EquipmentButton", equip_);
}

void UIOccupationMapPopup_Caravan::onCreated() {
    touchPanel_->clicked.add(this, [this] { ClosePopup(); });
    close_->clicked.add(this, [this] { ClosePopup(); });
    purchase_->clicked.add(this, [this] { OnClickPurchaseCaravan(); });
    equip_->clicked.add(this, [this] { OnClickEquipmentCaravan(); });
    for (UIEquippableItemSlot* slot : m_EquippableItemSlots)
        slot->GetButton().clicked.add(this, [this, slot] { OnClickEquippableItemSlot(*slot); });
    // Runs once, so each card keeps its click handler and its place for the life of the popup.
    // Setup must not fill this list again.
    fill<UICaravanCard>(*cardList_, game().DataManager()->serializableCaravanItemData.datas,
                        [this](UICaravanCard& card, const CaravanItemData& wagon) {
                            // Read before the card is appended, so it is the card's own index: the
                            // first card gets 0. OnClickCaravanCard uses it to look the card up.
                            const int idx = int(m_UICaravanCards.size());
                            card.SetupData(wagon);
                            card.button().clicked.add(this, [this, idx] { OnClickCaravanCard(idx); });
                            m_UICaravanCards.push_back(&card);
                        });
    // A hidden popup skips the refresh, since ShowPopup runs Setup anyway when it opens.
    caravan().equipmentChanged.add(this, [this] {
        if (isActive()) Setup();
    });
}

void UIOccupationMapPopup_Caravan::ShowPopup() {
    node().show();
    Setup();
}

void UIOccupationMapPopup_Caravan::ClosePopup() {
    node().hide();
    // The map below is refreshed because the equipped wagon or its parts may have changed in here.
    game().SubPopupPanel()->m_UIOccupationMapPopUp->Refrash();
}

void UIOccupationMapPopup_Caravan::Setup() {
    // The index of a slot is also its place on the wagon, so the order of the slots in the scene
    // decides which part each one shows.
    for (size_t i = 0; i < m_EquippableItemSlots.size(); i++)
        m_EquippableItemSlots[i]->Setup({heroId, EITEM_TYPE::IT_CARAVAN_EQUIPMENT, int(i)});
    showEquipped();
    for (auto& card : m_UICaravanCards) card->Setup();
    showButtons();
}

void UIOccupationMapPopup_Caravan::showEquipped() {
    const CaravanItemData* wagon = caravan().EquippedCaravanItemData();
    // Without an equipped wagon the panel keeps what it showed before.
    if (!wagon) return;
    wagon_->setSprite("icon/" + wagon->icon_name);
    name_->setText(nameOf(wagon->textcode_name));
    name_->colour = game().ResourcesManager()->GetRatingColor(wagon->rating_type);
    explanation_->setText(explanationOf(wagon->textcode_explain));
    const std::pair<const char*, std::string> stats[] = {
        {"총중량", std::to_string(caravan().GrossWeight())},
        {"슬롯 수", std::to_string(caravan().SlotCount())},
        {"이동속도(초)", withDecimals(caravan().MoveSpeed())},
        {"거래가격 증가", percentOf(caravan().AddExchangeAmount())},
        {"무역 레벨 경험치 증가", percentOf(caravan().IncreaseTradeLevelExp())},
    };
    fill<UIStatsInfo>(*stats_, stats,
                      [](UIStatsInfo& row, auto& stat) { row.Setup(ownText(stat.first), stat.second); });
}

// Depends on the selection and on what the player owns, so it has to run after either changes. An
// owned wagon hides the purchase button; one not yet owned shows it, and it looks possible only
// when the card is unlocked. With nothing selected the purchase button is hidden and the equip
// button looks impossible.
void UIOccupationMapPopup_Caravan::showButtons() {
    const UICaravanCard* card = m_SeletedCaravanCard;
    const bool forSale = card && !card->HasItem();
    showState(equip_->node(), possibleIf(card && card->HasItem() && !card->Equipped()));
    purchase_->node().show(forSale);
    // From here on a card is certainly selected, since forSale is false without one.
    if (!forSale) return;
    price_->Show(priceOf(*card));
    showState(purchase_->node(), possibleIf(card->UnLocked()));
}

void UIOccupationMapPopup_Caravan::OnClickCaravanCard(int idx) {
    // The mark is taken off the old card first, so clicking the selected card again leaves it
    // marked.
    if (m_SeletedCaravanCard) m_SeletedCaravanCard->SetActiveSeleted(false);
    m_SeletedCaravanCard = m_UICaravanCards[size_t(idx)];
    m_SeletedCaravanCard->SetActiveSeleted(true);
    playSelectSound();
    showButtons();
}

void UIOccupationMapPopup_Caravan::OnClickPurchaseCaravan() {
    const UICaravanCard* card = m_SeletedCaravanCard;
    // Tested again here although showButtons hides the button in these cases, so an owned wagon is
    // never paid for twice.
    if (!card || card->HasItem()) return;
    if (!card->UnLocked()) return refuse("조건을 만족해야 구매할 수 있습니다.");
    // The wagon is added only after the payment reports success; otherwise nothing changes.
    if (!Purchase{.cost = priceOf(*card)}.complete()) return;
    caravan().AddCaravan(card->CaravanItem().id);
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Buy", false);
    // The new wagon changes the lock on its card and swaps the purchase button for a usable equip
    // button.
    Setup();
}

// Each obstacle has its own message, tested from the most basic on. The equipped test may come
// before the ownership test because an equipped wagon always counts as owned.
void UIOccupationMapPopup_Caravan::OnClickEquipmentCaravan() {
    const UICaravanCard* card = m_SeletedCaravanCard;
    if (!card) return refuse("name_select_a_wagon");
    if (card->Equipped()) return refuse("이미 장착된 카라반입니다.");
    if (!card->HasItem()) return refuse("카라반을 구매하여야 합니다.");
    caravan().EquipCaravan(card->CaravanItem().id);
}

// A filled slot opens the details of its part; an empty one opens the inventory for that slot's
// place.
void UIOccupationMapPopup_Caravan::OnClickEquippableItemSlot(const UIEquippableItemSlot& slot) {
    SubPopupPanel& popups = *game().SubPopupPanel();
    if (const UserDetailItemData* part = slot.GetUserDetailItemData())
        popups.m_UIItemInformationPopup->ShowPopup(*part, false);
    else popups.m_UIInventoryPopup->ShowEquippedItem(slot.place());
}

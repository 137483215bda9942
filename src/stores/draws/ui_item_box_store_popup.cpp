/*
 * Runs the draw store: the current tab picks a DrawBox, and Setup rebuilds the title, ticket
 * counter, level gauge and cards from it. A click on a card is checked and then started, while a
 * repeated draw goes straight to completion; both use the Purchase built by purchaseOf. When a
 * draw is done, its callback fills the reward panel and calls Setup, so the store behind it shows
 * the new state. Init uses the bound parts, so parts has to run before it.
 */
#include "stores/draws/ui_item_box_store_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "items/bag/ui_inventory_popup.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/owned_items.h"
#include "stores/draws/box_level_gauge.h"
#include "stores/draws/item_box_store_reward_panel.h"
#include "stores/draws/ui_item_box_card.h"
#include "stores/draws/ui_item_box_information_popup.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_menu_button.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "ui/widgets/ui_top_etc_item.h"

using namespace engine;

COMPONENT(UIItemBoxStorePopup);

void UIItemBoxStorePopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b.each("MenuPanel", m_MenuButtons);
    b.each("Cards", m_Cards);
    b("InformationPanel/Level", level_);
    b("InformationPanel/ExplainText", explain_);
    b("InformationPanel/Ratings/Tiers", tiers_);
    b("InformationPanel/AutoEquip", autoEquip_);
    b("InformationPanel/LevelButton", levelButton_);
    b("InformationPanel/AutoEquip/Content", autoEquipButton_);
    b("InformationPanel/CharacterButton", characterButton_);
    b("InformationPanel/Speech", speech_);
    b("ItemBoxInformationPopup", m_ItemBoxInformationPopup);
    b("ItemBoxStoreRewardPanel", m_ItemBoxStoreRewardPanel);
}

void UIItemBoxStorePopup::Init() {
    m_TopUI->showGoldAndRubies();
    tickets_ = m_TopUI->GetUITopETCItem();
    tickets_->ShowETCItem();
    m_TopUI->backCloses(*this);
    for (size_t i = 0; i < m_MenuButtons.size(); i++)
        m_MenuButtons[i]->MenuButton().clicked.add(this, [this, i] { OnClickMenuButton(int(i)); });
    // Button i stands for the box at index i, which is looked up here without a range check. There
    // must be no more buttons than boxes.
    for (size_t i = 0; i < m_MenuButtons.size(); i++)
        watchState(m_MenuButtons[i]->node(), [i] { return waitingIf(drawWaitsIn(DrawBox::all()[i])); });
    // The handler keeps a reference to the element of m_Cards, so that vector must not grow or
    // shrink after Init.
    for (auto& card : m_Cards)
        card->PurchaseButton().clicked.add(this, [this, &card] { OnClickItemBoxStoreCardButton(*card); });
    // A quest pays its tickets and rubies while the store is open.
    game().ItemManager()->added.add(this, [this](const ItemDataBase&, double) {
        if (!node().isVisible()) return;
        // Each card gets its own draw back. A full Setup would also close the information popup
        // and hide the speech.
        for (auto& card : m_Cards) card->Setup(card->draw());
    });
    levelButton_->clicked.add(this, [this] {
        playSelectSound();
        m_ItemBoxInformationPopup->ShowPopup(box());
    });
    // box() is read each time the state is asked for, so this mark follows the current tab,
    // whereas each menu button keeps to its own box.
    watchState(levelButton_->node(), [this] { return waitingIf(box().hasLevelRewardWaiting()); });
    characterButton_->clicked.add(this, [this] { speak(); });
    autoEquipButton_->clicked.add(this, [] { goTo("UIEquipmentHelperPopup"); });
}

// --- tabs ---

void UIItemBoxStorePopup::ShowPopup(int tab) {
    // An index outside the boxes keeps the former tab: with 3 boxes, 2 is taken, but 3 and -1
    // change nothing. box() relies on this index being valid.
    if (tab >= 0 && tab < int(DrawBox::all().size())) m_iCurMenuIdx = tab;
    UIPopupBase::ShowPopup();
}

void UIItemBoxStorePopup::ClosePopup() {
    if (m_ItemBoxInformationPopup->node().isShown()) return m_ItemBoxInformationPopup->ClosePopup();
    if (!m_ItemBoxStoreRewardPanel->node().isShown()) UIPopupBase::ClosePopup();
}

void UIItemBoxStorePopup::OnClickMenuButton(int tab) {
    if (tab < 0 || tab >= std::ssize(m_MenuButtons)) return;
    m_iCurMenuIdx = tab;
    playSelectSound();
    Setup();
}

void UIItemBoxStorePopup::SetupMenu() {
    // A box without a row has nothing to show. The base method is called directly, because the
    // override would close only the information popup, or nothing, while a panel is open.
    if (!box().row()) return UIPopupBase::ClosePopup();
    for (size_t i = 0; i < m_MenuButtons.size(); i++) m_MenuButtons[i]->OnClickMenuButton(int(i) == m_iCurMenuIdx);
    m_TopUI->SetupTitle(ownText("뽑기상점") + " - " + ownText(box().name));
    tickets_->Setup(game().ItemManager()->GetItemData(box().ticket));
    m_ItemBoxInformationPopup->ClosePopup();
    speech_->hide();
    SetupBoxInformation();
    // A card's position is the option of its draw, so the third card gets option 2 of the current
    // box.
    for (size_t i = 0; i < m_Cards.size(); i++) m_Cards[i]->Setup({&box(), int(i)});
}

void UIItemBoxStorePopup::SetupBoxInformation() {
    const auto* record = box().record();
    // A box without a record counts as level 1 with no experience, the same start values as in
    // purchaseOf.
    level_->Show(*box().row(), record ? record->level : 1, record ? record->exp : 0);
    explain_->setText(ownText(box().contents));
    // This relies on the order of EBOX_TYPE: a new kind placed after BT_CARAVAN_EQUIPMENT gets
    // neither the tiers nor the auto-equip part.
    const bool isWorn = box().kind <= EBOX_TYPE::BT_CARAVAN_EQUIPMENT;
    tiers_->show(isWorn);
    autoEquip_->show(isWorn);
}

void UIItemBoxStorePopup::speak() {
    // A click while the speech is shown is ignored, so it neither repeats the sound nor starts a
    // second wait.
    if (speech_->isShown()) return;
    playSelectSound();
    speech_->show();
    speaking_ = Timeline().wait(2).call([this] { speech_->hide(); }).play(*this);
}

// --- drawing ---

void UIItemBoxStorePopup::OnClickItemBoxStoreCardButton(UIItemBoxCard& card) {
    // Stored before the check, so a later repeat uses this card's option even if the check fails
    // now.
    m_iCurBoxIdx = card.BoxIdx();
    if (CheckCanPurchaseItem(card.draw())) purchaseOf(card.draw()).start();
}

// The box comes from the tab that is current now, the option from the last draw that was touched.
bool UIItemBoxStorePopup::OnClickItemBoxStoreCardButton() { return PurchaseBoxItem({&box(), m_iCurBoxIdx}); }

bool UIItemBoxStorePopup::PurchaseBoxItem(const Draw& draw) {
    m_iCurBoxIdx = draw.option;
    return purchaseOf(draw).complete();
}

Purchase UIItemBoxStorePopup::purchaseOf(const Draw& draw) {
    // The result screen counts the box's level up from where it stood before.
    const auto* record = draw.box->record();
    const int level = record ? record->level : 1;
    const double exp = record ? record->exp : 0;
    // The draw, level and experience are captured by value, because the callback can run after
    // this method has returned and after the record has changed. A box that stood at level 3 is
    // still passed to the panel as level 3 when the draw has raised it to 4.
    return draw.purchase([this, draw, level, exp](const auto& drawn) {
        playSelectSound();
        m_ItemBoxStoreRewardPanel->ShowPanel(drawn, draw, level, exp);
        Setup();
        game().SoundManager()->PlayEffectSound("UI_Inven_Button_Buy", false);
    });
}

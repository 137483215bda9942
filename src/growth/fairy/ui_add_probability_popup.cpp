/*
 * Lets the player pick how many chance items to add to a transcendence step. ShowPopup fills the
 * popup for one item, a toggle sets the number, and the use button sends that number through
 * `chosen` and closes. No items are spent here; listeners get just the count. The index of a
 * toggle is the number of items throughout, so the order of the toggles in the scene matters.
 */
#include "growth/fairy/ui_add_probability_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/fairy/fairy_transcendence.h"
#include "items/item_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIAddProbabilityPopup);

void UIAddProbabilityPopup::parts(Binder& b) {
    b("TouchPanel", background_);
    b("Content/CloseButton", m_CloseButton);
    b("Content/UseButton", m_UseButton);
    b("Content/ItemInfo/NameText", m_itemNameText);
    b("Content/ItemInfo/DescText", m_itemDescText);
    b("Content/ItemInfo/UIItemCard", m_itemCard);
    b.each("Content/ItemList", m_toggle);
}

void UIAddProbabilityPopup::Init() {
    for (Button* close : {m_CloseButton.get(), background_.get()})
        close->clicked.add(this, [this] { OnClickCloseButton(); });
    m_UseButton->clicked.add(this, [this] { OnClickUseButton(); });
    m_toggle.bind(this, &UIAddProbabilityPopup::OnClickToggle);
}

void UIAddProbabilityPopup::ShowPopup(const ItemDataBase& item) {
    open();
    Setup(item);
}

void UIAddProbabilityPopup::Setup(const ItemDataBase& item) {
    m_ItemData = &item;
    m_itemNameText->setText(nameOf(item.textcode_name));
    m_itemDescText->setText(explanationOf(item.textcode_explain));
    m_itemCard->Setup(&item, ownedCount());
    // The same index picks the toggle, its count and its bonus: toggle 2 shows ×2 and the bonus of
    // 9. The row may thus have no more toggles than bonusChances has entries, which is four.
    for (size_t count = 0; count < m_toggle.size(); count++) {
        Node& choice = m_toggle[count]->node();
        choice.find("IconImage")->get<Image>()->setSprite(iconOf(item.icon_name));
        choice.find("CountText")->get<Text>()->setText("×" + std::to_string(count));
        choice.find("BonusText")
            ->get<Text>()
            ->setText("+" + numberText(fairyTranscendence::bonusChances[count], Measure::Percent));
    }
    // The last choice survives closing the popup. Selecting it again also refreshes the use button
    // for the count owned now.
    OnClickToggle(true, m_CurToggleIdx);
}

int UIAddProbabilityPopup::ownedCount() const {
    // No item set yet and no record in the save both count as owning none.
    const UserDetailItemData* mine = m_ItemData ? game().ItemManager()->GetUserDetailItemData(m_ItemData->id) : nullptr;
    return mine ? mine->count : 0;
}

void UIAddProbabilityPopup::OnClickToggle(bool on, int index) {
    if (!m_toggle.accepts(on, index)) return;
    m_CurToggleIdx = index;
    // Zero items can be confirmed even by a player who owns none, since 0 >= 0.
    showState(m_UseButton->node(), possibleIf(ownedCount() >= index));
}

void UIAddProbabilityPopup::OnClickUseButton() {
    if (!m_ItemData) return;
    // The count is read again at the click, whatever look the button got earlier.
    if (ownedCount() < m_CurToggleIdx) return refuse("재료가 부족 합니다.");
    // The message helper serves for good news too. Choosing 0 is a real choice, which removes an
    // earlier bonus, so it is announced and sent like the others.
    refuse(ownText(m_CurToggleIdx == 0 ? "추가 확률이 제거되었습니다." : "추가 확률이 부여되었습니다."));
    chosen(m_CurToggleIdx);
    ClosePopup();
}

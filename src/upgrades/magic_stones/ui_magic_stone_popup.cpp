/*
 * Runs the screen on which magic stones are put into sockets, and the panel that lists the sets.
 * The screen is steered by the index of the selected socket and the sub id of the chosen stone:
 * selecting a socket also chooses the stone in it, while touching a card changes only the stone.
 * After either change, refresh rebuilds the list, the sockets and the stone panel from the saved
 * data. Equipping and unequipping go through the item manager and end in the same refresh.
 */
#include "upgrades/magic_stones/ui_magic_stone_popup.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "growth/ui_character_spine_control.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "stores/draws/ui_item_box_store_popup.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "upgrades/magic_stones/rating_tabs.h"
#include "upgrades/magic_stones/synthesis_page.h"
#include "upgrades/magic_stones/ui_magic_stone_card.h"

using namespace engine;
using enum ERATING_TYPE;

COMPONENT(UIMagicStonePopup);
COMPONENT(UIMagicStoneSetEffectPanel);

static ItemManager& items() { return *game().ItemManager(); }

// --- all sets ---

void UIMagicStoneSetEffectPanel::parts(Binder& b) {
    b("TouchPanel", touchPanel_);
    b("InnerPanel/Cards/Content", cards_);
}

void UIMagicStoneSetEffectPanel::Init() {
    for (Button* place : {touchPanel_.get(), cards_->get<Button>()}) place->clicked.add(this, [this] { ClosePopup(); });
}

void UIMagicStoneSetEffectPanel::Setup() {
    const MagicStoneSetEffectData* active = items().MagicStoneSetEffect();
    std::vector<const MagicStoneSetEffectData*> rows;
    for (auto& row : game().DataManager()->serializableMagicStoneSetEffectData.datas) rows.push_back(&row);
    // The active row moves to the front and the others keep the order of the table: A, B, C with B
    // active becomes B, A, C. Rows are compared by address, so the active set must point into this
    // same table. Without an active set nothing moves.
    std::stable_partition(rows.begin(), rows.end(), [active](auto* row) { return row == active; });
    fill<UIMagicStoneSetEffectInformationCard>(*cards_, rows, [active](auto& card, const MagicStoneSetEffectData* row) {
        card.Setup(*row);
        if (row == active) card.SetupActiveSetEffect();
    });
}

// --- the screen ---

void UIMagicStonePopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b.each("Menu", m_MenuToggles);
    b("Synthesis", synthesis_);
    b("SetEffectPanel", m_SetEffectPanel);
    b("SocketPanel/Hero", hero_);
    b.each("SocketPanel/Sockets", m_SlotItemCards);
    b("RatingTabs", ratingRow_);
    b.each("RatingTabs", m_RatingTabs);
    b("ListPanel/List", list_);
    b("ListPanel/List/Content", cards_);
    b("ListPanel/EmptyPanel", empty_);
    b("ListPanel/EmptyPanel/MoveButton", m_MoveButton);
    b("Synthesis/SpareStones/Panel/EmptyPanel/MoveButton", synthesisMoveButton_);
    b("StonePanel/Stone", stone_);
    b("StonePanel/Stone", information_);
    b("StonePanel/Stone/ExplainText", explain_);
    b("StonePanel/EmptyText", noStone_);
    b("StonePanel/EquipButton", m_EquipButton);
    b("StonePanel/UnEquipButton", m_UnEquipButton);
    b("SetButton", setButton_);
    b("SetButton/Active", set_);
    b("SetButton/EmptyText", noSet_);
    b("SetButton/Active/NameText", setName_);
    b("SetButton/Active/Stats", setStats_);
}

void UIMagicStonePopup::Init() {
    m_TopUI->SetupTitle("name_magicstone")->CloseAllGoods();
    m_TopUI->showGoldAndRubies()->backCloses(*this);
    for (size_t i = 0; i < m_SlotItemCards.size(); i++)
        m_SlotItemCards[i]->first<UIEquippableItemSlot>()->GetButton().clicked.add(this, [this, i] {
            playSelectSound();
            SetSlotItemCardButton(int(i));
        });
    // A tab that goes off is ignored, so the filter follows the tab that goes on.
    for (size_t i = 0; i < m_RatingTabs.size(); i++)
        m_RatingTabs[i]->changed.add(this, [this, i](bool on) { on ? OnClickRatingBtn(int(i)) : void(); });
    // Set silently, because the handler would play the select sound and build the list already
    // here.
    m_RatingTabs.front()->setSilently(true);
    // Leaving the synthesis tab selects the first socket again. That rebuilds the list, which is
    // needed because synthesis uses up stones and adds new ones.
    m_MenuToggles.back()->changed.add(this, [this](bool on) {
        playSelectSound();
        synthesis_->node().show(on);
        if (!on) SetSlotItemCardButton(0);
    });
    synthesis_->busyChanged.add(this, [this](bool busy) {
        for (auto& tab : m_MenuToggles) tab->usable = !busy;
    });
    m_EquipButton->clicked.add(this, [this] { OnClickEquipMagicStone(); });
    m_UnEquipButton->clicked.add(this, [this] { OnClickUnEquipMagicStone(); });
    setButton_->clicked.add(this, [this] { ShowSetEffectPanel(); });
    for (Button* move : {m_MoveButton.get(), synthesisMoveButton_.get()})
        move->clicked.add(this, [this] { openDrawStore(); });
}

void UIMagicStonePopup::openDrawStore() {
    constexpr int magicStoneTab = 4;
    auto& store = *game().SubPopupPanel()->m_UIItemBoxStorePopup;
    store.ShowPopup(magicStoneTab);
    // The store may close when this screen is gone or closed, so the handle is tested first. Setup
    // shows the stones gained meanwhile, but also returns to the first menu tab and the first
    // socket.
    store.m_OnClose.add([self = Part(this)] {
        if (self && self->isOpen()) self->Setup();
    });
}

void UIMagicStonePopup::ShowSetEffectPanel() {
    if (m_SetEffectPanel->isOpen()) return;
    playSelectSound();
    m_SetEffectPanel->ShowPopup();
}

void UIMagicStonePopup::ClosePopup() {
    if (m_SetEffectPanel->isOpen()) CloseSetEffectPanel();
    else UIPopupBase::ClosePopup();
}

// Valid only while socket_ is an index into the magic stone sockets; SetSlotItemCardButton stores
// it unchecked.
const SlotAddress& UIMagicStonePopup::socket() const { return ItemManager::magicStoneSockets()[size_t(socket_)]; }

// The stone is looked up by sub id on each call instead of being kept as a pointer, so a stone
// that has left the save since then is simply not found. Callers have to expect null, also for the
// -1 that stands for no choice.
const UserDetailMagicStoneData* UIMagicStonePopup::chosen() const {
    return game().UserManager()->m_UserItemData.magicstoneItemList.find(&UserDetailMagicStoneData::subid, chosen_);
}

// The popup has to open first, since Setup turns the first menu tab on and would undo an earlier
// switch to synthesis.
void UIMagicStonePopup::ShowPage(int page, int) {
    ShowPopup();
    if (page == 1) m_MenuToggles.back()->set(true);
}

void UIMagicStonePopup::Setup() {
    hero_->Setup(game().DataManager()->GetCharacterData(heroId));
    m_MenuToggles.front()->set(true);
    m_SetEffectPanel->node().hide();
    SetupItemList();
    SetSlotItemCardButton(0);
}

// All three steps read chosen_ or socket_, so both must have their new values before this call.
void UIMagicStonePopup::refresh() {
    SetupItemList();
    SetupEquipPanelItemSlots();
    SetupCurrentSelctSlotMagicStoneInformation();
}

// --- the list ---

/// Socketed stones are listed first, in the order of the sockets; the others share the last place.
static ptrdiff_t rankOf(const UserDetailMagicStoneData& stone) {
    const auto& sockets = ItemManager::magicStoneSockets();
    auto holdsIt = [&](const SlotAddress& socket) {
        const UserDetailItemData* there = game().UserManager()->worn(socket);
        return there && there->subid == stone.subid;
    };
    // For a stone in no socket the search ends at the end of the list, which gives the number of
    // sockets as its rank. With four sockets, a stone in the second one has rank 1 and a loose one
    // rank 4.
    return std::ranges::find_if(sockets, holdsIt) - sockets.begin();
}

void UIMagicStonePopup::SetupItemList() {
    std::vector<const UserDetailMagicStoneData*> stones;
    // A socketed stone passes whatever the rating filter is, so the hero's current stones stay in
    // view on each tab.
    for (const auto& stone : game().UserManager()->m_UserItemData.magicstoneItemList)
        if (m_eCurPanelRatingType == RT_NONE || stone.ratingType == m_eCurPanelRatingType ||
            items().GetUserDetailItemEquippedItem(stone))
            stones.push_back(&stone);
    // The rating is negated to put higher ratings first within one rank: of two loose stones with
    // ratings 2 and 4, the pair with -4 sorts before the one with -2. Equal pairs keep the order
    // of the save.
    std::stable_sort(stones.begin(), stones.end(), [](auto* a, auto* b) {
        return std::pair(rankOf(*a), -int(a->ratingType)) < std::pair(rankOf(*b), -int(b->ratingType));
    });
    fill<UIMagicStoneCard>(*cards_, stones, [this](UIMagicStoneCard& card, const UserDetailMagicStoneData* stone) {
        card.SetUp(*stone);
        card.SetActiveSelected(stone->subid == chosen_);
        // The handler takes the card, not the stone, and the sub id is read from the card at the
        // touch. No pointer into the saved list outlives this method that way.
        card.touched = [this, &card] { OnClickMagicStoneCard(card); };
    });
    empty_->show(stones.empty());
    for (Button* button : {m_EquipButton.get(), m_UnEquipButton.get()}) button->node().show(!stones.empty());
    SetupRatingTab();
}

void UIMagicStonePopup::SetupRatingTab() {
    // The counts cover the whole stock, whatever filter is on. A comparison adds 1 or 0, and the
    // tab for RT_NONE counts every stone.
    labelRatingTabs(ratingRow_->node(), [](ERATING_TYPE rating) {
        size_t count = 0;
        for (const auto& stone : game().UserManager()->m_UserItemData.magicstoneItemList)
            count += rating == RT_NONE || stone.ratingType == rating;
        return count;
    });
}

// The chosen stone stays chosen and in the stone panel even if the new filter drops it from the
// list. The list scrolls back because its old offset belonged to other contents.
void UIMagicStonePopup::OnClickRatingBtn(int tab) {
    m_eCurPanelRatingType = m_eRatingTypes[tab];
    playSelectSound();
    SetupItemList();
    list_->toStart();
}

// --- the sockets, and what was chosen ---

void UIMagicStonePopup::SetupEquipPanelItemSlots() {
    // Socket nodes and socket addresses are matched by index, so the scene must not hold more
    // nodes than there are magic stone sockets.
    for (size_t i = 0; i < m_SlotItemCards.size(); i++) {
        m_SlotItemCards[i]->first<UIEquippableItemSlot>()->Setup(ItemManager::magicStoneSockets()[i]);
        m_SlotItemCards[i]->find("Lights")->show(game().UserManager()->worn(ItemManager::magicStoneSockets()[i]));
        m_SlotItemCards[i]->find("Selected")->show(int(i) == socket_);
    }
    const MagicStoneSetEffectData* set = items().MagicStoneSetEffect();
    set_->show(set);
    noSet_->show(!set);
    // The old name and stats may stay, as they lie under the node that was just hidden.
    if (!set) return;
    setName_->setText(nameOf(set->textcode_name));
    showSet(*setStats_, *set);
}

void UIMagicStonePopup::SetupCurrentSelctSlotMagicStoneInformation() {
    const UserDetailMagicStoneData* stone = chosen();
    stone_->show(stone);
    noStone_->show(!stone);
    const UserDetailItemData* inSocket = game().UserManager()->worn(socket());
    // Equipping is possible unless the chosen stone already sits in the selected socket. If the
    // socket holds sub id 7, choosing 7 rules it out and choosing 9 allows a swap.
    showState(m_EquipButton->node(), possibleIf(stone && !(inSocket && inSocket->subid == stone->subid)));
    // Unequipping asks only for some chosen stone and an occupied socket; the two need not be the
    // same stone.
    showState(m_UnEquipButton->node(), possibleIf(stone && inSocket));
    if (!stone) return;
    information_->SetUp(*stone);
    const ItemDataBase* item = game().DataManager()->GetItemData(stone->id);
    if (item) explain_->setText(explanationOf(item->textcode_explain));
}

void UIMagicStonePopup::SetSlotItemCardButton(int socket) {
    socket_ = socket;
    // The parameter hides the method of the same name, hence the explicit this.
    const UserDetailItemData* stone = game().UserManager()->worn(this->socket());
    chosen_ = stone ? stone->subid : -1;
    refresh();
    // The scroll runs after refresh, when the cards show the current stones. The offset is the
    // distance from the first card: with the first at y -60 and the wanted one at -460 it is 400.
    // Hidden cards are skipped, as they may still carry the sub id of an earlier stone.
    for (Node* card : cards_->children())
        if (card->isShown() && card->get<UIMagicStoneCard>()->subId() == chosen_)
            list_->setOffset({0, cards_->children().front()->position().y - card->position().y});
}

void UIMagicStonePopup::OnClickMagicStoneCard(UIMagicStoneCard& card) {
    // The new sub id is stored and the old one compared in one step, so a second touch on the same
    // card makes no sound and rebuilds nothing.
    if (std::exchange(chosen_, card.subId()) == card.subId()) return;
    playSelectSound();
    refresh();
}

void UIMagicStonePopup::MustClickMagicStoneCardToIndex(int index) {
    // The index counts the listed cards in their sorted order. One that is out of range or falls
    // on a hidden card does nothing.
    if (index >= 0 && index < int(cards_->children().size()) && cards_->children()[size_t(index)]->isShown())
        OnClickMagicStoneCard(*cards_->children()[size_t(index)]->get<UIMagicStoneCard>());
}

void UIMagicStonePopup::OnClickEquipMagicStone() {
    if (!chosen()) return refuse("매직스톤 선택 필요");
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
    // The stone stays chosen, so once it is in the socket the refresh offers to take it out
    // instead of equipping it again.
    items().EquipMagicStone(socket(), chosen_);
    refresh();
}

void UIMagicStonePopup::OnClickUnEquipMagicStone() {
    if (!chosen()) return refuse("매직스톤 선택 필요");
    playSelectSound();
    // This empties the selected socket, whichever stone is chosen. The choice is then dropped,
    // which leaves the stone panel empty.
    items().UnEquipMagicStone(socket());
    chosen_ = -1;
    refresh();
}

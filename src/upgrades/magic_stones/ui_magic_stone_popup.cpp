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
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "stores/draws/ui_item_box_store_popup.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_equippable_item_slot.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "upgrades/magic_stones/synthesis_page.h"
#include "upgrades/magic_stones/ui_magic_stone_card.h"

using namespace engine;
using enum ERATING_TYPE;

COMPONENT(UIMagicStonePopup);
COMPONENT(UIMagicStoneSetEffectPanel);

static ItemManager& items() { return *game().ItemManager(); }
constexpr ERATING_TYPE tabs[] = {RT_NONE, RT_S, RT_A, RT_B, RT_C, RT_D};

// --- all sets ---

void UIMagicStoneSetEffectPanel::parts(Binder& b) {
    b("TouchPanel", touchPanel_);
    b("InnerPanel/Cards/Content", cards_);
}

void UIMagicStoneSetEffectPanel::Init() {
    touchPanel_->clicked.add(this, [this] { ClosePopup(); });
}

void UIMagicStoneSetEffectPanel::Setup() {
    const MagicStoneSetEffectData* active = items().MagicStoneSetEffect();
    std::vector<const MagicStoneSetEffectData*> rows;
    for (auto& row : game().DataManager()->serializableMagicStoneSetEffectData.datas) rows.push_back(&row);
    std::stable_partition(rows.begin(), rows.end(), [active](auto* row) { return row == active; });
    fill<UIMagicStoneSetEffectInformationCard>(
        *cards_, rows, [active](auto& card, const MagicStoneSetEffectData* row) { card.Setup(*row, row == active); });
}

// --- the screen ---

void UIMagicStonePopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b.each("Menu", m_MenuToggles);
    b("Synthesis", synthesis_);
    b("SetEffectPanel", m_SetEffectPanel);
    b.each("SocketPanel/Sockets", m_SlotItemCards);
    b("RatingTabs", ratingRow_);
    b.each("RatingTabs", m_RatingTabs);
    b("ListPanel/List", list_);
    b("ListPanel/List/Content", cards_);
    b("ListPanel/EmptyPanel", empty_);
    b("ListPanel/EmptyPanel/MoveButton", m_MoveButton);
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
    m_TopUI->SetupTitle("name_magic_stone")->CloseAllGoods();
    m_TopUI->showGoldAndRubies()->backCloses(*this);
    for (size_t i = 0; i < m_SlotItemCards.size(); i++)
        m_SlotItemCards[i]->first<UIEquippableItemSlot>()->GetButton().clicked.add(this, [this, i] {
            playSelectSound();
            MustSetSlotItemCardButton(int(i));
        });
    for (size_t i = 0; i < m_RatingTabs.size(); i++)
        m_RatingTabs[i]->changed.add(this, [this, i](bool on) { on ? OnClickRatingBtn(int(i)) : void(); });
    m_RatingTabs.front()->setSilently(true);
    m_MenuToggles.back()->changed.add(this, [this](bool on) {
        playSelectSound();
        synthesis_->node().show(on);
        if (!on) MustSetSlotItemCardButton(socket_);
    });
    synthesis_->busyChanged.add(this, [this](bool busy) {
        for (auto& tab : m_MenuToggles) tab->usable = !busy;
    });
    m_EquipButton->clicked.add(this, [this] { OnClickEquipMagicStone(); });
    m_UnEquipButton->clicked.add(this, [this] { OnClickUnEquipMagicStone(); });
    setButton_->clicked.add(this, [this] {
        playSelectSound();
        m_SetEffectPanel->ShowPopup();
    });
    m_MoveButton->clicked.add(this, [this] {
        auto& store = *game().SubPopupPanel()->m_UIItemBoxStorePopup;
        store.ShowPage(4, 0);
        store.m_OnClose.add([self = Part(this)] {
            if (self && self->isOpen()) self->Setup();
        });
    });
}

const SlotAddress& UIMagicStonePopup::socket() const { return ItemManager::magicStoneSockets()[size_t(socket_)]; }

const UserDetailMagicStoneData* UIMagicStonePopup::chosen() const {
    return game().UserManager()->m_UserItemData.magicstoneItemList.find(&UserDetailMagicStoneData::subid, chosen_);
}

void UIMagicStonePopup::ShowPage(int page, int) {
    ShowPopup();
    if (page == 1) m_MenuToggles.back()->set(true);
}

void UIMagicStonePopup::Setup() {
    m_MenuToggles.front()->set(true);
    m_SetEffectPanel->node().hide();
    SetupItemList();
    MustSetSlotItemCardButton(0);
}

void UIMagicStonePopup::refresh() {
    SetupItemList();
    SetupSockets();
    SetupInformation();
}

// --- the list ---

/// Where a stone stands in the list: what the hero wears, what the fairy wears, then the others.
static int rankOf(const UserDetailMagicStoneData& stone) {
    if (game().UserManager()->m_UserCharacterData.worn.stone(stone.subid)) return 0;
    return game().UserManager()->m_UserFairyData.worn.stone(stone.subid) ? 1 : 2;
}

void UIMagicStonePopup::SetupItemList() {
    std::vector<const UserDetailMagicStoneData*> stones;
    for (const auto& stone : game().UserManager()->m_UserItemData.magicstoneItemList)
        if (m_eCurPanelRatingType == RT_NONE || stone.ratingType == m_eCurPanelRatingType || rankOf(stone) < 2)
            stones.push_back(&stone);
    std::stable_sort(stones.begin(), stones.end(), [](auto* a, auto* b) {
        return std::pair(rankOf(*a), -int(a->ratingType)) < std::pair(rankOf(*b), -int(b->ratingType));
    });
    fill<UIMagicStoneCard>(*cards_, stones, [this](UIMagicStoneCard& card, const UserDetailMagicStoneData* stone) {
        card.SetUp(*stone);
        card.SetActiveSelected(stone->subid == chosen_);
        card.touched = [this, &card] { OnClickMagicStoneCard(card); };
    });
    empty_->show(stones.empty());
    for (Button* button : {m_EquipButton.get(), m_UnEquipButton.get()}) button->node().show(!stones.empty());
    SetupRatingTab();
}

void UIMagicStonePopup::SetupRatingTab() {
    const auto& stones = game().UserManager()->m_UserItemData.magicstoneItemList;
    for (size_t i = 0; i < m_RatingTabs.size(); i++) {
        int count = 0;
        for (const auto& stone : stones) count += tabs[i] == RT_NONE || stone.ratingType == tabs[i];
        const std::string name = tabs[i] == RT_NONE ? nameOf("name_all") : std::string(enumName(tabs[i]).substr(3));
        for (const char* label : {"On", "Off"})
            m_RatingTabs[i]->node().find(label)->get<Text>()->setText(name + " " + std::to_string(count));
    }
}

void UIMagicStonePopup::OnClickRatingBtn(int tab) {
    m_eCurPanelRatingType = tabs[tab];
    playSelectSound();
    SetupItemList();
    list_->toStart();
}

// --- the sockets, and what was chosen ---

void UIMagicStonePopup::SetupSockets() {
    for (size_t i = 0; i < m_SlotItemCards.size(); i++) {
        m_SlotItemCards[i]->first<UIEquippableItemSlot>()->Setup(ItemManager::magicStoneSockets()[i]);
        m_SlotItemCards[i]->find("Lights")->show(game().UserManager()->worn(ItemManager::magicStoneSockets()[i]));
        m_SlotItemCards[i]->find("Selected")->show(int(i) == socket_);
    }
    const MagicStoneSetEffectData* set = items().MagicStoneSetEffect();
    set_->show(set);
    noSet_->show(!set);
    if (!set) return;
    setName_->setText(nameOf(set->textcode_name));
    showSet(*setStats_, *set);
}

void UIMagicStonePopup::SetupInformation() {
    const UserDetailMagicStoneData* stone = chosen();
    stone_->show(stone);
    noStone_->show(!stone);
    const UserDetailItemData* inSocket = game().UserManager()->worn(socket());
    showState(m_EquipButton->node(), possibleIf(stone && !(inSocket && inSocket->subid == stone->subid)));
    if (!stone) return;
    information_->SetUp(*stone);
    const ItemDataBase* item = game().DataManager()->GetItemData(stone->id);
    if (item) explain_->setText(explanationOf(item->textcode_explain));
}

void UIMagicStonePopup::MustSetSlotItemCardButton(int socket) {
    socket_ = socket;
    const UserDetailItemData* stone = game().UserManager()->worn(this->socket());
    chosen_ = stone ? stone->subid : -1;
    refresh();
    for (Node* card : cards_->children())
        if (card->isShown() && card->get<UIMagicStoneCard>()->subId() == chosen_) list_->show(*card);
}

void UIMagicStonePopup::OnClickMagicStoneCard(UIMagicStoneCard& card) {
    chosen_ = card.subId();
    playSelectSound();
    refresh();
}

void UIMagicStonePopup::MustClickMagicStoneCardToIndex(int index) {
    if (index >= 0 && index < int(cards_->children().size()) && cards_->children()[size_t(index)]->isShown())
        OnClickMagicStoneCard(*cards_->children()[size_t(index)]->get<UIMagicStoneCard>());
}

void UIMagicStonePopup::OnClickEquipMagicStone() {
    if (!chosen()) return refuse("매직스톤 선택 필요");
    game().SoundManager()->PlayEffectSound("UI_Inven_Button_Equip", false);
    items().EquipMagicStone(socket(), chosen_);
    refresh();
}

void UIMagicStonePopup::OnClickUnEquipMagicStone() {
    if (!chosen()) return refuse("매직스톤 선택 필요");
    playSelectSound();
    items().UnEquipMagicStone(socket());
    chosen_ = -1;
    refresh();
}

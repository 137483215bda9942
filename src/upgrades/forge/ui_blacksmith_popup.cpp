#include "upgrades/forge/ui_blacksmith_popup.h"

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
#include "engine/widgets/toggle.h"
#include "items/bag/item_properties.h"
#include "items/bag/ui_inven_item_card.h"
#include "items/item_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/captioned_gauge.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "ui/widgets/ui_menu_button.h"
#include "ui/widgets/ui_popup_top_ui.h"
#include "upgrades/forge/stone_making_panel.h"

using namespace engine;

COMPONENT(UIBlacksmithPopup);

/// In the order of the menu.
struct UIBlacksmithPopup::Page {
    std::unique_ptr<ForgeWork> work;
    const char* action;
    const char* notice;  ///< while nothing lies on the anvil
    const char* explanation;
    const char* gaugeCaption = "";
    const char* question = "";  ///< asked before it is done
};
const std::vector<UIBlacksmithPopup::Page>& UIBlacksmithPopup::pages() {
    static const std::vector<Page> all = [] {
        std::vector<Page> made;
        made.push_back(
            {evolution(), "name_evolve", "notice_forge_evolution", "explain_forge_evolution", "name_evolution_exp"});
        made.push_back({reinforcement(), "name_enhance", "notice_forge_reinforcement", "explain_forge_reinforcement",
                        "name_copies"});
        made.push_back({decomposition(), "name_decompose", "notice_forge_decomposition", "explain_forge_decomposition",
                        "name_stone_points", "notice_decomposition_items"});
        made.push_back({blastFurnace(), "name_melt", "notice_forge_furnace", "explain_forge_furnace"});
        made.push_back({pieceSynthesis(), "name_combine", "합성하려는 아이템을 선택하세요.", "explain_forge_synthesis",
                        "name_pieces"});
        return made;
    }();
    return all;
}
const ForgeWork& UIBlacksmithPopup::work() const { return *pages()[size_t(page_)].work; }

void UIBlacksmithPopup::parts(Binder& b) {
    b("TopUI", m_TopUI);
    b.each("MenuPanel", m_MenuButtons);
    b("TabList", tabRow_);
    b.each("TabList", m_TabButtons);
    b("ItemPanel/Items", list_);
    b("WorkPanel/Notice", notice_);
    b("WorkPanel/Anvil/Before/UIItemCard", before_);
    b("WorkPanel/Anvil/After/UIItemCard", after_);
    b("WorkPanel/Anvil/Arrow", arrow_);
    b("WorkPanel/Anvil/Plus", plus_);
    b("WorkPanel/NoteText", noteText_);
    b("WorkPanel/Target", targetPanel_);
    b("WorkPanel/Target/NameText", targetName_);
    b("WorkPanel/Target/KindText", targetKind_);
    b("WorkPanel/NameText", nameText_);
    b("WorkPanel/Gauge", gauge_);
    b("WorkPanel/Explanation", explanation_);
    b("WorkPanel/Slots", slots_);
    b("WorkPanel/Smith", smith_);
    b("WorkPanel/Rows", rows_);
    b("WorkPanel/Products", products_);
    b("WorkPanel/StoneMaking", stones_);
    b("WorkPanel/Buttons/WorkButton", workButton_);
    b("WorkPanel/Buttons/FillButton", fillButton_);
    b("WorkPanel/Buttons/ReleaseButton", releaseButton_);
}

void UIBlacksmithPopup::Init() {
    m_TopUI->showGoldAndRubies();
    m_TopUI->SetupTitle("대장간");
    m_TopUI->backCloses(*this, playSelectSound);
    for (size_t i = 0; i < m_MenuButtons.size(); i++)
        m_MenuButtons[i]->MenuButton().clicked.add(this, [this, i] { OnClickMenuButton(int(i)); });
    for (size_t i = 0; i < m_TabButtons.size(); i++)
        m_TabButtons[i]->changed.add(this, [this, i](bool on) { on ? OnClickItemListTabButton(int(i)) : void(); });
    list_->touched = [this](UIItemSmityCard& card) { OnClickItemCardsButton(card); };
    list_->cancelled = [this](UIItemSmityCard& card) { OnClickItemCardsCancelButton(card); };
    workButton_->clicked.add(this, [this] { begin(); });
    fillButton_->clicked.add(this, [this] { fillUp(); });
    releaseButton_->clicked.add(this, [this] { SetupItemList(); });
    stones_->made = [this] { SetupItemList(); };
}

// --- pages ---

void UIBlacksmithPopup::Setup() { SetupPanel(); }

void UIBlacksmithPopup::ShowPage(int page, int tab) {
    ShowPopup();
    OnClickMenuButton(page);
    if (tab > 0) tabRow_->select(tab);
}

void UIBlacksmithPopup::ShowWith(int page, const UserDetailItemData& item) {
    const auto& kinds = pages()[size_t(page)].work->kinds;
    const auto tab = std::find(kinds.begin(), kinds.end(), item.itemType);
    if (tab == kinds.end()) return;
    ShowPage(page, int(tab - kinds.begin()));
    if (UIItemSmityCard* card = list_->cardOf(item)) OnClickItemCardsButton(*card);
}

void UIBlacksmithPopup::OnClickMenuButton(int page) {
    if (page < 0 || page >= int(m_MenuButtons.size())) return;
    page_ = page;
    tab_ = 0;
    SetupPanel();
}

void UIBlacksmithPopup::SetupPanel() {
    for (size_t i = 0; i < m_MenuButtons.size(); i++) m_MenuButtons[i]->OnClickMenuButton(int(i) == page_);
    const auto& kinds = work().kinds;
    for (size_t i = 0; i < m_TabButtons.size(); i++) {
        Node& tab = m_TabButtons[i]->node();
        tab.show(i < kinds.size());
        if (i >= kinds.size()) continue;
        for (const char* label : {"On", "Off"})
            tab.find(label)->get<Text>()->setText(DataManager::GetItemCategoryName(kinds[i]));
    }
    workButton_->node().first<Text>()->setText(nameOf(pages()[size_t(page_)].action));
    product_ = nullptr;
    if (work().stacks) SetupProducts();
    tabRow_->select(tab_);
}

void UIBlacksmithPopup::OnClickItemListTabButton(int tab) {
    tab_ = tab;
    playSelectSound();
    SetupItemList();
}

void UIBlacksmithPopup::SetupItemList() {
    target_ = nullptr;
    RefrashItemList();
    stones_->Setup(0);
    SetupWorkPanel();
}

void UIBlacksmithPopup::RefrashItemList() {
    m_SeletedCards.clear();
    expBeforeFill_.reset();
    const auto& kinds = work().kinds;
    list_->show(work().list(kinds.empty() ? EITEM_TYPE::IT_NONE : kinds[size_t(tab_)]));
}

// --- the anvil ---

Bench UIBlacksmithPopup::bench() const {
    Bench bench{.product = product_, .expBeforeFill = expBeforeFill_};
    if (target_) bench.target = dynamic_cast<UserDetailReinforceableItem*>(target_->GetUserDetailItemData());
    for (auto [card, count] : m_SeletedCards)
        if (auto* item = card->GetUserDetailItemData()) bench.materials.push_back({item, count});
    return bench;
}

bool UIBlacksmithPopup::dropLostTarget() {
    if (!target_ || bench().target) return false;
    SetupItemList();
    return true;
}

void UIBlacksmithPopup::OnClickItemCardsButton(UIItemSmityCard& card) {
    if (dropLostTarget()) return;
    const UserDetailItemData* item = card.GetUserDetailItemData();
    if (!item || item->count < 1 || &card == target_) return;
    if (work().hasTarget && !target_) {
        target_ = &card;
        card.SetActiveSelect(true);
        return SetupWorkPanel();
    }
    auto put =
        std::find_if(m_SeletedCards.begin(), m_SeletedCards.end(), [&](auto& one) { return one.first == &card; });
    const bool isThere = put != m_SeletedCards.end();
    if (isThere && !work().stacks) return OnClickItemCardsCancelButton(card);
    if (const char* why = work().whyNot(bench(), *item)) return *why ? refuse(why) : void();
    expBeforeFill_.reset();
    if (isThere) put->second++;
    else m_SeletedCards.push_back({&card, 1});
    card.SetActiveCancelButton(true, work().stacks);
    if (work().stacks) card.SetItemAmount(item->count - (isThere ? put->second : 1));
    SetupWorkPanel();
}

void UIBlacksmithPopup::OnClickItemCardsCancelButton(UIItemSmityCard& card) {
    std::erase_if(m_SeletedCards, [&](auto& one) { return one.first == &card; });
    card.SetActiveCancelButton(false);
    expBeforeFill_.reset();
    if (const auto* item = card.GetUserDetailItemData(); item && work().stacks) card.SetItemAmount(item->count);
    SetupWorkPanel();
}

/// From the end of the list, where the weakest items are.
void UIBlacksmithPopup::fillUp() {
    if (dropLostTarget()) return;
    if (!expBeforeFill_) expBeforeFill_ = bench().CalcuSelecteItemExpectedExp();
    for (auto [card, count] : std::exchange(m_SeletedCards, {})) card->SetActiveCancelButton(false);
    const auto cards = list_->cards();
    for (auto card = cards.rbegin(); card != cards.rend() && target_; ++card) {
        const UserDetailItemData* item = (*card)->GetUserDetailItemData();
        if (!item || *card == target_ || !work().fills(bench(), *item)) continue;
        m_SeletedCards.push_back({*card, 1});
        (*card)->SetActiveCancelButton(true);
    }
    if (m_SeletedCards.empty()) refuse(work().nothingToFill);
    SetupWorkPanel();
}

static void show(UIItemCard& card, const ForgePreview::Side& side) {
    card.node().parent()->show(side.item);
    side.record ? card.Setup(side.item, *side.record) : card.Setup(side.item);
    card.SetActiveEquipped(side.record && game().ItemManager()->GetUserDetailItemEquippedItem(*side.record));
    if (!side.badge.empty()) card.SetTranscendence(side.badge);
}

void UIBlacksmithPopup::SetupWorkPanel() {
    const Page& page = pages()[size_t(page_)];
    const bool isEmpty = work().hasTarget && !bench().target;
    const ForgePreview preview = isEmpty ? ForgePreview{} : work().preview(bench());
    // The furnace shows its coal before an item is chosen; the name line then says what is missing.
    const ItemDataBase* shown = preview.after.item || !work().hasTarget ? preview.after.item : preview.before.item;
    show(*before_, preview.before);
    show(*after_, preview.after);
    arrow_->show(preview.before.item && preview.after.item && !preview.bothAreInputs);
    plus_->show(preview.after.item && preview.bothAreInputs);
    noteText_->setText(preview.note);
    showTarget(preview.before.record);
    nameText_->setText(shown ? nameOf(shown->textcode_name) : preview.before.item ? ownText(page.notice) : "");
    nameText_->node().show(!preview.before.record || shown != preview.before.item);  // the target's stands above
    notice_->node().show(!shown && !preview.before.item);
    notice_->setText(ownText(page.notice));
    explanation_->setKey(page.explanation);
    gauge_->node().show(preview.gauge >= 0);
    gauge_->setCaption(page.gaugeCaption);
    gauge_->show(preview.text, preview.gauge, preview.start);
    smith_->show(preview.gauge < 0 && preview.rows.empty() && !work().stacks);
    showMaterials(preview.slots);
    showChanges(*rows_, preview.rows);
    products_->show(work().stacks);
    stones_->node().show(page_ == 2);
    workButton_->node().show(!isEmpty && !preview.isLast);
    showState(workButton_->node(), possibleIf(bench().amount() >= preview.needed));
    fillButton_->node().show(work().hasTarget && !isEmpty && !preview.isLast);
    releaseButton_->node().show(target_ || !m_SeletedCards.empty());
}

/// The target's name, kind and tier take the place of the page's explanation.
void UIBlacksmithPopup::showTarget(const UserDetailItemData* target) {
    targetPanel_->show(target);
    explanation_->node().show(!target);
    if (!target) return;
    const ItemDataBase& item = *game().DataManager()->GetItemData(target->id);
    targetName_->setText(titleOf(item, *target));
    targetName_->colour = game().ResourcesManager()->GetRatingColor(item.rating_type);
    targetKind_->setText(kindOf(item) + " · " + nameOf("name_tier") + " " + std::to_string(target->level));
}

/// Fills the slots, and dims in the list what cannot be put in.
void UIBlacksmithPopup::showMaterials(int slots) {
    const Bench now = bench();
    slots_->show(slots > 0);
    for (size_t i = 0; i < slots_->children().size(); i++) {
        UIItemCard& card = *slots_->children()[i]->first<UIItemCard>();
        card.node().show(i < now.materials.size());
        if (i < now.materials.size()) card.Setup(game().DataManager()->GetItemData(now.materials[i].item->id));
    }
    const bool awaitsTarget = work().hasTarget && !now.target;
    for (UIItemSmityCard* card : list_->cards()) {
        const UserDetailItemData* item = card->GetUserDetailItemData();
        const bool isPut =
            card == target_ || std::ranges::any_of(m_SeletedCards, [&](auto& put) { return put.first == card; });
        showState(card->node(), possibleIf(awaitsTarget || isPut || (item && !work().whyNot(now, *item))));
    }
}

void UIBlacksmithPopup::begin() {
    const char* question = pages()[size_t(page_)].question;
    if (!*question || m_SeletedCards.empty()) return finish();
    game()
        .SubPopupPanel()
        ->m_UINoticePopup->ShowPopup(question)
        ->ShowOKButton([this] { finish(); })
        ->ShowCancelButton();
}

void UIBlacksmithPopup::finish() {
    if (dropLostTarget()) return;
    const Bench bench = this->bench();
    if (const std::string why = work().work(bench); !why.empty()) return refuse(why);
    SetupItemList();
    // The target stays selected, also when it has evolved.
    if (UIItemSmityCard* card = bench.target ? list_->cardOf(*bench.target) : nullptr) OnClickItemCardsButton(*card);
}

// --- what pieces can become ---

void UIBlacksmithPopup::SetupProducts() {
    fill<UIItemCard>(*products_->find("Content"), game().DataManager()->GetALLTierItemData(1),
                     [this](UIItemCard& card, const TierItemDataBase* item) {
                         card.Setup(item);
                         card.SetActiveSelected(false);
                         card.touched = [this, item] {
                             product_ = item;
                             for (auto* other : products_->all<UIItemCard>())
                                 other->SetActiveSelected(other->m_itemData == item);
                             SetupWorkPanel();
                         };
                     });
}

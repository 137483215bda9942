/*
 * Runs the forge screen for the open page: it gathers touched list cards into a Bench, asks the
 * page's ForgeWork what is allowed and what to show, and redraws from the answer. The selection is
 * kept as cards in target_ and m_SeletedCards, and bench() turns them into records anew at each
 * call. Clicks, cancels and Fill change the selection and then redraw through SetupWorkPanel,
 * which needs a page set by ShowPopup first. The work button leads through begin to finish, and
 * after success the window refills its list and ReSetup clears the old selection.
 */
#include "upgrades/forge/forge_work_panel.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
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
#include "upgrades/forge/stone_making_panel.h"
#include "upgrades/forge/ui_blacksmith_popup.h"

using namespace engine;

COMPONENT(ForgeWorkPanel);

const std::vector<ForgePage>& forgePages() {
    // Built on the first call and kept for the whole run, so the page pointers that the panel
    // holds stay valid. The pages are moved in one by one because they own their work through a
    // unique_ptr, which an initializer list could not copy.
    static const std::vector<ForgePage> all = [] {
        std::vector<ForgePage> made;
        made.push_back(
            {evolution(), "name_evolve", "notice_forge_evolution", "explain_forge_evolution", "name_evolution_exp"});
        made.push_back({reinforcement(), "name_enhance", "notice_forge_reinforcement", "explain_forge_reinforcement",
                        "name_copies"});
        made.push_back({decomposition(), "name_decompose", "notice_forge_decomposition", "explain_forge_decomposition",
                        "name_stone_points", "notice_decomposition_items", true});
        made.push_back({blastFurnace(), "name_melt", "notice_forge_furnace", "explain_forge_furnace"});
        made.push_back({pieceSynthesis(), "name_combine", "합성하려는 아이템을 선택하세요.", "explain_forge_synthesis",
                        "name_pieces"});
        return made;
    }();
    return all;
}

void ForgeWorkPanel::parts(Binder& b) {
    // The panel must sit somewhere below a UIBlacksmithPopup; the list, its cards and their click
    // events are reached through that window.
    window_ = node().above<UIBlacksmithPopup>();
    b("Notice", notice_);
    b("Anvil/Before/UIItemCard", before_);
    b("Anvil/After/UIItemCard", after_);
    b("Anvil/Arrow", arrow_);
    b("Anvil/Plus", plus_);
    b("NoteText", noteText_);
    b("Target", targetPanel_);
    b("Target/NameText", targetName_);
    b("Target/KindText", targetKind_);
    b("NameText", nameText_);
    b("Gauge", gauge_);
    b("Explanation", explanation_);
    b("Slots", slots_);
    b("Smith", smith_);
    b("Rows", rows_);
    b("Products", products_);
    b("StoneMaking", stones_);
    b("Buttons/WorkButton", workButton_);
    b("Buttons/FillButton", fillButton_);
    b("Buttons/ReleaseButton", releaseButton_);
}

void ForgeWorkPanel::onCreated() {
    workButton_->clicked.add(this, [this] { begin(); });
    fillButton_->clicked.add(this, [this] { fillUp(); });
    releaseButton_->clicked.add(this, [this] { window_->SetupItemList(); });
    stones_->made = [this] { window_->SetupItemList(); };
}

// Opens a page. The chosen product belongs to the page before and is forgotten. Listeners are
// removed before they are added, so opening pages in a row does not make one click count twice.
void ForgeWorkPanel::ShowPopup(const ForgePage& page) {
    page_ = &page;
    node().show();
    product_ = nullptr;
    if (work().stacks) SetupProducts();
    stopListening();
    window_->OnSmityCardClick.add(this, [this](UIItemSmityCard& card) { onCardClick(card); });
    window_->OnSmityCardCancelClick.add(this, [this](UIItemSmityCard& card) { onCardCancel(card); });
}

// A hidden panel must not react to card clicks, and the target's card pointer is not kept while
// the panel is off.
void ForgeWorkPanel::onDisabled() {
    stopListening();
    target_ = nullptr;
}

void ForgeWorkPanel::stopListening() {
    window_->OnSmityCardClick.remove(this);
    window_->OnSmityCardCancelClick.remove(this);
}

// --- the anvil ---

static void unmark(UIItemSmityCard& card) {
    card.SetActiveCancelButton(false);
    card.SetInActiveSelectedButtonCtrl();
}

// Makes the card the target, but only if the work has one and none is chosen yet; a later call
// cannot replace it.
void ForgeWorkPanel::ShowPopup(UIItemSmityCard& target) {
    if (!work().hasTarget || target_) return;
    target_ = &target;
    target.SetActiveSeletedItemCard(true);
    SetupWorkPanel();
}

void ForgeWorkPanel::clearSelection() {
    // The member is already null when the card is redrawn, so nothing called from there sees the
    // old target.
    if (target_) std::exchange(target_, nullptr)->SetActiveSeletedItemCard(false);
    dropMaterials();
    expBeforeFill_.reset();
}

void ForgeWorkPanel::dropMaterials() {
    for (auto [card, count] : std::exchange(m_SeletedCards, {})) unmark(*card);
}

// Empties the materials but keeps the target, unlike ReSetup, which drops both.
void ForgeWorkPanel::Refrash() {
    dropMaterials();
    expBeforeFill_.reset();
    SetupWorkPanel();
}

void ForgeWorkPanel::ReSetup() {
    clearSelection();
    stones_->Setup(0);
    Refrash();
}

// Cards without a record are skipped. The target stays null if its card has lost its record or the
// record is not reinforceable, and dropLostTarget relies on that.
Bench ForgeWorkPanel::bench() const {
    Bench bench{.product = product_, .expBeforeFill = expBeforeFill_};
    if (target_) bench.target = dynamic_cast<UserDetailReinforceableItem*>(target_->GetUserDetailItemData());
    for (auto [card, count] : m_SeletedCards)
        if (auto* item = card->GetUserDetailItemData()) bench.materials.push_back({item, count});
    return bench;
}

// True when a target card is chosen but no longer yields a usable record. The list is then set up
// again, and the callers stop at once, because work with a target reads bench.target without a
// null check.
bool ForgeWorkPanel::dropLostTarget() {
    if (!target_ || bench().target) return false;
    window_->SetupItemList();
    return true;
}

void ForgeWorkPanel::onCardClick(UIItemSmityCard& card) {
    if (dropLostTarget()) return;
    const UserDetailItemData* item = card.GetUserDetailItemData();
    if (!item || item->count < 1 || &card == target_) return;
    // The first card touched becomes the target; only later ones reach the material steps below.
    if (work().hasTarget && !target_) return ShowPopup(card);
    auto put =
        std::find_if(m_SeletedCards.begin(), m_SeletedCards.end(), [&](auto& one) { return one.first == &card; });
    const bool isThere = put != m_SeletedCards.end();
    if (isThere && !work().stacks) return;
    // Null lets the item in, a text is shown as the refusal, and an empty text ends the click
    // silently. This must follow the target check, since Evolution's whyNot reads the target.
    if (const char* why = work().whyNot(bench(), *item)) return *why ? refuse(why) : void();
    // A change by hand ends the state left by Fill, so the gauge follows the real materials again.
    expBeforeFill_.reset();
    if (isThere) put->second++;
    else m_SeletedCards.push_back({&card, 1});
    card.SetActiveCancelButton(true);
    // Shows what is left of the stack: of 5, the first touch leaves 4 and the second leaves 3. The
    // iterator is read only if the card was already there, since push_back may have invalidated
    // it.
    if (work().stacks) card.SetItemAmount(item->count - (isThere ? put->second : 1));
    // Attached once, when the card is first put in. Further touches on the selected card run the
    // same click again and add one more piece.
    if (work().stacks && !isThere) card.SetActiveSelectedButtonCtrl([this, &card] { onCardClick(card); });
    SetupWorkPanel();
}

// Takes the card off entirely, whatever count was put in, and shows the full stack again.
void ForgeWorkPanel::onCardCancel(UIItemSmityCard& card) {
    std::erase_if(m_SeletedCards, [&](auto& one) { return one.first == &card; });
    unmark(card);
    expBeforeFill_.reset();
    if (const auto* item = card.GetUserDetailItemData(); item && work().stacks) card.SetItemAmount(item->count);
    SetupWorkPanel();
}

/// From the end of the list, where the weakest items are.
void ForgeWorkPanel::fillUp() {
    if (dropLostTarget()) return;
    // Must be read before the materials are dropped. It is kept if already set, so pressing Fill
    // again does not count the filled items as chosen by hand and move the gauge to a higher tier.
    if (!expBeforeFill_) expBeforeFill_ = bench().CalcuSelecteItemExpectedExp();
    dropMaterials();
    const auto cards = window_->ItemSmityCards();
    for (auto card = cards.rbegin(); card != cards.rend() && target_; ++card) {
        const UserDetailItemData* item = (*card)->GetUserDetailItemData();
        // The bench is rebuilt for each card, so fills sees what was just added. In Evolution,
        // with a gauge end of 100 and items worth 40, cards are taken at 0, 40 and 80 and refused
        // at 120, so three go in.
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

void ForgeWorkPanel::SetupWorkPanel() {
    const ForgePage& page = *page_;
    // Without a target an empty preview is used, because work that has one reads it in preview
    // without a check.
    const bool isEmpty = work().hasTarget && !bench().target;
    const ForgePreview preview = isEmpty ? ForgePreview{} : work().preview(bench());
    // The furnace shows its fuel before an item is chosen; the name line then says what is missing.
    const ItemDataBase* shown = preview.after.item || !work().hasTarget ? preview.after.item : preview.before.item;
    show(*before_, preview.before);
    show(*after_, preview.after);
    arrow_->show(preview.before.item && preview.after.item && !preview.bothAreInputs);
    plus_->show(preview.after.item && preview.bothAreInputs);
    noteText_->setText(preview.note);
    showTarget(preview.before.record);
    // Names the result, or the target itself when there is no result. If only an input is there,
    // as with the furnace's fuel, the page's notice stands in its place.
    nameText_->setText(shown ? nameOf(shown->textcode_name) : preview.before.item ? ownText(page.notice) : "");
    nameText_->node().show(!preview.before.record || shown != preview.before.item);  // the target's stands above
    notice_->node().show(!shown && !preview.before.item);
    notice_->setText(ownText(page.notice));
    explanation_->setKey(page.explanation);
    gauge_->node().show(preview.gauge >= 0);
    gauge_->setCaption(page.gaugeCaption);
    gauge_->show(preview.text, preview.gauge, preview.start);
    // The smith is drawn only where the gauge, the rows and the product list all leave the space
    // free.
    smith_->show(preview.gauge < 0 && preview.rows.empty() && !work().stacks);
    showMaterials(preview.slots);
    showChanges(*rows_, preview.rows);
    products_->show(work().stacks);
    stones_->node().show(page.makesStones);
    workButton_->node().show(!isEmpty && !preview.isLast);
    workButton_->node().first<Text>()->setText(nameOf(preview.action ? preview.action : page.action));
    // needed is 1 unless the work sets it, so an empty bench dims the button.
    showState(workButton_->node(), possibleIf(bench().amount() >= preview.needed));
    fillButton_->node().show(work().hasTarget && !isEmpty && !preview.isLast);
    releaseButton_->node().show(target_ || !m_SeletedCards.empty());
}

/// The target's name, kind and tier take the place of the page's explanation.
void ForgeWorkPanel::showTarget(const UserDetailItemData* target) {
    targetPanel_->show(target);
    explanation_->node().show(!target);
    if (!target) return;
    const ItemDataBase& item = *game().DataManager()->GetItemData(target->id);
    targetName_->setText(titleOf(item, *target));
    targetName_->colour = game().ResourcesManager()->GetRatingColor(item.rating_type);
    targetKind_->setText(kindOf(item) + " · " + nameOf("name_tier") + " " + std::to_string(target->level));
}

/// Fills the slots, and dims in the list what cannot be put in.
void ForgeWorkPanel::showMaterials(int slots) {
    const Bench now = bench();
    slots_->show(slots > 0);
    // Slots beyond the materials are hidden, and materials beyond the last slot are simply not
    // drawn.
    for (size_t i = 0; i < slots_->children().size(); i++) {
        UIItemCard& card = *slots_->children()[i]->first<UIItemCard>();
        card.node().show(i < now.materials.size());
        if (i < now.materials.size()) card.Setup(game().DataManager()->GetItemData(now.materials[i].item->id));
    }
    // While a target is awaited no card is dimmed, and the test below stops before whyNot, which
    // may need the target.
    const bool awaitsTarget = work().hasTarget && !now.target;
    for (UIItemSmityCard* card : window_->ItemSmityCards()) {
        const UserDetailItemData* item = card->GetUserDetailItemData();
        // Cards already in use stay bright even if whyNot would now refuse them, as the furnace
        // does once it holds one item.
        const bool isPut =
            card == target_ || std::ranges::any_of(m_SeletedCards, [&](auto& put) { return put.first == card; });
        showState(card->node(), possibleIf(awaitsTarget || isPut || (item && !work().whyNot(now, *item))));
    }
}

void ForgeWorkPanel::begin() {
    const char* question = page_->question;
    // The question must not be null; an empty one means that the page asks nothing. With no cards
    // chosen, finish runs directly so that the work can give its own refusal.
    if (!*question || m_SeletedCards.empty()) return finish();
    // The selection may have changed by the time OK is pressed, so the bench is built and checked
    // again then.
    game()
        .SubPopupPanel()
        ->m_UINoticePopup->ShowPopup(question)
        ->ShowOKButton([this] { bench().materials.empty() ? refuse("아이템이 선택되지 않았습니다.") : finish(); })
        ->ShowCancelButton();
}

void ForgeWorkPanel::finish() {
    if (dropLostTarget()) return;
    const Bench bench = this->bench();
    if (work().hasTarget && !bench.target) return;  // the list is being refilled
    // A refusal leaves the selection and the list as they were, so the player can correct the
    // bench and try again.
    if (const std::string why = work().work(bench); !why.empty()) return refuse(why);
    // Added before the list is refreshed, so that the handler is in place when the new cards are
    // complete and the old selection has to go.
    window_->OnComplateSetCardList.add([this] { ReSetup(); });
    // The target stays selected, also when it has evolved.
    if (bench.target) window_->selectAfterFill(*bench.target);
    window_->RefrashItemList();
}

// --- what pieces can become ---

void ForgeWorkPanel::SetupProducts() {
    // Offers the items to choose from. A touch stores the product before the redraw, because
    // bench() copies it from there, and comparing every card with the chosen item leaves the
    // others unselected.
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

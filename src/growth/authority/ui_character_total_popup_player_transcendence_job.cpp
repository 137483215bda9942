/*
 * Runs the tab where cards are placed into authority slots or broken up again. The state is the
 * shown job, the selected slot, the rating filter and the definition of the chosen card. Handlers
 * change that state and then redraw from it, mostly through Refrash; touching a slot needs only
 * showSelection. Slots and card records are looked up anew at each use, because placing, breaking
 * up or changing the job alters them. Placing and breaking up first pass through a notice whose OK
 * button does the work.
 */
#include "growth/authority/ui_character_total_popup_player_transcendence_job.h"

#include "battle/in_game_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "growth/ui_armed_and_bless_you_select_popup.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "story/production/ui_production_total_popup.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/shared/ui_total_help_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"
#include "world/town_manager.h"

using namespace engine;
using AuthorityTab = UICharacterTotalPopup_PlayerTranscendenceJob;
using Card = UserDetailDemonSoldierCardData;

COMPONENT(UICharacterTotalPopup_PlayerTranscendenceJob);

static SubPopupPanel& popups() { return *game().SubPopupPanel(); }
static auto& ownedCards() { return game().UserManager()->m_UserItemData.demonSoldierCardItemList; }
// Counts down from RT_NONE: tab 0 gives RT_NONE itself, tab 1 the value just below it, tab 2 the
// one below that. The ratings must therefore stay directly under RT_NONE in the enum, in the order
// of the tabs.
static ERATING_TYPE ratingOfTab(size_t tab) { return ERATING_TYPE(int(ERATING_TYPE::RT_NONE) - int(tab)); }
// RT_NONE as a filter lets every card through, which makes tab 0 the one for all ratings.
static bool passes(const Card& card, ERATING_TYPE filter) {
    return filter == ERATING_TYPE::RT_NONE || card.ratingType == filter;
}

void AuthorityTab::parts(Binder& b) {
    b.each("LeftPanel/Menu", jobToggles_);
    b("LeftPanel/JobPanel/SelectTypeText", jobName_);
    b("LeftPanel/JobPanel/CardFameImage", jobFrame_);
    b("LeftPanel/JobPanel/CardFameImage/IconImage", jobIcon_);
    b("LeftPanel/JobPanel/ChangeButton", changeButton_);
    b("LeftPanel/JobPanel/InActiveChangeButton", waitingToChange_);
    b("LeftPanel/JobPanel/InActiveChangeButton/ResetTimeText", resetTime_);
    b.each("LeftPanel/Slots", slots_);
    b("LeftPanel/InfoButton", infoButton_);
    b("LeftPanel/CardPanel/EquippedCard", equippedCard_);
    b("LeftPanel/CardPanel/SeletedCard", selectedCard_);
    b("LeftPanel/ButtonPanel/DecompositionButton", decompositionButton_);
    b("LeftPanel/ButtonPanel/AuthorityButton", authorityButton_);
    b("RightPanel/MoveAlchmeyButton", alchemyButton_);
    b.each("RightPanel/TabList", ratingTabs_);
    b("RightPanel/ItemList/Content", cards_);
    b("RightPanel/EmptyText", emptyText_);
}

void AuthorityTab::onCreated() {
    jobToggles_.bind(this, &AuthorityTab::OnClickMenuToggle);
    ratingTabs_.bind(this, &AuthorityTab::OnClickRatingTab);
    // The index is captured by value, since the loop variable is gone when the touch comes.
    for (size_t i = 0; i < slots_.size(); i++)
        slots_[i]->GetButton().clicked.add(this, [this, i] { OnClickSlot(int(i)); });
    for (Button* button : {jobFrame_.get(), changeButton_.get()})
        button->clicked.add(this, [this] { OnClickChangeButton(); });
    authorityButton_->clicked.add(this, [this] { OnClickAuthorityButton(); });
    decompositionButton_->clicked.add(this, [this] { OnClickDecompositionButton(); });
    infoButton_->clicked.add(this,
                             [] { popups().m_UITotalHelpPopup->ShowCharacterTranscendenceJobInformationPanel(); });
    alchemyButton_->clicked.add(this, [] { goTo("UIAlchemyPopup 1"); });
    // Cards are made in the alchemy, which opens over this tab.
    game().ItemManager()->added.add(this, [this](const ItemDataBase& item, double) {
        // Just the list and the counts on the tabs can change here, so the slots and the selection
        // are left as they are. An inactive tab skips the work.
        if (isActive() && item.item_type == EITEM_TYPE::IT_DEMONSOLDIER_CARD) SetupRightPanel();
    });
}

// The same index means another slot on each of the two toggles, so callers must not keep a slot
// across a change of toggle.
AuthoritySlot AuthorityTab::slotAt(int index) const {
    return isCamp() ? AuthoritySlot::ofCurrentCamp(index) : AuthoritySlot::ofCurrentStyle(index);
}

// The order is that of the owned cards, and a position in this list is the index that the card
// buttons and GetRightPanelItemCard use. The pointers lead into the save data, so they are fetched
// again for each use and not stored.
std::vector<const Card*> AuthorityTab::listedCards() const {
    std::vector<const Card*> listed;
    for (const Card& card : ownedCards())
        if (passes(card, m_eCurRating) && definitionOf(card)) listed.push_back(&card);
    return listed;
}

// The choice is kept as a definition and matched to a record by id and rating. If that record is
// no longer owned, the result is null and the choice counts as none.
const Card* AuthorityTab::chosenCard() const {
    const auto* chosen = m_LeftPanelSelectedItemData;
    return chosen ? ownedCards().find(&Card::id, chosen->id, &Card::ratingType, chosen->rating_type) : nullptr;
}

Node* AuthorityTab::GetPlayerTranscendenceJobSlotRectTransform(int index) const {
    return index >= 0 && index < int(slots_.size()) ? &slots_[size_t(index)]->node() : nullptr;
}

// The bound is the number of listed cards and not of child nodes, so a child beyond the current
// list is not handed out. It relies on the children standing in list order.
Node* AuthorityTab::GetRightPanelItemCard(int index) const {
    return index >= 0 && index < int(listedCards().size()) ? cards_->children()[size_t(index)] : nullptr;
}

// --- display ---

void AuthorityTab::Refrash() {
    // The slots are set up again before showSelection, which then marks the selected one and fills
    // the two card panels from the same state.
    showJob();
    for (size_t i = 0; i < slots_.size(); i++) slots_[i]->Setup(slotAt(int(i)));
    SetupRightPanel();
    showSelection();
}

void AuthorityTab::showJob() {
    using Job = PlayerTranscendenceJobData;
    // Slot 0 serves here only to learn the current camp or battle style.
    const AuthoritySlot job = slotAt(0);
    const auto& jobs = game().DataManager()->serializablePlayerTranscendenceJobData.datas;
    // The first row with that camp or style is enough, as only its icon is used. Without a row the
    // previous icon stays.
    const Job* row =
        isCamp() ? first(jobs, &Job::camp_type, job.camp) : first(jobs, &Job::battle_style_type, job.style);
    jobName_->setText(isCamp() ? DataManager::GetCampTypeName(job.camp) : DataManager::GetBattleStyleName(job.style));
    if (row) jobIcon_->setSprite(iconOf(row->icon_name));

    const int64_t nextChange = nextJobChange(isCamp());
    // Shows either the change button or the waiting look, so that the two are not visible
    // together.
    auto allowChange = [this](bool allowed) {
        changeButton_->node().show(allowed);
        waitingToChange_->show(!allowed);
    };
    // The comparison is strict: with exactly 0 left the change still waits. The countdown then
    // switches the button on by itself, without a Refrash.
    allowChange(game().TimeManager()->GetRemainTime(nextChange) < 0);
    resetTime_->until(nextChange, 3, [allowChange] { allowChange(true); });
}

void AuthorityTab::SetupRightPanel() {
    for (size_t tab = 0; tab < ratingTabs_.size(); tab++) {
        int records = 0;
        // Each matching record adds 1, whatever its amount: records with amounts of 5, 1 and 1
        // give 3.
        for (const Card& card : ownedCards()) records += passes(card, ratingOfTab(tab));
        ratingTabs_[tab]->node().find("Text")->get<Text>()->setText(std::to_string(records));
    }
    const auto listed = listedCards();
    const Card* chosen = chosenCard();
    int index = 0;
    fill<UIItemCard>(*cards_, listed, [&](UIItemCard& view, const Card* card) {
        view.Setup(definitionOf(*card));
        view.SetItemAmount(card->count);
        // Comparing addresses works because both pointers come from the same list of owned cards,
        // with no change to it in between.
        view.SetActiveSelected(card == chosen);
        // Handlers from an earlier fill must go first. Otherwise a reused view would answer one
        // touch for its old index as well as for the new one.
        view.GetInfoButton()->clicked.clear();
        // index++ runs when the handler is made, so each view keeps its own position: 0 for the
        // first, 1 for the second.
        view.GetInfoButton()->clicked.add(this, [this, at = index++] { OnClickItemCardButton(at); });
    });
    emptyText_->show(listed.empty());
}

void AuthorityTab::showSelection() {
    // With -1 no index matches, and every slot loses its mark.
    for (size_t i = 0; i < slots_.size(); i++) slots_[i]->SetSelectedPanel(int(i) == m_curSelectedSlotIdx);
    const AuthoritySlot slot = slotAt(m_curSelectedSlotIdx);
    const Card* chosen = chosenCard();
    equippedCard_->Setup(slot.card() ? definitionOf(*slot.card()) : nullptr);
    selectedCard_->Setup(chosen ? definitionOf(*chosen) : nullptr);
    // Breaking up needs a card in the slot. Placing needs a chosen card and an open slot, which
    // may already hold a card. The click handlers test the same conditions again and give the
    // reason for a refusal.
    showState(decompositionButton_->node(), possibleIf(slot.card()));
    showState(authorityButton_->node(), possibleIf(chosen && slot.isOpen()));
}

// --- selecting ---

void AuthorityTab::OnClickMenuToggle(bool on, int job) {
    // Nothing is touched unless the row accepts the toggle event. After that the selection starts
    // again at slot 0, while the chosen card and the rating filter carry over to the other job.
    if (!jobToggles_.accepts(on, job)) return;
    m_CurMenuToggleIdx = job;
    m_curSelectedSlotIdx = 0;
    Refrash();
}

void AuthorityTab::OnClickSlot(int index) {
    const AuthoritySlot slot = slotAt(index);
    // An index without a row is ignored silently. A slot that has a row but is closed names the
    // stage it needs.
    if (!slot.row()) return;
    if (!slot.isOpen())
        return refuse(
            ownText("STAGE {0}를 클리어 해야 권능부여가 가능합니다.", {std::to_string(slot.row()->required_stage)}));
    playSelectSound();
    // A second touch on the selected slot deselects it: with 2 selected, touching 2 gives -1 and
    // touching 0 gives 0.
    m_curSelectedSlotIdx = index == m_curSelectedSlotIdx ? -1 : index;
    showSelection();
}

void AuthorityTab::OnClickItemCardButton(int index) {
    const auto listed = listedCards();
    playSelectSound();
    // An index outside the current list clears the choice. What is stored is the definition, which
    // chosenCard later turns back into a record.
    m_LeftPanelSelectedItemData =
        index >= 0 && index < int(listed.size()) ? definitionOf(*listed[size_t(index)]) : nullptr;
    Refrash();
}

void AuthorityTab::OnClickRatingTab(bool on, int tab) {
    if (!ratingTabs_.accepts(on, tab)) return;
    m_eCurRating = ratingOfTab(size_t(tab));
    // The chosen card may not pass the new filter, so the choice is dropped rather than left on a
    // card that the list does not show.
    m_LeftPanelSelectedItemData = nullptr;
    Refrash();
}

// --- placing and breaking up ---

void AuthorityTab::OnClickAuthorityButton() {
    const AuthoritySlot slot = slotAt(m_curSelectedSlotIdx);
    if (!slot.isOpen()) return refuse("선택 된 권능 슬롯이 없습니다.");
    if (!chosenCard()) return refuse("선택 된 마왕군 카드가 없습니다.");
    // The text differs when the slot already holds a card, because confirming then replaces it.
    // Nothing changes before OK.
    popups()
        .m_UINoticePopup->ShowPopup(slot.card() ? "notice_use_change_authorization" : "notice_use_new_authorization")
        ->ShowOKButton([this] { MustConfirmButton(); })
        ->ShowCancelButton();
}

// Repeats the checks, since the state can change while the notice is open and the method can also
// be called directly.
void AuthorityTab::MustConfirmButton() {
    const AuthoritySlot slot = slotAt(m_curSelectedSlotIdx);
    const Card* card = chosenCard();
    if (!card || !slot.isOpen()) return;
    // The exchange clears the choice and passes its old value to the popup. The record had to be
    // looked up before this, because chosenCard returns null from here on.
    popups().m_UIProductionTotalPopup->ShowPopup_Authority(std::exchange(m_LeftPanelSelectedItemData, nullptr));
    game().ItemManager()->UseDemonSoliderCard(slot, *card);
    game().QuestManager()->UpdateALLCharacterTrendence(1);
    // Comes last, so that the slots, the amounts and the cleared choice are drawn from the new
    // state.
    Refrash();
}

void AuthorityTab::OnClickDecompositionButton() {
    const AuthoritySlot slot = slotAt(m_curSelectedSlotIdx);
    if (!slot.isOpen()) return refuse("선택 된 권능 슬롯이 없습니다.");
    if (!slot.card()) return refuse("선택된 슬롯에 부여된 권능이 없습니다.");
    // Looked up before asking, because the notice shows the piece that the player would get.
    // Without one, no question is asked.
    const ItemDataBase* piece = game().ItemManager()->piecesOf(slot).itemDataBase;
    if (!piece) return;
    // The slot is captured by value, so OK acts on the slot that was asked about even if another
    // one has been selected since. The tab is redrawn even when no pieces come back.
    auto breakUp = [this, slot] {
        const DropItemData pieces = game().ItemManager()->DecompositionDemonSoldierCard(slot);
        if (pieces.itemDataBase) popups().m_UIDisplayReceivedItemPopup->SetupDropItem("", {pieces});
        Refrash();
    };
    popups()
        .m_UINoticePopup->ShowItemPopup({piece}, "notice_decomposition_demon_soldier_card", "name_authority_terminate")
        ->ShowOKButton(breakUp)
        ->ShowCancelButton();
}

// --- another camp or battle style ---

void applyJobChange() {
    // Touches the battle and the town but no widget, so the caller has to redraw its own display.
    InGameManager& battle = *game().InGameManager();
    battle.SkillManager->ResetEquippedActivePlayerSkill();
    battle.FeverManager->SetupBlessingYou(true);
    battle.CharacterManager->hero()->Setup_NoneChangeState();
    game().TownManager()->SetupTownCharactersSpine();
}

void AuthorityTab::OnClickChangeButton() {
    UIArmedAndBlessYouSelectPopup& choice = *popups().m_UIArmedAndBlessYouSelectPopup;
    playSelectSound();
    isCamp() ? choice.ShowBlessYouPopup(false) : choice.ShowArmedPopup(false);
    choice.OnClickSelect.add([this] {
        // The job change is applied before the redraw.
        applyJobChange();
        Refrash();
    });
}

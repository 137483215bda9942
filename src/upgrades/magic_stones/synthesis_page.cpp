/*
 * Turns groups of spare magic stones into new ones, either from the player's own choice or in an
 * automatic run through several ratings. Choosing changes a list of stone ids and a rating filter,
 * and each change redraws tabs, cards and circle from them. Both ways of synthesizing are routines
 * that lock the page with ShowDisplayPanel, send each group through synthesize and AddDisplay, and
 * end in SetupPanel, which clears the choice and unlocks the page. While the lock is on, touches
 * on stones, tabs and the two start buttons are ignored.
 */
#include "upgrades/magic_stones/synthesis_page.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/button.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "engine/widgets/toggle.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/control_look.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_anchored_position_ctrl.h"
#include "ui/widgets/ui_item_card.h"
#include "upgrades/magic_stones/rating_tabs.h"
#include "upgrades/magic_stones/synthesis_circle.h"
#include "upgrades/magic_stones/ui_magic_stone_card.h"
#include "upgrades/magic_stones/ui_magic_stone_synthesize_popup.h"

using namespace engine;
using enum ERATING_TYPE;

COMPONENT(SynthesisPage);

static constexpr float m_fAutoSynthesizeTime = 0.3f, m_fDisplayTimeLength = 1, m_fCardMoveTimeLength = 1,
                       m_MoveTimeLength = 1.5f;
static constexpr size_t m_iDisplayMaxCount = 50;

static ItemManager& items() { return *game().ItemManager(); }

// Null once the player no longer owns the stone.
static const UserDetailMagicStoneData* stoneOf(int subId) {
    return game().UserManager()->m_UserItemData.magicstoneItemList.find(&UserDetailMagicStoneData::subid, subId);
}

// Ids without a record are skipped, so the result can be shorter than the input.
static std::vector<UserDetailMagicStoneData> copiesOf(const std::vector<int>& stones) {
    std::vector<UserDetailMagicStoneData> copies;
    for (int subId : stones)
        if (const auto* stone = stoneOf(subId)) copies.push_back(*stone);
    return copies;
}

void SynthesisPage::parts(Binder& b) {
    b("CirclePanel/Circle", circle_);
    b("CirclePanel/SynthesizeButton", synthesizeButton_);
    b("CirclePanel/AutoSynthesizeButton", autoButton_);
    b("CirclePanel/AutoStopButton", stopButton_);
    b("SpareStones", listPanel_);
    b.each("SpareStones/Tabs", tabs_);
    b("SpareStones/Panel/Stones/Content", cards_);
    b("SpareStones/Panel/EmptyPanel", empty_);
    b("DisplayPanel", display_);
    b("DisplayPanel/Results/Content", results_);
    b("DisplayPanel/Remaining", remaining_);
    b.each("MovingCards", m_MovingCards);
}

void SynthesisPage::onCreated() {
    synthesizeButton_->clicked.add(this, [this] { OnClickSynthesizeBtn(); });
    autoButton_->clicked.add(this, [this] { OnClickAutoSynthesizeBtn(); });
    stopButton_->clicked.add(this, [this] { OnClickAutoStop(); });
    for (size_t i = 0; i < tabs_.size(); i++)
        tabs_[i]->changed.add(this, [this, i](bool on) { on ? OnClickRatingBtn(int(i)) : void(); });
}

// Besides opening the page, this is the last step of byHand and autoRun, so it must undo
// everything that ShowDisplayPanel changed.
void SynthesisPage::SetupPanel() {
    setBusy(false);
    m_CurSynthesizeMagicStones.clear();
    display_->hide();
    stopButton_->node().hide();
    for (auto& card : m_MovingCards) card->node().hide();
    for (Button* button : {synthesizeButton_.get(), autoButton_.get()}) button->node().show();
    SetupSynthesizePanelItemSlots();
    slideList(true);
}

void SynthesisPage::setBusy(bool busy) {
    m_bIngSynthesizeDisplay = busy;
    // Unlocking also ends an automatic run, while locking leaves the flag as it was.
    m_bIsAutoSynthesize &= busy;
    busyChanged(busy);
}

void SynthesisPage::slideList(bool in) {
    // A request for the side where the list already is does nothing; otherwise the slide would
    // start again from the far end.
    if (std::exchange(m_bShownPanel, in) == in) return;
    const Vec2 shown = listPanel_->DefaultAnchoredPosition();
    // The list moves by its own width and 40 more: 540 for a width of 500.
    const Vec2 hidden = shown + Vec2{listPanel_->node().size().x + 40, 0};
    listPanel_->stopSlide();
    listPanel_->DoAnchoredPos(in ? hidden : shown, in ? shown : hidden, m_MoveTimeLength);
}

// --- choosing ---

void SynthesisPage::SetupSynthesizePanelItemSlots() {
    // Set silently, so that redrawing does not come back here through OnClickRatingBtn.
    for (size_t i = 0; i < tabs_.size(); i++) tabs_[i]->setSilently(m_eRatingTypes[i] == filter_);
    labelRatingTabs(*tabs_.front()->node().parent(),
                    [](auto rating) { return items().spareMagicStones(rating).size(); });
    auto stones = copiesOf(items().spareMagicStones(filter_));
    // Higher enum values come first, and stones of equal rating keep the order in which they were
    // listed.
    std::ranges::stable_sort(stones, std::greater{}, &UserDetailMagicStoneData::ratingType);
    const auto& chosen = m_CurSynthesizeMagicStones;
    fill<UIMagicStoneItemSlot>(*cards_, stones, [&](auto& slot, const UserDetailMagicStoneData& stone) {
        const auto place = std::ranges::find(chosen, stone.subid);
        slot.SetUp(&stone);
        // Chosen stones are numbered from 1 in the order of choice. For the others the number is
        // meaningless, as the flag is false.
        slot.SetActiveEquipped(place != chosen.end(), int(place - chosen.begin()) + 1);
        // The id is captured by value because the copies in this list end with the function, long
        // before a touch.
        slot.touched = [this, subId = stone.subid] { OnClickMagicStoneSlot(subId); };
        slot.cancelled = [this, subId = stone.subid] { OnClickMagicStoneSlotCancelButton(subId); };
    });
    empty_->show(stones.empty());
    circle_->show(copiesOf(chosen));
    showState(synthesizeButton_->node(), possibleIf(chosen.size() == synthesize_count));
}

void SynthesisPage::OnClickMagicStoneSlot(int stone) {
    auto& chosen = m_CurSynthesizeMagicStones;
    if (m_bIngSynthesizeDisplay || !stoneOf(stone) || chosen.size() >= synthesize_count ||
        std::ranges::count(chosen, stone))
        return;
    // The first stone fixes the filter to its rating, so the list then offers only stones that can
    // join it. byHand relies on this when it passes the filter as the rating of the whole group.
    filter_ = stoneOf(stone)->ratingType;
    chosen.push_back(stone);
    playSelectSound();
    SetupSynthesizePanelItemSlots();
}

void SynthesisPage::OnClickMagicStoneSlotCancelButton(int stone) {
    if (m_bIngSynthesizeDisplay) return;
    std::erase(m_CurSynthesizeMagicStones, stone);
    SetupSynthesizePanelItemSlots();
}

void SynthesisPage::OnClickRatingBtn(int tab) {
    if (m_bIngSynthesizeDisplay) return;
    // With stones already chosen the filter stays, and the redraw puts the touched tab back.
    if (m_CurSynthesizeMagicStones.empty()) filter_ = m_eRatingTypes[tab];
    SetupSynthesizePanelItemSlots();
}

// --- synthesizing ---

void SynthesisPage::OnClickSynthesizeBtn() {
    if (m_bIngSynthesizeDisplay) return;
    if (m_CurSynthesizeMagicStones.size() != synthesize_count)
        return refuse("합성할 매직스톤이 충분하게 선택 되지 않았습니다.");
    run(byHand());
}

void SynthesisPage::OnClickAutoSynthesizeBtn() {
    if (m_bIngSynthesizeDisplay) return;
    std::vector<ERATING_TYPE> offered;
    // A rating with too few spare stones keeps its place in the list but is offered as RT_NONE.
    for (ERATING_TYPE rating : {RT_D, RT_C, RT_B, RT_A})
        offered.push_back(items().spareMagicStones(rating).size() >= synthesize_count ? rating : RT_NONE);
    auto& choice = *game().SubPopupPanel()->m_UIMagicStoneSynthesizePopup;
    choice.ShowPopup(offered);
    choice.OnSelectRate = [this](const std::vector<ERATING_TYPE>& ratings) {
        // The answer may come after the page was left, hence isActive(). At least one entry must
        // be a real rating: with three RT_NONE of four the run starts, with four of four or an
        // empty list it does not.
        if (isActive() && std::ranges::count(ratings, RT_NONE) < std::ssize(ratings))
            run(autoRun(items().GetAutoSynthesizeTargetMagicStones(ratings)));
    };
}

void SynthesisPage::OnClickAutoStop() {
    stopButton_->node().hide();
    // The loop in autoRun sees this only after its current pause, so a group already made is still
    // displayed.
    m_bIsAutoSynthesize = false;
}

void SynthesisPage::ShowDisplayPanel(bool automatic) {
    setBusy(true);
    m_bIsAutoSynthesize = automatic;
    m_DisplayQueue.clear();
    // The fade of an earlier run is stopped before the opacity is restored, or it would go on
    // dimming the first card.
    topFade_.stop();
    results_->children().front()->opacity = 1;
    for (Node* card : results_->children()) card->hide();
    display_->show();
    remaining_->show(automatic);
    stopButton_->node().show(automatic);
    for (Button* button : {synthesizeButton_.get(), autoButton_.get()}) button->node().show(!automatic);
    slideList(false);
}

Routine SynthesisPage::byHand() {
    ShowDisplayPanel(false);
    // The filter is the group's rating here, and the chosen ids stay untouched until SetupPanel
    // clears them.
    synthesize(m_CurSynthesizeMagicStones, filter_);
    co_await seconds(m_fDisplayTimeLength);
    SetupPanel();
}

/// Only stones that were spare at its start are used, the lower ratings first.
Routine SynthesisPage::autoRun(std::vector<std::vector<int>> lists) {
    // The lists are taken by value because the routine goes on after its caller has returned. They
    // are indexed by the rating's enum value.
    ShowDisplayPanel(true);
    float time = 0;
    for (size_t rating = 0; rating < lists.size(); rating++)
        while (m_bIsAutoSynthesize && lists[rating].size() >= synthesize_count) {
            // Groups are cut from the front and a rest too small for a group stays: with groups of
            // three, eight stones make two groups and leave two.
            const auto groupEnd = lists[rating].begin() + synthesize_count;
            synthesize(std::vector<int>(lists[rating].begin(), groupEnd), ERATING_TYPE(rating));
            lists[rating].erase(lists[rating].begin(), groupEnd);
            SetupDisplayRatingTab(lists);
            co_await seconds(m_fAutoSynthesizeTime);
            time += m_fAutoSynthesizeTime;
        }
    OnClickAutoStop();
    // Fills up the last started second: four groups take 1.2 seconds, so 0.8 more are waited. With
    // no group at all the full second passes.
    co_await seconds(m_fDisplayTimeLength - std::fmod(time, m_fDisplayTimeLength));
    SetupPanel();
}

void SynthesisPage::synthesize(const std::vector<int>& stones, ERATING_TYPE rating) {
    // The circle is drawn first, because copiesOf finds only stones that are still owned.
    circle_->show(copiesOf(stones));
    for (const MagicStoneData* made : items().SynthesizeMagicStone(stones, rating, synthesize_count)) AddDisplay(*made);
}

void SynthesisPage::AddDisplay(const MagicStoneData& stone) {
    // The new stone's record must already be in the player's list, since it is read here without a
    // test.
    const UserDetailMagicStoneData& record = *stoneOf(stone.m_iRefUserDataIndex);
    m_DisplayQueue.push_back(record);
    const bool overflows = m_DisplayQueue.size() > m_iDisplayMaxCount;
    // The fifty-first result pushes out the oldest, so the queue never holds more than fifty.
    if (overflows) m_DisplayQueue.erase(m_DisplayQueue.begin());
    UIMagicStoneInforamtionCard* newest = nullptr;
    fill<UIMagicStoneInforamtionCard>(*results_, m_DisplayQueue, [&](auto& card, const UserDetailMagicStoneData& made) {
        card.SetUp(made);
        newest = &card;
    });
    // The queue holds at least the stone just added, and the last card filled is the newest.
    newest->highlight();
    results_->above<Scroll>()->show(newest->node());
    if (overflows) fadeTopCard();
    circle_->flash();
    game().SoundManager()->PlayEffectSound("UI_Result_Clear", false);
    fly(stone, newest->node().first<UIItemCard>()->node());
}

void SynthesisPage::fadeTopCard() {
    Node& top = *results_->children().front();
    // Each overflow starts the fade afresh, and the old one is stopped so that two do not write
    // the same opacity.
    topFade_.stop();
    topFade_ = Timeline().ramp(m_fDisplayTimeLength, [&top](float t) { top.opacity = 1 - t; }).play(*this);
}

/// A run makes stones faster than a card flies, so several cards take turns.
void SynthesisPage::fly(const MagicStoneData& stone, Node& goal) {
    // The counter goes on across runs and the remainder picks the card: with four cards, flight
    // number 5 counted from 0 takes card 1.
    UIItemCard& card = *m_MovingCards[flights_++ % m_MovingCards.size()];
    Node& flying = card.node();
    flying.hide();
    flying.show();
    card.Setup(&stone, *stoneOf(stone.m_iRefUserDataIndex));
    card.SetActiveItemCardButton(false);
    // Both ends are read again at each step, so the card still lands on its goal if the list
    // scrolls meanwhile.
    auto move = [this, &flying, &goal](float t) {
        flying.setWorldPosition(mix(circle_->node().worldPosition(), goal.worldPosition(), t));
    };
    Timeline().ramp(m_fCardMoveTimeLength, move).call([&flying] { flying.hide(); }).play(card);
}

void SynthesisPage::SetupDisplayRatingTab(const std::vector<std::vector<int>>& lists) {
    fill<Text>(*remaining_->find("Counts"), m_eRatingTypes, [&](Text& text, ERATING_TYPE rating) {
        size_t count = 0;
        // RT_NONE adds up all lists, the others take just the one at their own index: with 4 and 5
        // stones left in two ratings, the labels show 9, 4 and 5.
        for (size_t i = 0; i < lists.size(); i++)
            count += rating == RT_NONE || rating == ERATING_TYPE(i) ? lists[i].size() : 0;
        text.setText(ratingTabLabel(rating, count));
    });
}

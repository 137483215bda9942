#include "upgrades/magic_stones/synthesis_page.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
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
#include "ui/widgets/ui_item_card.h"
#include "upgrades/magic_stones/synthesis_circle.h"
#include "upgrades/magic_stones/ui_magic_stone_card.h"
#include "upgrades/magic_stones/ui_magic_stone_synthesize_popup.h"

using namespace engine;
using enum ERATING_TYPE;

COMPONENT(SynthesisPage);

static constexpr ERATING_TYPE ratingOfTab[] = {RT_NONE, RT_S, RT_A, RT_B, RT_C, RT_D};
static constexpr float m_fAutoSynthesizeTime = 0.3f, m_fDisplayTimeLength = 1, m_MoveTimeLength = 1.5f;
static constexpr size_t m_iDisplayMaxCount = 50;

static ItemManager& items() { return *game().ItemManager(); }

static const UserDetailMagicStoneData* stoneOf(int subId) {
    return game().UserManager()->m_UserItemData.magicstoneItemList.find(&UserDetailMagicStoneData::subid, subId);
}

static std::vector<UserDetailMagicStoneData> copiesOf(const std::vector<int>& stones) {
    std::vector<UserDetailMagicStoneData> copies;
    for (int subId : stones)
        if (const auto* stone = stoneOf(subId)) copies.push_back(*stone);
    return copies;
}

static std::string labelOf(ERATING_TYPE rating, size_t count) {
    return (rating == RT_NONE ? nameOf("name_all") : DataManager::GetRatingTypeName(rating)) + " " +
           std::to_string(count);
}

void SynthesisPage::parts(Binder& b) {
    b("CirclePanel/Circle", circle_);
    b("CirclePanel/SynthesizeButton", synthesizeButton_);
    b("CirclePanel/AutoSynthesizeButton", autoButton_);
    b("CirclePanel/AutoStopButton", stopButton_);
    b("SpareStones", listPanel_);
    b.each("SpareStones/Tabs", tabs_);
    b("SpareStones/Panel/Stones/Content", cards_);
    b("SpareStones/Panel/EmptyText", empty_);
    b("DisplayPanel", display_);
    b("DisplayPanel/Results/Content", results_);
    b("DisplayPanel/Remaining", remaining_);
    b("DisplayPanel/Arrival", arrival_);
    b("MovingCard", m_MovingCard);
}

void SynthesisPage::onCreated() {
    listHome_ = listPanel_->position();
    synthesizeButton_->clicked.add(this, [this] { OnClickSynthesizeBtn(); });
    autoButton_->clicked.add(this, [this] { OnClickAutoSynthesizeBtn(); });
    stopButton_->clicked.add(this, [this] { OnClickAutoStop(); });
    for (size_t i = 0; i < tabs_.size(); i++)
        tabs_[i]->changed.add(this, [this, i](bool on) { on ? OnClickRatingBtn(int(i)) : void(); });
}

void SynthesisPage::SetupPanel() {
    setBusy(false);
    m_CurSynthesizeMagicStones.clear();
    for (Node* piece : {display_.get(), &stopButton_->node(), &m_MovingCard->node()}) piece->hide();
    for (Button* button : {synthesizeButton_.get(), autoButton_.get()}) button->node().show();
    showList();
    slideList(true);
}

void SynthesisPage::setBusy(bool busy) {
    m_bIngSynthesizeDisplay = busy;
    m_bIsAutoSynthesize &= busy;
    busyChanged(busy);
}

void SynthesisPage::slideList(bool in) {
    // It hides far beyond the edge, so that it has uncovered a result long before the result's second is over.
    const float way = 4 * listPanel_->size().x, edge = listHome_.x + listPanel_->size().x + 40;
    const Vec2 from = {std::min(listPanel_->position().x, edge), listHome_.y}, to = listHome_ + Vec2{in ? 0 : way, 0};
    slide_.stop();
    // At the speed of a whole slide, so that a short way takes a short time.
    const float time = m_MoveTimeLength * (to - from).length() / way;
    if (time > 0)
        slide_ = Timeline().ramp(time, [=, this](float t) { listPanel_->setPosition(mix(from, to, t)); }).play(*this);
}

// --- choosing ---

void SynthesisPage::showList() {
    for (size_t i = 0; i < tabs_.size(); i++) {
        tabs_[i]->setSilently(ratingOfTab[i] == filter_);
        for (const char* look : {"On", "Off"})
            tabs_[i]->node().find(look)->get<Text>()->setText(
                labelOf(ratingOfTab[i], items().spareMagicStones(ratingOfTab[i]).size()));
    }
    auto stones = copiesOf(items().spareMagicStones(filter_));
    std::ranges::stable_sort(stones, std::greater{}, &UserDetailMagicStoneData::ratingType);
    const auto& chosen = m_CurSynthesizeMagicStones;
    fill(*cards_, stones, [&](Node& slot, const UserDetailMagicStoneData& stone) {
        const auto place = size_t(std::ranges::find(chosen, stone.subid) - chosen.begin());
        slot.first<UIItemCard>()->Setup(game().DataManager()->GetItemData(stone.id), stone);
        slot.find("Chosen")->show(place < chosen.size());
        slot.find("Chosen/Number")->get<Text>()->setText(std::to_string(place + 1));
        for (auto [path, action] : {std::pair{"Touch", &SynthesisPage::OnClickMagicStoneSlot},
                                    {"Chosen/CancelButton", &SynthesisPage::OnClickMagicStoneSlotCancelButton}}) {
            auto& clicked = slot.find(path)->get<Button>()->clicked;
            clicked.clear();
            clicked.add(this, [this, action = action, subId = stone.subid] { (this->*action)(subId); });
        }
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
    filter_ = stoneOf(stone)->ratingType;
    chosen.push_back(stone);
    playSelectSound();
    showList();
}

void SynthesisPage::OnClickMagicStoneSlotCancelButton(int stone) {
    if (m_bIngSynthesizeDisplay) return;
    std::erase(m_CurSynthesizeMagicStones, stone);
    showList();
}

void SynthesisPage::OnClickRatingBtn(int tab) {
    if (m_bIngSynthesizeDisplay) return;
    if (m_CurSynthesizeMagicStones.empty()) filter_ = ratingOfTab[tab];
    showList();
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
    for (ERATING_TYPE rating : {RT_D, RT_C, RT_B, RT_A})
        offered.push_back(items().spareMagicStones(rating).size() >= synthesize_count ? rating : RT_NONE);
    auto& choice = *game().SubPopupPanel()->m_UIMagicStoneSynthesizePopup;
    choice.ShowPopup(offered);
    choice.OnSelectRate = [this](const std::vector<ERATING_TYPE>& ratings) {
        if (isActive() && std::ranges::count(ratings, RT_NONE) < std::ssize(ratings))
            run(autoRun(items().GetAutoSynthesizeTargetMagicStones(ratings)));
    };
}

void SynthesisPage::OnClickAutoStop() {
    stopButton_->node().hide();
    m_bIsAutoSynthesize = false;
}

void SynthesisPage::beginDisplay(bool automatic) {
    setBusy(true);
    m_bIsAutoSynthesize = automatic;
    m_DisplayQueue.clear();
    for (Node* card : results_->children()) card->hide();
    display_->show();
    remaining_->show(automatic);
    stopButton_->node().show(automatic);
    for (Button* button : {synthesizeButton_.get(), autoButton_.get()}) button->node().show(!automatic);
    slideList(false);
}

Routine SynthesisPage::byHand() {
    beginDisplay(false);
    synthesize(m_CurSynthesizeMagicStones, filter_);
    co_await seconds(m_fDisplayTimeLength);
    SetupPanel();
}

/// Only stones that were spare at its start are used, the lower ratings first.
Routine SynthesisPage::autoRun(std::vector<std::vector<int>> lists) {
    beginDisplay(true);
    float time = 0;
    for (size_t rating = 0; rating < lists.size(); rating++)
        while (m_bIsAutoSynthesize && lists[rating].size() >= synthesize_count) {
            const auto groupEnd = lists[rating].begin() + synthesize_count;
            synthesize(std::vector<int>(lists[rating].begin(), groupEnd), ERATING_TYPE(rating));
            lists[rating].erase(lists[rating].begin(), groupEnd);
            showRemaining(lists);
            co_await seconds(m_fAutoSynthesizeTime);
            time += m_fAutoSynthesizeTime;
        }
    OnClickAutoStop();
    co_await seconds(m_fDisplayTimeLength - std::fmod(time, m_fDisplayTimeLength));
    SetupPanel();
}

void SynthesisPage::synthesize(const std::vector<int>& stones, ERATING_TYPE rating) {
    circle_->show(copiesOf(stones));
    for (const MagicStoneData* made : items().SynthesizeMagicStone(stones, rating, synthesize_count)) AddDisplay(*made);
}

void SynthesisPage::AddDisplay(const MagicStoneData& stone) {
    const UserDetailMagicStoneData& record = *stoneOf(stone.m_iRefUserDataIndex);
    m_DisplayQueue.push_back(record);
    const bool overflows = m_DisplayQueue.size() > m_iDisplayMaxCount;
    if (overflows) m_DisplayQueue.erase(m_DisplayQueue.begin());
    Node* newest = nullptr;
    fill<UIMagicStoneCard>(*results_, m_DisplayQueue,
                           [&](UIMagicStoneCard& card, const UserDetailMagicStoneData& made) {
                               card.SetUp(made);
                               card.SetActiveSelected(&made == &m_DisplayQueue.back());
                               newest = &card.node();
                           });
    results_->above<Scroll>()->show(*newest);
    circle_->flash();
    game().SoundManager()->PlayEffectSound("UI_Result_Clear", false);

    Node& flying = m_MovingCard->node();
    flying.show();
    m_MovingCard->Setup(&stone, record);
    flight_.stop();
    flight_ = Timeline()
                  .ramp(m_bIsAutoSynthesize ? m_fAutoSynthesizeTime : m_fDisplayTimeLength,
                        [this, &flying, overflows](float t) {
                            results_->children().front()->opacity = overflows ? 1 - t : 1;
                            flying.setWorldPosition(mix(circle_->node().worldPosition(), arrival_->worldPosition(), t));
                        })
                  .call([&flying] { flying.hide(); })
                  .play(*this);
}

void SynthesisPage::showRemaining(const std::vector<std::vector<int>>& lists) {
    fill<Text>(*remaining_->find("Counts"), ratingOfTab, [&](Text& text, ERATING_TYPE rating) {
        size_t count = 0;
        for (size_t i = 0; i < lists.size(); i++)
            count += rating == RT_NONE || rating == ERATING_TYPE(i) ? lists[i].size() : 0;
        text.setText(labelOf(rating, count));
    });
}

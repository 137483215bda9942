/*
 * Shows daily quests and achievements as cards with a gauge and a button to receive the reward.
 * Each kind of card turns its data and saved record into words and a gauge value for the shared
 * show method. A click on the button goes through the shared handler to the card's own receive,
 * which asks the quest manager for the items. The panels fill their lists when enabled and refresh
 * on the manager's change events while active. Until one particular main quest is cleared, a
 * notice is shown and most kinds of card are dimmed.
 */
#include "quests/popup/quest_reward_card.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/scroll.h"
#include "engine/widgets/text.h"
#include "quests/deed.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/fill.h"
#include "ui/widgets/ui_item_card.h"

using namespace engine;

COMPONENT(UIDailyQuestCard);
COMPONENT(UIAchievementsCard);
COMPONENT(DailyQuestPanel);
COMPONENT(AchievementsPanel);

static QuestManager& quests() { return *game().QuestManager(); }
static UserQuestData& saved() { return game().UserManager()->m_UserQuestData; }

// One cleared main quest opens both lists, so the state is asked for each time and not stored.
static bool isCounting() { return quests().CheckClearedMainQuest(QuestManager::unlock_achivements_quest_key); }
constexpr float notCountingYet = 0.45f;  // opacity

// --- the shared card ---

void QuestRewardCard::parts(Binder& b) {
    b("Name/Text", m_nameText);
    b("Explain/Text", m_explainText);
    b("RewardItem/UIItemCard", m_RewardItemCard);
    b("Gauge/Front", m_PrograssImage);
    b("Gauge/GaugeText", m_PrograssText);
    b("Gauge/Start", startText_);
    b("ViewPanel/ViewButton", m_ViewButton);
    b("ViewPanel/ViewButton/Icon", m_ViewImage);
    b("Status/StatusText", m_StateText);
    b("Status/ReceiveButton", m_ReceiveButton);
    b("Status/ReceiveButton/Face/Words/Text", m_ReceiveButtonText);
}

void QuestRewardCard::onCreated() {
    m_ReceiveButton->clicked.add(this, [this] { OnClickReceiveButton(); });
}

// The button's visibility, set by show, is the only mark of a waiting reward, so the answer holds
// only after Setup.
bool QuestRewardCard::canReceive() const { return m_ReceiveButton->node().isShown(); }

void QuestRewardCard::OnClickReceiveButton() {
    playSelectSound();
    const std::vector<DropItemData> rewards = receive();
    // An empty list means that nothing was received, and no popup opens.
    if (!rewards.empty()) game().SubPopupPanel()->m_UIDisplayReceivedItemPopup->SetupDropItem("", rewards);
}

void QuestRewardCard::show(const QuestDataBase& quest, const Words& words, bool hasReward) {
    m_nameText->setText(words.name);
    m_explainText->setText(words.explanation);
    m_PrograssText->setText(words.progress);
    startText_->setText(words.start);
    // The count may pass the goal or lie below the start of the step; the gauge stays between 0
    // and 1.
    m_PrograssImage->amount = float(std::clamp(words.done, 0.0, 1.0));
    m_StateText->setText(words.state);
    m_StateText->node().show(!hasReward);
    m_ReceiveButton->node().show(hasReward);
    const std::vector<DropItemData> rewards = QuestManager::rewardsOf(quest);
    // The card has room for one item, so only the first reward appears. Without rewards the item
    // card keeps its former content.
    if (!rewards.empty()) m_RewardItemCard->Setup(rewards.front());
}

static std::string explained(const QuestDataBase& quest, const std::string& goal) {
    return filledIn(explanationOf(quest.textcode_explain), {goal});
}

// --- daily quests ---

void UIDailyQuestCard::onCreated() {
    // The shared part connects the receive button, so an override has to call it.
    QuestRewardCard::onCreated();
    m_ViewButton->clicked.add(this, [this] { OnClickViewButton(); });
}

void UIDailyQuestCard::OnClickViewButton() { quests().SwitchFocusDailyQuest(*m_DailyQuestData); }

void UIDailyQuestCard::Setup(const DailyQuestData& quest) {
    // Only the address is kept, for the view button and receive. The row must outlive the card,
    // and Setup must run before either is used.
    m_DailyQuestData = &quest;
    node().opacity = isCounting() ? 1 : notCountingYet;
    const auto* mine = saved().GetUserDetailDailyQuestData(quest.id);
    // Without a saved record the count is 0 and the goal comes from the quest data.
    const int now = mine ? mine->curQuestCount : 0, goal = mine ? mine->maxQuestCount : quest.cleared_max_count;
    const bool isCleared = mine && mine->bCleared;
    m_ViewImage->colour = mine && mine->bShowingQuest ? Colour() : Colour{0.3f, 0.36f, 0.6f};
    // A count of 3 with goal 5 fills 0.6 of the gauge; a goal of 0 is raised to 1 to avoid
    // dividing by zero. The record is dereferenced for the reward only after isCleared has shown
    // that it exists.
    show(quest,
         {nameOf(quest.textcode_name), explained(quest, std::to_string(goal)),
          "(" + std::to_string(now) + "/" + std::to_string(goal) + ")",
          isCounting() ? ownText(isCleared ? "완료" : "진행중") : "", double(now) / std::max(goal, 1)},
         isCleared && !mine->bReceivedReward);
}

std::vector<DropItemData> UIDailyQuestCard::receive() {
    return quests().ReceiveDailyQuestRewardItem(*m_DailyQuestData);
}

// --- achievements ---

void UIAchievementsCard::onCreated() {
    QuestRewardCard::onCreated();
    m_ViewButton->node().hide();
    m_ReceiveButtonText->setAlign(Align::Center);
}

void UIAchievementsCard::Setup(const AchievementData& achievement) {
    m_AchievementData = &achievement;
    // Achievements of a level kind keep full opacity even before the main quest that opens the
    // lists is cleared.
    node().opacity = isCounting() || isLevelKind(achievement.quest_conditions_type) ? 1 : notCountingYet;
    const auto* known = saved().GetUserDetailAchievementsData(achievement.id);
    // Without a saved record the default values of a new one are shown.
    const UserDetailAchievementsData mine = known ? *known : UserDetailAchievementsData();
    const double now = mine.curAccumulateCount, goal = mine.maxAccumulateCount;
    // The goal of the previous step, from which the gauge of this step starts.
    const double before = QuestManager::GetAchievementsMaxAccumulate(achievement, mine.step - 1);
    // With max_level 10, step 11 means that all steps are done: the card shows "MAX" and a full
    // gauge.
    const bool isLast = mine.step > achievement.max_level;
    const auto number = [&](double value) {
        const bool isGold = achievement.quest_conditions_type == EQUEST_CONDITIONS_TYPE::QCT_GAIN_GOLD;
        return isGold ? UtilsClass::DoubleToString(value) : std::to_string(int64_t(value));
    };
    m_ReceiveButtonText->setText(ownText("Lv.{0}\n보상받기", {std::to_string(mine.received_step)}));
    // The gauge covers this step alone: from 100 to 300, a count of 150 gives 50/200, or 0.25. The
    // button shows as long as fewer steps are received than reached, so several steps can wait at
    // once.
    show(achievement,
         {ownText("[업적] Lv.{0} {1}", {isLast ? "MAX" : std::to_string(mine.step), nameOf(achievement.textcode_name)}),
          explained(achievement, number(goal)), isLast ? "MAX" : "(" + number(now) + "/" + number(goal) + ")", "",
          isLast ? 1 : (now - before) / std::max(goal - before, 1.0), isLast || before <= 0 ? "" : number(before)},
         mine.received_step < mine.step);
}

std::vector<DropItemData> UIAchievementsCard::receive() {
    return quests().ReceiveAchievementRewardItem(*m_AchievementData);
}

// --- the lists ---

void QuestRewardPanel::parts(Binder& b) {
    b("List/Content", cards_);
    b("Notice", notice_);
}

void QuestRewardPanel::onEnabled() {
    const MainQuestData* opener = quests().GetMainQuestData(QuestManager::unlock_achivements_quest_key);
    // The notice disappears once that quest is cleared; if the quest isn't in the data, there is
    // nothing to name and it stays hidden.
    notice_->node().show(opener && !isCounting());
    if (opener)
        notice_->setText(
            ownText("name_counts_from", {nameOf(opener->textcode_name), std::to_string(opener->target_stage)}));
    // Has to come before the search below, because canReceive reads the buttons that Setup shows
    // or hides.
    Setup();
    // The reward that lit the tab's dot may be far down the list.
    const auto& cards = cards_->children();
    const auto waiting =
        std::ranges::find_if(cards, [](Node* card) { return card->get<QuestRewardCard>()->canReceive(); });
    // Only the first waiting card is brought into view; without one the list stays where it is.
    if (waiting != cards.end()) cards_->parent()->need<Scroll>().show(**waiting);
}

void DailyQuestPanel::onCreated() {
    // An inactive panel can miss the event, because onEnabled sets it up again.
    quests().OnChangedDailyQuest.add(this, [this](auto*) { isActive() ? Setup() : void(); });
}
void DailyQuestPanel::Setup() {
    fill<UIDailyQuestCard>(*cards_, quests().GetDailyQuestDataList(),
                           [](auto& card, auto& quest) { card.Setup(quest); });
}

void AchievementsPanel::onCreated() {
    quests().OnChangedAchievement.add(this, [this](const AchievementData& changed) {
        // The position follows from the address, so the event must pass an element of the list
        // itself and not a copy. The third achievement gives 2, and only that card is refreshed.
        const auto place = size_t(&changed - quests().GetAchievementDataList().data());
        if (isActive() && place < cards_->children().size())
            cards_->children()[place]->get<UIAchievementsCard>()->Refrash();
    });
}
void AchievementsPanel::Setup() {
    // The cards must keep the order of the data, as the change handler finds a card by its row
    // number.
    fill<UIAchievementsCard>(*cards_, quests().GetAchievementDataList(),
                             [](auto& card, auto& row) { card.Setup(row); });
}

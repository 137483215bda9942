/*
 * Fills the tracker's cards for the main quest and the daily quest in focus. Each SetupCard turns
 * its quest into a step, texts and a share done, and hands them to the common show, which updates
 * the widgets and flashes the card when the quest or its step has changed. Without a quest the
 * card hides itself. A click on the content leads on to the card's place, or to a refusal during a
 * boss, dungeon, raid or occupation fight.
 */
#include "quests/ui_quest_notice_card.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "quests/main_quest_task.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/numbers.h"
#include "ui/widgets/ui_fade_in_out.h"

using namespace engine;

COMPONENT(UIQuestNoticeCard);
COMPONENT(UIDailyQuestNoticeCard);

void QuestNoticeCard::parts(Binder& b) {
    b("Content", m_ContentButton);
    b("HideShowButton", m_HideShowButton);
    b("HideShowButton/Image", m_HideShowButtonImage);
    b("Content/QuestInfo/NameText", m_NameText);
    b("Content/QuestInfo/GuideText", m_ExplainText);
    b("Content/QuestInfo/Progress", gauge_);
    b("Content/QuestInfo/Progress/Gauge/Fill", fill_);
    b("Content/QuestInfo/Progress/Text", countText_);
    b("Content/Reward/Image", rewardImage_);
    b("Content/Reward/Text", rewardText_);
    b("Content/FadeInOutPanel", m_FadeInOut);
}

void QuestNoticeCard::onCreated() {
    m_ContentButton->clicked.add(this, [this] { OnClickContentButton(); });
    m_HideShowButton->clicked.add(this, [this] { OnClickShowHideButton(); });
    m_FadeInOut->OnEndFadeInOut = [this] { HideFadeInOut(); };
}

// The fade plays only on a visible card; otherwise its panel is hidden at once.
void QuestNoticeCard::ShowFadeInOut() { node().isVisible() ? m_FadeInOut->ShowFadeInOut() : HideFadeInOut(); }
void QuestNoticeCard::HideFadeInOut() { m_FadeInOut->node().hide(); }

void QuestNoticeCard::show(const QuestDataBase& quest, int step, const Words& words) {
    // Worked out before id_ and the step are overwritten. A zero id_ means that no quest was shown
    // yet, so the first one does not flash. After quest 7 at step 0, step 1 flashes, but a new
    // count within step 0 does not.
    const bool isNew = id_ && (quest.id != id_ || step != m_iCurrentStep);
    id_ = quest.id;
    m_iCurrentStep = step;
    node().show();
    m_NameText->setText(words.name);
    m_ExplainText->setText(words.task);
    // An empty count hides the whole gauge, not just its text.
    gauge_->show(!words.count.empty());
    countText_->setText(words.count);
    fill_->amount = words.done;
    const std::vector<DropItemData> rewards = QuestManager::rewardsOf(quest);
    rewardImage_->node().parent()->show(!rewards.empty());
    // Only the first reward is shown, and the check keeps rewards[0] from being read in an empty
    // list.
    if (!rewards.empty()) {
        rewardImage_->setSprite(iconOf(rewards[0].itemDataBase->icon_name));
        rewardText_->setText(numberText(rewards[0].count, Measure::Amount));
    }
    // Each refresh unfolds the card, even if the player had folded it.
    setFolded(false);
    if (isNew) ShowFadeInOut();
}

void QuestNoticeCard::OnClickContentButton() {
    playSelectSound();
    switch (game().m_GameType) {
        case EGAME_TYPE::GT_INGAME:
        case EGAME_TYPE::GT_TOWN:
            // During the automatic boss challenge the notice opens in place of the quest's own
            // destination.
            goTo(game().InGameManager()->IsOnAutoBossChallange() ? "UIAutoChallangeNoticePopup" : place());
            return;
        case EGAME_TYPE::GT_INGAME_BOSS:
        case EGAME_TYPE::GT_INGAME_OCCUPIED:
        case EGAME_TYPE::GT_INGAME_DUNGEON:
        case EGAME_TYPE::GT_INGAME_RAID: return refuse("보스 몬스터와 전투중에는 퀘스트 창을 열 수 없습니다.");
        default: return;
    }
}

void QuestNoticeCard::setFolded(bool folded) {
    m_bShowContent = !folded;
    // Folding squeezes the width to 0 and leaves the node shown; the arrow turns by 180 degrees to
    // match.
    m_ContentButton->node().setScale({folded ? 0.f : 1.f, 1});
    m_HideShowButtonImage->setRotation(folded ? 180 : 0);
}

void UIQuestNoticeCard::SetupCard(const MainQuestData* quest) {
    if (!quest) return node().hide();
    const std::vector<MainQuestTask> tasks = tasksOf(*quest);
    const size_t now = currentTask(tasks);
    const MainQuestTask& task = tasks[now];
    // A goal of 0 gives 0 instead of a division by zero. The casts keep the fraction, so 3 of 4 is
    // 0.75, and more than the goal stops at 1.
    const float done = task.goal ? std::min(1.f, float(task.now) / float(task.goal)) : 0;
    show(*quest, int(now), {nameOf(quest->textcode_name), task.name, task.count(), done});
}

void UIDailyQuestNoticeCard::SetupCard(const DailyQuestData* quest) {
    const auto* mine = quest ? game().UserManager()->m_UserQuestData.GetUserDetailDailyQuestData(quest->id) : nullptr;
    // Covers both a null quest and a quest without a saved record.
    if (!mine) return node().hide();
    const int now = mine->curQuestCount, goal = mine->maxQuestCount;
    const std::string task = explanationOf(quest->textcode_explain);
    const std::string done = now >= goal ? ownText(" (완료)") : "";
    // The step is always 0 here, so a daily card flashes only when another quest takes its place.
    // A count of 7 with a goal of 5 reads "7/5", while the bar stops at 1.
    show(*quest, 0,
         {nameOf(quest->textcode_name), filledIn(task, {std::to_string(goal)}) + done,
          std::to_string(now) + "/" + std::to_string(goal), std::min(1.f, float(now) / float(goal))});
}

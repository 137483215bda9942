/*
 * Keeps the tracker's two cards up to date and slides them in and out. Quest events refresh one
 * card each, while a change of language refreshes both. The hide and show buttons each start a
 * slide, and CompleteMoveContent settles both buttons when it ends.
 */
#include "quests/ui_quest_notice.h"

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/text.h"
#include "quests/quest_manager.h"
#include "ui/widgets/ui_anchored_position_ctrl.h"

using namespace engine;

COMPONENT(UIQuestNotice);

constexpr float m_fDuration = 0.25f;

void UIQuestNotice::parts(Binder& b) {
    b("Content", m_ContentTR);
    b("Content/HideButton", m_HideButton);
    b("Content/ShowButton", m_ShowButton);
    b("Content/Cards/UIQuestNoticeCard", m_UIQuestNoticeCard);
    b("Content/Cards/UIDailyQuestNoticeCard", m_UIDailyQuestNoticeCard);
}

void UIQuestNotice::onCreated() {
    m_HideButton->clicked.add(this, [this] { HideContent(); });
    m_ShowButton->clicked.add(this, [this] { ShowContent(); });
    QuestManager& quests = *game().QuestManager();
    quests.OnChangedMainQuest.add(this, [this](auto* quest) { SetupMainQuestCard(quest); });
    // Ignores the quest in the event and asks the manager for the one in focus.
    quests.OnChangedDailyQuest.add(this, [this](auto*) { SetupDailyQuestCard(); });
    Text::languageChanged().add(this, [this] { Setup(); });
    // Sets the first state without a slide: content in place, only the hide button shown.
    CompleteMoveContent(false);
}

void UIQuestNotice::Setup() {
    SetupMainQuestCard(game().QuestManager()->CurrentMainQuestData());
    SetupDailyQuestCard();
}

void UIQuestNotice::SetupDailyQuestCard() {
    m_UIDailyQuestNoticeCard->SetupCard(game().QuestManager()->GetCurrentFocusDailyQuest());
}

void UIQuestNotice::HideContent() {
    // Disabled during the slide, so that a second click cannot start it again.
    m_HideButton->setUsable(false);
    m_ContentTR->DoAnchoredPosRight(m_fDuration, [this] { CompleteMoveContent(true); });
}

void UIQuestNotice::ShowContent() {
    m_ShowButton->setUsable(false);
    m_ContentTR->DoAnchoredPosLeft(m_fDuration, [this] { CompleteMoveContent(false); });
}

void UIQuestNotice::CompleteMoveContent(bool isAside) {
    // Both are enabled, whichever slide has just ended, and then only the button for the opposite
    // move is shown.
    m_HideButton->setUsable(true);
    m_ShowButton->setUsable(true);
    m_HideButton->node().show(!isAside);
    m_ShowButton->node().show(isAside);
}

#pragma once
#include "quests/ui_quest_notice_card.h"

namespace engine {
class Button;
}
class UIAnchoredPositionCtrl;

/// The HUD's quest tracker: the main quest and the daily quest in focus. It can be slid away.
class UIQuestNotice : public engine::Component {
  public:
    void Setup();
    void SetupMainQuestCard(const MainQuestData* quest) { m_UIQuestNoticeCard->SetupCard(quest); }
    /// Shows the daily quest in focus.
    void SetupDailyQuestCard();
    void HideContent();
    void ShowContent();

    void onCreated() override;
    void onEnabled() override { Setup(); }
    void parts(engine::Binder& b) override;

  private:
    void CompleteMoveContent(bool isAside);
    engine::Part<UIAnchoredPositionCtrl> m_ContentTR;
    engine::Part<UIQuestNoticeCard> m_UIQuestNoticeCard;
    engine::Part<UIDailyQuestNoticeCard> m_UIDailyQuestNoticeCard;
    engine::Part<engine::Button> m_HideButton, m_ShowButton;
};

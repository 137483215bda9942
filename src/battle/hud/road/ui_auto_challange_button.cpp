/*
 * Keeps the toggle in step with the battle's auto-challenge state. A click only asks the
 * InGameManager for the opposite state. The panels are drawn from the manager's answer in Setup,
 * which runs on its change event and on enabling, so no copy of the state is kept here that could
 * drift.
 */
#include "battle/hud/road/ui_auto_challange_button.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "quests/quest_manager.h"
#include "ui/shared/ui_alert_message_popup.h"

using namespace engine;

COMPONENT(UIAutoChallangeButton);

void UIAutoChallangeButton::parts(Binder& b) {
    b("Contents/ActivePanel", m_ActivePanel);
    b("Contents/InActivePanel", m_InActivePanel);
    b("Contents/UIRedDot", m_RedDotPanel);
}

void UIAutoChallangeButton::onCreated() {
    game().InGameManager()->OnChangedBossChallange.add(this, [this] { Setup(); });
    node().get<Button>()->clicked.add(this, [this] { OnClickButton(); });
}

void UIAutoChallangeButton::OnClickButton() {
    InGameManager& battle = *game().InGameManager();
    // The quest condition matters only for switching on; switching off is possible at any time.
    if (!battle.IsOnAutoBossChallange() && !game().QuestManager()->CheckCanBossChallenge())
        return refuse("보스 도전을 하려면 퀘스트 조건을 달성해야 합니다.");
    playSelectSound();
    battle.SetActiveAutoBossChallange(!battle.IsOnAutoBossChallange(), true);
}

void UIAutoChallangeButton::Setup() {
    const bool active = game().InGameManager()->IsOnAutoBossChallange();
    m_ActivePanel->show(active);
    m_RedDotPanel->show(active);
    m_InActivePanel->show(!active);
}

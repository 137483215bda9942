/*
 * Keeps the boss challenge button in step with the battle: `Setup` redraws its whole look from the
 * current state, and `OnClickButton` opens the challenge popup or explains a refusal. Both go by
 * `bossWaits`, so look and answer agree. `Setup` remembers nothing between calls, so finished main
 * quests, changes of the boss challenge and enabling can all simply run it again.
 */
#include "battle/stage_map/ui_stage_button.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/resources_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/widgets/button_behaviours.h"

using namespace engine;

COMPONENT(UIStageButton);

void UIStageButton::parts(Binder& b) {
    ContentLock::parts(b);
    b("", m_ContentButton);
    b("Content/Boss/Image", m_BossImage);
    b("FireSpine", m_FireEffectTR);
    b("AlertPanel", m_ButtonAlertCtrl);
}

void UIStageButton::onCreated() {
    ContentLock::onCreated();
    OnComplateMainQuest.add(this, [this] { Setup(); });
    // A refused click quiets the alert too.
    m_ContentButton->clicked.add(this, [this] {
        OnClickButton();
        m_ButtonAlertCtrl->ReleaseAlert();
    });
}

void UIStageButton::onStarted() {
    game().InGameManager()->OnChangedBossChallange.add(this, [this] { Setup(); });
    Setup();
}

// A missing battle manager counts as no boss waiting. That also lets `OnClickButton` use the
// manager unchecked once this test has passed.
static bool bossWaits() { return game().InGameManager() && game().InGameManager()->ReachBossChallange(); }

void UIStageButton::Setup() {
    ContentLock::Setup();
    m_FireEffectTR->show(bossWaits());
    m_ButtonAlertCtrl->SetCanAlert(UnLockContent() && bossWaits());
    const MonsterData* boss = game().DataManager()->GetMonsterDataToStage(game().UserManager()->m_UserMapData.stage);
    // Without a boss row for the stage, or an icon for the boss, the previous face stays.
    if (const Sprite* face = boss ? iconOf(boss->icon_name) : nullptr) m_BossImage->setSprite(face);
    // Tinted and not faded: the stage's bar runs on behind the button.
    m_BossImage->colour = node().get<Image>()->colour = bossWaits() ? Colour() : Colour{0.42f, 0.46f, 0.62f};
    node().find("Content/Boss/Text")->opacity = bossWaits() ? 1 : 0.6f;
}

void UIStageButton::OnClickButton() {
    // Tested first, so in town the player reads this reason even while a boss waits.
    if (game().m_GameType == EGAME_TYPE::GT_TOWN)
        return refuse(explanationOf("explain_cannot_battle_in_the_town_notice"));
    if (!bossWaits()) {
        playCancelSound();
        return refuse("조건을 달성해야 합니다.");
    }
    // By itself the fight begins without a touch.
    if (!game().InGameManager()->IsOnAutoBossChallange()) goTo("UIBossChallengePopup");
}

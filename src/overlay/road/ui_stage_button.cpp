/*
 * Drives the button that leads to the boss. Setup reads the battle and the saved stage to set
 * lock, flame, picture and alert, on enabling and when the boss challenge changes. A click is
 * refused with a message, opens the challenge popup, or does nothing more where the challenge is
 * automatic.
 */
#include "overlay/road/ui_stage_button.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "core/texts.h"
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
    b("Content/Boss/Image", m_BossImage)("FireSpine", m_FireEffectTR)("AlertPanel", m_ButtonAlertCtrl);
}

void UIStageButton::onCreated() {
    UIButtonWithContent::onCreated();
    game().InGameManager()->OnChangedBossChallange.add(this, [this] { Setup(); });
    node().get<Button>()->clicked.add(this, [this] {
        OnClickButton();
        // Released after any click, also one that OnClickButton refused.
        m_ButtonAlertCtrl->ReleaseAlert();
    });
}

void UIStageButton::Setup() {
    ContentLock::Setup();
    const bool open = game().InGameManager()->ReachBossChallange();
    m_FireEffectTR->show(open);
    const int stage = game().UserManager()->m_UserMapData.stage;
    // A stage without monster data keeps the picture set before; the tint below still follows the
    // challenge state.
    if (const MonsterData* boss = game().DataManager()->GetMonsterDataToStage(stage))
        m_BossImage->setSprite(game().ResourcesManager()->GetSprite(E_RESOURCE_TYPE::E_Icon, boss->icon_name));
    m_BossImage->colour = open ? Colour{} : Colour::hex("8088A8");
    m_ButtonAlertCtrl->SetCanAlert(UnLockContent() && open);
}

void UIStageButton::OnClickButton() {
    const InGameManager& battle = *game().InGameManager();
    // The town is tested first, so there its message appears even when the boss is not yet within
    // reach.
    if (game().m_GameType == EGAME_TYPE::GT_TOWN) return refuse(localizedText(ELOCALIZE_TEXT_YPE::LTY_EXPLAIN, "explain_cannot_battle_in_the_town_notice"));
    if (!battle.ReachBossChallange()) return refuse("조건을 달성해야 합니다.");
    // Where he is challenged automatically, the road does it.
    if (!battle.IsOnAutoBossChallange()) goTo("UIBossChallengePopup");
}

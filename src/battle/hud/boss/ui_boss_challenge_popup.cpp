/*
 * Wraps the boss panel in a popup: Setup opens it for the player's current stage, and the panel's
 * own closing closes the popup. Touching outside and the close button share one handler.
 */
#include "battle/hud/boss/ui_boss_challenge_popup.h"

#include "battle/hud/boss/monster_info_panel.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(UIBossChallengePopup);

void UIBossChallengePopup::parts(Binder& b) {
    b("TouchPanel", m_TouchPanel);
    b("MonsterInfoPanel", m_MonsterInfoPanel);
    b("MonsterInfoPanel/CloseButton", close_);
}

void UIBossChallengePopup::Init() {
    m_TouchPanel->clicked.add(this, [this] { OnClickCloseButton(); });
    close_->clicked.add(this, [this] { OnClickCloseButton(); });
}

void UIBossChallengePopup::Setup() {
    m_MonsterInfoPanel->ShowPanel(game().UserManager()->m_UserMapData.stage);
    // Set again on each opening, so that a started fight takes the popup away too.
    m_MonsterInfoPanel->m_OnClose = [this] { ClosePopup(); };
}

void UIBossChallengePopup::SetupSkillInfo() { m_MonsterInfoPanel->SetupSkillInfo(); }
void UIBossChallengePopup::OnClickBattleButton() { m_MonsterInfoPanel->OnClickBattleButton(); }

void UIBossChallengePopup::OnClickCloseButton() {
    // Backing out by hand ends both automatic modes; a close that comes from the panel leaves them
    // as they are.
    game().m_bIsAutoBossChallenge = game().m_bIsContinuousBossBattle = false;
    playCancelSound();
    ClosePopup();
}

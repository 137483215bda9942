/*
 * Turns a tap into an attack by the hero and, when fever is unlocked and not already running, into
 * a spark that flies to the gauge. It also binds the HUD parts for the road and for fights.
 */
#include "battle/hud/in_game_panel.h"

#include "battle/hud/boss/in_game_boss_popup.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/road/ui_in_game_monster_info.h"
#include "battle/in_game_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/kinds.h"

COMPONENT(InGamePanel);
COMPONENT(InGamePopup);

void InGamePopup::parts(engine::Binder& b) { b("UIInGameMonsterInfo", m_UIInGameMonsterInfo); }

void InGamePanel::parts(engine::Binder& b) {
    b("MainPopup/InGamePopup", m_inGamePopup);
    b("MainPopup/InGameBossPopup", m_inGameBossPopup);
}

void InGamePanel::Touch() {
    auto& battle = *game().InGameManager();
    Vesperin* hero = battle.CharacterManager->hero();
    if (!hero) return;
    hero->Attack();
    FeverManager* fever = battle.FeverManager;
    if (!fever->UnLockFever() || fever->IngFeverTime()) return;
    // The count rises in the callback and not at the tap. The lambda keeps a bare pointer, so the
    // fever manager must outlive the spark.
    InGameEffectCanvas::Instance()->ShowFeverFireFlyEffect(*hero, [fever] { fever->AddFeverCount(); });
}

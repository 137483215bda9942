/*
 * Makes a touch an attack by the hero, and charges the fever when that is unlocked and not already
 * running.
 */
#include "overlay/in_game_panel.h"

#include "battle/fever_manager.h"
#include "battle/in_game_character_manager.h"
#include "battle/in_game_manager.h"
#include "battle/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/kinds.h"
#include "overlay/in_game_effect_canvas.h"

COMPONENT(InGamePanel);

void InGamePanel::Touch() {
    auto& battle = *game().InGameManager();
    Vesperin* hero = battle.CharacterManager->hero();
    if (!hero) return;
    hero->Attack();
    FeverManager* fever = battle.FeverManager;
    if (!fever->UnLockFever() || fever->IngFeverTime()) return;
    // The count rises in the callback handed to the effect, not at the touch itself.
    InGameEffectCanvas::Instance()->ShowFeverFireFlyEffect(*hero, [fever] { fever->AddFeverCount(); });
}

#include "battle/hud/in_game_panel.h"

#include "battle/hud/in_game_effect_canvas.h"
#include "battle/in_game_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/kinds.h"

COMPONENT(InGamePanel);

void InGamePanel::Touch() {
    auto& battle = *game().InGameManager();
    Vesperin* hero = battle.CharacterManager->hero();
    if (!hero) return;
    hero->Attack();
    FeverManager* fever = battle.FeverManager;
    if (!fever->UnLockFever() || fever->IngFeverTime()) return;
    InGameEffectCanvas::Instance()->ShowFeverFireFlyEffect(*hero, [fever] { fever->AddFeverCount(); });
}

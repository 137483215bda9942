#include "overlay/in_game_panel.h"

#include "battle/in_game_character_manager.h"
#include "battle/in_game_manager.h"
#include "battle/vesperin.h"
#include "core/game_manager.h"
#include "engine/scene/kinds.h"

COMPONENT(InGamePanel);

void InGamePanel::Touch() {
    if (auto* hero = game().InGameManager()->CharacterManager->hero()) hero->Attack();
}

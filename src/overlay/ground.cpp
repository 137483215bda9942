/*
 * Shifts a node left by ground speed times battle step while the hero is in the Move state: 3
 * times 0.02 gives 0.06.
 */
#include "overlay/ground.h"

#include "battle/in_game_character_manager.h"
#include "battle/in_game_manager.h"
#include "battle/vesperin.h"
#include "core/game_manager.h"
#include "engine/tree/node.h"

void passWithGround(engine::Node& node) {
    InGameManager* battle = game().InGameManager();
    if (!battle || battle->CharacterManager->hero()->state != eState::Move) return;
    node.setPosition(node.position() - engine::Vec2{battle->groundSpeed() * battleTime().step(), 0});
}

/*
 * Works out positions on the field: the drift of things on the ground, and points on a unit taken
 * from its bones.
 */
#include "overlay/places.h"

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

engine::Vec2 chest(const Character& unit) {
    return mix(unit.hitPoint(Character::Body), unit.hitPoint(Character::Head), 0.5f);
}

engine::Vec2 aboveHead(const Character& unit) {
    // Everybody is two and a half heads tall, and a head sits on its bone.
    const engine::Vec2 head = unit.hitPoint(Character::Head);
    // With the foot at 0 and the head bone at 1.5, this adds 1.05 and gives 2.55.
    return head + engine::Vec2{0, (head.y - unit.hitPoint(Character::Foot).y) * 0.7f};
}

#include "battle/hud/places.h"

#include "battle/units/character.h"

engine::Vec2 chest(const Character& unit) {
    return mix(unit.hitPoint(Character::Body), unit.hitPoint(Character::Head), 0.5f);
}

engine::Vec2 aboveHead(const engine::Figure& unit) {
    // Everybody is two and a half heads tall, and a head sits on its bone.
    const engine::Vec2 head = unit.placeOf("head");
    return head + engine::Vec2{0, (head.y - unit.placeOf("root").y) * 0.7f};
}
engine::Vec2 aboveHead(const Character& unit) { return aboveHead(unit.characterSpine->figure()); }

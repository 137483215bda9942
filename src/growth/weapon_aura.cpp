/*
 * Keeps the aura figure on its holder's sword hand and dresses it for the weapon, once per late
 * frame. The weapon is the one given to showFor or else the player's visible one.
 */
#include "growth/weapon_aura.h"

#include <numbers>

#include "data/data_manager.h"
#include "engine/figure/figure.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "growth/dresser.h"

using namespace engine;

COMPONENT(WeaponAura);

void WeaponAura::onLateFrame() {
    Figure& aura = *node().get<Figure>();
    // A chosen null means no weapon at all; only an unset chosen_ falls back to visibleWeapon.
    const EquipItemData* weapon = chosen_ ? *chosen_ : visibleWeapon();
    // Skins are set only when the weapon pointer changes, not on each frame.
    if (weapon != std::exchange(shown_, weapon))
        aura.setSkins({weapon ? DataManager::GetCharacterWeaponFXSpineSkinName(weapon) : "default"});
    if (!weapon) return;

    // The node's transform that lays the aura's root on the hand.
    const Node& holder = *node().parent();
    // The last two factors cancel the offset between the aura's root and its node, so the root,
    // not the node, lands on the hand.
    const Matrix local = holder.matrix().inverse() * holder.get<Figure>()->matrixOf("handN") *
                         aura.matrixOf("root").inverse() * node().matrix();
    const Vec2 origin = local * Vec2{}, axis = local * Vec2{1, 0} - origin;
    node().setWorldPosition(holder.matrix() * origin);
    node().setRotation(std::atan2(axis.y, axis.x) * 180 / std::numbers::pi_v<float>);
    // The floor keeps the scale off zero, where a matrix has no inverse.
    node().setScale(std::max(axis.length(), 0.01f));
}

/*
 * Settles one hit in order: a miss ends it at once, then armour reduces the amount, and a critical
 * hit multiplies what is left.
 */
#include "battle/units/damage.h"

#include "engine/base/random.h"

bool rolls(double percent) { return engine::dice().unit() * 100 < percent; }

Blow resolve(Blow blow, const Status& attacker, const Status& target) {
    if (!rolls(attacker.hitRate - target.dodgeRate)) return {0, eDamageType::eMiss};
    const bool critical = rolls(attacker.criticalRate - target.criticalDamageResistant);
    // Armour beyond a hundred percent stops a blow; it does not heal.
    double stopped = 0;
    // Armour 30 against penetration 10 stops 20 percent. Penetration does nothing against magic
    // armour.
    if (blow.type == eDamageType::ePhysics) stopped = std::max(0.0, target.armorRate - attacker.penetrationRate);
    if (blow.type == eDamageType::eMagic) stopped = target.magicArmorRate;
    blow.amount *= std::max(0.0, 1 - stopped * 0.01);
    if (critical) {
        blow.type = eDamageType::eCritical;
        // Critical damage 150 against a reduction of 50 leaves 100 extra percent, which doubles
        // the blow.
        blow.amount *= (std::max(0.0, attacker.criticalDamage - target.criticalDamageReduction) + 100) * 0.01;
    }
    return blow;
}

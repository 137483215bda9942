/*
 * Feeds a blow of 100 and the rates of both fighters into resolve, and compares the amount and
 * type that come out. Every row of the table gets a fresh attacker and target, so no case leans on
 * another.
 */
#include "battle/units/damage.h"

#include <gtest/gtest.h>

TEST(Damage, ResolvesMissArmourAndCriticalHits) {
    struct Case {
        const char* what;
        eDamageType type;
        double hit, dodge, armour, penetration, magicArmour, critical, criticalDamage, reduction;
        double amount;
        eDamageType as;
    };
    using enum eDamageType;
    // Armour 40 less penetration 10 takes 30 percent, which leaves 70. In the critical row armour
    // halves 100 to 50, and the bonus of 80 - 30 = 50 percent lifts that to 75. Hit less dodge is
    // 0 in the first row and 100 in the others, which keeps luck out.
    const Case cases[] = {
        {"dodged", ePhysics, 50, 50, 0, 0, 0, 0, 0, 0, 0, eMiss},
        {"armour", ePhysics, 100, 0, 40, 10, 90, 0, 0, 0, 70, ePhysics},
        {"penetration beyond the armour adds nothing", ePhysics, 100, 0, 10, 50, 0, 0, 0, 0, 100, ePhysics},
        {"armour beyond a hundred does not heal", ePhysics, 100, 0, 170, 0, 0, 0, 0, 0, 0, ePhysics},
        {"magic has its own armour", eMagic, 100, 0, 90, 0, 25, 0, 0, 0, 75, eMagic},
        {"critical, after armour", ePhysics, 100, 0, 50, 0, 0, 100, 80, 30, 75, eCritical},
        {"a critical blow is never weaker", eMagic, 100, 0, 0, 0, 0, 100, 20, 90, 100, eCritical},
    };
    for (const Case& c : cases) {
        Status attacker, target;
        attacker.hitRate = float(c.hit);
        attacker.penetrationRate = float(c.penetration);
        attacker.criticalRate = float(c.critical);
        attacker.criticalDamage = float(c.criticalDamage);
        target.dodgeRate = float(c.dodge);
        target.armorRate = float(c.armour);
        target.magicArmorRate = float(c.magicArmour);
        target.criticalDamageReduction = float(c.reduction);
        const Blow blow = resolve({100, c.type}, attacker, target);
        EXPECT_NEAR(blow.amount, c.amount, 1e-4) << c.what;
        EXPECT_EQ(blow.type, c.as) << c.what;
    }
}

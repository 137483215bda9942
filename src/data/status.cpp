/*
 * Reads and changes a unit's stats by type, and adds two sets of stats together. The getter and
 * the setters share one table of member pointers, indexed by the enum value of the stat, so a type
 * outside the table reads as 0 and changes nothing. The sum bypasses that table and treats the
 * whole struct as an array of doubles.
 */
#include "data/status.h"

#include <array>
#include <bit>

namespace {

/// Where a stat stands, and where its bonuses go.
struct Place {
    double Status::*value;
    double Status::*percent;
    double Status::*amount;
};

using S = Status;
// Row i serves the type whose value is i, so the order must follow ESTATUS_TYPE. Where a stat has
// no flat bonus field, `amount` can name the stat itself: a flat 10 on agility raises agility at
// once, while a percent 10 goes to additional_agility.
constexpr std::array<Place, size_t(ESTATUS_TYPE::ST_NONE)> places = {{
    {&S::strength, &S::additional_strength, &S::additional_numerical_strength},
    {&S::stamina, &S::additional_stamina, &S::additional_numerical_stamina},
    {&S::godsGrace, &S::additional_godsGrace, &S::godsGrace},
    {&S::intelligence, &S::additional_intelligence, &S::intelligence},
    {&S::agility, &S::additional_agility, &S::agility},
    {&S::magicEngine, &S::additional_magicEngine, &S::magicEngine},
    {&S::ancientSummoning, &S::additional_ancientSummoning, &S::ancientSummoning},
    {&S::damage, &S::additional_damage, &S::damage},
    {&S::healthPoint, &S::additional_healthPoint, &S::healthPoint},
    {&S::attackSpeed, &S::additional_attackSpeed, &S::additional_attackSpeed},
    {&S::healthRegen, &S::healthRegen, &S::healthRegen},
    {&S::criticalRate, &S::criticalRate, &S::criticalRate},
    {&S::criticalDamageResistant, &S::criticalDamageResistant, &S::criticalDamageResistant},
    {&S::criticalDamage, &S::criticalDamage, &S::criticalDamage},
    {&S::criticalDamageReduction, &S::criticalDamageReduction, &S::criticalDamageReduction},
    {&S::penetrationRate, &S::penetrationRate, &S::penetrationRate},
    {&S::armorRate, &S::armorRate, &S::armorRate},
    {&S::hitRate, &S::hitRate, &S::hitRate},
    {&S::dodgeRate, &S::dodgeRate, &S::dodgeRate},
    {&S::moveSpeed, &S::additional_moveSpeed, &S::additional_moveSpeed},
}};

// A negative type turns into a huge size_t, so this one comparison rejects it as well as ST_NONE.
const Place* place(ESTATUS_TYPE type) { return size_t(type) < places.size() ? &places[size_t(type)] : nullptr; }

}  // namespace

double Status::GetStatusValueByStatusType(ESTATUS_TYPE type) const {
    const Place* at = place(type);
    return at ? this->*at->value : 0;
}

void Status::SetStatusValueByStatusType(ESTATUS_TYPE type, double value) {
    if (const Place* at = place(type)) this->*at->value = value;
}

void Status::SetAdditionalStatusValueByStatusType(ESTATUS_TYPE type, double value, ENUMBER_TYPE kind) {
    if (const Place* at = place(type)) this->*(kind == ENUMBER_TYPE::NT_PERCENT ? at->percent : at->amount) += value;
}

Status Status::operator+(const Status& other) const {
    using Fields = std::array<double, sizeof(Status) / sizeof(double)>;
    // Works only while the members of Status are all doubles: a member of another type would be
    // summed as raw bits or break the size match.
    Fields sum = std::bit_cast<Fields>(*this);
    const Fields more = std::bit_cast<Fields>(other);
    for (size_t i = 0; i < sum.size(); i++) sum[i] += more[i];
    Status result = std::bit_cast<Status>(sum);
    result.additional_numerical_strength = result.additional_numerical_stamina = result.additional_moveSpeed = 0;
    return result;
}

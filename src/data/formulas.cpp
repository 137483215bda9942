// Stats, combat power, gold and the fairy's potential.
#include <limits>

#include "core/utils.h"
#include "data/data_manager.h"

namespace {

// Infinity from an overflowing product becomes the largest finite double; a NaN passes through,
// because the comparison inside std::min is then false.
double bounded(double value) { return std::min(value, std::numeric_limits<double>::max()); }

/// Growth of a main stat from level 1 to this level.
double growth(int level, float weight) { return std::pow(level - 1, double(weight)) * 0.8; }

// Damage, health and the main stats are left to the caller, since each kind of character derives
// them differently.
void copySecondaryStats(const CharacterData& row, Status& status) {
    status.attackSpeed = row.attack_speed;
    status.healthRegen = row.health_regeneration;
    status.criticalRate = row.critical_rate;
    status.criticalDamageResistant = row.critical_damage_resistant;
    status.criticalDamage = row.critical_damage;
    status.criticalDamageReduction = row.critical_damage_reduction;
    status.penetrationRate = row.penetration_rate;
    status.armorRate = row.armor_rate;
    status.hitRate = row.hit_rate;
    status.dodgeRate = row.dodge_rate;
    status.moveSpeed = row.move_speed;
}

// Called only once a level band is found, so that a reused status drops the main stats of the
// character it described before.
void clearMainStats(Status& status) {
    status.strength = status.stamina = status.godsGrace = 0;
    status.intelligence = status.agility = status.magicEngine = status.ancientSummoning = 0;
}

// A larger attackSpeed lowers the result: damage 100 gives 50 at speed 1 and 25 at speed 2. Zero
// or less gives 0 instead of dividing.
double attackPower(double damage, double attackSpeed) { return attackSpeed > 0 ? damage / attackSpeed * 0.5 : 0; }
double healthPower(double healthPoint) { return healthPoint / 7.5; }

}  // namespace

// --- stats ---

Status& CalculateData::GetCharacterLevelPerStatus(Status& status, int characterID, int level) const {
    // Reads one conversion column for a stat type; without a row for that type the fallback passed
    // by the caller applies.
    auto rate = [&](ESTATUS_TYPE type, float StatusDetailData::*column, double otherwise) {
        auto* row = first(data_.serializableStatusDetailData.datas, &StatusDetailData::status_type, type);
        return row ? double(row->*column) : otherwise;
    };
    // A null row fails each cast below, so the status comes back unchanged.
    const CharacterData* row = data_.GetCharacterData(characterID);
    if (auto* hero = dynamic_cast<const PlayerData*>(row)) {
        auto* band = data_.GetPlayerLevelData(level);
        // Leaving before clearMainStats keeps the old status whole when the level has no band.
        if (!band) return status;
        clearMainStats(status);
        // A base of 10 at level 11 with weight 1 gives 10 + 10 * 0.8 = 18; at level 1 a positive
        // weight adds nothing.
        status.strength = hero->strength + growth(level, band->status_weight);
        status.stamina = hero->stamina + growth(level, band->status_weight);
        // Strength and stamina must be set first. At the fallback rates, strength 18 gives 18
        // damage and stamina 18 gives 540 health.
        status.damage = status.strength * rate(ESTATUS_TYPE::ST_STRENGTH, &StatusDetailData::convert_damage_rate, 1);
        status.healthPoint =
            status.stamina * rate(ESTATUS_TYPE::ST_STAMINA, &StatusDetailData::convert_health_point_rate, 30);
        copySecondaryStats(*row, status);
    } else if (auto* fairy = dynamic_cast<const FairyData*>(row)) {
        auto* band = data_.GetFairyLevelData(level);
        if (!band) return status;
        clearMainStats(status);
        status.godsGrace = fairy->gods_grace + growth(level, band->status_weight);
        status.damage = status.godsGrace * rate(ESTATUS_TYPE::ST_GODS_GRACE, &StatusDetailData::convert_damage_rate, 5);
        status.healthPoint = 0;
        copySecondaryStats(*row, status);
    } else if (auto* member = dynamic_cast<const PartyData*>(row)) {
        auto* band = data_.GetPartyLevelData(row->id, level);
        if (!band) return status;
        clearMainStats(status);
        const ESTATUS_TYPE main = member->status_type;
        const double value = member->default_status_value + growth(level, band->status_weight);
        if (main >= ESTATUS_TYPE::ST_INTELLIGENCE && main <= ESTATUS_TYPE::ST_ANCIENT_SUMMONING)
            status.SetStatusValueByStatusType(main, value);
        // Damage is computed from the stat read back out of the status, so the value has to be
        // stored before this step.
        if (main <= ESTATUS_TYPE::ST_ANCIENT_SUMMONING && main != ESTATUS_TYPE::ST_STAMINA)
            status.damage =
                status.GetStatusValueByStatusType(main) * rate(main, &StatusDetailData::convert_damage_rate, 1);
        status.healthPoint = 0;
        copySecondaryStats(*row, status);
    }
    return status;
}

// Applies no level growth: damage and health are the row's own, and the main stats keep what the
// status held.
Status& CalculateData::ConvertCharacterDataToStatus(const CharacterData& row, Status& status) {
    status.damage = row.damage;
    status.healthPoint = row.health_point;
    copySecondaryStats(row, status);
    return status;
}

Status& CalculateData::GetMonsterStagePerStatus(Status& status, const CharacterData* row, int stage) const {
    if (row) {
        // Has to run before the stage's rates are set below, which replace most of what it copies.
        // Attack speed, health regeneration and move speed stay the row's.
        ConvertCharacterDataToStatus(*row, status);
        const double harder = data_.GetMonsterMultiplyCombatPower(stage);
        status.healthPoint *= harder;
        status.damage *= harder;
    }
    status.strength = status.stamina = status.godsGrace = 0;
    // Stage 250 counts as 2: critical and dodge rate 6, critical damage 10, the other capped rates
    // 2. All caps are reached at stage 1000.
    const int world = std::max(stage / 100, 0);
    status.criticalRate = status.dodgeRate = std::min(3 * world, 30);
    status.criticalDamage = std::min(5 * world, 50);
    status.criticalDamageResistant = status.criticalDamageReduction = status.armorRate = status.magicArmorRate =
        status.penetrationRate = std::min(world, 10);
    status.hitRate = 100;
    return status;
}

// --- combat power ---

double DataManager::GetMonsterMultiplyCombatPower(int stage) const {
    auto& rows = multiplyCombatPowerData.target_stage_datas;
    if (rows.empty()) return 1;
    // The table repeats with a surcharge. With a period of 100 and a last value of 5, stage 101
    // takes the first row's value plus 5, stage 201 plus 10. The clamp keeps the divisor above
    // zero and the index inside the table.
    const size_t before = size_t(std::max(stage, 1) - 1);
    const size_t period = size_t(std::clamp(rows.back().target_index, 1, int(rows.size())));
    return bounded(rows[before % period].target_value + double(before / period) * rows.back().target_value);
}

double DataManager::GetMonsterPower(const MonsterData* monster, int stage) const {
    if (!monster) return 0;
    // The same factor scales damage and health, as in GetMonsterStagePerStatus, so the shown power
    // grows in step with the stage.
    const double harder = GetMonsterMultiplyCombatPower(stage);
    return attackPower(harder * monster->damage, monster->attack_speed) + healthPower(harder * monster->health_point);
}

double DataManager::GetCharacterPower(const CharacterData* row) {
    if (!row) return 0;
    Status status;
    // The unit points at the local status, which is fine only because the other overload finishes
    // with it before returning.
    return GetCharacterPower({row->character_type, &CalculateData::ConvertCharacterDataToStatus(*row, status)});
}

double DataManager::GetCharacterPower(const PlayerState::Unit& unit) {
    if (!unit.status) return 0;
    // Health counts for the hero alone; the others contribute only their attack.
    const double health = unit.characterType == eCharacterType::CT_PLAYER ? unit.status->healthPoint : 0;
    return attackPower(unit.status->damage, unit.status->attackSpeed) + healthPower(health);
}

double DataManager::GetTotalPower() const {
    double total = 0;
    for (const PlayerState::Unit& unit : player_->units()) total += GetCharacterPower(unit);
    return total;
}

// --- gold ---

double CalculateData::GetCharacterLevelUpGold(int characterID, int level) const {
    using N = NumericalControlManager;
    // A default of 90 at level 10 with weight 2 costs 100 squared, 10000; a discount fraction of
    // 0.25 leaves 7500. A missing band costs 0, and missing modifiers mean no discount.
    auto price = [&](auto* band, NumericalCalculator N::*discount) {
        const double less = data_.modifiers_ ? (data_.modifiers_->*discount).GetCaculateMuliplyPercent() : 0;
        return band ? std::pow(band->default_gold_amount + level, double(band->gold_weight)) * (1 - less) : 0;
    };
    // Indexed by the numeric party_type, so the order must follow ePartyType.
    static constexpr NumericalCalculator N::*partyDiscounts[] = {
        &N::m_ReduceWizardLevelupCost, &N::m_ReduceWarriorLevelupCost, &N::m_ReduceShooterLevelupCost,
        &N::m_ReduceSummonerLevelupCost};
    const CharacterData* row = data_.GetCharacterData(characterID);
    if (dynamic_cast<const PlayerData*>(row))
        return price(data_.GetPlayerLevelData(level), &N::m_ReducePlayerLevelupCost);
    if (dynamic_cast<const FairyData*>(row)) return price(data_.GetFairyLevelData(level), &N::m_ReduceFairyLevelupCost);
    if (auto* companion = dynamic_cast<const PartyData*>(row); companion && companion->party_type < ePartyType::PT_NONE)
        return price(data_.GetPartyLevelData(row->id, level), partyDiscounts[int(companion->party_type)]);
    return 0;
}

int CalculateData::GetCharacterMaxLevel(int characterID) const {
    // Takes the last row, so the bands must be stored in ascending order.
    auto last = [](auto& bands) { return bands.empty() ? 1 : bands.back().max_level; };
    const CharacterData* row = data_.GetCharacterData(characterID);
    if (dynamic_cast<const PlayerData*>(row)) return last(data_.serializablePlayerLevelData.datas);
    if (dynamic_cast<const FairyData*>(row)) return last(data_.serializableFairyLevelData.datas);
    auto bands = all(data_.serializablePartyLevelData.datas, &PartyLevelData::target_id, characterID);
    return bands.empty() ? 1 : bands.back()->max_level;
}

double CalculateData::GetStagePerMonsterGold(int stage, bool checkDoubleChance) const {
    double gold = 50;
    if (stage > 1) {
        // The integer divisions raise the gold in steps. Stage 11 gives 50 * 4.3 * 1.2^2 * 1.2 =
        // 371.52.
        const int before = stage - 1;
        gold *= (1 + 0.3 * stage) * std::pow(1.2, before / 5) * std::pow(1.2, before / 10) * std::pow(2, before / 100);
        // The cast makes the square a double product; an int would overflow from stage 46341 on.
        if (stage >= 1000) gold *= double(stage) * stage;
    }
    if (!data_.modifiers_) return bounded(gold);
    gold *= (data_.modifiers_->m_GoldAmount.m_fMultiplyNumerical + 100) * 0.01;
    const double chance = data_.modifiers_->m_GoldDoubleChance.m_fMultiplyNumerical;
    // The roll happens only when asked for, so passing false gives a repeatable amount. Doubling
    // comes before the bound, which catches its overflow too.
    return bounded(checkDoubleChance && UtilsClass::GetRandomResult(float(chance)) ? gold * 2 : gold);
}

// --- the fairy ---

double CalculateData::GetFairyPotentialPower(int researchPoint) const {
    // The result is a percentage: 100 points give 15 + 1 = 16 before the bonus, and no points
    // still give 1.
    const double bonus = data_.modifiers_ ? data_.modifiers_->m_FairyPotentialPower.m_fMultiplyNumerical : 0;
    return researchPoint * 0.15 + 1 + bonus;
}
double CalculateData::GetCurFairyPotentialPower() const {
    return GetFairyPotentialPower(data_.player_->fairyResearchPoint());
}
double CalculateData::GetFairyFeverDamage(double damage) const {
    // At 16 percent, damage 200 becomes 232.
    return GetCurFairyPotentialPower() * 0.01 * damage + damage;
}
int CalculateData::GetMaxFairySkillData(int adventurerLevel) const {
    auto* row = data_.GetAdventurerDataToLevel(adventurerLevel);
    return row ? row->fairy_skill_point : 0;
}

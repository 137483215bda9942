#pragma once
// What equipment, accessories, fairy and caravan parts have in common: thirty tiers in five grades.
#include "content.h"

constexpr int lastTier = 30;

/// The grades begin where the weapon's glow changes.
constexpr int gradeOf(int tier) { return tier < 7 ? 1 : tier < 13 ? 2 : tier < 19 ? 3 : tier < 25 ? 4 : 5; }
constexpr ERATING_TYPE ratingOf(int tier) { return ERATING_TYPE(gradeOf(tier) - 1); }

/// A slot and the word for what goes there. Its icon and look are numbered by grade.
struct Slot {
    int number;
    const char *icon, *skin;
    Text name, explain;
    double first = 0, second = 0;  ///< what the first tier gives
};

extern const std::vector<Slot> equipmentSlots, accessorySlots, fairySlots, caravanSlots;

/// A tier's stats, as a multiple of the first's. Draws give the common tiers within hours; the rare ones rise faster,
/// to keep up with the levels of the days in which they are found.
constexpr int lastCommonTier = 16;
inline double tierStrength(int tier, double rareGrowth = 1.7) {
    return std::pow(1.27, std::min(tier, lastCommonTier) - 1) * std::pow(rareGrowth, std::max(tier - lastCommonTier, 0));
}
/// Evolution experience: what a piece of a tier is worth as material, and where a tier begins.
double tierWorth(int tier);
double tierBegin(int tier);

/// Whose "..." a piece of this tier is: "Squire's".
const Text& ownerOf(int tier);

/// A row with everything the four kinds share.
template <class Row>
Row& addTier(Content& c, Serializable<Row>& table, int id, EITEM_TYPE kind, const Slot& slot, int tier) {
    const Text& owner = ownerOf(tier);
    Row& row = addItem(c, table, id, kind, ratingOf(tier), slot.icon + ("-" + std::to_string(gradeOf(tier))),
                       {owner.kor + " " + slot.name.kor, owner.eng + " " + slot.name.eng, owner.jpn + slot.name.jpn},
                       slot.explain);
    row.level = tier;
    row.max_level = lastTier;
    row.target_eveloution_exp_min = tierBegin(tier);
    row.target_eveloution_exp_max = tierBegin(tier + 1);
    row.wearable_rank = tier;
    row.required_level_up_material_count = 3;
    row.level_up_probability = 100;
    return row;
}

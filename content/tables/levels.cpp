// What a level costs and what it gives, for the hero, the fairy and the companions.
#include "content.h"

namespace {

constexpr int lastLevel = 3000, bandLength = 10;

/// The game asks (amount + level) ^ weight gold for a level. Within a band these two make the price rise by the same
/// share from level to level.
struct Price {
    double amount;
    float weight;

    Price(int level, double first, double rise) {
        const double steps = std::log(first) / std::log(rise) + level;  // the price is rise ^ steps
        double base = 2;
        for (int i = 0; i < 60; i++) base -= (base * std::log(base) - steps) / (std::log(base) + 1);
        weight = float(base * std::log(rise));
        amount = base - level;
    }
};

/// A main stat grows by 0.8 x (level - 1) ^ weight. The weight rises from band to band, so every tenth level is a leap.
float growth(int level, double share) { return float((1.16 + 0.002 * (level - 1)) * share); }

template <class Row> Row band(int level, const Price& price, double share) {
    Row row;
    row.min_level = level;
    row.max_level = level + bandLength - 1;
    row.default_gold_amount = price.amount;
    row.gold_weight = price.weight;
    row.status_weight = growth(level, share);
    return row;
}

}  // namespace

void addLevels(Content& c) {
    for (int level = 1; level <= lastLevel; level += bandLength) {
        c.tables.serializablePlayerLevelData.datas.push_back(band<PlayerLevelData>(level, {level, 28, 1.075}, 1));
        // One point of the fairy's grace is worth several of the hero's strength, so it grows a little slower.
        c.tables.serializableFairyLevelData.datas.push_back(band<FairyLevelData>(level, {level, 150, 1.08}, 0.85));
    }
    // A companion's damage grows with the square of the main stat: half the weight is as much as the hero's whole.
    const double firstPrices[] = {700, 4000, 25000, 150000};
    for (int member = 0; member < 4; member++)
        for (int level = 1; level <= lastLevel; level += bandLength) {
            auto row = band<PartyLevelData>(level, {level, firstPrices[member], 1.08}, 0.5);
            row.target_id = 140000 + member;
            c.tables.serializablePartyLevelData.datas.push_back(row);
        }
}

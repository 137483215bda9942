// What a level costs and what it gives, for the hero, the fairy and the companions.
#include "levels.h"

#include "content.h"

namespace {

constexpr int lastLevel = 4000;

/// The game asks (amount + level) ^ weight gold for a level. Within a band these two make the price rise by the same
/// share from level to level.
struct Price {
    double amount;
    float weight;

    Price(int level, double price, double rise) {
        // At the band's first level: base ^ weight = price, and weight / base is the share.
        const double steps = std::log(price) / std::log(rise);
        double base = steps;
        for (int i = 0; i < 60; i++) base -= (base * std::log(base) - steps) / (std::log(base) + 1);
        weight = float(base * std::log(rise));
        amount = base - level;
    }
};

/// What a level adds to the hero's damage.
double worth(int level) { return 0.8 * std::pow(level - 1, statWeight(level)); }

/// The weight with which a stat reaches this much at this level.
float weightFor(double stat, int level) { return float(std::log(std::max(stat, 0.8) / 0.8) / std::log(level - 1)); }

/// The others strike more slowly than the hero and wear little gear, so a level adds more to their damage.
double helperWorth(int level) { return 2.7 * worth(level); }

float heroWeight(int level) { return float(statWeight(level)); }
/// One point of the fairy's grace is five points of damage.
float fairyWeight(int level) { return weightFor(helperWorth(level) / 5, level); }
/// A companion's damage is (stat + 100) x stat / 10.
float partyWeight(int level) { return weightFor(std::sqrt(2500 + 10 * helperWorth(level)) - 50, level); }

template <class Row> void addBands(std::vector<Row>& rows, double price, float weight(int), int id = 0) {
    for (int level = 1; level <= lastLevel; level += bandLength) {
        Row& row = rows.emplace_back();
        if constexpr (requires { row.target_id; }) row.target_id = id;
        row.min_level = level;
        row.max_level = level + bandLength - 1;
        const Price cost(level, price * std::pow(priceRise, level - 1), priceRise);
        row.default_gold_amount = cost.amount;
        row.gold_weight = cost.weight;
        row.status_weight = weight(std::max(level, 6));  // the first level says nothing about growth
    }
}

}  // namespace

void addLevels(Content& c) {
    addBands(c.tables.serializablePlayerLevelData.datas, firstPrice, heroWeight);
    addBands(c.tables.serializableFairyLevelData.datas, 150, fairyWeight);
    const double prices[] = {300, 1500, 6000, 30000};
    for (int member = 0; member < 4; member++)
        addBands(c.tables.serializablePartyLevelData.datas, prices[member], partyWeight, 140000 + member);
}

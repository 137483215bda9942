#pragma once

constexpr int highestRunawayLevel = 10;

/// What the magic runaway gives at one level. All but the offline seconds are percents.
struct MagicRunawayLevelPerData {
    explicit MagicRunawayLevelPerData(int level) : Level(level) {}

    int Level;
    float IncreaseGameSpeed = 20.f * float(Level);     ///< as the store shows it
    float RealIncreaseGameSpeed = 6.f * float(Level);  ///< as it applies
    float MonsterRespawnTime = 2.f * float(Level);
    float ItemDropChance = 0.5f * float(Level);
    float ReduceFeverGaugeAmount = 5.f * float(Level);
    float OfflineTimeLength = 3600.f * float(Level);
};

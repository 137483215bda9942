#pragma once
#include "battle/fight_result.h"
#include "data/data_manager.h"
#include "data/dungeons.h"

struct MonsterData;

/// The player's progress on one monster map. It holds only the row and reads the saved game, so it is never out of
/// date.
struct MonsterMap {
    static constexpr int difficulties = 3;
    const MonsterAppearsMapData& row;

    bool Complate() const { return difficultiesWon() >= difficulties; }
    /// The player has reached its world.
    bool UnLockMap() const;
    bool canBeFought() const { return UnLockMap() && !Complate() && RefBossCharacterData(); }
    int difficultiesWon() const;

    // --- the difficulty to play; the last one once all are won ---
    int CurrentLevel() const { return std::min(difficultiesWon() + 1, difficulties); }
    int CurrentTargetMapLevel() const { return stageOf(CurrentLevel()); }
    const MonsterData* RefBossCharacterData() const;
    const KingdomCompositionStageMapData* RefKingdomCompositionStageMapData() const;
    std::string MonsterColorSkinName() const { return skins().color; }
    std::string MonsterWeaponSkinName() const { return skins().weapon; }
    std::string MonsterArmorSkinName() const { return skins().armor; }
    double CurrentMonsterPower() const { return powerOf(CurrentLevel()); }
    double NextMonsterPower() const { return powerOf(CurrentLevel() + 1); }
    /// The item is null if the table names an unknown id.
    DropItemData CurrentRewardItem() const { return rewardOf(CurrentLevel()); }
    /// One for each difficulty, in order.
    std::vector<DropItemData> RewardItemList() const { return {rewardOf(1), rewardOf(2), rewardOf(3)}; }

    /// It costs nothing. False when the fight could not begin.
    bool fight() const;

  private:
    MonsterSkins skins() const;
    DropItemData rewardOf(int difficulty) const;
    int stageOf(int difficulty) const;
    double powerOf(int difficulty) const;
    FightResult settle(bool won) const;
};

#pragma once
#include "battle/skills/bought_buffs.h"
#include "data/monsters.h"

class Enemy;

/// Puts the stat modifiers that do not come from equipment: the saved game's bonuses and a boss stage's buffs and
/// debuffs.
class BuffManager : public BoughtBuffs {
  public:
    /// To be called again after a change.
    void SetupFairyResearchBuff();
    void SetupFairySkillBuff();
    void SetAllFavorabilityVowBuff();
    void SetupDemonSoldierBuff();

    /// The boss is stronger in some things, the party weaker in others; the more towns are free, the less. How strong a
    /// stage's buff is, in percent, for a boss of that rank.
    double CalculateMonsterBuffValue(const MonsterBuffData& buff, eStageMonsterType rank) const;
    void onCreated() override;
    void onStarted() override { SetupBuffStore(); }
    void onFrame() override;

  private:
    void SetupStageBuffs(Enemy& boss);
};

BuffManager& buffs();

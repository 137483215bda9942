#pragma once
#include "battle/skills/bought_buffs.h"
#include "data/growth.h"
#include "data/monsters.h"

class Enemy;
class NumericalCalculator;

/// Puts the stat modifiers that do not come from equipment: the saved game's bonuses, a boss stage's buffs and
/// debuffs, and the buffs of flying boxes.
class BuffManager : public BoughtBuffs {
  public:
    // --- bonuses from the saved game: each recomputes its whole source ---
    void SetupFairyResearchBuff();
    void SetupAdventurerRatingBuff();
    void SetupEncyclopediaBuff();
    void SetupFairySkillBuff();
    void EquipFairySkillBuff(int) { SetupFairySkillBuff(); }
    void UnEquipFairySkillBuff(int) { SetupFairySkillBuff(); }
    void EquipBuff(int id) { EquipFairySkillBuff(id); }
    void UnEquipBuff(int id) { UnEquipFairySkillBuff(id); }
    void SetAllFavorabilityVowBuff();
    void SetFavorabilityVowBuff(const PartyTranscendanceData&) { SetAllFavorabilityVowBuff(); }
    void SetupDemonSoldierBuff();
    void EquipDemonSoldierCard() { SetupDemonSoldierBuff(); }
    void UnEquipDemonSoldierCard() { SetupDemonSoldierBuff(); }

    // --- a boss stage ---
    /// The strength of a stage's buff or debuff in percent, for a boss of that rank. It shrinks as more towns are
    /// liberated.
    double CalculateMonsterBuffValue(const MonsterBuffData& buff, eStageMonsterType rank) const;
    /// A later row for the same stat replaces the earlier one.
    void SetupStageMonsterBuff(const MonsterBuffData& buff, eStageMonsterType rank);
    void SetupStagePlayerDeBuff(const MonsterBuffData& debuff, eStageMonsterType rank);
    void ReleaseAllMonsterBuff();
    void ReleaseAllPlayerDebuff();

    // --- flying boxes ---
    void ReceiveFlyBoxItemBuff(const FlyItemBoxRewardData& reward);
    void ReleaseFlyBoxItemBuff(EFLYBOXITEM_REWARD_TYPE type);
    /// Ends the flying-box buffs whose time is over.
    void FlyBoxItemUpdate();

    void onCreated() override;
    void onStarted() override { SetupBuffStore(); }
    void onFrame() override;

  private:
    void SetupStageBuffs(Enemy& boss);
    void putStageEffect(const char* prefix, NumericalCalculator& onStat, const NumericalCalculator& reduction,
                        const MonsterBuffData& buff, eStageMonsterType rank);
};

BuffManager& buffs();

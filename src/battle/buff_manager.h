#pragma once
#include "data/monsters.h"
#include "engine/tree/component.h"

class Enemy;

/// What makes a boss stage its own: its boss is stronger in some things, the party weaker in others. The more towns the
/// player has freed, the less.
class BuffManager : public engine::Component {
  public:
    /// How strong a stage's buff is, in percent, for a boss of that rank.
    double CalculateMonsterBuffValue(const MonsterBuffData& buff, eStageMonsterType rank) const;
    void onCreated() override;

  private:
    void SetupStageBuffs(Enemy& boss);
};

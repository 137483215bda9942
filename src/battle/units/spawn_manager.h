#pragma once
#include "engine/tree/component.h"

class Character;

/// Places monsters just outside the view, and knows how far it is from there to the party.
class SpawnManager : public engine::Component {
  public:
    float m_FormationToEnermyDist = 10;

    void Setup() { SetupFormationToEnermy(); }
    /// Nine places: three columns of three rows around the hero's height.
    engine::Vec2 GetSpawnPosition(const Character& unit, int slot) const;
    /// The same for something without a width; zero for a slot that there is not.
    engine::Vec2 GetSpawnPositionByIdx(int slot) const;
    engine::Vec2 GetNightBattleSpawnPosition(const Character& unit) const;
    /// A place of the view (0 to 1) in the world; the middle of the right edge when none is given.
    engine::Vec2 GetViewportToWorldPointByInGameCamera(engine::Vec2 viewport = {1, 0.5f}) const;

  private:
    void SetupFormationToEnermy();
};

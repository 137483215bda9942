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
    /// The same for something without a width; zero for an unknown slot.
    engine::Vec2 GetSpawnPositionByIdx(int slot) const;
    engine::Vec2 GetNightBattleSpawnPosition(const Character& unit) const;
    /// Converts a viewport point (0 to 1) to the world; the default is the middle of the right edge.
    engine::Vec2 GetViewportToWorldPointByInGameCamera(engine::Vec2 viewport = {1, 0.5f}) const;

  private:
    void SetupFormationToEnermy();
};

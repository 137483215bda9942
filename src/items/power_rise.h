#pragma once

/// Remembers the combat power of one character, to show the gain after a change of gear.
class PowerRise {
  public:
    /// Nothing is shown for an id that has no unit in the battle.
    explicit PowerRise(int characterId);
    void CheckCombatAndAlertMessage() const;

  private:
    int characterId_;
    double before_;
};

/// Saves the current total power as `maxPower`.
void storeTotalPower();

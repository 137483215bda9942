#pragma once
#include <optional>

/// Remembers a combat power, to show the gain after an upgrade or a change of gear.
class PowerRise {
  public:
    /// Measures the total power of the party.
    PowerRise();
    /// Measures one character. Nothing is shown for an id that has no unit in the battle.
    explicit PowerRise(int characterId);
    /// Shows the power alert if the power has risen. Unless `fresh`, an alert that is still shown counts on.
    void CheckCombatAndAlertMessage(bool fresh = true) const;

  private:
    double power() const;

    std::optional<int> characterId_;
    double before_;
};

/// Saves the current total power as `maxPower`.
void storeTotalPower();

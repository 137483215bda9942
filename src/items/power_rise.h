#pragma once

/// Remembers the total power, to show the gain after a change.
class PowerRise {
  public:
    PowerRise();
    void tell() const;

  private:
    double before_;
};

/// Saves the current total power as `maxPower`.
void storeTotalPower();

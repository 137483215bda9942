#pragma once

/// Remembers the total power, to show the gain after a change.
class PowerRise {
  public:
    PowerRise();
    void tell() const;

  private:
    double before_;
};

#pragma once

/// Remembers how strong everybody is, to tell the player when it has become more.
class PowerRise {
  public:
    PowerRise();
    void tell() const;

  private:
    double before_;
};

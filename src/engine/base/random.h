#pragma once
#include <cstdint>

#include "engine/base/vec.h"

namespace engine {

/// A seeded random generator that gives the same sequence on every machine.
class Random {
  public:
    explicit Random(uint64_t seed = 1) { reseed(seed); }
    void reseed(uint64_t seed);

    uint32_t next();
    /// From 0 up to, but not including, 1.
    double unit() { return next() * (1.0 / 4294967296.0); }
    float between(float low, float high) { return low + float(unit()) * (high - low); }
    /// An integer from low up to, but not including, high; low if that range is empty.
    int whole(int low, int high) { return high > low ? low + int(unit() * (high - low)) : low; }
    /// A point inside the circle of radius 1.
    Vec2 insideCircle();

  private:
    uint64_t state_ = 0;
};

/// The random generator of the game's rules.
Random& dice();
/// The random generator for looks only (sparks, shakes, blinking), so that drawing never changes what happens.
Random& visualRandom();

}  // namespace engine

/*
 * Implements the seeded generator and its two shared instances, whose sequences advance
 * independently.
 */
#include "engine/base/random.h"

namespace engine {

void Random::reseed(uint64_t seed) {
    state_ = 0;
    next();
    state_ += seed;
    next();
}

uint32_t Random::next() {  // PCG-XSH-RR
    uint64_t old = state_;
    state_ = old * 6364136223846793005ull + 1442695040888963407ull;
    uint32_t mixed = uint32_t(((old >> 18) ^ old) >> 27), turn = uint32_t(old >> 59);
    // Rotates right by turn. The mask avoids a shift by 32, which is undefined, when turn is 0.
    return (mixed >> turn) | (mixed << ((32 - turn) & 31));
}

// Draws points in the surrounding square until one lies in the circle, which keeps them evenly
// spread; the number of draws varies.
Vec2 Random::insideCircle() {
    for (;;) {
        Vec2 p{between(-1, 1), between(-1, 1)};
        if (p.x * p.x + p.y * p.y <= 1) return p;
    }
}

Random& dice() {
    static Random one;
    return one;
}

Random& visualRandom() {
    static Random one(2);
    return one;
}

}  // namespace engine

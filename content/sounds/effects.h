#pragma once
#include <vector>

#include "wave.h"

/// One touch of an instrument.
struct Strike {
    const char* instrument;
    const char* note;
    float at = 0;        ///< seconds
    float loudness = 1;
    float bend = 0;      ///< semitones it glides while it sounds
    float hold = 0.1f;   ///< seconds, for what can be held
};

struct Effect {
    const char* name;
    float peak;  ///< how loud in the game: 0.05 is hardly there, 0.3 wants to be noticed
    std::vector<Strike> strikes;
    float loop = 0;  ///< seconds until it begins again; 0: it is played once
};

extern const std::vector<Effect> effects;
Wave render(const Effect& effect);

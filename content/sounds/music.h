#pragma once
#include <vector>

#include "wave.h"

/// What one player does. The text has a bar between each two '|', and begins again when it is over. The steps of a bar
/// share its time evenly: one character each, or words with spaces between them.
///
///     F5 Bb4   a note           r q      the chord's bass note, its fifth
///     .        it goes on       1 2 3..  the chord's notes, counted up from `lowest`
///     -        silence          *        the chord
///                               x o      a beat, a soft beat
struct Player {
    const char* instrument;
    float loudness;
    float side;  ///< -1 left, 1 right
    const char* text;
    const char* when = "+";  ///< for each eight bars: plays (+) or rests (-)
    const char* lowest = "C4";
};

struct Music {
    const char* name;
    float bar;           ///< seconds
    float swing;         ///< every second step comes this part of a step late
    const char* chords;  ///< one a bar, "Dm7" or "C/E"
    std::vector<Player> players;
};

extern const std::vector<Music> music;
Wave render(const Music& music);

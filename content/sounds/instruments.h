#pragma once
#include <string_view>
#include <vector>

#include "wave.h"

/// One of the sine waves an instrument is made of.
struct Overtone {
    float ratio;      ///< to the note's pitch
    float loudness;
    float fade;       ///< seconds until it has died away; 0: it holds as long as the note
};

/// Breath, paper, felt: noise around a pitch.
struct Rustle {
    float loudness = 0;
    float ratio = 1;  ///< its middle, to the note's pitch
    float width = 1;  ///< 0.3: nearly a whistle; 2: a wide hush
    float fade = 0.1f;
};

struct Instrument {
    const char* name;
    float attack, release;  ///< seconds
    float chorus;           ///< two players this many hundredths of a semitone apart; 0: one
    float vibrato;          ///< hundredths of a semitone
    float pitch;            ///< its own in Hz, when it plays no notes; otherwise 0
    std::vector<Overtone> overtones;
    Rustle rustle;
};

const Instrument& instrument(std::string_view name);

struct Note {
    double at;           ///< seconds
    float pitch;         ///< Hz
    float hold = 0.2f;   ///< seconds
    float loudness = 1;
    float side = 0;      ///< -1 left, 1 right
    float bend = 0;      ///< semitones from its beginning to its end
};

void play(Wave& wave, const Instrument& instrument, const Note& note);

/// "C4", "F#5", "Bb3" as a number of semitones (A4 is 69); throws when it is none.
int semitone(std::string_view name);
float pitchOf(float semitone);

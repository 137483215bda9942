#pragma once
#include "../body.h"

namespace art {

/// Where somebody's eyes and mouth are, and in which colours. The head's zero is the neck.
struct Features {
    Point near{8, -38}, far{42.5, -39};  ///< the eyes
    double wide = 7.4, high = 11;        ///< of the near one
    Ink iris = "#8A6BB8";
    Point mouth{27, -19};
    double smile = 6.5;
    Ink brow = "#5C2F50";
    double thick = 4.8, above = 18;  ///< brows: how heavy, how far over the eyes
    Ink blush = "#F58A6B";
    bool bearded = false;  ///< the mouth shows only when it is open
};

/// What eyes, brows and mouth do together. Stories ask for these by name.
struct Mood {
    const char* name;
    enum Eyes { open, calm, merry, wide, tired, tight, wet, starry, blank } eyes = open;
    enum Brows { even, raised, stern, worried, crooked } brows = even;
    enum Mouth { smiling, line, frown, laughing, shouting, round, wavy, teeth, pout } mouth = smiling;
    enum Extra { nothing, glow, sweat, tear, anger, sleep, shine, gloom } extra = nothing;
    double tilt = 0;      ///< of the head, in degrees; forward is positive
    bool shakes = false;  ///< with laughter, or rage
};
extern const std::vector<Mood> moods;

Drawing eyesOf(const Features& face, Mood::Eyes eyes);
Drawing browsOf(const Features& face, Mood::Brows brows);
Drawing mouthOf(const Features& face, Mood::Mouth mouth);
/// What hangs around a head in such a mood: a drop, a star, a sleepy letter.
Drawing extraOf(const Features& face, Mood::Extra extra);

}  // namespace art

/*
 * Holds the music as plain data, which render in music.cpp turns into waves. The chord row is the
 * backbone of a piece: it has one name a bar, so the number of names times the seconds of a bar is
 * the length, 24 * 1.85 = 44.4 seconds for the first piece. The players' texts are laid along that
 * row, begin again when they are shorter and are cut off where the chords end. The header is
 * needed for more than the types: its extern declaration lets other sources see the const vector,
 * which would otherwise stay private to this one.
 */
#include "music.h"

// The name of a piece becomes the name of its ogg file. Melodies need spaces between their steps,
// because an unspaced bar that starts with a capital is read as one note; patterns of single
// characters may be written tight. Chord names must use a kind that chordOf knows, or the piece
// throws. A bar that starts with "." carries on the last note: the celesta's F5 in bars 15 and 16
// of the first piece lasts 6 + 3 steps of a sixth of a bar, about 2.8 seconds. Signs such as "-++"
// count in groups of eight bars, so a piece of 24 bars uses three.
const std::vector<Music> music = {
    // The title and the town: a waltz before the curtain rises.
    {"QOV_BGM_Start", 1.85f, 0,
     "F  C/E Dm7 Bbmaj7 F/A Gm7 Csus C7   F C/E Dm7 Bbmaj7 Gm7 C7 F F   Bbmaj7 C Am7 Dm7 Gm7 A7 Dm7 C7",
     {
         {"celesta", .75f, .25f,
          "A4 . C5 . F5 .|E5 . . . C5 .|D5 . . E5 F5 .|D5 . . . . .|C5 . F5 . A5 .|G5 . . F5 D5 .|F5 . G5 . . .|E5 . . . . .|"
          "A4 . C5 . F5 .|G5 . . . E5 .|F5 . . G5 A5 .|Bb5 . . A5 F5 .|G5 . Bb5 . A5 .|G5 . . E5 C5 .|F5 . . . . .|. . . - - -|"
          "-|-|-|-|-|-|-|-"},
         {"flute", .34f, -.2f,
          "-|-|-|-|-|-|-|-|-|-|-|-|-|-|-|-|"
          "D5 . F5 . A5 .|G5 . . . E5 .|C5 . E5 . G5 .|F5 . . . . -|Bb4 . D5 . F5 .|E5 . . C#5 E5 .|F5 . . E5 D5 .|E5 . . D5 C5 ."},
         {"strings", .04f, -.4f, "*", "-++", "A3"},
         {"harp", .24f, -.3f, "-12345|-13543", "+", "F3"},
         {"bass", .50f, 0, "r.....", "+", "F2"},
         {"pad", .05f, .3f, "*", "+", "E3"},
         {"brush", .035f, .35f, "--x-o-", "-++"},
     }},

    // The road: a light step that never hurries, heard for hours.
    {"QOV_BGM_Battle_03", 2.05f, .06f,
     "Dm C Bb C Dm F Gm A   Dm C Bb C Dm F C Dm   F C Gm Dm Bb F/A Gm A7   Dm Bb F C Dm Bb C Dm",
     {
         {"flute", .30f, .15f,
          "D5 . . A4 D5 . E5 .|E5 . . C5 G4 . . -|D5 . . Bb4 D5 . F5 .|E5 . . D5 C5 . E5 .|F5 . . D5 A4 . D5 .|A5 . . G5 F5 . C5 .|Bb5 . A5 . G5 . D5 .|E5 . . . C#5 . . -|"
          "D5 . . A4 D5 . E5 .|E5 . . C5 G4 . . -|D5 . . Bb4 D5 . F5 .|E5 . . D5 C5 . E5 .|F5 . . D5 A4 . D5 .|A5 . . G5 F5 . C5 .|G5 . . E5 C5 . E5 .|D5 . . . . . . -|"
          "-|-|-|-|-|-|-|-|-|-|-|-|-|-|-|-"},
         {"strings", .20f, -.15f,
          "-|-|-|-|-|-|-|-|-|-|-|-|-|-|-|-|"
          "C5 . . . F5 . A5 .|G5 . . . . E5 C5 .|D5 . . . G5 . Bb5 .|A5 . . . . . F5 .|D5 . F5 . Bb5 . A5 .|A5 . G5 . F5 . C5 .|Bb4 . D5 . G5 . F5 .|E5 . . . C#5 . E5 .|-|-|-|-|-|-|-|-"},
         {"celesta", .60f, .3f, "F5 . . . A5 . . .|D5 . . . . . F5 .|C5 . . . A5 . . .|G5 . . . . . . .|F5 . . . A5 . D6 .|Bb5 . . . F5 . . .|E5 . . . G5 . E5 .|D5 . . . . . . .", "---+"},
         {"marimba", .45f, -.35f, "1-3-2-3-|1-3-24-3", "+", "A3"},
         {"guitar", .20f, .4f, "--*---*-", "++++", "D4"},
         {"harp", .26f, .3f, "12345432|1-3-5-3-", "-+-+", "D4"},
         {"pad", .05f, 0, "*", "-+++", "F3"},
         {"bass", .55f, 0, "r..rq...|r...q.r.", "+", "E2"},
         {"kick", .50f, 0, "x---x---|x---x-o-"},
         {"brush", .05f, .25f, "o-x-o-x-|o-x-o-xo"},
         {"block", .15f, -.5f, "---o--o-", "-+-+", "C4"},
     }},

    // A boss: low strings that push, and drums below the stage.
    {"QOV_BGM_Boss", 1.72f, 0,
     "Cm Cm Ab G Cm Fm Ab G   Fm Bb Eb Ab Fm Cm Dm7b5 G7   Cm Cm Ab G Cm Fm G7 Cm",
     {
         {"reed", .22f, .1f,
          "C5 . . Eb5 D5 . C5 .|G4 . . . . . C5 D5|Eb5 . . F5 Eb5 . C5 .|D5 . . . B4 . . -|C5 . . Eb5 D5 . C5 .|F5 . . Ab5 G5 . F5 .|Eb5 . . . C5 . Eb5 .|D5 . . . . . . -|"
          "-|-|-|-|-|-|-|-|"
          "C5 . . Eb5 D5 . C5 .|G4 . . . . . C5 D5|Eb5 . . F5 Eb5 . C5 .|D5 . . . B4 . . -|C5 . . Eb5 D5 . C5 .|F5 . . Ab5 G5 . F5 .|D5 . F5 . D5 . B4 .|C5 . . . . . . -"},
         {"strings", .20f, -.2f,
          "-|-|-|-|-|-|-|-|"
          "Ab5 . . . G5 . F5 .|F5 . . . D5 . Bb4 .|G5 . . . F5 . Eb5 .|C5 . . . Eb5 . . .|F5 . G5 . Ab5 . F5 .|Eb5 . . . G5 . C5 .|D5 . F5 . Ab5 . F5 .|G5 . . F5 D5 . B4 .|-|-|-|-|-|-|-|-"},
         {"strings", .05f, .35f, "*", "-++", "G3"},
         {"low", .34f, -.1f, "rrqrrrqr", "+", "C2"},
         {"guitar", .22f, .4f, "-1-2-3-2", "+", "C4"},
         {"bass", .38f, 0, "r...r.q.", "+", "C2"},
         {"tom", .42f, -.2f, "x--x--x-|x--x--xo"},
         {"kick", .50f, 0, "x---x---"},
         {"brush", .06f, .3f, "--x---x-|--x--ox-"},
         {"bell", .10f, .5f, "1-------|--------", "-++", "G5"},
     }},

    // People talk about what to do next: leaves room for their words.
    {"QOV_BGM_Quest", 2.7f, 0,
     "G D/F# Em7 Cmaj7 G/B Am7 Dsus D   Em Bm7 C G Am7 G/B C D",
     {
         {"celesta", .75f, .25f,
          "B4 . . . D5 . . .|A4 . . . D5 . . .|G4 . . B4 E5 . . .|E5 . D5 . C5 . . .|D5 . . . B4 . . .|C5 . . B4 A4 . . .|G4 . . . A4 . . .|F#4 . . . . . . .|"
          "-|-|-|-|-|-|-|-"},
         {"flute", .24f, -.15f,
          "-|-|-|-|-|-|-|-|"
          "E5 . . . G5 . . .|F#5 . . . D5 . . .|E5 . . D5 C5 . . .|B4 . . . . . D5 .|C5 . . . E5 . . .|D5 . . . G5 . . .|E5 . . . D5 . C5 .|A4 . . . . . . -"},
         {"harp", .26f, -.25f, "-1234321|-1324---", "+", "B3"},
         {"bass", .40f, 0, "r.......|r.....q.", "+", "E2"},
         {"pad", .08f, .2f, "*", "+", "D3"},
     }},

    // How it all began: a voice from long ago.
    {"QOV_BGM_Opening", 3.2f, 0,
     "Am F C G Am F Dm E   F G Em Am Dm Am/E E7 Am",
     {
         {"flute", .28f, .1f,
          "A4 . . . C5 . E5 .|F5 . . . E5 . C5 .|G4 . . . C5 . E5 .|D5 . . . . . . -|A4 . . . C5 . E5 .|A5 . . . G5 . F5 .|F5 . E5 . D5 . F5 .|E5 . . . . . . -|"
          "-|-|-|-|-|-|-|-"},
         {"strings", .20f, -.1f,
          "-|-|-|-|-|-|-|-|"
          "C5 . . . A5 . . .|B4 . . . G5 . . .|B4 . . . G5 . E5 .|C5 . . . E5 . . .|D5 . . . F5 . A5 .|C5 . . . E5 . A5 .|G#5 . . . E5 . B4 .|A4 . . . . . . -"},
         {"harp", .25f, -.3f, "12345432", "+", "A3"},
         {"strings", .04f, .3f, "*", "-+", "E3"},
         {"pad", .08f, .2f, "*", "+", "C3"},
         {"bass", .42f, 0, "r...", "+", "E2"},
         {"bell", .08f, .5f, "-|- - 1 -|-|- - - 2", "+", "C6"},
     }},

    // Two people at a table: a music box by the window.
    {"QOV_BGM_Favorability", 2.5f, 0,
     "Cmaj7 Em7 F G C Am Dm7 G7   F G Em Am F C/E Dm7 G7",
     {
         {"celesta", .65f, .2f,
          "E5 . . G5 . .|D5 . . B4 . .|C5 . . A4 . C5|D5 . . . . .|E5 . . G5 . C6|C6 . . A5 . E5|F5 . . E5 . D5|D5 . . . . .|"
          "A4 . C5 F5 . .|G5 . . D5 . .|G5 . E5 B4 . .|C5 . . E5 . .|A5 . G5 F5 . .|E5 . . G5 . .|D5 . F5 A5 . .|G5 . F5 D5 . ."},
         {"strings", .05f, -.3f, "*", "-+", "B3"},
         {"harp", .25f, -.25f, "-12321|-13231", "+", "G3"},
         {"guitar", .14f, .35f, "---*--", "-+", "C4"},
         {"bass", .40f, 0, "r..q..", "+", "E2"},
         {"pad", .06f, .2f, "*", "+", "E3"},
     }},

    // The lucky store: a wink and a swing.
    {"QOV_BGM_LuckyStore", 2.0f, .30f,
     "F D7 Gm7 C7 F Gm7 C7 F   Bb Bbm6 F/C D7 G7 C7 F C7",
     {
         {"marimba", .50f, .15f,
          "A5 . F5 A5 . F5 C5 .|A5 . F#5 A5 . F#5 D5 .|Bb5 . G5 Bb5 . G5 D5 .|G5 . E5 . C5 . . -|A5 . F5 A5 . C6 . A5|Bb5 . A5 G5 . D5 F5 .|G5 . Bb5 A5 G5 . E5 .|F5 . . . - . C5 .|"
          "F5 . D5 F5 . Bb5 . F5|F5 . Db5 F5 . G5 . F5|C5 . F5 . A5 . . .|A5 . F#5 D5 . A4 C5 .|B4 . D5 G5 . F5 D5 .|E5 . G5 Bb5 . G5 E5 .|F5 . A5 . C6 . A5 .|G5 . E5 . C5 . . -"},
         {"guitar", .26f, -.35f, "--*---*-", "+", "A3"},
         {"bass", .60f, 0, "r...q...", "+", "E2"},
         {"reed", .07f, .35f, "*...--*-", "-+", "A3"},
         {"brush", .07f, .3f, "x-xox-xo"},
         {"kick", .30f, 0, "x---x---"},
         {"block", .08f, -.5f, "-----x-x|--x-----"},
     }},

    // The reels turn.
    {"QOV_BGM_LuckyStore_MiniGame", 1.5f, 0,
     "F Bb Gm7 C7",
     {
         {"marimba", .45f, -.2f, "1234543212345432", "+", "C5"},
         {"celesta", .25f, .3f, "5-4-3-4-", "+", "F5"},
         {"guitar", .22f, .4f, "--*---*-", "+", "A3"},
         {"bass", .50f, 0, "r.q.r.q.", "+", "E2"},
         {"shaker", .05f, .2f, "xoxoxoxo"},
         {"kick", .35f, 0, "x-x-x-x-"},
     }},
};

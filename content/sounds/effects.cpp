/*
 * Holds the sound effects as a table and turns one of them into a wave. An effect is a handful of
 * strikes, each with an instrument, a note and, where the defaults will not do, a time, loudness,
 * bend and hold. render finds instrument and note by their names and lets play mix the strikes
 * into one wave, which then gets its room, its loudness and its length, in that order. The names
 * are plain strings, so a wrong one shows when the effect is rendered, not when it is compiled.
 */
#include "effects.h"

#include "instruments.h"

// All notes are from F, G, A, C and D, so that whatever sounds together agrees, with the music too.
const std::vector<Effect> effects = {
    // --- screens: felt and paper; the more often it is heard, the softer ---
    {"2. UI_select",            .13f, {{"felt", "F5"}, {"paper", "C7", 0, .15f}}},
    {"QOV_Effect_Click",        .11f, {{"felt", "C5"}, {"wood", "C6", 0, .10f}}},
    {"Bexa_dialog_Type_A",      .12f, {{"felt", "C5"}, {"felt", "F4", .06f, .9f}, {"paper", "F6", .05f, .15f, -5}}},
    {"Bexa_dialog_Type_C",      .04f, {{"felt", "A5", 0, .7f}, {"paper", "G6", 0, .3f}}},
    {"UI_Change_Screen",        .13f, {{"paper", "A5", 0, .3f, 7}, {"marimba", "C5", .01f, .6f}, {"marimba", "F5", .05f}}},
    {"UI_open_item_Card",       .09f, {{"paper", "F6", 0, .35f, 5}, {"celesta", "C6", .02f}}},
    {"UI_Inven_Button_Buy",     .18f, {{"bell", "C6"}, {"bell", "F6", .07f, .8f}, {"wood", "F4", 0, .4f}}},
    {"UI_Inven_Button_Equip",   .18f, {{"wood", "F4"}, {"guitar", "F4", .04f, .8f}, {"guitar", "C5", .07f, .7f}}},
    {"UI_Inven_Select_Costume", .15f, {{"sheet", "C6", 0, .4f, 6}, {"celesta", "A5", .10f, .8f}, {"celesta", "D6", .17f, .7f}}},

    // --- results: a few bars of the theatre's orchestra ---
    {"UI_Result_Clear",   .26f, {{"marimba", "F4"}, {"marimba", "A4", .09f}, {"marimba", "C5", .18f}, {"harp", "F5", .27f},
                                 {"bell", "A5", .27f, .6f}, {"bell", "C6", .40f, .5f}, {"strings", "F4", .27f, .25f, 0, .5f}}},
    {"UI_Result_Fail",    .20f, {{"harp", "A4"}, {"harp", "G4", .16f, .9f}, {"harp", "D4", .34f, .9f},
                                 {"bass", "D3", .34f, .7f}, {"sheet", "D5", .30f, .12f, -9}}},
    {"UI_Dungeon_Result", .26f, {{"drum", "F2", 0, .8f}, {"harp", "F4"}, {"harp", "C5", .08f}, {"harp", "F5", .16f},
                                 {"harp", "A5", .24f}, {"bell", "C6", .34f, .6f}, {"bell", "F6", .50f, .4f},
                                 {"strings", "F3", .05f, .35f, 0, .9f}, {"strings", "C4", .05f, .3f, 0, .9f},
                                 {"strings", "A4", .20f, .3f, 0, .8f}}},
    {"UI_Warning",        .30f, {{"drum", "D2"}, {"drum", "D2", .30f, .7f}, {"drum", "D2", .90f}, {"drum", "D2", 1.2f, .7f},
                                 {"strings", "D3", 0, .5f, 0, .7f}, {"strings", "A3", 0, .35f, 0, .7f},
                                 {"strings", "F3", .90f, .5f, 0, .9f}, {"strings", "C4", .90f, .4f, 0, .9f},
                                 {"bell", "D5", 0, .4f}, {"bell", "F5", .90f, .4f}}},

    // --- battle: paper cuts, thrown cards, small drums ---
    {"InGame_Girl_Sword",           .11f, {{"paper", "F6", 0, 1, -12}, {"felt", "D5", .05f, .3f}}},
    {"InGame_Girl_Sword_Skill",     .17f, {{"sheet", "A5", 0, .9f, 12}, {"paper", "F6", .10f, 1, -12}, {"bell", "D6", .10f, .25f}}},
    {"Bexa_Dead_Drop",              .08f, {{"bell", "F6", .04f, .6f}, {"felt", "F4", 0, .6f}, {"paper", "C6", 0, .3f, -7}}},
    {"Boss_SweetQueen_BrushHair",   .22f, {{"sheet", "D5", 0, .5f, 16}, {"harp", "D5"}, {"harp", "F5", .06f}, {"harp", "A5", .12f},
                                           {"harp", "C6", .18f}, {"harp", "D6", .24f}, {"bell", "F6", .32f, .6f}}},
    {"UI_Electro_Attack",           .14f, {{"celesta", "A6", 0, .5f, -5}, {"celesta", "D6", .04f, .6f, -5}, {"celesta", "A5", .08f, .6f, -5},
                                           {"paper", "D7", 0, .4f, -12}}},
    {"Bexa_Rabbit_Skill_fireball",  .12f, {{"sheet", "F5", 0, 1, -10}, {"felt", "C4", .08f, .5f, -4}}},
    {"InGame_Fighter_Default_01",   .13f, {{"drum", "C3", .02f, .8f, -3}, {"paper", "C5", 0, .6f, -7}}},
    {"InGame_Gunner_Default",       .11f, {{"wood", "A4"}, {"paper", "D6", .01f, .6f, -14}}},
    {"InGame_Summoner_Default",     .11f, {{"marimba", "D5", 0, .8f, 2}, {"marimba", "A5", .05f, .6f, 2}, {"paper", "A5", 0, .3f, 5}}},
    {"Bexa_Rabbit_Skill_Explosion", .20f, {{"drum", "F2", .04f, 1, -5}, {"sheet", "C5", 0, .9f, -14}, {"harp", "F4", .04f, .3f}}},
    {"InGame_Magician_Skill_1-1",   .20f, {{"drum", "D2", .05f, 1, -5}, {"sheet", "F5", 0, 1, -18}, {"bell", "A5", .05f, .25f}, {"bell", "D6", .11f, .2f}}},
    {"Boss_Tiger_Attack_01",        .19f, {{"sheet", "D5", 0, .9f, -8}, {"drum", "A2", .08f, .9f, -3}, {"drum", "D2", .20f, .8f, -3}}},
    {"Boss_Tiger_Skill_Tiger",      .22f, {{"low", "D2", 0, .8f, 5, .4f}, {"low", "A2", 0, .6f, 5, .4f}, {"sheet", "A4", .05f, .9f, -8}, {"drum", "D2", .22f, 1, -4}}},
    {"InGame_Gunner_Skill_1",       .19f, {{"wood", "A4"}, {"wood", "C5", .07f}, {"wood", "D5", .14f}, {"paper", "F6", .14f, .9f, -16}, {"drum", "D3", .15f, .7f, -5}}},
    {"InGame_Gunner_Skill_1-1",     .17f, {{"wood", "A4"}, {"wood", "D5", .08f}, {"paper", "D6", .08f, .9f, -14}, {"drum", "F3", .09f, .5f, -5}}},
    {"InGame_Summoner_Skill_1",     .19f, {{"marimba", "D4"}, {"marimba", "A4", .06f}, {"marimba", "D5", .12f}, {"marimba", "F5", .18f},
                                           {"sheet", "A5", .05f, .4f, 9}, {"drum", "D2", .24f, .8f, -3}}},
    {"InGame_Summoner_Skill_1-1",   .17f, {{"marimba", "D4"}, {"marimba", "G4", .07f}, {"marimba", "C5", .14f}, {"sheet", "G5", .04f, .4f, 7}}},
    {"Boss_Tiger_Walk_Forward",     .06f, {{"felt", "D3", 0, .8f}, {"paper", "G5", 0, .25f, -3}, {"felt", "C3", .26f, .6f}, {"paper", "F5", .26f, .2f, -3}}, .52f},
};

// Strikes are summed, so their times count and not their order in the list. A name that cannot be
// read throws, and no wave comes back.
Wave render(const Effect& effect) {
    // What runs past the end of a wave goes on at its beginning. An effect that is played once
    // must therefore die away within 5 seconds; the longest here, the harp's D4 in UI_Result_Fail,
    // takes about 3.1. In a loop the wrap is wanted: the walk's C3 on felt starts at 0.26, fades
    // for about 0.32 and so runs 0.06 into the next round of 0.52.
    Wave wave(effect.loop ? effect.loop : 5);
    // F5 becomes semitone 77 and then about 698 Hz. The 0 after the loudness is the side, which
    // puts the strike in the middle. Hold matters for tones without a fade, such as those of the
    // strings; a harp rings for its own time.
    for (auto& s : effect.strikes)
        play(wave, instrument(s.instrument), {s.at, pitchOf(float(semitone(s.note))), s.hold, s.loudness, 0, s.bend});
    // The room is added before the level is set, so that the peak applies to the whole mix and not
    // to the dry strikes.
    wave.addRoom(0.12f);
    wave.level(effect.peak);
    // A loop keeps its full length, since that is its beat: the walk's steps at 0 and 0.26 stay
    // even because the round is 0.52.
    if (!effect.loop) wave.trim();
    return wave;
}

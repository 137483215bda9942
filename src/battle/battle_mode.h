#pragma once
#include "battle/foes.h"
#include "data/enums.h"

/// The scenery of a fight that has a place of its own: ids of the map table's layers.
struct ModeScenery {
    int field = 0, object = 0, front = 0, environment = 0;
    const char* effect = nullptr;  ///< its particles; none: the stage's
};

/// What differs between the kinds of fight. One row each; nobody else compares game, dungeon and raid types.
struct BattleMode {
    EGAME_TYPE game;
    EDUNGEON_TYPE dungeon = EDUNGEON_TYPE::DT_NONE;  ///< none: any
    ERAID_TYPE raid = ERAID_TYPE::RT_NONE;
    EBOSS_RAID_TYPE king = EBOSS_RAID_TYPE::RT_NONE;

    /// The endless field: kills pay and count, and the next monster follows. Anything else is a fight that is won or
    /// lost.
    bool isField = false;

    /// Chooses the monsters. Null when the fight spawns its own, as the night raid does.
    MonsterClass (*foes)(const FightRequest&, bool golden) = nullptr;
    int camera = 0;  ///< zoom step from 1 (near) to 3 (far); 0: chosen by the stage's monsters

    enum class Life { Floating, Hud, HudSummed, None };
    Life life = Life::Hud;  ///< where a monster's hit points are shown

    enum class Clock { None, StopsAtDeath, StopsAtLastDeath };
    Clock clock = Clock::StopsAtDeath;
    float seconds = 15;        ///< the time limit
    bool isWonByTime = false;  ///< surviving until the timer runs out is a victory

    bool goesForNext = false;    ///< the party retargets as soon as a monster starts dying
    bool monstersStrike = true;  ///< in the tower they only wait
    bool clearsStage = false;    ///< a victory clears the current stage
    bool showsStageResult = false;
    bool dropsHoard = false;       ///< a dead monster scatters coins and items
    bool hasStageEffects = false;  ///< the boss stage's buffs, debuffs and ailments
    /// A narration opens the fight and leads to the victory pose; the clock shows minutes; skills are never locked.
    bool hasRaidPanel = false;
    bool countsRaidDamage = false;  ///< the raid score is added up and the best blow is saved

    ModeScenery scenery;  ///< if unset: the raid's row, or else the stage, decides

    // The texts and the icon of the mode.
    const char* name = "";     ///< text key of the mode's name
    const char* boss = "";     ///< what the boss warning calls the foe
    const char* where = "";    ///< the place in the boss warning; "{0}" is the stage
    const char* place = "";    ///< the profile's first line; empty: the stage
    const char* floor = "";    ///< its second line, such as "{0}층"; empty: the foe's name
    const char* icon = "";     ///< in place of the foe's own picture
    const char* mission = "";  ///< on a dungeon's entrance banner
};

/// The mode of the current fight, from the game, dungeon and raid type in `GameManager`.
const BattleMode& battleMode();
/// The same for a game type that is about to begin.
const BattleMode& battleModeOf(EGAME_TYPE type);
/// The mode's `floor` line for this fight: "Floor 3", "Difficulty 2".
std::string floorLabel(const FightRequest& fight);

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

    /// Who comes. Without it the fight's own rules bring them, as at night.
    MonsterClass (*foes)(const FightRequest&, bool golden) = nullptr;
    int camera = 0;  ///< how far away it stands, from 1 to 3; 0: as the stage's monsters need it

    enum class Life { Floating, Hud, HudSummed, None };
    Life life = Life::Hud;  ///< where a monster's hit points are shown

    enum class Clock { None, StopsAtDeath, StopsAtLastDeath };
    Clock clock = Clock::StopsAtDeath;
    float seconds = 15;        ///< on it when the fight begins
    bool isWonByTime = false;  ///< who still stands when the clock runs out has won

    bool goesForNext = false;    ///< a dying monster's place as target is taken at once
    bool monstersStrike = true;  ///< in the tower they only wait
    bool clearsStage = false;    ///< a victory counts for the road of stages
    bool showsStageResult = false;
    bool dropsHoard = false;       ///< a fallen monster throws its treasures about
    bool hasStageEffects = false;  ///< the boss stage's buffs, debuffs and ailments
    /// A narration opens the fight and leads to the victory pose; the clock shows minutes; skills are never locked.
    bool hasRaidPanel = false;
    bool countsRaidDamage = false;  ///< the raid score is added up and the best blow is saved

    ModeScenery scenery;  ///< without a field: the king's row has it, or else the stage's

    // What the player reads of it.
    const char* name = "";     ///< key of what it is called
    const char* boss = "";     ///< what a fight's warning calls the foe, and
    const char* where = "";    ///< where he waits; "{0}" is the stage
    const char* place = "";    ///< the profile's first line; empty: the stage
    const char* floor = "";    ///< its second line, such as "{0}층"; empty: the foe's name
    const char* icon = "";     ///< in place of the foe's own picture
    const char* mission = "";  ///< on a dungeon's entrance banner
};

/// The fight that is going on, by what the root object says.
const BattleMode& battleMode();
/// The same for a game type that is about to begin.
const BattleMode& battleModeOf(EGAME_TYPE type);
/// The mode's `floor` line for this fight: "Floor 3", "Difficulty 2".
std::string floorLabel(const FightRequest& fight);

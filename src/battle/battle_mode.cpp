#include "battle/battle_mode.h"

#include "core/game_manager.h"

using enum EGAME_TYPE;
using enum EDUNGEON_TYPE;
using Life = BattleMode::Life;
using Clock = BattleMode::Clock;

static const BattleMode modes[] = {
    {.game = GT_INGAME, .isField = true, .foes = foes::ofTheRoad, .life = Life::Floating, .clock = Clock::None},
    {.game = GT_TOWN, .isField = true, .foes = foes::ofTheRoad, .life = Life::Floating, .clock = Clock::None},
    {.game = GT_INGAME_BOSS,
     .foes = foes::bossOfTheStage,
     .clearsStage = true,
     .showsStageResult = true,
     .dropsHoard = true,
     .hasStageEffects = true,
     .name = "name_boss_challenge",
     .boss = "BOSS",
     .where = "STAGE {0}"},
    {.game = GT_INGAME_OCCUPIED,
     .foes = foes::holderOfATown,
     .showsStageResult = true,
     .name = "name_expedition",
     .boss = "BOSS"},
    {.game = GT_INGAME_DUNGEON,
     .dungeon = DT_TOWER_DUNGEON,
     .foes = foes::ofATower,
     .camera = 1,
     .life = Life::HudSummed,
     .clock = Clock::StopsAtLastDeath,
     .goesForNext = true,
     .monstersStrike = false,
     .name = "name_tower_dungeon",
     .boss = "BOSS",
     .where = "DUNGEON",
     .floor = "{0}층",
     .icon = "icon_brokentower_profile"},
    {.game = GT_INGAME_DUNGEON,
     .dungeon = DT_MAGICSTONE_UNDERGROUND_DUNGEON,
     .foes = foes::ofTheUnderground,
     .camera = 1,
     .name = "name_magicstone_underground_dungeon",
     .boss = "BOSS",
     .where = "DUNGEON",
     .floor = "{0}층",
     .icon = "icon_magicstone_profile"},
    {.game = GT_INGAME_DUNGEON,
     .foes = foes::wantedBoss,
     .camera = 1,
     .name = "name_subjugation_dungeon",
     .boss = "BOSS",
     .where = "DUNGEON",
     .floor = "난이도 {0}"},
    {.game = GT_INGAME_RAID,
     .raid = ERAID_TYPE::RT_NIGHT_RAID,
     .camera = 2,
     .life = Life::None,
     .clock = Clock::None,
     .seconds = 180,
     .isWonByTime = true,
     .goesForNext = true,
     .clearsStage = true,
     .name = "name_night_raid",
     .boss = "MONSTER FLOOD",
     .where = "RAID"},
    {.game = GT_INGAME_RAID,
     .foes = foes::king,
     .camera = 2,
     .seconds = 60,
     .clearsStage = true,
     .name = "name_raid_dungeon",
     .where = "RAID"},
};
/// Between two fights, on the title and in stories nobody fights.
static const BattleMode peace{.game = GT_LOADING, .life = Life::None, .clock = Clock::None};

const BattleMode& battleModeOf(EGAME_TYPE game, EDUNGEON_TYPE dungeon, ERAID_TYPE raid) {
    for (const BattleMode& mode : modes)
        if (mode.game == game && (mode.dungeon == DT_NONE || mode.dungeon == dungeon) &&
            (mode.raid == ERAID_TYPE::RT_NONE || mode.raid == raid))
            return mode;
    return peace;
}

const BattleMode& battleMode() { return battleModeOf(game().m_GameType, game().m_DungeonType, game().m_RaidType); }

/*
 * Holds the table of battle modes and finds the row for the current fight or for one about to
 * begin. The game type comes from the caller, while the dungeon, raid and king types are read from
 * GameManager, so those have to be set before a lookup. The first matching row wins, and a type
 * without a row gets one in which nobody fights. floorLabel() builds on the same lookup to fill in
 * the number of a floor or a difficulty.
 */
#include "battle/battle_mode.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "save/user_manager.h"

using enum EGAME_TYPE;
using enum EDUNGEON_TYPE;
using Life = BattleMode::Life;
using Clock = BattleMode::Clock;

// The raids against a king share all but the king, his name in the warning and the camera step.
// The raid type stays unset, so the king alone tells these rows apart.
static BattleMode raidOf(EBOSS_RAID_TYPE king, const char* called, int camera) {
    return {.game = GT_INGAME_RAID,
            .king = king,
            .foes = foes::king,
            .camera = camera,
            .seconds = 60,
            .clearsStage = true,
            .hasRaidPanel = true,
            .countsRaidDamage = true,
            .name = "name_raid_dungeon",
            .boss = called,
            .where = "RAID",
            .place = "보스 레이드"};
}

// The order matters. The last dungeon row names no dungeon type and so matches any, which is why
// it has to follow the tower and the underground. The night raid precedes the kings, so it wins
// while the raid type says night, even if GameManager still holds a king.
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
     .boss = "BOSS",
     .place = "해방지"},
    {.game = GT_INGAME_DUNGEON,
     .dungeon = DT_TOWER_DUNGEON,
     .foes = foes::ofATower,
     .camera = 1,
     .life = Life::HudSummed,
     .clock = Clock::StopsAtLastDeath,
     .goesForNext = true,
     .monstersStrike = false,
     .scenery = {61000, 60000, 62000, 0, "dark_vacuumclouds_heavy"},
     .name = "name_tower_dungeon",
     .boss = "BOSS",
     .where = "DUNGEON",
     .place = "name_tower_dungeon",
     .floor = "{0}층",
     .icon = "icon_brokentower_profile",
     .mission = "시간내에 모든 몬스터를 처치하세요."},
    {.game = GT_INGAME_DUNGEON,
     .dungeon = DT_MAGICSTONE_UNDERGROUND_DUNGEON,
     .foes = foes::ofTheUnderground,
     .camera = 1,
     .scenery = {71000, 70000, 72000, 73000, "DesertWind"},
     .name = "name_magicstone_underground_dungeon",
     .boss = "BOSS",
     .where = "DUNGEON",
     .place = "name_magicstone_underground_dungeon",
     .floor = "{0}층",
     .icon = "icon_magicstone_profile",
     .mission = "시간내에 매직스톤을 파괴하세요."},
    {.game = GT_INGAME_DUNGEON,
     .foes = foes::wantedBoss,
     .camera = 1,
     .name = "name_subjugation_dungeon",
     .boss = "BOSS",
     .where = "DUNGEON",
     .place = "name_monster_appears_dungeon",
     .floor = "난이도 {0}",
     .mission = "시간내에 강적을 처치하세요."},
    {.game = GT_INGAME_RAID,
     .raid = ERAID_TYPE::RT_NIGHT_RAID,
     .camera = 2,
     .life = Life::None,
     .clock = Clock::None,
     .seconds = 180,
     .isWonByTime = true,
     .goesForNext = true,
     .clearsStage = true,
     .hasRaidPanel = true,
     .scenery = {51000, 50000, 52000, 0},
     .name = "name_night_raid",
     .boss = "MONSTER FLOOD",
     .where = "RAID",
     .place = "야습",
     .floor = "암흑의 군단",
     .icon = "icon_nightattack_profile"},
    raidOf(EBOSS_RAID_TYPE::RT_BOSS_RAID_LION, "LION KING", 2),
    raidOf(EBOSS_RAID_TYPE::RT_BOSS_RAID_SWEET, "SWEET QUEEN", 2),
    raidOf(EBOSS_RAID_TYPE::RT_BOSS_RAID_THORN, "THORN KING", 2),
    raidOf(EBOSS_RAID_TYPE::RT_BOSS_RAID_DARK, "DARK KING", 3),
};
/// For game types without a row, such as loading and the title: nobody fights.
static const BattleMode peace{.game = GT_LOADING, .life = Life::None, .clock = Clock::None, .seconds = 0};

const BattleMode& battleModeOf(EGAME_TYPE type) {
    const GameManager& now = game();
    // A type left at its none value matches anything. GT_INGAME_DUNGEON with DT_TOWER_DUNGEON
    // stops at the tower's row; with a dungeon type that no row names, it runs on to the
    // subjugation row.
    for (const BattleMode& mode : modes)
        if (mode.game == type && (mode.dungeon == DT_NONE || mode.dungeon == now.m_DungeonType) &&
            (mode.raid == ERAID_TYPE::RT_NONE || mode.raid == now.m_RaidType) &&
            (mode.king == EBOSS_RAID_TYPE::RT_NONE || mode.king == now.m_BossRaidType))
            return mode;
    // Also reached by a raid that is neither the night raid nor against a listed king. Its foes
    // pointer is null, so test it before calling. Every row is static, so the returned reference
    // stays valid.
    return peace;
}

const BattleMode& battleMode() { return battleModeOf(game().m_GameType); }

// Uses the fight's own type, so it also works before GameManager has switched to that type.
std::string floorLabel(const FightRequest& fight) {
    const char* label = battleModeOf(fight.type).floor;
    if (!*label) return "";
    // Stays 0 for a fight without a row.
    int number = fight.row ? fight.row->target_level : 0;
    // For these maps the number comes from the player's record, not from the row: the level after
    // the one stored. A stored level of 4 gives 5, and no record gives 1.
    if (dynamic_cast<const MonsterAppearsMapData*>(fight.row)) {
        const auto* won = game().UserManager()->m_UserDungeonData.GetMonsterAppearsMapDataData(fight.row->id);
        number = won ? won->level + 1 : 1;
    }
    return ownText(label, {std::to_string(number)});
}

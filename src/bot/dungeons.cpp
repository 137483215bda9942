// Dungeons, raids and rapid battle.
#include "battle/in_game_manager.h"
#include "bot/rules.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/ladders/ladder.h"
#include "dungeons/monster_maps/monster_map.h"
#include "dungeons/raids/raid_entry.h"
#include "save/user_manager.h"
#include "ui/navigation.h"

namespace bot {
namespace {

const DataManager& data() { return *game().DataManager(); }

/// The bot only enters fights whose level is below its furthest stage.
bool hasBeaten(int stage) { return stage < game().UserManager()->m_UserMapData.maxStage; }

/// Through the town and the hub to the screen of a card, and on from there.
Errand viaHub(int card, Errand rest) {
    rest.insert(rest.begin(), {menu("TownButton"), touch("TownManager", "UIDungeonSelectPopup"),
                               touch("UIDungeonSelectPopup", "DungeonCard" + std::to_string(card))});
    return rest;
}

/// Every fight ends on the screen that it began on.
Step backOn(const char* screen) {
    return waitWhile(
        [screen] { return !findControl(screen, "")->isVisible() || game().InGameManager()->isSwitching(); }, 600);
}

/// The day's sweep first; then a floor, if the bot is strong enough for it.
Errand climb(const Ladder& ladder, int card, const char* quest) {
    if (!cleared(quest)) return {};
    if (ladder.sweep().isPossible()) return viaHub(card, {touch(ladder.screen, "SweepButton")});
    if (!ladder.entry().isPossible() || !hasBeaten(ladder.row(ladder.floor())->target_boss_stage_level)) return {};
    return viaHub(card, {touch(ladder.screen, "EntranceButton"), backOn(ladder.screen)});
}

/// The two share their tickets: the tower leaves them to the underground while that lags behind.
const Rule towerFloor{"climb the tower",
                      [] {
                          const bool waits = tower.floor() > underground.floor() &&
                                             !climb(underground, 2, "Legendary Magic Stone").empty();
                          return waits ? Errand{} : climb(tower, 0, "tower dungeon");
                      },
                      120};
const Rule undergroundFloor{"go underground", [] { return climb(underground, 2, "Legendary Magic Stone"); }, 120};

const Rule mightyFoe{
    "fight a mighty foe",
    []() -> Errand {
        constexpr const char* screen = "UIMonsterAppearsPopup";
        if (!cleared("Monster Appears")) return {};
        const auto& rows = data().serializableMonsterAppearsMapData.datas;
        for (size_t i = 0; i < rows.size(); i++)
            if (const MonsterMap map{rows[i]}; map.canBeFought() && hasBeaten(map.CurrentTargetMapLevel()))
                return viaHub(
                    1, {touch(screen, "MapCard" + std::to_string(i)), touch(screen, "BattleButton"), backOn(screen)});
        return {};
    },
    180};

const Rule bossRaid{"raid a king",
                    []() -> Errand {
                        constexpr const char* screen = "UIBossRaidPopup";
                        const RaidMonsterData* king = dungeons().GetOpenedBossRaidMonstData();
                        if (!king || !bossRaidEntry(king->boss_raid_type).isPossible()) return {};
                        return {menu("UIRaidButton"), touch(screen, "Menu", int(king->boss_raid_type)),
                                touch(screen, "EntranceButton"), confirm(), backOn(screen)};
                    },
                    300};

const Rule nightRaid{"guard the stone", []() -> Errand {
                         constexpr const char* screen = "UINightRaidPopup";
                         if (!dungeons().CanChallangeNightDungeon()) return {};
                         return {menu("UINightRaidButton"), touch(screen, "BattleButton"), confirm(), backOn(screen)};
                     }};

/// The free use, then the scrolls that she owns.
const Rule rapidBattle{
    "read a scroll",
    []() -> Errand {
        constexpr const char* screen = "UIRapidBattlePopup";
        if (!cleared("rapid battle")) return {};
        const UserDungeonData& saved = game().UserManager()->m_UserDungeonData;
        const auto& scrolls = data().serializableRapidBattleScrollItemData.datas;
        for (size_t i = 0; i < scrolls.size(); i++) {
            const UserDetailItemData* used = saved.GetRapidBattleUseUserDetailItemData(scrolls[i].id);
            const bool isFree = scrolls[i].freeUse && !saved.rapidbattlefreeUsed;
            if (isFree || (Cost::owned(scrolls[i]) > 0 && (!used || used->count < scrolls[i].max_daily_usage_amount)))
                return {menu("UIRapidBattleButton"),
                        touch(screen, "RapidBattleCard" + std::to_string(i) +
                                          (isFree ? "/Buttons/FreeUseButton" : "/Buttons/UseButton"))};
        }
        return {};
    },
    60};

// Reflexes go by name, so "next" is tried before "return".
const Reflex always[] = {
    {"UIBossResultPopup", "DungeonResultPanel/Card/Buttons/NextButton"},
    {"UIBossResultPopup", "DungeonResultPanel/Card/Buttons/ReturnButton"},
};

}  // namespace
}  // namespace bot

// The town, and the liberation of the realm.
#include "bot/town.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "world/occupation/occupation_manager.h"

namespace bot {

// Counts on the town button being in reach, as it is at the start of an errand; callers append the
// steps inside the house.
Errand enterHouse(const std::string& popup) { return {menu("TownButton"), touch("TownManager", popup)}; }

namespace {

const Rule visit{"visit the town",
                 []() -> Errand {
                     if (!cleared("discovery of town")) return {};
                     // The character is optional, so the errand does not fail if none appears
                     // within four seconds.
                     return {menu("TownButton"), touch("TownManager", "UITownCharacter_Main").ifItComes(4)};
                 },
                 1800};

/// The first site that is not freed, once its boss has been beaten on the road.
const OccupationStageMapData* nextSite() {
    const DataManager& data = *game().DataManager();
    // Only the first site that is not freed counts: while its boss is still ahead, later sites are
    // not considered.
    const auto* site = firstIf(data.serializableOccupationStageMapData.datas,
                               [](auto& one) { return !OccupationManager::isFreed(one); });
    // The best stage must lie beyond the boss: a boss at stage 100 needs a maxStage of at least
    // 101.
    return site && site->target_boss_stage_level < game().UserManager()->m_UserMapData.maxStage ? site : nullptr;
}

const Rule liberate{"liberate a site",
                    []() -> Errand {
                        const OccupationStageMapData* site = cleared("town occupation") ? nextSite() : nullptr;
                        if (!site) return {};
                        Errand errand = enterHouse(realmMap);
                        // The button is named by the site's id, not by its place in the table.
                        errand.push_back(touch(realmMap, std::to_string(site->id)));
                        errand.push_back(touch(realmMap, "BattleButton"));
                        return errand;
                    },
                    120};

const Reflex dailyReward{realmMap, "OccupationContinueRewardPanel/TouchPanel"};

}  // namespace
}  // namespace bot

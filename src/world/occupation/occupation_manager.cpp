/*
 * Keeps the player's freed sites and pays for them. AddRewardStage writes a liberation into the
 * saved game, completes the town when its last site falls and hands out the first reward. The
 * counts, the safety level and the recurring income are then derived from that saved list and the
 * data tables at each call, so there is no cached total to keep in step. The payment itself runs
 * through RewardUpdate, which Setup registers with the clock resets.
 */
#include "world/occupation/occupation_manager.h"

#include "core/game_manager.h"
#include "core/progress.h"
#include "data/data_manager.h"
#include "engine/base/log.h"
#include "engine/scene/kinds.h"
#include "items/item_manager.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"
#include "world/occupation/ui_occupation_map_popup.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(OccupationManager);
TOWN_MANAGER(OccupationManager);

static const DataManager& tables() { return *game().DataManager(); }
static UserOccupationData& saved() { return game().UserManager()->m_UserOccupationData; }

bool OccupationManager::isFreed(const OccupationStageMapData& site) {
    return saved().GetUserDetailOccupationData(site.id);
}
bool OccupationManager::isLiberated(int townId) { return saved().GetUserDetailOccupationChapterData(townId); }

int OccupationManager::GetTotalOccupationStageCount() const {
    return int(tables().serializableOccupationStageMapData.datas.size());
}
int OccupationManager::GetTotalOccupiedStageCount() const { return int(saved().occupationList.size()); }

int OccupationManager::CurrentTotalStageCount() const {
    // Takes the worlds to be numbered from 1 without gaps. With 3 worlds, an entry of level 0 or 4
    // is not counted here, though GetTotalOccupiedStageCount includes it.
    const int worlds = int(tables().serializableOccupationWorldMapData.datas.size());
    int count = 0;
    for (const auto& freed : saved().occupationList)
        count += freed.target_world_level >= 1 && freed.target_world_level <= worlds;
    return count;
}

const std::vector<OccupationMapRewardLevelPerData>& OccupationManager::GetOccupationMapRewardLevelPerDataList() const {
    return tables().serializableOccupationMapReferenceData.leveldatas;
}

// Relies on rows in ascending order. With rows for 1 to 5 and 8 to 12, 6 freed sites still give
// the first row, 20 give the last, and 0 gives null, which callers must handle.
const OccupationMapRewardLevelPerData* OccupationManager::GetCurrentOccupationMapRewardLevelPerData() const {
    const int freed = CurrentTotalStageCount();
    const OccupationMapRewardLevelPerData* reached = nullptr;  // beyond a row's range it holds until the next begins
    for (const auto& level : GetOccupationMapRewardLevelPerDataList()) {
        if (level.target_level_min_occupation_count > freed) continue;
        reached = &level;
        if (freed <= level.target_level_max_occupation_count) break;
    }
    return reached;
}

// --- the daily reward ---

double OccupationManager::sumOfFreed(double OccupationStageMapData::*amount) const {
    double sum = 0;
    for (const auto& freed : saved().occupationList)
        if (const auto* site = tables().serializableOccupationStageMapData.find(freed.id)) sum += site->*amount;
    return sum;
}

double OccupationManager::ContinueRewardFoodAmount() const {
    return sumOfFreed(&OccupationStageMapData::continue_reward_caravan_food);
}

double OccupationManager::ContinueRewardGoldAmount() const {
    // The bonus is applied to the whole sum; the food amount has no such step.
    return game().NumericalControlManager()->m_IncreaseOccupationGoldReward.GetCalculateValue(
        sumOfFreed(&OccupationStageMapData::continue_reward_gold));
}

void OccupationManager::Setup() {
    clockResets().add(
        this, {saved(), "ContinueRewardTimeStamp", saved().ContinueRewardTimeStamp, [this] { RewardUpdate(); }});
}

// An empty optional equals no frame number, and a stored one stops matching in the next frame, so
// the flag needs no reset.
bool OccupationManager::ShowOccupiedContinueReward() const { return paidInFrame_ == frameTime().frame(); }

void OccupationManager::ShowOccupiedContinueReward(bool show) {
    paidInFrame_ = show ? std::optional(frameTime().frame()) : std::nullopt;
}

void OccupationManager::RewardUpdate() {
    // Set before the event fires, so that listeners asking in the same frame get true; both
    // balances are also updated by then.
    ShowOccupiedContinueReward(true);
    AddCaravanFood(ContinueRewardFoodAmount());
    game().ItemManager()->AddGoods(EGOODS_TYPE::GT_GOLD, ContinueRewardGoldAmount());
    OnReceivedReward();
}

void OccupationManager::AddCaravanFood(double amount) {
    auto& food = game().UserManager()->m_UserGoodsData.CaravanFood;
    const auto* safety = GetCurrentOccupationMapRewardLevelPerData();
    // With a limit of 100, 90 + 20 becomes 100; without a safety row nothing is capped and it
    // becomes 110.
    food = safety ? std::min<double>(food + amount, safety->caravan_food_safe_limit) : food + amount;
}

// --- a liberation ---

void OccupationManager::AddRewardStage(const OccupationStageMapData* site) {
    if (!site) return;
    const int level = site->target_chapter;
    // Returning here for a site already on record is what keeps its first reward from being paid
    // twice.
    if (!saved().AddOccupationStage(site->id, site->target_occupation_type, level, site->target_world)) return;

    reportProgress("site " + std::to_string(site->target_level) + " liberated");
    const auto* town = tables().GetOccupationChapterMapDataToTargetLevel(level);
    const auto sites = tables().GetOccupationStageMapDatasToOccupationChapterLevel(level);
    // The site was recorded above, so the town's last site already counts as freed in this test.
    if (!std::ranges::all_of(sites, [](auto* one) { return isFreed(*one); })) {
        log("Occuration Chpater Not Clear " + std::to_string(level));
    } else if (town) {
        log("Occuration Chpater Clear " + std::to_string(level));
        saved().AddOccupationChapter(town->id, town->target_level, town->target_world);
    }
    // An unknown item id skips the reward but keeps the liberation. The cast drops any fraction of
    // the amount.
    if (const ItemDataBase* reward = game().ItemManager()->GetItemData(site->first_reward_item_id))
        game().ItemManager()->AddItem(reward, int(site->first_reward_item_amount));
    // Comes last, so the map is redrawn from the updated save.
    game().SubPopupPanel()->m_UIOccupationMapPopUp->SetupRefrash();
}

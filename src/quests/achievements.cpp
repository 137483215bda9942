// Achievements: each rises from level to level, and every level pays once.
#include <limits>

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

static UserQuestData& saved() { return game().UserManager()->m_UserQuestData; }
constexpr const char* column = "userDetailAchievementsDatas";

const std::vector<AchievementData>& QuestManager::GetAchievementDataList() const {
    return game().DataManager()->serializableAchievementData.datas;
}

void QuestManager::SetupAchievements() {
    for (const AchievementData& achievement : GetAchievementDataList())
        saved().MakeUserDetailAchievementsData(achievement);
}

// Returns the total count needed to finish a level, not the part added by that level. Starting at
// level 1 with 10 and a jump of 5, level 3 needs 10 + 5 + 5 = 20 when adding, and 10 * 5 * 5 = 250
// when multiplying. Levels above max_level get the threshold of max_level.
double QuestManager::GetAchievementsMaxAccumulate(const AchievementData& achievement, int level) {
    if (level <= 0) return 0;
    double threshold = achievement.start_clear_count;
    for (int i = achievement.start_level; i < std::min(level, achievement.max_level); i++) {
        if (achievement.operator_type == EOPERATOR_TYPE::OT_PLUS) threshold += achievement.jump_next_step_count;
        if (achievement.operator_type == EOPERATOR_TYPE::OT_MULTIPLY) threshold *= achievement.jump_next_step_count;
    }
    return threshold;
}

// The count changes first, then ClearAchievement raises the step, so whoever hears
// OnChangedAchievement finds the two in agreement.
void QuestManager::UpdateAcheiveQuest(const Deed& deed) {
    // What was reached is not forgotten, also before the player knows of achievements.
    if (!deed.isLevel && !CheckClearedMainQuest(unlock_achivements_quest_key)) return;
    for (auto* achievement : all(GetAchievementDataList(), &AchievementData::quest_conditions_type, deed.kind)) {
        auto* mine = saved().GetUserDetailAchievementsData(achievement->id);
        // Finishing the last level leaves the step at max_level + 1; from then on the count stands
        // still.
        if (!mine || mine->step > achievement->max_level) continue;
        mine->curAccumulateCount = deed.addedTo(mine->curAccumulateCount);
        ClearAchievement(*achievement);
        saved().sendAlong(column);
        OnChangedAchievement(*achievement);
    }
}

void QuestManager::ClearAchievement(const AchievementData& achievement) {
    auto* mine = saved().GetUserDetailAchievementsData(achievement.id);
    // One large deed can finish several levels. With thresholds 10, 15 and 20, a count of 17 moves
    // step 1 to step 3. The count is not reset, as thresholds are totals, and the bound on the
    // step ends the loop after the last level.
    while (mine && mine->step <= achievement.max_level && mine->curAccumulateCount >= mine->maxAccumulateCount)
        mine->maxAccumulateCount = GetAchievementsMaxAccumulate(achievement, ++mine->step);
}

std::vector<DropItemData> QuestManager::ReceiveAchievementRewardItem(const AchievementData& achievement) {
    auto* mine = saved().GetUserDetailAchievementsData(achievement.id);
    // Pays one level per call: with received_step 1 and step 3, two calls pay and a third returns
    // an empty list.
    if (!mine || mine->received_step >= mine->step) return {};
    mine->received_step++;
    saved().sendAlong(column);  // with the reward, or not at all
    const std::vector<DropItemData> rewards = rewardsOf(achievement);
    game().ItemManager()->AddItem(rewards);
    OnChangedAchievement(achievement);
    return rewards;
}

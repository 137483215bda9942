/*
 * Tells whether at least one daily quest or achievement has an unclaimed reward, going by saved
 * progress; rows without any are passed over.
 */
#include "quests/claims.h"

#include "core/game_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

static UserQuestData& saved() { return game().UserManager()->m_UserQuestData; }

bool canClaimDailyQuest() {
    return std::ranges::any_of(game().QuestManager()->GetDailyQuestDataList(), [](const DailyQuestData& quest) {
        const auto* mine = saved().GetUserDetailDailyQuestData(quest.id);
        return mine && mine->bCleared && !mine->bReceivedReward;
    });
}

bool canClaimAchievement() {
    return std::ranges::any_of(game().QuestManager()->GetAchievementDataList(), [](const AchievementData& row) {
        const auto* mine = saved().GetUserDetailAchievementsData(row.id);
        // Levels are paid one by one, so a gap between two steps takes the place of a flag.
        return mine && mine->received_step < mine->step;
    });
}

#pragma once
#include "data/quests.h"
#include "save/save_table.h"

struct UserDetailQuestData {
    int id = 0;
    bool bProceeding = false, bCleared = false, bReceivedReward = false;
    int curQuestCount = 0, maxQuestCount = 0;
    FIELDS(id, bProceeding, bCleared, bReceivedReward, curQuestCount, maxQuestCount)
};
struct UserDetailMainQuestData : UserDetailQuestData {
    int task_step = 0;
    bool bReceivedGift = false;  ///< so that a restarted scene does not give its gift again
    FIELDS_AFTER(UserDetailQuestData, task_step, bReceivedGift)
};
struct UserDetailDailyQuestData : UserDetailQuestData {
    bool bShowingQuest = false;  ///< pinned to the HUD's quest tracker
    FIELDS_AFTER(UserDetailQuestData, bShowingQuest)
};
struct UserDetailAchievementsData : UserDetailQuestData {
    double curAccumulateCount = 0, maxAccumulateCount = 0;
    int step = 0;
    int received_step = 0;  ///< the step whose reward was taken last
    FIELDS_AFTER(UserDetailQuestData, curAccumulateCount, maxAccumulateCount, step, received_step)
};

/// How far the quests and achievements are.
class UserQuestData : public SaveTable<UserQuestData> {
  public:
    Records<UserDetailMainQuestData> userDetailMainQuestDatas;  ///< the latest first
    Records<UserDetailDailyQuestData> userDetailDailyQuestDatas;
    Records<UserDetailAchievementsData> userDetailAchievementsDatas;
    int64_t dailyQuestResetTimeStamp = 0;
    int daily_quest_reward_received_step = 0;
    FIELDS(userDetailMainQuestDatas, userDetailDailyQuestDatas, userDetailAchievementsDatas, dailyQuestResetTimeStamp,
           daily_quest_reward_received_step)

    // --- main quests ---
    /// Makes a missing record; none for an id without a quest.
    UserDetailMainQuestData* GetUserDetailMainQuestData(int id);
    UserDetailMainQuestData& GetUserDetailMainQuestData(const MainQuestData& quest);
    UserDetailMainQuestData* GetUserDetailMainQuestDataDontMakeData(int id) const;
    UserDetailMainQuestData* StartMainQuest(int id);
    void ClearMainQuest(int id);
    void FailedMainQuest(int id);
    void SetMainQuestStep(int id, int step) {
        if (auto* mine = GetUserDetailMainQuestDataDontMakeData(id)) mine->task_step = step;
    }
    void SortingMainQuest();

    // --- daily quests ---
    void ResetDailyQuest(const std::vector<const DailyQuestData*>& quests);
    void SetViewDailyQuest(int id);
    UserDetailDailyQuestData* GetUserDetailDailyQuestData(int id) const;
    UserDetailDailyQuestData* GetFocusUserDetailDailyQuestData() const;

    // --- achievements ---
    UserDetailAchievementsData* GetUserDetailAchievementsData(int id) const;
    UserDetailAchievementsData& MakeUserDetailAchievementsData(const AchievementData& achievement);

  protected:
    void onLoaded() override { SortingMainQuest(); }
};

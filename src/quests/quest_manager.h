#pragma once
#include "data/items.h"
#include "engine/base/event.h"
#include "engine/base/manager.h"
#include "engine/tree/component.h"
#include "quests/deed.h"
#include "quests/quest_reports.h"
#include "ui/feature_calls.h"

struct UserDetailMainQuestData;

/// Main quests, which unlock the features one by one, daily quests and achievements. Progress comes from the features'
/// events, see `deeds.cpp`.
class QuestManager : public engine::Component, public Manager, public QuestLocks, public QuestReports {
  public:
    void Init() override;
    /// Each time the battle scene comes up.
    void InGameSetup();
    void onFrame() override;

    void report(EQUEST_CONDITIONS_TYPE kind, double amount) override;
    /// What any quest pays.
    static std::vector<DropItemData> rewardsOf(const QuestDataBase& quest);

    // --- the chain of main quests ---
    const std::vector<MainQuestData>& GetMainQuestDataList() const;
    int TotalMainQuestCount() const { return int(GetMainQuestDataList().size()); }
    const MainQuestData* GetLastMainQuestData() const {
        return TotalMainQuestCount() ? &GetMainQuestDataList().back() : nullptr;
    }
    bool ALLComplateMainQuest() const { return !m_CurrentMainQuestData; }
    const MainQuestData* GetMainQuestData(int id) const;
    const MainQuestData* GetMainQuestData(const std::string& keyword) const;
    bool CheckClearedMainQuest(int id) const;
    bool CheckClearedMainQuest(const std::string& keyword) const override;
    void explainQuest(const std::string& keyword) override;
    bool CheckCurrentMainQuest(const std::string& keyword) const;
    /// The first that is not cleared, whether it has begun or not; none when all are.
    const MainQuestData* CurrentMainQuestData() const { return m_CurrentMainQuestData; }
    /// Its record, from its beginning on.
    UserDetailMainQuestData* CurrentUserMainQuestData() const;
    int CurrentMainQuestTaskStep() const;
    bool IngMainQuest() const { return CurrentUserMainQuestData(); }
    /// The current quest counts this right now.
    bool IsCounting(EQUEST_CONDITIONS_TYPE kind) const;
    /// The player has come far enough for the current quest to begin.
    bool CheckWaitingQuest() const;
    bool CheckCanBossChallenge() const;
    /// Looks for the next quest, tells of it, and begins it.
    void CheckAndActiveMainQuest();
    /// The same where the player returns to the stage that the quest waits for; false elsewhere.
    bool CheckNotComplatePreveQuest();

    // --- its scenes ---
    void SetCurrentMainQuestUnlockPanel();  ///< what the quest opens can be used from here on
    void UpdateGuide();                     ///< a task is told to its end
    void EndMainQuestProduction();
    void FailedMainQuest();  ///< it begins anew next time
    void ClearCurrentMainQuest();

    using QuestEvent = engine::Event<const MainQuestData&>;
    QuestEvent OnStartMainQuest, OnOpenMainQuestContents, OnClearMainQuest;
    engine::Event<const MainQuestData*> OnChangedMainQuest;  ///< its progress, or which one it is

    /// Where each of a quest's tasks can be worked at: the hero's level, the stage, then its own.
    std::vector<std::function<void()>> GetShortCutFuncList(const MainQuestData* quest) const;

    // --- every day ---
    const std::vector<DailyQuestData>& GetDailyQuestDataList() const;
    const DailyQuestData* GetCurrentFocusDailyQuest() const;
    void SwitchFocusDailyQuest(const DailyQuestData& quest);
    /// The main quest that brings them and the achievements.
    static constexpr const char* unlock_achivements_quest_key = "Achievements";
    void SetUnlockDailyQuest();
    /// Gives the reward once; nothing when there is none to take.
    std::vector<DropItemData> ReceiveDailyQuestRewardItem(const DailyQuestData& quest);
    void ClearDailyQuest(const DailyQuestData& quest);
    engine::Event<const DailyQuestData*> OnChangedDailyQuest;

    // --- achievements ---
    const std::vector<AchievementData>& GetAchievementDataList() const;
    /// What a level asks for.
    static double GetAchievementsMaxAccumulate(const AchievementData& achievement, int level);
    /// One level's reward, the oldest first.
    std::vector<DropItemData> ReceiveAchievementRewardItem(const AchievementData& achievement);
    /// Raises its level past every threshold that the count has reached.
    void ClearAchievement(const AchievementData& achievement);
    engine::Event<const AchievementData&> OnChangedAchievement;

    // --- the idle hint: a bubble after three minutes without progress ---
    void StopAnthingActionTime();
    void ResumeAnthingActionTime();

  private:
    void listenToItems();
    void listenToBattle();

    void CountForMainQuest(const Deed& deed);
    void CheckMainComplateQuest();
    void StartMainQuestProduction();

    void renewDailyQuests();
    void UpdateDailyQuest(const Deed& deed);
    void NotComplateDailyQuestFocus();
    void SetupAchievements();
    void UpdateAcheiveQuest(const Deed& deed);
    void waitForPlayer();

    const MainQuestData* m_CurrentMainQuestData = nullptr;
    const MainQuestData* m_IngMainQuestData = nullptr;  ///< the one that was announced last
    bool begun_ = false;                                ///< the current one, since the battle scene came up
    bool isNewStage_ = false;                           ///< the last fight led there
    bool m_UnlockDailyQuest = false, m_bCanCheckAnthingAction = true;
    float m_fCurAnthingActionTime = 0;  ///< since the last step towards the current quest
};

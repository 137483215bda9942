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
    /// The rewards of a quest of any kind.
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
    /// The first quest that is not cleared, started or not; none when all are cleared.
    const MainQuestData* CurrentMainQuestData() const { return m_CurrentMainQuestData; }
    /// Its saved record; none until it has started.
    UserDetailMainQuestData* CurrentUserMainQuestData() const;
    int CurrentMainQuestTaskStep() const;
    bool IngMainQuest() const { return CurrentUserMainQuestData(); }
    /// Whether the current quest counts this kind of deed right now.
    bool IsCounting(EQUEST_CONDITIONS_TYPE kind) const;
    /// Whether the player meets the requirements for the current quest to start.
    bool CheckWaitingQuest() const;
    bool CheckCanBossChallenge() const;
    /// Finds the next quest, announces it and starts it.
    void CheckAndActiveMainQuest();
    /// The same when the player returns to the stage that the quest waits for; false elsewhere.
    bool CheckNotComplatePreveQuest();

    // --- its scenes ---
    void SetCurrentMainQuestUnlockPanel();  ///< unlocks the quest's content
    void UpdateGuide();                     ///< completes the current guided task
    void StartMainQuestProduction();
    void EndMainQuestProduction();
    void FailedMainQuest();  ///< the quest restarts next time
    void ClearCurrentMainQuest();

    using QuestEvent = engine::Event<const MainQuestData&>;
    QuestEvent OnStartMainQuest, OnOpenMainQuestContents, OnClearMainQuest;
    engine::Event<const MainQuestData*> OnChangedMainQuest;  ///< its progress changed, or the next quest began

    /// A shortcut for each of a quest's tasks: the hero's level, the stage, then its own.
    std::vector<std::function<void()>> GetShortCutFuncList(const MainQuestData* quest) const;

    // --- daily quests ---
    const std::vector<DailyQuestData>& GetDailyQuestDataList() const;
    const DailyQuestData* GetCurrentFocusDailyQuest() const;
    void SwitchFocusDailyQuest(const DailyQuestData& quest);
    /// Moves the focus to the first quest whose reward is not claimed yet.
    void NotComplateDailyQuestFocus();
    /// The main quest that unlocks daily quests and achievements.
    static constexpr const char* unlock_achivements_quest_key = "Achievements";
    void SetUnlockDailyQuest();
    /// Gives the reward once; nothing when there is none to take.
    std::vector<DropItemData> ReceiveDailyQuestRewardItem(const DailyQuestData& quest);
    void ClearDailyQuest(const DailyQuestData& quest);
    engine::Event<const DailyQuestData*> OnChangedDailyQuest;

    // --- achievements ---
    const std::vector<AchievementData>& GetAchievementDataList() const;
    /// The goal of an achievement's level.
    static double GetAchievementsMaxAccumulate(const AchievementData& achievement, int level);
    /// Claims the oldest unclaimed level's reward.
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

    void renewDailyQuests();
    void UpdateDailyQuest(const Deed& deed);
    void SetupAchievements();
    void UpdateAcheiveQuest(const Deed& deed);
    void waitForPlayer();

    const MainQuestData* m_CurrentMainQuestData = nullptr;
    const MainQuestData* m_IngMainQuestData = nullptr;  ///< the one that was announced last
    bool begun_ = false;                                ///< the current quest has started since the scene loaded
    bool isNewStage_ = false;                           ///< the last fight opened a new stage
    bool m_UnlockDailyQuest = false, m_bCanCheckAnthingAction = true;
    float m_fCurAnthingActionTime = 0;  ///< seconds since the last progress on the current quest
};

/*
 * Moves main quests, daily quests and achievements through their states by setting flags on saved
 * records. Main quest and achievement records are made on first need, while daily ones are
 * replaced as a whole set. The methods that start, clear, fail or reset something call send
 * themselves; the main quest getters, the sorting and the choice of the shown daily quest do not.
 */
#include "save/user_quest_data.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"

// The quest table is asked first, even if a record exists. A saved quest that is no longer in the
// table therefore gives null here, though the DontMakeData lookup still finds it.
UserDetailMainQuestData* UserQuestData::GetUserDetailMainQuestData(int id) {
    const MainQuestData* quest = game().DataManager()->serializableMainQuestData.find(id);
    return quest ? &GetUserDetailMainQuestData(*quest) : nullptr;
}

UserDetailMainQuestData& UserQuestData::GetUserDetailMainQuestData(const MainQuestData& quest) {
    if (auto* mine = GetUserDetailMainQuestDataDontMakeData(quest.id)) return *mine;
    UserDetailMainQuestData& made = userDetailMainQuestDatas.add();
    // The id must be set before sorting, since the sort goes by it. Returning the reference
    // afterwards counts on the sort leaving the record at its address.
    made.id = quest.id;
    SortingMainQuest();
    return made;
}

UserDetailMainQuestData* UserQuestData::StartMainQuest(int id) {
    UserDetailMainQuestData* mine = GetUserDetailMainQuestData(id);
    if (!mine) return nullptr;
    // bReceivedGift is deliberately absent from this reset: it has to outlive a restart, or the
    // gift would be given twice.
    mine->bReceivedReward = mine->bCleared = false;
    mine->bProceeding = true;
    mine->task_step = 0;
    send({"userDetailMainQuestDatas"});
    return mine;
}

// Makes the record if the quest was never started, so a quest can be cleared directly. The reward
// is marked as not yet taken.
void UserQuestData::ClearMainQuest(int id) {
    UserDetailMainQuestData* mine = GetUserDetailMainQuestData(id);
    if (!mine) return;
    mine->bReceivedReward = mine->bProceeding = false;
    mine->bCleared = true;
    send({"userDetailMainQuestDatas"});
}

void UserQuestData::FailedMainQuest(int id) {
    // Uses the lookup that makes nothing, so failing a quest without a record changes nothing.
    // Otherwise a record with the gift taken is reduced to its id and that flag, and one without
    // it is removed.
    UserDetailMainQuestData* mine = GetUserDetailMainQuestDataDontMakeData(id);
    if (!mine) return;
    // The next try starts from nothing, but must not pay the gift again.
    if (mine->bReceivedGift) *mine = {{.id = id}, 0, true};
    else userDetailMainQuestDatas.remove(mine);
    send({"userDetailMainQuestDatas"});
}

void UserQuestData::ResetDailyQuest(const std::vector<const DailyQuestData*>& quests) {
    // Yesterday's progress is dropped before the new records are added, so a quest drawn again
    // starts afresh.
    userDetailDailyQuestDatas.clear();
    dailyQuestResetTimeStamp = game().TimeManager()->GetTimeStampAddDays(1);
    for (const DailyQuestData* quest : quests) {
        UserDetailDailyQuestData& mine = userDetailDailyQuestDatas.add();
        mine.id = quest->id;
        mine.curQuestCount = quest->cleared_start_count;
        mine.maxQuestCount = quest->cleared_max_count;
        mine.bProceeding = true;
    }
    // Has to follow the loop, as only records already in the list can be marked. An empty draw
    // leaves no quest shown.
    if (!quests.empty()) SetViewDailyQuest(quests.front()->id);
    daily_quest_reward_received_step = 0;
    send({"dailyQuestResetTimeStamp", "userDetailDailyQuestDatas", "daily_quest_reward_received_step"});
}

void UserQuestData::SetViewDailyQuest(int id) {
    // Clears the flag on the others in the same pass, so with unique ids at most one quest is
    // shown. An id that is not in the list leaves none.
    for (auto& quest : userDetailDailyQuestDatas) quest.bShowingQuest = quest.id == id;
}

UserDetailAchievementsData& UserQuestData::MakeUserDetailAchievementsData(const AchievementData& achievement) {
    // An existing achievement is returned untouched and unsent, which keeps its progress when this
    // is called again.
    if (auto* mine = GetUserDetailAchievementsData(achievement.id)) return *mine;
    UserDetailAchievementsData& mine = userDetailAchievementsDatas.add();
    mine.id = achievement.id;
    // Equal steps mean that no reward is waiting yet. With start_level 1 and start_clear_count
    // 100, both steps are 1 and both maximums are 100.
    mine.step = mine.received_step = achievement.start_level;
    mine.maxAccumulateCount = achievement.start_clear_count;
    // The cast drops a fraction; maxAccumulateCount keeps the full double.
    mine.maxQuestCount = int(achievement.start_clear_count);
    mine.bProceeding = true;
    send({"userDetailAchievementsDatas"});
    return mine;
}

UserDetailMainQuestData* UserQuestData::GetUserDetailMainQuestDataDontMakeData(int id) const {
    return userDetailMainQuestDatas.find(&UserDetailMainQuestData::id, id);
}

// Runs on loading and after each record made here, which keeps the highest id in front.
void UserQuestData::SortingMainQuest() { userDetailMainQuestDatas.sortDown(&UserDetailMainQuestData::id); }

UserDetailDailyQuestData* UserQuestData::GetUserDetailDailyQuestData(int id) const {
    return userDetailDailyQuestDatas.find(&UserDetailDailyQuestData::id, id);
}

UserDetailDailyQuestData* UserQuestData::GetFocusUserDetailDailyQuestData() const {
    // Null when no daily quest is marked as shown.
    return userDetailDailyQuestDatas.find(&UserDetailDailyQuestData::bShowingQuest, true);
}

UserDetailAchievementsData* UserQuestData::GetUserDetailAchievementsData(int id) const {
    return userDetailAchievementsDatas.find(&UserDetailAchievementsData::id, id);
}

// Daily quests. One is in focus: the HUD's tracker follows it.
#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

static UserQuestData& saved() { return game().UserManager()->m_UserQuestData; }
constexpr const char* column = "userDetailDailyQuestDatas";

const std::vector<DailyQuestData>& QuestManager::GetDailyQuestDataList() const {
    return game().DataManager()->serializableDailyQuestData.datas;
}

// The login is reported after the reset, so that it counts towards the renewed quests instead of
// being wiped with the old ones.
void QuestManager::renewDailyQuests() {
    saved().ResetDailyQuest(all(GetDailyQuestDataList()));
    OnChangedDailyQuest(GetCurrentFocusDailyQuest());
    report(EQUEST_CONDITIONS_TYPE::QCT_LOGIN, 1);
}

void QuestManager::UpdateDailyQuest(const Deed& deed) {
    // While daily quests are locked their deeds are dropped, not kept for later.
    if (!m_UnlockDailyQuest) return;
    for (const DailyQuestData* quest :
         all(GetDailyQuestDataList(), &DailyQuestData::quest_conditions_type, deed.kind)) {
        auto* mine = saved().GetUserDetailDailyQuestData(quest->id);
        // A cleared quest stops counting, so its count stays where it was when it cleared.
        if (!mine || mine->bCleared) continue;
        mine->curQuestCount = int(deed.addedTo(mine->curQuestCount));
        // The count may overshoot: 8 and a deed of 5 against a maximum of 10 store 13 and clear
        // the quest.
        if (mine->curQuestCount >= mine->maxQuestCount) ClearDailyQuest(*quest);
        saved().sendAlong(column);
        OnChangedDailyQuest(quest);
    }
}

// Sets flags only; the caller sends the column and announces the change.
void QuestManager::ClearDailyQuest(const DailyQuestData& quest) {
    auto* mine = saved().GetUserDetailDailyQuestData(quest.id);
    if (!mine) return;
    mine->bCleared = true;
    mine->bProceeding = false;
}

std::vector<DropItemData> QuestManager::ReceiveDailyQuestRewardItem(const DailyQuestData& quest) {
    auto* mine = saved().GetUserDetailDailyQuestData(quest.id);
    if (!mine || !mine->bCleared || mine->bReceivedReward) return {};
    // Set before the focus moves below, which looks for a quest with this flag unset and so passes
    // over the one just paid.
    mine->bReceivedReward = true;
    saved().sendAlong(column);  // with the reward, or not at all
    const std::vector<DropItemData> rewards = rewardsOf(quest);
    game().ItemManager()->AddItem(rewards);
    NotComplateDailyQuestFocus();
    OnChangedDailyQuest(&quest);  // after the last claim the focus does not move
    return rewards;
}

// --- the one in focus ---

const DailyQuestData* QuestManager::GetCurrentFocusDailyQuest() const {
    const auto* mine = saved().GetFocusUserDetailDailyQuestData();
    return mine ? game().DataManager()->serializableDailyQuestData.find(mine->id) : nullptr;
}

void QuestManager::SwitchFocusDailyQuest(const DailyQuestData& quest) {
    saved().SetViewDailyQuest(quest.id);
    saved().sendAlong(column);
    OnChangedDailyQuest(&quest);
}

void QuestManager::NotComplateDailyQuestFocus() {
    for (const DailyQuestData& quest : GetDailyQuestDataList()) {
        const auto* mine = saved().GetUserDetailDailyQuestData(quest.id);
        // The first unclaimed quest in table order takes the focus, whether it is still running or
        // cleared and waiting to be claimed. If all are paid the loop ends without a change.
        if (mine && !mine->bReceivedReward) return SwitchFocusDailyQuest(quest);
    }
}

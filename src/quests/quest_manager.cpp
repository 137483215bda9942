/*
 * Connects the quest events, prepares the quests when the battle scene comes up, answers look-ups
 * and times the idle hint. Init adds the lasting listeners; InGameSetup then renews the state of
 * each scene. Fixed quest data comes from the DataManager, and what the player has cleared from
 * the UserManager's saved record. m_CurrentMainQuestData links the parts: without a current quest
 * the idle timer does not run and the new quest notice is hidden.
 */
#include "quests/quest_manager.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/scene/scenes.h"
#include "quests/quest_bubble.h"
#include "quests/ui_quest_notice_popup.h"
#include "save/clock_resets.h"
#include "save/user_manager.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/content_lock.h"

COMPONENT(QuestManager);
MANAGER(QuestManager, "QuestManager");

/// Local and developer mode skip the early quests, so that features can be tried at once.
static void skipToDummy() {
    const MainQuestData* dummy = game().QuestManager()->GetMainQuestData("Dummy");
    if (!dummy) return;
    UserManager& saved = *game().UserManager();
    // Only ever raises a value: level 30 with a target of 10 stays 30, level 5 becomes 10.
    auto raise = [](int& value, int to) { value = std::max(value, to); };
    raise(saved.m_UserCharacterData.level, dummy->target_character_level);
    raise(saved.m_UserMapData.maxStage, dummy->target_stage);
    raise(saved.m_UserMapData.stage, dummy->target_stage);
    for (auto& quest : game().QuestManager()->GetMainQuestDataList()) {
        // Compares ids, not positions, so the order of the list does not matter. The dummy quest
        // itself is left to the check below.
        if (quest.id >= dummy->id) continue;
        saved.m_UserQuestData.ClearMainQuest(quest.id);
        game().QuestManager()->questUnlocks(quest.keyword);  // the HUD's locks have looked already
    }
    // Developer mode starts anew each time, and that quest's scene would close whatever was opened to be looked at.
    if (game().m_UserDataType == eUserDataType::eNone) saved.m_UserQuestData.ClearMainQuest(dummy->id);
}

void QuestManager::explainQuest(const std::string& keyword) {
    game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(GetMainQuestData(keyword));
}

void QuestManager::Init() {
    OnStartMainQuest.add(this, [this](const MainQuestData& quest) { questStarted(quest.keyword); });
    OnOpenMainQuestContents.add(this, [this](const MainQuestData& quest) { questUnlocks(quest.keyword); });
    OnClearMainQuest.add(this, [this](const MainQuestData& quest) { questUnlocks(quest.keyword); });
    listenToItems();
    // Before anybody in the battle has looked at what the player has reached.
    engine::scenes().loaded.add(this, [](const std::string& scene) {
        if (scene == game().m_InGameSceneName && !game().IsBackEndServerData()) skipToDummy();
    });
}

void QuestManager::InGameSetup() {
    listenToBattle();
    begun_ = false;
    SetupAchievements();
    // Set before the daily reset is registered, since the reset's last function reads this flag.
    m_UnlockDailyQuest = CheckClearedMainQuest(unlock_achivements_quest_key);
    UserQuestData& saved = game().UserManager()->m_UserQuestData;
    // The last function reads the member when it is called, so a later SetUnlockDailyQuest takes
    // effect without registering again.
    clockResets().add(game().InGameManager(),
                      {saved, "dailyQuestResetTimeStamp", saved.dailyQuestResetTimeStamp,
                       [this] { renewDailyQuests(); }, nextMidnight, [this] { return m_UnlockDailyQuest; }});
    CheckAndActiveMainQuest();
    // Locks that were made before the saved game was final.
    ContentLock::setupAll();
    // Has to follow CheckAndActiveMainQuest, which looks for the current quest.
    if (!m_CurrentMainQuestData) game().SubPopupPanel()->m_UIQuestNoticePopup->HideNewQuestNoticeCard();
}

void QuestManager::SetUnlockDailyQuest() {
    m_UnlockDailyQuest = true;
    // Asks for a check at once, as the reset's condition has just become true.
    clockResets().check();
}

void QuestManager::onFrame() {
    if (!game().InGameManager()) return;
    waitForPlayer();
}

// --- look-ups ---

const std::vector<MainQuestData>& QuestManager::GetMainQuestDataList() const {
    return game().DataManager()->serializableMainQuestData.datas;
}
const MainQuestData* QuestManager::GetMainQuestData(int id) const {
    return game().DataManager()->serializableMainQuestData.find(id);
}
const MainQuestData* QuestManager::GetMainQuestData(const std::string& keyword) const {
    return first(GetMainQuestDataList(), &MainQuestData::keyword, keyword);
}

bool QuestManager::CheckClearedMainQuest(int id) const {
    const auto* mine = game().UserManager()->m_UserQuestData.GetUserDetailMainQuestDataDontMakeData(id);
    // Three things must hold: a saved record exists, it is marked cleared, and the id is still in
    // the quest data. A missing record counts as not cleared.
    return mine && mine->bCleared && GetMainQuestData(id);
}
bool QuestManager::CheckClearedMainQuest(const std::string& keyword) const {
    const MainQuestData* quest = GetMainQuestData(keyword);
    return quest && CheckClearedMainQuest(quest->id);
}
bool QuestManager::CheckCurrentMainQuest(const std::string& keyword) const {
    return m_CurrentMainQuestData && m_CurrentMainQuestData->keyword == keyword;
}

std::vector<DropItemData> QuestManager::rewardsOf(const QuestDataBase& quest) {
    // A bonus in percent on top of the full amount.
    const double more = game().NumericalControlManager()->m_IncreaseQuestReward.m_fMultiplyNumerical;
    std::vector<DropItemData> rewards;
    // Ids and amounts are paired by index, so the amounts need at least as many entries as the
    // ids. An id without item data is skipped. The result is rounded down: an amount of 5 with a
    // bonus of 50 gives 5 * 150 / 100 = 7.5, so 7.
    for (size_t i = 0; i < quest.reward_item_id.size(); i++)
        if (const ItemDataBase* item = game().DataManager()->GetItemData(quest.reward_item_id[i]))
            rewards.push_back({item, std::floor(quest.reward_item_amount[i] * (100 + more) / 100)});
    return rewards;
}

// --- the idle hint ---

constexpr float m_fAnthingActionTimeLength = 180;

void QuestManager::StopAnthingActionTime() {
    m_fCurAnthingActionTime = 0;
    m_bCanCheckAnthingAction = false;
    if (QuestBubble* bubble = QuestBubble::one()) bubble->HideQuestBubble();
}

void QuestManager::ResumeAnthingActionTime() {
    // With no quest left there is nothing to remind of, so this stops the timer and hides the
    // bubble instead.
    if (!m_CurrentMainQuestData) return StopAnthingActionTime();
    m_fCurAnthingActionTime = 0;
    m_bCanCheckAnthingAction = true;
}

void QuestManager::waitForPlayer() {
    // Returns before the time is added, so outside the road scene the count pauses and keeps its
    // value.
    if (game().m_GameType != EGAME_TYPE::GT_INGAME || !m_CurrentMainQuestData || !m_bCanCheckAnthingAction) return;
    m_fCurAnthingActionTime += engine::frameTime().step();
    if (m_fCurAnthingActionTime <= m_fAnthingActionTimeLength) return;
    // Starting over lets the hint come again after another 180 seconds; the checking flag stays
    // on.
    m_fCurAnthingActionTime = 0;
    if (QuestBubble* bubble = QuestBubble::one()) bubble->ShowQuestBubble();
}

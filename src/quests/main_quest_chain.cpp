// How the story goes on: one quest after the other, each in its tasks.
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/progress.h"
#include "core/texts.h"
#include "items/item_manager.h"
#include "online/chat/ui_chat_message_popup.h"
#include "quests/main_quest_result_panel.h"
#include "quests/main_quest_task.h"
#include "quests/quest_manager.h"
#include "quests/quest_scenes.h"
#include "quests/ui_quest_notice_popup.h"
#include "save/user_manager.h"
#include "ui/stack/sub_popup_panel.h"

using enum EGAME_TYPE;
using enum EQUEST_CONDITIONS_TYPE;

static UserManager& saved() { return *game().UserManager(); }

// --- progress ---

UserDetailMainQuestData* QuestManager::CurrentUserMainQuestData() const {
    // begun_ is tested first because the quest pointer is dereferenced without a null check of its
    // own. A null result tells the counting methods below that no quest is under way.
    return begun_ ? saved().m_UserQuestData.GetUserDetailMainQuestDataDontMakeData(m_CurrentMainQuestData->id)
                  : nullptr;
}

int QuestManager::CurrentMainQuestTaskStep() const {
    const auto* mine = CurrentUserMainQuestData();
    return mine ? taskStep(*m_CurrentMainQuestData, *mine) : 0;
}

bool QuestManager::IsCounting(EQUEST_CONDITIONS_TYPE kind) const {
    // Only the task at the current step is compared. With task_step 1, slot 1 decides, and the
    // quest's other tasks count nothing.
    return begun_ && m_CurrentMainQuestData->quest_conditions_type_tasks[size_t(CurrentMainQuestTaskStep())] == kind;
}

static bool hasLevelFor(const MainQuestData& quest) {
    return saved().m_UserCharacterData.level >= quest.target_character_level;
}

bool QuestManager::CheckWaitingQuest() const {
    const MainQuestData* quest = m_CurrentMainQuestData;
    // This tests maxStage, while CheckAndActiveMainQuest tests stage. With maxStage 20, stage 12
    // and a target of 15, the quest waits here but does not begin there.
    return quest && saved().m_UserMapData.maxStage >= quest->target_stage && hasLevelFor(*quest);
}

bool QuestManager::CheckCanBossChallenge() const {
    const MainQuestData* quest = m_CurrentMainQuestData;
    if (!quest) return true;
    // The level matters only right before the quest's stage. For target 10 a hero below the level
    // is refused at maxStage 9, but not yet at 8.
    if (!hasLevelFor(*quest) && saved().m_UserMapData.maxStage + 1 == quest->target_stage) return false;
    // These are done on the road. A task that counts bosses needs the fights.
    for (auto task : {QCT_REACH_LEVEL, QCT_MONSTER_KILL, QCT_GOLDEN_PIG_KILL, QCT_CATCH_FLY_BOX})
        if (IsCounting(task)) return false;
    return true;
}

// --- the next quest ---

static const MainQuestData* firstOpenQuest() {
    const QuestManager& quests = *game().QuestManager();
    const MainQuestData* next = nullptr;
    // The lowest index wins, whatever the order of the list. The loop variable must stay a
    // reference, since its address is returned and a copy would be gone by then.
    for (const MainQuestData& quest : quests.GetMainQuestDataList())
        if ((!next || quest.index < next->index) && !quests.CheckClearedMainQuest(quest.id)) next = &quest;
    return next;
}

/// Some begin only in a boss fight, all others only on the road.
static bool mayBeginHere(const MainQuestData& quest) {
    switch (game().m_GameType) {
        case GT_INGAME: return !quest.begins_at_boss;
        case GT_INGAME_BOSS: return quest.begins_at_boss;
        case GT_TOWN:
        case GT_ARENA: return true;
        // A game type without a case of its own starts no quest.
        default: return false;
    }
}

static void announce(const MainQuestData& quest) {
    const std::string name = nameOf(quest.textcode_name);
    chat().OnSystemChat_StartMainQuest(name);
    game().SubPopupPanel()->m_UIQuestNoticePopup->ShowNewQuestNoticeCard(ownText("신규 퀘스트 [{0}]", {name}));
}

void QuestManager::CheckAndActiveMainQuest() {
    if (MainQuestResultPanel::one().node().isVisible()) return;  // one after the other
    if (begun_) return;
    const MainQuestData* quest = m_CurrentMainQuestData = firstOpenQuest();
    // Listeners are told before the null check, so they also learn when no open quest is left.
    OnChangedMainQuest(quest);
    if (!quest) return;
    // The exchange stores the new quest and yields the old one, so repeated calls for a waiting
    // quest announce it once. It stands before the conditions, so a quest is announced even if it
    // can't begin yet.
    if (std::exchange(m_IngMainQuestData, quest) != quest) announce(*quest);
    // Leaving here keeps begun_ false, so a later call tries again.
    if (saved().m_UserMapData.stage < quest->target_stage || !hasLevelFor(*quest) || !mayBeginHere(*quest)) return;
    saved().m_UserQuestData.StartMainQuest(quest->id);
    // Must be set before the scene is over: EndMainQuestProduction runs UpdateGuide, which does
    // nothing while begun_ is false.
    begun_ = true;
    StartMainQuestProduction();
}

bool QuestManager::CheckNotComplatePreveQuest() {
    // Taken before the call, which may pick another quest. True means that the stage matches, not
    // that the quest began.
    const bool waitsHere =
        m_CurrentMainQuestData && saved().m_UserMapData.stage == m_CurrentMainQuestData->target_stage;
    if (waitsHere) CheckAndActiveMainQuest();
    return waitsHere;
}

// --- its scenes ---

void QuestManager::StartMainQuestProduction() {
    OnStartMainQuest(*m_CurrentMainQuestData);
    // The characters stand still until EndMainQuestProduction restarts them, so a started scene
    // has to end there.
    game().InGameManager()->CharacterManager->StopAllCharacter();
    QuestScenes::get().ShowProduction(*m_CurrentMainQuestData);
    StopAnthingActionTime();
}

void QuestManager::EndMainQuestProduction() {
    game().InGameManager()->CharacterManager->RestartAllCharacter();
    UpdateGuide();
}

void QuestManager::SetCurrentMainQuestUnlockPanel() {
    if (m_CurrentMainQuestData) OnOpenMainQuestContents(*m_CurrentMainQuestData);
}

// --- its tasks ---

void QuestManager::UpdateGuide() {
    auto* mine = CurrentUserMainQuestData();
    if (!mine) return;
    // Coming here is all that a guide task asks for, so it is stepped over without a count.
    if (IsCounting(QCT_GUIDE)) mine->task_step++;
    CheckMainComplateQuest();
    m_fCurAnthingActionTime = 0;
    OnChangedMainQuest(m_CurrentMainQuestData);
}

void QuestManager::CountForMainQuest(const Deed& deed) {
    auto* mine = CurrentUserMainQuestData();
    if (!mine) return;
    if (IsCounting(deed.kind)) {
        m_fCurAnthingActionTime = 0;
        // The deed works out the new total from the old one, and the result replaces the count.
        mine->curQuestCount = int(deed.addedTo(mine->curQuestCount));
        CheckMainComplateQuest();
    }
    OnChangedMainQuest(m_CurrentMainQuestData);
}

void QuestManager::CheckMainComplateQuest() {
    const MainQuestData& quest = *m_CurrentMainQuestData;
    // Both pointers are dereferenced unchecked; UpdateGuide and CountForMainQuest make sure of the
    // record before they call.
    auto& mine = *CurrentUserMainQuestData();
    const int step = taskStep(quest, mine);
    // The step is capped to the last task, so the comparison fails once task_step has passed it.
    // With two tasks, task_step 1 and 5 of 5 reached, task_step becomes 2 and the quest is cleared
    // below. Guide tasks are left out because UpdateGuide advances them.
    if (mine.task_step == step && !IsCounting(QCT_GUIDE) &&
        reachedOf(quest, step, mine) >= quest.conditions_count_tasks[size_t(step)])
        mine.task_step++;
    if (mine.task_step >= quest.quest_task_step_max) ClearCurrentMainQuest();
}

void QuestManager::ClearCurrentMainQuest() {
    if (!m_CurrentMainQuestData) return;
    const MainQuestData& quest = *m_CurrentMainQuestData;
    saved().m_UserQuestData.ClearMainQuest(quest.id);
    // m_CurrentMainQuestData stays set, since the callers still pass it to their listeners after
    // this method returns.
    begun_ = false;
    std::vector<DropItemData> rewards = rewardsOf(quest);
    // Paid before the panel opens, so the reward doesn't depend on the player closing it.
    game().ItemManager()->AddItem(rewards);
    reportProgress("quest \"" + quest.keyword + "\" done");
    if (quest.keyword == unlock_achivements_quest_key) SetUnlockDailyQuest();
    OnClearMainQuest(quest);
    m_fCurAnthingActionTime = 0;
    m_bCanCheckAnthingAction = true;

    MainQuestResultPanel& panel = MainQuestResultPanel::one();
    // Registered before the panel is shown. The name is stored in the callback because that runs
    // after this method has returned; only then is the next quest looked for.
    panel.OnClosePanel.add([this, name = nameOf(quest.textcode_name)] {
        chat().OnSystemChat_EndMainQuest(name);
        CheckAndActiveMainQuest();
    });
    panel.ShowMainQuestResultPanel(quest, rewards);
}

void QuestManager::FailedMainQuest() {
    if (!m_CurrentMainQuestData) return;
    // The quest stays current and m_IngMainQuestData is untouched, so the same quest can begin
    // again without a second announcement.
    begun_ = false;
    saved().m_UserQuestData.FailedMainQuest(m_CurrentMainQuestData->id);
    OnChangedMainQuest(m_CurrentMainQuestData);
}

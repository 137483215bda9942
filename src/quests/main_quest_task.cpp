/*
 * Works out how far the player is in a main quest, from the quest's data and the saved record.
 * reachedOf reads either a level or stage from the save or the record's own counter, and both the
 * quest chain and the task list rely on it. tasksOf puts the two starting conditions before the
 * quest's own tasks, and currentTask picks the row to point at. Nothing here changes the save.
 */
#include "quests/main_quest_task.h"

#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

using enum EQUEST_CONDITIONS_TYPE;

static UserManager& saved() { return *game().UserManager(); }

int taskStep(const MainQuestData& quest, const UserDetailMainQuestData& mine) {
    // A finished quest has task_step equal to the number of tasks; the cap keeps the index valid.
    // With 3 tasks, 3 becomes 2.
    return std::min(mine.task_step, quest.quest_task_step_max - 1);
}

static int companionLevel(ePartyType type) {
    const PartyData* row = first(game().DataManager()->serializablePartyData.datas, &PartyData::party_type, type);
    const auto* member = row ? saved().m_UserPartyData.GetUserDetailPartyData(row->id) : nullptr;
    // A companion without a data row or a saved record counts as level 0.
    return member ? member->level : 0;
}

int reachedOf(const MainQuestData& quest, int step, const UserDetailMainQuestData& mine) {
    const auto kind = quest.quest_conditions_type_tasks[size_t(step)];
    switch (kind) {
        case QCT_REACH_LEVEL: return saved().m_UserCharacterData.level;
        case QCT_REACH_STAGE: return saved().m_UserMapData.maxStage;
        case QCT_REACH_FAIRY_LEVEL: return saved().m_UserFairyData.level;
        case QCT_REACH_WIZARD_LEVEL:
        case QCT_REACH_WARRIOR_LEVEL:
        case QCT_REACH_SHOOTER_LEVEL:
        // Relies on both enums having the same order: the kind one above QCT_REACH_WIZARD_LEVEL
        // becomes ePartyType 1.
        case QCT_REACH_SUMMONER_LEVEL: return companionLevel(ePartyType(int(kind) - int(QCT_REACH_WIZARD_LEVEL)));
        default: return mine.curQuestCount;
    }
}

static const char* nameOfTask(EQUEST_CONDITIONS_TYPE kind) {
    switch (kind) {
        case QCT_REACH_LEVEL: return "캐릭터 레벨 업";
        case QCT_MONSTER_KILL: return "몬스터 잡기";
        case QCT_BOSS_MONSTER_KILL: return "보스 잡기";
        case QCT_GOLDEN_PIG_KILL: return "황금돼지 잡기";
        case QCT_REACH_STAGE: return "name_reach_stage";
        default: return nullptr;
    }
}

static MainQuestTask ownTask(const MainQuestData& quest, int step, const UserDetailMainQuestData& mine) {
    const auto i = size_t(step);
    const char* name = nameOfTask(quest.quest_conditions_type_tasks[i]);
    // Kinds without a common name use the quest's own text and leave the goal at 0, so count()
    // stays empty.
    if (!name) return {MainQuestTask::Active, ownText(quest.textcode_name_quest_tasks[i])};
    return {MainQuestTask::Active, ownText(name), reachedOf(quest, step, mine), quest.conditions_count_tasks[i]};
}

std::vector<MainQuestTask> tasksOf(const MainQuestData& quest) {
    using enum MainQuestTask::State;
    std::vector<MainQuestTask> tasks{
        {Active, ownText("name_reach_level"), saved().m_UserCharacterData.level, quest.target_character_level},
        {Active, ownText("name_reach_stage"), saved().m_UserMapData.stage, quest.target_stage},
    };
    bool mayBegin = game().QuestManager()->CheckCurrentMainQuest(quest.keyword);
    for (MainQuestTask& task : tasks) {
        if (task.now >= task.goal) task.state = Done;
        // Stays true only for the current quest with level and stage both met; otherwise its own
        // tasks remain Waiting unless it is cleared.
        mayBegin = mayBegin && task.state == Done;
    }
    const auto* known = saved().m_UserQuestData.GetUserDetailMainQuestDataDontMakeData(quest.id);
    const UserDetailMainQuestData mine = known ? *known : UserDetailMainQuestData();
    for (int step = 0; step < quest.quest_task_step_max; step++) {
        const int now = taskStep(quest, mine);
        tasks.push_back(ownTask(quest, step, mine));
        // With three tasks and step 1 current, the states are Done, Active, Waiting. A cleared
        // quest has all of them Done, which the capped step alone could not show.
        tasks.back().state = mine.bCleared || (mayBegin && step < now) ? Done
                             : mayBegin && step == now                 ? Active
                                                                       : Waiting;
    }
    return tasks;
}

size_t currentTask(const std::vector<MainQuestTask>& tasks) {
    for (size_t i = 0; i < tasks.size(); i++)
        if (tasks[i].state == MainQuestTask::Active) return i;
    // The list must not be empty, or the subtraction wraps around. tasksOf meets this with its two
    // fixed rows.
    return tasks.size() - 1;
}

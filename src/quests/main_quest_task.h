#pragma once
#include "data/quests.h"

struct UserDetailMainQuestData;

/// One task of a main quest, as the screens show it.
struct MainQuestTask {
    enum State { Done, Active, Waiting } state;
    std::string name;
    int now = 0, goal = 0;  ///< without a goal nothing is counted

    /// "3/5"
    std::string count() const { return goal ? std::to_string(now) + "/" + std::to_string(goal) : ""; }
};

/// The quest's required hero level and stage, then its own tasks in order.
std::vector<MainQuestTask> tasksOf(const MainQuestData& quest);
/// The index of the current task; the last one if the quest is done.
size_t currentTask(const std::vector<MainQuestTask>& tasks);

/// The index of the current one among the quest's own tasks.
int taskStep(const MainQuestData& quest, const UserDetailMainQuestData& mine);
/// The player's progress on that task. A level counts whenever it was reached.
int reachedOf(const MainQuestData& quest, int step, const UserDetailMainQuestData& mine);

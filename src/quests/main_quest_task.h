#pragma once
#include "data/quests.h"

struct UserDetailMainQuestData;

/// Something that a main quest asks for, as the screens show it.
struct MainQuestTask {
    enum State { Done, Active, Waiting } state;
    std::string name;
    int now = 0, goal = 0;  ///< without a goal nothing is counted

    /// "3/5"
    std::string count() const { return goal ? std::to_string(now) + "/" + std::to_string(goal) : ""; }
};

/// The hero's level and the stage that it waits for, then its own tasks in their order.
std::vector<MainQuestTask> tasksOf(const MainQuestData& quest);
/// The one to be done now, by its place among them; of a quest that is done the last.
size_t currentTask(const std::vector<MainQuestTask>& tasks);

/// Which of its own tasks the quest has come to.
int taskStep(const MainQuestData& quest, const UserDetailMainQuestData& mine);
/// How far the player has come with it. What is a level counts from the start, whenever it was reached.
int reachedOf(const MainQuestData& quest, int step, const UserDetailMainQuestData& mine);

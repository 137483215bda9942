#include "quests/quest_manager.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "save/user_manager.h"
#include "ui/neighbours.h"

COMPONENT(QuestManager);
MANAGER(QuestManager, "QuestManager");

void QuestManager::Init() {
    neighbours().isQuestCleared = [](const std::string& keyword) {
        auto* quests = game().QuestManager();
        return quests && quests->CheckClearedMainQuest(keyword);
    };
    OnStartMainQuest.add(this, [](const MainQuestData& quest) { neighbours().questStarted(quest.keyword); });
    OnClearMainQuest.add(this, [](const MainQuestData& quest) { neighbours().questCleared(quest.keyword); });
}

void QuestManager::InGameSetup() { told_ = game().UserManager()->m_UserMapData.maxStage; }

bool QuestManager::CheckClearedMainQuest(const std::string& keyword) const {
    for (auto& quest : game().DataManager()->serializableMainQuestData.datas)
        if (quest.keyword == keyword) return game().UserManager()->m_UserMapData.maxStage >= quest.target_stage;
    return false;
}

void QuestManager::UpdateReachStage(int furthest) {
    const int before = std::exchange(told_, std::max(told_, furthest));
    for (auto& quest : game().DataManager()->serializableMainQuestData.datas)
        if (quest.target_stage > before && quest.target_stage <= told_) {
            OnStartMainQuest(quest);
            OnClearMainQuest(quest);
        }
}

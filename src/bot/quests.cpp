// Rewards of quests and of attendance.
#include "bot/rules.h"
#include "core/game_manager.h"
#include "engine/widgets/button.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {
namespace {

UserQuestData& saved() { return game().UserManager()->m_UserQuestData; }

bool dailyRewardWaits() {
    for (const auto& quest : saved().userDetailDailyQuestDatas)
        if (quest.bCleared && !quest.bReceivedReward) return true;
    return false;
}

bool achievementWaits() {
    return std::ranges::any_of(game().QuestManager()->GetAchievementDataList(), [](const AchievementData& row) {
        const auto* mine = saved().GetUserDetailAchievementsData(row.id);
        return mine && mine->received_step < mine->step;
    });
}

Errand claimAll(int tab, const std::string& panel, bool (*waits)()) {
    if (!waits()) return {};
    auto claimButton = [panel]() -> Node* {
        for (const Node* card : findControl("UIQuestPopup", panel + "/List/Content")->children())
            if (Node* button = card->find("Status/ReceiveButton"); button && button->isVisible()) return button;
        return nullptr;
    };
    return {menu("UIQuestButton"), touch("UIQuestPopup", "TabList", tab),
            touch("a reward", claimButton).repeatWhile(waits)};
}

const Rule daily{"claim daily quests", [] { return claimAll(1, "DailyQuestPanel", dailyRewardWaits); }, 60};
const Rule achievements{"claim achievements", [] { return claimAll(2, "AchievementsPanel", achievementWaits); }, 120};

const Reflex always[] = {
    {"UIEffectPopup", "MainQuestResultPanel/TouchPanel"},
    {"UIDailyAttendancePopup", "ReceiveButton"},
    {"UIFirstAttendancePopup", "ReceiveButton"},
    {"UILevelupEventPopup", "ReceiveButton"},
};

}  // namespace
}  // namespace bot

// Rewards of quests and of attendance.
#include "battle/hud/main/waiting_marks.h"
#include "bot/rules.h"
#include "engine/widgets/button.h"
#include "quests/claims.h"
#include "ui/navigation.h"

using engine::Node;

namespace bot {
namespace {

// Collects rewards for quests, achievements and attendance. A check for waiting rewards decides
// whether an errand is worth starting, and the same check repeats the claiming touch until nothing
// waits. Quest cards are searched afresh for a visible button each time, since claiming changes
// which card has one.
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

// The tab number and the panel name must belong together, because the button is searched for in
// the named panel only.
const Rule daily{"claim daily quests", [] { return claimAll(1, "DailyQuestPanel", canClaimDailyQuest); }, 60};
const Rule achievements{"claim achievements", [] { return claimAll(2, "AchievementsPanel", canClaimAchievement); },
                        120};

Errand visit(const char* button, const char* popup) {
    // Captures the pointer by value, as the step outlives this call; the callers pass string
    // literals, which stay valid.
    auto waits = [popup] { return somethingWaitsAt(popup); };
    if (!waits()) return {};
    return {menu(button), touch(popup, "ReceiveButton").repeatWhile(waits)};
}

const Rule visits{"claim the daily visit",
                  [] {
                      // Until the quest is cleared the answer is an empty errand, without asking
                      // whether a reward waits.
                      return cleared("visit to the blacksmith")
                                 ? visit("UIDailyAttendanceButton", "UIDailyAttendancePopup")
                                 : Errand{};
                  },
                  300};
const Rule firstDays{"claim the first days", [] { return visit("FirstAttendanceButton", "UIFirstAttendancePopup"); },
                     300};
const Rule levelGifts{"claim level gifts", [] { return visit("LevelupEventButton", "UILevelupEventPopup"); }, 300};

const Reflex always[] = {
    {"UIEffectPopup", "MainQuestResultPanel/TouchPanel"},
    {"UIDailyAttendancePopup", "ReceiveButton"},  // it also opens by itself
};

}  // namespace
}  // namespace bot

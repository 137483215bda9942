// Steps that choose among other steps, move the quest on, or give something.
#include "core/game_manager.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "story/production/ui_main_quest_production_popup.h"
#include "story/production/vocabulary.h"

using namespace engine;
using Scene = UIMainQuestProductionPopup;

namespace script {

// Wraps a plain function as a step that finishes without waiting for a frame.
Step call(Action action) {
    return {[action](Scene&) -> Routine {
        action();
        co_return;
    }};
}

Step together(Steps steps) {
    // The group holds its own copy of the steps and takes over their need for the road.
    return {.play = [steps](Scene& scene) { return scene.play(steps); }, .needsRoad = needRoad(steps)};
}

Step onRoad(Step step) {
    step.needsRoad = true;
    return step;
}

// The test runs when the step is played, not when the script is built. Which branch comes is
// unknown until then, so a need for the road in either one counts.
Step when(Test test, Steps then, Steps otherwise) {
    return {.play = [=](Scene& scene) { return scene.play(test() ? then : otherwise); },
            .needsRoad = needRoad(then) || needRoad(otherwise)};
}

Step advanceGuide() {
    return call([] { game().QuestManager()->UpdateGuide(); });
}

Step unlockContents() {
    return {[](Scene& scene) -> Routine {
        scene.unlockContents();
        co_return;
    }};
}

Step once(Steps steps) {
    auto isFirstTime = [] {
        UserDetailMainQuestData* quest = game().QuestManager()->CurrentUserMainQuestData();
        // Reads the old flag and sets it in one go: the first run finds false and plays the steps,
        // a later one finds true and plays nothing. Without a current quest nothing is played
        // either.
        if (!quest || std::exchange(quest->bReceivedGift, true)) return false;
        game().UserManager()->m_UserQuestData.sendAlong("userDetailMainQuestDatas");  // with the gift, or not at all
        return true;
    };
    return when(isFirstTime, std::move(steps));
}

static void give(int id, int count) {
    ItemManager& items = *game().ItemManager();
    // An unknown id or a count of zero or less gives nothing; topUp relies on this.
    if (const ItemDataBase* item = items.GetItemData(id); item && count > 0) items.AddItem(item, count);
}

Step grant(int item, int count) {
    return call([=] { give(item, count); });
}

Step topUp(int item, int count) {
    return call([=] {
        const UserDetailItemData* owned = game().ItemManager()->GetUserDetailItemData(item);
        // Gives only what is lacking. For a count of 10, owning 4 gives 6, owning none gives 10,
        // and owning 12 makes -2, which give ignores.
        give(item, count - (owned ? owned->count : 0));
    });
}

}  // namespace script

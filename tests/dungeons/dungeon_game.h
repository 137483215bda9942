/*
 * Gives the dungeon tests a battle with a fixed clock, shortcuts into the saved progress and
 * helpers that play a fight through the same buttons a player touches. A fight runs in order: an
 * entry is completed, fightBegins waits for the countdown, win or runOutOfTime ends it and waits
 * for the result, and pressOnResult with backOn leads out. The waiting helpers return false when
 * their condition is not met, so tests assert on them.
 */
#pragma once
#include "battle/battle_field.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "engine/widgets/text.h"
#include "items/purchase/cost.h"
#include "quests/quest_manager.h"
#include "save/clock_resets.h"
#include "ui/navigation.h"

/// The road on a Friday at noon, with a clock that only the test moves.
struct DungeonGame : BattleField {
    static constexpr int64_t friday = 4102444800, hour = 3600, day = 24 * hour;  // 1 January 2100, UTC
    const DataManager& data = *game().DataManager();
    UserDungeonData& progress = saved.m_UserDungeonData;

    DungeonGame() {
        // The zone is set before the clock, so that hours counted from midnight UTC are also the
        // hours of the local day.
        setTimeZone("UTC");
        setClock(friday + 12 * hour);
    }
    void setClock(int64_t stamp) {
        // The stamp is captured by value, so time stands still until the next call. The resets are
        // checked at once, and a short run lets the screens follow.
        wallClock = [stamp] { return stamp; };
        clockResets().check();
        run(0.05f);
    }
    void clearQuest(const std::string& keyword) {
        const MainQuestData& quest = *game().QuestManager()->GetMainQuestData(keyword);
        // The record is marked before the quest manager is told, so whatever reacts to the news
        // already finds the quest cleared.
        saved.m_UserQuestData.GetUserDetailMainQuestData(quest).bCleared = true;
        game().QuestManager()->OnClearMainQuest(quest);
        run(0.05f);
    }

    double owned(int id) { return Cost::owned(*data.GetItemData(id)); }
    // Sets the stock to exactly count by adding the difference, which is negative when more is
    // owned: with 3 owned, own(id, 0) adds -3.
    void own(int id, int count) { saved.m_UserItemData.AddItem(data.GetItemData(id), count - int(owned(id))); }

    bool shows(const std::string& screen, const std::string& control = "") {
        return findControl(screen, control)->isVisible();
    }
    std::string text(const std::string& screen, const std::string& control) {
        return findControl(screen, control)->first<engine::Text>()->text();
    }
    std::vector<std::string> openPopups() {
        std::vector<std::string> names;
        for (auto& one : game().UIManager()->m_UICallBackFuncList) names.push_back(one.Name);
        return names;
    }

    /// Touches through a raid's narration too.
    bool fightBegins() {
        return until([&] {
            pressControl("UINarrationPopup", "TouchPanel");
            return battle.InGameTimeManager->m_bCheckBossChallengeTime;
        });
    }
    bool resultShows() {
        return until([&] {
            pressControl("UINarrationPopup", "TouchPanel");
            return shows("UIBossResultPopup", "DungeonResultPanel");
        });
    }
    bool win() {
        if (!fightBegins()) return false;
        // Strikes down the enemies alive at this moment; ones that appear later are not touched.
        for (Enemy* enemy : battle.EnemyManager->live()) strikeDown(*enemy);
        return resultShows();
    }
    bool runOutOfTime() {
        if (!fightBegins()) return false;
        // Leaves a sliver of time instead of ending the fight directly, so the countdown itself
        // runs out and ends it.
        battle.InGameTimeManager->m_BossChallengeTime = 0.01f;
        return resultShows();
    }
    bool pressOnResult(const std::string& button) {
        return pressControl("UIBossResultPopup", "Card/Buttons/" + button);
    }
    bool backOn(const std::string& screen) {
        // The screen can be visible while the switch is still going on, so both conditions are
        // awaited.
        return until([&] { return shows(screen) && !battle.isSwitching(); });
    }
};
using Names = std::vector<std::string>;

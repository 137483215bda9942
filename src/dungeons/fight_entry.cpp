/*
 * Starts fights, leads back to the screens afterwards, and tests daily stamps.
 */
#include "dungeons/fight_entry.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "ui/navigation.h"
#include "ui/stack/ui_manager.h"

bool startFight(FightRequest request) {
    InGameManager& battle = *game().InGameManager();
    const bool isDungeon = request.type == EGAME_TYPE::GT_INGAME_DUNGEON;
    // A refused request leaves the popups open. Any type but GT_INGAME_DUNGEON goes to the boss
    // battle.
    if (!(isDungeon ? battle.MoveInGameDungeonBattle(request) : battle.MoveInGameBossBattle(request))) return false;
    game().UIManager()->CloseAllPopup();
    return true;
}

void returnTo(const std::string& screen, bool viaTown) {
    if (viaTown) {
        goTo("town");
        goTo("UIDungeonSelectPopup");
    }
    goTo(screen);
}

// Strict: a stamp of 1000 has passed at 1001, not at 1000.
bool hasPassed(int64_t stamp) { return stamp < game().TimeManager()->GetTimeStamp(); }

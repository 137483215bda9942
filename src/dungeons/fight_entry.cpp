#include "dungeons/fight_entry.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "ui/navigation.h"
#include "ui/stack/ui_manager.h"

bool startFight(FightRequest request) {
    if (!game().InGameManager()->MoveInGameBossBattle(std::move(request))) return false;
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

bool hasPassed(int64_t stamp) { return stamp < game().TimeManager()->GetTimeStamp(); }

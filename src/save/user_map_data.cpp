/*
 * Moves the player on one stage and, at a new highest stage, updates the rank data too.
 */
#include "save/user_map_data.h"

#include "core/game_manager.h"
#include "save/user_manager.h"

void UserMapData::AddStage() {
    if (++stage <= maxStage) return;
    maxStage = stage;
    // Stages 11, 21 and 31 begin a chapter; 20 does not.
    bIsNewChapter = maxStage % 10 == 1;
    game().UserManager()->m_UserRankData.SetupMaxStage(maxStage);
    send({"stage", "maxStage", "stagePrograss"});
}

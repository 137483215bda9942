// What a game without a window tells of the fight.
#include "battle/in_game_manager.h"
#include "core/autoplay.h"
#include "core/game_manager.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/navigation.h"

// The getter is kept and called only when the text is asked for; until a user manager exists the
// answer is "-".
static Score number(const char* name, std::function<double(UserManager&)> value) {
    return {name, [value] {
                UserManager* saved = game().UserManager();
                if (!saved) return std::string("-");
                // The largest double has 309 digits before the point, so 400 characters hold it
                // with its sign and the closing zero.
                char text[400];  // gold has no end
                // Rounds down first because "%.0f" alone would round 1.7 up to 2.
                std::snprintf(text, sizeof text, "%.0f", std::floor(value(*saved)));
                return std::string(text);
            }};
}
static const Score scores[] = {
    number("stage", [](UserManager& u) { return u.m_UserMapData.stage; }),
    number("maxStage", [](UserManager& u) { return u.m_UserMapData.maxStage; }),
    number("level", [](UserManager& u) { return u.m_UserCharacterData.level; }),
    number("gold", [](UserManager& u) { return u.m_UserGoodsData.Gold; }),
    number("kills", [](UserManager&) { return game().InGameManager() ? game().InGameManager()->kills : 0; }),
};

static const Wish boss{"challenge the boss",
                       [] {
                           // The null check comes first since the later conditions use the battle;
                           // without one the wish can't be fulfilled yet.
                           InGameManager* battle = game().InGameManager();
                           return battle && game().m_GameType == EGAME_TYPE::GT_INGAME &&
                                  battle->ReachBossChallange() && game().QuestManager()->CheckCanBossChallenge();
                       },
                       [] { pressControl("MainUIManager", "UIStageButton"); }};

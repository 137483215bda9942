/*
 * Prices and sells character levels, finding the level in a different part of the save for hero,
 * fairy and companions. A purchase passes the same checks as canBuy, then pays, and only then
 * raises the level.
 */
#include "growth/level_up.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/purchase/cost.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

static UserManager& saved() { return *game().UserManager(); }

int levelUp::levelOf(const CharacterData& who) {
    switch (who.character_type) {
        case eCharacterType::CT_PLAYER: return saved().m_UserCharacterData.level;
        case eCharacterType::CT_FAIRY: return saved().m_UserFairyData.level;
        default: {
            const auto* member = saved().m_UserPartyData.GetUserDetailPartyData(who.id);
            return member ? member->level : 0;
        }
    }
}

double levelUp::cost(const CharacterData& who, int from, int levels) {
    double sum = 0;
    // Three levels from level 5 add up the prices at 5, 6 and 7.
    for (int i = 0; i < levels; i++) sum += game().DataManager()->calcData.GetCharacterLevelUpGold(who.id, from + i);
    return sum;
}

static Cost price(const CharacterData& who, int levels) {
    return Cost::goods(EGOODS_TYPE::GT_GOLD, levelUp::cost(who, levelUp::levelOf(who), levels));
}

levelUp::Answer levelUp::canBuy(const CharacterData& who, int levels) {
    const int level = levelOf(who);
    // The fairy cannot be levelled until her equipment quest is cleared, even though she has a
    // level.
    const bool waits = who.character_type == eCharacterType::CT_FAIRY &&
                       !game().QuestManager()->CheckClearedMainQuest("fairy equipment");
    if (level == 0 || waits) return Answer::NotHere;
    // The whole bundle must fit: with a maximum of 100, ten levels can be bought at 90 but not at
    // 91.
    if (level > game().DataManager()->calcData.GetCharacterMaxLevel(who.id) - levels) return Answer::LastLevel;
    return price(who, levels).isAffordable() ? Answer::Yes : Answer::NoGold;
}

levelUp::Answer levelUp::buy(const CharacterData& who, int levels) {
    const Answer answer = canBuy(who, levels);
    if (answer != Answer::Yes) return answer;
    // A failed payment ends here, before any level is added.
    if (!price(who, levels).pay()) return Answer::NoGold;
    game().InGameManager()->CharacterManager->CharacterLevelUp(who, levels);
    return answer;
}

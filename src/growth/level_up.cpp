#include "growth/level_up.h"

#include "battle/in_game_character_manager.h"
#include "battle/in_game_manager.h"
#include "core/autoplay.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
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
    for (int i = 0; i < levels; i++) sum += game().DataManager()->calcData.GetCharacterLevelUpGold(who.id, from + i);
    return sum;
}

bool levelUp::buy(const CharacterData& who, int levels) {
    const int level = levelOf(who);
    if (level == 0 || level + levels > game().DataManager()->calcData.GetCharacterMaxLevel(who.id)) return false;
    const double price = cost(who, level, levels);
    if (saved().m_UserGoodsData.Gold < price) return false;
    saved().m_UserGoodsData.AddGoods(EGOODS_TYPE::GT_GOLD, -price);
    game().InGameManager()->CharacterManager->CharacterLevelUp(who, levels);
    return true;
}

// --- the player without hands ---

/// Everybody who can fight, the one who is furthest behind first.
static const CharacterData* nextToRaise() {
    using namespace levelUp;
    if (!game().InGameManager()) return nullptr;
    const CharacterData* last = nullptr;
    for (auto& one : game().InGameManager()->CharacterManager->m_CharacterList) {
        if (!one || one->m_bIsLock || !one->characterData) continue;
        const CharacterData& who = *one->characterData;
        if (saved().m_UserGoodsData.Gold < cost(who, levelOf(who), 1)) continue;
        if (!last || levelOf(who) < levelOf(*last)) last = &who;
    }
    return last;
}
static const Wish raise{"raise a level", [] { return nextToRaise() != nullptr; }, [] { levelUp::buy(*nextToRaise(), 1); }};

// The challenge panel shows the player's power in green once it reaches the suggestion. That must be a promise.
#include "battle/battle_field.h"
#include "battle/units/fairy.h"
#include "battle/units/fairy_manager.h"
#include "battle/units/party_manager.h"
#include "data/data_manager.h"
#include "save/saved_bonuses.h"

using enum EBATTLE_STYLE_TYPE;

struct SuggestedPower : BattleField, testing::WithParamInterface<EBATTLE_STYLE_TYPE> {};
INSTANTIATE_TEST_SUITE_P(, SuggestedPower, testing::Values(BST_ONE_HANDED_SWORD, BST_DOUBLE_HANDED_SWORD));

// Levels are the worst way to reach it: they add mostly hit points, which do not beat the clock.
TEST_P(SuggestedPower, OfLevelsAloneBeatsTheFirstBossesWithoutATap) {
    const DataManager& data = *game().DataManager();
    saved.m_UserInfoData.level = saved.m_UserFairyData.level = saved.m_UserCharacterData.level = 1;
    saved.m_UserCharacterData.battleStyleType = GetParam();
    SavedBonuses::refreshAll();
    for (auto& companion : data.serializablePartyData.datas) battle.PartyManager->LockParty(companion);
    // Before her quest the fairy counts towards the power, but does not fight.
    battle.FairyManager->m_Fairy->m_bBlockNormalAttack = true;
    hero.Character::Setup(heroId);
    for (int stage : {3, 6, 10, 16}) {
        SCOPED_TRACE(stage);
        saved.m_UserMapData.stage = saved.m_UserMapData.maxStage = stage;
        const double suggested = data.GetMonsterPower(data.GetMonsterDataToStage(stage), stage);
        for (;; saved.m_UserCharacterData.level++) {
            battle.CharacterManager->SetupAllCharacterStatus(true);
            if (data.GetTotalPower() >= suggested) break;
        }
        ASSERT_LT(data.GetTotalPower(), 1.1 * suggested) << "something besides levels counts";
        ASSERT_NO_FATAL_FAILURE(enterBoss());
        ASSERT_TRUE(until([&] { return saved.m_UserMapData.maxStage > stage || battle.m_bFailedBossChallange; }));
        ASSERT_FALSE(battle.m_bFailedBossChallange);
        if (stage < 16) {
            ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME && !battle.isSwitching(); }));
        }
    }
}

/*
 * Works out from the tables, without playing, whether an untapped hero beats the bosses of stages
 * 1 to 3 in time.
 */
#include "growth/dresser.h"
#include "ui/battle_screen.h"

using FirstBosses = BattleScreen;

TEST_F(FirstBosses, FallWithoutTappingAtTheLevelThatTheQuestsAskFor) {
    const DataManager& data = *game().DataManager();
    constexpr double secondsToSpare = 1, seconds = 15;
    for (auto [stage, level] : {std::pair{1, 6}, {2, 9}, {3, 15}}) {
        Status hero, boss;
        data.calcData.GetCharacterLevelPerStatus(hero, heroRow().id, level);
        data.calcData.GetMonsterStagePerStatus(
            boss, data.GetBossMonsterData(*data.GetKingdomCompositionStageMapData(stage)), stage);
        // attackSpeed divides the damage, so it counts seconds per blow; the hero gets 14 of the
        // 15 seconds.
        EXPECT_GT(hero.damage / hero.attackSpeed * (seconds - secondsToSpare), boss.healthPoint) << "stage " << stage;
    }
}

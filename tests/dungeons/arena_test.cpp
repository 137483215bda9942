#include "battle/units/party.h"
#include "dungeons/arena/arena_manager.h"
#include "dungeons/dungeon_game.h"
#include "engine/scene/build.h"

using Arena = DungeonGame;

TEST_F(Arena, ThePlayersSideStandsInFormationOnARegistryOfItsOwn) {
    const double plain = hero.status.damage;
    NumericalControlManager& road = *game().NumericalControlManager();
    road.put("test", {{road.m_PlayerDamage, 100}});
    road.withdraw("Formation_Buff");

    engine::buildFile("dungeons/Arena", engine::scenes().active());
    run(0.05f);
    const ArenaManager& arena = *game().ArenaManager();
    const ArenaCharacterManager& side = *arena.m_ArenaCharacterManager;
    EXPECT_EQ(side.m_Partys.back()->ID, 140003);
    EXPECT_EQ(side.m_Player->node().position(), hero.node().position());
    EXPECT_GT(arena.m_ArenaNumericalControlManager->m_PlayerNumericalControlManager->m_GoldAmount.m_fMultiplyNumerical,
              0);
    EXPECT_FALSE(road.m_GoldAmount.ExistNumerical("Formation_Buff", EOPERATOR_TYPE::OT_MULTIPLY));
    EXPECT_GT(hero.status.damage, plain);
    EXPECT_LE(side.m_Player->status.damage, plain);
}

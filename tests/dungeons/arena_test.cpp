#include "battle/units/party.h"
#include "dungeons/arena/arena_manager.h"
#include "dungeons/dungeon_game.h"
#include "engine/scene/build.h"

using Arena = DungeonGame;

TEST_F(Arena, ThePlayersSideStandsInFormationOnARegistryOfItsOwn) {
    NumericalControlManager& road = *game().NumericalControlManager();
    UserDetailReinforceableItem& sword = *saved.m_UserCharacterData.GetEquipItemData(EEQUIP_ITEM_TYPE(0));
    sword.id = data.serializableEquipItemData.datas.front().id;
    sword.level = 1;
    hero.SetupStatus(true);
    const double plain = hero.status.damage;
    road.put("test", {{road.m_PlayerDamage, 100}, {road.m_PlayerAllEquipments, 100, EOPERATOR_TYPE::OT_PLUS}});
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

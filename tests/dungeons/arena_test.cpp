/*
 * Builds the arena scene into the active scene while the road battle is still there, then compares
 * the player's figure on the arena's side with the hero on the road. The two sides must not share
 * bonuses: what is put on the road's registry stays out of the arena, and the arena's formation
 * bonus stays off the road.
 */
#include "battle/units/party.h"
#include "dungeons/arena/arena_manager.h"
#include "dungeons/dungeon_game.h"
#include "engine/scene/build.h"
#include "items/item_manager.h"

using Arena = DungeonGame;

TEST_F(Arena, ThePlayersSideStandsInFormationOnARegistryOfItsOwn) {
    NumericalControlManager& road = *game().NumericalControlManager();
    const EquipItemData& gear = data.serializableEquipItemData.datas.front();
    game().ItemManager()->AddItem(&gear, 1);
    game().ItemManager()->EquipItem(*game().ItemManager()->GetUserDetailItemData(gear.id), heroId);
    // Read after equipping but before the bonuses go in, so the comparisons at the end measure
    // those bonuses alone.
    const double plain = hero.status.damage;
    road.put("test", {{road.m_PlayerDamage, 100}, {road.m_PlayerAllEquipments, 100, EOPERATOR_TYPE::OT_PLUS}});
    // Clears the road's own entry first; otherwise finding it later would not show which side had
    // put it there.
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

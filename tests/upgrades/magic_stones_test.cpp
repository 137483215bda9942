/*
 * Checks how magic stones act on the player's totals. Stones are added to the save, put into
 * sockets through the item manager, and the shared numerical totals are compared with values read
 * beforehand. Further cases cover the box bonus, set effects and the popup that sockets and
 * removes stones. Totals are compared as differences where they may start above zero.
 */
#include "data/data_manager.h"
#include "data/numerical.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "upgrades/magic_stones/ui_magic_stone_popup.h"

struct MagicStonesTest : BattleScreen {
    ItemManager& items = *game().ItemManager();
    UserManager& saved = *game().UserManager();
    NumericalControlManager& all = *game().NumericalControlManager();
    const SlotAddress &weapon = ItemManager::magicStoneSockets()[0], &shield = ItemManager::magicStoneSockets()[1],
                      &wings = ItemManager::magicStoneSockets()[10];
    static constexpr int strength = 360000, equipment = 360001;

    // Returns the stone's own number, the subid later used to equip it. Each stone also carries a
    // 4.9 bonus against lions.
    int give(int id, float value, ERATING_TYPE rating = ERATING_TYPE::RT_D) {
        return saved.m_UserItemData.AddMagicStoneItem(
            id, rating, value, EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE::MADPT_LIONKINGDOM_MONSTER_ADD_DAMAGE, 4.9f);
    }
    double strengthAdded() { return all.m_PlayerStatus[ESTATUS_TYPE::ST_STRENGTH].m_fPlusNumerical; }
    double againstLions() { return all.m_LionKingdomMonsterAdditionalDamage.m_fMultiplyNumerical; }
};

TEST_F(MagicStonesTest, AStoneCountsOnceWhereverItMoves) {
    const double before = strengthAdded(), lions = againstLions();
    const int stone = give(strength, 100), other = give(strength, 30);
    // The same stone visits four sockets without being removed first. The total stays at one
    // stone's worth, so each move has to clear the previous socket.
    for (const SlotAddress* socket : {&weapon, &shield, &wings, &weapon}) {
        items.EquipMagicStone(*socket, stone);
        // A socketed value counts twice: 100 gives 200. The lion bonus is doubled before its
        // fraction is dropped, 2 * 4.9 = 9.8 giving 9, where the other order would give 8.
        EXPECT_EQ(strengthAdded(), before + 200);
        EXPECT_EQ(againstLions(), lions + 9);
    }
    EXPECT_EQ(saved.worn(wings), nullptr);
    items.EquipMagicStone(shield, other);
    items.EquipMagicStone(weapon, other);  // the first one leaves
    // Only the stone of 30 is left, in a single socket, hence 2 * 30.
    EXPECT_EQ(strengthAdded(), before + 60);
    items.UnEquipMagicStone(weapon);
    EXPECT_EQ(strengthAdded(), before);
    EXPECT_EQ(againstLions(), lions);
}

TEST_F(MagicStonesTest, TheBoxMakesSocketedStonesStronger) {
    const double before = all.m_PlayerAllEquipments.m_fMultiplyNumerical;
    items.EquipMagicStone(weapon, give(equipment, 50));
    saved.m_UserItemData.GetUserDetailBoxItemData(320004)->level = 11;  // +10%
    items.SetupBoxItem();
    // The box raises only one of the two counts: 50 * 1.1 + 50 = 105.
    EXPECT_NEAR(all.m_PlayerAllEquipments.m_fMultiplyNumerical, before + 105, 1e-6);
}

TEST_F(MagicStonesTest, TheLastCompleteSetApplies) {
    const auto& sockets = ItemManager::magicStoneSockets();
    // Even steps place rating D and odd steps rating B, so both sets are complete with five stones
    // each, and the B set is the one that applies.
    for (int i = 0; i < 10; i++)  // the last one is the fairy's
        items.EquipMagicStone(sockets[size_t(i < 9 ? i : 10)],
                              give(equipment, 1, i % 2 ? ERATING_TYPE::RT_B : ERATING_TYPE::RT_D));
    const auto* set = items.MagicStoneSetEffect();
    ASSERT_TRUE(set);
    EXPECT_EQ(set->rating_count[int(ERATING_TYPE::RT_B)], 5);
    EXPECT_EQ(strengthAdded(), set->strength_addtive_amount);
    // The wings hold a B stone. Taking it out leaves four, so the D set of five takes over.
    items.UnEquipMagicStone(wings);
    EXPECT_EQ(items.MagicStoneSetEffect()->rating_count[int(ERATING_TYPE::RT_D)], 5);
}

TEST_F(MagicStonesTest, TheScreenSocketsAndRemovesTheSelectedStone) {
    UIMagicStonePopup& screen = *panel.m_UIMagicStonePopup;
    const int poor = give(strength, 1), rich = give(strength, 2, ERATING_TYPE::RT_S);
    screen.ShowPopup();
    screen.OnClickEquipMagicStone();  // none is chosen yet
    EXPECT_EQ(saved.worn(weapon), nullptr);
    screen.MustSetSlotItemCardButton(10);
    // The better rated stone comes first in the list, so index 0 is the rich one.
    screen.MustClickMagicStoneCardToIndex(0);
    screen.OnClickEquipMagicStone();
    EXPECT_EQ(saved.worn(wings)->subid, rich);
    screen.OnClickRatingBtn(5);  // only the poorest, behind what is worn
    screen.MustClickMagicStoneCardToIndex(1);
    screen.OnClickUnEquipMagicStone();
    EXPECT_EQ(saved.worn(wings), nullptr);
    // With the worn stone gone from the front of the filtered list, the poor one has moved from
    // index 1 to 0.
    screen.MustClickMagicStoneCardToIndex(0);
    screen.OnClickEquipMagicStone();
    EXPECT_EQ(saved.worn(wings)->subid, poor);
}

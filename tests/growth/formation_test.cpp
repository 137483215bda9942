/*
 * Buys, equips and reinforces formations on a running battle field. The popup's handlers change
 * the saved formations and rubies, and the results show in the modifiers and in the hero's place
 * on the field. Reinforcing goes through the manager directly, without the popup.
 */
#include "battle/battle_field.h"
#include "battle/formation_manager.h"
#include "data/data_manager.h"
#include "growth/formation/ui_formation_popup.h"

using enum EFORMATION_TYPE;

struct Formations : BattleField {
    FormationManager& formations = *battle.FormationManager;
    UserFormationData& owned = saved.m_UserFormationData;
    const FormationData& row(EFORMATION_TYPE type) {
        // The enum value is the index into the table, so rows and enum must stay in the same
        // order.
        return game().DataManager()->serializableFormationData.datas[size_t(type)];
    }
};

TEST_F(Formations, ABoughtFormationReplacesTheEquippedOne) {
    auto& screen = *game().SubPopupPanel()->m_UIFormationPopup;
    screen.ShowPopup();
    screen.OnClickCard(int(FT_FRIENDS_SHIELD));
    auto& ruby = saved.m_UserGoodsData.Ruby;
    // One ruby short refuses the purchase. After one more is added the price is met exactly, so 0
    // at the end also shows that it was paid once.
    ruby = row(FT_FRIENDS_SHIELD).purchase_ruby_price - 1;
    screen.CallBackPurchase(true);
    EXPECT_FALSE(owned.GetFormationData(FT_FRIENDS_SHIELD));
    ruby += 1;
    screen.CallBackPurchase(true);
    screen.CallBackPurchase(true);  // a second touch on the same question
    EXPECT_EQ(ruby, 0);

    auto& modifiers = *game().NumericalControlManager();
    const double gold = modifiers.m_GoldAmount.m_fMultiplyNumerical;
    screen.OnClickEquipButton();
    EXPECT_EQ(owned.m_CurSetFormation, FT_FRIENDS_SHIELD);
    EXPECT_LT(modifiers.m_GoldAmount.m_fMultiplyNumerical, gold) << "the old one's bonus is gone";
    EXPECT_GT(modifiers.m_PlayerStatus[ESTATUS_TYPE::ST_DODGE_RATE].m_fMultiplyNumerical, 0);
    EXPECT_NEAR(hero.node().position().x, row(FT_FRIENDS_SHIELD).position_player.x, 1e-4);
}

TEST_F(Formations, ExperienceStopsAtTheLevelUntilItIsReinforced) {
    const auto& first = *formations.GetFormationLevelPerData(FT_BOND_OF_MIND, 1);
    auto& mine = *owned.GetCurrentFormationData();
    // Refused while the experience is below the level's maximum.
    formations.ReinforceFormation(row(FT_BOND_OF_MIND));
    EXPECT_EQ(mine.level, 1) << "too early";
    // Experience stops at the maximum and does not raise the level by itself; only the
    // reinforcement below does, and it moves the experience to the next level's minimum.
    for (int boss = 0; boss < 100; boss++) formations.AddExperience();
    EXPECT_EQ(mine.exp, first.level_up_exp_max);
    formations.ReinforceFormation(row(FT_BOND_OF_MIND));
    EXPECT_EQ(mine.level, 2);
    EXPECT_EQ(mine.exp, formations.GetFormationLevelPerData(FT_BOND_OF_MIND, 2)->level_up_exp_min);
}

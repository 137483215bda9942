/*
 * Drives the flying reward box and the buff it can bring. One test plays the box through
 * untouched, dismissed and received, and compares the saved gold after the latter two. The others
 * check that the buff ends by the wall clock and that the flight goes on while the battle stands
 * still.
 */
#include "battle/hud/flying_box/flying_box.h"
#include "battle/battle_field.h"
#include "battle/hud/flying_box/ui_reward_fly_item_panel.h"
#include "battle/skills/buff_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "ui/navigation.h"

TEST_F(BattleScreen, AFlyingBoxPaysOnlyWhenItsRewardIsClaimed) {
    FlyingBox& box = *engine::scenes().all<FlyingBox>().front();
    const double gold = game().UserManager()->m_UserGoodsData.Gold;
    box.StartFlyItemBox();
    run(6);
    EXPECT_FALSE(box.isFlying()) << "nobody touched it";

    auto& notice = *panel.m_UIRewardFlyItemPanel;
    box.StartFlyItemBox();
    box.OnClickBox();
    ASSERT_TRUE(notice.isOpen());
    notice.ClosePopup();
    EXPECT_EQ(game().UserManager()->m_UserGoodsData.Gold, gold) << "not wanted";
    box.StartFlyItemBox();
    box.OnClickBox();
    notice.OnClickReceiveButton();
    EXPECT_GT(game().UserManager()->m_UserGoodsData.Gold, gold);
}

TEST_F(BattleField, AFlyingBoxBuffExpiresAlsoInTownAndInAFight) {
    // A reference, so each later read sees the multiplier of that moment, while before keeps a
    // copy.
    const double& gold = game().NumericalControlManager()->m_GoldAmount.m_fMultiplyNumerical;
    const double before = gold;
    const auto* breeze = first(game().DataManager()->serializableFlyItemBoxRewardData.datas,
                               &FlyItemBoxRewardData::fly_boxitem_reward_type, EFLYBOXITEM_REWARD_TYPE::FRT_BUFF_00);
    for (bool inTown : {true, false}) {
        inTown ? void(goTo("town")) : enterBoss();
        buffs().ReceiveFlyBoxItemBuff(*breeze);
        EXPECT_GT(gold, before);
        // The capture reads the old clock once, then the new one stands still an hour later. The
        // buff has to end within the next 0.1 seconds of frames.
        wallClock = [now = wallClock() + 3600] { return now; };
        run(0.1f);
        EXPECT_EQ(gold, before) << inTown;
    }
}

TEST_F(BattleField, TheBoxFliesOnInAFight) {
    enterBoss();
    FlyingBox& box = FlyingBox::one();
    bool halfWay = false;
    box.OnHalfFly = [&] { halfWay = true; };
    box.StartFlyItemBox();
    // With the battle's scale at 0, reaching the half within 2.6 seconds proves that the flight
    // does not depend on battle time.
    battle.SetInGameScale(0);
    run(2.6f);
    EXPECT_TRUE(halfWay);
}

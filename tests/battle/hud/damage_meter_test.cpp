/*
 * Checks how blows are added up into ranked shares, when the totals start afresh, and where the
 * panel shows. Blows are announced straight to the battle's listeners, so the amounts are exact
 * and the monster loses no health.
 */
#include "battle/battle_field.h"
#include "battle/hud/boss/in_game_boss_popup.h"
#include "battle/hud/in_game_ui_manager.h"
#include "battle/hud/main/main_ui_manager.h"
#include "battle/hud/meter/ui_dps_card.h"
#include "battle/hud/meter/ui_dps_checker.h"
#include "engine/draw/screen.h"
#include "ui/navigation.h"

using namespace engine;

struct DamageMeter : BattleField {
    UIDPSChecker& meter = *game().MainUIManager()->m_UIDpsChecker;
    Character& fairy = *battle.CharacterManager->m_CharacterList[1];

    void blow(Character& by, double amount) { battle.struck(monster(), {amount, eDamageType::ePhysics}, by); }
    /// "id share", from the top.
    Names bars() {
        // Refreshes the cards by hand, so that no frame has to be played in which real blows could
        // be added.
        meter.onFrame();
        Names shown;
        for (UIDPSCard* card : meter.node().all<UIDPSCard>()) {
            const std::string& text = card->node().first<Text>()->text();
            if (card->node().isVisible())
                shown.push_back(std::to_string(card->m_CharacterData->id) + text.substr(text.find(" (")));
        }
        return shown;
    }
};

TEST_F(DamageMeter, RanksByTotalsWhileItIsShown) {
    // Struck before the panel is shown, so it must not count: the shares are 100 and 300 of 400.
    // Another 500 makes it 600 of 900.
    blow(hero, 1000);
    goTo("UIDPSChecker");
    blow(hero, 100);
    blow(fairy, 300);
    EXPECT_EQ(bars(), (Names{"130000 (75.00 %)", "100000 (25.00 %)"}));
    blow(hero, 500);
    game().UIManager()->CloseAllPopup();
    EXPECT_EQ(bars(), (Names{"100000 (66.67 %)", "130000 (33.33 %)"}));
    pressControl("UIDPSChecker", "ResetButton");
    EXPECT_EQ(bars(), Names{});
    blow(fairy, 1);
    EXPECT_EQ(bars(), Names{"130000 (100.00 %)"});
}

TEST_F(DamageMeter, AFightResetsTheMeterAndShowsTheLeadersBestHit) {
    meter.ShowContent();
    blow(fairy, 1e9);
    ASSERT_NO_FATAL_FAILURE(enterBoss());
    EXPECT_TRUE(meter.isPanelShown());
    const double& best = game().InGameUIManager()->bossHud().m_BestDamage;
    for (int i = 0; i < 3; i++) blow(hero, 1e6);
    blow(fairy, 2e6);
    // The hero leads with 3e6 in total against 2e6, so her best hit counts although the fairy's
    // was bigger. With 3.5e6 the fairy takes the lead, and her 2e6 shows.
    EXPECT_EQ(best, 1e6);
    blow(fairy, 1.5e6);
    EXPECT_EQ(best, 2e6);
    meter.CloseContent();
    blow(hero, 10);
    EXPECT_EQ(best, 2e6) << "it never falls";
    // Closing wiped the totals, so a blow of 10 is enough to lead.
    EXPECT_EQ(meter.GetTheCharacterWithTheHighestDPS()->damage, 10) << "a fight counts with the panel closed";
}

TEST_F(DamageMeter, AnOpenPanelComesBackAfterTheTown) {
    // Closed comes first, to show that the trip does not open a panel by itself.
    for (bool isOpen : {false, true}) {
        if (isOpen) meter.ShowContent();
        goTo("town");
        run(0.05f);
        EXPECT_FALSE(meter.isPanelShown());
        goTo("road");
        run(0.05f);
        EXPECT_EQ(meter.isPanelShown(), isOpen);
    }
}

TEST_F(DamageMeter, StopsAtTheEdgeOfTheScreen) {
    meter.ShowContent();
    Node& panel = *findControl("UIDPSChecker", "DPSPanel");
    panel.get<Touchable>()->onDrag({}, {100000, 0});
    EXPECT_NEAR(panel.screenRect().right(), screen().pixels().x, 0.5);
}

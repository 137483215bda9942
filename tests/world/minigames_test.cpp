/*
 * Plays the ticket minigames through their popups and compares the saved balances before and
 * after. A play takes one ticket, ends in the received-item popup, and the game closes together
 * with it. For darts and potions the helpers put the marker at a chosen place, so the expected
 * result is exact. The wheel and the reels are instead compared with what the screen shows when
 * they stop.
 */
#include "data/data_manager.h"
#include "stores/store_screen.h"
#include "world/minigames/sweep_gauge.h"
#include "world/minigames/ui_mini_game_potion_popup.h"

using engine::Node;

struct MiniGames : StoreScreen {
    static constexpr const char *dartGame = "UIMiniGameDartPopUp", *brewing = "UIMiniGamePotionPopUp",
                                *roulette = "UIRouletteePopUp", *slots = "UISlotMachinePopup";
    static constexpr int potionTicket = 340006, dartTicket = 340007, wheelTicket = 340008, slotTicket = 340009;

    /// Touches the screen while the marker stands there.
    void stopMarker(const char* screen, float at) {
        // No frame runs between placing the marker and the press, so the marker cannot move on in
        // between.
        findControl(screen, "Gauge")->get<SweepGauge>()->setProgress(at);
        popup(screen).node().get<PressArea>()->onPress({});
    }
    void playToPrize(float step = 0.1f) {
        // Ten seconds of game time is the limit, 40 frames at a step of 0.25, so a game without a
        // prize fails the check below instead of hanging.
        for (float t = 0; t < 10 && !popup("UIDisplayReceivedItemPopup").isOpen(); t += step) engine::playFrame(step);
        ASSERT_TRUE(popup("UIDisplayReceivedItemPopup").isOpen());
    }
    void closePrize() {
        popup("UIDisplayReceivedItemPopup").ClosePopup();
        EXPECT_EQ(open(), Names{}) << "the game closes with its prize";
    }
};

TEST_F(MiniGames, NoneOpensWithoutItsTicket) {
    for (auto [ticket, screen] :
         {std::pair{potionTicket, brewing}, {dartTicket, dartGame}, {wheelTicket, roulette}, {slotTicket, slots}})
        for (int tickets : {0, 1}) {
            own(ticket, tickets);
            goTo(screen);
            EXPECT_EQ(popup(screen).isOpen(), tickets == 1) << screen;
            stack.CloseAllPopup();
        }
}

TEST_F(MiniGames, EveryDartEarnsCoinsByTheRunningTotal) {
    const struct {
        std::vector<float> throws;
        // Coins are not a plain sum over the places: 0.5 earns 50 in the third case, yet two
        // throws at 0.5 and one at 0 earn 50 in all.
        int coins;
    } cases[] = {{{0, 1, 0.2f}, 9}, {{0.5f, 0.5f, 0}, 50}, {{0.35f, 0.62f, 0.5f}, 10 + 20 + 50}};
    for (auto& c : cases) {
        own(dartTicket, 1), own(townCoin, 0);
        goTo(dartGame);
        for (float at : c.throws) {
            stopMarker(dartGame, at);
            stopMarker(dartGame, 0.5f);  // no second dart while one flies
            // The dart needs this time to land before the next press counts as a throw.
            run(0.6f);
        }
        EXPECT_EQ(std::pair(owned(dartTicket), owned(townCoin)), std::pair(0., double(c.coins)));
        closePrize();
    }
}

TEST_F(MiniGames, LeavingDartsAsksAndKeepsTheCoins) {
    own(dartTicket, 1), own(townCoin, 0);
    goTo(dartGame);
    stopMarker(dartGame, 0.5f);
    run(0.6f);
    pressBack();
    EXPECT_EQ(open(), (Names{dartGame, "UINoticePopup"}));
    pressControl("UINoticePopup", "ConfirmButton");
    // The coins are there as soon as leaving is confirmed, and closing the prize must not pay them
    // a second time.
    EXPECT_EQ(owned(townCoin), 50);
    closePrize();
    EXPECT_EQ(owned(townCoin), 50);
}

TEST_F(MiniGames, ThePotionFollowsTheClosenessAndAShortOfferGivesItsLast) {
    const auto& potions = game().DataManager()->serializablePotionItemData.datas;
    const struct {
        float at;
        // The values 0.474 and 0.476 lie on either side of the edge between the fourth and fifth
        // potion. With two on offer, a hit at 0.5 has no fifth potion to give and falls back to
        // the last, index 1.
        size_t offered, brewed;
    } cases[] = {{0, 5, 0}, {0.75f, 5, 1}, {0.474f, 5, 3}, {0.476f, 5, 4}, {0.5f, 2, 1}};
    for (auto& c : cases) {
        std::vector<const PotionItemData*> offer;
        for (size_t i = 0; i < c.offered; i++) offer.push_back(&potions[i]);
        // The second ticket is there to be lost: if the back button or the late press below
        // started another play, fewer than one would remain.
        own(potionTicket, 2), own(potions[c.brewed].id, 0);
        panel.m_UIMiniGamePotionPopUp->ShowPopup(offer);
        stopMarker(brewing, c.at);
        pressBack();
        playToPrize();
        stopMarker(brewing, c.at);
        EXPECT_EQ(std::pair(owned(potionTicket), owned(potions[c.brewed].id)), std::pair(1., 1.)) << c.at;
        closePrize();
    }
}

TEST_F(MiniGames, TheWheelPaysTheNumberUnderThePointerAtAnyFrameRate) {
    // The repeated steps give further spins, so that more than one resting place is checked.
    for (float step : {0.02f, 0.1f, 0.1f, 0.25f, 0.25f, 0.25f, 0.25f, 0.25f}) {
        own(wheelTicket, 2), own(stone, 0);
        goTo(roulette);
        pressControl(roulette, "StartButton");
        run(0.5f);
        pressControl(roulette, "Rim");
        pressBack();
        playToPrize(step);
        // The slot with the largest screen y is taken as the top one. It must rest within 0.5 of
        // the wheel's middle, and its text must equal the stones paid.
        const Node* top = std::ranges::max(findControl(roulette, "Slots")->children(), {},
                                           [](Node* slot) { return slot->screenRect().center().y; });
        EXPECT_NEAR(top->worldPosition().x, top->parent()->worldPosition().x, 0.5);
        EXPECT_EQ(top->get<engine::Text>()->text(), std::to_string(int(owned(stone))));
        EXPECT_EQ(owned(wheelTicket), 1);
        closePrize();
    }
}

TEST_F(MiniGames, TheReelsShowThreeSevensExactlyWhenTheyPayRubies) {
    int jackpots = 0;
    for (int play = 0; play < 12; play++) {
        own(slotTicket, 1), own(ruby, 0);
        goTo(slots);
        pressControl(slots, "TouchPanel");
        playToPrize(0.25f);
        // A strip resting at y 300 stands for a seven. Only when each reel rests there are 10
        // rubies due, otherwise none.
        const bool sevens = std::ranges::all_of(findControl(slots, "SlotList")->children(),
                                                [](Node* reel) { return reel->find("Strip")->position().y == 300; });
        EXPECT_EQ(std::pair(owned(slotTicket), owned(ruby)), std::pair(0., sevens ? 10. : 0.));
        jackpots += sevens;
        closePrize();
    }
    // Both a win and a loss have to occur in the twelve plays, or one half of the comparison above
    // was never tried.
    EXPECT_TRUE(jackpots > 0 && jackpots < 12);
}

TEST_F(MiniGames, APlayThatTheGameInterruptsStillPays) {
    own(wheelTicket, 1), own(stone, 0);
    goTo(roulette);
    pressControl(roulette, "StartButton");
    // The popups are closed in the middle of the spin; at least one stone must arrive all the
    // same.
    stack.CloseAllPopup();
    EXPECT_GE(owned(stone), 1);
    EXPECT_EQ(open(), Names{});
}

/*
 * Presses the buttons of the main HUD in a running game and looks at what follows: which popups
 * open, which game mode and music volume result, what the counters and the reminder bubble show,
 * and when the power is saved. The lock test builds its own buttons from markup and steers them
 * through a quest source of its own. The last test needs no game at all, since it calls the number
 * formatting functions directly.
 */
#include "battle/hud/main/main_ui_manager.h"
#include "battle/hud/main/menu_entry.h"
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/build.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "ui/navigation.h"
#include "ui/widgets/content_lock.h"
#include "ui/widgets/numbers.h"

using namespace engine;

struct Hud : BattleScreen {
    MainUIManager& hud = *game().MainUIManager();

    // Wraps the markup in a root node and builds it under the HUD's popup node. The static counter
    // gives every document a name of its own, such as test0 and then test1.
    Node& make(const std::string& inside) {
        static int number = 0;
        const Document* file = Document::fromText("test" + std::to_string(number++), "<node>" + inside + "</node>");
        return build(Markup(*file, file->root()), *hud.m_MainUIPopupTR);
    }
};

TEST_F(Hud, EveryMenuEntryOpensItsScreenExceptDuringAutoChallenge) {
    int entries = 0;
    for (Button* button : hud.node().all<Button>()) {
        // Inactive buttons and buttons without a MenuEntry are left out, as they need not open a
        // screen.
        if (!button->isActive() || !button->node().get<MenuEntry>()) continue;
        entries++;
        button->press();
        EXPECT_EQ(open().size(), 1u) << button->node().path();
        // Each press must start with no popup open, or the next count would be 2 instead of 1.
        stack.CloseAllPopup();
    }
    // Without a lower bound the loop would also pass if it had found no entry at all.
    EXPECT_GE(entries, 18);
    game().InGameManager()->SetActiveAutoBossChallange(true, true);
    // The press itself still succeeds, but the notice opens in place of the store.
    EXPECT_TRUE(pressControl("MainUIManager", "StoreButton"));
    EXPECT_EQ(open(), Names{"UIAutoChallangeNoticePopup"});
}

TEST_F(Hud, TheTownTakesThePlaceOfTheRoad) {
    auto battle = [] { return game().SoundManager()->m_inGameAudioSource->volume(); };
    game().m_GameType = EGAME_TYPE::GT_INGAME_BOSS;
    pressControl("MainUIManager", "TownButton");
    EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_INGAME_BOSS) << "not from a fight";

    game().m_GameType = EGAME_TYPE::GT_INGAME;
    pressControl("MainUIManager", "TownButton");
    EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_TOWN);
    EXPECT_FALSE(hud.m_UIGoldTR->isVisible());
    EXPECT_EQ(battle(), 0);
    stack.ShowPopup("UIStorePopup");
    stack.ClosePopup();
    EXPECT_EQ(battle(), 0) << "a screen that closes in the town does not bring the battle back";

    // The running challenge blocks the way into the town but not the way out of it, so the second
    // goTo leaves the mode at GT_INGAME and opens the notice.
    game().InGameManager()->SetActiveAutoBossChallange(true, true);
    EXPECT_TRUE(goTo("road")) << "the way back is never refused";
    EXPECT_EQ(battle(), 1);
    goTo("town");
    EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_INGAME);
    EXPECT_EQ(open(), Names{"UIAutoChallangeNoticePopup"});
}

TEST_F(Hud, ACounterAnimatesOnlyChangesMadeWhileItIsVisible) {
    auto& gold = game().UserManager()->m_UserGoodsData.Gold;
    auto change = [&] { return hud.m_UIGoldTR->find("UIChangeStatAnim/Content"); };
    // The gold changes while the counter is hidden, so on showing it must take over 1500 without
    // playing a change. The later 250 are spent in full view and must appear as -250.
    hud.m_UIGoldTR->hide();
    gold = 1500;
    hud.m_UIGoldTR->show();
    run(0.05f);
    EXPECT_EQ(hud.m_UIGoldTR->find("Value/Text")->get<Text>()->text(), "1.500 A");
    EXPECT_FALSE(change()->isShown());
    gold -= 250;
    run(0.05f);
    EXPECT_TRUE(change()->isShown());
    EXPECT_EQ(change()->first<Text>()->text(), "-250");
}

TEST_F(Hud, TheDrawButtonRemindsEveryThreeMinutesUntilItIsPressed) {
    game().InGameManager()->node().hide();  // no fight, so that the time passes quickly
    Node& bubble = *findControl("MainUIManager", "PickButton/AlertPanel/UISpeechbubble");
    // 178 seconds lie just below the three minutes of 180, and the 3 seconds that follow lead to
    // 181, just past them.
    run(178);
    EXPECT_FALSE(bubble.isShown());
    run(3);
    EXPECT_TRUE(bubble.isShown());
    pressControl("MainUIManager", "PickButton");
    EXPECT_FALSE(bubble.isShown());
}

TEST_F(Hud, ALevelUpAndClosingTheRankScreenStoreThePower) {
    auto& saved = game().UserManager()->m_UserCharacterData;
    // Zero can only be replaced by a fresh store. The value is cleared again while the popup is
    // open, so that the second comparison rests on closing it and not on the level-up.
    saved.maxPower = 0;
    const DataManager& data = *game().DataManager();
    game().InGameManager()->CharacterManager->CharacterLevelUp(*data.GetCharacterData(heroId), 10);
    EXPECT_EQ(double(saved.maxPower), data.GetTotalPower());
    stack.ShowPopup("UIAdventurerRatingPopup");
    saved.maxPower = 0;
    stack.ClosePopup();
    EXPECT_EQ(double(saved.maxPower), data.GetTotalPower());
}

TEST_F(Hud, ALockOpensWithItsQuest) {
    // Answers for every quest with the same flag and keeps the last keyword it was asked to
    // explain. It is never handed to the locks, yet their questions and touches reach it.
    struct Locks final : QuestLocks {
        bool cleared = false;
        std::string told;
        bool CheckClearedMainQuest(const std::string&) const override { return cleared; }
        void explainQuest(const std::string& keyword) override { told = keyword; }
    } quests;
    // B carries a UIButtonWithContent and is still found as a ContentLock below. The two differ in
    // when they open: the start of the quest is enough for B, while A stays locked until the quest
    // unlocks it.
    Node& made = make(R"(<button name="A" width="100" height="100"><ContentLock quest="smith"/><lock-panel/></button>
                         <button name="B" width="100" height="100"><UIButtonWithContent quest="smith"/><lock-panel/></button>)");
    ContentLock &a = *made.find("A")->get<ContentLock>(), &b = *made.find("B")->get<ContentLock>();
    auto locks = [&] { return std::pair(made.find("A/LockPanel")->isShown(), made.find("B/LockPanel")->isShown()); };
    EXPECT_EQ(locks(), std::pair(true, true));
    made.find("A/LockPanel")->get<Button>()->press();
    EXPECT_EQ(quests.told, "smith") << "a touch tells what opens it";
    quests.questStarted("other");
    quests.questStarted("smith");
    EXPECT_EQ(locks(), std::pair(true, false));
    quests.questUnlocks("smith");
    EXPECT_TRUE(a.UnLockContent() && b.UnLockContent());
    // Showing the node again makes both locks ask the quest source, which overrules the earlier
    // unlock because cleared is still false.
    made.hide();
    made.show();
    EXPECT_EQ(locks(), std::pair(true, true)) << "asked anew, and it is not cleared";
    quests.cleared = true;
    // Setup() asks again without the node being hidden and shown.
    a.Setup();
    EXPECT_TRUE(a.UnLockContent());
}

TEST(ScreenNumbers, AreFormattedByTheirMeasure) {
    using enum Measure;
    // A change of 0.5 is dropped in an Amount, whereas 0.004 in a Percent is still printed, as
    // +0%. Only a change of exactly 0 leaves the bracket out there. Percentages lose their
    // trailing zeros, so 3.001 becomes 3%.
    struct {
        double value, change;
        Measure measure;
        const char* text;
    } cases[] = {
        {1500, 0.5, Amount, "1.500 A"},
        {1500, 250, Amount, "1.500 A <color=#9BFA46>(+250)</color>"},
        {1500, -250, Amount, "1.500 A <color=#9BFA46>(-250)</color>"},
        {12.5, 0, Percent, "12.5%"},
        {12.5, 0.004, Percent, "12.5% <color=#9BFA46>(+0%)</color>"},
        {3.001, -1.25, Percent, "3% <color=#9BFA46>(-1.25%)</color>"},
    };
    for (auto& c : cases) EXPECT_EQ(numberWithChange(c.value, c.change, c.measure), c.text);
    // The values sit on both sides of the two limits: below 50, negative numbers included, the
    // level is 1, from 50 it is 2 and from 80 it is 3.
    const int levels[] = {gameSpeedLevel(-5), gameSpeedLevel(49.9), gameSpeedLevel(50), gameSpeedLevel(79.9),
                          gameSpeedLevel(80)};
    EXPECT_EQ(std::vector(std::begin(levels), std::end(levels)), (std::vector{1, 1, 2, 2, 3}));
}

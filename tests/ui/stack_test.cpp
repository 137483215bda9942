/*
 * Exercises the popup stack by showing and closing popups by name, by back key and all at once,
 * then comparing the list of open names. Other cases read sibling order, close callbacks, the
 * drawn flag of scene nodes and the in-game volume. Popups are shared objects fetched by name, so
 * flags and callbacks set on one must be in place before the step they affect.
 */
#include "core/sound_manager.h"
#include "core/touch_event.h"
#include "ui/battle_screen.h"

using namespace engine;
struct PopupStack : BattleScreen {};

TEST_F(PopupStack, TheBackKeyClosesTheTopmostOnlyWhenItMay) {
    for (auto name : {"UIQuestPopup", "UIPostPopup", "UIStorePopup"}) stack.ShowPopup(name);
    stack.ShowPopup("UIQuestPopup");
    EXPECT_EQ(open(), (Names{"UIQuestPopup", "UIPostPopup", "UIStorePopup"})) << "shown twice, it stands there once";

    // The flag stops the back key alone, so all three popups stay open until the name is used.
    popup("UIStorePopup").m_bCantClosePopup = true;
    pressBack();
    EXPECT_EQ(open().size(), 3u);
    stack.ClosePopup("UIStorePopup");
    EXPECT_EQ(open(), (Names{"UIQuestPopup", "UIPostPopup"})) << "its name closes it all the same";
    pressBack();
    EXPECT_EQ(open(), Names{"UIQuestPopup"});

    // Registered with -1, this entry resists both the back key and closing by name. It also
    // shields UIQuestPopup beneath it, hence two remain.
    stack.AddCallBack("UITradeManagePopup", &popup("UITradeManagePopup"), -1);
    pressBack();
    stack.ClosePopup("UITradeManagePopup");
    EXPECT_EQ(open().size(), 2u) << "this one is closed by its own hand only";
    stack.CloseAllPopup();
    EXPECT_EQ(open(), Names{});
}

TEST_F(PopupStack, EachIsDrawnAboveTheOneBeforeIt) {
    auto place = [&](const char* name) { return popup(name).node().siblingIndex(); };
    UIPopupBase& fixed = popup("UINarrationPopup");
    fixed.m_bFixedSiblingIndex = true;
    fixed.node().toFront();
    const int last = place("UINarrationPopup");
    for (auto name : {"UIPostPopup", "UIStorePopup", "UINarrationPopup", "UIQuestPopup", "UIMagicStonePopup"})
        stack.ShowPopup(name);
    // The fixed popup is shown third but takes no place in the count, so the fourth one shown gets
    // index 2.
    EXPECT_EQ(place("UIPostPopup"), 0);
    EXPECT_EQ(place("UIStorePopup"), 1);
    EXPECT_EQ(place("UIQuestPopup"), 2);
    EXPECT_EQ(place("UIMagicStonePopup"), 3);
    EXPECT_EQ(place("UINarrationPopup"), last);
    stack.MustSetAsLastSiblingPopup("UIPostPopup");
    EXPECT_GT(place("UIPostPopup"), place("UINarrationPopup"));
}

TEST_F(PopupStack, CloseCallbacksRunOnceAndInOrder) {
    UIPopupBase& post = popup("UIPostPopup");
    std::string heard;
    post.m_OnClose.add([&] { heard += "a"; });
    post.ShowPopup();
    post.m_OnClose.add([&] {
        heard += "b";
        stack.ShowPopup("UIStorePopup");
    });
    post.ClosePopup();
    EXPECT_EQ(heard, "ab");
    EXPECT_EQ(open(), Names{"UIStorePopup"}) << "what it opened stays";
    // Closing used up both callbacks, so a second round adds nothing to "ab".
    post.ShowPopup();
    post.ClosePopup();
    EXPECT_EQ(heard, "ab");
}

TEST_F(PopupStack, ClosingAllKeepsThePopupsAboveTheGame) {
    stack.ShowPopup("UIScreenLockPopup");
    stack.ShowPopup("UIQuestPopup");
    popup("UIQuestPopup").m_OnClose.add([&] { stack.ShowPopup("UIStorePopup"); });
    stack.CloseAllPopup();
    EXPECT_EQ(open(), (Names{"UIScreenLockPopup", "UIStorePopup"})) << "and what opened meanwhile";
}

TEST_F(PopupStack, TheScreenLockSwitchesOnAgainWhatItSwitchedOff) {
    Node &world = tree().addChild("Tree"), &off = tree().addChild("Off"), &gone = tree().addChild("Gone");
    off.drawn = false;
    // The second showing finds "Tree" already switched off and must still remember to switch it on
    // again.
    for (int shown = 0; shown < 2; shown++) {
        stack.ShowPopup("UIScreenLockPopup");
        run(0.5f);
    }
    EXPECT_FALSE(world.drawn);
    // A remembered node may be destroyed while the lock is up, and unlocking has to cope with
    // that.
    gone.destroy();
    run(0.1f);
    popup("UIScreenLockPopup").node().get<TouchEvent>()->OnDragAction({}, {1, 0});
    EXPECT_TRUE(world.drawn);
    EXPECT_FALSE(off.drawn);
}

TEST_F(PopupStack, ABattleBehindAFullScreenIsSilent) {
    auto volume = [] { return game().SoundManager()->m_inGameAudioSource->volume(); };
    stack.ShowPopup("UIPostPopup");
    EXPECT_EQ(volume(), 1);
    stack.ShowPopup("UIQuestPopup");
    stack.ShowPopup("UIStorePopup");
    stack.ClosePopup();
    EXPECT_EQ(volume(), 0) << "another one still covers it";
    stack.CloseAllPopup();
    EXPECT_EQ(volume(), 1);
}

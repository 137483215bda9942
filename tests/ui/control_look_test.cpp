/*
 * Checks how controls show their state: dimmed buttons with reddened prices, red dots, and texts
 * that follow the language. Most controls are built from a line of markup under the sub popup
 * panel, then given a state or a callback and read back through sprite, colour or visibility. Dots
 * follow their callbacks with a delay, so those tests run 0.3 seconds before they look.
 */
#include "ui/widgets/control_look.h"

#include "battle_screen.h"
#include "core/language_manager.h"
#include "engine/scene/build.h"
#include "engine/widgets/image.h"
#include "ui/navigation.h"

using namespace engine;

namespace {

struct ControlLookTest : BattleScreen {
    // The markup also serves as the document's name, so two different pieces of markup never share
    // one.
    Node& make(const std::string& xml) {
        const auto* file = Document::fromText(xml, xml);
        return build(Markup(*file, file->root()), panel.node());
    }
};

TEST_F(ControlLookTest, AnUnaffordableButtonIsDimmedStillTakesTouchesAndRecovers) {
    Node& buy = make(R"(<button-price text="270" width="300" height="112"/>)");
    const Text& price = *buy.first<Text>();
    // Taken before any state is applied, as it is the measure for the recovery at the end.
    const std::string own = price.colour.toHex();
    int touches = 0;
    buy.get<Button>()->clicked.add(&panel, [&] { touches++; });

    showState(buy, ControlState::TooDear);
    buy.get<Button>()->press();
    EXPECT_EQ(touches, 1);
    EXPECT_EQ(buy.get<Image>()->sprite()->name, "ui/button-disabled");
    EXPECT_GT(price.colour.r, price.colour.g * 1.5f);

    // Going through a second state before Ready proves that the button returns to its own colour,
    // and not to the red it wore when NotPossible was applied.
    showState(buy, ControlState::NotPossible);
    showState(buy, ControlState::Ready);
    EXPECT_EQ(buy.get<Image>()->sprite()->name, "ui/button-price");
    EXPECT_EQ(price.colour.toHex(), own);
}

TEST_F(ControlLookTest, TheRedDotFollowsItsCallbackButNeverShowsOnALockedControl) {
    Node& open = make(R"(<tab/>)");
    Node& locked = make(R"(<side-toggle quest="night raid"/>)");
    // Static, so that the callback can read it without a capture. It is assigned separately
    // because a static's initialiser would run only the first time the test is repeated in one
    // process.
    static bool waits;
    waits = true;
    for (Node* tab : {&open, &locked}) watchState(*tab, [] { return waitingIf(waits); });
    // A control may have no UIRedDot node at all; that counts as no dot.
    auto hasDot = [](Node& tab) { return tab.find("UIRedDot") && tab.find("UIRedDot")->isVisible(); };
    run(0.3f);
    EXPECT_TRUE(hasDot(open));
    EXPECT_FALSE(hasDot(locked));
    waits = false;
    run(0.3f);
    EXPECT_FALSE(hasDot(open));
}

TEST_F(ControlLookTest, TheWelcomeGiftHasADotUntilItIsClaimed) {
    const Node& dot = *findControl("MainUIManager", "FirstAttendanceButton/UIRedDot");
    run(0.3f);
    EXPECT_TRUE(dot.isShown());
    goTo("UIFirstAttendancePopup");
    ASSERT_TRUE(pressControl("UIFirstAttendancePopup", "ReceiveButton"));
    run(0.3f);
    EXPECT_FALSE(dot.isShown());
}

TEST_F(ControlLookTest, ATextSetByKeyFollowsTheLanguage) {
    Text& text = *make("<text/>").get<Text>();
    text.setKey("name_cancel");
    game().LanguageManager()->ChangeLanguage(E_LANGUAGE_TYPE::E_Japanese);
    // The key was set before the language changed, so the text has to look its words up again by
    // itself.
    EXPECT_EQ(text.text(), "キャンセル");
}

}  // namespace

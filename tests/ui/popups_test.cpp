/*
 * Exercises the popups that many screens share: notices, alerts, fades, the world transition, the
 * calculator, tooltips and received items. The tests open them through the battle's panels or
 * through popups(), press their controls or the back button, and watch three things: which
 * callbacks ran, in what order, and which names remain on the stack. Many cases begin something
 * new while the old is still running or from inside its callback, since that is where old handlers
 * could survive. One test opens nearly all popups twice to find leftovers.
 */
#include "battle/in_game_manager.h"
#include "core/language_manager.h"
#include "data/data_manager.h"
#include "engine/draw/sprites.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "growth/ui_content_loading_popup.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "ui/navigation.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_calculator_popup.h"
#include "ui/shared/ui_display_received_item_popup.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/shared/ui_system_notice_popup.h"

using namespace engine;

namespace {

// Counts the node itself and everything below it, so a leaf gives 1.
size_t nodes(const Node& node) {
    size_t all = 1;
    for (const Node* child : node.children()) all += nodes(*child);
    return all;
}

}  // namespace

struct SharedPopups : BattleScreen {
    /// Everything that a popup could leave behind.
    std::array<size_t, 3> count() {
        size_t handlers = 0;
        for (Button* button : scenes().all<Button>()) handlers += button->clicked.count() + button->repeated.count();
        // Nodes of the whole tree, routines and button handlers, in this order. Arrays compare
        // element by element, so a single stray handler makes two counts differ even if the other
        // numbers agree.
        return {nodes(tree()), routines::count(), handlers};
    }
    // Gives false if the control could not be pressed; the tests use that to show that a button is
    // not on offer.
    bool press(const char* control) { return pressControl("UINoticePopup", control); }
};

TEST_F(SharedPopups, EachOpensAndClosesTwiceAndLeavesNothingBehind) {
    // Complaints outlast a single test, and the last check here expects none at all.
    forgetComplaints();                     // of the tests before
    game().InGameManager()->node().hide();  // the fight has comings and goings of its own
    auto all = scenes().all<UIPopupBase>();
    std::erase(all, &popup("UIDPSChecker"));  // only its panel opens and closes
    // UIDPSChecker is already taken out at this point. A popup added to the scene changes this
    // number and also joins the rounds below, unless it is erased from the list.
    EXPECT_EQ(all.size(), 74u) << "70 in the battle, one inside the magic stones, 3 above everything";
    std::erase(all, &popup("UIAdventurersGuildPrograssPopup"));  // it opens only for a request
    game().UserManager()->m_UserItemData.AddItem(game().DataManager()->GetItemData(340007), 2);  // darts cost a ticket
    std::erase(all, &popup("UIMagicStoneSynthesizePopup"));  // it opens only with an offer
    auto round = [&] {
        for (UIPopupBase* one : all) {
            one->ShowPopup();
            run(0.05f);
            EXPECT_TRUE(one->isOpen()) << one->className();
            one->ClosePopup();
            // Closing has to take effect within the call; the step after it only lets the popup
            // finish what it still has to do.
            EXPECT_FALSE(one->isOpen()) << one->className();
            run(0.05f);
        }
        EXPECT_EQ(open(), Names{});
        return count();
    };
    // The first round is not compared with the state before it, because opening a popup for the
    // first time may create things that stay. What grows again in the second round is a leak.
    const auto first = round();  // now everything has woken up
    EXPECT_EQ(round(), first);
    EXPECT_EQ(complaints(), Names{});
}

TEST_F(SharedPopups, ANoticeAsksAndItsAnswerMayAskAgain) {
    UINoticePopup& notice = *panel.m_UINoticePopup;
    std::string heard;
    notice.ShowPopup("explain_exit_game")
        ->ShowOKButton([&] { heard += "a"; })
        ->ShowOKButton(
            [&] {
                heard += "b";
                notice.ShowPopup("explain_exit_battle")->ShowOKButton();
            },
            "name_exit_game");
    EXPECT_FALSE(press("CancelButton")) << "nobody asked for it";
    EXPECT_TRUE(press("SecondButton"));
    EXPECT_EQ(heard, "b");
    EXPECT_TRUE(notice.isOpen()) << "the next question stands there";
    // The new question has only one button, so the second is gone. Its ConfirmButton has no action
    // and merely closes, and heard staying "b" shows that the action "a" of the first question was
    // not kept.
    EXPECT_FALSE(press("SecondButton"));
    EXPECT_TRUE(press("ConfirmButton"));
    EXPECT_EQ(open(), Names{});
    EXPECT_EQ(heard, "b");
}

TEST_F(SharedPopups, TheSystemsNoticeWaitsForAnAnswerThatClosesIt) {
    bool reachable = false;
    int closed = 0;
    Popups::Notice lost{"lost"};
    // The button does not close this notice by itself, its action does. While reachable is false
    // the answer changes nothing, and the back button does not close it either.
    lost.ok.action = [&] { reachable ? popups().closeNotice() : void(); };
    lost.closed = [&] { closed++; };
    popups().showNotice(lost);
    auto ok = [] { return pressControl("UISystemNoticePopup", "ConfirmButton"); };
    pressBack();
    ok();
    EXPECT_EQ(open(), Names{"UISystemNoticePopup"});
    // Another message takes its place; whoever showed the first hears when that one closes, and may show it again.
    lost.closed = [&] { popups().showNotice({"again"}); };
    popups().showNotice(lost);
    reachable = true;
    ok();
    run(steadyStep);
    // The counter belongs to the handler given with the first notice, which may run only once. The
    // handler of the second one opened "again" when ok closed it, so a notice is open although the
    // answer was accepted.
    EXPECT_EQ(closed, 1);
    EXPECT_EQ(words(*game().SystemPopupPanel()->m_UISystemNoticePopup, "InnerPanel/Desc/DescText"), "again");
    EXPECT_TRUE(game().SystemPopupPanel()->m_UISystemNoticePopup->isOpen());
}

TEST_F(SharedPopups, EveryAlertCallsItsEndCallback) {
    std::string ended;
    // Seven alerts, a to g, with room for five: f pushes out a, and g pushes out b, each calling
    // its end callback on the spot. The remaining five end by themselves within 2.2 seconds.
    for (char name = 'a'; name < 'h'; name++)
        panel.m_UIAlertMessagePopup->ShowAlertMessage({name}, {}, [&ended, name] { ended += name; });
    EXPECT_EQ(ended, "ab") << "five float; the oldest gave way";
    run(2.2f);
    EXPECT_EQ(ended.size(), 7u);
    EXPECT_EQ(open(), Names{});
}

TEST_F(SharedPopups, AFadeMayBeginTheNext) {
    UIEffectPopup& light = *panel.m_UIEffectPopup;
    Image& cover = *light.node().find("FadeInOutPanel")->get<Image>();
    std::string heard;
    // The way up has no length, so "peak" is heard before the call returns. The way back takes 0.2
    // seconds and the fade begun in its end callback another 0.2, so both are over after 0.6.
    light.ShowFadeInOut(
        0, 0.2f, {}, [&] { heard += "peak "; },
        [&] {
            heard += "end ";
            light.ShowFadeOut(0, 0.2f, {0, 0, 0}, [&] { heard += "dark"; });
        });
    EXPECT_EQ(heard, "peak ") << "without length at once";
    run(0.6f);
    EXPECT_EQ(heard, "peak end dark");
    EXPECT_TRUE(cover.isActive());
    EXPECT_EQ(cover.colour.a, 1) << "it stays dark until somebody lifts it";

    heard.clear();
    // This fade would last one second. The run of 1.5 below is longer than that, so "lost" would
    // be heard if the replaced fade still kept its callback.
    light.ShowFadeIn(0, 1, {}, [&] { heard += "lost"; });
    light.ShowFadeInOut(0.1f, 0.1f, {}, nullptr, [&] { heard += "new"; });
    run(1.5f);
    EXPECT_EQ(heard, "new") << "a flash takes the place of what runs";
    EXPECT_FALSE(cover.isActive());
}

TEST_F(SharedPopups, ATransitionThatIsCutShortLeavesNoSteps) {
    UIContentLoadingPopup& way = *panel.m_UIContentLoadingPopup;
    int steps = 0, closed = 0;
    way.ShowMoveNextWorldPopup();
    // Handlers are added after the popup is shown and belong to that one run. The second show
    // comes a second later, before the first has used its step, and must drop it, so steps stays
    // 0.
    way.m_FadeOutAction.add([&] { steps++; });
    run(1);
    way.ShowMoveNextWorldPopup();
    way.m_OnClose.add([&] { closed++; });
    // Goes on until the popup closes by itself, for at most eight rounds. The back button is
    // pressed in each round and must not make it close twice.
    for (int i = 0; i < 8 && way.isOpen(); i++) {
        pressBack();
        EXPECT_FALSE(pressControl("UIContentLoadingPopup", "")) << "nobody cuts it short by hand";
        run(1);
    }
    EXPECT_EQ(steps, 0);
    EXPECT_EQ(closed, 1);
}

TEST_F(SharedPopups, TheExitQuestionIsNotAskedWhileAFightIsStarting) {
    InGameManager& battle = *game().InGameManager();
    // An empty function is enough, because the last check only asks whether afterwards is still
    // set.
    battle.MoveInGameBossBattle({.afterwards = [](bool) {}});
    while (game().m_GameType != EGAME_TYPE::GT_INGAME_BOSS && battle.isSwitching()) run(0.1f);
    // The loop above ends when the game type becomes the boss fight or when the switch is over.
    // Only in the first case is there still a switch under way that the question and the way back
    // have to respect.
    ASSERT_TRUE(battle.isSwitching()) << "the second half of the warning";
    popups().askToLeaveBoss();
    EXPECT_FALSE(panel.m_UINoticePopup->isOpen());
    battle.backToRoad(false);
    EXPECT_TRUE(battle.CurrentFight().afterwards) << "a refused way back forgets nothing";
}

TEST_F(SharedPopups, TheCalculatorKeepsToItsMaximum) {
    UICalculatorPopup& keys = *panel.m_UICalculatorPopup;
    int told = -1;
    // Keys are numbered by place: 0 to 8 are the digits 1 to 9, and 9 is the digit 0. So {9, 0, 1,
    // 2} types 0123, which is 123, and {0, 1, 2, 8} types 1239, which is held at 500. Key 10 after
    // a 3 leads to the maximum of 500.
    auto type = [&](int most, std::initializer_list<int> pressed) {
        keys.ShowPopup(most, [&](int amount) { told = amount; });
        for (int key : pressed) keys.OnClickNumButton(key);
        keys.OnClickActionButton(1);
        // Puts told back to -1, so each call returns only its own result, and -1 means that
        // nothing was reported.
        return std::exchange(told, -1);
    };
    EXPECT_EQ(type(500, {9, 0, 1, 2}), 123);
    EXPECT_EQ(type(500, {0, 1, 2, 8}), 500);
    EXPECT_EQ(type(500, {2, 10}), 500);
    EXPECT_EQ(type(0, {4, 10}), 0);
    // Eleven nines do not fit into an int, so the amount has to be limited while it is typed,
    // before it can overflow.
    EXPECT_EQ(type(2'000'000'000, {8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8}), 2'000'000'000);
    keys.ShowPopup(5, [&](int amount) { told = amount; });
    pressBack();
    // Opened without a callback: the one given before the back button was pressed must not be
    // called by this confirmation.
    keys.ShowPopup();
    keys.OnClickActionButton(1);
    EXPECT_EQ(told, -1) << "closed, it tells nothing, and later neither";
}

TEST_F(SharedPopups, TheTooltipOfEveryTribeHasANameAndAnExplanation) {
    using enum EMONSTER_TRIBE_TYPE;
    // The tribes are listed by hand, so a new one is only covered once it is added here.
    for (auto tribe : {MTT_LION, MTT_SWEET, MTT_THORN, MTT_DARK}) {
        panel.m_UIInfoPopup->ShowPopup(tribe);
        for (const char* line : {"NameText", "DescText"})
            EXPECT_NE(findControl("UIInfoPopup", line)->get<Text>()->text(), "") << enumName(tribe);
    }
}

TEST_F(SharedPopups, ReceivedItemsAppearOneByOneAndThenMayBeClosed) {
    UIDisplayReceivedItemPopup& received = *panel.m_UIDisplayReceivedItemPopup;
    ItemDataBase gold;
    int complete = 0;
    received.SetupDropItem("", std::vector<DropItemData>(3, {&gold, 5}));
    received.m_OnComplete.add([&] { complete++; });
    auto close = [] { return pressControl("UIDisplayReceivedItemPopup", "TouchPanel"); };
    run(1);
    // The popup refuses to close until it has reported completion, which comes during the next
    // second.
    EXPECT_FALSE(close()) << "the third card has just come";
    run(1);
    EXPECT_EQ(complete, 1);
    const Rect list = received.node().find("InnerPanel/DisplayItemsListPanel")->screenRect();
    // A point 8 units inside the left edge of the list, at half its height. Whatever takes the
    // touch there has to close the popup, so the list must not swallow it.
    Touchable* besideTheCards = touchableAt({list.x + 8, list.center().y});
    besideTheCards->onClick({});
    EXPECT_EQ(open(), Names{});
}

TEST_F(BattleScreen, ASystemNoticeSpeaksThePlayersLanguage) {
    game().LanguageManager()->ChangeLanguage(E_LANGUAGE_TYPE::E_English);
    popups().showNotice({"비밀번호가 8자리 이하입니다."});
    Names shown;
    // Collects all texts of the popup instead of reading one path, so the translated sentence has
    // to appear exactly once among them.
    for (auto* text : game().SystemPopupPanel()->m_UISystemNoticePopup->node().all<engine::Text>())
        shown.push_back(text->text());
    EXPECT_EQ(std::ranges::count(shown, "The password is too short."), 1);
}

TEST_F(BattleScreen, EveryEmptySlotHasItsIcon) {
    Names icons{DataManager::GetFairyResearchItemMainIconName()};
    // Slot is deduced from the function passed in, so one lambda serves slot enums of different
    // types. The numbers from 0 up are cast to it, which means that each count below has to match
    // the slots its enum has.
    auto add = [&]<class Slot>(std::string (*iconOf)(Slot), int slots) {
        for (int slot = 0; slot < slots; slot++) icons.push_back(iconOf(Slot(slot)));
    };
    add(DataManager::GetEquipItemMainIconName, 6);
    add(DataManager::GetAccItemMainIconName, 4);
    add(DataManager::GetFairyEquipItemMainIconName, 4);
    add(DataManager::GetCoustumeItemMainIcon, 7);
    add(DataManager::GetCaravanEquipItemMainIconName, 4);
    for (const std::string& icon : icons) EXPECT_TRUE(engine::findSprite("icon/" + icon)) << icon;
}

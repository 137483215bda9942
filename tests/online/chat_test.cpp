/*
 * Follows chat from the raw line to the screen: a received string is split into token, rank and
 * text, and lines that are typed or announced by the game appear on the ticker. The OnlineGame
 * tests work through popups and controls and let frames pass before they read the result, as
 * messages need time to arrive.
 */
#include "backend/back_end_chat.h"
#include "battle/in_game_manager.h"
#include "engine/widgets/toggle.h"
#include "items/item_manager.h"
#include "online/chat/ui_chat_message_popup.h"
#include "online_game.h"

using enum EChatMessageType;

TEST(ChatLine, IsSplitIntoTokenRankAndText) {
    struct Case {
        const char *line, *rank, *text;
        EChatMessageType type;
    };
    // Only the first two @ separate, so "text@more" stays whole. A line without a token is local
    // system text. "C@5" has no text part, so the whole line is shown, though its type and rank
    // are still read.
    for (const Case& c : {Case{"C@1,234@hi", "1,234", "hi", eChat},
                          Case{"WS@12@text@more", "12", "text", eSystem_World}, Case{"LS@3@", "3", "", eSystem_Local},
                          Case{"hello", "", "hello", eSystem_Local}, Case{"C@5", "5", "C@5", eChat}}) {
        const ChatEventData line("", c.line);
        EXPECT_EQ(std::tie(line.rank, line.msg, line.chatMessageType), std::tuple(c.rank, c.text, c.type)) << c.line;
    }
}

/// The newest line of the ticker, letter for letter as it is drawn.
static std::string drawn() {
    std::string letters;
    for (auto& placed :
         engine::layOut(OnlineGame::shown("MainUIManager", "UIChatMessage").back(), {.tags = true}).letters)
        letters += char(placed.letter);
    return letters;
}

TEST_F(OnlineGame, ATypedLineComesBackAsTypedAlsoAfterBeingDropped) {
    hub().UpdateNickName("Ann", {});
    hub().BackEndChat->ChatToChannel("C@1@before");
    chat().OnSystemChat_ClearNewStage(7);
    frames(6);
    act("chat", {{"channels", "5,5"}});  // the old channel is gone
    run(1.2f);
    Names lines;
    for (auto& line : chat().shownLines()) lines.push_back(line.msg);
    // Exactly one of each: the reconnect may neither lose a line nor show it twice.
    for (const char* kept : {"Stage 7 clear!", "before"}) EXPECT_EQ(std::ranges::count(lines, kept), 1) << kept;
    open("UIChatMessagePopup");
    auto& field = *findControl("UIChatMessagePopup", "InputField")->get<engine::InputField>();
    // Holds markup, quotes, a format placeholder and a backslash, which must all pass through as
    // plain text.
    const std::string typed = R"(</color><size=900>"{0}' <<> \)";
    field.setText(typed);
    field.focus();
    field.type(std::string(50, 'W') + "end");
    EXPECT_LT(shown("UIChatMessagePopup", "InputField")[0].size(), 50u) << "a long line scrolls with the caret";
    // Puts the text back after the long line typed for the scrolling check.
    field.setText(typed);
    const engine::Vec2 elsewhere = findControl("UIChatMessagePopup", "ChatList")->screenRect().center();
    engine::input().press(1, elsewhere);
    engine::input().release(1, elsewhere);
    frames(1);
    EXPECT_EQ(field.text(), typed) << "a touch elsewhere does not send";
    field.focus();
    engine::input().key(engine::Input::Key::Enter);
    frames(6);
    EXPECT_EQ(drawn(), "[No. 1] Ann: " + typed);
}

TEST_F(OnlineGame, RareDrawsAreAnnouncedAndADisabledChatShowsOnlyOwnLines) {
    const auto& gear = game().DataManager()->serializableEquipItemData.datas;
    auto draw = [&](ERATING_TYPE rating) {
        game().ItemManager()->drawn({first(gear, &EquipItemData::rating_type, rating)});
        frames(6);
    };
    draw(ERATING_TYPE::RT_S), draw(ERATING_TYPE::RT_B);
    restart();
    // Only the S draw is announced, and after the restart it must be there once.
    EXPECT_EQ(std::ranges::count_if(chat().shownLines(), [](auto& line) { return line.msg.starts_with("Drew"); }), 1);

    open("UIChatMessagePopup");
    findControl("UIChatMessagePopup", "ActivePanel")->children()[1]->get<engine::Toggle>()->press();
    saved().m_UserMapData.stage = 5;
    game().InGameManager()->OnClearStage(4);
    // Bob's line comes last, so the ticker would show it if chat were still on.
    chat().OnChat("Bob", "C@10@hi");
    EXPECT_EQ(drawn(), "Stage 4 clear!");
    EXPECT_TRUE(findControl("UIChatMessagePopup", "LockPanel")->isVisible());
}

// What players share on a service: rankings, letters, coupons, the chat and friends.
#include <regex>

#include "service_fixture.h"

namespace {

using Words = std::vector<std::string>;

/// Every value of a key in a reply, plain or in a cell.
Words valuesOf(const Answer& answer, const std::string& key) {
    // Matches a quoted value that follows the key directly or inside an S or N cell: for score,
    // both "score":"5" and "score":{"N":"5"} give 5. Numbers without quotes are not matched.
    const std::regex pattern('"' + key + R"re(":(?:\{"[SN]":)?"([^"]*)")re");
    Words values;
    for (std::sregex_iterator at(answer.json.begin(), answer.json.end(), pattern), end; at != end; ++at)
        values.push_back((*at)[1]);
    return values;
}

// Three players on one store, each with a row in the ranked table. They log in from left to right,
// which makes ann account 1; the friend test relies on that.
struct Meeting : ServiceTest {
    std::unique_ptr<LocalService> ann, bob, cy;
    std::map<Client*, std::string> rows;

    void SetUp() override {
        ServiceTest::SetUp();
        ann = player("ann"), bob = player("bob"), cy = player("cy");
        // The rewards give rank 1 two items, 100 of item 10 and 5 of item 11, and rank 2 gets 50
        // of item 10. Rank 3 gets nothing.
        act("ranking", {{"title", "raid"},
                        {"table", "Rank"},
                        {"column", "score"},
                        {"days", "7"},
                        {"rewards", "1=10x100,11x5 2=10x50"}});
        for (Client* who : {ann.get(), bob.get(), cy.get()})
            rows[who] = ask(*who, "rows/insert", {{"table", "Rank"}, {"columns", "{}"}}).rowId;
    }
    // Sends the score as a number cell, so "5" becomes {"score":{"N":"5"}}, to ranking 1, the one
    // made in SetUp.
    void push(Client& who, const std::string& score) {
        const Answer answer = ask(who, "rank/update",
                                  {{"uuid", "1"},
                                   {"table", "Rank"},
                                   {"row", rows[&who]},
                                   {"columns", R"({"score":{"N":")" + score + "\"}}"}});
        EXPECT_EQ(answer.error, "");
    }
    Words board() { return valuesOf(ask(*ann, "rank/list", {{"uuid", "1"}}), "nickname"); }
    // A letter with two reward items shows its amounts joined, as in "100/5".
    Words prizes(Client& who) { return valuesOf(ask(who, "post/list"), "ranking_reward_amount"); }
};

TEST_F(Meeting, RanksGoByScoreAndTiesByTheEarlierOne) {
    // Bob reached 5 before ann, and sending the same 5 again does not cost him his place. Cy's 0
    // is not ranked at all.
    push(*bob, "5"), push(*ann, "5"), push(*cy, "0"), push(*bob, "5");
    EXPECT_EQ(board(), (Words{"bob", "ann"}));
    EXPECT_EQ(valuesOf(ask(*cy, "rank/of", {{"uuid", "1"}}), "rank"), Words{});
    push(*cy, "1e21");
    // With cy now first, bob is 2 and ann 3; a gap of 1 brings ann's neighbour along with her own
    // rank.
    EXPECT_EQ(valuesOf(ask(*ann, "rank/of", {{"uuid", "1"}, {"gap", "1"}}), "rank"), (Words{"2", "3"}));
    EXPECT_EQ(valuesOf(ask(*ann, "rank/around", {{"uuid", "1"}, {"score", "6"}}), "nickname"), Words{"bob"});
    EXPECT_EQ(valuesOf(ask(*ann, "rank/rewards", {{"uuid", "1"}}), "endRank"), (Words{"1", "2"}));

    // A blocked player and a withdrawn one both leave the board, so ann is alone on it.
    act("block", {{"nickname", "cy"}, {"on", "yes"}});
    EXPECT_EQ(ask(*cy, "login/guest").error, "BadPlayer");
    EXPECT_EQ(ask(*bob, "account/withdraw").error, "");
    EXPECT_EQ(board(), Words{"ann"});
}

TEST_F(Meeting, AWeeklyRankingPaysOnceAndOldScoresDoNotReturn) {
    push(*ann, "9"), push(*bob, "7"), push(*cy, "3");
    // Three days from a Friday cross into the next week, so the seven-day ranking has paid out
    // when the letters are listed.
    now += 3 * 86400;
    EXPECT_EQ(prizes(*ann), Words{"100/5"});
    EXPECT_EQ(prizes(*bob), Words{"50"});
    EXPECT_EQ(prizes(*cy), Words{});

    push(*ann, "9");  // her game ran across the boundary
    // Bob reads his row in the new period and finds 0. Ann did not read hers before sending 9
    // again, and that score is not counted; bob's 7 is, although it equals his old one.
    EXPECT_EQ(valuesOf(ask(*bob, "rows/own", {{"table", "Rank"}}), "score"), Words{"0"});
    push(*bob, "7");  // his started anew, and he fought as well as before
    EXPECT_EQ(board(), Words{"bob"});
    // Closes the running period without moving the clock. Bob is now first and gets a second
    // letter, while ann still has just the one from the week before.
    act("end-period", {{"title", "raid"}});
    EXPECT_EQ(prizes(*ann), Words{"100/5"});
    EXPECT_EQ(prizes(*bob), (Words{"50", "100/5"}));
}

TEST_F(Meeting, ALetterStaysWithItsReceiverUntilTakenOrExpired) {
    act("letter", {{"title", "all"}, {"item", "10x1"}, {"days", "1"}});
    act("letter", {{"title", "hers"}, {"item", "10x1"}, {"to", "ann"}});
    // Letters are numbered in the order they were sent, so 1 is the one for all and 2 is ann's.
    const Arguments all{{"inDate", "1"}}, hers{{"inDate", "2"}};
    EXPECT_EQ(ask(*bob, "post/receive", hers).error, "NotFoundException");
    EXPECT_EQ(ask(*bob, "claim/taken", hers).error, "NotFoundException");
    // Receiving can be repeated with the same success until claim/taken confirms it; after that
    // the letter is gone for ann but still there for bob.
    for (int i = 0; i < 2; i++) EXPECT_EQ(ask(*ann, "post/receive", all).error, "");
    ask(*ann, "claim/taken", all);
    EXPECT_EQ(ask(*ann, "post/receive", all).error, "NotFoundException");
    EXPECT_EQ(valuesOf(ask(*ann, "post/list"), "title"), Words{"hers"});
    EXPECT_EQ(valuesOf(ask(*bob, "post/list"), "title"), Words{"all"});
    // Exactly one day later the letter for all has expired. Cy can no longer receive it, yet
    // confirming it as taken still succeeds for bob.
    now += 86400;
    EXPECT_EQ(ask(*cy, "post/receive", all).error, "NotFoundException");
    EXPECT_EQ(ask(*bob, "claim/taken", all).error, "") << "the save that comes with it must not fail";
}

TEST_F(Meeting, ACouponIsHeldUntilTaken) {
    // The first coupon can be used by each account for one day, the second by one account
    // altogether. Codes match whatever their case, since "each" is found as "EACH".
    act("coupon", {{"code", "each"}, {"items", "10x2,11x3"}, {"days", "1"}});
    act("coupon", {{"code", "first"}, {"items", "10x1"}, {"once", "yes"}});
    auto use = [](Client& who, const char* code) { return ask(who, "coupon/use", {{"code", code}}); };
    EXPECT_EQ(valuesOf(use(*ann, "EACH"), "itemCount"), (Words{"2", "3"}));
    ask(*ann, "claim/taken", {{"code", "EACH"}});
    EXPECT_NE(use(*ann, "EACH").error, "");
    EXPECT_EQ(use(*bob, "EACH").error, "");
    // Ann takes the single use, so bob is refused.
    EXPECT_EQ(use(*ann, "FIRST").error, "");
    EXPECT_NE(use(*bob, "FIRST").error, "");
    EXPECT_EQ(valuesOf(ask(*ann, "coupon/list"), "uuid"), (Words{"1", "2"}));
    // The day is over: bob used the code in time and has not confirmed it, so he gets it again,
    // while cy is too late.
    now += 86400;
    EXPECT_EQ(use(*bob, "EACH").error, "") << "he holds it";
    EXPECT_NE(use(*cy, "EACH").error, "");
}

TEST_F(Meeting, ChatReachesAllMembersAndInactiveOnesAreDropped) {
    // Ann and bob fill channel 1, so cy is turned away. The filter also lists c, yet the C at the
    // start of a line stays, as the prefix is not masked.
    act("chat", {{"on", "yes"}, {"channels", "2"}, {"filter", "darn,c"}});
    const Arguments channel{{"channel", "1"}};
    auto say = [](Client& who, std::string line) {
        return ask(who, "chat/send", {{"kind", "public"}, {"line", line}}).error;
    };
    ask(*ann, "chat/join", channel), ask(*bob, "chat/join", channel);
    EXPECT_EQ(ask(*cy, "chat/join", channel).error, "ChannelFullException");
    EXPECT_EQ(say(*cy, "C@0@hi"), "NotJoinedException");
    // One character over 200, a line break and a byte that is not valid UTF-8.
    for (const std::string& bad : {std::string(201, 'a'), std::string("a\nb"), std::string("\xff")})
        EXPECT_EQ(say(*ann, bad), "BadParameterException");
    say(*ann, "C@0@oh DARN");
    act("announce", {{"title", "news"}, {"text", "soon"}});

    now += 25;
    const Answer heard = ask(*bob, "chat/poll", {{"after", "2"}});
    EXPECT_EQ(valuesOf(heard, "message"), (Words{"C@0@oh ****", "soon"}));
    EXPECT_EQ(valuesOf(heard, "nickname"), (Words{"ann", "news"}));
    // Bob polled 25 seconds ago and keeps his place. Ann has been silent for 50 seconds, so she is
    // dropped and cy can have hers.
    now += 25;
    EXPECT_EQ(valuesOf(ask(*cy, "chat/join", channel), "message"), Words{"C@0@oh ****"});
    EXPECT_EQ(ask(*ann, "chat/poll", {{"after", "0"}}).error, "NotJoinedException");
}

TEST_F(Meeting, OnlyTheReceiverCanAcceptAFriendRequest) {
    const Arguments toAnn{{"account", "1"}},
        toBob{{"account", valuesOf(ask(*ann, "account/byNickname", {{"nickname", "bob"}}), "inDate").at(0)}};
    auto names = [](Client& who, const char* list) { return valuesOf(ask(who, list), "nickname"); };
    ask(*ann, "friend/request", toBob), ask(*cy, "friend/request", toBob);
    // Ann sent this request herself, so she cannot accept it.
    EXPECT_NE(ask(*ann, "friend/accept", toBob).error, "");
    EXPECT_EQ(names(*bob, "friend/received"), (Words{"ann", "cy"}));
    ask(*bob, "friend/accept", toAnn), ask(*cy, "friend/revoke", toBob);
    EXPECT_EQ(names(*ann, "friend/list"), Words{"bob"});
    EXPECT_EQ(names(*bob, "friend/list"), Words{"ann"});
    EXPECT_EQ(names(*cy, "friend/sent"), Words{});
}

// In turn: an amount of zero, an unknown option, an unknown receiver, and reward ranks that go
// down from 5 to 3. Each must throw before anything is written, so no letter exists afterwards and
// raid is still the one ranking.
TEST_F(Meeting, AnInvalidOperatorCommandStoresNothing) {
    const Act mistakes[] = {
        {"letter", {{"title", "t"}, {"item", "10x0"}}},
        {"letter", {{"title", "t"}, {"item", "10x1"}, {"too", "ann"}}},
        {"letter", {{"title", "t"}, {"item", "10x1"}, {"to", "nobody"}}},
        {"ranking", {{"title", "new"}, {"table", "T"}, {"column", "c"}, {"rewards", "5=1x1 3=1x1"}}},
    };
    for (const Act& mistake : mistakes) EXPECT_THROW(act(mistake.verb, mistake.options), Refusal);
    EXPECT_EQ(valuesOf(ask(*ann, "post/list"), "title"), Words{});
    EXPECT_EQ(valuesOf(ask(*ann, "rank/tables"), "title"), Words{"raid"});
}

}  // namespace

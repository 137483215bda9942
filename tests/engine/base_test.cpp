/*
 * Tests JSON records, events and one-shot callbacks without a scene. A record lists its members in
 * one fields method, which serves both reading and writing; the tests send values through both
 * ways and compare. The event tests change the subscriptions from inside a running call.
 */
#include "engine/base/event.h"
#include "engine/base/random.h"
#include "engine/json/fields.h"

using namespace engine;

enum class EKIND { K_ONE = 0, K_TWO = 1, K_NONE = -1 };

namespace {

struct Inner {
    EKIND kind = EKIND::K_NONE;
    std::array<int, 2> pair{};
    // Each call on the visitor returns something callable again, so the members are chained in one
    // expression.
    template <class V> void fields(V& v) { v("kind", kind)("pair", pair); }
};
struct Outer : Inner {
    double amount = 0;
    float part = 0;
    std::string name;
    std::vector<Inner> list;
    std::map<std::string, int64_t> counts;
    template <class V> void fields(V& v) {
        // The inherited members come first, and that order shows in the written text and in the
        // list of problems.
        Inner::fields(v);
        v("amount", amount)("part", part)("name", name)("list", list)("counts", counts);
    }
};

}  // namespace

TEST(Json, ARecordRoundTripsExactly) {
    Outer out;
    out.kind = EKIND::K_TWO;
    out.part = 0.1f;
    out.name = "\"검\"\n";
    out.list.resize(2);
    out.list[1].pair = {3, -4};
    out.counts["a"] = 1ll << 60;
    Random random(7);
    for (int i = 0; i < 2000; i++) {
        // Random powers of two spread the values over many magnitudes, and dividing by 3 fills the
        // last binary digits, so any rounding in the text shows up.
        out.amount = std::ldexp(random.unit(), int(random.whole(-300, 300))) / 3;
        Outer in;
        ASSERT_TRUE(readJson(writeJson(out, i % 2), in));
        ASSERT_EQ(in.amount, out.amount);
    }
    Outer in;
    std::string text = writeJson(out);
    // A float has to be written by its own precision; widened to a double, 0.1f would appear as
    // 0.10000000149.
    EXPECT_NE(text.find("\"part\":0.1,"), text.npos) << text;
    readJson(text, in);
    EXPECT_EQ(writeJson(in), text);
}

TEST(Json, AMistypedFieldIsReportedAndKeepsItsValue) {
    Outer record;
    record.amount = 5;
    std::vector<std::string> problems;
    // Mistyped fields do not make the reading fail. They are reported in the order of the record's
    // members, so kind precedes amount although the text has them reversed, and the unknown name
    // is passed over silently.
    EXPECT_TRUE(
        readJson(R"({"amount":"x","kind":9,"list":[{"kind":1},{"kind":"one"}],"unknown":1})", record, &problems));
    EXPECT_EQ(record.amount, 5);
    EXPECT_EQ(record.list.at(0).kind, EKIND::K_TWO);
    EXPECT_EQ(problems, (std::vector<std::string>{"kind: expected a member's number", "amount: expected a number",
                                                  "list[1].kind: expected a whole number"}));
    // Broken syntax does fail, and without a list of problems that works too.
    EXPECT_FALSE(readJson("{\"amount\":", record, &problems));
    EXPECT_FALSE(readJson("", record));
}

TEST(Events, SubscribersMayBeAddedAndRemovedDuringACall) {
    Event<int> event;
    auto first = std::make_unique<Object>(), second = std::make_unique<Object>();
    std::string heard;
    event.add(first.get(), [&](int) {
        heard += 'a';
        event.remove(first.get());
        event.add(second.get(), [&](int) { heard += 'c'; });
    });
    event.add(second.get(), [&](int) { heard += 'b'; });
    event(1);
    // The handler added during the call is not heard until the next one, while b still runs
    // although a has just removed itself.
    EXPECT_EQ(heard, "ab");
    event(2);
    EXPECT_EQ(heard, "abbc");
    // Destroying a subscriber takes both of its handlers off the event.
    second.reset();
    event(3);
    EXPECT_EQ(heard, "abbc");
    EXPECT_TRUE(event.empty());

    OneShot<> once;
    once.add([&] {
        heard = "once";
        // A handler set during the call must survive it and wait for the next one.
        once.add([&] { heard = "again"; });
    });
    once();
    EXPECT_EQ(heard, "once");
    once();
    EXPECT_EQ(heard, "again");
    EXPECT_FALSE(once);
}

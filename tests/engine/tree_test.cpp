/*
 * Follows nodes, components, references, routines and timelines through frames that the tests run
 * by hand. Components write what happens to them into the shared list heard, which is emptied
 * before each test, so the order of its entries is what most expectations compare. Time passes
 * only through frame(), while showing, hiding and destroying call their hooks at once. The last
 * test needs no frames and checks the arithmetic of anchored boxes.
 */
#include "engine/tree/tree.h"
#include "engine/tree/frame.h"
#include "engine/tree/node.h"
#include "engine/tree/timeline.h"

using namespace engine;

namespace {

std::vector<std::string> heard;

// Time moves first, so that hooks and routines see the new time. Routines step after the frame
// hooks and before the late ones.
void frame(float seconds = 0.1f) {
    frameTime().advance(seconds);
    Frame::callFrameHooks();
    routines::step();
    Frame::callLateHooks();
    Frame::finish();
}

struct Teller : Component {
    explicit Teller(std::string name) : name(std::move(name)) {}
    std::string name;
    void say(const char* what) { heard.push_back(name + what); }
    void onCreated() override { say("+"); }
    void onEnabled() override { say(" on"); }
    void onStarted() override { say(" start"); }
    void onFrame() override { say(" frame"); }
    void onDisabled() override { say(" off"); }
    void onDestroyed() override { say("-"); }
};

struct TreeTest : testing::Test {
    Node& stage = tree().addChild("test");
    void SetUp() override { heard.clear(); }
    void TearDown() override {
        stage.destroy();
        Frame::finish();
    }
};

using Words = std::vector<std::string>;

}  // namespace

TEST_F(TreeTest, HooksRunInOrderAfterTheWholeTreeIsBuilt) {
    // While the stage is hidden, children can be added without waking them. show() then wakes the
    // finished tree in one go.
    stage.hide();
    struct Seeker : Teller {
        using Teller::Teller;
        // The sought node is added after this one, so " finds" proves that the hook waited for the
        // whole tree.
        void onCreated() override { say(node().parent()->find("later/deep") ? " finds" : " misses"); }
    };
    stage.addChild("early").add<Seeker>("a");
    Node& late = stage.addChild("later");
    late.addChild("deep").add<Teller>("b");
    EXPECT_TRUE(heard.empty()) << "nothing runs while hidden";

    stage.show();
    EXPECT_EQ(heard, (Words{"a finds", "a on", "b+", "b on"}));
    heard.clear();
    frame();
    // onStarted comes with the first frame, not with show(), and both components start before
    // either gets its onFrame.
    EXPECT_EQ(heard, (Words{"a start", "b start", "a frame", "b frame"}));
    heard.clear();
    // Hiding gives "off" at once and keeps b out of the frame. Showing again gives "on" without a
    // second "+", and destroying a shown node gives "off" before "-".
    late.hide();
    frame();
    late.show();
    late.destroy();
    EXPECT_EQ(heard, (Words{"b off", "a frame", "b on", "b off", "b-"}));
}

TEST_F(TreeTest, AHookMayDestroyItsNeighbour) {
    stage.hide();
    struct Killer : Component {
        // Destroys a sibling while show() is still waking the tree. The victim was never created
        // in the sense of its hooks, so it says nothing at all, not even "-".
        void onCreated() override { node().parent()->find("victim")->destroy(); }
    };
    stage.addChild("killer").add<Killer>();
    Ref<Node> victim = &stage.addChild("victim");
    victim->add<Teller>("v");
    stage.show();
    EXPECT_FALSE(victim);
    frame();
    EXPECT_TRUE(heard.empty());
}

TEST_F(TreeTest, ReferencesGoStaleWhenDestroyedOrPooled) {
    Node& unit = stage.addChild("unit");
    Teller& teller = unit.add<Teller>("t");
    Ref<Teller> other = &teller;
    Part<Teller> own = &teller;
    // Ends the Refs handed out so far while the node lives on. A Part keeps its hold, and a Ref
    // taken afterwards works, until destroy() clears both.
    unit.dropReferences();
    Ref<Teller> afterwards = &teller;
    EXPECT_FALSE(other);
    EXPECT_TRUE(own);
    EXPECT_TRUE(afterwards);
    unit.destroy();
    EXPECT_FALSE(own);
    EXPECT_FALSE(afterwards);
}

TEST_F(TreeTest, RoutinesWaitNestRestartAndEndWithTheirNode) {
    struct Worker : Component {
        Running running;
        // With frames of 0.1 the wait of 0.25 ends in the third frame. The outer loop calls again
        // in that same frame, so three frames give "in", "out", "in".
        Routine inner() {
            heard.push_back("in");
            co_await seconds(0.25f);
            heard.push_back("out");
        }
        Routine outer() {
            for (int i = 0; i < 2; i++) co_await inner();
            heard.push_back("done");
        }
        Routine hidesItself() {
            // Hiding the node ends its routines, but the stretch that is running goes on to its
            // next co_await and is not resumed from there.
            node().hide();
            heard.push_back("still here");
            co_await nextFrame();
            heard.push_back("never");
        }
    };
    Worker& worker = stage.addChild("worker").add<Worker>();
    worker.running = worker.run(worker.outer());
    EXPECT_EQ(heard, Words{"in"}) << "the first stretch runs inside the call";
    for (int i = 0; i < 3; i++) frame();
    EXPECT_EQ(heard, (Words{"in", "out", "in"}));
    // At scale 0 the frames still run but add no time, so nine of them do not end the second wait.
    frameTime().scale = 0;
    for (int i = 0; i < 9; i++) frame();
    frameTime().scale = 1;
    EXPECT_EQ(heard.size(), 3u) << "a halted game waits";
    // Drops the half-finished run and starts anew, which adds an "in" at once. Two waits of three
    // frames each then fill the six frames.
    worker.rerun(worker.running, worker.outer());
    for (int i = 0; i < 6; i++) frame();
    EXPECT_EQ(heard, (Words{"in", "out", "in", "in", "out", "in", "out", "done"}));
    EXPECT_FALSE(worker.running);

    heard.clear();
    (void)worker.run(worker.hidesItself());
    for (int i = 0; i < 3; i++) frame();
    EXPECT_EQ(heard, Words{"still here"});
    EXPECT_EQ(routines::count(), 0u);
}

TEST_F(TreeTest, ATimelineEndsExactlyAtOne) {
    Component& owner = stage.add<Component>();
    std::vector<float> seen;
    bool called = false;
    (void)Timeline().ramp(0.3f, [&](float t) { seen.push_back(t); }).call([&] { called = true; }).play(owner);
    for (int i = 0; i < 3; i++) frame();
    // One call with 0 at the start and one in each of three frames make 4. The last must equal 1
    // exactly, without the rounding left by adding 0.1 three times.
    ASSERT_EQ(seen.size(), 4u);
    EXPECT_FLOAT_EQ(seen[0], 0);
    EXPECT_NEAR(seen[1], 1 / 3.f, 1e-4);
    EXPECT_EQ(seen[3], 1);
    EXPECT_TRUE(called);
}

TEST_F(TreeTest, BoxesFollowTheirAnchorsAndKeepTheirLook) {
    Node& canvas = stage.addChild("canvas");
    canvas.setAnchors({{0, 0}, {0, 0}, {0, 0}, {1000, 500}});
    canvas.setScale(2);
    Node& corner = canvas.addChild("corner");
    corner.setAnchors({{1, 1}, {1, 1}, {1, 1}, {100, 50}});
    corner.setPosition({-10, -20});
    // The corner hangs on the canvas's far corner: (1000 - 10) * 2 = 1980 and (500 - 20) * 2 =
    // 960. Its pivot is its own far corner, so the rectangle begins 200 and 100 before that.
    EXPECT_EQ(corner.worldPosition(), Vec2(1980, 960));
    EXPECT_EQ(corner.screenRect(), Rect(1780, 860, 200, 100));
    Node& wide = canvas.addChild("wide");
    // Anchored from 0 to 1 across, so the width is the parent's plus -40: 1000 gives 960, and 500
    // gives 460.
    wide.setAnchors({{0, 0}, {1, 0}, {0.5f, 0}, {-40, 30}});
    EXPECT_EQ(wide.size(), Vec2(960, 30));
    canvas.setSize({500, 500});
    EXPECT_EQ(wide.size(), Vec2(460, 30));
    corner.moveTo(wide, Node::Keep::Look);
    // Shrinking the canvas had already brought the corner to (500 - 10) * 2 = 980. The move to
    // another parent must leave it there.
    EXPECT_NEAR(corner.worldPosition().x, 980, 0.01);
    EXPECT_NEAR(corner.worldPosition().y, 960, 0.01);
}

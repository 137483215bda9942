/*
 * Tests clip playback, the mixing of bones, timed completion on a figure and collider contacts.
 * The clip tests drive a player by hand on a small puppet and write down its news as text, so that
 * order and repetition can be compared in one string. The last two tests use a stage and let whole
 * frames pass.
 */
#include "engine/figure/figure.h"
#include "engine/figure/clip_player.h"
#include "engine/world/contacts.h"
#include "stage.h"

using namespace engine;

namespace {

FigureData puppet() {
    FigureData d;
    d.bones = {{"root", ""}, {"arm", "root", 10, 0}};
    d.slots = {{"hand", "arm", "fist"}};
    d.skins = {{"default", {}}};
    d.clips = {{"strike", 1, {{"arm", {{0, 0, 0, 0, 1, 1, 1}, {1, 90}}}}, {}, {{0.5f, "fire"}, {1, "end"}}},
               {"idle", 0.5f, {{"arm", {{0, 20}}}}, {}, {{0, "start"}}}};
    return d;
}

struct Heard {
    std::string text;
    ClipPlayer::Tell tell() {
        // The callback keeps a pointer to this object, so the recorder must outlive its use.
        return [this](ClipNews what, const PlayingClip& clip, const std::string& event) {
            // Indexed by the kind of news; the empty place belongs to events, which bring their
            // own name.
            static const char* const names[] = {"start", "interrupt", "complete", "", "end"};
            text += (text.empty() ? "" : " ") + clip.name + ":" + (what == ClipNews::Event ? event : names[int(what)]);
        };
    }
};

}  // namespace

TEST(Clips, AFinishedClipReportsOnceAReplacedOneNever) {
    const FigureAsset asset(puppet());
    ClipPlayer player;
    player.setAsset(&asset);
    Heard heard;
    EXPECT_FALSE(player.play(0, "unknown", false, 0, heard.tell()));
    player.play(0, "strike", false, 0, heard.tell());
    // Runs for 1.5 seconds, past the end of the clip, to show that completion is not reported
    // again.
    for (int i = 0; i < 30; i++) player.advance(0.05f, heard.tell());
    EXPECT_EQ(heard.text, "strike:start strike:fire strike:end strike:complete");
    heard.text.clear();
    player.play(0, "strike", false, 0, heard.tell());
    player.advance(0.6f, heard.tell());
    player.play(0, "idle", true, 0, heard.tell());
    player.advance(1.1f, heard.tell());
    // The finished strike still held the track, so replaying it first reports an interruption. The
    // strike cut off at 0.6 never completes. Idle then loops for 1.1 seconds: two completions, at
    // 0.5 and 1, each followed by its start event.
    EXPECT_EQ(heard.text,
              "strike:interrupt strike:end strike:start strike:fire strike:interrupt strike:end idle:start "
              "idle:start idle:complete idle:start idle:complete idle:start");
}

TEST(Clips, AListenerMayPutAnotherClipInItsPlaceAndQueuedOnesFollow) {
    const FigureAsset asset(puppet());
    ClipPlayer player;
    player.setAsset(&asset);
    // The listener passes itself on, so its type must be written out; with auto it could not name
    // itself.
    ClipPlayer::Tell replace = [&](ClipNews what, const PlayingClip& clip, const std::string& event) {
        if (what == ClipNews::Event && event == "fire" && clip.name == "strike")
            player.play(0, "idle", true, 0, replace);
    };
    player.play(0, "strike", false, 0, replace);
    // One long step crosses the event at 0.5, so the clip is replaced in the middle of the
    // advance.
    player.advance(2, replace);
    EXPECT_EQ(player.current(0)->name, "idle");

    Heard heard;
    player.play(1, "strike", false, 0, heard.tell());
    player.queue(1, "idle", false, 0, heard.tell());
    // Exactly the length of the strike, which is enough for the queued clip to take over.
    player.advance(1, heard.tell());
    EXPECT_EQ(player.current(1)->name, "idle");
}

TEST(Clips, BonesMixFromOneClipToTheNext) {
    const FigureAsset asset(puppet());
    ClipPlayer player;
    player.setAsset(&asset);
    Heard heard;
    auto armAngle = [&] {
        Pose pose;
        // The pose must have a place for each of the puppet's two bones and its one slot before
        // the player writes into it.
        pose.bones.resize(2);
        pose.slots.resize(1);
        player.apply(pose);
        return pose.bones[1].angle;
    };
    player.play(0, "strike", false, 0, heard.tell());
    player.advance(0.5f, heard.tell());
    EXPECT_NEAR(armAngle(), 45, 0.01);
    player.play(0, "idle", true, 0.2f, heard.tell());
    player.advance(0.1f, heard.tell());
    // Halfway through a mix of 0.2 seconds both clips weigh the same, giving 32.5. The outgoing
    // strike counts with the 45 degrees it had when replaced, not the 54 it would have reached by
    // now.
    EXPECT_NEAR(armAngle(), (45 + 20) / 2.f, 0.01);
    player.advance(0.2f, heard.tell());
    EXPECT_NEAR(armAngle(), 20, 0.01);
}

struct FigureTest : StageTest {};

TEST_F(FigureTest, AClipThatIsMissingStillCompletesByTheClock) {
    Figure& figure = stage.addChild("f").add<Figure>();
    int completed = 0;
    figure.playFor("no such clip", 0.5f, [&] { completed++; });
    // Four frames are still short of the half second, seven are past it; the missing clip neither
    // completes at once nor blocks the callback.
    frames(4);
    EXPECT_EQ(completed, 0);
    frames(3);
    EXPECT_EQ(completed, 1);
}

TEST_F(FigureTest, CollidersReportEnterAndExit) {
    Collider& a = stage.addChild("a").add<Collider>();
    Collider& b = stage.addChild("b").add<Collider>();
    b.shape = Collider::Shape::Box;
    b.node().setPosition({2, 0});
    std::string heard;
    a.entered.add(&a, [&](Collider&) { heard += "in "; });
    a.left.add(&a, [&](Collider&) { heard += "out "; });
    frames(1);
    b.node().setPosition({0.9f, 0});
    // Two frames of contact, but entering is reported once.
    frames(2);
    EXPECT_EQ(heard, "in ");
    EXPECT_EQ(a.inside(), std::vector<Collider*>{&b});
    b.node().hide();
    // Hiding a node ends the contact at once, without waiting for another frame.
    EXPECT_EQ(heard, "in out ");
}

/*
 * Checks which voices belong to a sound source, who owns the music, and how preferences outlive
 * the object that wrote them. The sources hang under the test stage and are asked about their
 * state right after a call, with no frame in between. The preferences test needs no stage and
 * works in a temporary folder that it empties first.
 */
#include "engine/sound/music_source.h"
#include "engine/sound/sound_source.h"

#include <filesystem>

#include "engine/base/log.h"
#include "engine/platform/files.h"
#include "engine/platform/preferences.h"
#include "engine/stage.h"

using namespace engine;

namespace {

struct SoundTest : StageTest {
    // Both clips are looked up while the fixture is constructed, which is before SetUp opens the
    // sound.
    Clip& tap = *findClip("2. UI_select");
    Clip& reels = *findClip("QOV_BGM_LuckyStore_MiniGame");
    void SetUp() override { openSound(false); }
};

}  // namespace

TEST_F(SoundTest, ASourceStopsItsOwnSoundsAndNoOthers) {
    SoundSource &one = stage.addChild("one").add<SoundSource>(), &other = stage.addChild("other").add<SoundSource>();
    one.play(reels, true);
    one.playOnce(tap);
    one.playOnce(tap);
    other.playOnce(tap);
    EXPECT_EQ(one.playing(), reels.name);
    // One looping clip and two one-shots make 3 voices. Changing the clip below replaces just the
    // first of them.
    EXPECT_EQ(one.voices(), 3);
    one.play(tap, true);
    EXPECT_EQ(one.playing(), tap.name);
    EXPECT_EQ(one.voices(), 3) << "its own clip changes, the others go on";
    one.stop();
    EXPECT_EQ(one.playing(), "");
    EXPECT_EQ(one.voices(), 0);
    EXPECT_EQ(other.voices(), 1);
    // Hiding the node silences its source without a call to stop().
    other.node().hide();
    EXPECT_EQ(other.voices(), 0);
}

TEST_F(SoundTest, ManyOneShotsNeverStopALoop) {
    SoundSource &steps = stage.addChild("steps").add<SoundSource>(),
                &crowd = stage.addChild("crowd").add<SoundSource>();
    steps.play(tap, true);
    // The flood may cost the crowd some of its own voices, but not the loop of the other source.
    for (int i = 0; i < 300; i++) crowd.playOnce(tap);
    EXPECT_EQ(steps.playing(), tap.name);
    EXPECT_GT(crowd.voices(), 20);
}

TEST_F(SoundTest, TheLastSourceToPlayOwnsTheMusic) {
    MusicSource &one = stage.addChild("one").add<MusicSource>(), &other = stage.addChild("other").add<MusicSource>();
    one.play(reels, true);
    EXPECT_EQ(one.playing(), reels.name);
    other.play(*findClip("QOV_BGM_Start"), false);
    EXPECT_EQ(one.playing(), "");
    // This source lost the music when the other began, so its stop() must leave the other's clip
    // playing.
    one.stop();
    EXPECT_EQ(other.playing(), "QOV_BGM_Start");
    other.stop();
    EXPECT_EQ(other.playing(), "");
}

TEST(Preferences, AreKeptInTheirFileAndABrokenOneIsSetAside) {
    const std::string folder = testing::TempDir() + "preferences-test", path = folder + "/preferences.json";
    std::filesystem::remove_all(folder);
    std::filesystem::create_directories(folder);
    // Each statement uses a fresh object, so a value must be in the file when the statement ends,
    // and the second object must keep what the first one wrote.
    Preferences(path).setNumber("TurnSoundBGM", 0);
    Preferences(path).setText("Language", "\"한국어\"");
    Preferences again(path);
    EXPECT_EQ(again.number("TurnSoundBGM", 1), 0);
    EXPECT_EQ(again.number("Push", 1), 1);
    EXPECT_EQ(again.text("Language"), "\"한국어\"");
    again.forget("Language");
    EXPECT_FALSE(Preferences(path).has("Language"));

    auto sink = std::exchange(logSink, nullptr);
    // JSON cut off in the middle. Reading falls back to the given default, and the damaged text is
    // kept unchanged beside the original with ".broken" added to its name.
    writeFile(path, "{\"numbers\":{\"Push\"");
    EXPECT_EQ(Preferences(path).number("Push", 1), 1);
    EXPECT_EQ(readFile(path + ".broken"), "{\"numbers\":{\"Push\"");
    logSink = sink;
}

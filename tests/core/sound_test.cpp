/*
 * Checks how the sound manager chooses, mutes and stops sounds, by reading its stack of music
 * names and the volumes and voices of its sources. Each of its tests gets a manager on the stage,
 * and empty preferences replace the present ones until the test is over. A second manager started
 * within a test reads what the first one stored there. The last test needs no manager and compares
 * the list of names with the sound files.
 */
#include "core/sound_manager.h"

#include "core/game_manager.h"
#include "core/sound_names.h"
#include "engine/base/log.h"
#include "engine/base/names.h"
#include "engine/platform/files.h"
#include "engine/platform/preferences.h"
#include "engine/stage.h"

using namespace engine;

namespace {

using Names = std::vector<std::string>;
const std::string title = "QOV_BGM_Start", road = "QOV_BGM_Battle_03", tap = "2. UI_select";

struct SoundManagerTest : StageTest {
    SoundManager* sounds = nullptr;
    Preferences before = std::exchange(preferences(), Preferences());
    const EGAME_TYPE type = game().m_GameType;
    std::function<void(std::string_view)> sink = std::exchange(logSink, nullptr);

    void SetUp() override {
        openSound(false);
        start();
    }
    void start() {
        sounds = &stage.addChild("SoundManager").add<SoundManager>();
        frames(1);
    }
    void TearDown() override {
        // The stage is taken down while the test's own preferences are still in place; the former
        // ones come back after that.
        StageTest::TearDown();
        game().m_GameType = type;
        preferences() = before;
        logSink = sink;
    }
    const Names& stack() { return sounds->m_BGMSoundClipNameStackList; }
    std::string music() { return sounds->m_bgmSource->playing(); }
    float battle() { return sounds->m_inGameAudioSource->volume(); }
};

}  // namespace

TEST_F(SoundManagerTest, ClosingAScreenRestoresThePreviousMusic) {
    sounds->PlayBGMSound(title, true);
    sounds->PlayPrevClipBGMSound();
    EXPECT_EQ(music(), title) << "nothing played before it";
    sounds->PlayBGMSound(road, true);
    sounds->PlayBGMSound(title, true);
    EXPECT_EQ(stack(), (Names{title, road})) << "a name keeps its place";
    EXPECT_EQ(music(), title);
    sounds->PlayBGMSound(road, true);
    // Road leaves the stack of title and road, and title, now the last, plays again.
    sounds->PlayPrevClipBGMSound();
    EXPECT_EQ(stack(), Names{title});
    EXPECT_EQ(music(), title);

    sounds->PlayBGMSound("no such music", true);
    EXPECT_EQ(music(), title);
    sounds->PlayBGMSound(road, true);
    // Removing title leaves road alone on the stack. Stopping then silences the music but keeps
    // the stack.
    sounds->RemoveBGMSound(title);
    sounds->StopBGMSound();
    EXPECT_EQ(stack(), Names{road});
    EXPECT_EQ(music(), "");
}

TEST_F(SoundManagerTest, LoopsAndSingleSoundsStopTogether) {
    sounds->PlayEffectSound(tap, true);
    sounds->PlayEffectSound(tap, false);
    sounds->PlayEffectSound("no such sound", true);
    EXPECT_EQ(sounds->m_effectSoundSource->voices(), 2);
    sounds->PlayInGameSound(tap, true);
    sounds->StopLoopEffectSound();
    EXPECT_EQ(sounds->m_effectSoundSource->voices(), 0);
    EXPECT_EQ(sounds->m_inGameAudioSource->playing(), tap);
    sounds->StopInGameSound();
    EXPECT_EQ(sounds->m_inGameAudioSource->voices(), 0);
}

TEST_F(SoundManagerTest, BattleSoundsAreMutedByModeOrByForce) {
    struct {
        EGAME_TYPE type;
        bool mute, force;
        // from is the volume before the call and to the one after it. Without force, town falls
        // silent even when asked to unmute, while arena and dungeon ignore the call.
        float from, to;
    } cases[] = {
        {EGAME_TYPE::GT_INGAME, true, false, 1, 0},      {EGAME_TYPE::GT_INGAME_RAID, false, false, 0, 1},
        {EGAME_TYPE::GT_INGAME_BOSS, true, false, 1, 0}, {EGAME_TYPE::GT_INGAME_OCCUPIED, true, false, 1, 0},
        {EGAME_TYPE::GT_TOWN, false, false, 1, 0},       {EGAME_TYPE::GT_TOWN, false, true, 0, 1},
        {EGAME_TYPE::GT_ARENA, true, false, 1, 1},       {EGAME_TYPE::GT_INGAME_DUNGEON, false, false, 0, 0},
    };
    for (auto& c : cases) {
        game().m_GameType = c.type;
        // Forced, so that each case starts from its own volume, whatever the mode and the case
        // before.
        sounds->SetMutePlayInGameSound(c.from == 0, true);
        sounds->SetMutePlayInGameSound(c.mute, c.force);
        EXPECT_EQ(battle(), c.to) << enumName(c.type) << (c.mute ? " mute" : " unmute");
        sounds->PlayInGameSound(tap, false);
        EXPECT_EQ(battle(), c.to) << "a new sound keeps to it";
    }
}

TEST_F(SoundManagerTest, ThePlayersSwitchesHoldAndAreRemembered) {
    sounds->PlayBGMSound(title, true);
    sounds->TurnSwitchBGM(false);
    sounds->TurnSwitchSoundEffect(false);
    EXPECT_EQ(sounds->m_bgmSource->volume(), 0);
    EXPECT_EQ(sounds->m_effectSoundSource->volume(), 0);
    sounds->SetMutePlayInGameSound(true, true);
    sounds->SetMutePlayInGameSound(false, true);
    EXPECT_EQ(battle(), 0) << "closing a menu does not switch the sounds on";

    // The new manager shares the preferences with the first one but none of its fields.
    start();  // the next time the game is played
    sounds->PlayBGMSound(road, true);
    sounds->PlayInGameSound(tap, false);
    EXPECT_EQ(sounds->m_bgmSource->volume(), 0);
    EXPECT_EQ(battle(), 0);
    sounds->TurnSwitchSoundEffect(true);
    EXPECT_EQ(battle(), 1);
}

TEST(Sounds, EveryNameHasItsFileAndEveryFileIsAskedFor) {
    // The sorted lists must match name by name, so a missing file, a file nobody asks for and a
    // name doubled in one list each fail.
    Names asked(std::begin(soundNames), std::end(soundNames)), made = listAssets("sounds", ".wav");
    for (auto& name : listAssets("sounds", ".ogg")) made.push_back(name);
    std::sort(asked.begin(), asked.end());
    std::sort(made.begin(), made.end());
    EXPECT_EQ(asked, made);
}

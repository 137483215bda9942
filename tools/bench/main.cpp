// Plays the real game from a saved one and prints what a player would feel as a stall:
//
//     ./play --headless 20000 --seed 1 --save /tmp/late && build/bench /tmp/late
//
// The save is copied first. Frames are timed on the main thread without the driver's own work, which is done in
// software where there is no graphics card. Nothing here decides whether a test passes.
#include <chrono>
#include <cstdio>
#include <filesystem>

#include <SDL.h>
#include <unistd.h>

#include "battle/in_game_manager.h"
#include "battle/skills/fever_manager.h"
#include "bot/bot.h"
#include "core/game_manager.h"
#include "core/input_manager.h"
#include "dungeons/raids/raid_entry.h"
#include "engine/base/log.h"
#include "engine/draw/graphics.h"
#include "engine/platform/files.h"
#include "engine/platform/loop.h"
#include "engine/scene/scenes.h"
#include "engine/sound/mixer.h"
#include "openers.h"
#include "ui/navigation.h"
#include "ui/stack/ui_manager.h"

using namespace engine;

namespace {

double milliseconds(const std::function<void()>& work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
}

double quantile(std::vector<double> times, double share) {
    std::ranges::sort(times);
    // The position is rounded down: 0.999 of 1,000 times is index 998, which leaves out just the
    // slowest one. No times at all give 0.
    return times.empty() ? 0 : times[size_t(share * double(times.size() - 1))];
}

// The `wanted` text is printed beside the value and not compared with it.
void row(const std::string& what, double value, const char* unit, const char* wanted = "") {
    std::printf("%-58s %9.2f %-3s %s\n", what.c_str(), value, unit, wanted);
}

// Filled while graphics().recording points here, and emptied at the start of frame(), so a count
// read afterwards belongs to one frame.
std::vector<Graphics::Call> calls;  ///< of the last frame
double worstUpload = 0;

/// One whole frame; `first` stands for the touch that begins it.
double frame(const std::function<void()>& first = [] {}) {
    calls.clear();
    InputManager::Instance()->m_fTouchTime = 0;  // or the idle screen lock comes up
    // Set to zero so that it afterwards holds this frame's share alone.
    graphics().uploadSeconds = 0;
    const double time = milliseconds([&] {
        first();
        playFrame(steadyStep);
        drawFrame();
    });
    worstUpload = std::max(worstUpload, graphics().uploadSeconds * 1000);
    // Uploads are taken out and kept apart in worstUpload: 30 ms with 0.012 s of uploading counts
    // as 18 ms.
    return time - graphics().uploadSeconds * 1000;
}

double worstOf(
    int frames, const std::function<void()>& first = [] {}) {
    double worst = frame(first);
    while (--frames > 0) worst = std::max(worst, frame());
    return worst;
}

// The manager is tested first because it does not exist until loading has got that far.
bool onTheRoad() { return game().InGameManager() && game().m_GameType == EGAME_TYPE::GT_INGAME; }

void letBotAct(bot::Bot& bot) {
    if (!bot.step(steadyStep)) std::_Exit(1);  // it has said where it is stuck
}

void backToTheRoad(bot::Bot& bot) {
    while (!onTheRoad() || !game().UIManager()->m_UICallBackFuncList.empty()) frame(), letBotAct(bot);
}

void measureStart(bot::Bot& bot) {
    double loading = 0;
    while (!game().InGameManager() || game().InGameManager()->kills == 0) {
        const double time = frame();
        // Frames before the road only raise the loading figure. The first one that ends on the
        // road prints the rows and returns, so `time` is that very frame.
        if (!onTheRoad()) loading = std::max(loading, time);
        else {
            row("worst frame behind title and loading screen", loading, "ms");
            row("first frame on the road", time, "ms", "under 50");
            // At 60 frames a second, 300 frames are five seconds.
            return row("worst frame of the next five seconds", worstOf(300), "ms", "under 50");
        }
        letBotAct(bot);
    }
}

void measurePopups(bot::Bot& bot) {
    for (const auto& [name, open] : openers()) {
        UIPopupBase& popup = *game().UIManager()->find(name);
        bool opened = false;
        // The popup must be open as soon as open() returns, and its state is read inside the first
        // frame. The number of calls in the row is that of the sixtieth frame.
        const double worst = worstOf(60, [&] { open(), opened = popup.isOpen(); });
        row("opening " + name + ", " + std::to_string(calls.size()) + " calls", worst, "ms",
            opened ? "under 25" : "DID NOT OPEN");
        popup.ClosePopup();
        game().UIManager()->CloseAllPopup();
        // Closing its notice starts auto-challenge, and with that a fight.
        game().InGameManager()->SetActiveAutoBossChallange(false, true);
        // These frames let the closing finish without their cost entering a row.
        worstOf(20);
        backToTheRoad(bot);
    }
}

void measureBoss() {
    // Waits at most 36,000 frames, ten minutes of play, for the challenge to become available.
    for (int i = 0; i < 36000 && !game().InGameManager()->ReachBossChallange(); i++) frame();
    const double asking = worstOf(30, [] { pressControl("MainUIManager", "UIStageButton"); });
    const double entering = worstOf(200, [] { pressControl("UIBossChallengePopup", "BattleButton"); });
    // Still being on the road after both presses means that the game type did not change.
    if (onTheRoad()) return void(std::puts("The boss fight did not begin."));
    row("worst frame into a boss fight", std::max(asking, entering), "ms", "under 25");
    const UIPopupBase& result = *game().UIManager()->find("UIBossResultPopup");
    double ending = 0;
    while (!result.isOpen() && !onTheRoad()) ending = std::max(ending, frame());
    // The 40 extra frames cover the result popup after it has opened.
    row("worst frame of its end and UIBossResultPopup", std::max(ending, worstOf(40)), "ms", "under 25");
}

/// The same triangles by hand, in turn with the game's own drawing, so that both meet the same machine.
void measureDrawing() {
    frame();
    // Recording must stop here: drawFrame would otherwise change the list of calls while it is
    // being replayed.
    graphics().recording = nullptr;
    auto waitForDriver = [] {
        uint32_t pixel;
        // Reading one pixel back makes the driver finish what is queued. Without it the times
        // would cover little more than handing the work over.
        const SDL_Rect one{0, 0, 1, 1};
        SDL_RenderReadPixels(graphics().renderer(), &one, SDL_PIXELFORMAT_RGBA32, &pixel, 4);
    };
    std::vector<double> own, bare;
    for (int i = 0; i < 60; i++) {
        bare.push_back(milliseconds([&] {
            graphics().begin();
            for (auto& call : calls) graphics().draw(call.page, call.corners, call.indices, call.clip);
            graphics().end();
            waitForDriver();
        }));
        own.push_back(milliseconds([&] { drawFrame(), waitForDriver(); }));
    }
    graphics().recording = &calls;
    // The ratio of the two medians; 1.3 means that the game's own drawing takes 30 percent longer
    // than the bare loop.
    row("drawing it against the bare loop", quantile(own, 0.5) / quantile(bare, 0.5), "x", "at most 1.3");
    row("its draw calls", double(calls.size()), "");
}

void measureNightRaid(bot::Bot& bot) {
    worstOf(300);  // the last fade ends
    if (!nightRaidEntry().deliver()) return void(std::puts("The night raid did not begin."));
    // The raid gets five seconds to begin before beaten monsters are counted.
    worstOf(300);
    const int killsBefore = game().InGameManager()->kills;
    std::vector<double> logic;
    // Ends with the result popup, or after 7,200 frames, which is two minutes.
    for (int i = 0; i < 7200 && !game().UIManager()->find("UIBossResultPopup")->isOpen(); i++) {
        FeverManager& fever = *game().InGameManager()->FeverManager;
        // Fever is started again whenever it has run out, so the timed frames stay under its load.
        if (!fever.IngFeverTime()) fever.MustAddPlayerFeverCount(), fever.AddFeverCount();
        // Only the logic is timed; drawing is left out, and the bot's step comes after the clock
        // has stopped.
        logic.push_back(milliseconds([] { playFrame(steadyStep); }));
        letBotAct(bot);  // it ends the opening lines and calls the skills
        // Done once, fifteen seconds into the fight; its own frame is not among the logic times.
        if (i == 900) measureDrawing();
    }
    row("night raid in fever: monsters beaten", game().InGameManager()->kills - killsBefore, "");
    row("night raid in fever, logic: median of " + std::to_string(logic.size()) + " frames", quantile(logic, 0.5),
        "ms");
    row("night raid in fever, logic: 999 frames of 1,000", quantile(logic, 0.999), "ms", "under 1");
}

}  // namespace

int main(int argc, char** argv) {
    namespace fs = std::filesystem;
    if (argc != 2 || !fs::is_directory(argv[1])) return std::fprintf(stderr, "bench SAVE_FOLDER\n"), 2;
    // With line buffering each row leaves at once, so the printed rows survive std::_Exit, which
    // need not flush them.
    std::setvbuf(stdout, nullptr, _IOLBF, 0);
    // The process id keeps two runs at the same time out of each other's copy.
    const fs::path copy = fs::temp_directory_path() / ("vesperin-bench-" + std::to_string(getpid()));
    fs::copy(argv[1], copy, fs::copy_options::recursive);
    // This comes before the log and the game's start, because the log path is built from
    // saveFolder() and the game is to load the copy.
    setSaveFolder(copy);
    keepLog(saveFolder() + "/log.txt");
    openSound(false);
    if (!graphics().open(1920, 1080, false, "bench")) return 1;
    graphics().spreadsLoading = true;
    graphics().recording = &calls;
    GameManager::Start(eUserDataType::eBackEndServerData);
    scenes().load("TitleScene", Scenes::Mode::Single);

    bot::Bot bot;
    measureStart(bot);
    game().UIManager()->CloseAllPopup();
    // Forgets the uploads made while loading, so the row below speaks of the popups alone.
    worstUpload = 0;
    measurePopups(bot);
    row("besides, the driver taking in pages: worst frame", worstUpload, "ms");
    measureBoss();
    backToTheRoad(bot);
    measureNightRaid(bot);
    backToTheRoad(bot);

    // From here on nothing is drawn, and the hour of 3,600 * 60 frames measures logic and bot
    // together.
    graphics().close();
    const double hour = milliseconds([&] {
        for (int i = 0; i < 3600 * 60; i++) playFrame(steadyStep), letBotAct(bot);
    });
    row("an hour played by the bot", hour / 1000, "s", "under 4");
    // Saving has to be finished before the folder it writes to is removed.
    game().SaveAndWait();
    fs::remove_all(copy);
}

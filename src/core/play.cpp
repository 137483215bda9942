#include "core/play.h"

#include <chrono>
#include <thread>

#include "backend/back_end_manager.h"
#include "core/game_manager.h"
#include "core/popups.h"
#include "core/texts.h"
#include "core/wall_clock.h"
#include "engine/base/log.h"
#include "engine/base/random.h"
#include "engine/draw/graphics.h"
#include "engine/platform/files.h"
#include "engine/platform/folder_lock.h"
#include "engine/platform/loop.h"
#include "engine/platform/preferences.h"
#include "engine/platform/window.h"
#include "engine/sound/mixer.h"
#include "service/connect.h"

using namespace engine;

namespace {

constexpr const char* lastStamp = "LastStamp";
/// Seconds on the road before a requested popup opens: the bot takes the day's rewards, which would cover it.
constexpr double settlingTime = 5;
constexpr int64_t firstMorning = 1767603600;  ///< 5 January 2026, 9:00: where a game with a seed begins

/// Time stamps move with the game, not with the machine that rushes through it. `played` outlives the clock.
void followGame(const double& played, bool hasSeed) {
    const int64_t last = preferences().number(lastStamp);
    const int64_t start = !hasSeed ? std::max(last, wallClock()) : last ? last : firstMorning;
    wallClock = [start, &played] { return start + int64_t(played); };
    if (hasSeed) setTimeZone("UTC");
}

/// Waits until the next frame is due and tells how long the last one took. A long stop of the machine does not count.
float nextStep() {
    using Time = std::chrono::steady_clock;
    static Time::time_point last = Time::now();
    std::this_thread::sleep_until(last + std::chrono::microseconds(1'000'000 / window().framesASecond));
    const Time::time_point before = std::exchange(last, Time::now());
    return std::min(std::chrono::duration<float>(last - before).count(), 0.1f);
}

eUserDataType placeOfSave(const std::string& mode) {
    return mode == "local"       ? eUserDataType::eLocalData
           : mode == "developer" ? eUserDataType::eNone
                                 : eUserDataType::eBackEndServerData;
}

/// Tells why the game ends badly, and gives the exit status.
int fail(const std::string& why, bool inDialog) {
    std::fprintf(stderr, "%s\n", why.c_str());
    if (inDialog) showMessageBox("Vesperin", why);
    return 1;
}

}  // namespace

int play(const Options& options, HeadlessPlayer& bot) {
    const bool rushes = options.headlessSeconds >= 0;
    if (!options.saveFolder.empty()) setSaveFolder(options.saveFolder);
    std::optional<FolderLock> lock;  // two games on one folder would write over each other
    if (placeOfSave(options.dataMode) != eUserDataType::eNone && lock.emplace(saveFolder()).isTaken())
        return fail("Vesperin is already running.", !rushes);
    keepLog(saveFolder() + "/log.txt");
    if (options.seed >= 0) dice().reseed(uint64_t(options.seed));
    double played = 0;
    if (rushes) followGame(played, options.seed >= 0);
    const bool hasWindow = !rushes && window().open("Vesperin");
    if (!rushes && !hasWindow) log("There is no display: the game plays on without a window. Ctrl+C ends it.");
    window().heedSignals();
    openSound(hasWindow);

    service::chosenAddress = options.service;
    GameManager::Start(placeOfSave(options.dataMode));
    scenes().load(options.scene.empty() ? "TitleScene" : options.scene, Scenes::Mode::Single);
    if (!hasWindow) bot.begin();
    bool opens = !options.openPopup.empty();
    bool stuck = false;
    double left = options.headlessSeconds, onRoad = 0;
    while (!stuck && !game().IsQuitting() && (!rushes || left > 0)) {
        window().listen();
        if (window().isPaused()) {
            std::this_thread::sleep_for(std::chrono::milliseconds(50));
            continue;
        }
        const float step = rushes ? steadyStep : nextStep();
        playFrame(step);
        played += step;
        // Game time must not run away from a network that answers in real time.
        if (rushes && !options.service.empty()) game().BackEndManager()->AwaitReplies(1);
        if (!opens) left -= step;
        else if (game().TownManager() && (onRoad += step) > (rushes ? settlingTime : 0)) {
            opens = false;
            stuck = !popups().open(options.openPopup);
            if (stuck) fail("No popup is called " + options.openPopup + ".", false);
        }
        // The bot stops once the popup that was asked for is open: it would close it again.
        if (hasWindow) drawFrame();
        else if (options.openPopup.empty() || opens) stuck = !bot.step(step);
    }
    // As the player saw it last: saving closes what still waits for her.
    bool good = true;
    if (!options.shotFile.empty()) {
        good = graphics().isOpen() || graphics().open(1920, 1080, false, "Vesperin");
        if (good) drawFrame();
        good = good && graphics().savePicture(options.shotFile);
    }
    const bool saved = game().SaveAndWait();
    if (BackEndManager* hub = game().BackEndManager()) hub->Disconnect();
    preferences().setNumber(lastStamp, wallClock());
    if (!hasWindow) bot.end();
    graphics().close();
    if (!game().refusal.empty()) return fail(ownText(game().refusal), false);  // the notice has told it
    if (!saved) return fail(ownText(SavedGame::cannotSaveText), hasWindow);
    return good && !stuck ? 0 : 1;
}

#pragma once
#include <filesystem>

#include <unistd.h>

#include "core/game_manager.h"
#include "core/popups.h"
#include "core/wall_clock.h"
#include "engine/base/log.h"
#include "engine/platform/files.h"
#include "engine/platform/loop.h"
#include "engine/platform/preferences.h"
#include "engine/tree/frame.h"
#include "engine/tree/tree.h"
#include "engine/widgets/button.h"
#include "engine/widgets/input_field.h"

/// Records what the core asks of the popups, and shows none.
struct FakePopups final : Popups {
    std::vector<Notice>& notices;
    bool anyOpen = false;
    int closed = 0, askedToQuit = 0, locked = 0;

    explicit FakePopups(std::vector<Notice>& notices) : notices(notices) {}
    void showNotice(const Notice& notice) override { notices.push_back(notice); }
    void closeNotice() override { ask(std::exchange(notices.back().closed, nullptr)); }
    bool closePopup() override { return anyOpen && ++closed; }
    bool open(const std::string&) override { return false; }
    void askToLeaveBoss() override {}
    void askToQuit() override { askedToQuit++; }
    void showTouch(engine::Vec2) override {}
    void lockScreen() override { locked++; }
    void fadeOut(float, engine::Colour, std::function<void()> done) override { ask(done); }
    void fadeIn(float, engine::Colour, std::function<void()> done) override { ask(done); }
};

/// A game with its root object, in a folder of its own. Everything is gone again after the test.
struct RunningGame : testing::Test {
    std::string folder = (std::filesystem::temp_directory_path() / ("vesperin-" + std::to_string(getpid()))).string();
    engine::Preferences before = std::exchange(engine::preferences(), engine::Preferences());
    std::function<void(std::string_view)> sink = std::exchange(engine::logSink, [](std::string_view) {});
    std::function<int64_t()> clock = wallClock;
    std::vector<Popups::Notice> notices;                           ///< the last one is open
    std::optional<FakePopups> fakePopups{std::in_place, notices};  ///< reset it to get the real ones

    RunningGame() {
        end();  // what others left
        std::filesystem::remove_all(folder);
        engine::setSaveFolder(folder);
    }
    ~RunningGame() override {
        end();
        std::filesystem::remove_all(folder);
        engine::preferences() = before;
        engine::logSink = sink;
        wallClock = clock;
    }

    void start(eUserDataType savedGame = eUserDataType::eBackEndServerData) { GameManager::Start(savedGame); }
    void end() {
        // Whoever says good-bye to the root object calls it back once more.
        while (!engine::tree().children().empty()) {
            for (engine::Node* top : std::vector<engine::Node*>(engine::tree().children())) top->destroy();
            engine::Frame::finish();
        }
        engine::frameTime().scale = 1;
    }
    void run(float seconds) {
        for (float t = 0; t < seconds; t += engine::steadyStep) engine::playFrame(engine::steadyStep);
    }
    /// A widget of the title.
    template <class T> T& title(const std::string& path) {
        return *engine::scenes().find("Main Canvas/UITitlePopup")->find(path)->get<T>();
    }
};

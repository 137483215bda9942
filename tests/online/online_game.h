/*
 * Runs the real game in the test process and drives it together with its online service. launch()
 * starts the engine, signs a guest in, loads the tables and the save and enters the in-game scene;
 * kill() tears all that down without saving, and restart() saves before doing both. Requests and
 * loads are answered over later frames, so a test has to play some before it looks at a result.
 */
#pragma once
#include "backend/back_end_authentication.h"
#include "backend/back_end_initialize.h"
#include "backend/back_end_manager.h"
#include "data/data_manager.h"
#include "engine/widgets/text.h"
#include "quests/main_quest_result_panel.h"
#include "save/user_manager.h"
#include "service/operator.h"
#include "ui/battle_screen.h"
#include "ui/navigation.h"

/// A game on the service in the process, with the first set-up, standing on the road.
struct OnlineGame : RunningGame {
    OnlineGame() {
        fakePopups.reset();
        launch();
    }
    ~OnlineGame() override { kill(); }

    void launch() {
        start();
        hub().BackEndInit->BackendServerInitialize({}, {});
        frames(1);
        hub().BackEndAuth->GuestLogin({});
        frames(2);
        // The tables load before the save, each with forty frames before the next step.
        for (Loads* part : {game().Tables(), static_cast<Loads*>(&saved())}) {
            part->startLoading();
            frames(40);
        }
        engine::scenes().load("InGameScene_Copy", engine::Scenes::Mode::Single);
        // Waits at most 50 × 0.1 = 5 seconds for the scene to bring up its popup panel.
        for (int tries = 0; tries < 50 && !game().SubPopupPanel(); tries++) run(0.1f);
        run(0.1f);
        game().UIManager()->CloseAllPopup();
        MainQuestResultPanel::one().ClosePanel();
    }
    /// Nothing is saved, and what the service has not been handed yet is lost.
    void kill() {
        hub().Disconnect();
        // The loop walks a copy of the list, so destroying a scene can't disturb it.
        for (engine::Node* scene : std::vector(engine::tree().children()))
            if (scene != &engine::scenes().kept()) scene->destroy();
        end();
    }
    void restart() {
        game().SaveAndWait();
        kill();
        launch();
    }

    void frames(int count) {
        while (count--) engine::playFrame(engine::steadyStep);
    }
    // Runs an operator's command on the same folder and clock as the running game, but through a
    // context of its own.
    void act(const std::string& verb, const service::Arguments& options) {
        const auto settings = service::LocalSettings::inFolder(folder, wallClock);
        service::Context context(settings);
        service::operate(context, {verb, options});
    }
    void open(const char* popup) {
        goTo(popup);
        frames(6);
    }
    static BackEndManager& hub() { return *game().BackEndManager(); }
    static UserManager& saved() { return *game().UserManager(); }
    static double owned(EGOODS_TYPE goods) { return saved().m_UserGoodsData.GetGoods(goods); }
    /// The words of every text that shows below a control.
    static Names shown(const char* screen, const char* control) {
        Names words;
        for (const engine::Text* text : findControl(screen, control)->all<engine::Text>())
            if (text->node().isVisible()) words.push_back(text->text());
        return words;
    }
};

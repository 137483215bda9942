/*
 * Runs the root object, which readies the managers, loads scenes and watches over the connection
 * and the way out. Start builds it, onCreated connects the service if the game is saved there and
 * then calls Init in the sequence of startOrder, and onFrame compares the connection with
 * reachable_ from then on. Notices carry what happens next as callbacks, and those that end the
 * game call Quit.
 */
#include "core/game_manager.h"

#include "backend/back_end_manager.h"
#include "core/input_manager.h"
#include "core/language_manager.h"
#include "core/popups.h"
#include "core/utils.h"
#include "core/wall_clock.h"
#include "engine/base/log.h"
#include "engine/base/manager.h"
#include "engine/platform/files.h"
#include "engine/platform/window.h"
#include "engine/scene/build.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "service/connect.h"

using namespace engine;

COMPONENT(GameManager);
MANAGER(BackEndManager, "BackEndManager");  // it lies below the root object and cannot say so itself

namespace {

/// Each may use those before it. One that is not there is passed over.
constexpr const char* startOrder[] = {
    "DataManager", "BackEndManager",          "UserManager", "LanguageManager", "ObjectPoolManager", "ResourcesManager",
    "TimeManager", "NumericalControlManager", "ItemManager", "QuestManager",
};

constexpr float longestWait = 5;  ///< for the service at the end, in seconds

}  // namespace

GameManager& game() { return *GameManager::Instance(); }

// Looked up below the root object on each call, and null when it is not there.
Loads* GameManager::Tables() { return child<Loads>("DataManager"); }
SavedGame* GameManager::SavedGame() { return child<::SavedGame>("UserManager"); }

void GameManager::Start(eUserDataType savedGame) {
    // The root is built under a hidden node so that m_UserDataType can be set before onCreated
    // runs, which reads it to decide whether to connect.
    Node& hidden = scenes().kept().addChild("starting");
    hidden.hide();
    buildFile("Root", hidden);
    if (auto* root = hidden.first<GameManager>()) root->m_UserDataType = savedGame;
    hidden.show();  // here it wakes up and moves out
    hidden.destroy();
}

void GameManager::settings(Settings& s) { s("store-page", storePage_); }

void GameManager::onCreated() {
    // A root object that is not kept stops here, before it subscribes to anything.
    if (!keepOnlyMe()) return;
    scenes().loaded.add(this, [this](const std::string& name) { OnSceneLoaded(name); });
    window().keepAwake(true);
    window().closing.add(this, [this] { Quit(); });
    window().paused.add(this, [this](bool paused) {
        if (paused) SaveAndWait();
    });

    // Connecting comes before the first Init, so the managers find the service already set up.
    if (IsBackEndServerData() && BackEndManager()) ConnectService();
    for (const char* name : startOrder) {
        if (auto* manager = child<Manager>(name)) manager->Init();
    }
    reachable_ = IsReachable();
    // onFrame reacts to changes only, so a connection missing from the start has to be reported
    // here.
    if (!reachable_) HandleChangedNetwork();
}

// --- the service ---

void GameManager::ConnectService() {
    auto notice = [this](const std::string& text, NoticeEnd end) {
        if (end == NoticeEnd::ExitGame) return refuseToRun(text);
        Popups::Notice notice{text};
        if (end == NoticeEnd::Quit) notice.ok.action = [this] { Quit(); };
        popups().showNotice(notice);
    };
    Surroundings surroundings{version, notice, [](const std::string& key) { return notificationOf(key); }};
    surroundings.productName = "Vesperin";
    // start is read once, when connecting; each id then takes in the time passed since.
    surroundings.uniqueId = [this, start = wallClock()] {
        return UtilsClass::GetUniqueID(int(LanguageManager()->m_Language),
                                       int(BackEndManager()->surroundings().platform->kind()), wallClock(),
                                       float(wallClock() - start));
    };
    BackEndManager()->Connect(service::connect(saveFolder(), [] { return wallClock(); }), std::move(surroundings));
}

bool GameManager::IsReachable() {
    ::BackEndManager* hub = BackEndManager();
    // Without a hub there is nothing to lose, so it counts as reachable.
    return !hub || hub->Reachable();
}

void GameManager::onFrame() {
    // HandleChangedNetwork updates reachable_, so a change is handled once and not in each frame.
    if (IsBackEndServerData() && IsReachable() != reachable_) HandleChangedNetwork();
}

void GameManager::HandleChangedNetwork() {
    reachable_ = IsReachable();
    if (reachable_) return;  // the notice waits for its answer all the same
    // Game time stands still until the notice is closed with the connection back.
    frameTime().scale = 0;
    Popups::Notice notice{notificationOf("notice_network_connection_error")};
    notice.ok.action = [this] {
        // While the connection is missing, this button does nothing and the notice stays.
        if (IsReachable()) popups().closeNotice();
    };
    notice.canCancel = true;
    notice.cancel.action = [this] { Quit(); };
    // Another message may have taken its place: time goes on, or this one comes back.
    notice.closed = [this] {
        if (IsReachable()) frameTime().scale = 1;
        else HandleChangedNetwork();
    };
    popups().showNotice(notice);
}

// --- quitting ---

void GameManager::refuseToRun(const std::string& reason) {
    refusal = reason;
    InputManager::Instance()->m_bDontReturn = true;
    Popups::Notice notice{reason};
    notice.ok = {"name_exit_game", [this] { Quit(); }};
    popups().showNotice(notice);
}

bool GameManager::SaveAndWait() {
    ::SavedGame* saved = SavedGame();
    // A game that is not loaded yet is not saved, or its unfilled state could replace the stored
    // one.
    if (saved && saved->isLoaded() && m_UserDataType != eUserDataType::eNone) saved->SaveAllData();
    if (saved) saved->awaitFiles();
    // Waits after saving, so that requests sent by the save are covered too. Without a hub there
    // are no replies to wait for.
    const bool answered = !BackEndManager() || BackEndManager()->AwaitReplies(longestWait);
    // Replies that stay out for the full 5 seconds make this false even when the files were
    // written.
    return answered && !(saved && saved->hasSaveFailed());
}

void GameManager::ApplicationUpdate() {
    log("앱 업데이트");
    openAddress(storePage_);
}

// --- scenes ---

void GameManager::OnSceneLoaded(const std::string& sceneName) {
    // Subscribers run before the name is stored, so for a scene loaded elsewhere CurSceneName
    // still gives the previous one.
    OnLoadedScene();
    log("Loaded Scene " + sceneName);
    m_strCurSceneName = sceneName;
}

void GameManager::LoadAsyncScene_Single(const std::string& sceneName) {
    // Set first, because the routine takes the scene's name from this member.
    m_strCurSceneName = sceneName;
    rerun(loading_, IELoadAsynceScene(Scenes::Mode::Single));
}
void GameManager::LoadAsyncScene_Additive(const std::string& sceneName) {
    m_strCurSceneName = sceneName;
    rerun(loading_, IELoadAsynceScene(Scenes::Mode::Additive));
}

Routine GameManager::IELoadAsynceScene(Scenes::Mode mode) {
    // The load is under way before OnStartLoadScene is raised, so its subscribers can already read
    // the progress of this load.
    m_CurAsyncOperation = scenes().load(m_strCurSceneName, mode);
    OnStartLoadScene();
    co_await until([this] { return m_CurAsyncOperation->done(); });
    OnCompleteLoadScene();
}

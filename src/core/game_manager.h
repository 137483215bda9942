#pragma once
#include "core/saved_game.h"
#include "core/singleton.h"
#include "data/enums.h"
#include "engine/base/event.h"

class ArenaManager;
class AttendanceManager;
class BackEndManager;
class DataManager;
class EncyclopediaManager;
class InGameManager;
class InGameUIManager;
class ItemManager;
class LanguageManager;
class MainUIManager;
class NumericalControlManager;
class ObjectPoolManager;
class PostManager;
class QuestManager;
class ReminisceManager;
class ResourcesManager;
class SoundManager;
class SubPopupPanel;
class SystemPopupPanel;
class TimeManager;
class TownManager;
class UIManager;
class UserManager;

/// The root object: it lives for the whole run, initializes the managers in order, and gives access to them.
///
/// A manager belongs to the root object or to a scene. Its own .cpp file says where it is found (see `MANAGER`), so
/// there is no central list. The accessor of a manager that is not loaded returns null.
class GameManager : public Singleton<GameManager> {
  public:
    static constexpr const char* typeName = "GameManager";

    // Global flags and modes.
    bool m_bIsAutoClick = true, m_bIsAutoBoostAttack = false, m_bIsAutoBossChallenge = false;
    bool m_bIsContinuousBossBattle = false, m_bIsAutoSkill = false;
    eUserDataType m_UserDataType = eUserDataType::eBackEndServerData;
    std::string m_InGameSceneName = "InGameScene_Copy";
    EGAME_TYPE m_GameType = EGAME_TYPE::GT_INGAME;
    EDUNGEON_TYPE m_DungeonType = EDUNGEON_TYPE::DT_MONSTER_APPEARS_DUNGEON;
    ERAID_TYPE m_RaidType = ERAID_TYPE::RT_BOSS_RAID;
    EBOSS_RAID_TYPE m_BossRaidType = EBOSS_RAID_TYPE::RT_BOSS_RAID_LION;

    bool IsBackEndServerData() const { return m_UserDataType == eUserDataType::eBackEndServerData; }

    static constexpr const char* version = "1.0.0";
    /// Brings up the root object. The saved game lives on the service, in files, or (eNone) nowhere.
    static void Start(eUserDataType savedGame);

    // --- quitting ---
    void Quit() { quits_ = true; }  ///< after this frame
    bool IsQuitting() const { return quits_; }
    /// The game cannot go on: shows the reason in a notice whose only button quits.
    void refuseToRun(const std::string& reason);
    std::string refusal;  ///< the last such reason; with one the process ends as a failure
    /// Saves, then waits a few seconds at most for the service's replies. False when something could not be stored.
    bool SaveAndWait();
    void ApplicationUpdate();  ///< opens the game's page in the store

    // --- the network ---
    void HandleChangedNetwork();

    // --- scenes that the root object loads itself ---
    void LoadAsyncScene_Single(const std::string& sceneName);
    void LoadAsyncScene_Additive(const std::string& sceneName);
    const std::string& CurSceneName() const { return m_strCurSceneName; }
    float SceneLoadPrograss() const { return m_CurAsyncOperation ? m_CurAsyncOperation->progress() : 0; }
    engine::OneShot<> OnStartLoadScene, OnCompleteLoadScene;
    engine::OneShot<> OnLoadedScene;  ///< any scene, whoever loaded it
    /// Shows the flashback of a main quest and returns to the battle.
    void LoadReminisceScene(const std::string& keyword, std::function<void()> OnComplate);

    // `DataManager` and `UserManager` through their core interfaces.
    Loads* Tables();
    ::SavedGame* SavedGame();

    void onCreated() override;
    void onFrame() override;
    void settings(engine::Settings& s) override;

    ::ArenaManager* ArenaManager();
    ::AttendanceManager* AttendanceManager();
    ::BackEndManager* BackEndManager();
    ::DataManager* DataManager();
    ::EncyclopediaManager* EncyclopediaManager();
    ::InGameManager* InGameManager();
    ::InGameUIManager* InGameUIManager();
    ::ItemManager* ItemManager();
    ::LanguageManager* LanguageManager();
    ::MainUIManager* MainUIManager();
    ::NumericalControlManager* NumericalControlManager();
    ::ObjectPoolManager* ObjectPoolManager();
    ::PostManager* PostManager();
    ::QuestManager* QuestManager();
    ::ReminisceManager* ReminisceManager();
    ::ResourcesManager* ResourcesManager();
    ::SoundManager* SoundManager();
    ::SubPopupPanel* SubPopupPanel();
    ::SystemPopupPanel* SystemPopupPanel();
    ::TimeManager* TimeManager();
    ::TownManager* TownManager();
    ::UIManager* UIManager();
    ::UserManager* UserManager();

  private:
    void OnSceneLoaded(const std::string& sceneName);
    void ConnectService();
    bool IsReachable();
    engine::Routine IELoadAsynceScene(engine::Scenes::Mode mode);

    std::string m_strCurSceneName, storePage_;
    std::shared_ptr<engine::SceneLoad> m_CurAsyncOperation;
    engine::Running loading_;
    bool reachable_ = true, quits_ = false;

    template <class T> T* child(const char* name) {
        engine::Node* found = node().find(name);
        return found ? found->get<T>() : nullptr;
    }
    /// Finds and caches a manager by path: below the root object, or else among the scenes' visible objects.
    template <class T> T* at(engine::Part<T>& known, const char* path) {
        if (known) return known;
        engine::Node* found = node().find(path);
        if (!found) found = engine::scenes().find(path);
        known = found ? found->get<T>() : nullptr;
        return known;
    }
};

/// The root object; the game does not run without it.
GameManager& game();

/// Defines a manager's accessor; write it once in its .cpp file: MANAGER(UIManager, "UIManager");
#define MANAGER(Type, path)              \
    ::Type* GameManager::Type() {        \
        static engine::Part<::Type> one; \
        return at(one, path);            \
    }                                    \
    static_assert(true)

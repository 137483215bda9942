// The way from the battle into a flashback and back.
#include "battle/formation_manager.h"
#include "battle/hud/in_game_ui_manager.h"
#include "battle/hud/main/main_ui_manager.h"
#include "battle/in_game_manager.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "core/game_manager.h"
#include "core/popups.h"
#include "story/flashback/reminisce_manager.h"
#include "world/town_manager.h"

static constexpr engine::Colour white;
static constexpr const char* sceneName = "ReminisceScene";

// Runs under the full white screen, so the units do not vanish in sight.
static void releaseBattle() {
    InGameManager& battle = *game().InGameManager();
    battle.ReleaseCombo();
    battle.InGameObjectManager->Release();
    battle.EnemyManager->Release();
    battle.CharacterManager->Release();
    battle.FormationManager->m_ArrivedCharacterList.clear();
}

/// As at the beginning of a stage, with one monster.
static void resumeBattle() {
    // The units were released on the way out, so the battle is started afresh rather than
    // continued.
    InGameManager& battle = *game().InGameManager();
    battle.modeChanged();
    battle.CharacterManager->ChangeAllCharacterState(eState::Move, true);
    battle.CharacterManager->SetupAllCharacterStatus(true);
    battle.EnemyManager->SpawnEnemy();
    battle.OnMovedInGameStage();
}

// The way out is fade to white, release, load, set up, fade in, play; the way back is fade to
// white, unload, resume, fade in. Each step starts in the callback of the one before.
void GameManager::LoadReminisceScene(const std::string& keyword, std::function<void()> OnComplate) {
    auto showBattle = [views = std::vector<engine::Part<engine::Node>>{
                           &InGameManager()->node(), &InGameUIManager()->node(), &MainUIManager()->node(),
                           &TownManager()->node()}](bool shown) {
        for (auto& view : views) view->show(shown);
    };
    // Type and scene name are captured now, before the loading below overwrites them; captured
    // later, they would bring back the loading state.
    auto comeBack = [=, this, type = m_GameType, battleScene = m_strCurSceneName] {
        m_GameType = type;
        m_strCurSceneName = battleScene;
        ReminisceManager()->node().hide();
        engine::scenes().unload(sceneName);
        showBattle(true);
        resumeBattle();
        popups().fadeIn(1, white, nullptr);
        ask(OnComplate);
    };
    // Registered before the load is requested, so its completion cannot be missed.
    OnCompleteLoadScene.add([=, this] {
        showBattle(false);
        // Put in place before the beats start, since `HandleComplete` does nothing without a
        // callback. `comeBack` waits for full white, which hides the change of scenes.
        ReminisceManager()->m_OnComplete.add([comeBack] { popups().fadeOut(1, white, comeBack); });
        ReminisceManager()->Setup(keyword);
        popups().fadeIn(1, white, [this] { ReminisceManager()->StartStep(); });
    });
    popups().fadeOut(1, white, [this] {
        releaseBattle();
        m_GameType = EGAME_TYPE::GT_LOADING;
        LoadAsyncScene_Additive(sceneName);
    });
}

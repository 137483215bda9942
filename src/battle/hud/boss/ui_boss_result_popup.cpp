/*
 * Shows one of two result panels and leads back to the road. Both entry points record the outcome,
 * open the popup and hide the other panel before filling their own. The panels' buttons come back
 * here to confirm, and the recorded outcome decides whether a retreat delay follows.
 */
#include "battle/hud/boss/ui_boss_result_popup.h"

#include "battle/hud/boss/ui_boss_result_popup_dungeon_result_panel.h"
#include "battle/hud/boss/ui_boss_result_popup_in_game_boss_panel.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/enemy_manager.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(UIBossResultPopup);

static InGameManager& battle() { return *game().InGameManager(); }

void UIBossResultPopup::parts(Binder& b) {
    b("InGameBossPanel", m_UIBossResultPopup_InGameBossPanel);
    b("DungeonResultPanel", m_UIBossResultPopup_DungeonResultPanel);
}

void UIBossResultPopup::ShowInGameResult(bool isVictory, const MonsterData* boss) {
    m_bVictory = isVictory;
    ShowPopup();
    m_UIBossResultPopup_DungeonResultPanel->node().hide();
    m_UIBossResultPopup_InGameBossPanel->ShowPopup(isVictory, boss);
}

void UIBossResultPopup::ShowDungeonResult(FightResult result) {
    m_bVictory = result.won;
    ShowPopup();
    m_UIBossResultPopup_InGameBossPanel->node().hide();
    m_UIBossResultPopup_DungeonResultPanel->ShowPopup(std::move(result));
}

void UIBossResultPopup::OnClickFailedSupprtBtn(int btnIdx) {
    static const char* const screens[] = {"UICharacterTotalPopup", "UICharacterTotalPopup", "UIMagicStonePopup"};
    // The cast turns a negative index into a huge one, so one comparison covers both ends. An
    // index outside the table still returns to the road, but opens no screen.
    OnClickConfirmButton(size_t(btnIdx) < std::size(screens) ? screens[btnIdx] : "");
}

void UIBossResultPopup::OnClickConfirmButton(const std::string& helpful) {
    // Worked out before leaving and captured by value, so the callback does not depend on the game
    // type at the time it runs.
    const bool retreats = !m_bVictory && game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS;
    battle().EnemyManager->OnEnemyDie.clear();
    playSelectSound();
    ClosePopup();
    battle().backToRoad(m_bVictory, [retreats, helpful] {
        // Whoever gave way to a boss needs a moment before the next try.
        if (retreats) battle().InGameTimeManager->m_RetreatTime = 10;
        if (!helpful.empty()) goTo(helpful);
    });
}

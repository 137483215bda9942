/*
 * Leads from the battle into the flashback scene and back, with each change hidden behind a white
 * fade. Battle and director leave their callbacks in one shared Flashback. LoadReminisceScene
 * calls them in turn: release the battle, load, hide it, set up, start, and at the end show and
 * resume it.
 */
#include "core/flashback.h"

#include "core/game_manager.h"
#include "core/popups.h"

static constexpr engine::Colour white;

Flashback& flashback() {
    static Flashback one;
    return one;
}

// White falls, the flashback is loaded and plays, white falls again, and the battle goes on where it was.
void GameManager::LoadReminisceScene(const std::string& keyword, std::function<void()> OnComplate) {
    // The game type is captured now, to be restored afterwards.
    auto comeBack = [this, type = m_GameType, OnComplate = std::move(OnComplate)] {
        m_GameType = type;
        ask(flashback().showBattle, true);
        ask(flashback().resumeBattle);
        engine::scenes().unload("ReminisceScene");
        popups().fadeIn(1.f, white, nullptr);
        if (OnComplate) OnComplate();
    };
    OnCompleteLoadScene.add([keyword, comeBack] {
        ask(flashback().showBattle, false);
        ask(flashback().setup, keyword, [comeBack] { popups().fadeOut(1.f, white, comeBack); });
        popups().fadeIn(1.f, white, [] { ask(flashback().start); });
    });
    popups().fadeOut(1.f, white, [this] {
        ask(flashback().releaseBattle);
        LoadAsyncScene_Additive("ReminisceScene");
    });
}

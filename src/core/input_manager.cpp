/*
 * Turns each frame's input into requests to the popups. A new touch shows its effect and restarts
 * the idle count, and the back key closes a popup or asks whether to leave.
 */
#include "core/input_manager.h"

#include "core/game_manager.h"
#include "core/popups.h"
#include "engine/input/input.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(InputManager);

void InputManager::onFrame() {
    for (const Finger& finger : input().fingers())
        if (finger.began) {
            popups().showTouch(finger.at);
            m_fTouchTime = 0;
            break;
        }
    // The count stops at the limit, so the lock is requested once and not again until a touch sets
    // the count back to 0.
    if (m_fTouchTime < m_fScreenLockTime) {
        m_fTouchTime += frameTime().step();
        if (m_fTouchTime >= m_fScreenLockTime) popups().lockScreen();
    }
    if (input().backPressed()) goBack();
}

void InputManager::goBack() {
    if (m_bTouchLock.held() || m_bDontReturn) return;
    switch (game().m_GameType) {
        case EGAME_TYPE::GT_LOADING:
        case EGAME_TYPE::GT_INGAME_OCCUPIED:
        case EGAME_TYPE::GT_INGAME_DUNGEON:
        case EGAME_TYPE::GT_INGAME_RAID: return;
        default: break;
    }
    if (popups().closePopup()) return;
    if (game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS) popups().askToLeaveBoss();
    else popups().askToQuit();
}

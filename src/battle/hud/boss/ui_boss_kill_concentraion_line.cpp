/*
 * Keeps the node over a battlefield target by converting its world position each frame; a lost
 * target or camera hides it.
 */
#include "battle/hud/boss/ui_boss_kill_concentraion_line.h"

#include "battle/hud/in_game_effect_canvas.h"
#include "engine/scene/kinds.h"
#include "engine/world/camera.h"

using namespace engine;

COMPONENT(UIBossKillConcentraionLine);

void UIBossKillConcentraionLine::Setup(Node* targetObj) {
    m_TargetObj = targetObj;
    node().show();
    // Places the lines at once, without waiting for the next frame.
    onFrame();
}

void UIBossKillConcentraionLine::onFrame() {
    if (!m_TargetObj || !Camera::main()) return node().hide();
    node().setPosition(InGameEffectCanvas::Instance()->GetSpawnWorldPostionToViewPort(m_TargetObj->worldPosition()));
}

/*
 * Keeps a flame in step with the fever by asking the fever manager each frame. Playing, hiding and
 * stopping share the flame's visibility and m_bIsHiding, which marks a flame that is still shown
 * but fading.
 */
#include "battle/hud/buffs/fever_effect_ctrl.h"

#include "battle/in_game_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/units/character.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"

COMPONENT(FeverEffectCtrl);
COMPONENT(UIFeverEffectCtrl);

constexpr float dyingTime = 0.5f;

void FeverEffectCtrl::parts(engine::Binder& b) { b("Flame", flame_); }

void FeverEffectCtrl::PlayFeverEffect(int SortingOrder) {
    StopFeverEffect();  // so that its flare starts anew
    node().order = SortingOrder;
    flame_->opacity = 1;
    flame_->show();
}

void FeverEffectCtrl::StopFeverEffect() {
    m_bIsHiding = false;
    flame_->hide();
}

void FeverEffectCtrl::onFrame() {
    // Repeating this during a fade doesn't restart it, as the opacity is left alone. Fever that
    // returns in mid-fade relights the flame at full opacity.
    if (!game().InGameManager()->FeverManager->IngFeverTime()) HideFeverEffect();
    else if (!IsPlay() || IsHiding()) PlayFeverEffect();
    if (!IsHiding()) return;
    // A step of 0.1 s takes off 0.2, so the flame is out after five of them.
    flame_->opacity -= battleTime().step() / dyingTime;
    if (flame_->opacity <= 0) StopFeverEffect();
}

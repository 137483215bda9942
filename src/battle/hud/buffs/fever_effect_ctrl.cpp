#include "battle/hud/buffs/fever_effect_ctrl.h"

#include "battle/in_game_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/units/character.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"

COMPONENT(FeverEffectCtrl);

constexpr float dyingTime = 0.5f;

void FeverEffectCtrl::parts(engine::Binder& b) { b("Flame", flame_); }

void FeverEffectCtrl::onFrame() {
    node().order = -1;  // behind its unit
    if (game().InGameManager()->FeverManager->IngFeverTime()) {
        flame_->opacity = 1;
        flame_->show();
    } else if (flame_->isShown()) {
        flame_->opacity -= battleTime().step() / dyingTime;
        flame_->show(flame_->opacity > 0);
    }
}

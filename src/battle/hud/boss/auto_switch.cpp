#include "battle/hud/boss/auto_switch.h"

#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/toggle.h"

using namespace engine;

COMPONENT(AutoSwitch);

void AutoSwitch::parts(Binder& b) {
    b("Content", m_ContentTR);
    b("Content/Toggle", toggle_);
}
void AutoSwitch::settings(Settings& s) {
    s("repeats", repeats_);
    s("only-ends", onlyEnds_);
}

bool& AutoSwitch::flag() const { return repeats_ ? game().m_bIsContinuousBossBattle : game().m_bIsAutoBossChallenge; }

void AutoSwitch::onCreated() {
    toggle_->changed.add(this, [this](bool on) {
        if (on) game().m_bIsContinuousBossBattle = game().m_bIsAutoBossChallenge = false;
        flag() = on;
        for (AutoSwitch* one : node().parent()->all<AutoSwitch>()) one->refresh();
    });
}

void AutoSwitch::refresh() {
    toggle_->setSilently(flag());
    m_ContentTR->show(!onlyEnds_ || (flag() && game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS));
}

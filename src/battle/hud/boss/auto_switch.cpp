/*
 * Shows and changes two flags of the game manager, auto-challenge and repeating a boss, through
 * one toggle per component. The flags are the shared state: a click writes them, then the switches
 * under the same parent read them again.
 */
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

bool AutoSwitch::isOn() const { return repeats_ ? game().m_bIsContinuousBossBattle : game().m_bIsAutoBossChallenge; }

void AutoSwitch::OnClickAutoBattleToggle(bool isOn) {
    game().m_bIsAutoBossChallenge = isOn;
    if (isOn) game().m_bIsContinuousBossBattle = false;
}

void AutoSwitch::OnClickContinuousBattleToggle(bool isOn) {
    game().m_bIsContinuousBossBattle = isOn;
    if (isOn) game().m_bIsAutoBossChallenge = false;
}

void AutoSwitch::onCreated() {
    toggle_->changed.add(this, [this](bool on) {
        repeats_ ? OnClickContinuousBattleToggle(on) : OnClickAutoBattleToggle(on);
        // Turning one mode on may have turned the other off, so the sibling switch has to be
        // redrawn too.
        refreshAll(*node().parent());
    });
}

void AutoSwitch::refreshAll(Node& panel) {
    for (AutoSwitch* one : panel.all<AutoSwitch>()) one->refresh();
}

void AutoSwitch::refresh() {
    toggle_->setSilently(isOn());
    // With only-ends set, the switch also needs a running boss fight to appear.
    m_ContentTR->show(!onlyEnds_ || (isOn() && game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS));
}

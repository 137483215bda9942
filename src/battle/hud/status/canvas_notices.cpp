// The effect canvas's hit-point bars and status notices: both are lent to units.
#include "battle/battle_mode.h"
#include "battle/hud/boss/in_game_boss_popup.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/in_game_ui_manager.h"
#include "battle/hud/status/ui_status_effect.h"
#include "battle/hud/stock.h"
#include "battle/hud/ui_hp_bar.h"
#include "battle/in_game_manager.h"
#include "battle/units/character.h"
#include "battle/units/in_game_object_manager.h"
#include "core/game_manager.h"

/// The one that is lent to this unit, or none.
template <class Widget> static Widget* lentTo(const Stock& pool, const Character& unit) {
    // Only a shown widget counts as lent. A hidden one is back in the stock, even if it still
    // names its last unit.
    for (engine::Node* one : pool.node().children())
        if (Widget* widget = one->get<Widget>(); one->isShown() && widget->unit() == &unit) return widget;
    return nullptr;
}

// --- bars ---

UIHPBar* InGameEffectCanvas::GetUnActiveUIHPBar() const { return bars_->take<UIHPBar>(); }

UIHPBar* InGameEffectCanvas::shownBarOf(const Character& unit) const {
    // In this mode an enemy uses the boss popup's bar and is never given a floating one, so the
    // stock is not searched.
    if (unit.characterType == eCharacterType::CT_ENEMY && battleMode().life == BattleMode::Life::Hud)
        return game().InGameUIManager()->bossHud().GetEnemyHPBar();
    return lentTo<UIHPBar>(*bars_, unit);
}

UIHPBar* InGameEffectCanvas::barOf(Character& unit) {
    // A unit keeps the bar it has instead of taking a second one. The result is null when this
    // unit gets no floating bar or the stock is used up, so callers must check it.
    if (UIHPBar* own = shownBarOf(unit)) return own;
    // While the party guards something, nobody strikes the hero.
    const bool floats = unit.characterType == eCharacterType::CT_ENEMY
                            ? battleMode().life == BattleMode::Life::Floating
                            : unit.characterType == eCharacterType::CT_PLAYER &&
                                  !game().InGameManager()->InGameObjectManager->guarded();
    UIHPBar* bar = floats ? GetUnActiveUIHPBar() : nullptr;
    if (bar) bar->SetupHPBar(&unit);
    return bar;
}

void InGameEffectCanvas::ReleaseAllHPBars() { bars_->releaseAll(); }

// --- notices ---

UIStatusEffect* InGameEffectCanvas::noticesOf(const Character& unit) const {
    // A panel fresh from the stock is not bound here; AddStatusEffect and AddBuffDebuff bind it
    // when it has no unit.
    UIStatusEffect* own = lentTo<UIStatusEffect>(*notices_, unit);
    return own ? own : notices_->take<UIStatusEffect>();
}

void InGameEffectCanvas::ShowStatusEffect(Character& unit, const StatusEffectData& effect) {
    // The bar goes first: binding a panel runs its onFrame at once, which asks shownBarOf whether
    // the icon row is needed, and a bar lent here already counts.
    if (UIHPBar* bar = barOf(unit)) bar->ReceiveStatusEffect(effect);
    if (UIStatusEffect* panel = noticesOf(unit)) panel->AddStatusEffect(unit, effect);
}

void InGameEffectCanvas::ReleaseStatusEffect(const Character& unit, const StatusEffectData& effect) {
    // Looks only for widgets that the unit already has. Going through barOf and noticesOf would
    // take new ones from the stock just to remove an effect from them.
    if (UIHPBar* bar = shownBarOf(unit)) bar->ReleaseStatusEffect(effect);
    if (auto* panel = lentTo<UIStatusEffect>(*notices_, unit)) panel->ReleaseStatusEffect(effect);
}

void InGameEffectCanvas::ShowBuffDebuff(Character& unit, const MonsterBuffData& buff) {
    if (UIHPBar* bar = barOf(unit)) bar->ReceiveBuff(buff);
    if (UIStatusEffect* panel = noticesOf(unit)) panel->AddBuffDebuff(unit, buff);
}

void InGameEffectCanvas::ReleaseAllStatusEffect() {
    // Setup with null drops the unit and its icons and hides the panel, which also returns it to
    // the stock.
    for (UIStatusEffect* panel : notices_->node().all<UIStatusEffect>()) panel->Setup(nullptr);
}

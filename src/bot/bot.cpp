/*
 * Steps the game and decides, a few times per second, on at most one thing for the finger to do. A
 * look first carries on a running errand, and only when that cannot tap does a reflex get its
 * turn. Without an errand the order is reflexes, closing open screens, then asking the rules for a
 * new errand. Rests and back-offs are kept by rule name, so a rule that fails or has nothing to do
 * does not hold up the others. After each look the clock of the last kill and of the last scene
 * decides whether the run goes on.
 */
#include "bot/bot.h"

#include <cstdio>

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/progress.h"
#include "quests/quest_scenes.h"
#include "save/user_manager.h"
#include "ui/navigation.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"

using namespace engine;

namespace bot {

// In seconds of game time.
static constexpr double betweenTouches = 0.2, betweenSearches = 2, betweenPlans = 3, firstBackOff = 10,
                        longestBackOff = 320, stuckAfter = 600;
// Bounds both the taps of a repeating step and the times a reflex may renew a step's patience, so
// neither can go on forever.
static constexpr int mostRepeats = 200;

void Bot::begin() {
    progressReported().add(this, [this](const std::string& what) { say(what); });
}

void Bot::say(const std::string& line) const { std::printf("%8.1f  %s\n", now_, line.c_str()); }

bool Bot::step(float seconds) {
    now_ += seconds;
    // The finger must move on every frame, even between looks, so it is asked first. While it is
    // down no look happens, and no second touch can start.
    if (finger_.move() || now_ < nextLook_) return true;
    nextLook_ = now_ + betweenTouches;
    act();
    return !isStuck();
}

void Bot::act() {
    // A scene closes the errand's screens and may leave one of its own open over the HUD.
    const bool inScene = game().InGameManager() && QuestScenes::get().isPlaying();
    // An empty errand also ends the current step, because step_ is then no longer below the size.
    if (inScene) errand_.clear();
    // The exchange stores the new state and yields the old one, so this runs once as a scene
    // begins. Moving the search forward lets the reflexes find the scene's controls in this same
    // look.
    if (!std::exchange(inScene_, inScene) && inScene) {
        say("a scene begins");
        nextSearch_ = now_;
    }
    if (step_ < errand_.size()) return continueErrand();
    // The order matters: an errand starts only from a free road, and in a scene popups are still
    // closed but nothing new is begun.
    if (!followReflex() && game().InGameManager() && !returnToRoad() && !inScene) pickErrand();
}

bool Bot::followReflex() {
    // Screens come and go until the road is reached, and in cut-scenes; otherwise the search is rarely needed.
    if (now_ >= nextSearch_) {
        // On the road, once a monster has fallen, 300 seconds pass between searches; before that,
        // outside a battle and in scenes, 2 seconds.
        nextSearch_ = now_ + (game().InGameManager() && kills_ > 0 && !inScene_ ? stuckAfter / 2 : betweenSearches);
        for (auto& [name, reflex] : reflexes()) reflexControls_[reflex] = findControl(reflex->screen, reflex->control);
    }
    for (auto& [name, reflex] : reflexes()) {
        const Part<Node>& control = reflexControls_[reflex];
        // The tap comes last because it acts. If it fails, the next reflex gets its chance.
        if (control && control->isVisible() && (!reflex->when || reflex->when()) && finger_.tap(control, reflex->text))
            return true;
    }
    return false;
}

// --- errands ---

void Bot::pickErrand() {
    if (game().m_GameType != EGAME_TYPE::GT_INGAME) return;
    // A fight reopens the screen it was started from once the road has faded in.
    if (game().SubPopupPanel()->m_UIEffectPopup->isFading()) return;
    // Starts behind the last rule that ran and goes round once, so that rules take turns. With a,
    // b and c, after b the order is c, a, b.
    auto next = rules().upper_bound(rule_);
    for (size_t left = rules().size(); left > 0; left--, ++next) {
        if (next == rules().end()) next = rules().begin();
        auto& [name, rule] = *next;
        if (now_ < restsUntil_[name]) continue;
        errand_ = rule->plan();
        // The rest counts from planning, not from the end of the errand. An empty plan is asked
        // again after at most 3 seconds: a rest of 600 becomes 3, one of 0.5 stays 0.5.
        restsUntil_[name] =
            now_ + (errand_.empty() ? std::min<double>(betweenPlans, rule->restSeconds) : rule->restSeconds);
        if (errand_.empty()) continue;
        rule_ = name;
        step_ = repeats_ = 0;
        stepBegan_ = now_;
        return continueErrand();
    }
}

void Bot::nextStep() {
    // Only a finished errand clears its back-off. One that keeps failing halfway goes on waiting
    // longer.
    if (++step_ == errand_.size()) backOffs_.erase(rule_);
    repeats_ = 0;
    stepBegan_ = now_;
}

void Bot::continueErrand() {
    while (step_ < errand_.size() && errand_[step_].during && !errand_[step_].during()) nextStep();
    if (step_ >= errand_.size()) return;
    const Step& step = errand_[step_];
    const Node* control = step.control ? step.control() : nullptr;
    // Without a control the finger gets null and the tap fails, so a pure waiting step falls
    // through to the reflexes below.
    if (finger_.tap(control, step.text, step.hold)) {
        stepBegan_ = now_;
        // A step with a condition stays current after its tap; the loop above ends it once the
        // condition fails.
        if (!step.during) nextStep();
        else if (++repeats_ > mostRepeats) giveUp(step);
    } else if (followReflex()) {
        if (step.control && repeats_++ < mostRepeats) stepBegan_ = now_;  // something was in the way
    } else if (now_ - stepBegan_ > step.patience) {
        step.optional ? nextStep() : giveUp(step);
    } else {
        finger_.dragIntoView(control);
    }
}

void Bot::giveUp(const Step& step) {
    say("gave up \"" + rule_ + "\" at " + step.name);
    // Exponential back-off: an errand that a popup interrupted works at the next try.
    double& backOff = backOffs_[rule_];
    // A new entry starts at 0, so the waits run 10, 20, 40 and so on up to 320 seconds.
    backOff = std::clamp(2 * backOff, firstBackOff, longestBackOff);
    restsUntil_[rule_] = now_ + std::max<double>(backOff, rules().at(rule_)->restSeconds);
    // Must stay last: the step passed in is an element of this errand and is gone afterwards.
    errand_.clear();
}

/// Closes the foremost popup or leaves the town. False when the road is free already.
bool Bot::returnToRoad() {
    const auto& open = game().UIManager()->m_UICallBackFuncList;
    if (open.empty()) {
        if (game().m_GameType != EGAME_TYPE::GT_TOWN) return false;
        finger_.tap(findControl("MainUIManager", "TownButton"));
        // True even if the tap failed, so that no errand starts in the town; the next look tries
        // again.
        return true;
    }
    const UIPopupBase* popup = open.back().Popup;
    if (!popup || popup->m_bCantClosePopup || open.back().Depth < 0) return true;  // a reflex ends it
    // The back button first: a selected card's corner is a "CancelButton" too, and closes nothing.
    for (const char* button : {"PrevButton", "CancelButton", "CloseButton"})
        if (finger_.tap(findControl(popup->className(), button))) return true;
    finger_.pressBackKey();
    return true;
}

// --- reports ---

bool Bot::isStuck() {
    const int kills = game().InGameManager() ? game().InGameManager()->kills : 0;
    // Any change counts, also the fall to 0 when a battle goes away.
    if (kills != std::exchange(kills_, kills)) lastKill_ = now_;
    if (!inScene_) lastFreePlay_ = now_;
    // The older of the two times decides. A scene that lasts 600 seconds ends the run even if the
    // kills went up meanwhile.
    if (now_ - std::min(lastKill_, lastFreePlay_) < stuckAfter) return false;
    std::string where = "stuck in " + game().CurSceneName() + ", " + std::string(enumName(game().m_GameType));
    for (const UICallBackFunc& popup : game().UIManager()->m_UICallBackFuncList) where += ", " + popup.Name;
    say(where + "; the last errand was \"" + rule_ + "\"");
    return true;
}

void Bot::end() {
    const UserManager* saved = game().UserManager();
    if (saved && (saved->isLoaded() || game().InGameManager()))
        std::printf("stage=%d maxStage=%d level=%d gold=%.0f kills=%d ", saved->m_UserMapData.stage,
                    saved->m_UserMapData.maxStage, saved->m_UserCharacterData.level,
                    std::floor(saved->m_UserGoodsData.Gold),
                    game().InGameManager() ? game().InGameManager()->kills : 0);
    else std::printf("stage=- maxStage=- level=- gold=- kills=- ");
    std::printf("seconds=%.0f\n", now_);
}

}  // namespace bot

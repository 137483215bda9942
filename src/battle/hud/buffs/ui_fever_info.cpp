/*
 * Shows what a fever gives and how long it lasts. ShowFeverInfo() writes the bonuses and opens the
 * banner; onFrame() drains the bar and closes the banner when the time is up, but doesn't open it.
 */
#include "battle/hud/buffs/ui_fever_info.h"

#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/skills/fever_manager.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "data/numerical.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(UIFeverInfo);

void UIFeverInfo::parts(Binder& b) {
    b("Content", m_contentTR);
    b("Content/Text", m_text);
    b("Content/Gauge/FrontImage", m_gaugeImage);
}

void UIFeverInfo::ShowFeverInfo() {
    auto& all = *game().NumericalControlManager();
    // The fraction is cut off, not rounded: a multiplier of 12.7 gives 45.
    auto percent = [](const NumericalCalculator& more) { return std::to_string(int(33 + more.m_fMultiplyNumerical)); };
    m_text->setText(
        ownText("공격력 +{0}%\n공격 속도 +{1}%", {percent(all.m_FeverDamage), percent(all.m_FeverAttackSpeed)}));
    m_contentTR->show();
}

void UIFeverInfo::onFrame() {
    const float left = game().InGameManager()->InGameTimeManager->FeverActiveTime;
    // An open banner stays open only while time is left, so FeverActiveTime must be set by the
    // first frame after ShowFeverInfo().
    m_contentTR->show(left > 0 && m_contentTR->isShown());
    m_gaugeImage->amount =
        clamp01(left / std::max(1.f, game().InGameManager()->FeverManager->GetPlayerFever().fever_time));
}

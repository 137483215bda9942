/*
 * Shows the hero's fever on its icon, as a percentage while the gauge fills and as a countdown
 * while fever runs. SetupGauge() runs each frame and compares the rounded gauge with
 * m_iCurFeverGauge, the value last shown, to find out when to play the gain animation.
 */
#include "battle/hud/buffs/ui_buff_character_fever.h"

#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/skills/fever_manager.h"
#include "core/game_manager.h"
#include "core/utils.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/motion.h"
#include "ui/shared/ui_info_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/widgets/ui_change_stat_anim.h"

using namespace engine;

COMPONENT(UIBuff_CharacterFever);

void UIBuff_CharacterFever::parts(Binder& b) {
    UIBuff::parts(b);
    b("", m_GaugeTextScaleCtrl);
    b("UIChangeStatAnim", m_GaugeChangeStatAnim);
}

void UIBuff_CharacterFever::onCreated() {
    m_Button->clicked.add(this, [this] { OnClickButton(); });
}

void UIBuff_CharacterFever::OnClickButton() {
    const CharacterFeverData& gauge = game().InGameManager()->FeverManager->GetPlayerFever();
    game().SubPopupPanel()->m_UIInfoPopup->ShowPopup(gauge.fever_data_base, Colour::hex("D95800"));
}

void UIBuff_CharacterFever::onEnabled() {
    // Starts from the present gauge, so that enabling the icon doesn't announce the whole charge
    // as a fresh gain.
    m_iCurFeverGauge = int(std::nearbyint(game().InGameManager()->FeverManager->GetPlayerFever().fever_count));
}

void UIBuff_CharacterFever::SetupGauge() {
    const FeverManager& fever = *game().InGameManager()->FeverManager;
    const CharacterFeverData& gauge = fever.GetPlayerFever();
    if (fever.IngFeverTime()) {
        const float left = game().InGameManager()->InGameTimeManager->FeverActiveTime;
        show(clamp01(left / gauge.fever_time), UtilsClass::ConvertFloatToTime(left, 1));
        // Forgets the old charge, so gains after the fever are counted from zero.
        m_iCurFeverGauge = 0;
        return;
    }
    const int percent = int(std::nearbyint(gauge.fever_count));
    show(gauge.fever_count / 100, std::to_string(percent) + "%");
    // From 40 to a gauge of 42.6, shown as 43%, the animation says +3. Comparing rounded values
    // keeps the gain equal to the change in the label, and a falling gauge is taken over silently.
    if (percent > m_iCurFeverGauge) {
        m_GaugeTextScaleCtrl->play();
        m_GaugeChangeStatAnim->PlayAnim("+" + std::to_string(percent - m_iCurFeverGauge));
    }
    m_iCurFeverGauge = percent;
}

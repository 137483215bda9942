/*
 * Covers the field with a curtain, lets the caller change it in the dark, then uncovers it.
 * ShowBossWarning() sets the texts, keeps the two callbacks and starts one timeline that fades in,
 * calls the first callback, fades out and hides the node. Hiding is what delivers the end
 * callback: onDisabled() hands over what is stored, so a full run and an early hide end on the
 * same path.
 */
#include "battle/hud/boss/ui_boss_waring_popup.h"

#include "battle/battle_mode.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/frame.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/text.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(UIBossWaringPopup);

void UIBossWaringPopup::parts(Binder& b) {
    b("Banner/MainText", m_MainText);
    b("Banner/SubText", m_SubText);
}

/// What the foe is called on the curtain.
static std::string callOf(EGAME_TYPE to, const BattleMode& mode, int stage) {
    // Null for modes other than the stage boss, which then take the mode's own name. The enum's
    // order counts here: ranks below SMT_CONTINENTAL_BOSS take that name too, and ranks above it
    // get an empty text.
    const MonsterData* foe =
        to == EGAME_TYPE::GT_INGAME_BOSS ? game().DataManager()->GetMonsterDataToStage(stage) : nullptr;
    if (!foe || foe->stage_monster_type < eStageMonsterType::SMT_CONTINENTAL_BOSS) return mode.boss;
    return foe->stage_monster_type == eStageMonsterType::SMT_CONTINENTAL_BOSS ? "WARLORD" : "";
}

void UIBossWaringPopup::ShowBossWarning(EGAME_TYPE to, std::function<void()> atBlack, std::function<void()> atEnd) {
    const BattleMode& mode = battleModeOf(to);
    const int stage = game().UserManager()->m_UserMapData.stage;
    m_MainText->setText(callOf(to, mode, stage));
    m_SubText->setText(filledIn(mode.where, {std::to_string(stage)}));
    OnFadeOutFinishedFunc = std::move(atBlack);
    OnFadeInFinishedFunc = std::move(atEnd);
    game().SoundManager()->PlayInGameSound("UI_Warning", false);

    SetActiveImages(true);
    // Goes before show(), so an alpha left by a run that was cut short can't flash up during the
    // wait.
    SetImagesAlpha(0);
    node().show();
    fading_.stop();
    // The first callback comes at 0.2 + 1 = 1.2 and the hiding at 2.2.
    fading_ = Timeline()
                  .wait(0.2f)
                  .ramp(1, [this](float t) { SetImagesAlpha(t); })
                  .call([this] { OnFadeOutFinishedFunc(); })
                  .ramp(1, [this](float t) { SetImagesAlpha(1 - t); })
                  .call([this] { ReleaseBossWarning(); })
                  .play(*this);
}

void UIBossWaringPopup::SetActiveImages(bool bActive) {
    for (Node* part : node().children()) part->show(bActive);
}

void UIBossWaringPopup::SetCenterPanelTextColor(float alpha) {
    m_MainText->node().opacity = m_SubText->node().opacity = alpha;
}

// The callbacks move into the closure, which leaves the members empty for the next warning while
// these two wait for the frame's end.
void UIBossWaringPopup::onDisabled() {
    // The change of scenes goes on without the curtain, unless the battle is gone with it.
    atFrameEnd(
        [black = std::exchange(OnFadeOutFinishedFunc, {}), end = std::exchange(OnFadeInFinishedFunc, {})]() mutable {
            if (!game().InGameManager()) return;
            black();
            end();
        });
}

/*
 * Runs the stage banner as two timelines. An announcement sets the image and the texts, then Setup
 * unfolds the banner at its home position and waits. After that the battle's state at that moment,
 * not the one at the announcement, decides between pressing the boss popup's battle button and
 * sliding out.
 */
#include "battle/hud/road/ui_in_game_monster_info.h"

#include "battle/hud/boss/ui_boss_challenge_popup.h"
#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "engine/widgets/text.h"
#include "ui/stack/sub_popup_panel.h"

using namespace engine;

COMPONENT(UIInGameMonsterInfo);

constexpr float moveTime = 1, m_fDelayTime = 1;

void UIInGameMonsterInfo::parts(Binder& b) {
    b("StartText", m_StartText);
    b("WorldText", m_worldNameText);
    b("ClearStageImage", m_ClearImage);
    b("ClearFailedStageImage", m_ClearFailedImage);
}

void UIInGameMonsterInfo::announce(bool cleared, const char* title, const char* text) {
    m_ClearImage->show(cleared);
    m_ClearFailedImage->show(!cleared);
    m_StartText->setKey(title);
    m_worldNameText->setKey(text);
    Setup();
}

void UIInGameMonsterInfo::Setup() {
    node().show();
    if (!node().isVisible()) return node().hide();  // there is no road to tell about
    // A new announcement can come while an older one is still sliding away, so the banner goes
    // home and the old routines stop before the new timeline begins.
    node().setPosition(m_DefaultPosition);
    stopRoutines();
    Timeline()
        .ramp(moveTime,
              [this](float t) {
                  node().setScale({1, t});
              })
        .wait(m_fDelayTime)
        .call([this] { challengeOrLeave(); })
        .play(*this);
}

void UIInGameMonsterInfo::challengeOrLeave() {
    const InGameManager& battle = *game().InGameManager();
    if (battle.IsOnAutoBossChallange() && battle.ReachBossChallange())
        return game().SubPopupPanel()->m_UIBossChallengePopup->OnClickBattleButton();
    // Half the parent's height plus a whole banner: with a parent 1000 high and a banner 100 high,
    // y ends at 500 + 100 = 600.
    const Vec2 outside{m_DefaultPosition.x, node().parent()->size().y / 2 + node().size().y};
    Timeline()
        .ramp(moveTime, [this, outside](float t) { node().setPosition(mix(m_DefaultPosition, outside, t)); })
        .call([this] { node().hide(); })
        .play(*this);
}

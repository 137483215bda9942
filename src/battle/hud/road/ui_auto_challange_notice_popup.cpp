/*
 * Switches auto-challenge off while the notice is open and, in ClosePopup, sets it to whatever the
 * answer left in m_bIsActive.
 */
#include "battle/hud/road/ui_auto_challange_notice_popup.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/kinds.h"

COMPONENT(UIAutoChallangeNoticePopup);

void UIAutoChallangeNoticePopup::ShowPopup() {
    // Any other way out of the notice lets the challenges go on.
    m_bIsActive = true;
    Notice::ShowPopup("explain_stop_auto_challenge")
        ->ShowOKButton([this] { OnClickConfirmButton(); })
        ->ShowCancelButton([this] { OnClickCancelButton(); });
    game().InGameManager()->SetActiveAutoBossChallange(false, true);
}

void UIAutoChallangeNoticePopup::OnClickConfirmButton() {
    playSelectSound();
    // Must come before ClosePopup, which hands the flag to the battle; the other way round,
    // auto-challenge would resume although the player agreed to stop it.
    m_bIsActive = false;
    ClosePopup();
}

void UIAutoChallangeNoticePopup::OnClickCancelButton() {
    playCancelSound();
    ClosePopup();
}

void UIAutoChallangeNoticePopup::ClosePopup() {
    Notice::ClosePopup();
    game().InGameManager()->SetActiveAutoBossChallange(m_bIsActive, true);
}

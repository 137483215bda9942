/*
 * Asks before the account's representative character changes, and runs the caller's callback after
 * an OK only.
 */
#include "growth/representative.h"

#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "save/user_manager.h"
#include "ui/shared/ui_alert_message_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"

void askToRepresent(const CharacterData& who, std::function<void()> changed) {
    UserInfoData& account = game().UserManager()->m_UserInfoData;
    if (who.id == account.representativeCharacterID) return;
    // The closure runs after this function has returned and holds `who` by reference, so callers
    // must pass an object that outlives the question.
    auto choose = [&account, &who, changed = std::move(changed)] {
        tell("대표 캐릭터로 설정되었습니다.");
        account.ChangeRepresentativeCharacter(&who);
        game().SoundManager()->PlayEffectSound("UI_Inven_Select_Costume", false);
        changed();
    };
    UINoticePopup& notice = *game().SubPopupPanel()->m_UINoticePopup;
    notice.ShowPopup("notice_change_representative_character")->ShowOKButton(choose)->ShowCancelButton();
}

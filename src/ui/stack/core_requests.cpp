#include "ui/stack/core_requests.h"

#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/popups.h"
#include "engine/tree/frame.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/shared/ui_system_notice_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/system_popup_panel.h"
#include "ui/stack/ui_manager.h"

using namespace engine;

static UISystemNoticePopup* notice() { return game().SystemPopupPanel()->m_UISystemNoticePopup; }

static void showNotice(const Popups::Notice& wanted) {
    notice()->Release();  // another message may stand there
    notice()->ShowPopup(wanted.text)->ShowOKButton(wanted.ok.action, wanted.ok.label);
    if (wanted.canCancel) notice()->ShowCancelButton(wanted.cancel.action, wanted.cancel.label);
    // Only then has it closed, and may be shown again at once.
    if (wanted.closed) notice()->m_OnClose.add([closed = wanted.closed] { atFrameEnd(closed); });
}

static void askToQuit() {
    if (auto* panel = game().SubPopupPanel())
        panel->m_UINoticePopup->ShowPopup("explain_exit_game")->ShowOKButton([] { game().Quit(); })->ShowCancelButton();
    else showNotice({.text = notificationOf("explain_exit_game"), .ok = {.action = [] { game().Quit(); }}, .canCancel = true});
}

void answerCore() {
    popups().showNotice = showNotice;
    popups().closeNotice = [] { notice()->ClosePopup(); };
    popups().closePopup = [] {
        const bool any = !game().UIManager()->m_UICallBackFuncList.empty();
        game().UIManager()->ClosePopup();
        return any;
    };
    popups().open = [](const std::string& className) { return game().UIManager()->ShowPopup(className); };
    popups().askToQuit = askToQuit;
    popups().askToLeaveBoss = [] { game().SubPopupPanel()->m_UINoticePopup->OpenBossBattleClosePopup(); };
}

// The implementation of the core's `Popups` interface.
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "core/popups.h"
#include "core/texts.h"
#include "engine/tree/frame.h"
#include "ui/feature_calls.h"
#include "ui/navigation.h"
#include "ui/shared/ui_effect_popup.h"
#include "ui/shared/ui_notice_popup.h"
#include "ui/shared/ui_screen_lock_popup.h"
#include "ui/shared/ui_system_notice_popup.h"
#include "ui/shared/ui_system_touch_popup.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/system_popup_panel.h"
#include "ui/stack/ui_manager.h"
#include "ui/widgets/fade.h"

using namespace engine;

namespace {

// Looked up afresh on each call, because the system panel may not exist yet; the result is null
// until it does.
UISystemNoticePopup* notice() {
    auto* panel = game().SystemPopupPanel();
    return panel ? panel->m_UISystemNoticePopup.get() : nullptr;
}

// Turns each request of the core into calls on a popup. Notices, touches and the lock screen go to
// the system panel, the questions about leaving and the fades to the sub panel.
struct ShownPopups final : Popups {
    void showNotice(const Notice& wanted) override {
        // A notice that comes too early is copied and tried once more at the frame's end. If the
        // popup is still not there, the message is dropped.
        if (!notice())
            return atFrameEnd([this, wanted] {  // the root object has a message while everything still wakes up
                if (notice()) showNotice(wanted);
            });
        // There is one notice object, so a later message replaces the one on show and does not
        // queue behind it.
        notice()->Release();  // another message may stand there
        notice()->ShowPopup(ownText(wanted.text))->ShowOKButton(wanted.ok.action, wanted.ok.label);
        if (wanted.canCancel) notice()->ShowCancelButton(wanted.cancel.action, wanted.cancel.label);
        // At the frame's end it has closed for good, and may be shown again.
        if (wanted.closed) notice()->m_OnClose.add([closed = wanted.closed] { atFrameEnd(closed); });
    }

    void askToQuit() override {
        auto quit = [] { game().Quit(); };
        // Without a sub panel there is nothing to ask with, and the request has no effect.
        if (auto* panel = game().SubPopupPanel())
            panel->m_UINoticePopup->ShowPopup("explain_exit_game")->ShowOKButton(quit)->ShowCancelButton();
    }

    bool closePopup() override {
        UIManager& stack = *game().UIManager();
        // Read before closing, which may empty the list. The result tells whether there was
        // something to close, not whether it did close.
        const bool any = !stack.m_UICallBackFuncList.empty();
        stack.ClosePopup();
        return any;
    }

    void closeNotice() override { notice()->ClosePopup(); }
    /// Many screens ask the managers of the town, which come up last.
    bool open(const std::string& className) override {
        // Tested before CloseAllPopup, so a refused request leaves the open popups as they are.
        if (!game().TownManager()) return false;
        game().UIManager()->CloseAllPopup();
        return goTo(className);
    }
    void askToLeaveBoss() override {
        // When the fight cannot be left at the moment, no question appears.
        if (BattleExits::get().canLeaveFight()) game().SubPopupPanel()->m_UINoticePopup->OpenBossBattleClosePopup();
    }
    void showTouch(Vec2 pixels) override { game().SystemPopupPanel()->m_UISystemTouchPopup->PlayTouchEffect(pixels); }
    void lockScreen() override { game().SystemPopupPanel()->m_UIScreenLockPopup->ShowPopup(); }
    void fadeOut(float seconds, Colour colour, std::function<void()> done) override {
        // Only the rise is timed here, and done is called at its peak. In fadeIn it is the fall
        // that is timed, and done is called at the end.
        game().SubPopupPanel()->m_UIEffectPopup->ShowCurtain(
            {.colour = colour, .rise = seconds, .fall = -1, .atPeak = done});
    }
    void fadeIn(float seconds, Colour colour, std::function<void()> done) override {
        game().SubPopupPanel()->m_UIEffectPopup->ShowCurtain(
            {.colour = colour, .rise = -1, .fall = seconds, .atEnd = done});
    }
} shownPopups;

}  // namespace

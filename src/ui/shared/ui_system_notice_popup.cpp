/*
 * Adds a close action to Notice, with ClosePopup as the fallback, and drops it on Release.
 */
#include "ui/shared/ui_system_notice_popup.h"

#include "engine/scene/kinds.h"

COMPONENT(UISystemNoticePopup);

UISystemNoticePopup* UISystemNoticePopup::ShowCloseButton(Action _func) {
    m_CloseFunc = _func ? std::move(_func) : [this] { ClosePopup(); };
    return this;
}

void UISystemNoticePopup::OnClickCloseButton() {
    // Runs a copy, because the action may lead to Release, which clears the member.
    if (const Action action = m_CloseFunc) action();
}

void UISystemNoticePopup::Release() {
    Notice::Release();
    m_CloseFunc = nullptr;
}

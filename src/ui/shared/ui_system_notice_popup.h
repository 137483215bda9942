#pragma once
#include "ui/shared/notice.h"

/// The system dialog above everything else, for start-up, login and network errors. It stays until it is answered.
class UISystemNoticePopup : public Notice {
  public:
    UISystemNoticePopup() : Notice(true, true) {}

    /// Only stores the action; no button of its own calls it. Without one it closes the notice.
    UISystemNoticePopup* ShowCloseButton(Action _func = nullptr);
    void OnClickCloseButton();
    void OnClickOKButton() { OnClickConfirmButton(0); }

    void Release() override;

  private:
    Action m_CloseFunc;
};

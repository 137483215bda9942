#pragma once
#include "ui/shared/notice.h"

/// Asks whether to turn auto-challenge off when the player opens a menu. Auto-challenge pauses while it is open.
class UIAutoChallangeNoticePopup : public Notice {
  public:
    UIAutoChallangeNoticePopup() : Notice(false, false) {}

    void ShowPopup() override;
    void ClosePopup() override;
    void OnClickConfirmButton();
    void OnClickCancelButton();

  private:
    bool m_bIsActive = false;  ///< auto-challenge resumes when the popup closes
};

#pragma once
#include "ui/shared/notice.h"

/// Bosses are challenged by themselves, and the player wants to go elsewhere: shall that end? While he thinks, it
/// rests.
class UIAutoChallangeNoticePopup : public Notice {
  public:
    UIAutoChallangeNoticePopup() : Notice(false, false) {}

    void ShowPopup() override;
    void ClosePopup() override;

  private:
    bool m_bIsActive = false;  ///< goes on afterwards
};

#pragma once
#include "ui/shared/notice.h"

/// The one message above everything else: about the start, the login, the network. It waits until it is answered.
class UISystemNoticePopup : public Notice {
  public:
    UISystemNoticePopup() : Notice(true, true) {}
};

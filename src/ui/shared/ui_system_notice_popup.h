#pragma once
#include "ui/shared/notice.h"

/// The system dialog above everything else, for start-up, login and network errors. It stays until it is answered.
class UISystemNoticePopup : public Notice {
  public:
    UISystemNoticePopup() : Notice(true, true) {}
};

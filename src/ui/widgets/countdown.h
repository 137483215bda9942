#pragma once
#include "engine/tree/node.h"

/// Shows the time left until a time stamp in the text on its node, and calls back when it is reached.
class Countdown : public engine::Component {
  public:
    /// A time stamp in seconds. `parts`: of the clock text, from "12" (1) to "01:02:03:04" (4).
    void until(int64_t timeStamp, int parts = 3, std::function<void()> over = nullptr);
    void onFrame() override;

  private:
    int64_t end_ = 0, left_ = -1;
    int parts_ = 3;
    std::function<void()> over_;
};

/*
 * Redraws the clock text only when the whole seconds left have changed, and calls back once at 0.
 */
#include "ui/widgets/countdown.h"

#include "core/game_manager.h"
#include "core/time_manager.h"
#include "core/utils.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"

using namespace engine;

COMPONENT(Countdown);

void Countdown::until(int64_t timeStamp, int parts, std::function<void()> over) {
    end_ = timeStamp;
    parts_ = parts;
    over_ = std::move(over);
    // onFrame never computes a value below 0, so -1 makes the call below write the text at once.
    left_ = -1;
    onFrame();
}

void Countdown::onFrame() {
    const int64_t left = std::max<int64_t>(0, end_ - game().TimeManager()->GetTimeStamp());
    if (left == std::exchange(left_, left)) return;
    node().get<Text>()->setText(UtilsClass::ConvertFloatToTime(float(left), parts_));
    // The callback is taken out before it runs, so it may itself call `until` with a new one.
    if (left == 0)
        if (auto over = std::exchange(over_, nullptr)) over();
}

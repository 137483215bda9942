#pragma once
#include "core/popups.h"
#include "engine/base/event.h"

/// A slot for the town, which has no manager yet. It goes when its owner is built; add none.
struct Neighbours {
    std::function<void(bool inTown)> showTown;  ///< in place of the battlefield, or the other way round
};
Neighbours& neighbours();

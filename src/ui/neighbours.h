#pragma once
#include "core/popups.h"
#include "engine/base/event.h"

/// Slots for the town and the raids, which have no manager yet. Each goes when its owner is built; add none.
struct Neighbours {
    std::function<void(bool inTown)> showTown;                  ///< in place of the battlefield, or the other way round
    std::function<std::string()> openRaid = [] { return ""; };  ///< the picture of the boss who can be raided
    std::function<bool()> canRaidAtNight = [] { return false; };
    engine::Event<> dungeonsChanged;
};
Neighbours& neighbours();

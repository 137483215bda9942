#pragma once
#include "core/popups.h"
#include "engine/base/event.h"

/// Slots for the raids, which have no manager yet. Each goes when its owner is built; add none.
struct Neighbours {
    std::function<std::string()> openRaid = [] { return ""; };  ///< the picture of the boss who can be raided
    std::function<bool()> canRaidAtNight = [] { return false; };
    engine::Event<> dungeonsChanged;
};
Neighbours& neighbours();

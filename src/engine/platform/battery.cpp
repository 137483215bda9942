/*
 * Asks SDL for the charge in percent; unknown stays -1 and gives -0.01.
 */
#include "engine/platform/battery.h"

#include <SDL.h>

std::function<float()> engine::batteryLevel = [] {
    int percent = -1;
    SDL_GetPowerInfo(nullptr, &percent);
    return float(percent) / 100;
};

#pragma once
#include <string>

struct Mix_Chunk;

namespace engine {

/// A shipped sound, found by its file name without the extension.
struct Clip {
    std::string name, path;
    Mix_Chunk* samples = nullptr;  ///< loaded when it is first heard
};

/// From `sounds/NAME.wav` or `.ogg`; nullptr when there is no such file.
Clip* findClip(const std::string& name);

/// Opens the audio device; the first sound does it too. Without a device, or unless `toBeHeard`, sounds play silently.
void openSound(bool toBeHeard = true);

}  // namespace engine

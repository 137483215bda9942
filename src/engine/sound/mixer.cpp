#include "engine/sound/mixer.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include "engine/base/log.h"
#include "engine/platform/files.h"

namespace engine {

Clip* findClip(const std::string& name) {
    static auto& clips = *new std::unordered_map<std::string, Clip>;  // never freed: the mixer reads them to the end
    auto [at, isNew] = clips.try_emplace(name);
    Clip& clip = at->second;
    if (isNew) {
        clip.name = name;
        for (const char* ending : {".wav", ".ogg"})
            if (clip.path.empty()) clip.path = assetPath("sounds/" + name + ending);
        if (clip.path.empty()) complain("there is no sound " + name);
    }
    return clip.path.empty() ? nullptr : &clip;
}

void openSound(bool toBeHeard) {
    static bool open = false;
    if (std::exchange(open, true)) return;
    auto start = [] { return Mix_OpenAudio(44100, AUDIO_S16SYS, 2, 1024) == 0; };
    if (!toBeHeard || !start()) {
        if (toBeHeard) log(std::string("no sound: ") + SDL_GetError());
        // This driver takes the samples at their own pace and drops them, so that a clip still ends when it should.
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
        SDL_SetHintWithPriority(SDL_HINT_AUDIODRIVER, "dummy", SDL_HINT_OVERRIDE);
        if (!start()) complain(std::string("no sound, not even in silence: ") + SDL_GetError());
    }
    Mix_AllocateChannels(48);
}

}  // namespace engine

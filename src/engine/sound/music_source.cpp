/*
 * Plays one music track through the mixer's single music channel. `heard_` marks the source that
 * started last, and just that one may change the channel's volume or halt it; another source's
 * `play` takes the channel over.
 */
#include "engine/sound/music_source.h"

#include <SDL_mixer.h>

#include "engine/base/log.h"
#include "engine/scene/kinds.h"

namespace engine {

COMPONENT(MusicSource);

void MusicSource::play(Clip& clip, bool loop) {
    openSound();
    stop();
    // Cached for good: opening a tune takes most of a frame, and an open one is small.
    static std::unordered_map<const Clip*, Mix_Music*> opened;
    // A failed load stays null in the map, so the next `play` tries again.
    if (!opened[&clip]) opened[&clip] = Mix_LoadMUS(clip.path.c_str());
    music_ = opened[&clip];
    name_ = clip.name;
    heard_ = this;
    // Comes after `heard_` is set, or the volume would not reach the mixer.
    setVolume(volume_);
    if (!music_ || Mix_PlayMusic(music_, loop ? -1 : 0) != 0)
        complain("cannot play " + clip.path + ": " + Mix_GetError());
}

void MusicSource::stop() {
    if (!music_) return;
    // Another source may have taken over since; its music must go on.
    if (heard_ == this) Mix_HaltMusic();
    music_ = nullptr;
}

void MusicSource::setVolume(float volume) {
    volume_ = std::clamp(volume, 0.f, 1.f);
    if (heard_ == this) Mix_VolumeMusic(int(volume_ * MIX_MAX_VOLUME));
}

std::string MusicSource::playing() const {
    return music_ && heard_ == this && Mix_PlayingMusic() ? name_ : std::string();
}

}  // namespace engine

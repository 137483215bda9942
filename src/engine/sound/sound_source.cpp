/*
 * Shares the mixer's channels among the sound sources. The `channels` table records which source
 * last took a channel; an entry outlives its clip, so ownership counts together with
 * `Mix_Playing`. `start` picks a channel, loads the samples if needed and plays; `play` also
 * remembers that channel as the source's own, while `playOnce` does not.
 */
#include "engine/sound/sound_source.h"

#include <SDL_mixer.h>

#include "engine/base/log.h"
#include "engine/scene/kinds.h"

namespace engine {

COMPONENT(SoundSource);

namespace {

struct Channel {
    const SoundSource* source = nullptr;
    uint64_t since = 0;
    bool loops = false;
};

std::vector<Channel> channels;  ///< as many as the mixer has, from the first sound on

/// A free one, else the one whose clip has sounded longest: the newest sound is the one that is listened for.
int freeChannel() {
    // Looping clips are not taken over, so this stays -1 when loops fill the channels.
    int oldest = -1;
    for (int i = 0; i < int(channels.size()); i++) {
        if (!Mix_Playing(i)) return i;
        if (!channels[i].loops && (oldest < 0 || channels[i].since < channels[oldest].since)) oldest = i;
    }
    return oldest;
}

bool soundsFrom(const SoundSource* source, int channel) {
    return channels[channel].source == source && Mix_Playing(channel);
}

}  // namespace

int SoundSource::start(Clip& clip, int loops) {
    openSound();
    // -1 asks for the number of channels without changing it.
    channels.resize(size_t(Mix_AllocateChannels(-1)));
    const int channel = freeChannel();
    if (channel < 0) return -1;
    if (!clip.samples && !(clip.samples = Mix_LoadWAV(clip.path.c_str()))) {
        complain("cannot play " + clip.path + ": " + Mix_GetError());
        return -1;
    }
    static uint64_t count = 0;
    // The count orders the clips by their start, so the smallest `since` is the oldest.
    channels[channel] = {this, ++count, loops != 0};
    Mix_HaltChannel(channel);
    // A channel keeps the volume of its last clip, so it is set anew.
    Mix_Volume(channel, int(volume_ * MIX_MAX_VOLUME));
    return Mix_PlayChannel(channel, clip.samples, loops);
}

void SoundSource::play(Clip& clip, bool loop) {
    // `playing` is empty when another source has taken the channel, so a foreign clip is not cut
    // off.
    if (!playing().empty()) Mix_HaltChannel(ownChannel_);
    own_ = clip.name;
    ownChannel_ = start(clip, loop ? -1 : 0);
}

void SoundSource::playOnce(Clip& clip) { start(clip, 0); }

void SoundSource::stop() {
    for (int i = 0; i < int(channels.size()); i++)
        if (soundsFrom(this, i)) Mix_HaltChannel(i);
    ownChannel_ = -1;
}

void SoundSource::setVolume(float volume) {
    volume_ = std::clamp(volume, 0.f, 1.f);
    for (int i = 0; i < int(channels.size()); i++)
        if (soundsFrom(this, i)) Mix_Volume(i, int(volume_ * MIX_MAX_VOLUME));
}

std::string SoundSource::playing() const {
    return ownChannel_ >= 0 && soundsFrom(this, ownChannel_) ? own_ : std::string();
}

int SoundSource::voices() const {
    int count = 0;
    for (int i = 0; i < int(channels.size()); i++) count += soundsFrom(this, i);
    return count;
}

}  // namespace engine

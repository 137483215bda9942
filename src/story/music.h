#pragma once
#include "core/game_manager.h"
#include "core/sound_manager.h"

/// Removes a story's music from the stack by name, because the town or a screen may have pushed its own meanwhile.
inline void endMusic(const std::string& clip) {
    SoundManager& sounds = *game().SoundManager();
    sounds.RemoveBGMSound(clip);
    if (!sounds.m_BGMSoundClipNameStackList.empty())
        sounds.PlayBGMSound(sounds.m_BGMSoundClipNameStackList.back(), true);
}

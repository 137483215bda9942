#pragma once
#include "core/game_manager.h"
#include "core/sound_manager.h"

/// Takes a story's music off the stack by name, for the town or a screen may have put its own on top meanwhile.
inline void endMusic(const std::string& clip) {
    SoundManager& sounds = *game().SoundManager();
    sounds.RemoveBGMSound(clip);
    if (!sounds.m_BGMSoundClipNameStackList.empty())
        sounds.PlayBGMSound(sounds.m_BGMSoundClipNameStackList.back(), true);
}

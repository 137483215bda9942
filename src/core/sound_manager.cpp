/*
 * Sounds are looked up by name and played through separate sources for music, screens and battle;
 * an unknown name changes nothing. A source's volume is the product of a level and the player's
 * switch, 0 or 1, and is set again whenever either changes or a clip starts. `onCreated` has to
 * run first, because the other methods use the sources without checking them.
 */
#include "core/sound_manager.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "engine/platform/preferences.h"
#include "engine/scene/kinds.h"

using namespace engine;

COMPONENT(SoundManager);
MANAGER(SoundManager, "SoundManager");

// A source that is already set is kept. Otherwise a child of that name is reused, and one is added
// only if there is none.
template <class T> static void findOrMake(Part<T>& source, Node& below, const char* name) {
    if (source) return;
    Node* child = below.find(name);
    source = &(child ? *child : below.addChild(name)).template need<T>();
}

void SoundManager::onCreated() {
    findOrMake(m_bgmSource, node(), "BGM");
    findOrMake(m_effectSoundSource, node(), "EffectSound");
    findOrMake(m_inGameAudioSource, node(), "InGameSound");
    findOrMake(m_characterVoiceSource, node(), "CVSound");
}

void SoundManager::onStarted() {
    UnMutePlayInGameSoundVolume();
    SetupTurnSounds();
}

void SoundManager::SetupTurnSounds() {
    m_iTurnSoundBGM = int(preferences().number("TurnSoundBGM", 1));
    // Screen and battle sounds share one stored switch, and `play` multiplies both by
    // `m_iTurnSoundEffect`.
    m_iTurnSoundEffect = m_iTurnSoundInGame = int(preferences().number("TurnSoundEffect", 1));
    m_fVolumeInGame = m_fVolumeEffect = m_fVolumeBGM = 1;
}

// --- music ---

void SoundManager::PlayBGMSound(const std::string& clipName, bool isLoop) {
    Clip* clip = ResourcesManager::GetAudioClip(clipName);
    if (!clip) return;
    // Music that is switched off still starts, at volume 0, so `TurnSwitchBGM` only has to raise
    // the volume to make it heard.
    m_bgmSource->setVolume(m_fVolumeBGM * m_iTurnSoundBGM);
    auto& names = m_BGMSoundClipNameStackList;
    // A name is listed once and keeps its place: with A, B on the list, playing A again leaves A,
    // B.
    if (std::find(names.begin(), names.end(), clipName) == names.end()) names.push_back(clipName);
    // A track that is already playing goes on instead of starting over.
    if (m_bgmSource->playing() != clipName) m_bgmSource->play(*clip, isLoop);
}

void SoundManager::PlayPrevClipBGMSound() {
    // The last name is dropped and the one before it played, so at least two are needed. From A, B
    // it leaves A and loops it; `PlayBGMSound` finds A listed and adds no duplicate.
    if (m_BGMSoundClipNameStackList.size() < 2) return;
    m_BGMSoundClipNameStackList.pop_back();
    PlayBGMSound(m_BGMSoundClipNameStackList.back(), true);
}

// Only the list changes; a track that is playing goes on.
void SoundManager::RemoveBGMSound(const std::string& clipName) {
    auto& names = m_BGMSoundClipNameStackList;
    auto at = std::find(names.begin(), names.end(), clipName);
    if (at != names.end()) names.erase(at);
}

// The list is kept, so `PlayPrevClipBGMSound` still works afterwards.
void SoundManager::StopBGMSound() { m_bgmSource->stop(); }

// --- screens and battle ---

void SoundManager::play(SoundSource& source, float volume, const std::string& clipName, bool isLoop) {
    Clip* clip = ResourcesManager::GetAudioClip(clipName);
    if (!clip) return;
    source.setVolume(volume * m_iTurnSoundEffect);
    if (isLoop) source.play(*clip, true);
    else source.playOnce(*clip);
}

void SoundManager::PlayEffectSound(const std::string& clipName, bool isLoop) {
    play(*m_effectSoundSource, m_fVolumeEffect, clipName, isLoop);
}

void SoundManager::StopLoopEffectSound() { m_effectSoundSource->stop(); }

void SoundManager::PlayInGameSound(const std::string& clipName, bool isLoop) {
    play(*m_inGameAudioSource, m_fVolumeInGame, clipName, isLoop);
}

void SoundManager::StopInGameSound() { m_inGameAudioSource->stop(); }

void SoundManager::SetMutePlayInGameSound(bool bmute, bool bforce) {
    if (!bforce) {
        // Without force, the town mutes even when asked to unmute, and game types not named here
        // leave the volume as it is. With force, `bmute` counts whatever the game type.
        switch (game().m_GameType) {
            case EGAME_TYPE::GT_INGAME:
            case EGAME_TYPE::GT_INGAME_BOSS:
            case EGAME_TYPE::GT_INGAME_OCCUPIED:
            case EGAME_TYPE::GT_INGAME_RAID: break;
            case EGAME_TYPE::GT_TOWN: bmute = true; break;
            default: return;
        }
    }
    if (bmute) MutePlayInGameSoundVolume();
    else UnMutePlayInGameSoundVolume();
}

void SoundManager::MutePlayInGameSoundVolume() {
    // The level is stored as well as applied, because `play` sets the volume anew for each clip
    // and would otherwise end the mute.
    m_fVolumeInGame = 0;
    m_inGameAudioSource->setVolume(0);
}

void SoundManager::UnMutePlayInGameSoundVolume() {
    m_fVolumeInGame = 1;
    // The switch is used rather than a plain 1, so unmuting keeps sounds silent for a player who
    // turned them off.
    m_inGameAudioSource->setVolume(float(m_iTurnSoundEffect));
}

// --- the player's switches ---

void SoundManager::TurnSwitchBGM(bool bIsOn) {
    m_iTurnSoundBGM = bIsOn;
    preferences().setNumber("TurnSoundBGM", bIsOn);
    m_bgmSource->setVolume(m_fVolumeBGM * m_iTurnSoundBGM);
}

void SoundManager::TurnSwitchSoundEffect(bool bIsOn) {
    m_iTurnSoundEffect = bIsOn;
    preferences().setNumber("TurnSoundEffect", bIsOn);
    // The level stays a factor here: turning effects on while the battle is muted gives 0 * 1, and
    // the battle remains silent.
    m_inGameAudioSource->setVolume(m_fVolumeInGame * m_iTurnSoundEffect);
    m_effectSoundSource->setVolume(m_fVolumeEffect * m_iTurnSoundEffect);
}

void playSelectSound() { game().SoundManager()->PlayEffectSound("2. UI_select", false); }
void playCancelSound() { game().SoundManager()->PlayEffectSound("Bexa_dialog_Type_A", false); }

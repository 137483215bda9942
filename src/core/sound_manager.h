#pragma once
#include "engine/sound/music_source.h"
#include "engine/sound/sound_source.h"

/// Plays sounds by name: music, kept on a stack so that a closing screen restores the previous track; UI sounds; and
/// battle sounds, which are muted while a screen covers the battle.
class SoundManager : public engine::Component {
  public:
    void SetupTurnSounds();

    void PlayBGMSound(const std::string& clipName, bool isLoop);
    void PlayPrevClipBGMSound();
    void RemoveBGMSound(const std::string& clipName);
    void StopBGMSound();

    void PlayEffectSound(const std::string& clipName, bool isLoop);
    void StopLoopEffectSound();

    void PlayInGameSound(const std::string& clipName, bool isLoop);
    void StopInGameSound();
    /// Unless forced, it only acts while there is a battle; in the town it always mutes.
    void SetMutePlayInGameSound(bool bmute, bool bforce = false);
    void MutePlayInGameSoundVolume();
    void UnMutePlayInGameSoundVolume();

    /// The player's sound settings, stored in the preferences.
    void TurnSwitchBGM(bool bIsOn);
    void TurnSwitchSoundEffect(bool bIsOn);

    void onCreated() override;
    void onStarted() override;

    engine::Part<engine::MusicSource> m_bgmSource;
    engine::Part<engine::SoundSource> m_effectSoundSource, m_inGameAudioSource, m_characterVoiceSource;
    int m_iTurnSoundBGM = 1, m_iTurnSoundEffect = 1, m_iTurnSoundInGame = 1;
    std::vector<std::string> m_BGMSoundClipNameStackList;  ///< oldest first
    float m_fVolumeInGame = 1, m_fVolumeEffect = 1, m_fVolumeBGM = 1;

  private:
    void play(engine::SoundSource& source, float volume, const std::string& clipName, bool isLoop);
};

/// The click of tabs, arrows and most buttons.
void playSelectSound();
/// For closing and refusing.
void playCancelSound();

#pragma once
#include "engine/sound/music_source.h"
#include "engine/sound/sound_source.h"

/// Plays every sound of the game by its name: music, which a screen can hand back when it closes, the sounds of the
/// screens, and those of the battle, which fall silent while a screen covers it.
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
    /// Unless forced, only where there is a battle to hear; in the town it always mutes.
    void SetMutePlayInGameSound(bool bmute, bool bforce = false);
    void MutePlayInGameSoundVolume();
    void UnMutePlayInGameSoundVolume();

    /// The player's switches; they are remembered.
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

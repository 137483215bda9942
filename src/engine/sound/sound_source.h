#pragma once
#include "engine/sound/mixer.h"
#include "engine/tree/component.h"

namespace engine {

/// Plays sound effects: one clip of its own, which may loop, and one-shot clips on top of it. All of them share one
/// volume and stop together.
class SoundSource : public Component {
  public:
    void play(Clip& clip, bool loop);
    void playOnce(Clip& clip);
    void stop();

    float volume() const { return volume_; }
    /// From 0 to 1; it also applies to the clips that are playing.
    void setVolume(float volume);
    /// The name of its own clip while that one plays, otherwise "".
    std::string playing() const;
    /// How many of its clips are playing.
    int voices() const;

    void onDisabled() override { stop(); }
    void onDestroyed() override { stop(); }

  private:
    int start(Clip& clip, int loops);

    std::string own_;
    int ownChannel_ = -1;
    float volume_ = 1;
};

}  // namespace engine

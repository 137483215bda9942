#pragma once
#include "engine/sound/mixer.h"
#include "engine/tree/component.h"

struct _Mix_Music;

namespace engine {

/// Streams music from its file. Only one track plays at a time in the whole game.
class MusicSource : public Component {
  public:
    void play(Clip& clip, bool loop);
    void stop();

    float volume() const { return volume_; }
    void setVolume(float volume);
    /// The name of the music that plays now, or "".
    std::string playing() const;

    void onDisabled() override { stop(); }
    void onDestroyed() override { stop(); }

  private:
    inline static const MusicSource* heard_ = nullptr;  ///< the one that played last
    _Mix_Music* music_ = nullptr;
    std::string name_;
    float volume_ = 1;
};

}  // namespace engine

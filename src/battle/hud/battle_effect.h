#pragma once
#include "core/pooling_object.h"
#include "engine/base/event.h"
#include "engine/base/vec.h"

namespace engine {
class Figure;
}

/// A pooled one-shot effect on the battlefield: a spark, smoke, a banner. Its template defines the animation;
/// afterwards it returns to the pool.
class BattleEffect : public PoolingObject {
  public:
    /// Takes one from the pool and shows it at a position. An unknown key shows nothing.
    static BattleEffect* show(const std::string& key, engine::Vec2 at, int order, float scale = 1, float degrees = 0);

    /// Plays a clip once on the figure of this child, and shows it.
    engine::Figure& playClip(const char* child, const std::string& clip, float speed = 1,
                             const engine::Clock& clock = engine::frameTime());
    /// For an effect whose length is its clip's; call it at each showing.
    void endAfter(float seconds, const engine::Clock& clock = engine::frameTime());

    engine::OneShot<> OnEndAnimation;

    void Release() override;
    void onFrame() override;
    void settings(engine::Settings& s) override;

  private:
    void play();
    float length_ = 0.5f, time_ = 0;
    const engine::Clock* clock_ = &engine::frameTime();
    int sparks_ = 0;         ///< burst size of each of its particle systems
    bool realTime_ = false;  ///< also runs while the battle stands still
    bool lies_ = false;      ///< scrolls with the ground while the party runs
};

#pragma once
#include "core/pooling_object.h"
#include "engine/base/event.h"
#include "engine/base/vec.h"

/// A pooled one-shot effect on the battlefield: a spark, smoke, a banner. Its template defines the animation;
/// afterwards it returns to the pool.
class BattleEffect : public PoolingObject {
  public:
    /// From the pool, at a place. Without such a template nothing is seen.
    static BattleEffect* show(const std::string& key, engine::Vec2 at, int order, float scale = 1, float degrees = 0);

    engine::OneShot<> OnEndAnimation;

    void Release() override;
    void onFrame() override;
    void settings(engine::Settings& s) override;

  private:
    void play();
    float length_ = 0.5f, time_ = 0;
    int sparks_ = 0;         ///< how many each of its particles throws at once
    bool turns_ = false;     ///< each time another way round
    bool realTime_ = false;  ///< also runs while the battle stands still
    bool lies_ = false;      ///< passes by with the ground while the party runs
};

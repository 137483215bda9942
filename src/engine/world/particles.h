#pragma once
#include "engine/base/colour.h"
#include "engine/base/curve.h"
#include "engine/draw/sprite.h"
#include "engine/tree/component.h"

namespace engine {

/// Throws out small sprites that fly, turn and fade: sparks, dust, petals. Works in the world (its units) and on
/// screens (canvas units).
class Particles : public Component {
  public:
    float rate = 10;  ///< particles per second
    float simulationSpeed = 1;
    const Clock* clock = &frameTime();

    void emit(bool on) { emitting_ = on; }
    void burst(int count);
    bool isEmpty() const { return flying_.empty(); }
    /// Seconds until the last one of a burst is gone.
    float length() const { return life_; }

    void onFrame() override;
    void onDisabled() override { flying_.clear(); }
    void onDraw(Painter& painter) override;
    void settings(Settings& s) override;

  private:
    struct Flyer {
        Vec2 at, speed;
        float age, life, turn, spin, size;
    };
    void add();
    std::vector<Flyer> flying_;
    const Sprite* sprite_ = nullptr;
    Colour from_, to_{1, 1, 1, 0};
    Curve size_;
    Vec2 area_, pull_;
    float life_ = 1, speedMin_ = 0, speedMax_ = 1, angle_ = 90, spread_ = 180, scale_ = 1, spin_ = 0, due_ = 0;
    bool emitting_ = true, glows_ = false;
    bool points_ = false;  ///< particles rotate towards their direction of flight
};

}  // namespace engine

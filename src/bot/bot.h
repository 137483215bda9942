#pragma once
#include "bot/finger.h"
#include "bot/rules.h"
#include "core/play.h"

namespace bot {

/// Plays the game without a window, by touches only: follows its reflexes, runs one errand at a time, and prints the
/// game's progress. When no monster has fallen for ten minutes, or a cut-scene lasts that long, it says where it is
/// stuck, and the run fails.
class Bot : public HeadlessPlayer, public engine::Object {
  public:
    void begin() override;
    bool step(float seconds) override;
    /// Prints the last line: stage, furthest stage, level, gold, kills and seconds.
    void end() override;

  private:
    void act();
    bool followReflex();
    void continueErrand();
    void nextStep();
    void giveUp(const Step& step);
    bool returnToRoad();
    void pickErrand();
    bool isStuck();
    void say(const std::string& line) const;

    Finger finger_;
    double now_ = 0, nextLook_ = 0, nextSearch_ = 0, lastKill_ = 0, lastFreePlay_ = 0;
    int kills_ = 0;
    bool inScene_ = false;
    std::map<const Reflex*, engine::Part<engine::Node>> reflexControls_;  ///< cached: finding one is slow
    std::map<std::string, double> restsUntil_, backOffs_;                 ///< by rule

    std::string rule_;  ///< of the running errand, or of the last one
    Errand errand_;
    size_t step_ = 0;
    double stepBegan_ = 0;
    int repeats_ = 0;
};

}  // namespace bot

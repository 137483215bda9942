#pragma once
#include "engine/tree/node.h"

/// The great curtain of the theatre: both halves are gathered to their sides when it opens.
class Curtain : public engine::Component {
  public:
    /// 0 is closed, 1 open.
    void set(float open);
    /// Within so many seconds, from where it hangs now. A new order takes the place of the old one.
    void move(float to, float seconds, std::function<void()> then = nullptr);
    void close(float seconds, std::function<void()> then = nullptr) { move(0, seconds, std::move(then)); }
    void open(float seconds, std::function<void()> then = nullptr) { move(1, seconds, std::move(then)); }

    void parts(engine::Binder& b) override;
    void onEnabled() override { set(open_); }

  private:
    engine::Part<engine::Node> halves_[2];
    engine::Running moving_;
    float open_ = 0;
};

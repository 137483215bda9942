#pragma once
#include "engine/tree/node.h"

/// A theatre curtain whose two halves are gathered to the sides when it opens.
class Curtain : public engine::Component {
  public:
    /// 0 is closed, 1 open.
    void set(float open);
    /// Animates from the current position. A new call replaces a running one.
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

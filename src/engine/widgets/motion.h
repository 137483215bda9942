#pragma once
#include "engine/base/curve.h"
#include "engine/base/event.h"
#include "engine/scene/markup.h"
#include "engine/tree/component.h"

namespace engine {

class Node;

/// A keyframed movement of a piece of a screen, written in the scene file:
///
///     <Motion name="show" length="0.4">
///         <move target="Panel" x="0:-300 0.3:0" opacity="0:0 0.2:1"/>
///     </Motion>
class Motion : public Component {
  public:
    std::string name;
    OneShot<> finished;

    float length() const { return length_; }
    void play();
    /// Shows it at a moment, from 0 to its length.
    void showAt(float time);

    void parts(Binder& b) override;
    void settings(Settings& s) override;
    void onEnabled() override;
    void onDisabled() override { finished.clear(); }

  private:
    struct Move {
        std::string target;
        Curve x, y, scale, turn, opacity;
        Part<Node> node;
        Vec2 from;  ///< its place at rest
    };
    Routine run();
    std::vector<Move> moves_;
    float length_ = 1;
    bool loops_ = false, auto_ = false;
    Running running_;
};

}  // namespace engine

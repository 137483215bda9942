#pragma once
#include "engine/tree/node.h"

namespace engine {

/// A row or column layout of its node's shown children. If the scene file gives no length, the node fits its children.
class Line : public Component, public Node::Arranger {
  public:
    enum class Cross { Start, Middle, End, Stretch };

    explicit Line(bool down) : down_(down), cross_(down ? Cross::Start : Cross::Middle) {}
    float spacing() const { return spacing_; }
    void arrange() override;
    void onDestroyed() override { node().setArranger(nullptr); }
    void settings(Settings& s) override;
    Vec2 naturalSize() const override { return !hugs_ ? Vec2{} : down_ ? Vec2{0, fromContent} : Vec2{fromContent, 0}; }

  private:
    bool down_, hugs_ = true;
    float spacing_ = 0, before_ = 0, after_ = 0;
    float lead_ = 0;  ///< alignment: 0 start, 0.5 middle, 1 end
    Cross cross_;
};
struct Row : Line {
    Row() : Line(false) {}
};
struct Column : Line {
    Column() : Line(true) {}
};

/// A grid layout with cells of one size. The node is as high as its rows.
class Grid : public Component, public Node::Arranger {
  public:
    void arrange() override;
    void onDestroyed() override { node().setArranger(nullptr); }
    void settings(Settings& s) override;
    Vec2 naturalSize() const override { return {0, fromContent}; }

  private:
    Vec2 cell_{0, 0}, spacing_{0, 0}, margin_{0, 0};
    int columns_ = 0;  ///< 0: as many as fit
    float lead_ = 0;   ///< alignment of a row: 0 start, 0.5 middle, 1 end
};

}  // namespace engine

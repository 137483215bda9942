#pragma once
#include "engine/base/colour.h"
#include "engine/draw/sprite.h"
#include "engine/tree/component.h"
#include "engine/tree/node.h"

/// One parallax layer ("sheet") of the scenery. It repeats endlessly and scrolls as the hero runs: the further away,
/// the slower.
///
/// All sheets are one lap (2040 units) wide and line up when their nodes share a position. Height zero is where the
/// field ends and the hills begin, so the hills can be scaled from there.
class BackgroundController : public engine::Component {
  public:
    engine::Colour light;  ///< tint: darker at night and while the battle is frozen

    /// "lion/middle": a land and one of its sheets. An empty name changes nothing.
    void Setup(const std::string& materialName, float speed);
    /// Scrolls the layer for a ground movement of `ground` world units.
    void slide(float ground);
    /// Darkens this sheet alone.
    void SetActiveBlackSprite(bool bActive) { isCovered_ = bActive; }
    void SetPostion(engine::Vec2 at) { node().setPosition(at); }
    void SetScale(engine::Vec2 scale) { node().setScale(scale); }
    void ReleaseOffset() { m_offset = 0; }

    const std::string& sheet() const { return sheet_; }  ///< the layer's name within any land, if the scene sets one
    const std::string& picture() const { return picture_; }  ///< what it shows now
    float speed() const { return m_defaultSpeed; }
    float offset() const { return m_offset; }

    void onFrame() override;
    void onDraw(engine::Painter& painter) override;
    void settings(engine::Settings& s) override;

  private:
    enum class Stand { Repeats, Alone, Left, Right, Fills };  ///< repeated, or fixed to the view
    /// Something on the sheet: its middle and size in a lap of 2040 x 1080 units, from the upper left.
    struct Piece {
        const engine::Sprite* sprite;
        engine::Vec2 at;
        float size = 1;
        bool hangs = false;  ///< on a thread
    };
    struct View;
    /// Draws a piece at each of its repetitions in the view.
    template <class Draw> void repeat(const View& view, const Piece& piece, Draw draw) const;

    std::string sheet_, picture_;
    std::vector<Piece> pieces_;
    Stand stand_ = Stand::Repeats;
    float m_defaultSpeed = 0;  ///< 1 is the ground's, 0 does not move
    float m_offset = 0;        ///< in laps, from 0 to 1
    bool isCovered_ = false;
    float wind_ = 0;  ///< drift in world units per second
};

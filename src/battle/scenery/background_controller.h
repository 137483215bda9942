#pragma once
#include "engine/base/colour.h"
#include "engine/draw/sprite.h"
#include "engine/tree/component.h"
#include "engine/tree/node.h"

/// One sheet of the scenery. It goes on without an end and slides by as the hero runs: the further away, the slower.
///
/// Sheets are drawn as wide as a lap and lie right when all stand at the same place. Zero is the height at which the
/// field ends and the hills begin, so that hills can grow from there.
class BackgroundController : public engine::Component {
  public:
    engine::Colour light;  ///< what falls on it: less than white at night and while the battle is frozen

    /// "lion/middle": a land and one of its sheets. An empty name changes nothing.
    void Setup(const std::string& materialName, float speed);
    /// The ground has passed by so many world units.
    void slide(float ground);
    /// Darkens this sheet alone.
    void SetActiveBlackSprite(bool bActive) { isCovered_ = bActive; }
    void SetPostion(engine::Vec2 at) { node().setPosition(at); }
    void SetScale(engine::Vec2 scale) { node().setScale(scale); }
    void ReleaseOffset() { m_offset = 0; }

    const std::string& sheet() const { return sheet_; }  ///< which one of any land it stands for, if the scene says so
    const std::string& picture() const { return picture_; }  ///< what it shows now
    float speed() const { return m_defaultSpeed; }
    float offset() const { return m_offset; }

    void onFrame() override;
    void onDraw(engine::Painter& painter) override;
    void settings(engine::Settings& s) override;

  private:
    enum class Stand { Repeats, Alone, Left, Right, Fills };  ///< along the way, or fixed to the view
    /// Something on the sheet: its middle and size in a lap of 2040 x 1080 units, from the upper left.
    struct Piece {
        const engine::Sprite* sprite;
        engine::Vec2 at;
        float size = 1;
        bool hangs = false;  ///< on a thread
    };
    struct View;
    /// Draws a piece wherever it comes again in the view.
    template <class Draw> void repeat(const View& view, const Piece& piece, Draw draw) const;

    std::string sheet_, picture_;
    std::vector<Piece> pieces_;
    Stand stand_ = Stand::Repeats;
    float m_defaultSpeed = 0;  ///< 1 is the ground's, 0 does not move
    float m_offset = 0;        ///< in laps, from 0 to 1
    bool isCovered_ = false;
    float wind_ = 0;  ///< world units a second that it drifts by itself
};

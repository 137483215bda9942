#pragma once
#include <span>
#include <vector>

#include "engine/base/colour.h"
#include "engine/base/vec.h"
#include "engine/draw/graphics.h"
#include "engine/draw/sprite.h"

namespace engine {

/// A vertex of a mesh made at run time: local position, colour, and texture coordinates from the sprite's upper left (0
/// to 1).
struct MeshCorner {
    Vec2 at;
    Colour colour;
    Vec2 onSprite;
};

/// Batches drawing: a new draw call only when the atlas page or the clip rectangle changes. Callers use their node's
/// local coordinates.
class Painter {
  public:
    Matrix matrix;      ///< from own coordinates to pixels, y up
    float opacity = 1;  ///< of the node and all above it
    bool glow = false;  ///< additive blending

    /// Fills the rectangle; a nine-slice sprite keeps its borders, any other is stretched.
    void sprite(const Sprite& sprite, const Rect& where, const Colour& tint = {});
    /// Draws it at its own size, centred on the origin of the matrix.
    void sprite(const Sprite& sprite, const Matrix& at, const Colour& tint = {});
    /// Only a piece of the sprite, from `from` to `to` as fractions from its lower left.
    void piece(const Sprite& sprite, const Rect& where, Vec2 from, Vec2 to, const Colour& tint = {});
    /// One sprite's picture (page pixels) with a colour at the top and one at the bottom.
    void quad(int page, const Rect& onPage, const Rect& where, const Colour& top, const Colour& bottom);
    void mesh(const Sprite& sprite, std::span<const MeshCorner> corners, std::span<const int> triangles);

    /// Everything until `unclip` shows only inside the rectangle (pixels, y up) and inside the clips around it.
    void clip(const Rect& area);
    void unclip();
    /// The current clip rectangle.
    const Rect& seen() const { return clips_.back(); }

    /// What is drawn until `endGroup` is put together first and made transparent as one picture, so that no part shows
    /// through another. It costs two draw calls. Groups do not nest.
    void beginGroup();
    void endGroup();

    void begin(Vec2 pixels);
    void flush();

  private:
    void use(int page);
    Rect clipFromTop() const;
    void push(Vec2 at, const Colour& colour, float u, float v);
    struct Page {
        float width, height;
    };
    Page pageSize(int page) const;

    std::vector<Corner> corners_;
    std::vector<int> indices_;
    std::vector<Rect> clips_{Rect{0, 0, 1920, 1080}};
    float height_ = 1080;
    int page_ = -2;
    struct Group {
        float opacity;
        Vec2 least{1e9f, 1e9f}, most{-1e9f, -1e9f};  ///< the bounds of its corners
    };
    std::optional<Group> group_;
};

}  // namespace engine

#pragma once
#include "engine/base/colour.h"
#include "engine/draw/sprite.h"
#include "engine/tree/component.h"

namespace engine {

/// A sprite that fills its box, or stands in the world at its own size.
class Image : public Component {
  public:
    enum class Fill { None, Right, Up, Round };

    Colour colour;
    Fill fill = Fill::None;  ///< how `amount` cuts it: from the left, from below, or clockwise from the top
    float amount = 1;
    bool glows = false;  ///< additive blending

    void setSprite(std::string_view name);
    void setSprite(const Sprite* sprite) { sprite_ = sprite; }
    const Sprite* sprite() const { return sprite_; }
    /// Switches to the sprite's grey version, for what is locked. A sprite without one stays as it is.
    void setGrey(bool grey);

    void onDraw(Painter& painter) override;
    void settings(Settings& s) override;
    Vec2 naturalSize() const override;

  private:
    void drawRound(Painter& painter, const Rect& where, const Colour& tint);
    const Sprite* sprite_ = nullptr;
};

}  // namespace engine

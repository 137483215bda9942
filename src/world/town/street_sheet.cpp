#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/scroll.h"

using namespace engine;

/// A parallax layer of the scroll view above it: a sprite that repeats across its box and slides at its own speed.
class StreetSheet : public Component {
  public:
    void settings(Settings& s) override {
        s("sprite", sprite_);
        s("speed", speed_);
    }

    void onDraw(Painter& painter) override {
        const Sprite& sheet = sprite(sprite_);
        const Rect box = node().rect();
        const float slid = std::fmod(node().above<Scroll>()->offset().x * speed_, sheet.width);
        for (float x = box.x - slid; x < box.right(); x += sheet.width)
            painter.sprite(sheet, Rect{x, box.y, sheet.width, box.h});
    }

  private:
    std::string sprite_;
    float speed_ = 1;  ///< 1 is that of the content
};

COMPONENT(StreetSheet);

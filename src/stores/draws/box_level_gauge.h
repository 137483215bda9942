#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
struct BoxItemData;

/// How far a kind of box has come: its name with the level, and the way to the next one.
class BoxLevelGauge : public engine::Component {
  public:
    void Show(const BoxItemData& box, int level, double exp);
    engine::Image& Fill() { return *fill_; }

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> name_, amount_;
    engine::Part<engine::Image> fill_;
};

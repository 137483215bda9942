#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
struct BoxItemData;

/// A draw box's name and level, and its EXP towards the next level.
class BoxLevelGauge : public engine::Component {
  public:
    void Show(const BoxItemData& box, int level, double exp);
    engine::Image& Fill() { return *fill_; }

    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Part<engine::Text> name_, amount_;
    engine::Part<engine::Image> fill_;
    bool twoDigits_ = false;  ///< "05/30": the text keeps its width while it counts up
};

#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

/// The component of <captioned-gauge>: a bar that says what it counts.
class CaptionedGauge : public engine::Component {
  public:
    /// `fill` goes from 0 to 1. Where the text counts a total and the bar only the present level, `start` is the value
    /// at the bar's left end.
    void show(const std::string& value, double fill, const std::string& start = "");
    void setCaption(const std::string& key);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> caption_, value_, start_;
    engine::Part<engine::Image> fill_;
};

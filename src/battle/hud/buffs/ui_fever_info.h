#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

/// The banner of a fever: what it gives, and a bar that runs out with it.
class UIFeverInfo : public engine::Component {
  public:
    void ShowFeverInfo();

    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Node> m_contentTR;
    engine::Part<engine::Text> m_text;
    engine::Part<engine::Image> m_gaugeImage;
};

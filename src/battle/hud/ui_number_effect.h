#pragma once
#include "data/enums.h"
#include "engine/base/colour.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// A floating damage number.
class UINumberEffect : public engine::Component {
  public:
    void ShowEffect(const std::string& text, eDamageType type, engine::Colour colour, engine::Vec2 at);

    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_NumberText;
    engine::Part<engine::Node> m_CriticalImage;
    engine::Vec2 from_;
    float age_ = 0, pop_ = 1;
};

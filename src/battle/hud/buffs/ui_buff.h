#pragma once
#include "engine/tree/node.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine

/// Base of the HUD's buff icons: a picture, a timer ring and a label.
class UIBuff : public engine::Component {
  public:
    void parts(engine::Binder& b) override;

  protected:
    void show(float ring, const std::string& words);
    engine::Part<engine::Image> m_IconImage, m_BackImage;
    engine::Part<engine::Text> m_timeText;
    engine::Part<engine::Button> m_Button;
};

/// Marks a node as a buff's card, or as the game speed's badge. Neither has behaviour of its own.
class UIBuffCard : public engine::Component {};
class UIGameSpeed : public engine::Component {};

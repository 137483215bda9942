#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Motion;
class Text;
}  // namespace engine

enum class Speech { White, Dark, Special };

/// What somebody says, above his head.
class UISpeechbubble : public engine::Component {
  public:
    /// For so many seconds of the battle's time. `at`: where its tail points, on the sheet around it.
    void say(const std::string& text, Speech look, engine::Vec2 at, float seconds);

    void onFrame() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Image> m_BubbleImage, m_ArrowImage;
    engine::Part<engine::Text> text_;
    engine::Part<engine::Motion> pops_;
    float left_ = 0;
};

#pragma once
#include "engine/base/colour.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// A line that stands for a moment, then floats away.
class UISystemAlertMessage : public engine::Component {
  public:
    void ShowAlertMessage(const std::string& _strText, engine::Colour _color, float _fShowTime,
                          std::function<void()> _endFunc);
    /// It goes at once, and whoever waits for its end hears of it.
    void Release();

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_AlertText;
    engine::OneShot<> OnEndFunc;
    engine::Running floating_;
};

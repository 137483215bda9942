#pragma once
#include "engine/base/colour.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// One toast: a line that stays for a moment, then floats away.
class UISystemAlertMessage : public engine::Component {
  public:
    void ShowAlertMessage(const std::string& _strText, engine::Colour _color, float _fShowTime,
                          std::function<void()> _endFunc);
    /// Hides it at once and drops its end callback.
    void Release();

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_AlertText;
    engine::OneShot<> OnEndFunc;
    engine::Running floating_;
};

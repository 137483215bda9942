#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine
class UIChangeStatAnim;

/// A currency counter that follows its value by itself: the number pulses, and the change floats up from it.
class ValueCounter : public engine::Component {
  public:
    /// Shows the amount, without the effects of a change.
    void SetupValue();
    engine::Text& ValueText() const { return *m_valueText; }

    void onEnabled() override;
    void onFrame() override;
    void parts(engine::Binder& b) override;

  protected:
    virtual double amount() const = 0;
    virtual std::string words(double amount) const = 0;

    engine::Part<engine::Image> m_iconImage;
    engine::Part<engine::Text> m_valueText;
    double dCurValue = 0;

  private:
    engine::Part<UIChangeStatAnim> m_UIChangeStatAnim;
    engine::Running pulsing_;
};

#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

/// Tells that a number grew, such as the power of the whole party: the new value, and by how much.
class UIChangeAlertMessage : public engine::Component {
  public:
    /// Unless it is a fresh one, a higher value is counted up on the message that stands there already.
    void ShowChangeValueAlertText(const std::string& iconName, double dMainValue, double dSubValue, float fShowTime,
                                  bool isRefrash);
    void Release();

    void parts(engine::Binder& b) override;

  private:
    void writeGain();
    void countUpTo(double value);
    void stayFor(float seconds);

    engine::Part<engine::Image> m_IconImage;
    engine::Part<engine::Text> m_MainText, m_SubText;
    double m_dMainValue = 0, m_dSubValue = 0;
    engine::Running rising_, counting_, staying_;
};

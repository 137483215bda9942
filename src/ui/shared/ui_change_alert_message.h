#pragma once
#include "engine/tree/node.h"

namespace engine {
class Image;
class Text;
}  // namespace engine

/// The alert for a number that grew, such as the party's power: the new value and the gain.
class UIChangeAlertMessage : public engine::Component {
  public:
    /// Unless a fresh alert is asked for, the one that is already shown counts up to the higher value.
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

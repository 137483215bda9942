#pragma once
#include "data/enums.h"
#include "engine/base/colour.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// A short text that rises from a number and vanishes: what was gained or lost.
class UIChangeStatAnim : public engine::Component {
  public:
    void PlayAnim(const std::string& _strValue);
    void PlayAnim(const std::string& _strValue, engine::Colour colour);
    /// Shows a gain; a gain in attack speed is shown as less time.
    void PlayAnim(ESTATUS_TYPE _statusType, double _dValue);
    void Release();

    void onDisabled() override { Release(); }
    void parts(engine::Binder& b) override;
    void settings(engine::Settings& s) override;

  private:
    engine::Part<engine::Node> m_ContentTR;
    engine::Part<engine::Text> m_valueText;
    float m_MoveSpeed = 60, m_AnimTime = 0.1f;
    engine::Running rising_;
};

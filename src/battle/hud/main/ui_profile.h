#pragma once
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// Who the player is: his nickname and the power of his whole party.
class UIProfile : public engine::Component {
  public:
    void Setup();
    void SetupTotalPower();

    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_nicknameText, m_totalDamageText;
    double m_TotalPower = -2;  ///< as it stands there
};

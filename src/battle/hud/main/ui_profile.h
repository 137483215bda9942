#pragma once
#include "battle/hud/main/menu_entry.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// The HUD's profile: the nickname, the party's total power and the player's ranks.
class UIProfile : public engine::Component {
  public:
    void Setup();
    void SetupTotalPower();
    void SetupGameSpeedText();
    void SetupRank();
    void OnClickUserInfo() { openFromMenu("UIUserInfoPopup"); }
    void OnClickRankButton() { openFromMenu("UIRankingPopup"); }

    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_nicknameText, m_totalDamageText;
    double m_TotalPower = -2;  ///< the value that is shown
};

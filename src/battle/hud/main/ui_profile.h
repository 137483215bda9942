#pragma once
#include "battle/hud/main/menu_entry.h"
#include "engine/tree/node.h"

namespace engine {
class Text;
}

/// Who the player is: the nickname, the power of the whole party, and the places in the rankings.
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
    double m_TotalPower = -2;  ///< as it stands there
};

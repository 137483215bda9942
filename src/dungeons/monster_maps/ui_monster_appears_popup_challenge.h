#pragma once
#include "engine/base/event.h"
#include "engine/tree/node.h"

namespace engine {
class Button;
}
class CaptionedGauge;
class FoePanel;
class UIMonsterAppearsCard;

/// One monster map before the fight: its boss, its three rewards, and how far the player is through all maps.
class UIMonsterAppearsPopup_Challenge : public engine::Component {
  public:
    void ShowPoup(UIMonsterAppearsCard& card);
    void ClosePopup();
    void OnClickCloseButton() { ClosePopup(); }
    void OnClickBattleButton();
    void OnClickInfoButton();
    void OnClickMonsterInfoButton() { OnClickInfoButton(); }
    void Release();
    engine::OneShot<> OnClosePopup;

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    void SetupMonsterInformation();
    void SetupMonsterAppearsInfomation();

    engine::Part<UIMonsterAppearsCard> m_CurMonsterAppearsCard;
    engine::Part<FoePanel> m_MonsterInfoPanel;
    engine::Part<CaptionedGauge> m_MonsterAppearsInfoPanel;
    engine::Part<engine::Node> m_RewardItemCards, rating_;
    engine::Part<engine::Button> m_BattleButton, background_, close_;
};

#pragma once
#include "dungeons/ladders/ladder.h"
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIPopupTopUI;
class UIStatsInfo;

/// The screen of a ladder: its current floor, what that pays and asks for, and the daily sweep.
class UILadderPopup : public UIPopupBase {
  public:
    void OnClickSweepBtn();
    void OnClickDungeonEntrance();

    void Init() override;
    void Setup() override;
    void ShowPopup() override;
    void ClosePopup() override;
    void parts(engine::Binder& b) override;

  protected:
    explicit UILadderPopup(const Ladder& ladder) : ladder_(ladder) {}
    virtual void SetupLeftPanel() {}
    const Ladder& ladder_;

  private:
    void SetupRightPanel();

    engine::Part<UIPopupTopUI> m_TopUI;
    engine::Part<engine::Text> m_LevelText;
    engine::Part<engine::Node> m_ClearedRewardItems, m_SweepRewardItems, noSweepHint_;
    engine::Part<UIStatsInfo> m_MyRecordText, m_SweepCountText, m_RequestPowerText, m_CharacterPowerText;
    engine::Part<engine::Button> m_SweepBtn, m_EntranceBtn;
};

/// Shows the current floor in a column with the two below and the two above it.
class UITowerDungeonPopup : public UILadderPopup {
  public:
    UITowerDungeonPopup() : UILadderPopup(tower) {}
    void parts(engine::Binder& b) override;

  private:
    void SetupLeftPanel() override;
    engine::Part<engine::Node> m_TowerStageCards;
};

/// Its stone pulses by a `Motion` of the scene file.
class UIMagicStoneUnderGroundDungeonPopup : public UILadderPopup {
  public:
    UIMagicStoneUnderGroundDungeonPopup() : UILadderPopup(underground) {}
};

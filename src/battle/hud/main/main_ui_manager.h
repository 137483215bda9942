#pragma once
#include "engine/tree/node.h"
#include "ui/feature_calls.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIDPSChecker;
class UIEventNotice;
class UIProfile;

/// The main HUD: profile, currencies and menu. Buttons name their destination with `MenuEntry`; a feature adds its
/// widget as a component in the scene file.
class MainUIManager : public engine::Component, public BattleExits {
  public:
    engine::Part<engine::Node> m_MainUIPopupTR, m_LeftBottomUITR, m_UIGoldTR;  ///< gold flies to the last one
    engine::Part<UIProfile> m_UIProfile;
    engine::Part<UIEventNotice> m_UIEventNotice;
    engine::Part<UIDPSChecker> m_UIDpsChecker;

    void OnClickTownButton();
    void MoveInGameToTown(bool bMoveTown) override;
    void leaveFight() override;
    bool canLeaveFight() const override;
    void SetupDungeonButtons();
    void SetupGameSpeedText();

    void onCreated() override;
    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    void explainGameSpeed();
    std::vector<engine::Part<engine::Node>> onlyOnTheRoad_;
    engine::Part<engine::Button> m_townButton, m_GameSpeedBtn;
    engine::Part<engine::Text> m_townButtonText, m_GameSpeedText;
    engine::Part<engine::Node> m_UIRaidButton, m_UINightRaidButton;
    engine::Part<engine::Image> m_RaidCutImage;
};

/// How much faster the game runs, in the three steps that the player is told.
int gameSpeedLevel(double percent);

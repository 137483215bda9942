#pragma once
#include "battle/hud/main/menu_entry.h"
#include "data/stores.h"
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
struct CharacterData;
struct UserDetailBuffStoreProductData;

/// The main HUD: profile, currencies and menu. Buttons name their destination with `MenuEntry`; a feature adds its
/// widget as a component in the scene file.
class MainUIManager : public engine::Component, public BattleExits {
  public:
    engine::Part<engine::Node> m_MainUIPopupTR, m_LeftBottomUITR, m_UIGoldTR;  ///< gold flies to the last one
    engine::Part<UIProfile> m_UIProfile;
    engine::Part<UIEventNotice> m_UIEventNotice;
    engine::Part<UIDPSChecker> m_UIDpsChecker;

    // Open the menu's entries from code.
    void ShowBoxPopUp() { openFromMenu("UIItemBoxStorePopup"); }
    void ShowMagicStonePopup() { openFromMenu("UIMagicStonePopup"); }
    void ShowSlotMachinePopup() { openFromMenu("UISlotMachinePopup"); }
    void ShowRouletteePopup() { openFromMenu("UIRouletteePopUp"); }
    void ShowRapidBattlePopup() { openFromMenu("UIRapidBattlePopup"); }
    void ShowMapPopup() { openFromMenu("UWorldStagePopup 1"); }
    void ShowQuestPopup() { openFromMenu("UIQuestPopup"); }
    void ShowBuffStorePopup() { openFromMenu("UIBuffStorePopup"); }
    void ShowFormationPopup() { openFromMenu("UIFormationPopup"); }
    void OnClickSettingButton() { openFromMenu("UISettingPopup"); }
    void OnClickAutoEquipButton() { openFromMenu("UIEquipmentHelperPopup"); }
    void OnClickMailButton() { openFromMenu("UIPostPopup"); }
    void OnClickDailyAttendanceButton() { openFromMenu("UIDailyAttendancePopup"); }
    void OnClickLevelupEventButton() { openFromMenu("UILevelupEventPopup"); }
    void OnClickFirstAttendanceButton() { openFromMenu("UIFirstAttendancePopup"); }
    void OnClickRaidButton() { openFromMenu("UIBossRaidPopup"); }
    void OnClickNightRaidButton() { openFromMenu("UINightRaidPopup"); }
    void OnClickEventStoreButton() { openFromMenu("UIEventStorePopup"); }
    void OnClickStoreButton() { openFromMenu("UIStorePopup"); }
    void OnClickGameSpeed();
    void OnClickTownButton();

    void MoveInGameToTown(bool bMoveTown) override;
    void leaveFight() override;
    bool canLeaveFight() const override;
    void SetupDungeonButtons();
    void SetupGameSpeedText();
    // The signs of the buffs follow their managers by themselves; these update one at once.
    void SetBuffStoreProduct(const BuffStoreProductData& data, const UserDetailBuffStoreProductData& userData);
    void ReleaseBuffStoreProduct(EBUFF_STORE_PRODUCT_TYPE type);
    void SetupFeverGauge(const CharacterData& characterData);

    void onCreated() override;
    void onStarted() override;
    void parts(engine::Binder& b) override;

  private:
    std::vector<engine::Part<engine::Node>> onlyOnTheRoad_;
    engine::Part<engine::Button> m_townButton, m_GameSpeedBtn;
    engine::Part<engine::Text> m_townButtonText, m_GameSpeedText;
    engine::Part<engine::Node> m_UIRaidButton, m_UINightRaidButton;
    engine::Part<engine::Image> m_RaidCutImage;
};

/// The game speed bonus as one of the three levels that are shown to the player.
int gameSpeedLevel(double percent);

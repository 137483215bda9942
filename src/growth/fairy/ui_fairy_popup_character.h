#pragma once
// Fairy panels that no screen holds at present.
#include "ui/stack/ui_popup_base.h"

namespace engine {
class Button;
class Text;
}  // namespace engine
class UIChangeStatAnim;
class UIEquippableItemSlot;
class UIStatsInfo;

/// The fairy at a glance, with a button that buys her levels one by one.
class UIFairyPopup_Character : public engine::Component {
  public:
    void ShowPopup();
    void ClosePopup() { node().hide(); }
    void Setup();
    void OnClickLevelUpButton();

    void parts(engine::Binder& b) override;
    void onCreated() override;
    void onStarted() override { Setup(); }

  private:
    std::vector<engine::Part<UIEquippableItemSlot>> m_EquipmentEquippableItemSlots;
    engine::Part<UIEquippableItemSlot> m_ResearchEquippableItemSlot;
    engine::Part<engine::Text> m_CharacterPowerValueText, m_LevelValueText, m_PotentialPowerValueText,
        m_NextLevelGeneralStatsText, price_;
    engine::Part<UIStatsInfo> m_GeneralStatInfo;
    engine::Part<engine::Node> m_DetailStatsInfo;
    engine::Part<UIChangeStatAnim> m_DetailStatsChangeAnim;
    engine::Part<engine::Button> m_LevelUpButton;
    double m_dChangeDamage = 0;  ///< what the next level adds
};

// Names that scene files may use; they have no behaviour.
class UIFairyPopup_TranscendanceUpgrade : public engine::Component {};
class UIFairyTranscendanceUpgradeSlot : public engine::Component {};
class UIFairyTranscendanceUpgradePopup : public UIPopupBase {};
class UIFairyUpgradePopup : public UIPopupBase {};

#pragma once
#include "data/enums.h"
#include "growth/hub/hub_panel.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class CostView;
class RadarChart;
class UICharacterSpine;
class UIItemCard;

/// One of the fairy's four lines: its level and what it raises.
class UIFairyTranscendanceSlot : public engine::Component {
  public:
    void Setup(EFAIRY_TRANSCENDANCE_TYPE type);
    /// At a given level, without the stat.
    void Setup(EFAIRY_TRANSCENDANCE_TYPE type, int level);

    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Text> m_nameText, m_transcendanceLevelText, m_statusValueText;
    engine::Part<engine::Image> m_iconImage;
    engine::Part<engine::Node> m_ActiveTR;
};

/// The fairy's transcendence tab: her four lines around a radar chart, and the price and chance of the next step.
class UIFairyPopup_Transcendance : public HubPanel {
  public:
    void Setup(const CharacterData& row) override;
    void OnClickEnhanceButton();
    void OnClickAddProbabilityButton();
    /// Sets how many chance items go into the next step.
    void UseAddProbability(int count);
    void RemoveAddProbability() { UseAddProbability(0); }
    void OnClickInfoButton();
    /// Switches the circle's centre between the chart and the fairy; the choice is stored in the preferences.
    void OnClickSwitchButton();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    void SetupCharacterPanel();
    void SetupCharacterSpine();
    void SetupCharacterSkin();
    void SetupCharacterAnim();
    void SetupStatPrograss();
    void showStep();

    std::vector<engine::Part<UIFairyTranscendanceSlot>> m_UIFairyTranscendanceSlots;
    engine::Part<RadarChart> chart_;
    engine::Part<UICharacterSpine> figure_;
    engine::Part<CostView> m_RequiredMaterialCards;
    engine::Part<engine::Node> m_AddProbabilitySelectTR, terms_, complete_;
    engine::Part<engine::Text> m_CurProbabilityValueText, m_AddProbabilityValueText, m_TotalProbabilityValueText;
    engine::Part<UIItemCard> m_AddProbabilityItemCard;
    engine::Part<engine::Button> m_AddProbabilityButton, m_EnhanceButton, m_InformationButton, m_InformationPanel,
        switchButton_;

    const CharacterData* m_fairyData = nullptr;
    int m_AddMaterialItemCount = 0;
    engine::Running growing_;
};

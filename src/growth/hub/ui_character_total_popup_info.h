/*
 * Declares the hub tab that shows one character's stats, items and level-up button. Setup picks
 * the character and must come before the other calls that redraw or act on that character, since
 * they read the stored row without testing it. The tab owns neither that row nor the live unit
 * behind it.
 */
#pragma once
#include "growth/hub/hub_panel.h"

namespace engine {
class Button;
class Image;
class Motion;
class Text;
}  // namespace engine
class Character;
class UICharacterDetailInfoPanel;
class UICharacterLevelUpButton;
class HubStage;
class UICharacterSpineControl;
class UIEquippableItemSlot;
class UIStatsInfo;

/// The character hub's first tab: a character's stats and equipment, and the level-up button.
class UICharacterTotalPopup_Info : public HubPanel {
  public:
    // Stores the address of the row, not a copy, and redraws the whole tab.
    void Setup(const CharacterData& row) override;
    /// After levels were bought.
    void UpgradeCharacterLevel();
    // Also the target of MustClickEquippableItemSlot, so taps and the tutorial behave alike.
    void OnClickEquippableItemSlot(const UIEquippableItemSlot& slot);
    void OnClickFairyResearchButton();
    void OnClickPartySkillInformationPanelButton();

    // --- for the tutorial ---
    void MustCharacterLevel();
    // Counts from 0 in the order of the bound slots; an index out of range does nothing.
    void MustClickEquippableItemSlot(int index);
    /// The first slot that holds something, or none.
    UIEquippableItemSlot* GetEquippedEquippableItemSlot() const;

    void parts(engine::Binder& b) override;
    void onCreated() override;
    void onDisabled() override;

  private:
    // Null when the character has no unit in battle.
    const Character* unit() const;
    void SetupSimpleInfo();
    void SetupStatusInfo();
    void SetupEquippedmentItems();
    void SetupFairyEquippedReserachInfo();
    void SetupPartySkillInfo();
    void SetupButtons();

    // clang-format off
    engine::Part<engine::Image> m_IconImage, m_SimplePanelImage, m_PartySkillIconImage, mainStatIcon_;
    engine::Part<engine::Text> m_NicknameText, m_JobText, m_LevelText, m_SpecificityInfoText, m_FairyResearchNameText,
        m_FairyResearchDescText, m_PartySkillLevelText, m_PartySkillNameText;
    // Both detailsOpen_ and m_RepresentativeCharacterImage are lit faces of buttons, set by
    // SetupButtons.
    engine::Part<engine::Node> m_RepresentativeCharacterImage, m_FairyResearchInfoTR, m_PartySkillInfoTR, m_ChangeEffectSpines,
        detailsOpen_;
    engine::Part<engine::Button> m_DetailInfoButton, m_RepresentationButton;
    engine::Part<UIStatsInfo> m_PartySkillDamageText, m_PartySkillChanceText;
    // Used by position: 0 is power, 1 the main stat, 2 the hero's stamina.
    std::vector<engine::Part<UIStatsInfo>> m_UIStatsInfos;
    std::vector<engine::Part<UIEquippableItemSlot>> m_UIEquippableItemSlots;  ///< the last one is for the fairy's essence
    engine::Part<UICharacterSpineControl> m_UICharacterSpineControl;
    engine::Part<HubStage> stage_;
    engine::Part<UICharacterLevelUpButton> m_UICharacterLevelUpButton;
    engine::Part<UICharacterDetailInfoPanel> m_UICharacterDetailInfoPanel;
    // clang-format on
    const CharacterData* m_CharacterData = nullptr;
};

#pragma once
#include "data/skills.h"
#include "growth/hub/hub_panel.h"
#include "growth/toggle_row.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UIEquippedPlayerActiveSkillCard;
class UISkillEquipCard;
class UISkillInfoPanel;
class UISkillSlot;

/// The hero's skill tab. On its first page she learns skills step by step and levels them; on the second she chooses
/// the ones she takes into boss fights.
class UICharacterTotalPopup_PlayerSkill : public HubPanel {
  public:
    void Setup(const CharacterData&) override { refresh(); }
    void OnClickMenuToggle(bool on, int page);

    // --- the board ---
    void OnClickSlotToggle(bool on, int slot);
    void OnClickEquipButton();
    void OnClickLevelUpButton();
    void OnClickResetButton(int group);
    void OnSkillReset(EPLAYER_SKILL_AFFILIATION_TYPE group);

    // --- the slots for boss fights ---
    void OnClickActiveSlot(bool on, int slot);
    void OnClickSkillEquipCard(const UISkillEquipCard& card);
    void OnClickActiveSkillEquipButton();

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    struct Group {
        EPLAYER_SKILL_AFFILIATION_TYPE type;
        engine::Part<engine::Text> name, points;
        engine::Part<engine::Image> icon;
        engine::Part<engine::Button> reset;
    };
    void refresh() { OnClickMenuToggle(true, m_curMenuToggleIdx); }
    void showBoard();
    void showSkill();
    void showCandidates();
    const UISkillSlot& selectedSlot() const { return *m_uiSkillSlots[size_t(m_curSkillSlotIdx)]; }

    ToggleRow m_MenuToggles, m_skillSlots;
    engine::Part<engine::Node> board_, boardDetails_, activeSlots_, activeDetails_;

    Group groups_[3];
    std::vector<UISkillSlot*> m_uiSkillSlots;
    engine::Part<UISkillInfoPanel> m_UISkillInfoPanel;
    engine::Part<engine::Text> notice_, learnPrice_;
    engine::Part<engine::Button> m_EquipButton, m_LevelUpButton;

    std::vector<engine::Part<UIEquippedPlayerActiveSkillCard>> slotCards_;
    engine::Part<engine::Node> candidates_, noCandidates_;
    engine::Part<engine::Button> m_ActiveSkillEquipButton;

    int m_curMenuToggleIdx = 0, m_curSkillSlotIdx = 0, m_curActiveSlotIdx = 0;
    const PlayerSkillData* candidate_ = nullptr;  ///< the selected one
};

#pragma once
#include "data/skills.h"
#include "growth/hub/hub_panel.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class UISkillSlot;

/// The hero's skill board in the character hub: he learns skills step by step, strengthens them, and chooses which ones
/// he takes into fights.
class UICharacterTotalPopup_PlayerSkill : public HubPanel {
  public:
    void Setup(const CharacterData& row) override;
    void OnClickSlot(int place);
    void OnClickActiveSlot(int slot);
    void OnClickEquipButton();
    void OnClickLevelUpButton();
    void OnClickResetButton(EPLAYER_SKILL_AFFILIATION_TYPE group);
    void OnSkillReset(EPLAYER_SKILL_AFFILIATION_TYPE group);

    void onCreated() override;
    void parts(engine::Binder& b) override;

  private:
    struct Group {
        EPLAYER_SKILL_AFFILIATION_TYPE type;
        engine::Part<engine::Text> name, points;
        engine::Part<engine::Button> reset;
    };
    const PlayerSkillData* at(int place) const;
    std::string nameOfGroup(EPLAYER_SKILL_AFFILIATION_TYPE group) const;
    void show();
    void showBoard();
    void showSkill(const PlayerSkillData& skill);

    std::vector<UISkillSlot*> m_uiSkillSlots, activeSlots_;
    Group groups_[3];
    engine::Part<engine::Node> board_, active_;
    engine::Part<engine::Image> m_IconImage, m_PointGauge;
    engine::Part<engine::Text> m_NameText, m_TypeText, m_LevelText, status_, nextTitle_, nextStatus_, m_PointText,
        notice_;
    engine::Part<engine::Button> m_EquipButton, m_LevelUpButton;
    int m_curSkillSlotIdx = 0;
};

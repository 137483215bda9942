/*
 * Declares the fairy's skill board: a slot component and the tab that holds the slots. A slot
 * points to its skill row without owning it and keeps three flags on levelling and stage. The tab
 * keeps the rows of one group at a time together with a slot number, and opening it takes the same
 * path as switching on the first group's toggle.
 */
#pragma once
#include "growth/hub/hub_panel.h"
#include "growth/toggle_row.h"

namespace engine {
class Button;
class Image;
class Text;
}  // namespace engine
class CaptionedGauge;
class UISkillInfoPanel;
struct FairySkillData;
struct UserDetailSkillData;

/// One of the fairy's skills on her board.
class UIFairySkillSlot : public engine::Component {
  public:
    void Setup(const FairySkillData& skill);
    const FairySkillData* GetSkillData() const { return m_skillData; }
    const ::UserDetailSkillData* UserDetailSkillData() const;
    // The toggle sits on the slot's own node and is looked up at each call, not bound as a part.
    engine::Toggle& Toggle() const { return node().need<engine::Toggle>(); }
    bool CanLevelUp() const { return m_bCanLevelUp; }
    bool CanLevelDown() const { return m_bCanLevelDown; }
    bool StageLock() const { return m_bStageLock; }
    // The lock has no flag of its own: hiding or showing the lock node changes this answer.
    bool IsLock() const { return m_lockTR->isShown(); }

    void parts(engine::Binder& b) override;

  private:
    const FairySkillData* m_skillData = nullptr;
    bool m_bCanLevelUp = false, m_bCanLevelDown = false, m_bStageLock = false;
    engine::Part<engine::Image> m_iconImage, gauge_;
    engine::Part<engine::Text> m_levelText, name_, lockText_;
    engine::Part<engine::Node> m_UpTR, m_lockTR;
};

/// The fairy's skill tab: five groups of skills, between which her points move freely.
class UIFairyPopup_Skill : public HubPanel {
  public:
    // The character row is ignored, and each setup asks for group 0, whichever group was open
    // before.
    void Setup(const CharacterData&) override { OnClickMenuToggle(true, 0); }
    void OnClickMenuToggle(bool on, int group);
    void OnClickSkillSlot(bool on, int slot);
    void OnClickUpButton();
    void OnClickDownButton();
    void OnClickInfoButton();
    void EquipSkillBuff();
    void UnEquipSkillBuff();

    void parts(engine::Binder& b) override;
    void onCreated() override;

  private:
    const FairySkillData* selected() const;
    void showBoard();
    void showSkill();

    ToggleRow m_MenuToggles, slotToggles_;
    engine::Part<engine::Node> m_UIFairySkillSlots;
    engine::Part<CaptionedGauge> m_PersonalPerfection;
    engine::Part<UISkillInfoPanel> m_UISkillInfoPanel;
    engine::Part<engine::Text> m_SkillConditionText;
    engine::Part<engine::Button> m_upButton, m_downButton;
    engine::Part<engine::Node> m_upButtonLockTR, m_downButtonLockTR;

    std::vector<const FairySkillData*> m_FairySkillDatas;  ///< of the current group
    int slot_ = 0;
};

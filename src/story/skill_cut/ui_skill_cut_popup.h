#pragma once
#include "story/skill_cut/ui_skill_cut.h"
#include "ui/stack/ui_popup_base.h"

/// Shows who uses a great skill: a banner at the side, or the whole screen while the fight stands still.
class UISkillCutPopup : public UIPopupBase {
  public:
    /// The oldest banner makes room.
    void ShowSideSkillCut(const CharacterData* who, const std::string& skill);
    void ShowFullSkillCut(const CharacterData* who, const std::string& skill);

    void parts(engine::Binder& b) override;

  private:
    std::vector<engine::Part<UISideSkillCut>> m_UISideSkillCuts;
    engine::Part<UIFullSkillCut> m_UIFullSkillCut;
    size_t next_ = 0;
};

#pragma once
#include "story/skill_cut/ui_skill_cut.h"
#include "ui/stack/ui_popup_base.h"

/// Shows the skill cut-ins: a banner at the side, or the full screen while the battle is paused.
class UISkillCutPopup : public UIPopupBase {
  public:
    /// Reuses the oldest banner when all are shown.
    void ShowSideSkillCut(const CharacterData* who, const std::string& skill);
    void ShowFullSkillCut(const CharacterData* who, const std::string& skill);

    void parts(engine::Binder& b) override;

  private:
    std::vector<engine::Part<UISideSkillCut>> m_UISideSkillCuts;
    engine::Part<UIFullSkillCut> m_UIFullSkillCut;
    size_t next_ = 0;
};

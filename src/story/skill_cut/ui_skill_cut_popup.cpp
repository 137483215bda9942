/*
 * Picks a cut-in panel for a skill and starts it, ignoring calls without a character.
 */
#include "story/skill_cut/ui_skill_cut_popup.h"

#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"

COMPONENT(UISkillCutPopup);

void UISkillCutPopup::parts(engine::Binder& b) {
    b.each("SideSkillCutPanel", m_UISideSkillCuts);
    b("FullSkillCutPanel/UIFullSkillCut", m_UIFullSkillCut);
}

void UISkillCutPopup::ShowSideSkillCut(const CharacterData* who, const std::string& skill) {
    if (!who) return;
    node().show();
    // The counter wraps around: three banners are used as 0, 1, 2, 0. At least one banner has to
    // be bound.
    UISideSkillCut& oldest = *m_UISideSkillCuts[next_++ % m_UISideSkillCuts.size()];
    oldest.ShowSkillCut(*who, skill);
    oldest.node().toBack();
}

void UISkillCutPopup::ShowFullSkillCut(const CharacterData* who, const std::string& skill) {
    if (!who) return;
    node().show();
    // Completion sets the battle's scale back to 1.
    m_UIFullSkillCut->ShowSkillCut(*who, skill, [] { game().InGameManager()->SetInGameScale(1); });
}

/*
 * Runs one skill slot of the boss HUD. Setup() takes the skill and works out its uses, onFrame()
 * counts down the cool-down, and both a touch and the auto mode end in OnClickButton(), which
 * spends a use. canBeCalled() is the gate for both and also decides whether the box is dimmed.
 * Enabling the node runs Setup() again, which clears the cool-down and refills the uses.
 */
#include "battle/hud/boss/ui_in_game_boss_battle_active_skill.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/navigation.h"

using namespace engine;

COMPONENT(UIInGameBossBattleActiveSkill);

// This helper and the next dereference the running battle's managers, so they need a battle to
// exist.
static SkillManager& skills() { return *game().InGameManager()->SkillManager; }
static Vesperin& hero() { return *game().InGameManager()->CharacterManager->hero(); }

void UIInGameBossBattleActiveSkill::parts(Binder& b) {
    b("Icon", m_iconTR);
    b("AddText", m_AddTR);
    b("SkillBox", m_SkillBoxTR);
    b("CountText", m_countText);
    b("", m_button);
    b("Icon/Back", m_backIconImage);
    b("Icon/Front", m_frontIconImage);
    b.each("UsageCount", m_usageImages);
}

void UIInGameBossBattleActiveSkill::onCreated() {
    m_button->clicked.add(this, [this] { OnClickButton(); });
}

// The node's place among its siblings is the slot number, so reordering the buttons changes which
// skill each one shows.
void UIInGameBossBattleActiveSkill::onEnabled() { Setup(skills().inSlot(node().siblingIndex())); }

void UIInGameBossBattleActiveSkill::Setup(const PlayerSkillData* skill) {
    m_skillData = skill;
    m_fCoolTime = 0;
    m_iconTR->show(skill);
    m_AddTR->show(!skill);
    m_skillUsageCount = 0;
    // With a limit of 3 uses, owning 5 gives 3 and owning 2 gives 2. A null skill leaves the count
    // at zero and shows the add mark instead of the icon.
    if (skill) {
        m_backIconImage->setSprite(iconOf(skill->icon_name));
        // One that is not learned is shown, but has no uses.
        if (const auto* owned = skills().mine(skill->id); owned && owned->level > 0)
            m_skillUsageCount = std::min(skill->max_number_of_uses_for_boss_battle, owned->count);
    }
    SetupFillAmount();
    SetupUsageCount();
}

void UIInGameBossBattleActiveSkill::Setup(int skillID) {
    Setup(game().DataManager()->serializablePlayerSkillData.find(skillID));
}

void UIInGameBossBattleActiveSkill::SetupFillAmount() {
    const bool over = m_skillUsageCount <= 0;
    // With 3 seconds left of 12 the cover is 0.25. A used-up or empty slot gets a full cover, and
    // a full cover is also what hides the box on the next line.
    m_frontIconImage->amount = over || !m_skillData ? 1 : m_fCoolTime / m_skillData->cool_time_sec;
    m_SkillBoxTR->show(m_frontIconImage->amount < 1);
    m_SkillBoxTR->opacity = canBeCalled() ? 1 : 0.3f;
}

void UIInGameBossBattleActiveSkill::SetupUsageCount() {
    const auto* owned = m_skillData ? skills().mine(m_skillData->id) : nullptr;
    m_countText->setText(owned ? "x" + std::to_string(owned->count) : "");
    // The text above shows the stock owned, the marks show this fight's limit. With a limit of 3
    // and 2 uses left, two marks are gold, the third is dark and further ones are hidden.
    for (size_t i = 0; i < m_usageImages.size(); i++) {
        m_usageImages[i]->node().show(m_skillData && int(i) < m_skillData->max_number_of_uses_for_boss_battle);
        m_usageImages[i]->colour = int(i) < m_skillUsageCount ? Colour::hex("FFD368") : Colour::hex("131C42");
    }
}

void UIInGameBossBattleActiveSkill::onFrame() {
    if (!m_skillData) return;
    m_fCoolTime = std::max(0.f, m_fCoolTime - frameTime().step());
    // Comes after the countdown, so a skill can fire in the frame its cool-down ends, and before
    // SetupFillAmount(), so the cover shows the new cool-down. The auto mode waits for a live
    // target even with skills that are not attacks.
    if (game().m_bIsAutoSkill && hero().hasLiveTarget()) OnClickButton();
    SetupFillAmount();
}

bool UIInGameBossBattleActiveSkill::canBeCalled() const {
    if (!m_skillData || m_skillUsageCount <= 0 || m_fCoolTime > 0 || hero().m_bBlockSkillAttack || hero().isDead())
        return false;
    if (game().m_GameType == EGAME_TYPE::GT_LOADING || hero().state == eState::Emotion) return false;  // it is over
    // Nobody strikes at nothing.
    return m_skillData->player_skill_use_type != EPLAYER_SKILL_USE_TYPE::PSUT_ATTACK || hero().hasLiveTarget();
}

void UIInGameBossBattleActiveSkill::OnClickButton() {
    // The skill manager can still refuse after our own checks. Then no use is spent and no
    // cool-down starts.
    if (!canBeCalled() || !skills().UserPlayerActiveSkill(*m_skillData)) return;
    m_skillUsageCount--;
    m_fCoolTime = m_skillData->cool_time_sec;
    hero().UsePlayerSkill(m_skillData->id);
    SetupUsageCount();
}

/*
 * Decides which status effects a blow brings and who receives them. canGive builds the list of
 * effects a unit can cause, and rollProcs and rollAilments roll each of them for the hero's blows
 * and for those she takes. Effects that pass go to the StatusEffects of the unit, which carries
 * them from there. Apart from the rolls, the struck event lets a curse hurt its carrier, and a
 * change of battle mode ends all effects. While reflecting_ is set, a curse's damage brings
 * neither rolls nor another reflection.
 */
#include "battle/skills/status_effect_manager.h"

#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "save/user_manager.h"

using enum ESTATUS_EFFECT_TYPE;

COMPONENT(StatusEffectManager);

void StatusEffectManager::onCreated() {
    auto& battle = *game().InGameManager();
    battle.struck.add(this, [this](Character& whom, const Blow&, Character& by) { reflectCurse(whom, by); });
    battle.modeChanged.add(this, [] {
        // The road is free of all that.
        for (StatusEffects* carried : game().InGameManager()->node().all<StatusEffects>()) carried->endAll();
    });
}

// Returns copies, so owner and duration can be set per unit without touching the skill manager's
// list. An enemy without a stage row gives nothing.
std::vector<StatusEffect> StatusEffectManager::canGive(Character& unit) const {
    std::vector<StatusEffect> found;
    auto& all = *game().NumericalControlManager();
    const DataManager& data = *game().DataManager();
    const float longer = float(all.m_PlayerStatusEffectIncreaseTime.GetCaculateMuliplyPercent()),
                shorter = float(all.m_StageMonsterStatusEffectReduceTime.GetCaculateMuliplyPercent());
    if (auto* enemy = dynamic_cast<Enemy*>(&unit); enemy && enemy->stageRow()) {
        for (auto* row : data.GetMonsterStatusEffectData(enemy->stageRow()->boss_status_ailment)) {
            found.push_back(StatusEffect::of(*row, &unit));
            found.back().SetDurationMultiply(-shorter);
        }
    } else if (dynamic_cast<Vesperin*>(&unit)) {
        const SkillManager& skills = *game().InGameManager()->SkillManager;
        found = skills.m_CanStatusEffectList;
        for (ESTATUS_EFFECT_TYPE type : skills.m_CanIsNotPlayerSKillStatusEffectList) {
            const auto* row = data.GetStatusEffectData(ESTATUS_EFFECT_CAST_TYPE::SECT_PLAYER, type);
            // A type that her skills already give is not added again, so it is rolled once per
            // blow.
            if (row && !std::ranges::count(found, type, &StatusEffect::type)) found.push_back(StatusEffect::of(*row));
        }
        // Runs after both sources are joined, because the effects made from a row just above have
        // no owner yet.
        for (StatusEffect& effect : found) {
            effect.m_Owner = &unit;
            effect.SetDurationMultiply(longer);
        }
    }
    return found;
}

/// The cursed are hurt whenever they strike whoever cursed them.
void StatusEffectManager::reflectCurse(Character& whom, Character& by) {
    const StatusEffects* carried = StatusEffects::on(by);
    const StatusEffect* curse = carried ? carried->find(SET_CURSE) : nullptr;
    // The striker must carry a curse from the very unit it struck, and that unit must have
    // survived the blow. A striker with 2000 hit points and a row amount of 5 then takes 100.
    if (reflecting_ || !curse || curse->m_Owner.get() != &whom || whom.m_curHP <= 0) return;
    reflecting_ = true;
    by.TakeDamage(by.status.healthPoint * curse->m_StatusEffectData->default_duration_per_effect_value * 0.01,
                  eDamageType::eMagic, &whom);
    reflecting_ = false;
}

void StatusEffectManager::rollProcs(Character& whom, Character& by) {
    if (reflecting_ || battleMode().isField || whom.m_bAntiStatusEffect) return;
    for (const StatusEffect& effect : canGive(by)) {
        // Such effects go to the attacker herself. They too are skipped when the struck unit is
        // immune, as the check above ends the whole roll.
        const bool own =
            effect.m_StatusEffectData->status_effect_target_type == ESTATUS_EFFECT_TARGET_TYPE::SETT_PLAYER;
        if (rolls(effect.m_fActivationProbability)) (own ? by : whom).ReceiveStatusEffect(effect);
    }
}

void StatusEffectManager::rollAilments(Character& hero, Character& by) {
    if (reflecting_ || battleMode().isField || hero.m_bAntiStatusEffect) return;
    StatusEffects& carried = StatusEffects::of(hero);
    // Comes after the check above, so a blow in the field or on an immune hero does not wake her.
    hero.ReleaseStatusEffect(SET_SLEEP);
    const auto threats = canGive(by);
    if (threats.empty()) return;
    const auto answers = canGive(hero);
    for (const StatusEffect& threat : threats) {
        if (!rolls(threat.m_fActivationProbability)) continue;
        // Read before the answers are rolled: a reflection won against this threat works only from
        // the next one on.
        const bool reflects = carried.find(SET_REFLECT);
        for (const StatusEffect& answer : answers)
            if (answer.type() == SET_OVERCOME || answer.type() == SET_REFLECT)
                if (rolls(answer.m_fActivationProbability)) carried.receive(answer);
        if (!reflects || !rolls(50)) {
            carried.receive(threat);
            continue;
        }
        // The copy belongs to the hero, so its damage counts as hers and it ends when she dies.
        StatusEffect back = threat;
        back.m_Owner = &hero;
        by.ReceiveStatusEffect(back);
    }
}

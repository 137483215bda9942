/*
 * Sets the pace of the battle clock and runs its timers down. Each frame refreshes the scale,
 * shortens the retreat, fever and buff times and recharges skills; then, if the limit is being
 * checked and the hero lives, the fight's own time falls, and at 0 runOut decides the fight.
 */
#include "battle/in_game_time_manager.h"

#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(InGameTimeManager);

Clock& battleTime() {
    static Clock clock(&frameTime());
    return clock;
}

void InGameTimeManager::SetTimeScale(float timeScale) {
    m_fTimeScale = timeScale;
    battleTime().scale = GetTimeScale();
}

float InGameTimeManager::GetTimeScale() const {
    // A speed bonus of 20 turns a scale of 1 into 1.2, while 0 stays 0 and keeps the battle
    // frozen.
    return m_fTimeScale * float(100 + game().NumericalControlManager()->m_IncreaseGameSpeed.m_fMultiplyNumerical) / 100;
}

/// A charge comes back at a time: after a long absence it is one.
static void rechargeSkills() {
    const TimeManager& time = *game().TimeManager();
    const int64_t now = time.GetTimeStamp();
    for (auto& owned : game().UserManager()->m_UserSkillData.playerSkillData) {
        // A stamp of 0 means that no recharge is running.
        if (owned.rechargeTimeStamp < 1 || owned.rechargeTimeStamp >= now) continue;
        const auto* skill = game().DataManager()->serializablePlayerSkillData.find(owned.id);
        if (!skill) continue;
        if (owned.count < skill->max_count) owned.count++;  // bought charges may lie above the cap
        const bool full = owned.count >= skill->max_count;
        owned.rechargeTimeStamp = full ? 0 : time.GetTimeStampAddSec(skill->count_recharge_time_sec);
    }
}

void InGameTimeManager::onFrame() {
    battleTime().scale = GetTimeScale();
    const float step = battleTime().step();
    auto runDown = [](float& left, float step) { left = std::max(0.f, left - step); };
    runDown(m_RetreatTime, step);
    runDown(FeverActiveTime, step);
    // Uses frame time, so this buff also runs out while the battle is frozen.
    runDown(game().UserManager()->m_UserTimeData.characterStatusBuffActiveTime, frameTime().step());
    rechargeSkills();

    Character* hero = game().InGameManager()->CharacterManager->hero();
    if (battleMode().isField) m_BossChallengeTime = 0;
    if (!m_bCheckBossChallengeTime || m_BossChallengeTime <= 0 || !hero || hero->isDead()) return;
    runDown(m_BossChallengeTime, step);
    // runDown stops at exactly 0, so this comparison is reliable.
    if (m_BossChallengeTime == 0) runOut();
}

void InGameTimeManager::runOut() {
    m_bCheckBossChallengeTime = false;
    auto& sides = *game().InGameManager()->CharacterManager;
    // Where time does not win the fight, running out of it kills the hero. Otherwise both sides
    // lose their targets before the monsters die.
    if (!battleMode().isWonByTime) return sides.hero()->ChangeState(eState::Die);
    sides.SetupTargetCharacterToEnemies(nullptr);
    sides.SetupTargetMonsterToPlayers(nullptr, true);
    sides.ChangeAllMonstersState(eState::Die);
    sides.ChangeAllCharacterState(eState::Emotion, false);
    game().InGameManager()->InGameObjectManager->Release();
}

/*
 * Runs a companion's fight around the leader's target: it idles or moves while its attack interval
 * fills, strikes, and reports the start and end of the attack to the character manager. The target
 * is copied afresh before each decision, so a companion follows when the leader switches.
 */
#include "battle/units/companion.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "dungeons/arena/arena_manager.h"
#include "engine/tree/node.h"

static InGameCharacterManager& side() { return *game().InGameManager()->CharacterManager; }

/// The hero whose target the companions share; the arena has one of its own.
static Character& leader() {
    const ArenaManager* arena = game().m_GameType == EGAME_TYPE::GT_ARENA ? game().ArenaManager() : nullptr;
    return arena ? *arena->m_ArenaCharacterManager->m_Player : *side().hero();
}

void Companion::shareTarget() { Target = leader().Target; }

void Companion::Setup() {
    SetupStatus(true);
    SetupCharacterSpine();
    ChangeState(eState::Idle);
}

// A state other than Move or Idle is handled as an attack.
void Companion::begin(eState next) {
    if (!characterData) return;
    if (next == eState::Move) return loop(characterData->animation_name_move);
    if (next == eState::Idle) return loop(characterData->animation_name_idle);
    shareTarget();
    // The target may have died since the attack was decided.
    if (!hasLiveTarget()) return ChangeState(eState::Idle);
    waited_ = 0;
    side().StartAttack(this);
    strike(*Target);
}

void Companion::during(eState now) {
    if (!characterData || !watches(now)) return;
    shareTarget();
    waited_ += time.step();
    // The interval is in seconds of unit time, so a larger `attackSpeed` means slower attacks.
    // While blocked, the wait keeps growing and the attack starts as soon as the block ends.
    if (waited_ >= status.attackSpeed && hasLiveTarget() && !m_bBlockNormalAttack) ChangeState(eState::Attack);
}

void Companion::left(eState old) {
    if (old == eState::Attack) side().CompleteAttack(this);
}

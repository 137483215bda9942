/*
 * Sets up the player's side of an arena when the scene starts. ArenaManager takes the player's
 * registry, readies the hero, fairy and companions on it, then applies the saved formation to
 * those units on that same registry. The parts methods bind the members by node path, and the
 * setup follows those members without checking them.
 */
#include "dungeons/arena/arena_manager.h"

#include "battle/formation_manager.h"
#include "battle/units/fairy.h"
#include "battle/units/party.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/numerical.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/button.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(ArenaManager);
COMPONENT(ArenaCharacterManager);
COMPONENT(ArenaFormationManager);
COMPONENT(ArenaTimeManager);
COMPONENT(ArenaNumericalControlManager);
COMPONENT(UIArenaManager);
MANAGER(ArenaManager, "ArenaManager");

void ArenaManager::parts(Binder& b) {
    b("ArenaCharacterManager", m_ArenaCharacterManager);
    b("ArenaFormationManager", m_ArenaFormationManager);
    b("ArenaTimeManager", m_ArenaTimeManager);
    b("ArenaNumericalControlManager", m_ArenaNumericalControlManager);
}

void ArenaCharacterManager::parts(Binder& b) {
    b("Player/Vesperin", m_Player);
    b("Player/Fairy", m_Fairy);
    // The Player node is read twice: SetupPlayerCharacter goes through the Party list, while
    // SetFormation gets the Character list.
    b.each("Player", m_Partys);
    b.each("Player", m_MyCharacters);
    b.each("Enemy", m_EnemyCharacters);
}

void ArenaNumericalControlManager::Init() {
    m_PlayerNumericalControlManager->Init();
    m_EnemyNumericalControlManager->Init();
}

void ArenaNumericalControlManager::parts(Binder& b) {
    b("PlayerNumericalControlManager", m_PlayerNumericalControlManager);
    b("EnemyNumericalControlManager", m_EnemyNumericalControlManager);
}

void UIArenaManager::parts(Binder& b) { b("TouchPanel", m_TouchPanel); }

void ArenaManager::Setup() {
    // The units and the formation must share one registry, so it is picked once here and passed to
    // both steps.
    NumericalControlManager& registry = *m_ArenaNumericalControlManager->m_PlayerNumericalControlManager;
    m_ArenaCharacterManager->SetupPlayerCharacter(registry);
    m_ArenaFormationManager->SetFormation(m_ArenaCharacterManager->m_MyCharacters,
                                          game().UserManager()->m_UserFormationData, registry);
}

// Companion ids follow the position in m_Partys: the third entry gets firstCompanionId + 2, so a
// change of order changes who each unit is. The qualified Character::Setup calls the base version
// even where a subclass has its own.
void ArenaCharacterManager::SetupPlayerCharacter(NumericalControlManager& registry) {
    m_Player->Character::Setup(heroId, registry);
    m_Fairy->Character::Setup(fairyId, registry);
    for (size_t i = 0; i < m_Partys.size(); i++) m_Partys[i]->Character::Setup(firstCompanionId + int(i), registry);
}

void ArenaFormationManager::SetFormation(const std::vector<Part<Character>>& characters, UserFormationData& formations,
                                         NumericalControlManager& registry) {
    if (characters.empty()) return;
    takeFormation(characters, formations, registry);
    // Runs once the formation is taken, for each unit in the list.
    for (const Part<Character>& one : characters) one->SetupStatus(true);
}

/*
 * Gives the battle scene access to its hero and pets and to character rows. PlayerManager sets up,
 * releases and reports the death of the bound hero.
 */
#include "battle/units/player_manager.h"

#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"

COMPONENT(PlayerManager);
COMPONENT(PetManager);
COMPONENT(CharacterManager);

void PlayerManager::parts(engine::Binder& b) { b("Vesperin", Player); }

void PlayerManager::Setup() { Player->Character::Setup(heroId); }
void PlayerManager::Release() { Player->Release(); }

void PlayerManager::DiePlayer() {
    // Runs before the flag is set, so a listener called here still reads m_bDiePlayer as false.
    OnDiePlayer();
    m_bDiePlayer = true;
}

void PetManager::parts(engine::Binder& b) { b.each("", Pets); }

const CharacterData* CharacterManager::GetCharacterData(int id) const {
    return game().DataManager()->GetCharacterData(id);
}

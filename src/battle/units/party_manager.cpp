/*
 * Keeps the companions' units in step with the saved party and the main quest. Setup locks and
 * hides the units, then unlocks those in the save; afterwards a starting quest adds more through
 * AddPartyMember. The save, the lock flag and the node's visibility are changed together, and the
 * town's figures are set up again after a change. Parties is indexed by party_type, so its order
 * must match that enum.
 */
#include "battle/units/party_manager.h"

#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/party.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "world/town_manager.h"

using namespace engine;

COMPONENT(PartyManager);

const PartyData* PartyManager::rowOf(int id) const {
    // Null for an id whose row is not a companion's, so callers test the result.
    return dynamic_cast<const PartyData*>(game().DataManager()->GetCharacterData(id));
}

void PartyManager::Setup() {
    Parties.clear();
    for (Party* member : node().all<Party>()) {
        member->m_bIsLock = true;
        member->node().hide();
        Parties.push_back(member);
    }
    for (size_t i = 0; i < Parties.size(); i++) {
        const PartyData* row = rowOf(firstCompanionId + int(i));
        if (!row) continue;
        auto& saved = game().UserManager()->m_UserPartyData;
        // A companion whose quest is already cleared but who is missing from the save is added
        // here, before the check that unlocks.
        if (!saved.GetUserDetailPartyData(row->id) &&
            game().QuestManager()->CheckClearedMainQuest(row->unlock_main_quest_keyword))
            saved.AddPartyMember(row);
        if (saved.GetUserDetailPartyData(row->id)) UnLockParty(*row);
    }
    // Removed first so that a second Setup does not leave two handlers.
    game().QuestManager()->OnStartMainQuest.remove(this);
    game().QuestManager()->OnStartMainQuest.add(
        this, [this](const MainQuestData& quest) { OnStartContentEncyclopedia(quest); });
}

/// A companion joins when the quest that introduces them starts.
void PartyManager::OnStartContentEncyclopedia(const MainQuestData& quest) {
    for (const PartyData* row : game().DataManager()->GetPartyDataToMainQuest(quest.keyword)) AddPartyMember(row->id);
}

void PartyManager::SetupStatus() {
    for (auto& member : Parties) member->SetupStatus(true);
}

void PartyManager::UnLockParty(const PartyData& row) {
    if (size_t(row.party_type) >= Parties.size()) return;
    Party& member = *Parties[size_t(row.party_type)];
    member.m_bIsLock = false;
    member.node().show();
    member.Character::Setup(row.id);
}

void PartyManager::LockParty(const PartyData& row) {
    // A party_type beyond the units found is ignored; a negative one becomes huge as size_t and is
    // ignored too.
    if (size_t(row.party_type) >= Parties.size()) return;
    Parties[size_t(row.party_type)]->m_bIsLock = true;
    Parties[size_t(row.party_type)]->node().hide();
}

Party* PartyManager::GetParty(int id) const {
    for (auto& member : Parties)
        if (member->ID == id) return member->m_bIsLock ? nullptr : member.get();
    return nullptr;
}

void PartyManager::AddPartyMember(int id) {
    const PartyData* row = rowOf(id);
    // GetParty finds unlocked members, so adding someone twice changes nothing.
    if (!row || GetParty(id)) return;
    game().UserManager()->m_UserPartyData.AddPartyMember(row);
    UnLockParty(*row);
    game().TownManager()->SetupTownCharactersSpine();
}

void PartyManager::RemovePartyMember(int id) {
    const PartyData* row = rowOf(id);
    if (!row) return;
    // Looked up before LockParty, after which GetParty would return null.
    Party* member = GetParty(id);
    game().UserManager()->m_UserPartyData.RemovePartyMember(row);
    if (member) game().InGameManager()->CharacterManager->CompleteAttack(member);
    LockParty(*row);
    game().TownManager()->SetupTownCharactersSpine();
}

#pragma once
#include "engine/tree/component.h"

class Party;
struct MainQuestData;
struct PartyData;

/// The four who may fight beside the hero: shows those who have joined her.
class PartyManager : public engine::Component {
  public:
    std::vector<engine::Part<Party>> Parties;  ///< in the order of ePartyType

    void Setup();
    void SetupStatus();
    void UnLockParty(const PartyData& row);
    void LockParty(const PartyData& row);
    /// None while that companion has not joined.
    Party* GetParty(int id) const;
    void AddPartyMember(int id);
    void RemovePartyMember(int id);

  private:
    void OnStartContentEncyclopedia(const MainQuestData& quest);
    const PartyData* rowOf(int id) const;
};

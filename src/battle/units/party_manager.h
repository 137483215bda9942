#pragma once
#include "engine/tree/component.h"

class Party;
struct PartyData;

/// The four who may fight beside the hero: shows those who have joined him.
class PartyManager : public engine::Component {
  public:
    std::vector<engine::Part<Party>> Parties;  ///< in the order of ePartyType

    void Setup();
    void UnLockParty(const PartyData& row);
    void LockParty(const PartyData& row);
    /// None while he has not joined.
    Party* GetParty(int id) const;
    void AddPartyMember(int id);
    void RemovePartyMember(int id);

  private:
    const PartyData* rowOf(int id) const;
};

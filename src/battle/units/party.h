#pragma once
#include "battle/units/companion.h"
#include "data/skills.h"

/// A member of the party: wizard, warrior, shooter or summoner. Now and then an attack is a special one.
class Party : public Companion {
  public:
    bool m_bMustSpecailAttack = false;  ///< a story decides that the next one ends the fight

    const PartyData* row() const { return static_cast<const PartyData*>(characterData); }
    void SetupStatus(bool reset) override;
    void SetupCharacterSpine() override;

  protected:
    void strike(Character& target) override;

  private:
    void strikeNormally(Character& target);
    double specialDamage(const Character& target) const;
    const PartySkillLevelPerData* m_PartySkillLevelPerData = nullptr;
};

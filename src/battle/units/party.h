#pragma once
#include "battle/units/companion.h"
#include "data/skills.h"

/// A member of the party: wizard, warrior, shooter or summoner. Now and then an attack is a special one.
class Party : public Companion {
  public:
    bool m_bMustSpecailAttack = false;  ///< set by a cut-scene: the next attack is special and kills

    const PartySkillLevelPerData* m_PartySkillLevelPerData = nullptr;  ///< of the special attack's level

    const PartyData* row() const { return static_cast<const PartyData*>(characterData); }
    void SetupStatus(bool reset) override;

  protected:
    static constexpr float flightTime = 0.5f;  ///< of a projectile

    void strike(Character& target) override;
    /// Whether this attack is a special one. If so, its name is shown.
    bool rollSpecialAttack();
    void playAttack(bool special, std::function<void()> lands, float mix = 0.2f);
    void launchSpecialAttack(Character& target);

  private:
    void strikeNormally(Character& target);
};

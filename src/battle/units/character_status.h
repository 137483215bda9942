#pragma once
#include "data/status.h"

class NumericalControlManager;
class UserCharacterData;
struct CharacterData;

/// Builds the part of a unit's stats that comes from the saved game and the modifier registry. Each `SetupStatus`
/// starts from scratch.
class CharacterStatus {
  public:
    explicit CharacterStatus(NumericalControlManager& registry) : all_(registry) {}
    virtual ~CharacterStatus() = default;

    Status characterStatus;
    virtual void SetupStatus(const CharacterData&) {}
    virtual Status GetStatus() const { return {}; }

  protected:
    NumericalControlManager& all_;
};

/// The hero's bonuses, without her level's stats: modifiers, costumes and transcended slots.
class CharacterStatus_Player : public CharacterStatus {
  public:
    CharacterStatus_Player(NumericalControlManager& registry, UserCharacterData& saved)
        : CharacterStatus(registry), saved_(saved) {}

    void SetupStatus(const CharacterData& row) override;
    Status GetStatus() const override;
    Status GetTotalCostumesStatus() const { return costumes_; }
    Status GetTotalTranscendancesStatus() const { return transcendence_; }

  private:
    UserCharacterData& saved_;
    Status costumes_, transcendence_;
};

/// A companion's level stats, raised by the modifiers, and the costumes.
class CharacterStatus_Party : public CharacterStatus {
  public:
    using CharacterStatus::CharacterStatus;

    void SetupStatus(const CharacterData& row) override;
    Status GetStatus() const override { return characterStatus + costumes_; }
    Status GetTotalCostumesStatus() const { return costumes_; }

  private:
    Status costumes_;
};

/// The fairy's level stats, raised by the modifiers.
class CharacterStatus_Fairy : public CharacterStatus {
  public:
    using CharacterStatus::CharacterStatus;

    void SetupStatus(const CharacterData& row) override;
    Status GetStatus() const override { return characterStatus; }
};

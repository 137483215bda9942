#pragma once
#include "data/characters.h"
#include "data/status.h"

class DataManager;

/// The game's fixed formulas.
class CalculateData {
  public:
    explicit CalculateData(const DataManager& data) : data_(data) {}

    /// Fills in a character's stats at a level; leaves them alone where no row or level band says what they are.
    Status& GetCharacterLevelPerStatus(Status& status, int characterID, int level) const;
    static Status& ConvertCharacterDataToStatus(const CharacterData& row, Status& status);
    /// Fills in a monster's stats on a stage. Without a row, the given stats are scaled.
    Status& GetMonsterStagePerStatus(Status& status, const CharacterData* row, int stage) const;

    /// The price of one level at this level.
    double GetCharacterLevelUpGold(int characterID, int level) const;
    /// The level cap: the end of the last level band.
    int GetCharacterMaxLevel(int characterID) const;
    /// The gold of one kill. The chance of double gold is rolled only if asked for.
    double GetStagePerMonsterGold(int stage, bool checkDoubleChance = false) const;

    /// In percent.
    double GetFairyPotentialPower(int researchPoint) const;
    double GetCurFairyPotentialPower() const;
    double GetFairyFeverDamage(double damage) const;
    /// The skill points that an adventurer level gives the fairy.
    int GetMaxFairySkillData(int adventurerLevel) const;

  private:
    const DataManager& data_;
};

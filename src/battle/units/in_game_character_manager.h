#pragma once
#include "battle/units/character.h"
#include "engine/base/event.h"

class Enemy;
class Party;
class PartyManager;
class Vesperin;
struct CharacterScriptItemData;

/// The player's units: their list, their shared target and their state changes.
class InGameCharacterManager : public engine::Component {
  public:
    std::vector<engine::Part<Character>> m_CharacterList;  ///< the hero, the fairy, then the party in their order
    std::vector<engine::Ref<Character>> m_CurAttackCharacterList;
    engine::Ref<Character> m_Target;
    bool m_bAutoLevelUp = false;  ///< while that product of the buff store runs
    engine::OneShot<> OnAttackComplate, m_OnStopAllCharacter, m_OnRestartAllCharacter;

    void Setup();
    Vesperin* hero() const { return m_Player; }
    Character* GetCharacter(const CharacterData& row) const;
    /// The hero, and those who have joined her.
    std::vector<const CharacterData*> GetCurrentOpenCharacterDatas() const;

    // --- targets ---
    void SetupTargetMonsterToPlayers(Character* monster, bool resetState);
    /// Makes the monsters target the hero, or the object that she guards.
    void SetupTargetPlayerToEnemies();
    void SetupTargetCharacterToEnemies(Character* target);
    void SetupTargetToEnemy(Character* target, Enemy& enemy);

    // --- states ---
    void ChangeAllCharacterState(eState state, bool forced);
    void ChangeAllMonstersState(eState state);
    void Move() { ChangeAllCharacterState(eState::Move, false); }
    void SetupAllCharacterStatus(bool reset);
    void StartAttack(Character* who);
    void CompleteAttack(Character* who);
    /// Starts the victory pose once no monster is left. A raid has rules of its own for its end.
    void cheerIfWon();
    /// Stops all units, as for a cut-scene; `RestartAllCharacter` resumes them.
    void StopAllCharacter(std::function<void()> then = nullptr);
    void RestartAllCharacter(std::function<void()> then = nullptr);
    void Release();

    // --- their own time scales; a unit that is not in the list has 1 and keeps it ---
    float GetCharacterTimeScale(const Character& unit) const { return has(unit) ? unit.GetTimeScale() : 1; }
    void SetCharacterTimeScale(Character& unit, float scale);
    void SetAllCharacterTimeScale(float scale);
    /// The monsters' too.
    void SetInGameALLCharacterTimeScale(float scale);

    /// The gold that the hero's level costs.
    double GetCharacterLevelCost(int targetLevel) const;
    /// The gold is paid already.
    void CharacterLevelUp(const CharacterData& row, int levels);
    engine::Event<const CharacterData&, int> levelled;  ///< who, and the level reached
    engine::Event<int> grown;                           ///< the number of levels that any character gained

    /// The lines that the player owns and the characters may say.
    std::vector<const CharacterScriptItemData*> m_AvailableCharacterScriptItemData;
    void AddAvailableCharacterScriptData(const CharacterScriptItemData& line);
    engine::Event<> linesChanged;

    void parts(engine::Binder& b) override;

  private:
    bool has(const Character& unit) const;
    void SetupAvailableCharacterScripts();
    engine::Part<Vesperin> m_Player;
};

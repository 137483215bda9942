#pragma once
// The arena is prepared but unfinished: it sets up the player's side, and no screen leads there yet.
#include "engine/tree/node.h"

namespace engine {
class Button;
}
class Character;
class Fairy;
class NumericalControlManager;
class Party;
class UserFormationData;
class Vesperin;

/// Each side's own modifier registry, apart from the road's.
class ArenaNumericalControlManager : public engine::Component {
  public:
    engine::Part<NumericalControlManager> m_PlayerNumericalControlManager, m_EnemyNumericalControlManager;
    void Init();
    void onCreated() override { Init(); }
    void parts(engine::Binder& b) override;
};

class ArenaCharacterManager : public engine::Component {
  public:
    engine::Part<Vesperin> m_Player;
    engine::Part<Fairy> m_Fairy;
    std::vector<engine::Part<Party>> m_Partys;
    std::vector<engine::Part<Character>> m_MyCharacters, m_EnemyCharacters;

    void SetupPlayerCharacter(NumericalControlManager& registry);
    void parts(engine::Binder& b) override;
};

class ArenaFormationManager : public engine::Component {
  public:
    /// The player's formation with its bonuses, on these units and this registry.
    void SetFormation(const std::vector<engine::Part<Character>>& characters, UserFormationData& formations,
                      NumericalControlManager& registry);
};

/// The arena has no clock yet.
class ArenaTimeManager : public engine::Component {};

/// Receives the touches on the arena, which do nothing yet.
class UIArenaManager : public engine::Component {
  public:
    void parts(engine::Binder& b) override;

  private:
    engine::Part<engine::Button> m_TouchPanel;
};

class ArenaManager : public engine::Component {
  public:
    engine::Part<ArenaCharacterManager> m_ArenaCharacterManager;
    engine::Part<ArenaFormationManager> m_ArenaFormationManager;
    engine::Part<ArenaTimeManager> m_ArenaTimeManager;
    engine::Part<ArenaNumericalControlManager> m_ArenaNumericalControlManager;

    void Setup();
    void onStarted() override { Setup(); }
    void parts(engine::Binder& b) override;
};

#pragma once
#include "data/characters.h"
#include "engine/base/event.h"
#include "engine/tree/node.h"

class Character;
class Vesperin;

/// Holds the hero of the battle scene.
class PlayerManager : public engine::Component {
  public:
    engine::Part<Vesperin> Player;
    engine::OneShot<> OnDiePlayer;
    bool m_bDiePlayer = false;  ///< she has lost a fight since the scene came up

    void Setup();
    void Release();
    /// Called when her death animation in a boss fight has ended.
    void DiePlayer();

    void parts(engine::Binder& b) override;
};

/// Collects the units below its node. The battle scene has no pets.
class PetManager : public engine::Component {
  public:
    std::vector<engine::Part<Character>> Pets;
    void parts(engine::Binder& b) override;
};

/// Looks up a character's row, for a scene without a battle.
class CharacterManager : public engine::Component {
  public:
    const CharacterData* GetCharacterData(int id) const;
};

#pragma once
#include "engine/base/event.h"
#include "engine/tree/component.h"

class Enemy;
struct Foes;

/// Spawns the monsters, tracks the living ones and handles their deaths.
class EnemyManager : public engine::Component {
  public:
    std::vector<engine::Ref<Enemy>> m_EnemyList;  ///< in the order in which they came; the dying are still there
    engine::Ref<Enemy> m_curEnemy, m_PrevEnemy;   ///< whom the screen follows

    // For stories: once, with the place where it happened.
    engine::OneShot<engine::Vec2> OnEnemyDie, OnEnemyDieStart;
    /// Every monster that takes its place. Whoever listens removes himself.
    engine::Event<Enemy&> OnSpawnEnemy;

    void Setup() { SpawnEnemy(); }
    /// Those who come next in this kind of fight.
    void SpawnEnemy(bool golden = false);
    void SpawnGoldenPig() { SpawnEnemy(true); }
    void StopAutoSpawn() { m_bAutoSpawn = false; }
    void StartAutoSpawn();

    /// The recipe of every spawn: one of them from the pool, ready to fight, at a place of the edge.
    Enemy* spawn(const Foes& foes, int slot = 0);

    std::vector<Enemy*> live() const;
    Enemy* GetCurLiveEnemy() const;
    Enemy* GetCanAttackEnemy() const;
    /// For show only: a ruby falls at the current monster.
    void DropItem();
    void Release();

  private:
    void HandleMonsterDieStart(Enemy& enemy);
    void HandleMonsterDieComplete(Enemy& enemy);
    void remove(Enemy& enemy);
    bool m_bAutoSpawn = true;
};

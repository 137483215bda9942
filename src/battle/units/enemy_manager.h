#pragma once
#include "data/monsters.h"
#include "engine/base/event.h"
#include "engine/tree/component.h"

class Enemy;
class PoolingObject;
struct DungeonStageMapDataBase;
struct MonsterClass;
struct NightRaidMonsterSpawnData;

/// Spawns the monsters, tracks the living ones and handles their deaths.
class EnemyManager : public engine::Component {
  public:
    std::vector<engine::Ref<Enemy>> m_EnemyList;  ///< in spawn order, the dying included
    engine::Ref<Enemy> m_curEnemy;
    const MonsterData* m_PrevEnemy = nullptr;  ///< what the current monster before this one was

    // For cut-scenes: called once, with the monster's position.
    engine::OneShot<engine::Vec2> OnEnemyDie, OnEnemyDieStart;
    /// Raised for every spawned monster. Subscribers stay until they remove themselves.
    engine::Event<Enemy&> OnSpawnEnemy;

    void Setup() { SpawnEnemy(); }
    /// Spawns the next monsters of the current battle mode. The party meets them with full health.
    void SpawnEnemy(bool golden = false);
    void SpawnGoldenPig() { SpawnEnemy(true); }
    void StopAutoSpawn() { m_bAutoSpawn = false; }
    void StartAutoSpawn();

    /// These monsters, at the edge of the view. `SpawnEnemy` asks the battle mode for them; the others name their own.
    void Spawn(const MonsterClass& monsters);
    void SpawnOccupationEnemy(const DungeonStageMapDataBase& town);
    void SpawnDungeonEnemy(const MonsterClass& monsters) { Spawn(monsters); }
    void SpawnBossDungeonMonster(EBOSS_RAID_TYPE king);
    /// One more of a wave. It walks in by itself.
    Enemy* SpawnNightRaidMonster(const NightRaidMonsterSpawnData& wave);

    static const RaidMonsterData* GetRaidEnemyData(EBOSS_RAID_TYPE king);
    /// The row of the last spawn.
    const MonsterData* GetEnermyData() const { return m_enemyData; }

    std::vector<Enemy*> live() const;
    Enemy* GetCurLiveEnemy() const;
    Enemy* GetCanAttackEnemy() const;
    /// For show only: a ruby falls at the current monster.
    void DropItem();
    void Release();
    void Release(Enemy& enemy);

  private:
    void HandleMonsterTakeDamage(Enemy& enemy);
    void HandleMonsterDieStart(Enemy& enemy);
    void HandleMonsterDieComplete(Enemy& enemy);
    Enemy* spawnOne(const MonsterClass& monsters, int slot);
    void placeQuestObject(const Enemy& boss);
    void forgetCurrent();
    const MonsterData* m_enemyData = nullptr;
    engine::Ref<PoolingObject> m_PoolingObject;  ///< what lies at the boss during a quest
    bool m_bAutoSpawn = true;
};

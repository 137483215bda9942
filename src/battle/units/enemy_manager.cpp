/*
 * Brings monsters into the fight and takes them out again. The spawning methods end in spawnOne(),
 * which draws a monster from the pool, sets it up and hooks its callbacks to the handlers here. A
 * death then arrives in two steps: its start stops the clock or passes the party to the next
 * target, and its completion hands out the consequences, spawns a successor in the field and
 * releases the body. The dying stay in m_EnemyList until that second step, so searches for a
 * target go through live().
 */
#include "battle/units/enemy_manager.h"

#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/spawn_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "engine/base/log.h"
#include "engine/scene/kinds.h"
#include "quests/quest_manager.h"

using namespace engine;

COMPONENT(EnemyManager);

static InGameManager& battle() { return *game().InGameManager(); }

// --- spawning ---

/// Places the running main quest's object beside the stage boss, if the quest's row names one.
void EnemyManager::placeQuestObject(const Enemy& boss) {
    const QuestManager& quests = *game().QuestManager();
    const MainQuestData* quest = quests.IngMainQuest() ? quests.CurrentMainQuestData() : nullptr;
    if (!quest || quest->is_dropped_object_at_boss.empty()) return;
    m_PoolingObject = battle().InGameObjectManager->spawn<PoolingObject>(
        quest->is_dropped_object_at_boss, boss.node().worldPosition() + Vec2{boss.GetWidth() / 2, 0});
}

void EnemyManager::SpawnEnemy(bool golden) {
    const BattleMode& mode = battleMode();
    if (mode.foes) Spawn(mode.foes(battle().CurrentFight(), golden));
}

void EnemyManager::Spawn(const MonsterClass& monsters) {
    if (!monsters.monster) return complain("_stageMonData == null");
    for (int slot = 0; slot < monsters.count; slot++) spawnOne(monsters, slot);
    // spawnOne() leaves the last monster as the current one. With several, the fight begins with
    // the first living one in spawn order.
    m_curEnemy = GetCurLiveEnemy();
    // What a stage's boss takes from the party counts from here on.
    battle().CharacterManager->SetupAllCharacterStatus(true);
}

void EnemyManager::SpawnOccupationEnemy(const DungeonStageMapDataBase& town) {
    Spawn(foes::holderOfATown({.row = &town}, false));
}

void EnemyManager::SpawnBossDungeonMonster(EBOSS_RAID_TYPE king) { Spawn(foes::king({.king = king}, false)); }

Enemy* EnemyManager::SpawnNightRaidMonster(const NightRaidMonsterSpawnData& wave) {
    const MonsterClass monsters = foes::ofAWave(wave);
    Enemy* enemy = monsters.monster ? spawnOne(monsters, 0) : nullptr;
    if (!enemy) return nullptr;
    // Replaces the position spawnOne() chose, which is meant for the ordinary slots.
    enemy->node().setWorldPosition(battle().SpawnManager->GetNightBattleSpawnPosition(*enemy));
    enemy->ChangeState(eState::Move);
    return enemy;
}

const RaidMonsterData* EnemyManager::GetRaidEnemyData(EBOSS_RAID_TYPE king) {
    return first(game().DataManager()->serializableRaidMonsterData.datas, &RaidMonsterData::boss_raid_type, king);
}

Enemy* EnemyManager::spawnOne(const MonsterClass& monsters, int slot) {
    m_enemyData = monsters.monster;
    // A class may name its own pool object; an empty key falls back to the one in the monster's
    // row.
    const std::string key = *monsters.key ? monsters.key : m_enemyData->object_key_name;
    Enemy* enemy = game().ObjectPoolManager()->GetObject<Enemy>(key);
    if (!enemy) {
        complain("the pool has no monster '" + key + "'");
        return nullptr;
    }
    enemy->node().moveTo(node());
    enemy->Setup(monsters);
    // Setup has to run first only for the row and figure; the callbacks must be in place before
    // the monster can be hit, as Release() cleared them.
    enemy->m_OnTakeDamageCallback = [this](Enemy& e) { HandleMonsterTakeDamage(e); };
    enemy->m_DieStartCallback = [this](Enemy& e) { HandleMonsterDieStart(e); };
    enemy->m_DieCompleteCallback = [this](Enemy& e) { HandleMonsterDieComplete(e); };
    enemy->node().setWorldPosition(battle().SpawnManager->GetSpawnPosition(*enemy, slot));
    // Needs the final position from the line above, because the object is placed half the boss's
    // width to its right.
    if (game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS) placeQuestObject(*enemy);
    m_EnemyList.push_back(enemy);
    m_curEnemy = enemy;
    OnSpawnEnemy(*enemy);
    return enemy;
}

void EnemyManager::StartAutoSpawn() {
    m_bAutoSpawn = true;
    // Spawns at once only if nobody is alive; otherwise the next completed death does it.
    if (battleMode().isField && !GetCurLiveEnemy()) SpawnEnemy();
}

// --- look-ups ---

std::vector<Enemy*> EnemyManager::live() const {
    std::vector<Enemy*> all;
    for (auto& enemy : m_EnemyList)
        if (enemy && !enemy->isDead()) all.push_back(enemy);
    return all;
}
Enemy* EnemyManager::GetCurLiveEnemy() const {
    auto all = live();
    return all.empty() ? nullptr : all.front();
}
Enemy* EnemyManager::GetCanAttackEnemy() const {
    // The first in spawn order that has reached the party, which need not be m_curEnemy.
    for (Enemy* enemy : live())
        if (enemy->m_bCanAttackedTarget) return enemy;
    return nullptr;
}

void EnemyManager::DropItem() {
    const ItemDataBase* ruby = game().DataManager()->GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_RUBY);
    if (m_curEnemy) m_curEnemy->DropItem(DropItemData{ruby, 1});
}

void EnemyManager::HandleMonsterTakeDamage(Enemy& enemy) { battle().AddCombo(enemy); }

// --- deaths ---

void EnemyManager::HandleMonsterDieStart(Enemy& enemy) {
    OnEnemyDieStart(enemy.node().worldPosition());
    const BattleMode& mode = battleMode();
    // Null when no living monster remains, which is what tells the last death from the others
    // below.
    Enemy* next = GetCurLiveEnemy();
    using Clock = BattleMode::Clock;
    if (mode.clock == Clock::StopsAtDeath || (mode.clock == Clock::StopsAtLastDeath && !next))
        battle().InGameTimeManager->m_bCheckBossChallengeTime = false;
    // With nobody left the party loses its target, and the second argument tells it so.
    if (mode.goesForNext) battle().CharacterManager->SetupTargetMonsterToPlayers(next, !next);
    battle().killed(enemy);
}

void EnemyManager::HandleMonsterDieComplete(Enemy& enemy) {
    auto& side = *battle().CharacterManager;
    // Modes that do not go for the next monster keep the dying one as target until here.
    if (!battleMode().goesForNext) side.SetupTargetMonsterToPlayers(nullptr, true);
    battle().fallen(enemy);
    battle().buried(enemy);
    if (battleMode().isField) {
        if (m_bAutoSpawn) {
            battle().ReleaseCombo();
            // The successor comes while the dead monster still holds its place in the list, so
            // m_curEnemy already names the new one and the Release below leaves it alone.
            SpawnEnemy();
            // The party sets off only if no one is still listed as attacking and the hero is not
            // running already.
            if (side.m_CurAttackCharacterList.empty() && side.hero()->state != eState::Move) side.Move();
        }
    } else side.cheerIfWon();
    OnEnemyDie(enemy.node().worldPosition());
    // Last, because the steps above still read the monster's position and data.
    Release(enemy);
}

void EnemyManager::Release(Enemy& enemy) {
    if (m_PoolingObject) battle().InGameObjectManager->Release(*m_PoolingObject);
    // Done before the monster is released, since forgetCurrent() still reads its row.
    if (m_curEnemy.get() == &enemy) forgetCurrent();
    // Entries whose monster no longer exists are swept out along with this one.
    std::erase_if(m_EnemyList, [&](auto& e) { return !e || e.get() == &enemy; });
    enemy.Release();
}

void EnemyManager::Release() {
    if (m_PoolingObject) battle().InGameObjectManager->Release(*m_PoolingObject);
    forgetCurrent();
    // The list is emptied before the loop, so nothing called from here can change what is being
    // walked through.
    for (auto& enemy : std::exchange(m_EnemyList, {})) {
        if (!enemy) continue;
        // A monster caught in mid-death will not reach its completion once its callbacks are
        // cleared, so its fall is reported here.
        if (enemy->isDead()) battle().fallen(*enemy);
        enemy->Release();
    }
}

void EnemyManager::forgetCurrent() {
    // An already empty current monster leaves the earlier record standing.
    if (m_curEnemy) m_PrevEnemy = m_curEnemy->row();
    m_curEnemy = nullptr;
}

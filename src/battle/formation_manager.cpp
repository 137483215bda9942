/*
 * Places the party, turns the current formation into bonuses and starts the encounter when a
 * monster reaches the collider. Changes follow one path: the save is updated first, then
 * SetFormation() reads it back, caches the formation's row and level row, and lets takeFormation()
 * move the units and register the bonuses. AddExperience() and GetFormationCenterPosition() rely
 * on those cached rows. Arrivals are separate: Init() listens to the collider, and meet() records
 * the enemy, sets the targets and, outside the field, begins the fight.
 */
#include "battle/formation_manager.h"

#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(FormationManager);

static InGameManager& battle() { return *game().InGameManager(); }
static UserFormationData& saved() { return game().UserManager()->m_UserFormationData; }

void FormationManager::parts(Binder& b) { b("CheckMonsterCollider", m_CheckMonsterCollider); }

// Needs the collider that parts() binds, so it has to run after binding.
void FormationManager::Init() {
    m_CheckMonsterCollider->entered.add(this, [this](Collider& who) {
        // The collider may sit below the enemy's own node, so the enemy is searched for upwards;
        // anything else that enters gives null.
        Enemy* enemy = who.node().above<Enemy>();
        // Whoever shakes under a blow may cross the line again.
        const bool known = std::any_of(m_ArrivedCharacterList.begin(), m_ArrivedCharacterList.end(),
                                       [&](auto& arrived) { return arrived.get() == enemy; });
        // An enemy ignored while m_bCantTargetSettting is set is not recorded, so it can still be
        // met if it enters again later.
        if (enemy && !enemy->isDead() && !known && !m_bCantTargetSettting) meet(*enemy);
    });
}

// With the collider's middle at x = 2 and a width of 3, the line is at x = 3.5.
Vec2 FormationManager::frontLine() const {
    const Vec2 middle = m_CheckMonsterCollider->node().worldPosition();
    return {middle.x + m_CheckMonsterCollider->size.x / 2, middle.y};
}

// Goes in order of arrival and skips enemies that died or were destroyed since; null if none is
// left.
Enemy* FormationManager::firstArrived() const {
    for (auto& enemy : m_ArrivedCharacterList)
        if (enemy && !enemy->isDead()) return enemy;
    return nullptr;
}

void FormationManager::meet(Enemy& enemy) {
    // Destroyed enemies leave empty references behind, which are dropped here so that the list
    // does not keep growing.
    std::erase_if(m_ArrivedCharacterList, [](auto& e) { return !e; });
    m_ArrivedCharacterList.push_back(&enemy);
    enemy.m_bCanAttackedTarget = true;
    battle().CharacterManager->SetupTargetMonsterToPlayers(&enemy, !battleMode().isWonByTime);
    // On the field the enemy just becomes a target. In other modes the enemies also get targets,
    // the walk ends, and the fight and its time check begin.
    if (!battleMode().isField) {
        battle().CharacterManager->SetupTargetPlayerToEnemies();
        if (enemy.state == eState::Move) enemy.ChangeState(eState::Idle);
        // Those of the tower came together.
        if (battleMode().clock == BattleMode::Clock::StopsAtLastDeath)
            for (Enemy* one : battle().EnemyManager->live()) one->m_bCanAttackedTarget = true;
        battle().InGameTimeManager->m_bCheckBossChallengeTime = true;
        battle().fightBegins(enemy);
        enemy.SetScriptOnField();
    }
    // Comes after the targets and flags are set, so whoever waited for the arrival finds the enemy
    // ready to be attacked.
    OnArriveEnemy();
    battle().arrived(enemy);
}

// --- what a formation gives ---

/// The three numbers that a formation raises, in the order of its amounts.
static std::array<CalculatorName, 3> bonusesOf(EFORMATION_TYPE type) {
    using N = NumericalControlManager;
    using enum ESTATUS_TYPE;
    // Indexed by the enum's value, so the rows have to keep the order of EFORMATION_TYPE, and a
    // new type needs its row at the matching position. Within a row, the order matches
    // take_effect_start_amount_01 to 03.
    static const std::array<CalculatorName, 3> all[] = {
        {calculator<&N::m_GoldAmount>, calculator<&N::m_DarkKingdomMonsterAdditionalDamage>,
         calculator<&N::m_StagePlayerDebuffReduce>},
        {calculator<&N::m_PlayerStatus, ST_DODGE_RATE>, calculator<&N::m_SweetKingdomMonsterAdditionalDamage>,
         calculator<&N::m_StageMonsterBuffReduce>},
        {calculator<&N::m_PlayerStatus, ST_PENETRAION_RATE>, calculator<&N::m_LionKingdomMonsterAdditionalDamage>,
         calculator<&N::m_PartySkillDamage>},
        {calculator<&N::m_PlayerStatus, ST_ARMOR_RATE>, calculator<&N::m_ThornKingdomMonsterAdditionalDamage>,
         calculator<&N::m_StageMonsterStatusEffectReduceTime>},
        {calculator<&N::m_PlayerStatus, ST_CRITICAL_DAMAGE>, calculator<&N::m_ALLKingdomMonsterAdditionalDamage>,
         calculator<&N::m_PlayerStatusEffectIncreaseTime>},
        {calculator<&N::m_PlayerEquipments, EEQUIP_ITEM_TYPE::ET_WEAPON>,
         calculator<&N::m_DarkKingdomMonsterAdditionalDamage>, calculator<&N::m_PartySpecialSkillProbability>},
    };
    return all[int(type)];
}

// Null if the table has no such type, which takeFormation() checks.
static const FormationData* rowOf(EFORMATION_TYPE type) {
    return first(game().DataManager()->serializableFormationData.datas, &FormationData::formation_type, type);
}

// Null if the type has no such level; ReinforceFormation() recognizes the highest level by that.
static const FormationLevelPerData* levelRowOf(EFORMATION_TYPE type, int level) {
    return first(game().DataManager()->serializableFormationLevelPerData.datas,
                 &FormationLevelPerData::target_formation_type, type, &FormationLevelPerData::target_level, level);
}

const std::vector<FormationData>& FormationManager::FormationDataList() const {
    return game().DataManager()->serializableFormationData.datas;
}

const FormationLevelPerData* FormationManager::GetFormationLevelPerData(EFORMATION_TYPE type, int level) const {
    return levelRowOf(type, level);
}

FormationMembers takeFormation(const std::vector<Part<Character>>& party, UserFormationData& formations,
                               NumericalControlManager& registry) {
    const auto* owned = formations.GetCurrentFormationData();
    // Types from FT_NONE on have no entry in the bonus table, so they must not get past this line.
    // On this way out no unit moves and the registry keeps what it had.
    if (!owned || !rowOf(owned->formation_type) || owned->formation_type >= EFORMATION_TYPE::FT_NONE) return {};
    const EFORMATION_TYPE type = owned->formation_type;
    const FormationData& row = *rowOf(type);
    const FormationPosition places[] = {row.position_player,  row.position_fairy,   row.position_wizard,
                                        row.position_warrior, row.position_shooter, row.position_summoner};
    FormationMembers members;
    // The index in the party decides the place: slot 0 stands at position_player, slot 1 at
    // position_fairy. An empty slot leaves its place free instead of moving the others up.
    for (size_t i = 0; i < party.size(); i++) {
        if (!party[i]) continue;
        if (i < std::size(places)) party[i]->node().setPosition({places[i].x, places[i].y});
        // Locked members are placed but not counted. With six unlocked members, a threshold of 4
        // and a bonus of 2, the fourth, fifth and sixth add 2 each, which makes 6.
        members.count += !party[i]->m_bIsLock;
        // Once for each place from the threshold on.
        if (members.count >= row.add_bonus_to_meber_count) members.bonus += row.add_bonus_to_meber;
    }
    // A level's amounts replace those of the formation's row and are not added to them; the row's
    // serve when the level has no entry.
    const auto* level = levelRowOf(type, owned->level);
    const double amounts[] = {level ? level->take_effect_start_amount_01 : row.take_effect_start_amount_01,
                              level ? level->take_effect_start_amount_02 : row.take_effect_start_amount_02,
                              level ? level->take_effect_start_amount_03 : row.take_effect_start_amount_03};
    std::vector<Bonus> bonuses;
    // The member bonus goes in full to each of the three: amounts of 10, 20 and 5 with a member
    // bonus of 6 become 16, 26 and 11.
    for (int i = 0; i < 3; i++) bonuses.push_back({bonusesOf(type)[size_t(i)](registry), amounts[i] + members.bonus});
    registry.put("Formation_Buff", bonuses);
    return members;
}

void FormationManager::SetFormation() {
    const auto* owned = saved().GetCurrentFormationData();
    // Without a current formation the cached rows, the members and the places stay as they were.
    if (!owned) return;
    m_CurFormationData = rowOf(owned->formation_type);
    m_CurFormationLevelData = levelRowOf(owned->formation_type, owned->level);
    members_ = takeFormation(battle().CharacterManager->m_CharacterList, saved(), *game().NumericalControlManager());
    // Has to follow takeFormation(), which puts the new bonuses into the registry.
    if (Character* hero = battle().CharacterManager->hero()) hero->SetupStatus(true);
}

// A formation that the player does not own is ignored. The save changes before Setup(), because
// Setup() reads the current formation from there.
void FormationManager::ChangeFormation(const FormationData& to) {
    if (!saved().GetFormationData(to.formation_type)) return;
    saved().ChangeFormation(&to);
    Setup();
}

// Leaves the current formation in place; switching to the new one takes a ChangeFormation().
void FormationManager::PurchaseFormation(const FormationData& which) {
    saved().PurchaseFormation(which.formation_type);
}

void FormationManager::AddExperience() {
    auto* owned = saved().GetCurrentFormationData();
    if (!owned || !m_CurFormationData || !m_CurFormationLevelData) return;
    // Experience stops at the level's maximum and does not raise the level: 95 plus 10 with a
    // maximum of 100 gives 100. ReinforceFormation() does the raising.
    owned->exp =
        std::min(owned->exp + m_CurFormationData->battle_clear_reward_exp, m_CurFormationLevelData->level_up_exp_max);
}

// Raises an owned formation by one level once its experience has reached the current level's
// maximum. At the highest level there is no next row, so nothing happens.
void FormationManager::ReinforceFormation(const FormationData& which) {
    auto* owned = saved().GetFormationData(which.formation_type);
    const auto* now = owned ? GetFormationLevelPerData(which.formation_type, owned->level) : nullptr;
    const auto* next = owned ? GetFormationLevelPerData(which.formation_type, owned->level + 1) : nullptr;
    if (!now || !next || owned->exp < now->level_up_exp_max) return;
    owned->level = next->target_level;
    // The count restarts at the next level's minimum.
    owned->exp = next->level_up_exp_min;
    // Applies the new amounts, and also makes this the current formation if another one was.
    ChangeFormation(which);
}

// Averages all six places of the row, however many members the party has. Before a formation is
// set it returns the default vector.
Vec2 FormationManager::GetFormationCenterPosition() const {
    if (!m_CurFormationData) return {};
    const FormationData& row = *m_CurFormationData;
    Vec2 sum;
    for (const FormationPosition& p : {row.position_player, row.position_fairy, row.position_wizard,
                                       row.position_warrior, row.position_shooter, row.position_summoner})
        sum += Vec2{p.x, p.y};
    return sum / 6;
}

#include "battle/units/enemy.h"

#include "battle/battle_mode.h"
#include "battle/in_game_manager.h"
#include "battle/skills/status_effect_manager.h"
#include "battle/skills/status_effects.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/spawn_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;
using enum eStageMonsterType;

COMPONENT(Enemy);

/// Seconds of its own time.
constexpr float fallTime = 1.5f, redTime = 0.25f, shakeTime = 0.2f;
constexpr float shakeWidth = 0.1f;

static InGameManager& battle() { return *game().InGameManager(); }
static double percent(const NumericalCalculator& c) { return c.m_fMultiplyNumerical; }
static double factor(const NumericalCalculator& c) { return (percent(c) + 100) * 0.01; }

bool Enemy::isBoss() const {
    return row() && row()->monster_type == eMonsterType::MT_STAGE_MONSTER && row()->stage_monster_type != SMT_NORMAL &&
           row()->stage_monster_type != SMT_BODYGUARD;
}

void Enemy::Setup(const Foes& as) {
    characterData = as.monster;
    ID = as.monster->id;
    characterType = as.monster->character_type;
    m_KingdomCompositionStageMapData = as.stage;
    m_iTargetLevel = as.level;
    skins_ = {as.skins.color, as.skins.weapon, as.skins.armor, as.monster->attachment_skin_name};
    node().opacity = 1;
    node().setScale(as.monster->standard_scale * as.scale);
    characterSpine->SetupSkeletonDataAsset(as.monster->spine_name);
    SetupStatus(true);
    SetupCharacterSpine();
    ChangeState(eState::Idle);
}

void Enemy::SetupCharacterSpine() { characterSpine->SetupSkin(row()->skin_name_base, skins_); }

void Enemy::SetupStatus(bool reset) {
    auto& all = *game().NumericalControlManager();
    Status level, buff;
    game().DataManager()->calcData.GetMonsterStagePerStatus(level, row(), m_iTargetLevel);
    if (battleMode().hasStageEffects)
        for (int i = int(ESTATUS_TYPE::ST_DAMAGE); i <= int(ESTATUS_TYPE::ST_MOVE_SPEED); i++)
            buff.SetStatusValueByStatusType(ESTATUS_TYPE(i), percent(all.m_StageMonsterbuff[ESTATUS_TYPE(i)]));
    status = level + buff;
    status.damage = level.damage * (buff.damage + percent(all.m_MonsterIncreaseDamage) + 100) * 0.01;
    status.healthPoint = level.healthPoint;
    if (row()->monster_type == eMonsterType::MT_STAGE_MONSTER)
        status.healthPoint *=
            (buff.healthPoint + 100 - percent(isBoss() ? all.m_BossMonsterHealth : all.m_NormalMonsterHealth)) * 0.01;
    // Slower is always possible; faster only begins above a hundred percent.
    const double faster = buff.attackSpeed + percent(all.m_MonsterIncreaseAttackSpeed);
    status.attackSpeed = level.attackSpeed;
    if (faster > 100 || (faster < 0 && faster > -100)) status.attackSpeed /= (faster + 100) * 0.01;
    status = changed(status);
    if (reset) m_curHP = status.healthPoint;
}

// --- what it does ---

void Enemy::begin(eState next) {
    switch (next) {
        case eState::Idle: return loop(row()->animation_name_idle);
        case eState::Move: return loop("notuse/walk");
        case eState::Attack:
            // The blow lands when the movement is over, not at a moment of the clip.
            return act(row()->animation_name_attack, float(status.attackSpeed), [this] {
                if (m_bBlockNormalAttack || !Target) return ChangeState(eState::Idle);
                if (!Target->isDead()) Target->TakeDamage(status.damage, eDamageType::ePhysics, this);
                if (state == eState::Attack) ChangeState(Target ? eState::Attack : eState::Idle);
            });
        case eState::Die:
            m_DieStartCallback(*this);
            return act(fall(), fallTime, [this] { m_DieCompleteCallback(*this); });
        default: return;
    }
}

void Enemy::during(eState now) {
    const Character* hero = battle().CharacterManager->hero();
    const bool running = hero && hero->state == eState::Move;
    if (now == eState::Idle) {
        if (row()->is_attackable && Target) {
            if (battleMode().monstersStrike && !m_bBlockNormalAttack) ChangeState(eState::Attack);
        } else if (running) comeCloser();
    }
    if (now == eState::Move && hero && !running) comeCloser();
    if (now == eState::Die) {
        if (running) comeCloser();
        node().opacity = std::max(0.f, node().opacity - time.step() / fallTime);
    }
}

/// However wide the screen is, the way to the party takes the same time.
void Enemy::comeCloser() { node().setPosition(node().position() - Vec2{battle().groundSpeed() * time.step(), 0}); }

void Enemy::onFrame() {
    Character::onFrame();
    redFor_ = std::max(0.f, redFor_ - time.step());
    shakesFor_ = std::max(0.f, shakesFor_ - time.step());
    characterSpine->SetColor(redFor_ > 0 ? Colour{1, 0.45f, 0.42f} : Colour{});
    characterSpine->node().setPosition({shakesFor_ > 0 ? visualRandom().insideCircle().x * shakeWidth : 0, 0});
}

// --- being struck ---

double Enemy::raisedByAttacker(double amount, const Character& by) const {
    if (by.characterType == eCharacterType::CT_ENEMY) return amount;
    auto& all = *game().NumericalControlManager();
    amount *= factor(all.m_ALLKingdomMonsterAdditionalDamage);
    const NumericalCalculator* kingdoms[] = {
        &all.m_LionKingdomMonsterAdditionalDamage, &all.m_SweetKingdomMonsterAdditionalDamage,
        &all.m_ThornKingdomMonsterAdditionalDamage, &all.m_DarkKingdomMonsterAdditionalDamage};
    if (row()->monster_tribe_type < EMONSTER_TRIBE_TYPE::MTT_NONE)
        amount *= factor(*kingdoms[int(row()->monster_tribe_type)]);

    if (row()->monster_type == eMonsterType::MT_STAGE_MONSTER) {
        const NumericalCalculator* byRank[][2] = {
            // by eCharacterType, then ordinary or boss
            {&all.m_PlayerNormalMonsterAdditionalDamage, &all.m_PlayerBossMonsterAdditionalDamage},
            {&all.m_FairyNormalMonsterAdditionalDamage, &all.m_FairyBossMonsterAdditionalDamage},
            {&all.m_PartyNormalMonsterAdditionalDamage, &all.m_PartyBossMonsterAdditionalDamage}};
        amount *= factor(*byRank[int(by.characterType)][isBoss()]);
    }
    if (game().m_DungeonType != EDUNGEON_TYPE::DT_NONE) amount *= factor(all.m_LabyrinthDungeonAdditionalDamage);
    if (game().m_DungeonType == EDUNGEON_TYPE::DT_MONSTER_APPEARS_DUNGEON)
        amount *= factor(all.m_BossDungeonAdditionalDamage);
    return amount;
}

void Enemy::TakeDamage(double amount, eDamageType type, Character* by) {
    if (isDead() || !by || m_bBlockTakeDamage) return;
    const Character* hero = battle().CharacterManager->hero();
    const StatusEffects* carried = StatusEffects::on(*this);
    if (const auto* weak = carried ? carried->find(ESTATUS_EFFECT_TYPE::SET_WEAK) : nullptr)
        amount += by->status.damage * weak->m_OwnerMainValue * 0.01;
    const bool misses = carried && carried->count() > 3 && carried->find(ESTATUS_EFFECT_TYPE::SET_WINKER);
    battle().StatusEffectManager->rollProcs(*this, *by);
    if (isDead()) return;  // of an effect's immediate hit

    Blow blow{raisedByAttacker(amount, *by), type};
    if (hero && !hero->isDead()) {
        blow = misses ? Blow{0, eDamageType::eMiss} : resolve(blow, by->status, status);
        lose(blow.amount);
        flinch();
    }
    shakesFor_ = shakeTime;
    if (hero && hero->state != eState::Move) redFor_ = redTime;
    battle().struck(*this, blow, *by);
    if (m_curHP == 0) ChangeState(eState::Die);
}

/// Who strikes goes on striking.
void Enemy::flinch() {
    if (state != eState::Idle) return;
    characterSpine->SetAnimation(0, row()->animation_name_damaged, false);
    characterSpine->AddAnimation(0, row()->animation_name_idle, true);
}

void Enemy::lose(double amount) {
    m_curHP -= amount;
    if (m_curHP <= 1) m_curHP = 0;
}

void Enemy::Release() {
    m_bCanAttackedTarget = false;
    m_DieStartCallback.clear();
    m_DieCompleteCallback.clear();
    redFor_ = shakesFor_ = 0;
    characterSpine->SetColor(engine::Colour{});
    Character::Release();
}

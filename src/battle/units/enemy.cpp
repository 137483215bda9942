/*
 * Runs one monster through a fight. Setup takes the spawner's data, works out the status for its
 * level and starts it idle; then during() decides frame by frame whether it attacks, drifts toward
 * the party or fades, while begin() plays the clip of a new state. Hits enter through TakeDamage,
 * which raises the amount by the attacker's bonuses, resolves it, takes it off m_curHP and starts
 * the death at zero. Release drops the callbacks and timers, so the next fight has to set the
 * monster up again.
 */
#include "battle/units/enemy.h"

#include "battle/battle_mode.h"
#include "battle/hud/throw_effect.h"
#include "battle/in_game_manager.h"
#include "battle/skills/status_effect_manager.h"
#include "battle/skills/status_effects.h"
#include "battle/units/factors.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "core/texts.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"

using namespace engine;
using enum eStageMonsterType;

COMPONENT(Enemy);

/// Seconds of its own time.
constexpr float redTime = 0.25f, shakeTime = 0.2f, flinchTime = 1.5f;
constexpr float shakeWidth = 0.1f;

static InGameManager& battle() { return *game().InGameManager(); }

// False without a row, and for a monster that is not a stage monster, whatever its rank. The
// choice between ordinary and boss bonuses for health and damage hangs on this.
bool Enemy::isBoss() const {
    return row() && row()->monster_type == eMonsterType::MT_STAGE_MONSTER && row()->stage_monster_type != SMT_NORMAL &&
           row()->stage_monster_type != SMT_BODYGUARD;
}

// The row has to be in characterData before SetupScale, which reads it through row(). The plain
// Setup() comes last because it uses the level and skins stored here.
void Enemy::Setup(const MonsterClass& as) {
    characterData = as.monster;
    ID = as.monster->id;
    characterType = as.monster->character_type;
    m_KingdomCompositionStageMapData = as.stage;
    m_iTargetLevel = as.level;
    skins_ = {as.skins.color, as.skins.weapon, as.skins.armor, as.monster->attachment_skin_name};
    SetupScale(as.scale);
    Setup();
}

void Enemy::Setup() {
    // row() casts without checking, so data of another kind must be turned away before its first
    // use below.
    if (!dynamic_cast<const MonsterData*>(characterData)) return;
    node().opacity = 1;
    characterSpine->SetupSkeletonDataAsset(row()->spine_name);
    SetupStatus(true);
    SetupCharacterSpine();
    ChangeState(eState::Idle);
}

void Enemy::SetupScale(float multiplier) { node().setScale(row()->standard_scale * multiplier); }

void Enemy::SetupCharacterSpine() { characterSpine->SetupSkin(row()->skin_name_base, skins_); }

/// What its stage gives a boss: percents of damage, hit points and speed, points of the rates.
Status Enemy::SetupStageBuff() const {
    Status buff;
    if (!battleMode().hasStageEffects) return buff;
    const auto& all = *game().NumericalControlManager();
    // The buff manager has taken this share off once already.
    const double left = std::max(0.0, factorOf(-percentOf(all.m_StageMonsterBuffReduce)));
    // Both ends are included, so the loop relies on the enum keeping the stage buffs together
    // between these two.
    for (int i = int(ESTATUS_TYPE::ST_DAMAGE); i <= int(ESTATUS_TYPE::ST_MOVE_SPEED); i++)
        buff.SetStatusValueByStatusType(ESTATUS_TYPE(i), percentOf(all.m_StageMonsterbuff[i]) * left);
    return buff;
}

void Enemy::SetupStatus(bool reset) {
    auto& all = *game().NumericalControlManager();
    Status level;
    game().DataManager()->calcData.GetMonsterStagePerStatus(level, row(), m_iTargetLevel);
    const Status buff = SetupStageBuff();
    status = level + buff;
    // The sum above suits rates, which count in points. The buffs of damage and hit points are
    // percents, so these start again from the level's value: 200 damage with buffs of 30 and 20
    // becomes 300.
    status.damage = level.damage * factorOf(buff.damage + percentOf(all.m_MonsterIncreaseDamage));
    status.healthPoint = level.healthPoint;
    // The party's reduction is taken from the stage's percent before multiplying: a buff of 50
    // against a reduction of 20 gives 1.3 times the hit points.
    if (row()->monster_type == eMonsterType::MT_STAGE_MONSTER)
        status.healthPoint *=
            factorOf(buff.healthPoint - percentOf(isBoss() ? all.m_BossMonsterHealth : all.m_NormalMonsterHealth));
    // Slower is always possible; faster only begins above a hundred percent.
    const double faster = buff.attackSpeed + percentOf(all.m_MonsterIncreaseAttackSpeed);
    status.attackSpeed = level.attackSpeed;
    // The value is a duration, so dividing by a factor below one slows the monster: -50 gives 0.5
    // and doubles it, 150 gives 2.5 and shortens it, 50 changes nothing. At -100 the factor would
    // be zero, which is why that bound is left out.
    if (faster > 100 || (faster < 0 && faster > -100)) status.attackSpeed /= factorOf(faster);
    status = changed(status);
    // Without a reset the monster keeps the hit points it has, so a change of bonuses in mid-fight
    // does not heal it.
    if (reset) m_curHP = status.healthPoint;
}

// --- states ---

void Enemy::begin(eState next) {
    switch (next) {
        case eState::Idle: return loop(row()->animation_name_idle, 1, 0);
        case eState::Move: return loop(row()->animation_name_move, 1, 0);
        case eState::Attack:
            // The blow lands when the movement is over, not at a moment of the clip.
            return act(row()->animation_name_attack, float(status.attackSpeed), [this] {
                // The target may have gone, or attacks may have been blocked, while the clip was
                // playing, so both are checked at its end.
                if (m_bBlockNormalAttack || !Target) return ChangeState(eState::Idle);
                if (!Target->isDead()) Target->TakeDamage(status.damage, eDamageType::ePhysics, this);
                // Striking can have consequences for this monster too. Only one that is still
                // attacking goes on to its next attack.
                if (state == eState::Attack) ChangeState(Target ? eState::Attack : eState::Idle);
            });
        // The spawner hears of the death before the clip starts and again when it is over; rewards
        // and clean-up hang on these two moments.
        case eState::Die: m_DieStartCallback(*this); return fall([this] { m_DieCompleteCallback(*this); });
        default: return;
    }
}

void Enemy::fall(std::function<void()> ended) { act(row()->animation_name_damaged, fallTime_, std::move(ended)); }

void Enemy::during(eState now) {
    const Character* hero = battle().CharacterManager->hero();
    const bool running = hero && hero->state == eState::Move;
    if (now == eState::Idle) {
        // With a target, an attackable monster holds its place even where the mode forbids it to
        // strike. The others drift closer while the hero runs.
        if (row()->is_attackable && Target) {
            if (battleMode().monstersStrike && !m_bBlockNormalAttack) ChangeState(eState::Attack);
        } else if (running) comeCloser();
    }
    if (now == eState::Move && hero && !running) comeCloser();
    if (now == eState::Die) {
        if (running) comeCloser();
        // With the default 1.5 seconds, a step of 0.15 takes off a tenth, so the monster has faded
        // out when its fall ends.
        node().opacity = std::max(0.f, node().opacity - time.step() / fallTime_);
    }
}

/// However wide the screen is, the way to the party takes the same time.
void Enemy::comeCloser() { node().setPosition(node().position() - Vec2{battle().groundSpeed() * time.step(), 0}); }

void Enemy::onFrame() {
    Character::onFrame();
    redFor_ = std::max(0.f, redFor_ - time.step());
    shakesFor_ = std::max(0.f, shakesFor_ - time.step());
    characterSpine->SetColor(redFor_ > 0 ? Colour{1, 0.45f, 0.42f} : Colour{});
    // Only the figure's node shakes. The monster's own node keeps the position that comeCloser()
    // gives it, and the offset returns to zero afterwards.
    characterSpine->node().setPosition({shakesFor_ > 0 ? visualRandom().insideCircle().x * shakeWidth : 0, 0});
}

void Enemy::SetScriptOnField() {
    const eStageMonsterType rank = row()->stage_monster_type;
    if (battleMode().isField || rank == SMT_NONE) return;
    const bool atNight = game().m_RaidType == ERAID_TYPE::RT_NIGHT_RAID;
    const std::string line = game().DataManager()->GetMonsterScript(
        true, rank == SMT_CONTINENTAL_BOSS, rank == SMT_MIDDLE_BOSS, atNight, row()->monster_tribe_type);
    if (line.empty()) return;
    // At a time scale of 2 the line gets 1 second; a scale below 1 does not stretch it beyond 2.
    const float seconds = 2 / std::max(1.f, GetTimeScale());
    battle().said(characterSpine->figure(), localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, line), seconds);
}

void Enemy::DropItem(const DropItemData& drop) {
    if (drop.itemDataBase) InGameObject_DropItem::DropItem(drop.itemDataBase, node().worldPosition());
}

void Enemy::DropItem(const std::vector<DropItemData>& drops) {
    for (const DropItemData& drop : drops)
        if (drop.itemDataBase) InGameObject_DropItem::ThrowItem(drop.itemDataBase, hitPoint(Foot));
}

// --- damage ---

double Enemy::raisedByAttacker(double amount, const Character& by) const {
    // The bonuses belong to the party's side, and an enemy's type would have no row in the table
    // further down.
    if (by.characterType == eCharacterType::CT_ENEMY) return amount;
    auto& all = *game().NumericalControlManager();
    // Each bonus multiplies what the ones before it left: 25 and then 20 percent make 1.5 times
    // the damage, not 1.45.
    amount *= factorOf(all.m_ALLKingdomMonsterAdditionalDamage);
    if (row()->monster_tribe_type < EMONSTER_TRIBE_TYPE::MTT_NONE)
        amount *= factorOf(calculatorsOf(row()->monster_tribe_type, all).additionalDamage);

    if (row()->monster_type == eMonsterType::MT_STAGE_MONSTER) {
        const NumericalCalculator* byRank[][2] = {
            // by eCharacterType, then ordinary or boss
            {&all.m_PlayerNormalMonsterAdditionalDamage, &all.m_PlayerBossMonsterAdditionalDamage},
            {&all.m_FairyNormalMonsterAdditionalDamage, &all.m_FairyBossMonsterAdditionalDamage},
            {&all.m_PartyNormalMonsterAdditionalDamage, &all.m_PartyBossMonsterAdditionalDamage}};
        amount *= factorOf(*byRank[int(by.characterType)][isBoss()]);
    }
    if (game().m_DungeonType != EDUNGEON_TYPE::DT_NONE) amount *= factorOf(all.m_LabyrinthDungeonAdditionalDamage);
    if (game().m_DungeonType == EDUNGEON_TYPE::DT_MONSTER_APPEARS_DUNGEON)
        amount *= factorOf(all.m_BossDungeonAdditionalDamage);
    return amount;
}

/// A dying monster still shows each blow, but has nothing left to lose.
void Enemy::TakeDamage(double amount, eDamageType type, Character* by) {
    if (!by || m_bBlockTakeDamage) return;
    const Character* hero = battle().CharacterManager->hero();
    const StatusEffects* carried = StatusEffects::on(*this);
    // The addition is a percentage of the attacker's own damage, not of this blow: a value of 20
    // with 500 damage adds 100.
    if (const auto* weak = carried ? carried->find(ESTATUS_EFFECT_TYPE::SET_WEAK) : nullptr)
        amount += by->status.damage * weak->m_OwnerMainValue * 0.01;
    const bool misses = carried && carried->count() > 3 && carried->find(ESTATUS_EFFECT_TYPE::SET_WINKER);
    // This comes after the effects were read, so one that starts with this blow first counts for
    // the next.
    if (!isDead()) battle().StatusEffectManager->rollProcs(*this, *by);

    Blow blow{raisedByAttacker(amount, *by), type};
    // Without a living hero, or with no hit points left, the blow skips the formula and is only
    // shown with its raised amount.
    if (hero && !hero->isDead() && m_curHP > 0) {
        blow = misses ? Blow{0, eDamageType::eMiss} : DamageCalculate(blow, *by);
        lose(blow.amount);
        if (!misses) flinch();
    }
    Damaged();
    battle().struck(*this, blow, *by);
    // Called before the death begins, so the killing blow is reported as a hit first.
    if (m_OnTakeDamageCallback) m_OnTakeDamageCallback(*this);
    // The exact comparison works because lose() sets a small remainder to zero. The second test
    // keeps a later hit from starting the death again.
    if (m_curHP == 0 && !isDead()) ChangeState(eState::Die);
}

/// It shakes, and turns red unless the party is running.
void Enemy::Damaged() {
    shakesFor_ = shakeTime;
    if (battle().CharacterManager->hero()->state != eState::Move) redFor_ = redTime;
}

/// An attack goes on.
void Enemy::flinch() {
    if (state == eState::Attack || isDead()) return;
    // The state itself does not change, only the clip. Afterwards begin() restarts the clip of
    // whatever state holds by then.
    characterSpine->PlayFor(row()->animation_name_damaged, flinchTime, [this] { begin(state); });
}

void Enemy::lose(double amount) {
    m_curHP -= amount;
    // A remainder of up to one point counts as dead: 100 less 99.2 leaves 0.8 and becomes 0.
    if (m_curHP <= 1) m_curHP = 0;
}

void Enemy::Release() {
    m_bCanAttackedTarget = false;
    // These lead back to the spawner, so they must not outlast the fight; spawnOne() sets them
    // anew on each spawn.
    m_DieStartCallback.clear();
    m_DieCompleteCallback.clear();
    m_OnTakeDamageCallback = nullptr;
    redFor_ = shakesFor_ = 0;
    characterSpine->SetColor(engine::Colour{});
    Character::Release();
}

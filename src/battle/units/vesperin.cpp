/*
 * Drives the hero: her status, her cycle of four strokes, her active skills, and how she is hurt,
 * dies and wins. Work hangs on state changes: begin starts a state's clip, and callbacks at its
 * hit or end deal damage and choose the next state. A skill first holds the battle clock during
 * its close-up and takes effect when that ends. Status changes pass through take, which also tells
 * the battle about them.
 */
#include "battle/units/vesperin.h"

#include "battle/battle_mode.h"
#include "battle/hud/pooled_effects.h"
#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/skills/status_effect_manager.h"
#include "battle/skills/status_effects.h"
#include "battle/units/enemy.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/factors.h"
#include "battle/units/hero_effects.h"
#include "battle/units/hero_stats.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/player_manager.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/timeline.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(Vesperin);

/// Seconds of her own time.
constexpr float fallTime = 1.5f, cheerTime = 1;

static InGameManager& battle() { return *game().InGameManager(); }

void Vesperin::parts(Binder& b) {
    Player::parts(b);
    b.maybe("MagicRunaway", m_MagicRunawayTR);  // the arena's hero has none
    b("Effect", effects_);
}

void Vesperin::Setup() {
    Setup_NoneChangeState();
    ChangeState(eState::Idle);
}

// For new stats and looks without disturbing the state she is in. The row comes first, as both
// later steps read it.
void Vesperin::Setup_NoneChangeState() {
    characterData = game().DataManager()->GetCharacterData(ID);
    SetupStatus(true);
    SetupCharacterSpine();
}

void Vesperin::SetupStatus(bool reset) {
    if (characterData) take(heroStats(*row(), game().UserManager()->m_UserCharacterData, modifiers()), reset);
}

void Vesperin::SetupStatus(UserCharacterData& saved, bool reset) {
    if (!characterData) return;
    NumericalControlManager& all = modifiers();
    Status stats = heroStats(*row(), saved, all);
    constexpr auto move = ESTATUS_TYPE::ST_MOVE_SPEED;
    const double bonus = percentOf(all.m_PlayerStatus[move]) - percentOf(all.m_StagePlayerDebuff[move]);
    // A higher bonus makes moveSpeed smaller. At -100 or below the bonus is ignored, which keeps
    // the divisor above zero.
    if (bonus > -100) stats.moveSpeed /= factorOf(bonus);
    take(stats, reset);
}

void Vesperin::take(const Status& stats, bool reset) {
    if (auto* carried = node().get<StatusEffects>(); carried && reset) carried->endAll();
    status = changed(stats);
    // After the new status is in place, so that health is filled up to the new maximum.
    if (reset) RefillHealPoint();
    battle().statsChanged(*this);
}

void Vesperin::RefillHealPoint() {
    // A refill also restarts the cycle, so the next stroke is the down strike.
    m_AttackCount = 0;
    Character::RefillHealPoint();
}

// --- states ---

void Vesperin::begin(eState next) {
    // A trail or other effect of the state before must not outlast it.
    effects_->StopAllEffectAnimation();
    switch (next) {
        case eState::Idle: return loop(row()->animation_name_idle);
        case eState::Move:
            m_AttackCount = 0;
            // The fight is over: a skill in its close-up is dropped, and the clock that it holds runs again.
            if (std::exchange(called_, nullptr)) battle().SetInGameScale(1);
            game().SoundManager()->PlayInGameSound("Boss_Tiger_Walk_Forward", true);
            return loop(row()->animation_name_move, float(status.moveSpeed), 0);
        case eState::Attack: return strike();
        case eState::Die: return died();
        case eState::Emotion: return act(row()->animation_name_win, cheerTime, [this] { cheered(); });
        default: return;
    }
}

void Vesperin::end(eState old) {
    if (old == eState::Move) game().SoundManager()->StopInGameSound();
    // Also when the stroke is cut short: a boost that stayed set would refuse every later tap.
    if (old == eState::Attack) m_BoostAttack = false;
}

void Vesperin::left(eState old) {
    // Closes what StartAttack opened in strike, also when the stroke was cut short.
    if (old == eState::Attack) battle().CharacterManager->CompleteAttack(this);
}

void Vesperin::during(eState now) {
    // Without auto click she stands idle until Attack is called.
    if (now == eState::Idle && hasLiveTarget() && !m_bBlockNormalAttack && game().m_bIsAutoClick)
        ChangeState(eState::Attack);
}

void Vesperin::onFrame() {
    Character::onFrame();
    m_bFever = isFeverOn();
    if (m_MagicRunawayTR) m_MagicRunawayTR->show(battle().m_bMagicRunawayMode);
    // healthRegen is a percentage of full health per second: with 200 health, a regen of 5 and a
    // step of 0.1 s she gains 200 * 5 * 0.01 * 0.1 = 1. It needs a target and stops at full
    // health.
    if (Target && !isDead() && status.healthRegen > 0 && m_curHP < status.healthPoint)
        m_curHP = std::min(status.healthPoint, m_curHP + status.healthPoint * status.healthRegen * 0.01 * time.step());
}

// --- strokes ---

/// The trail that belongs to a stroke: "attack/thrust" leaves "attack/L_thrust", or "D_" in the dark camp.
static std::string trailOf(std::string stroke, ECAMP_TYPE camp) {
    // A name without a slash gets the prefix at its front, since npos + 1 wraps to 0.
    return stroke.insert(stroke.find('/') + 1, camp == ECAMP_TYPE::CT_DARK ? "D_" : "L_");
}

void Vesperin::strike() {
    if (!Target) return ChangeState(eState::Idle);
    // The index is the stroke number that SkillManager and strokeLanded receive; the thrust must
    // stay at 3.
    const std::string strokes[] = {row()->animation_name_attack_down_strike, row()->animation_name_attack_up_strike,
                                   row()->animation_name_attack_turning_strike, row()->animation_name_attack_thrust};
    // Worked out at the start of the stroke: a buff or fever that begins before the hit counts
    // from the next stroke on.
    double damage = status.damage * damageBuffFactor();
    if (isFeverOn()) damage *= factorOf(percentOf(modifiers().m_FeverDamage) + feverPercent);

    battle().CharacterManager->StartAttack(this);
    m_BoostAttack |= game().m_bIsAutoBoostAttack;
    // Takes the current number and stores the next: at 3 this stroke is the thrust and 0 is kept
    // for the one after.
    const int stroke = std::exchange(m_AttackCount, (m_AttackCount + 1) % 4);
    const float seconds = float(status.attackSpeed / feverSpeed(modifiers()));
    // The passive and the sound come with the hit, but for the thrust at its start.
    constexpr int thrust = 3;
    // Captures by value, because the hit calls it after strike has returned.
    auto passive = [stroke, damage] {
        const bool along = battle().SkillManager->strikeAlong(stroke, damage);
        game().SoundManager()->PlayInGameSound(along ? "InGame_Girl_Sword_Skill" : "InGame_Girl_Sword", false);
    };
    act(
        strokes[stroke], seconds, [this] { strikeEnded(); },
        [this, stroke, damage, passive] {
            // Checked again, as the target may have gone since the stroke began. The landing is
            // reported even then.
            if (Target) {
                Target->TakeDamage(damage, eDamageType::ePhysics, this);
                if (stroke != thrust) passive();
            }
            battle().strokeLanded(stroke, damage);
        });
    effects_->PlayEffectAnimation(trailOf(strokes[stroke], row()->camp_type), seconds);
    if (stroke == thrust) passive();
    // Last, because it speeds up the clip and the trail that were started above.
    if (m_BoostAttack) boost();
}

void Vesperin::boost() {
    characterSpine->SetupTimeScale(2);
    effects_->setStrokeSpeed(2);
}

void Vesperin::strikeEnded() {
    m_BoostAttack = false;
    // Beaten means that her target is dead and no other enemy is alive.
    const bool beaten = Target && Target->isDead() && !battle().EnemyManager->GetCurLiveEnemy();
    // Not after a stage boss: the result grades the health that is left.
    const auto* monster = dynamic_cast<const Enemy*>(Target.get());
    const bool stageBoss =
        monster && monster->isBoss() && monster->row()->stage_monster_type != eStageMonsterType::SMT_GOLDEN_MONSTER;
    // The golden monster does not count as a stage boss, so beating it refills her health.
    if (beaten && !stageBoss) RefillHealPoint();
    // A dungeon is won with this stroke. A raid's end is up to its own rules.
    const bool won = beaten && monster && monster->row()->monster_type == eMonsterType::MT_DUNGEON_MONSTER &&
                     !battleMode().hasRaidPanel;
    ChangeState(won ? eState::Emotion : eState::Idle);
}

void Vesperin::Attack() {
    // A tap is refused while a boost is on, and with auto boost, where strokes are boosted anyway.
    if (isDead() || !hasLiveTarget() || m_bBlockNormalAttack || m_BoostAttack || game().m_bIsAutoBoostAttack) return;
    // Set before the state changes, since strike reads it to speed up the new stroke; a stroke
    // already running is sped up directly.
    m_BoostAttack = true;
    if (state == eState::Attack) boost();
    else ChangeState(eState::Attack);
}

// --- skills ---

void Vesperin::UsePlayerSkill(int skillId) {
    const auto* skill = game().DataManager()->serializablePlayerSkillData.find(skillId);
    if (m_bBlockSkillAttack || !skill) return;
    // Used now rather than lost. It sets the clock going again, so it must come before the scale
    // of 0 below.
    ActiveSkill();  // one whose close-up is still on
    called_ = skill;
    battle().SetInGameScale(0);
    battle().skillCalled(*this, *skill);
    BattleEffect* flash = PoolingObject_SpecialAttack::ShowEffect(nullptr, hitPoint(Head));
    // With no close-up nothing would call back later, and the clock would stay at 0.
    if (!flash) return ActiveSkill();
    // The number ties the callback to its own call: if call 2 comes during close-up 1, the end of
    // close-up 1 finds calls_ at 2 and leaves the new skill waiting.
    flash->OnEndAnimation = [hero = Part(this), call = ++calls_] {
        if (hero && hero->calls_ == call) hero->ActiveSkill();
    };
}

void Vesperin::ActiveSkill() {
    // Emptied first, so the skill is used once even if this is called again. After a move has
    // dropped it, there is nothing to do.
    const PlayerSkillData* skill = std::exchange(called_, nullptr);
    if (!skill) return;
    battle().SetInGameScale(1);
    battle().SkillManager->useSkill(*skill, *this);
}

void Vesperin::SetActiveBlessingYou(const BlessingYouBuffData* buffData, bool bActive) {
    // Runs for a blessing that ends as well as for one that starts; the reset ends carried effects
    // and refills her health.
    if (buffData) SetupStatus(true);
    effects_->showBlessing(bActive ? buffData : nullptr);
}

// --- damage ---

void Vesperin::TakeDamage(double amount, eDamageType type, Character* by) {
    // A hit without an attacker is ignored, as the steps below need one.
    if (isDead() || !by || m_bBlockTakeDamage) return;
    battle().StatusEffectManager->rollAilments(*this, *by);
    if (isDead()) return;  // of an ailment's immediate hit

    auto& all = *game().NumericalControlManager();
    if (auto* monster = dynamic_cast<Enemy*>(by); monster && monster->row()) {
        // The reductions divide one after the other: factors of 1.25 and 2 turn 1000 into 800 and
        // then 400. They apply before DamageCalculate.
        if (monster->isBoss()) amount /= factorOf(all.m_BossMonsterDamageReduce);
        const EMONSTER_TRIBE_TYPE tribe = monster->row()->monster_tribe_type;
        if (tribe < EMONSTER_TRIBE_TYPE::MTT_NONE) amount /= factorOf(calculatorsOf(tribe, all).damageReduction);
    }
    const Blow blow = DamageCalculate({amount, type}, *by);
    m_curHP -= blow.amount;
    // Less than one point counts as none, so 0.4 becomes 0 and the exact comparison below holds.
    if (m_curHP < 1) m_curHP = 0;
    // Reported before she changes to Die, so the blow is known before its consequences.
    battle().struck(*this, blow, *by);
    if (m_curHP == 0) ChangeState(eState::Die);
}

void Vesperin::died() {
    if (Target) {
        // The opponent lets go of her first; otherwise it would go on attacking someone who has
        // fallen.
        Target->Target = nullptr;
        if (!Target->isDead()) Target->ChangeState(eState::Idle);
    }
    Target = nullptr;
    battle().InGameTimeManager->m_bCheckBossChallengeTime = false;
    // A lost fight also ends the automatic boss challenge, so she does not run straight into the
    // next one.
    game().m_bIsAutoBossChallenge = false;
    battle().SetActiveAutoBossChallange(false, false);
    // The outcome waits for the fall of 1.5 s; until then the fight is not reported as lost.
    act(row()->animation_name_die, fallTime, [this] {
        if (!battleMode().isField) {
            battle().fightEnded(false);
            return battle().PlayerManager->DiePlayer();
        }
        // On the road she revives in place and walks on.
        RefillHealPoint();
        battle().CharacterManager->RestartAllCharacter();
    });
}

void Vesperin::cheered() {
    // On the road there is no fight to end, so she goes back to Idle.
    if (battleMode().isField) return ChangeState(eState::Idle);
    // The stage is cleared before the victory is reported.
    if (battleMode().clearsStage) battle().ClearStage();
    battle().fightEnded(true);
}

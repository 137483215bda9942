/*
 * Keeps the status effects that a unit carries, and turns them into stat changes, barred actions
 * and damage over time. A table gives the rule for each type. receive adds an effect, works out
 * the stats and bars, announces it and lets it begin; onFrame advances the timers, deals the ticks
 * and calls end when time is up or the giver is gone. A unit carries at most one effect of a type,
 * and the names of the stat changes and the lookups by type depend on that.
 */
#include "battle/skills/status_effects.h"

#include "battle/in_game_manager.h"
#include "battle/skills/status_effect_manager.h"
#include "core/game_manager.h"
#include "engine/tree/node.h"

using enum ESTATUS_TYPE;
using enum ESTATUS_EFFECT_TYPE;
using Changes = std::vector<StatChange>;

namespace {

// Single bits, so that workOut can join the bars of several effects with a bitwise or.
enum Bars { Nothing = 0, Attacks = 1, Skills = 2, Wounds = 4, Effects = 8 };

// A row with a type alone, such as SET_CURSE or SET_REFLECT, changes nothing here; those two work
// through StatusEffectManager.
struct Rule {
    // Labels the row only: ruleOf goes by position, so the rows must keep the order of the enum.
    // The size check below notices a missing row, but not two that are swapped.
    ESTATUS_EFFECT_TYPE type;
    int bars = Nothing;                         ///< what its carrier cannot do or suffer
    bool hits = false;                          ///< hurts at once, by its main amount in percent of all hit points
    bool bleeds = false;                        ///< and each second, by the row's amount for that
    Changes (*changes)(double main) = nullptr;  ///< of its carrier's stats
    Changes (*gives)(double main) = nullptr;    ///< and of those of whoever caused it
    bool takes = false;                         ///< `changes` gets the row's opponent amount, not the main one
};

StatChange points(ESTATUS_TYPE stat, double amount) { return {stat, amount}; }
// A loss of 30 gives a factor of 0.7, and one beyond 100 stops at 0 instead of turning negative.
// The speed helper has a floor too, so attacks take at most ten times as long.
StatChange percent(ESTATUS_TYPE stat, double more) { return {stat, 0, std::max(0.0, 1 + more / 100)}; }
/// The time between two attacks; slower is a negative one.
StatChange speed(double more) { return {ST_ATTACK_SPEED, 0, 1 / std::max(0.1, 1 + more / 100)}; }

// clang-format off
const Rule rules[] = {
    {SET_RESTRAINT, Attacks},
    {.type = SET_STEAL, .changes = [](double v) { return Changes{speed(-v)}; }, .gives = [](double v) { return Changes{speed(v)}; }, .takes = true},
    {SET_SILENCE, Skills},
    {.type = SET_MAJOR_BLOOD, .hits = true, .bleeds = true},
    {.type = SET_CONCUSSION, .bleeds = true},
    {.type = SET_OVERDOSE, .bleeds = true},
    {SET_STUN, Attacks | Skills},
    {SET_PETRIFICATION, Attacks | Skills | Wounds},
    {.type = SET_FEAR, .bars = Skills, .bleeds = true},
    {SET_SLEEP, Attacks | Skills},
    {.type = SET_WEAKENING, .bars = Skills, .changes = [](double v) {
         Changes all;
         // Covers whatever the enum has between these two, so a stat inserted there is weakened as
         // well.
         for (int stat = int(ST_CRITICAL_CHANCE); stat <= int(ST_DODGE_RATE); stat++) all.push_back(points(ESTATUS_TYPE(stat), -v));
         // Magic armor is reached by its field, with ST_NONE in place of a stat.
         all.push_back({.stat = ST_NONE, .plus = -v, .field = &Status::magicArmorRate});
         return all;
     }},
    {SET_CURSE},
    {.type = SET_HANGOVER, .hits = true, .changes = [](double v) { return Changes{speed(-v)}; }, .takes = true},
    {.type = SET_SURPRISE_ATTACK, .changes = [](double v) { return Changes{points(ST_CRITICAL_DAMAGE_RESISTANT, -v)}; }},
    {SET_OVERCOME, Effects},
    {SET_REFLECT},
    {.type = SET_WEAKNESS, .changes = [](double v) { return Changes{points(ST_CRITICAL_CHANCE, -v)}; }},
    {SET_STIFFNESS, Attacks | Skills},
    {.type = SET_DEFENSE, .changes = [](double v) { return Changes{points(ST_ARMOR_RATE, v)}; }},
    {.type = SET_HIT, .changes = [](double v) { return Changes{points(ST_HIT_RATE, v)}; }},
    {.type = SET_LETHARGY, .changes = [](double v) { return Changes{points(ST_ARMOR_RATE, -v)}; }},
    {.type = SET_SPEED_OF_ATTACK, .changes = [](double v) { return Changes{speed(v)}; }},
    {.type = SET_RUNAWAY, .changes = [](double) { return Changes{percent(ST_DAMAGE, 100)}; }},
    {.type = SET_FORESIGHT, .changes = [](double) { return Changes{points(ST_CRITICAL_CHANCE, 3)}; }},
    {.type = SET_SLOWDOWN, .changes = [](double v) { return Changes{speed(-v)}; }},
    {.type = SET_EVASION, .changes = [](double v) { return Changes{points(ST_DODGE_RATE, v)}; }},
    {SET_TAUNT, Skills},
    {.type = SET_AMBITION, .changes = [](double v) { return Changes{percent(ST_DAMAGE, -v)}; }},
    {SET_WEAK},
    {.type = SET_FROSTBITE, .changes = [](double v) { return Changes{points(ST_ARMOR_RATE, -v), speed(-v)}; }},
    {.type = SET_BLIND, .changes = [](double v) { return Changes{points(ST_HIT_RATE, -v)}; }},
    {SET_WINKER},
    {.type = SET_MAGIC_STIGMA, .changes = [](double v) { return Changes{points(ST_CRITICAL_DAMAGE, v)}; }},
    {.type = SET_DESTROY_ARMOR, .changes = [](double v) { return Changes{points(ST_ARMOR_RATE, -v)}; }},
    {.type = SET_WEAPON_DESTRUCTION, .changes = [](double v) { return Changes{percent(ST_DAMAGE, -v)}; }},
    {.type = SET_SMITE, .changes = [](double v) { return Changes{percent(ST_DAMAGE, v)}; }},
    {.type = SET_CRITICAL_DAMAGE, .changes = [](double v) { return Changes{points(ST_CRITICAL_CHANCE, v)}; }},
    {SET_FASCINATION, Attacks | Skills},
};
// clang-format on
static_assert(std::size(rules) == size_t(SET_NONE));

const Rule& ruleOf(const StatusEffect& effect) { return rules[int(effect.type())]; }
// Made from the type alone, so workOut, Begin and Release arrive at the same name without storing
// it.
std::string sourceOf(const StatusEffect& effect) { return "status_effect_" + std::to_string(int(effect.type())); }
StatusEffectManager& manager() { return *game().InGameManager()->StatusEffectManager; }

double shareOf(const Character& carrier, double percent) { return carrier.status.healthPoint * percent * 0.01; }

// Without a giver there is no damage, as the blow is dealt in the giver's name.
void hurt(const StatusEffect& effect, double damage) {
    if (damage > 0 && effect.m_Owner && effect.m_Target)
        effect.m_Target->TakeDamage(damage, eDamageType::eMagic, effect.m_Owner);
}

}  // namespace

// The target and the damage per tick stay unset until receive fills them in.
StatusEffect StatusEffect::of(const StatusEffectData& row, Character* owner) {
    return {.m_StatusEffectData = &row,
            .m_Owner = owner,
            .m_OwnerMainValue = row.default_main_effect_value,
            .m_fActivationProbability = float(row.default_activation_probability),
            .m_fDurationLength = float(row.default_duration)};
}

// Runs once, on the copy that receive holds and not on the one in the list, so ending other
// effects from here cannot pull it away. m_Target must be set by then.
void StatusEffect::Begin() const {
    const Rule& rule = ruleOf(*this);
    Character& carrier = *m_Target;
    if (rule.gives && m_Owner) m_Owner->put(sourceOf(*this), rule.gives(m_OwnerMainValue));
    if (type() == SET_RUNAWAY) carrier.m_curHP *= 0.5;
    // Ends the other effects only above a threshold: with an amount of 30 and a maximum of 1000,
    // she needs more than 300 hit points.
    if (type() == SET_OVERCOME && carrier.m_curHP > carrier.status.healthPoint * m_OwnerMainValue * 0.01)
        StatusEffects::of(carrier).endAll(SET_OVERCOME);
    // Takes the amount from the row, not m_OwnerMainValue. With 2000 hit points and an amount of
    // 10 it deals 200.
    if (rule.hits) hurt(*this, shareOf(carrier, m_StatusEffectData->default_main_effect_value));
}

bool StatusEffect::Update(float time) {
    m_fCurDuration += time;
    m_fCurPerSecond += time;
    if (m_fCurPerSecond < 1) return false;
    // Starts from zero and drops the rest: steps of 0.4 tick at 1.2 and 2.4, and a single step of
    // 2.5 ticks once.
    m_fCurPerSecond = 0;
    return true;
}

// Takes back both sides: the carrier's changes, and what Begin gave to whoever caused it.
void StatusEffect::Release() const {
    if (m_Target) m_Target->withdraw(sourceOf(*this));
    if (ruleOf(*this).gives && m_Owner) m_Owner->withdraw(sourceOf(*this));
}

StatusEffects& StatusEffects::of(Character& unit) { return unit.node().need<StatusEffects>(); }
const StatusEffects* StatusEffects::on(const Character& unit) { return unit.node().get<StatusEffects>(); }

// The pointer leads into carried_ and is good only until the list changes.
const StatusEffect* StatusEffects::find(ESTATUS_EFFECT_TYPE type) const {
    for (const StatusEffect& effect : carried_)
        if (effect.type() == type) return &effect;
    return nullptr;
}

bool StatusEffects::receive(StatusEffect effect) {
    // A second effect of a type is refused and does not renew the first. Types from SET_NONE on
    // have no rule, so they must be turned away before ruleOf is called.
    if (find(effect.type()) || unit().isDead() || effect.type() >= SET_NONE) return false;
    effect.m_Target = &unit();
    // Fixed on receipt: 3 percent of 2000 hit points stays 60 per tick, even if the maximum
    // changes later.
    if (ruleOf(effect).bleeds)
        effect.m_dContinuousDamage = shareOf(unit(), effect.m_StatusEffectData->default_duration_per_effect_value);
    carried_.push_back(effect);
    // Comes before Begin, so its stat changes and bars already hold when the first damage falls.
    workOut();
    manager().received(unit(), *effect.m_StatusEffectData);
    effect.Begin();
    return true;
}

void StatusEffects::end(ESTATUS_EFFECT_TYPE type) {
    const StatusEffect* found = find(type);
    if (!found) return;
    // Copied because the erase below destroys the entry that found points to, while Release and
    // the event still need it.
    const StatusEffect effect = *found;
    std::erase_if(carried_, [type](const StatusEffect& one) { return one.type() == type; });
    effect.Release();
    // Follows the erase, so the bars are rebuilt from the effects that remain.
    workOut();
    manager().ended(unit(), *effect.m_StatusEffectData);
}

void StatusEffects::endAll(ESTATUS_EFFECT_TYPE but) {
    // The types are gathered first, because end erases from the list that would be looped over.
    std::vector<ESTATUS_EFFECT_TYPE> ending;
    for (const StatusEffect& effect : carried_)
        if (effect.type() != but) ending.push_back(effect.type());
    for (auto type : ending) end(type);
}

void StatusEffects::onDisabled() {
    // Ending an effect properly announces it through the manager, so this needs a battle that
    // still has one.
    const InGameManager* battle = game().InGameManager();
    if (battle && battle->StatusEffectManager && game().DataManager()) endAll();
    else carried_.clear();  // the battle itself is going
}

// Builds the bars anew from all carried effects, so one that ends cannot lift a bar that another
// still holds: when stun ends during sleep, attacks and skills stay blocked.
void StatusEffects::workOut() {
    int bars = Nothing;
    for (const StatusEffect& effect : carried_) {
        const Rule& rule = ruleOf(effect);
        bars |= rule.bars;
        // With SET_STEAL the carrier is slowed by the row's opponent amount, while Begin speeds up
        // the thief by the main one.
        const double amount =
            rule.takes ? effect.m_StatusEffectData->default_opponent_effect_value : effect.m_OwnerMainValue;
        if (rule.changes) unit().put(sourceOf(effect), rule.changes(amount));
    }
    // The four flags are overwritten each time, so a value set elsewhere lasts only until the next
    // effect comes or goes.
    unit().m_bBlockNormalAttack = bars & Attacks;
    unit().m_bBlockSkillAttack = bars & Skills;
    unit().m_bBlockTakeDamage = bars & Wounds;
    unit().m_bAntiStatusEffect = bars & Effects;
}

void StatusEffects::onFrame() {
    // A tick is a blow, which can bring and end other effects: the list may change in between.
    for (const StatusEffect& copy : std::vector(carried_)) {
        // The timers must advance in the list's own entry, not in the copy. It is missing if an
        // earlier tick of this frame ended it.
        const auto effect = std::ranges::find(carried_, copy.type(), &StatusEffect::type);
        if (effect == carried_.end()) continue;
        // An effect does not outlive whoever caused it, and it deals no last tick then.
        const bool orphaned = !copy.m_Owner || copy.m_Owner->isDead() || unit().isDead();
        const bool ticks = !orphaned && effect->Update(unit().time.step());
        // Settled before the damage, since a blow can change the list and leave the iterator
        // invalid; after it only the copy is used. A tick due in the last frame is still dealt.
        const bool isOver = orphaned || effect->m_fCurDuration >= effect->m_fDurationLength;
        if (ticks) hurt(copy, copy.m_dContinuousDamage);
        if (isOver) end(copy.type());
    }
}

/*
 * Runs one use of an active skill until it returns to the pool, either as a series of strikes or
 * as a timed change of stats. UseSkill picks the path by the skill's rule: a damage skill goes
 * through Attack and leaves rule_ null, while a buff sets rule_ and calls help at once or, for a
 * transformation, later from onFrame. From then on onFrame follows the unit, advances m_fTime and
 * makes the strikes that are due. Release takes back what was put under source_, so a use has to
 * end through it.
 */
#include "battle/skills/skill_obj.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "battle/skills/skill_rules.h"
#include "battle/units/factors.h"
#include "battle/units/fairy.h"
#include "battle/units/fairy_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/tree/node.h"
#include "engine/widgets/motion.h"
#include "growth/dresser.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(SkillObj);
COMPONENT(Skill_FairySword);

/// Seconds of a transformation before it can be seen, and as many after it.
constexpr float transformingTime = 0.8f;

static const char* transformation(const PlayerSkillData& skill) {
    return skill.camp_type == ECAMP_TYPE::CT_DARK ? "return_d" : "return_l";
}

// The length counts for Attack alone: UseSkill replaces m_Duration with the row's duration, though
// an attack's clip still plays for lasts_.
void SkillObj::settings(Settings& s) {
    PoolingObject::settings(s);
    s("length", lasts_);
    s("first-hit", firstHit_);
    s("at-owner", atOwner_);
    s("at-head", atHead_);
    s("falls-from", fallsFrom_);
}

void SkillObj::UseSkill(const PlayerSkillData& skill, Vesperin& hero) {
    const SkillManager& known = *game().InGameManager()->SkillManager;
    auto& all = *game().NumericalControlManager();
    const SkillRule* rule = skillRule(skill.id);
    if (!rule || !known.mine(skill.id)) return Release();
    const double value = known.GetPlayerSkillValue(skill), amplified = percentOf(all.m_PlayerAllSkill);
    if (rule->damage) {
        if (!hero.hasLiveTarget()) return Release();
        // Attack sets up a single hit over lasts_, so the row's duration and the ten hits must be
        // set after it. By rule 500004, a value of 5 amplified by 20 gives 6 times the hero's
        // damage, of which each hit deals a tenth.
        Attack(skill, hero.status.damage * rule->damage(value, amplified), hero, *hero.Target);
        m_Duration = skill.duration;
        m_totalAttackCount = 10;
        return strike();
    }
    rule_ = rule;
    skill_ = &skill;
    m_Owner = &hero;
    m_Target = &hero;
    if (rule->helpsFairy) m_Target = game().InGameManager()->FairyManager->m_Fairy.get();
    if (!m_Target) return Release();
    // The bonuses are added as points, not multiplied: a value of 10 with 20 amplified and 5 for
    // the transformation gives 35.
    value_ = value + (rule->isAmplified ? amplified : 0) + (rule->transforms ? percentOf(all.m_PlayerChangeSkill) : 0);
    SetTimeScale(hero.GetTimeScale());
    m_fTime = 0;
    // A transformation with a duration of 10 runs for 11.6: help comes at 0.8, the clip plays
    // again at 10, and the release follows at 11.6.
    m_Duration = skill.duration + (rule->transforms ? 2 * transformingTime : 0);
    follow();
    closing_ = false;
    static int uses = 0;
    // The counter is shared by all skill objects. The name must be ready before
    // putKingdomModifiers and help use it, and must not change before Release withdraws it.
    source_ = std::to_string(skill.id) + " " + std::to_string(++uses);
    putKingdomModifiers();
    if (rule->transforms) play(transformation(skill), transformingTime);
    else help();
}

void SkillObj::play(const std::string& clip, float seconds) {
    Figure* figure = node().first<Figure>();
    if (!figure || clip.empty()) return;
    // m_fTime runs m_fTimeScale times as fast, so at a scale of 2 a clip of 0.8 seconds has to
    // play in 0.4. The scale must therefore be set before a clip starts.
    figure->playFor(clip, seconds / m_fTimeScale, [] {});
}

void SkillObj::Attack(const PlayerSkillData& skill, double damage, Character& owner, Character& target) {
    skill_ = &skill;
    m_Owner = &owner;
    m_Target = &target;
    m_dDamage = damage;
    SetTimeScale(owner.GetTimeScale());
    m_fTime = 0;
    m_Duration = lasts_;
    m_curAttackCount = 0;
    m_totalAttackCount = 1;
    follow();
    const bool dark = game().UserManager()->m_UserCharacterData.campType == ECAMP_TYPE::CT_DARK;
    play(dark ? skill.dark_spine_animation_name : skill.light_spine_animation_name, lasts_);
}

void SkillObj::putKingdomModifiers() {
    auto& all = *game().NumericalControlManager();
    const double amounts[] = {skill_->tribe_damage_reduction_brave_kingdom,
                              skill_->tribe_damage_reduction_sweet_kingdom, skill_->tribe_damage_reduction_thorn_kindom,
                              skill_->tribe_damage_reduction_darkness_kingdom};
    std::vector<Bonus> bonuses;
    // The index becomes the tribe, so the amounts must stay in the order of EMONSTER_TRIBE_TYPE.
    for (int tribe = 0; tribe < int(std::size(amounts)); tribe++) {
        const KingdomCalculators kingdom = calculatorsOf(EMONSTER_TRIBE_TYPE(tribe), all);
        if (rule_->shields) bonuses.push_back({kingdom.damageReduction, amounts[tribe]});
        if (rule_->exposes) bonuses.push_back({kingdom.additionalDamage, amounts[tribe]});
    }
    all.put(source_, bonuses);
}

void SkillObj::help() {
    helps_ = true;
    // Read before the changes are put, to measure the gain: with 400 of 1000 hit points and a
    // maximum that rises to 2000, she goes to 1400.
    const double before = m_Target->status.healthPoint;
    m_Target->put(source_, rule_->changes(value_));
    // What the maximum gains, the current hit points gain too. Healing can lift them above the maximum.
    const double given = rule_->heals ? before * value_ * 0.01 : m_Target->status.healthPoint - before;
    m_Target->m_curHP += std::max(given, 0.0);
    // The casts hold because the row with feverAttack also has helpsFairy, and the rows with
    // transforms do not.
    if (rule_->feverAttack) static_cast<Fairy&>(*m_Target).m_bCanFeverAttack = true;
    if (rule_->transforms) dress(static_cast<Vesperin&>(*m_Target));
}

// Changes a copy of her outfit; Release calls SetupCharacterSpine to end the disguise.
void SkillObj::dress(Vesperin& hero) {
    Outfit outfit = outfitOf(*hero.characterData);
    // Of what she wears, only sword and shield stay.
    outfit.pieces[Outfit::Helmet].clear();
    outfit.pieces[Outfit::Coat] = skill_->skin_name_body;
    outfit.pieces[Outfit::Shoes] = skill_->skin_name_foot;
    outfit.pieces[Outfit::Hair] = skill_->skin_name_hair;
    outfit.pieces[Outfit::Face] = skill_->skin_name_face;
    hero.characterSpine->SetupSkin(outfit.base, outfit.pieces);
}

void SkillObj::strike() {
    // A hit counts even if the target is dead or gone, so the series still runs out on time.
    m_curAttackCount++;
    const auto kind = skill_->skill_property == ESKILL_PROPERTY::SP_NONE ? eDamageType::ePhysics
                                                                         : eDamageType(int(skill_->skill_property));
    if (m_Target && !m_Target->isDead()) m_Target->TakeDamage(m_dDamage / m_totalAttackCount, kind, m_Owner);
}

void SkillObj::follow() {
    const Character& unit = *(atOwner_ ? m_Owner : m_Target);
    Vec2 at = unit.hitPoint(atHead_ ? Character::Head : Character::Foot);
    // With a duration of 0.6 it is halfway down at 0.1, since 3 * 0.1 / 0.6 is 0.5, and lands at
    // 0.2.
    if (fallsFrom_ > 0)  // it lands after a third of its time
        at = mix(unit.hitPoint(Character::Head) + Vec2{0, fallsFrom_}, at, clamp01(3 * m_fTime / m_Duration));
    node().setWorldPosition(at);
    node().order = m_Target->node().order + 2;
}

void SkillObj::onFrame() {
    const auto& watched = rule_ && rule_->endsWithFairy ? m_Target : m_Owner;
    if (!watched || watched->isDead() || m_fTime >= m_Duration) return Release();
    // A buff needs both units to go on. An attack that loses its target stays where it is until
    // its time is up.
    if (!m_Owner || (rule_ && !m_Target)) return Release();
    if (m_Target) follow();
    m_fTime += frameTime().step() * m_fTimeScale;
    if (rule_) {
        // Only a transformation gets here without its stats, since UseSkill calls help at once for
        // other buffs.
        if (!helps_ && m_fTime >= transformingTime) help();
        if (rule_->transforms && m_fTime >= skill_->duration && !std::exchange(closing_, true))
            play(transformation(*skill_), transformingTime);
        return;
    }
    // A loop, because a long frame can owe several hits: with ten hits over 2 seconds, the first
    // already made and firstHit_ at 0, a frame of 0.5 makes those of 0.2 and 0.4.
    while (m_curAttackCount < m_totalAttackCount &&
           m_fTime >= firstHit_ + m_Duration * float(m_curAttackCount) / float(m_totalAttackCount))
        strike();
}

void SkillObj::Release() {
    if (rule_) game().NumericalControlManager()->withdraw(source_);
    // helps_ is set only while rule_ is, so rule_ must stay until this block is done. A
    // transformation released before its delay is over has no stats or skins to take back.
    if (std::exchange(helps_, false)) {
        if (m_Target) m_Target->withdraw(source_);
        if (rule_->feverAttack && m_Target) static_cast<Fairy&>(*m_Target).m_bCanFeverAttack = false;
        if (rule_->transforms && m_Target) m_Target->SetupCharacterSpine();
    }
    rule_ = nullptr;
    m_Owner = m_Target = nullptr;
    PoolingObject::Release();
}

/*
 * Plays one strike on a target and deals its damage, either with a burst of particles or with a
 * skeleton clip. Attack() looks up the skill's row, stores owner, target and damage, and only then
 * calls the virtual start(), which relies on them. The particle kind hits inside start() and ends
 * by time; the clip kind hits on the clip's events. A strike that cannot run goes straight to
 * Release().
 */
#include "battle/skills/stroke_strikes.h"

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "core/game_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/world/particles.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(Skill_Down_Strike);
COMPONENT(Skill_Up_Strike);
COMPONENT(Skill_Turning_Strike);
COMPONENT(Skill_Thrust);

void StrokeStrike::Attack(double damage, Character* owner, Character* target) {
    const SkillManager& known = *game().InGameManager()->SkillManager;
    const PlayerSkillData* skill = known.row(skillId_);
    if (!owner || !target || owner->characterType != eCharacterType::CT_PLAYER) return Release();
    const ECAMP_TYPE camp = game().UserManager()->m_UserCharacterData.campType;
    const bool dark = camp == ECAMP_TYPE::CT_DARK;
    if (!skill || !known.mine(skillId_) || (!dark && camp != ECAMP_TYPE::CT_LIGHT)) return Release();
    m_owner = owner;
    m_target = target;
    dDamage = damage;
    SetTimeScale(owner->GetTimeScale());
    // SP_NONE leaves the damage type as it was, physical at first. Otherwise the number is carried
    // over as it is, so the two enums must agree in their values.
    if (skill->skill_property != ESKILL_PROPERTY::SP_NONE) m_damageType = eDamageType(int(skill->skill_property));
    start(dark ? skill->dark_spine_animation_name : skill->light_spine_animation_name, dark);
}

void StrokeStrike::placeAt(Character::HitPoint point, float scale) {
    node().setWorldPosition(m_target->hitPoint(point));
    node().setScale(scale);
    node().order = m_target->node().order + 2;
}

void StrokeStrike::hit() { m_target->TakeDamage(dDamage, m_damageType, m_owner); }

void StrokeStrike::Release() {
    m_owner = m_target = nullptr;
    SkillObj::Release();
}

// --- the down strike and the up strike ---

void ParticleStrike::parts(Binder& b) { b.each("Particle", m_Partices); }

void ParticleStrike::start(const std::string&, bool) {
    m_fTime = 0;
    m_totalDuration = GetDuration();
    placeAt(Character::Body, 1);
    PlayParticle();
    hit();
}

float ParticleStrike::GetDuration() const {
    float longest = 0;
    for (auto& emitter : m_Partices) longest = std::max(longest, emitter->length());
    return longest;
}

void ParticleStrike::PlayParticle() {
    for (auto& emitter : m_Partices) {
        emitter->node().show();
        // The whole output comes at once: a rate of 20 over 0.5 s gives 10 particles.
        emitter->burst(int(emitter->rate * emitter->length()));
    }
}

void ParticleStrike::StopAllParticle() {
    for (auto& emitter : m_Partices) emitter->node().hide();
}

void ParticleStrike::onFrame() {
    // Time is added only while there is an owner. Without emitters the total is 0, so the first
    // frame ends the strike.
    if (!m_owner || (m_fTime += frameTime().step() * m_fTimeScale) >= m_totalDuration) Release();
}

// --- the turning strike and the thrust ---

void AnimatedStrike::parts(Binder& b) { b("SkeletonAnim", m_skeletonAnimControl); }

void AnimatedStrike::Init() {
    m_skeletonAnimControl->EventFunc.add(
        this, [this](const PlayingClip&, const std::string& event) { HandleEventFunc(event); });
    m_skeletonAnimControl->OnComplete.add(this, [this](const PlayingClip&) { HandleComplete(); });
}

void AnimatedStrike::start(const std::string& clip, bool) {
    if (!m_skeletonAnimControl->FindAnimation(clip)) return Release();
    placeAt(Character::Body, 0.5f);
    m_skeletonAnimControl->SetAnimation(0, clip, false, m_fTimeScale);
}

void Skill_Thrust::start(const std::string& clip, bool dark) {
    AnimatedStrike::start(clip, dark);
    // The base start() has placed it on the body at half size; the light camp's clip moves to the
    // foot at double size. If the clip was missing, Release() has emptied m_target, which
    // placeAt() would dereference.
    if (m_target && !dark) placeAt(Character::Foot, 2);
}

void AnimatedStrike::HandleEventFunc(const std::string& event) {
    // Each "Hit" event deals the full damage, so a clip with two of them hits twice.
    if (event == "Hit" && m_target && !m_target->isDead() && m_target->characterType == eCharacterType::CT_ENEMY) hit();
}

void AnimatedStrike::onFrame() {
    if (!m_owner) Release();
}

void AnimatedStrike::Release() {
    m_skeletonAnimControl->StopCurAnimation();
    StrokeStrike::Release();
}

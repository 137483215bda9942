/*
 * Runs the summoner's attacks and the two weapons that circle her. While she walks she takes over
 * a shared target and stops as soon as it is alive, which lets the base begin the attack. strike
 * then either launches the special attack or sends a shot from the present place of each weapon.
 * The shots carry the damage, so her own attack clip has no hit of its own.
 */
#include "battle/units/summoner.h"

#include <numbers>

#include "battle/units/attack_obj.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"
#include "growth/dresser.h"

using namespace engine;

COMPONENT(Character_Summoner);

constexpr float m_fRotateSpeed = 100, radius = 1.3f;  // degrees a second; world units

void Character_Summoner::parts(Binder& b) {
    Party::parts(b);
    b.each("Weapon", m_WeaponObjTR);
}

/// Unlike the others, she keeps a special attack that a quest scene has ordered.
void Character_Summoner::SetupStatus(bool reset) {
    const bool ordered = m_bMustSpecailAttack;
    Party::SetupStatus(reset);
    m_bMustSpecailAttack = ordered;
}

/// The weapons take the look of her weapon costume; the one that is part of her figure is hidden.
void Character_Summoner::SetupCharacterSpine() {
    if (!row()) return;
    Outfit outfit = outfitOf(*row());
    const std::string& worn = outfit.pieces[Outfit::Weapon];
    const std::string look = worn == "02_weapon/weapon_c1" ? "c_" : worn == "02_weapon/weapon_ex" ? "ex_" : "";
    int number = 0;
    // Numbered from 1 in the order of the list: with the look "c_" the sprites end in "c_01" and
    // "c_02".
    for (auto& weapon : m_WeaponObjTR) weapon->setSprite("fx/summoner_weapon_" + look + "0" + std::to_string(++number));
    outfit.pieces.push_back("weapon/none");
    characterSpine->SetupSkin(outfit.base, outfit.pieces);
}

void Character_Summoner::during(eState now) {
    Party::during(now);
    if (now != eState::Move) return;
    shareTarget();
    if (hasLiveTarget()) ChangeState(eState::Idle);
}

void Character_Summoner::strike(Character& target) {
    const bool special = rollSpecialAttack();
    // Null because nothing happens at the clip's hit: the damage travels with the shots or the
    // special attack.
    playAttack(special, nullptr, 0);
    special ? launchSpecialAttack(target) : throwShots(target);
}

void Character_Summoner::throwShots(Character& target) {
    for (size_t i = 0; i < m_WeaponObjTR.size(); i++) {
        auto* shot = game().ObjectPoolManager()->GetObject<AttackObj_Summoner>("AttackObj_Summoner");
        // Without a shot from the pool that weapon's half of the damage is left out.
        if (!shot) continue;
        shot->node().setWorldPosition(m_WeaponObjTR[i]->node().worldPosition());
        // Half per weapon adds up to the full damage with two weapons; a third would raise the
        // total.
        if (i == 0) shot->Fire1(*this, target, status.damage / 2, flightTime, row()->damage_type);
        else shot->Fire2(*this, target, status.damage / 2, flightTime, row()->damage_type);
    }
    game().SoundManager()->PlayInGameSound("InGame_Summoner_Default", false);
}

void Character_Summoner::onFrame() {
    Party::onFrame();
    // Wrapped at 360 so that the angle stays small and precise; one turn takes 3.6 s of her time.
    degrees_ = std::fmod(degrees_ + time.step() * m_fRotateSpeed, 360.f);
    const float angle = degrees_ * std::numbers::pi_v<float> / 180;
    const Vec2 first = Vec2{std::cos(angle), -std::sin(angle)} * radius;
    m_WeaponObjTR.front()->node().setPosition(first);
    // Mirrored in x with the same y: at 0 degrees they stand at 1.3 and -1.3, at 90 they meet
    // below her. The list must not be empty here.
    m_WeaponObjTR.back()->node().setPosition({-first.x, first.y});
}

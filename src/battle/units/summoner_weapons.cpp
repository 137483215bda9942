/*
 * Moves the summoner's weapons as children of this node and lets them throw shots. The owner calls
 * dress while her skins are being put together and fire when she attacks; onFrame reads the clock
 * of the Party above this node, so the node must sit below one.
 */
#include "battle/units/summoner_weapons.h"

#include <numbers>

#include "battle/units/attack_obj.h"
#include "battle/units/party.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/image.h"

using namespace engine;

COMPONENT(SummonerWeapons);

constexpr float m_fRotateSpeed = 120, radius = 1.3f;  // degrees a second; world units

void SummonerWeapons::dress(std::vector<std::string>& skins) {
    // The names are looked up in the caller's list, which must hold the costume's skins before
    // this call.
    const std::string look = std::ranges::count(skins, "weapon/surfer")  ? "c_"
                             : std::ranges::count(skins, "weapon/stars") ? "ex_"
                                                                         : "";
    int number = 0;
    for (Image* weapon : node().all<Image>())
        weapon->setSprite("fx/summoner_weapon_" + look + "0" + std::to_string(++number));
    skins.push_back("weapon/none");
}

void SummonerWeapons::fire(Party& by, float flightTime) {
    int number = 0;
    for (Node* weapon : node().children()) {
        auto* shot = game().ObjectPoolManager()->GetObject<AttackObj>("AttackObj_Summoner");
        // An empty pool ends the volley, so the remaining weapons do not throw either.
        if (!shot) return;
        shot->node().first<Image>()->setSprite("fx/sum_0" + std::to_string(++number));
        shot->node().setWorldPosition(weapon->worldPosition());
        // Target is dereferenced unchecked: the caller must have one when it fires.
        shot->Fire(by, *by.Target, by.status.damage / 2, flightTime, by.row()->damage_type);
    }
}

void SummonerWeapons::onFrame() {
    degrees_ = std::fmod(degrees_ + node().above<Party>()->time.step() * m_fRotateSpeed, 360.f);
    const float angle = degrees_ * std::numbers::pi_v<float> / 180;
    const Vec2 first = Vec2{std::cos(angle), -std::sin(angle)} * radius;
    node().children().front()->setPosition(first);
    // Same height, mirrored sides, so they turn against each other; a turn takes 3 s. Needs at
    // least one child.
    node().children().back()->setPosition({-first.x, first.y});
}

/*
 * Flies pooled shots from a shooter towards a point and settles the blow on arrival. `Fire`
 * overwrites what the previous flight left, then `onFrame` works in two phases told apart by
 * `struck_`: `fly` moves the shot in the owner's time and strikes, after which the fade runs in
 * frame time until `Release`. `m_fCurTime` serves both phases. Subclasses vary the look, the path
 * and the hit test.
 */
#include "battle/units/attack_obj.h"

#include "core/game_manager.h"
#include "core/resources_manager.h"
#include "data/data_manager.h"
#include "engine/base/angle.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/widgets/image.h"
#include "save/user_manager.h"

using namespace engine;

COMPONENT(AttackObj);
COMPONENT(AttackObj_FireBall);
COMPONENT(AttackObj_Fairy);
COMPONENT(AttackObj_Summoner);

void AttackObj::settings(Settings& s) {
    PoolingObject::settings(s);
    s("reach", reach_);
    s("arc", arc_);
    s("fades", m_fSpriteHideTimeLength);
}

void AttackObj::Fire(Character& owner, Character& target, Vec2 at, double damage, float arrivalTime, eDamageType type,
                     float delay) {
    m_owner = &owner;
    m_Target = &target;
    blow_ = {damage, type};
    m_StartPos = node().worldPosition();
    m_EndPos = at;
    // Keeps the division in `fly` off zero: an arrival time of 0 becomes 0.01.
    m_fArrivalTime = std::max(arrivalTime, 0.01f);
    // The delay is negative time. With a delay of 0.5 and an arrival time of 0.25, the blow falls
    // 0.75 seconds after firing.
    m_fCurTime = -delay;
    struck_ = false;
    node().opacity = 1;
    // Drawn over both units as they stood at firing: orders 50 and 75 give 77.
    SetupSpriteSortingOrder(std::max(owner.node().order, target.node().order) + 2);
    // Comes last because overrides read the start and end points.
    SetupAttackObj();
}

void AttackObj::SetupSpriteSortingOrder(int sortingOrder) { node().order = sortingOrder; }

void AttackObj::onFrame() {
    if (!struck_) return fly();
    // It also goes while the battle stands still.
    m_fCurTime += frameTime().step();
    if (m_fCurTime >= m_fSpriteHideTimeLength) return Release();
    node().opacity = 1 - m_fCurTime / m_fSpriteHideTimeLength;
}

void AttackObj::fly() {
    // With the shooter or the target gone, the shot ends without a blow.
    if (!m_owner || !m_Target) return Release();
    m_fCurTime += m_owner->time.step();
    // Clamped, so a long frame that overshoots the arrival still shows the shot at its end point
    // before it strikes.
    if (m_fCurTime >= 0) showAt(clamp01(m_fCurTime / m_fArrivalTime));
    if (m_fCurTime < m_fArrivalTime) return;
    TakeDamage();
    struck_ = true;
    m_fCurTime = 0;
    if (m_fSpriteHideTimeLength == 0) Release();
}

void AttackObj::turnToTarget() { node().setRotation(degreesOf(m_EndPos - m_StartPos)); }

void AttackObj::showAt(float way) {
    // The arc term is 0 at both ends and largest halfway. An arc of 2 adds 1.5 at a quarter of the
    // way and 2 at half.
    node().setWorldPosition(mix(m_StartPos, m_EndPos, way) + Vec2{0, arc_ * 4 * way * (1 - way)});
}

void AttackObj::TakeDamage() {
    // Uses the body's place now, not at firing. With a reach of 0.6 and a width of 1, a distance
    // up to 1.1 hits.
    const float away = (m_Target->hitPoint(Character::Body) - m_EndPos).length();
    if (away <= reach_ + m_Target->GetWidth() / 2) TakeDamageToTarget();
}

void AttackObj::TakeDamageToTarget() {
    if (m_Target) m_Target->TakeDamage(blow_.amount, blow_.type, m_owner);
}

void AttackObj_Fairy::parts(Binder& b) {
    b("Sprite", sprite_);
    b("Bolt", m_FeverSkeletonAnimCtrl);
}

void AttackObj_Fairy::SetupAttackObj() {
    turnToTarget();
    const DataManager& data = *game().DataManager();
    const auto* worn = game().UserManager()->m_UserFairyData.GetFairyEquipItemData(EFAIRY_EQUIP_ITEM_TYPE::FET_ETHER);
    const auto* ether =
        worn && worn->level > 0 ? dynamic_cast<const FairyEquipItemData*>(data.GetItemData(worn->id)) : nullptr;
    const FairyData& fairy = data.serializableFairyData.datas.front();
    sprite_->get<Image>()->setSprite(
        iconOf(ether ? ether->attack_object_sprite_name : fairy.attack_object_sprite_name));
    SkeletonAnimController& bolt = *m_FeverSkeletonAnimCtrl;
    bolt.SetAnimation(0, "fairy_fever", false, 0);  // `showAt` advances it
    constexpr float reachOfClip = 5;
    // Stretches the bolt along its length only: a target 7.5 away gives a scale of 1.5.
    bolt.node().setScale(Vec2{(m_EndPos - m_StartPos).length() / reachOfClip, 1});
    bolt.node().hide();
}

void AttackObj_Fairy::showAt(float way) {
    m_FeverSkeletonAnimCtrl->node().show();
    Figure& bolt = m_FeverSkeletonAnimCtrl->figure();
    // Advances by the difference to the wanted time. Halfway through a clip of 0.8 seconds that
    // stands at 0.3, the step is 0.1.
    if (const PlayingClip* playing = bolt.current()) bolt.advance(way * playing->clip->length - playing->time);
}

void AttackObj_Summoner::SetupAttackObj() {
    turnToTarget();
    node().first<Image>()->setSprite(m_weaponIdx ? "fx/sum_02" : "fx/sum_01");
}

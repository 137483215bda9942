/*
 * Drives the fairy, who throws bolts at the hero's target. SetupStatus derives her damage and
 * interval, Companion times the attacks, and strike() plays the clip that releases throwBolts()
 * along the way. A fever, watched in onFrame(), lifts her and turns the single bolt into a volley.
 */
#include "battle/units/fairy.h"

#include "battle/in_game_manager.h"
#include "battle/units/attack_obj.h"
#include "battle/units/character_status.h"
#include "battle/units/factors.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/scene/binder.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "items/item_status.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

using namespace engine;
using enum ESTATUS_TYPE;

COMPONENT(Fairy);

constexpr double damagePerGrace = 5;
constexpr float feverHeight = 2;  ///< world units by which she rises
constexpr int feverBolts = 6;

void Fairy::parts(Binder& b) {
    Companion::parts(b);
    b("Fever/FeverEffect", m_FeverEffectCtrl);
}

void Fairy::SetupStatus(bool) {
    if (!row()) return;
    auto& all = modifiers();
    CharacterStatus_Fairy own(all);
    own.SetupStatus(*row());
    const ItemStatus_Fairy worn = ItemStatus_Fairy::of(game().UserManager()->m_UserFairyData, modifiers());
    Status now = own.GetStatus() + worn.status;
    const double stronger = percentOf(all.m_FairyStatus[ST_DAMAGE]) + percentOf(all.m_FairyAllStatus) +
                            percentOf(all.m_TotalIncreaseStatus) + worn.damage;
    // Damage comes from grace alone, her own and that of her equipment: 10 grace make 50, and
    // bonuses of 20 percent in all make 60.
    now.damage = now.godsGrace * damagePerGrace * factorOf(stronger);
    // The row holds an interval, so a bonus divides it: 25 percent leaves 0.8 of the time.
    now.attackSpeed = row()->attack_speed / factorOf(percentOf(all.m_FairyStatus[ST_ATTACK_SPEED]) + worn.attackSpeed);
    status = changed(now);
    game().InGameManager()->statsChanged(*this);
}

void Fairy::onFrame() {
    Companion::onFrame();
    // Acts only when the fever starts or ends, as both methods bring m_bIsFever back in line.
    if (m_bIsFever != isFeverOn()) m_bIsFever ? StopFeverEffect() : PlayFeverEffect();
}

void Fairy::PlayFeverEffect() {
    m_bIsFever = true;
    hoverAt(feverHeight);
    game().InGameManager()->feverBegan(*this);
}

void Fairy::StopFeverEffect() {
    m_bIsFever = false;
    hoverAt(0);
}

void Fairy::hoverAt(float height) {
    // Her own node stays put; only the figure and the effect rise, so both need the same height.
    for (Node* one : {&characterSpine->node(), m_FeverEffectCtrl.get()}) one->setPosition({0, height});
}

void Fairy::begin(eState next) {
    // Until her quest is done she hovers on in this state; the party's next walk ends it.
    if (next == eState::Attack && !game().QuestManager()->CheckClearedMainQuest("fairy equipment")) return;
    if (next == eState::Attack) Companion::begin(next);
    else if (row()) loop(row()->animation_name_idle, 1, 0);
}

void Fairy::strike(Character&) {
    game().SoundManager()->PlayInGameSound("UI_Electro_Attack", false);
    // The clip gets half the interval, shortened further by a fever: an interval of 2 gives 1
    // second, or two thirds of one at a fever speed of 1.5.
    act(
        m_bCanFeverAttack ? row()->animation_name_fever_attack : row()->animation_name_attack,
        float(status.attackSpeed / feverSpeed(modifiers()) / 2), [this] { ChangeState(eState::Idle); },
        [this] { throwBolts(); });
}

static AttackObj_Fairy* boltAt(Vec2 place) {
    auto* bolt = game().ObjectPoolManager()->GetObject<AttackObj_Fairy>("AttackObj_Fairy");
    if (bolt) bolt->node().setWorldPosition(place);
    return bolt;
}

void Fairy::throwBolts() {
    // The hero may have changed or lost her target since the clip began, so it is fetched again at
    // the throw.
    shareTarget();
    if (!Target) return;
    const double damage = status.damage * damageBuffFactor();
    // The damage buff is applied before the fever's share is worked out from it.
    if (m_bIsFever) return throwVolley(game().DataManager()->calcData.GetFairyFeverDamage(damage));
    if (auto* bolt = boltAt(characterSpine->figure().placeOf("wheel")))
        bolt->Fire(*this, *Target, damage, 0.25f, eDamageType::ePhysics);
}

/// Two columns of three bolts around her figure's origin, which leave one after the other.
void Fairy::throwVolley(double damage) {
    const Vec2 middle = characterSpine->node().worldPosition();
    // Even numbers go left, odd ones right, and each pair sits one unit lower: bolt 0 starts at
    // (-1, 1), bolt 5 at (1, -1). Their delays run from 0.05 to 0.3. A bolt the pool cannot supply
    // is skipped.
    for (int i = 0; i < feverBolts; i++)
        if (auto* bolt = boltAt(middle + Vec2{i % 2 ? 1.f : -1.f, float(1 - i / 2)}))
            bolt->FeverFire(*this, *Target, damage, 0.05f * float(i + 1), 0.2f, eDamageType::ePhysics);
}

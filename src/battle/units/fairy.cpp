#include "battle/units/fairy.h"

#include "battle/in_game_manager.h"
#include "battle/in_game_time_manager.h"
#include "battle/units/attack_obj.h"
#include "battle/units/level_stats.h"
#include "core/game_manager.h"
#include "core/object_pool_manager.h"
#include "core/sound_manager.h"
#include "data/data_manager.h"
#include "engine/draw/sprites.h"
#include "engine/scene/kinds.h"
#include "engine/tree/node.h"
#include "engine/widgets/image.h"
#include "items/item_status.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"

using namespace engine;
using enum ESTATUS_TYPE;

COMPONENT(Fairy);

/// World units by which she rises.
constexpr float feverHeight = 1;

static double percent(const NumericalCalculator& c) { return c.m_fMultiplyNumerical; }
static bool inFever() { return game().InGameManager()->InGameTimeManager->FeverActiveTime > 0; }

void Fairy::SetupStatus(bool) {
    if (!row()) return;
    auto& saved = game().UserManager()->m_UserFairyData;
    auto& all = modifiers();
    Status now = levelStats(ID, saved.level);
    for (int i = 0; i < int(ST_NONE); i++) {
        const auto type = ESTATUS_TYPE(i);
        const auto &own = all.m_FairyStatus[type], &fairy = all.m_FairyAllStatus, &total = all.m_TotalIncreaseStatus;
        double value = now.GetStatusValueByStatusType(type);
        if (type <= ST_GODS_GRACE || type == ST_DAMAGE || type == ST_HEALTH_POINT)
            value = value * (percent(own) + percent(fairy) + percent(total) + 100) / 100 + own.m_fPlusNumerical +
                    fairy.m_fPlusNumerical + total.m_fPlusNumerical;
        else if (type == ST_ATTACK_SPEED) value = row()->attack_speed;
        else value += percent(own);
        now.SetStatusValueByStatusType(type, value);
    }
    // What raises all of her counts once more for her grace.
    now.godsGrace = now.godsGrace * (percent(all.m_FairyAllStatus) + 100) / 100 + all.m_FairyAllStatus.m_fPlusNumerical;
    const ItemStatus_Fairy worn = ItemStatus_Fairy::of(saved);
    status = now + worn.status;
    const double stronger = percent(all.m_FairyStatus[ST_DAMAGE]) + percent(all.m_FairyAllStatus) +
                            percent(all.m_TotalIncreaseStatus) + worn.damage;
    status.damage = status.godsGrace * 5 * (stronger + 100) * 0.01;
    status.attackSpeed =
        now.attackSpeed / ((percent(all.m_FairyStatus[ST_ATTACK_SPEED]) + worn.attackSpeed + 100) * 0.01);
    status = changed(status);
    game().InGameManager()->statsChanged(*this);
}

void Fairy::onFrame() {
    Companion::onFrame();
    if (m_bIsFever != inFever()) m_bIsFever ? StopFeverEffect() : PlayFeverEffect();
}

void Fairy::PlayFeverEffect() {
    m_bIsFever = true;
    characterSpine->node().setPosition({0, feverHeight});
    game().InGameManager()->feverBegan(*this);
}

void Fairy::StopFeverEffect() {
    m_bIsFever = false;
    characterSpine->node().setPosition({});
}

bool Fairy::mayStrike() const { return game().QuestManager()->CheckClearedMainQuest("fairy equipment"); }

void Fairy::strike(Character&) {
    const double quicker =
        inFever() ? (percent(game().NumericalControlManager()->m_FeverAttackSpeed) + 33) * 0.01 + 1 : 1;
    game().SoundManager()->PlayInGameSound("UI_Electro_Attack", false);
    act(
        m_bCanFeverAttack ? row()->animation_name_fever_attack : row()->animation_name_attack,
        float(status.attackSpeed / quicker / 2), [this] { ChangeState(eState::Idle); }, [this] { throwBolts(); });
}

/// A worn ether changes the look of her bolts.
static const Sprite* boltSprite(const FairyData& fairy) {
    const auto* worn = game().UserManager()->m_UserFairyData.GetFairyEquipItemData(EFAIRY_EQUIP_ITEM_TYPE::FET_ETHER);
    const auto* ether = worn && worn->level > 0
                            ? dynamic_cast<const FairyEquipItemData*>(game().DataManager()->GetItemData(worn->id))
                            : nullptr;
    return findSprite("fx/" + (ether ? ether->attack_object_sprite_name : fairy.attack_object_sprite_name));
}

void Fairy::throwBolts() {
    if (!hasLiveTarget()) return;
    double damage = status.damage;
    if (game().UserManager()->m_UserTimeData.characterStatusBuffActiveTime > 0) damage *= 2;
    const bool fever = inFever();
    if (fever) damage = game().DataManager()->calcData.GetFairyFeverDamage(damage);
    const Vec2 from = characterSpine->figure().placeOf("wheel");
    for (int i = 0; i < (fever ? 6 : 1); i++) {
        auto* bolt = game().ObjectPoolManager()->GetObject<AttackObj>("AttackObj_Fairy");
        if (!bolt) return;
        bolt->node().first<Image>()->setSprite(boltSprite(*row()));
        bolt->node().setWorldPosition(fever ? node().worldPosition() + Vec2{i % 2 ? 1.f : -1.f, float(1 - i / 2)}
                                            : from);
        bolt->Fire(*this, *Target, damage, fever ? 0.2f : 0.25f, eDamageType::ePhysics,
                   fever ? 0.05f * float(i + 1) : 0);
    }
}

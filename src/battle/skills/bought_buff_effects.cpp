// What each product of the buff store does while it runs.
#include "battle/skills/bought_buff_effects.h"

#include "battle/in_game_manager.h"
#include "battle/skills/magic_runaway.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "core/game_manager.h"
#include "save/saved_bonuses.h"
#include "save/user_manager.h"

using enum EBUFF_STORE_PRODUCT_TYPE;
using enum EOPERATOR_TYPE;

// One record must match both the type and the unpaused state. The remaining time is not looked at,
// so a product stays in force until its record is paused or removed.
bool isInForce(EBUFF_STORE_PRODUCT_TYPE type) {
    using Record = UserDetailBuffStoreProductData;
    return game().UserManager()->m_UserStoreData.buffStoreProductDataList.find(&Record::buff_store_product_type, type,
                                                                               &Record::isPause, false);
}

namespace {

using N = NumericalControlManager;
using Bonuses = std::vector<Bonus>;

bool runawayRuns() { return isInForce(BSPT_MAGIC_RUNAWAY_NONLIMIT) || isInForce(BSPT_MAGIC_RUNAWAY_LIMIT); }
// A product that is not running yields an empty list, so the same function describes both its
// start and its end.
Bonuses onlyIf(bool runs, Bonuses bonuses) { return runs ? std::move(bonuses) : Bonuses(); }

Bonuses runawayBonuses(N& all) {
    // The level is read afresh on each call, so a reinforcement shows up as soon as the source is
    // refreshed.
    const MagicRunawayLevelPerData level(game().UserManager()->m_UserStoreData.m_MagicRunawayReinforceLevel);
    return onlyIf(runawayRuns(), {{all.m_IncreaseGameSpeed, level.RealIncreaseGameSpeed},
                                  {all.m_MonsterRespawnTime, level.MonsterRespawnTime, OT_PLUS},
                                  {all.m_AccItemDropChance, level.ItemDropChance, OT_PLUS},
                                  {all.m_EquipmentItemDropChance, level.ItemDropChance, OT_PLUS},
                                  {all.m_GoldDoubleChance, level.ItemDropChance, OT_PLUS},
                                  {all.m_ReduceFeverGaugeAmount, level.ReduceFeverGaugeAmount, OT_PLUS},
                                  {all.m_OfflineTimeLength, level.OfflineTimeLength, OT_PLUS}});
}

// clang-format off
const SavedBonuses runaway{"MagicRunaway_Buff", runawayBonuses};
// In spite of the name no cool-down is touched here: the second bonus raises the party's special
// skill probability.
const SavedBonuses critical{"BSPT_INCREASE_CRITICAL_AND_REDUCE_SKILL_COOLTIME", [](N& all) {
    return onlyIf(isInForce(BSPT_INCREASE_CRITICAL_AND_REDUCE_SKILL_COOLTIME),
                  {{all.m_PlayerStatus[ESTATUS_TYPE::ST_CRITICAL_CHANCE], 0.3f}, {all.m_PartySpecialSkillProbability, 0.3f}});
}};
const SavedBonuses speed{"BSPT_BATTLE_SPEED_2X", [](N& all) {
    return onlyIf(isInForce(BSPT_BATTLE_SPEED_2X), {{all.m_IncreaseGameSpeed, 100}});
}};
const SavedBonuses damage{"BSPT_INCREASE_DAMAGE_2X", [](N& all) {
    return onlyIf(isInForce(BSPT_INCREASE_DAMAGE_2X), {{all.m_PlayerDamage, 100}});
}};
const SavedBonuses gold{"BSPT_INCREASE_EARN_GOLD_AMOUNT_2X", [](N& all) {
    return onlyIf(isInForce(BSPT_INCREASE_EARN_GOLD_AMOUNT_2X), {{all.m_GoldAmount, 100}});
}};
// clang-format on

void setAutoClick(bool on) { game().m_bIsAutoClick = on; }
// Needs a running battle, as do the two setters below; refreshEffectOf must not be called for
// their products before there is one.
void setAutoLevelUp(bool on) { game().InGameManager()->CharacterManager->m_bAutoLevelUp = on; }
/// Two products share this flag, so the end of one must not clear it.
void setRunawayMode(bool) { game().InGameManager()->m_bMagicRunawayMode = runawayRuns(); }
// The flag is changed before the hero's status is set up again, so the setup finds the new value.
void setBoostAttack(bool on) {
    game().m_bIsAutoBoostAttack = on;
    game().InGameManager()->CharacterManager->hero()->SetupStatus(true);
}

// One row per product, with null for what it lacks. The reinforcement shares the runaway's bonuses
// because it only alters their level, and it has no flag since it doesn't switch the mode on by
// itself.
const struct {
    EBUFF_STORE_PRODUCT_TYPE type;
    const SavedBonuses* bonuses;
    void (*setFlag)(bool inForce) = nullptr;
} effects[] = {
    {BSPT_AUTO_ATTACK, nullptr, setAutoClick},
    {BSPT_AUTO_LEVEL_UP, nullptr, setAutoLevelUp},
    {BSPT_INCREASE_CRITICAL_AND_REDUCE_SKILL_COOLTIME, &critical},
    {BSPT_BATTLE_SPEED_2X, &speed},
    {BSPT_MAGIC_RUNAWAY_NONLIMIT, &runaway, setRunawayMode},
    {BSPT_MAGIC_RUNAWAY_LIMIT, &runaway, setRunawayMode},
    {BSPT_REINFOCE_MAGIC_RUNAWAY, &runaway},
    {BSPT_INCREASE_ATTACK_SPEED_2X, nullptr, setBoostAttack},
    {BSPT_INCREASE_DAMAGE_2X, &damage},
    {BSPT_INCREASE_EARN_GOLD_AMOUNT_2X, &gold},
};

}  // namespace

// Works for starting and ending alike, because both the bonuses and the flag are derived from the
// records; these must therefore be changed before the call. When the limited runaway replaces the
// other one, refreshing the removed type still leaves the shared mode on, as setRunawayMode asks
// about both. A type without a row does nothing.
void refreshEffectOf(EBUFF_STORE_PRODUCT_TYPE type) {
    for (auto& effect : effects) {
        if (effect.type != type) continue;
        if (effect.bonuses) effect.bonuses->refresh();
        if (effect.setFlag) effect.setFlag(isInForce(type));
    }
}

// The caravan's wagon and parts, and what they add up to.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "world/caravan/caravan_manager.h"

using Ability = ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE;

static UserCaravanData& saved() { return game().UserManager()->m_UserCaravanData; }

/// The stat that a set raises; none for a part without a set.
static NumericalCalculator* calculatorOf(Ability ability) {
    using enum Ability;
    using enum ESTATUS_TYPE;
    NumericalControlManager& all = *game().NumericalControlManager();
    switch (ability) {
        case CESEAT_STRONG: return &all.m_PlayerStatus[ST_STRENGTH];
        case CESEAT_FAST: return &all.m_FairyStatus[ST_ATTACK_SPEED];
        case CESEAT_LOYALTY: return &all.m_PartyStatus[ST_AGILITY];
        case CESEAT_IRON_WALL: return &all.m_PlayerStatus[ST_HEALTH_POINT];
        case CESEAT_RECOGNITION: return &all.m_PartyStatus[ST_INTELLIGENCE];
        case CESEAT_SECLUSION: return &all.m_PartyStatus[ST_ANCIENT_SUMMONING];
        case CESEAT_ENGINEERING: return &all.m_PartyStatus[ST_MAGIC_ENGINE];
        default: return nullptr;
    }
}

// Works in three passes: the wagon's base values, then the parts on top of them, then the sets
// those parts form. The sums start from zero, so calling it repeatedly does not pile bonuses up.
// The event comes last, when listeners can read finished values.
void CaravanManager::CaravanSetup() {
    const DataManager& tables = *game().DataManager();
    m_iAddGrossWeight = 0;
    m_fAdd_Exchange_Amount = m_fMoveSpeed = m_fIncreaseTradeLevelExp = 0;
    m_CaravanData = tables.serializableCaravanItemData.find(saved().m_EquippedCarvanItem.id);
    // Without a wagon the speed starts at 0, while the slots and the base weight keep their last
    // values.
    if (m_CaravanData) {
        // The capacity does not shrink while the game runs.
        m_iGrossWeight = std::max(m_iGrossWeight, m_CaravanData->gross_weight);
        m_iSlotCount = std::max(m_iSlotCount, m_CaravanData->slot_amount);
        m_fMoveSpeed = m_CaravanData->move_speed;
    }

    std::map<Ability, int> partsOfSet;
    for (const auto& part : saved().m_EquippedCaravanEquipmentItemList) {
        const CaravanEquipItemDataBase* row = tables.GetCaravanEquipItemData(part.id);
        // A part without a table row is skipped before it is counted, so it does not help to
        // complete a set either.
        if (!row) continue;
        partsOfSet[part.caravan_equipment_set_effect_abliity_type]++;
        // A part with no row for its reinforcement level still gives its base value, with a bonus
        // of 0.
        const auto* enhanced = tables.GetReinforceableItemLevelPerData(*row, part.reinforcementlevel);
        const float bonus = enhanced ? float(enhanced->reinfoce_per_multiply) : 0;
        switch (row->caravan_equip_item_type) {
            using enum ECARAVAN_EQUIP_ITEM_TYPE;
            // The handle adds to the speed because the wagon's own speed is already in it. The
            // other kinds assign, so a second part of the same kind would replace the first and
            // not add to it. For the wheel, the bonus loses its fraction: 2.9 counts as 2.
            case CET_HANDLE: m_fMoveSpeed += row->reduce_move_speed + bonus; break;
            case CET_WHEEL: m_iAddGrossWeight = row->increase_gross_weight + int(bonus); break;
            case CET_SUSPENSION: m_fIncreaseTradeLevelExp = row->increase_trade_level_exp + bonus; break;
            case CET_BOOSTER: m_fAdd_Exchange_Amount = row->add_price_change_amount + bonus; break;
            default: break;
        }
    }

    m_ActiveCaravanEquipmentSetEffectList.clear();
    std::vector<Bonus> bonuses;
    // Parts without a set drop out here, because calculatorOf returns null for them.
    for (auto [ability, count] : partsOfSet) {
        const auto* set = tables.GetCaravanEquipmentSetEffectData(ability);
        NumericalCalculator* stat = calculatorOf(ability);
        if (!set || !stat) continue;
        // A set is listed from its first part on, with its count, although it pays nothing until
        // the second.
        m_ActiveCaravanEquipmentSetEffectList.push_back({set, count});
        // Five parts count as four. A single part also picks the two-part value here, but the
        // check below keeps it out of the bonuses.
        const double amount = count >= 4   ? set->has_4_set_effect
                              : count == 3 ? set->has_3_set_effect
                                           : set->has_2_set_effect;
        if (count >= 2) bonuses.push_back({*stat, amount});
    }
    game().NumericalControlManager()->put("caravan sets", bonuses);
    equipmentChanged();
}

// The result points into the list that CaravanSetup clears, so do not keep it across a change of
// equipment. It can be a set with just one part, so check m_ActiveCount before calling its bonus
// active.
const CaravanEquipmentSetEffect* CaravanManager::GetActiveCaravanEquipmentSetEffect(Ability type) const {
    return firstIf(m_ActiveCaravanEquipmentSetEffectList,
                   [&](auto& set) { return set.m_SetEffectData->caravan_equipment_set_effect_abliity_type == type; });
}

void CaravanManager::AddCaravan(int id) {
    if (const ItemDataBase* wagon = game().ItemManager()->GetItemData(id)) game().ItemManager()->AddItem(wagon, 1);
}

// Only the saved data changes here. EquipCaravan computes the stats once the new wagon is stored.
void CaravanManager::UnEquipCaravan(int id) { saved().UnEquipCaravanData(id); }

void CaravanManager::EquipCaravan(int id) {
    UnEquipCaravan(id);
    saved().EquipCaravanData(dynamic_cast<UserDetailCaravanItemData*>(game().ItemManager()->GetUserDetailItemData(id)));
    CaravanSetup();
}

void CaravanManager::EquipCaravanEquipment(const UserDetailItemData& part) {
    // The saved data must change first, because CaravanSetup reads the equipped parts from there.
    saved().EquipCaravanEquipData(dynamic_cast<const UserDetailCaravanEquipItemData*>(&part));
    CaravanSetup();
}

void CaravanManager::UnEquipCaravanEquipment(const UserDetailItemData& part) {
    saved().UnEquipCaravanEquipData(part.id);
    CaravanSetup();
}

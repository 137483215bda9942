/*
 * Works out what worn gear adds to the stats of the hero and the fairy. For the hero, each slot's
 * flat and percent bonuses are gathered from the calculators and the slot's transcendence, applied
 * to the item's table row and reinforcement, and then summed over the slots. The fairy has a path
 * of her own, in which the slots add up to grace and her transcendence then raises the sum.
 * Nothing is stored: each call reads the saved records, the tables and the given calculators
 * again.
 */
#include "items/item_status.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "growth/fairy/fairy_transcendence.h"
#include "save/user_character_data.h"
#include "save/user_fairy_data.h"

namespace {

/// What makes one slot's items better than their rows.
struct SlotBonus {
    // The percentage applies to the item's own values, and the flat part is added afterwards
    // without being multiplied.
    double flat = 0, percent = 0;
};

// The calculator's share depends on the table: 10 from the row and 5 from the calculator make 15
// percent, but a level without a row gives nothing, not 5.
SlotBonus transcended(UserCharacterData& hero, ETRANSCENDANCE_TYPE slot, NumericalControlManager& all) {
    const auto* record = hero.GetTranscendanceData(slot);
    if (!record || record->level < 1) return {};
    for (auto& row : game().DataManager()->serializablePlayerLevelPerTranscendanceData.datas)
        if (row.level == record->level)
            return {0, row.equip_item_status + all.m_PlayerTranscendances[slot].m_fMultiplyNumerical};
    return {};
}

Status worn(const UserDetailReinforceableItem* record, SlotBonus bonus) {
    Status status;
    const auto* row = record && record->id > 0 && record->level > 0
                          ? dynamic_cast<const EquipItemData*>(game().DataManager()->GetItemData(record->id))
                          : nullptr;
    // An empty slot gives nothing at all, not even the flat bonus.
    if (!row) return status;
    const double reinforced =
        game().DataManager()->GetReinforceableItemLevelAddtiveValue(*row, record->reinforcementlevel);
    // With flat 10, percent 50, reinforcement 20 and a row strength of 100, strength is 10 + 1.5 *
    // (20 + 100) = 190. Reinforcement counts in full for both stats, so a row without stamina
    // still gives 10 + 1.5 * 20 = 40.
    const double factor = (bonus.percent + 100) * 0.01;
    status.strength = bonus.flat + factor * (reinforced + row->strength);
    status.stamina = bonus.flat + factor * (reinforced + row->stamina);
    return status;
}

}  // namespace

Status ItemStatus::GetEquipmentStatus(UserCharacterData& hero, EEQUIP_ITEM_TYPE slot, NumericalControlManager& all) {
    // The slot number is used as the transcendence type unchanged, so both enumerations have to
    // keep the same order here.
    const SlotBonus own = transcended(hero, ETRANSCENDANCE_TYPE(slot), all);
    return worn(hero.GetEquipItemData(slot),
                {all.m_PlayerEquipments[slot].m_fPlusNumerical + all.m_PlayerAllEquipments.m_fPlusNumerical,
                 all.m_PlayerEquipments[slot].m_fMultiplyNumerical + all.m_PlayerAllEquipments.m_fMultiplyNumerical +
                     own.percent});
}

Status ItemStatus::GetAccessoriesStatus(UserCharacterData& hero, EACC_ITEM_TYPE slot, NumericalControlManager& all) {
    // The accessories' transcendence types follow one another from TT_EARRING on, so the slot
    // number is shifted by that value.
    const SlotBonus own = transcended(hero, ETRANSCENDANCE_TYPE(int(slot) + int(ETRANSCENDANCE_TYPE::TT_EARRING)), all);
    return worn(hero.GetAccItemData(slot), {all.m_PlayerAccessories[slot].m_fPlusNumerical,
                                            all.m_PlayerAccessories[slot].m_fMultiplyNumerical +
                                                all.m_PlayerAllAccessories.m_fMultiplyNumerical + own.percent});
}

Status ItemStatus::GetTotalEquipmentStatus(UserCharacterData& hero, NumericalControlManager& all) {
    Status total;
    // The flat bonus for all equipment enters once for each worn slot: a bonus of 5 with three
    // slots filled adds 15 to the total.
    for (int slot = 0; slot < int(EEQUIP_ITEM_TYPE::ET_NONE); slot++)
        total = total + GetEquipmentStatus(hero, EEQUIP_ITEM_TYPE(slot), all);
    return total;
}

Status ItemStatus::GetTotalAccessoriesStatus(UserCharacterData& hero, NumericalControlManager& all) {
    Status total;
    for (int slot = 0; slot < int(EACC_ITEM_TYPE::AT_NONE); slot++)
        total = total + GetAccessoriesStatus(hero, EACC_ITEM_TYPE(slot), all);
    return total;
}

Status ItemStatus::GetTotalStatus(UserCharacterData& hero, NumericalControlManager& all) {
    return GetTotalEquipmentStatus(hero, all) + GetTotalAccessoriesStatus(hero, all);
}

ItemStatus_Fairy ItemStatus_Fairy::of(UserFairyData& fairy, NumericalControlManager& all) {
    const DataManager& data = *game().DataManager();
    ItemStatus_Fairy total;
    double critical = 0, criticalDamage = 0;
    for (int i = 0; i < int(EFAIRY_EQUIP_ITEM_TYPE::FET_NONE); i++) {
        const auto slot = EFAIRY_EQUIP_ITEM_TYPE(i);
        const auto* worn = fairy.GetFairyEquipItemData(slot);
        const auto* row = worn && worn->id > 0 && worn->level > 0
                              ? dynamic_cast<const FairyEquipItemData*>(data.GetItemData(worn->id))
                              : nullptr;
        if (!row) continue;
        // The percentages are added up before they are applied: 10, 20 and 20 make a factor of
        // 1.5. With a flat 5, reinforcement 40 and a row of 100, the slot gives 5 + 1.5 * 140 =
        // 215.
        const double factor =
            (all.m_FairyEquipments[slot].m_fMultiplyNumerical + all.m_FairyAllEquipments.m_fMultiplyNumerical +
             all.m_IncreaseAbilityFariyResearchAtBox.m_fMultiplyNumerical + 100) *
            0.01;
        total.status.godsGrace +=
            all.m_FairyEquipments[slot].m_fPlusNumerical +
            factor * (data.GetReinforceableItemLevelAddtiveValue(*row, worn->reinforcementlevel) + row->gods_grace);
    }
    // Values are assigned, not summed, so of two lines for the same stat the later one counts.
    for (const FairyTranscendanceData& line : data.serializableFairyTranscendanceData.datas) {
        const double value = fairyTranscendence::valueOf(line);
        switch (line.increase_status_type) {
            case ESTATUS_TYPE::ST_DAMAGE: total.damage = value; break;
            case ESTATUS_TYPE::ST_ATTACK_SPEED: total.attackSpeed = value; break;
            case ESTATUS_TYPE::ST_CRITICAL_CHANCE: critical = value; break;
            case ESTATUS_TYPE::ST_CRITICAL_DAMAGE: criticalDamage = value; break;
            default: break;
        }
    }
    total.status.criticalRate += critical;
    total.status.criticalDamage += criticalDamage;
    // This has to come after both loops, since it needs the full grace and the final damage value:
    // 215 with 20 percent becomes 258. The damage is also returned in its own field, although the
    // grace already contains it.
    total.status.godsGrace *= (total.damage + 100) * 0.01;
    return total;
}

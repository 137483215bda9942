/*
 * Turns a worn costume into two stats, the fixed one of its data row and the one held in the worn
 * record, both raised by the same bonuses.
 */
#include "battle/units/costume_stats.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"

using enum ESTATUS_TYPE;

std::vector<CostumeStat> costumeStats(const UserDetailCostumeData* worn) {
    if (!worn || worn->id < 1 || worn->level < 1) return {};
    const auto* row = dynamic_cast<const CostumeData*>(game().DataManager()->GetItemData(worn->id));
    if (!row) return {};
    auto& all = *game().NumericalControlManager();
    const NumericalCalculator& more = all.m_PlayerCostumes[worn->costumeItemType];
    // A companion's costume set raises only her own pieces.
    const auto member = size_t(worn->targetId - firstCompanionId);
    // An id below the first companion's wraps round to a huge index, so this test gives such a
    // wearer a set bonus of zero.
    const double ofSet = member < all.m_PartyCostumes.size()
                             ? all.m_PartyCostumes[member][worn->costumeItemType].m_fMultiplyNumerical
                             : 0;
    auto raised = [&](ESTATUS_TYPE type, double value) -> CostumeStat {
        // A value of 200 with a set bonus of 10 gains 20 from it here. From attack speed on,
        // bonuses are added as points instead.
        if (type < ST_ATTACK_SPEED) return {type, more.GetCalculateValue(value) + value * ofSet / 100};
        return {type, type < ST_NONE ? value + more.m_fMultiplyNumerical + ofSet : value};
    };
    return {raised(row->status_type, row->status_value), raised(worn->statusType, worn->value)};
}

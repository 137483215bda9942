/*
 * Builds stats from level tables, saved equipment and the modifier registry. The hero's builder
 * yields bonuses alone, while companions and the fairy start from their level's stats and have
 * them raised by `raisedLevelStats`. Costumes of the hero and the companions go through
 * `costumeStats` and are held apart from the rest until `GetStatus` adds them. `SetupStatus` must
 * run first and again after a change in its sources, since `GetStatus` just sums what was stored.
 */
#include "battle/units/character_status.h"

#include "battle/units/factors.h"
#include "battle/units/level_stats.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "save/user_manager.h"

using enum ESTATUS_TYPE;
using enum ENUMBER_TYPE;

namespace {

struct CostumeStat {
    ESTATUS_TYPE type;
    double value;
};

/// Each worn costume gives its own stat and its rolled one, both raised by the bonuses on its slot.
template <class WornAt> std::vector<CostumeStat> costumeStats(NumericalControlManager& all, WornAt wornAt) {
    // The same stat can appear several times, so callers have to add the entries up.
    std::vector<CostumeStat> stats;
    for (int slot = 0; slot < int(ECOSTUME_ITEM_TYPE::CT_NONE); slot++) {
        const UserDetailCostumeData* worn = wornAt(ECOSTUME_ITEM_TYPE(slot));
        // An id or level below 1 counts as an empty slot.
        if (!worn || worn->id < 1 || worn->level < 1) continue;
        const auto* row = dynamic_cast<const CostumeData*>(game().DataManager()->GetItemData(worn->id));
        if (!row) continue;
        const NumericalCalculator& more = all.m_PlayerCostumes[slot];
        // A companion's costume set raises only her own pieces.
        const auto member = size_t(worn->targetId - firstCompanionId);
        // A target id below the first companion's wraps to a huge unsigned number, so this one
        // comparison rejects ids on both sides of the range. Such a piece gets no set bonus.
        const double ofSet = member < all.m_PartyCostumes.size() ? percentOf(all.m_PartyCostumes[member][slot]) : 0;
        // Types before attack speed are scaled, the others gain points. With a set bonus of 10, a
        // scaled value of 20 gains 2 from the set; a rate of 5 with 3 percent on its slot becomes
        // 18.
        for (auto [type, value] :
             {CostumeStat{row->status_type, row->status_value}, {worn->statusType, double(worn->value)}})
            stats.push_back({type, type < ST_ATTACK_SPEED ? more.GetCalculateValue(value) + value * ofSet / 100
                                                          : value + percentOf(more) + ofSet});
    }
    return stats;
}

/// A level's stats of the fairy or a companion. The main stats are multiplied; the rates gain points.
Status raisedLevelStats(const CharacterData& row, int level, const Calculators<20>& byStat,
                        const NumericalCalculator& allStats, const NumericalCalculator& everybody) {
    Status now = levelStats(row.id, level);
    for (int i = 0; i < int(ST_NONE); i++) {
        const auto type = ESTATUS_TYPE(i);
        double value = now.GetStatusValueByStatusType(type);
        // The percentages are summed before they become one factor, so they do not compound: 10,
        // 20 and 5 count as 35. Flat additions come afterwards and are not multiplied. Attack
        // speed is taken straight from the character's row, and the remaining rates gain only
        // their own stat's percentage.
        if (type <= ST_GODS_GRACE || type == ST_DAMAGE || type == ST_HEALTH_POINT)
            value = value * factorOf(percentOf(byStat[type]) + percentOf(allStats) + percentOf(everybody)) +
                    byStat[type].m_fPlusNumerical + allStats.m_fPlusNumerical + everybody.m_fPlusNumerical;
        else if (type == ST_ATTACK_SPEED) value = row.attack_speed;
        else value += percentOf(byStat[type]);
        now.SetStatusValueByStatusType(type, value);
    }
    return now;
}

}  // namespace

void CharacterStatus_Player::SetupStatus(const CharacterData&) {
    // All three are cleared together because the steps below add to them; a leftover would count
    // twice on the next setup.
    characterStatus = costumes_ = transcendence_ = {};
    auto add = [this](ESTATUS_TYPE type, const NumericalCalculator& modifier) {
        characterStatus.SetAdditionalStatusValueByStatusType(type, percentOf(modifier), NT_PERCENT);
        characterStatus.SetAdditionalStatusValueByStatusType(type, modifier.m_fPlusNumerical, NT_ESSENCE);
    };
    for (int i = 0; i < int(ST_NONE); i++) add(ESTATUS_TYPE(i), all_.m_PlayerStatus[i]);
    // For the hero, the modifiers for all stats reach just these two, on top of what the loop
    // above gave them.
    for (ESTATUS_TYPE type : {ST_STRENGTH, ST_STAMINA}) {
        add(type, all_.m_PlayerAllStatus);
        add(type, all_.m_TotalIncreaseStatus);
    }

    // Costume values enter as percentages, in a separate total that can be shown by itself.
    for (auto [type, value] :
         costumeStats(all_, [this](ECOSTUME_ITEM_TYPE slot) { return saved_.GetCostumeItemData(slot); }))
        costumes_.SetAdditionalStatusValueByStatusType(type, value, NT_PERCENT);

    const auto& levels = game().DataManager()->serializablePlayerLevelPerTranscendanceData.datas;
    // Each slot adds its row's attack speed times its level: 0.5 at level 3 gives 1.5, and two
    // such slots give 3. A level without a row adds nothing.
    for (const auto& slot : saved_.transcendanceDataList)
        if (const auto* row = first(levels, &PlayerLevelPerTranscendanceData::level, slot.level))
            transcendence_.SetAdditionalStatusValueByStatusType(ST_ATTACK_SPEED, row->attack_speed * float(slot.level),
                                                                NT_PERCENT);
}

Status CharacterStatus_Player::GetStatus() const { return characterStatus + costumes_ + transcendence_; }

void CharacterStatus_Party::SetupStatus(const CharacterData& row) {
    UserPartyData& saved = game().UserManager()->m_UserPartyData;
    const auto* member = saved.GetUserDetailPartyData(row.id);
    const int level = member ? member->level : UserDetailPartyData().level;  // a quest scene's guest is in no save
    // The modifiers per stat are the hero's own, so raising her stats raises the companions' too.
    characterStatus =
        raisedLevelStats(row, level, all_.m_PlayerStatus, all_.m_PartyAllStatus, all_.m_TotalIncreaseStatus);
    costumes_ = {};
    // Reads, adds and writes back, because pieces may share a stat: 5 and 3 must give 8.
    for (auto [type, value] :
         costumeStats(all_, [&](ECOSTUME_ITEM_TYPE slot) { return saved.GetCostumeData(row.id, slot); }))
        costumes_.SetStatusValueByStatusType(type, costumes_.GetStatusValueByStatusType(type) + value);
}

void CharacterStatus_Fairy::SetupStatus(const CharacterData& row) {
    characterStatus = raisedLevelStats(row, game().UserManager()->m_UserFairyData.level, all_.m_FairyStatus,
                                       all_.m_FairyAllStatus, all_.m_TotalIncreaseStatus);
    // What raises all of her stats counts once more for her grace.
    characterStatus.godsGrace = all_.m_FairyAllStatus.GetCalculateValue(characterStatus.godsGrace);
}

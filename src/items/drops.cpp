// What stages give: one kill, the first and every further victory over a boss, many kills at once.
#include "battle/units/damage.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "engine/base/random.h"
#include "items/item_manager.h"
#include "save/user_manager.h"

namespace {

// Decides what kills and boss victories give, by searching the reward table once for each group of
// rows. A Victory describes the occasion; counts filters the rows by it, decides lets a row win by
// chance, rating or stars, and roll turns the winning row into one item. The methods for single
// kills and bosses only return their lists, while GetRapidBattleDropItems also adds the result to
// the player's items. GetItemDropInStage rolls nothing and lists what a stage can drop.
const DataManager& data() { return *game().DataManager(); }

/// What is won and how well; it decides which rows count.
struct Victory {
    bool overBoss = false, first = false, offline = false;
    // Null for ordinary kills, which switches off the filter by monster type and tribe.
    const MonsterData* boss = nullptr;
    ERATING_TYPE rating = ERATING_TYPE::RT_NONE;
    int stars = 0, tier = 0;
};

/// How a group of rows decides, and what it gives.
struct Group {
    // Compared with the row's keyword as a whole, so the text here has to match the table exactly
    // or the group gives nothing.
    const char* keyword;
    enum { Chance, EquipmentChance, AccessoryChance, Rating, Stars } by;
    enum { Fixed, Piece, Tiered } gives;
    // IT_NONE puts no condition on the row's reward type; Piece and Tiered groups need a real kind
    // to pick from.
    EITEM_TYPE kind = EITEM_TYPE::IT_NONE;
};
using enum EITEM_TYPE;
const Group ofKill[] = {{"piece of memory", Group::Chance, Group::Fixed},
                        {"Equipment Item piece (Normal)", Group::Chance, Group::Piece, IT_EQUIPMENT},
                        {"Accessory Item piece (Normal)", Group::Chance, Group::Piece, IT_ACC}};
// Whole items are rolled only when the player is present; the groups of ofKill are rolled offline
// too.
const Group ofPresentKill[] = {{"Equipment Item (Normal)", Group::EquipmentChance, Group::Tiered, IT_EQUIPMENT},
                               {"Accessory Item (Normal)", Group::AccessoryChance, Group::Tiered, IT_ACC}};
const Group ofFirstVictory[] = {{"lottery ticket", Group::Chance, Group::Fixed},
                                {"transcendental stone", Group::Chance, Group::Fixed}};
const Group ofVictory[] = {{"piece of memory", Group::Rating, Group::Fixed},
                           {"Demon king card piece", Group::Rating, Group::Fixed},
                           {"Demon King Coin", Group::Rating, Group::Fixed},
                           {"letter of breakthrough", Group::Stars, Group::Fixed},
                           {"Equipment Item piece (Boss)", Group::Chance, Group::Piece, IT_EQUIPMENT},
                           {"Accessory Item piece (Boss)", Group::Chance, Group::Piece, IT_ACC},
                           {"Equipment Item (Boss)", Group::EquipmentChance, Group::Tiered, IT_EQUIPMENT},
                           {"Accessory Item (Boss)", Group::AccessoryChance, Group::Tiered, IT_ACC}};
/// The factor on a boss's gold, by the stars of the victory.
constexpr double goldOfStars[] = {1.002, 1.003, 1.01, 1.02, 1.03};

bool counts(const StageRewardItemReferenceData& row, const Victory& won) {
    // Continuous rows are refused only for a first victory; the other occasions do not look at
    // that flag.
    if (row.is_boss_reward != won.overBoss || (won.first && row.is_continuous_reward)) return false;
    if (!won.boss) return true;
    // A row with SMT_NONE or MTT_NONE accepts any boss in that respect; both conditions have to
    // hold.
    return (row.target_stage_monster_type == eStageMonsterType::SMT_NONE ||
            row.target_stage_monster_type == won.boss->stage_monster_type) &&
           (row.target_kingdom_type == EMONSTER_TRIBE_TYPE::MTT_NONE ||
            row.target_kingdom_type == won.boss->monster_tribe_type);
}

/// Percentage points, whether a source put them as percents or flat.
double addedChance(const NumericalCalculator& bonus) { return bonus.m_fMultiplyNumerical + bonus.m_fPlusNumerical; }

bool decides(const Group& group, const StageRewardItemReferenceData& row, const Victory& won) {
    auto& all = *game().NumericalControlManager();
    switch (group.by) {
        // Ratings and stars must match exactly: a victory with 4 stars does not win a row that
        // asks for 3.
        case Group::Rating: return row.required_stage_clear_rating_type == won.rating;
        case Group::Stars: return row.required_stage_clear_star_count == won.stars;
        case Group::EquipmentChance:
            return rolls(row.reward_main_probability + addedChance(all.m_EquipmentItemDropChance));
        case Group::AccessoryChance: return rolls(row.reward_main_probability + addedChance(all.m_AccItemDropChance));
        // Offline, a row decided by plain chance wins without a roll.
        default: return won.offline || rolls(row.reward_main_probability);
    }
}

/// The last row that decides for itself gives the group's one item.
void roll(const Group& group, const Victory& won, std::vector<DropItemData>& to) {
    auto& rows = data().serializableStageRewardItemReferenceData.datas;
    // Runs from the end of the table, so later rows are tried first and each one rolls anew. With
    // a later row at 10 percent and an earlier one at 50, the later wins 10 percent of the time
    // and the earlier 45, half of the remaining 90.
    for (size_t i = rows.size(); i-- > 0;) {
        const auto& row = rows[i];
        if (row.keyword != group.keyword || !counts(row, won) ||
            (group.kind != IT_NONE && row.reward_item_type != group.kind))
            continue;
        if (!decides(group, row, won)) continue;
        const ItemDataBase* item = group.gives == Group::Fixed ? data().GetItemData(row.target_reward_id)
                                   : group.gives == Group::Piece
                                       ? data().GetRandomTierItemPieceData(group.kind)
                                       : static_cast<const ItemDataBase*>(data().randomTierItem(group.kind, won.tier));
        // A winning row whose item cannot be found does not end the search; the rows before it
        // still get their turn.
        if (!item) continue;
        to.push_back({item, double(row.reward_amount)});
        return;
    }
}

int tierOf(int stage) {
    const auto tiers = data().GetStageDropTierItemTierRangeList(stage);
    // Without a range for the stage, the tier follows the player's level: level 10 gives tier 8,
    // and levels 1 and 2 give 0.
    if (tiers.empty()) return std::max(0, game().UserManager()->m_UserInfoData.level - 2);
    // The upper bound has to be exclusive, since the result is used as an index. A tier listed
    // twice is twice as likely.
    return tiers[size_t(engine::dice().whole(0, int(tiers.size())))];
}

}  // namespace

std::vector<DropItemData> ItemManager::GetStageMonsterDropItems(int stage, bool offline) const {
    // The tier is rolled once for each kill, so equipment and an accessory from the same kill
    // share it.
    const Victory won{.offline = offline, .tier = tierOf(stage)};
    std::vector<DropItemData> drops;
    for (const Group& group : ofKill) roll(group, won, drops);
    if (!offline)
        for (const Group& group : ofPresentKill) roll(group, won, drops);
    CheckAddableDropItemInInvetory(drops);
    return drops;
}

std::vector<DropItemData> ItemManager::GetStageBossMonsterFirstRewardItems(const MonsterData& boss) const {
    std::vector<DropItemData> rewards;
    // No tier is set, and none is needed, because these groups give fixed items.
    for (const Group& group : ofFirstVictory) roll(group, {.overBoss = true, .first = true, .boss = &boss}, rewards);
    return rewards;
}

std::vector<DropItemData> ItemManager::GetStageBossMonsterRewardItems(const MonsterData& boss, ERATING_TYPE rating,
                                                                      int stars) const {
    const int stage = game().UserManager()->m_UserMapData.stage;
    // Stars outside 1 to 5 are pulled to the nearest end, which keeps the index within the five
    // factors. Three stars give index 2, a factor of 1.01.
    const double gold = data().calcData.GetStagePerMonsterGold(stage) * goldOfStars[std::clamp(stars, 1, 5) - 1];
    std::vector<DropItemData> rewards{{data().GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_GOLD), gold}};
    // The stars go in as they came, so the groups decided by stars see the unclamped number.
    const Victory won{.overBoss = true, .boss = &boss, .rating = rating, .stars = stars, .tier = tierOf(stage)};
    for (const Group& group : ofVictory) roll(group, won, rewards);
    return rewards;
}

std::vector<DropItemData> ItemManager::GetRapidBattleDropItems(int kills) {
    const int stage = game().UserManager()->m_UserMapData.stage;
    // Gold is the plain amount for one kill times the kills, without the star factor of a boss.
    std::vector<DropItemData> all{{data().GetGoodsItemDataToGoodsType(EGOODS_TYPE::GT_GOLD),
                                   data().calcData.GetStagePerMonsterGold(stage) * kills}};
    // Each kill is rolled for itself with its own tier, so the work grows with the number of kills
    // and equal drops arrive as separate entries.
    for (int i = 0; i < kills; i++)
        for (const DropItemData& drop : GetStageMonsterDropItems(stage, false)) all.push_back(drop);
    // The caller gets what AddItem returns, not the list as it was rolled.
    return AddItem(all);
}

std::vector<DropItemData> ItemManager::GetItemDropInStage(int stage) const {
    std::vector<DropItemData> all;
    for (auto* piece : data().GetTierItemPieceDatas({IT_EQUIPMENT, IT_ACC})) all.push_back({piece, 0});
    // A stage without a range lists only the pieces; the fallback to the player's level in tierOf
    // does not apply here.
    const auto tiers = data().GetStageDropTierItemTierRangeList(stage);
    for (int tier : tiers)
        for (auto* item : data().GetEquipItemListToTier(tier)) all.push_back({item, 0});
    for (int tier : tiers)
        for (auto* item : data().GetAccItemListToTier(tier)) all.push_back({item, 0});
    return all;
}

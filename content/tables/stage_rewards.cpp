// What a kill and a won boss fight can give. Within a group a later row wins over an earlier one.
#include "content.h"
#include "tiers.h"

namespace {

using namespace itemId;
using enum EITEM_TYPE;
using enum ERATING_TYPE;

// Adds a row without any condition on monster, kingdom or rating and returns it, so that the
// caller can narrow it afterwards. An item of 0 means no fixed item: the row is then marked as a
// tier item, as for "Equipment Item (Normal)".
StageRewardItemReferenceData& group(Content& c, const char* keyword, EITEM_TYPE kind, int item, float percent,
                                    int amount) {
    auto& row = add(c.tables.serializableStageRewardItemReferenceData);
    row.keyword = keyword;
    row.reward_item_type = kind;
    row.is_tier_item = item == 0;
    row.target_reward_id = item;
    row.reward_main_probability = row.reward_sub_probability = percent;
    row.reward_amount = amount;
    row.target_stage_monster_type = eStageMonsterType::SMT_NONE;
    row.target_kingdom_type = EMONSTER_TRIBE_TYPE::MTT_NONE;
    row.required_stage_clear_rating_type = RT_NONE;
    return row;
}

// A boss reward is continuous unless the caller takes that back, so rewards for the first win
// alone must clear the flag on the returned row.
StageRewardItemReferenceData& boss(Content& c, const char* keyword, EITEM_TYPE kind, int item, float percent,
                                   int amount) {
    auto& row = group(c, keyword, kind, item, percent, amount);
    row.is_boss_reward = row.is_continuous_reward = true;
    return row;
}

}  // namespace

void addStageRewards(Content& c) {
    group(c, "piece of memory", IT_ETC, memoryPiece, 3, 1);
    group(c, "Equipment Item piece (Normal)", IT_EQUIPMENT, 0, 4, 1);
    group(c, "Accessory Item piece (Normal)", IT_ACC, 0, 3, 1);
    group(c, "Equipment Item (Normal)", IT_EQUIPMENT, 0, 2.5f, 1);
    group(c, "Accessory Item (Normal)", IT_ACC, 0, 1.5f, 1);

    // Only the first time.
    for (int ticket : {dart, rouletteTicket, slotMachineTicket})
        boss(c, "lottery ticket", IT_ETC, ticket, 12, 1).is_continuous_reward = false;
    boss(c, "transcendental stone", IT_ETC, transcendentalStone, 35, 1).is_continuous_reward = false;
    // This row shares its keyword with the one above and has to follow it, so that a middle boss
    // gives 3 stones at 100 percent instead of 1 at 35.
    auto& generals = boss(c, "transcendental stone", IT_ETC, transcendentalStone, 100, 3);
    generals.is_continuous_reward = false;
    generals.target_stage_monster_type = eStageMonsterType::SMT_MIDDLE_BOSS;

    // The better the fight, the more there is.
    for (auto rating : {RT_D, RT_C, RT_B, RT_A, RT_S}) {
        // This counts on the ratings running from 0 for RT_D to 4 for RT_S, which makes 1 to 5
        // stars. The coins are doubled, so they go from 2 to 10.
        const int stars = int(rating) + 1;
        boss(c, "piece of memory", IT_ETC, memoryPiece, 100, stars).required_stage_clear_rating_type = rating;
        boss(c, "Demon king card piece", IT_ETC, cardPiece, 100, stars).required_stage_clear_rating_type = rating;
        boss(c, "Demon King Coin", IT_GOODS, demonCoin, 100, 2 * stars).required_stage_clear_rating_type = rating;
        // The rating picks the grade of the scroll, not the amount. This row is tied to the number
        // of stars, and its rating condition stays at RT_NONE.
        boss(c, "letter of breakthrough", IT_ETC, breakthroughScroll + int(rating), 100, 1)
            .required_stage_clear_star_count = stars;
    }
    boss(c, "Equipment Item piece (Boss)", IT_EQUIPMENT, 0, 60, 2);
    boss(c, "Accessory Item piece (Boss)", IT_ACC, 0, 45, 2);
    boss(c, "Equipment Item (Boss)", IT_EQUIPMENT, 0, 45, 1);
    boss(c, "Accessory Item (Boss)", IT_ACC, 0, 30, 1);

    // A stage gives the tier of its adventurers and now and then a neighbour's.
    int from = 1;
    for (int tier = 1; tier <= 30; tier++) {
        StageDropTierItemReferenceData& row = add(c.tables.serializableStageDropTierItemReferenceData);
        row.adventure_rating = tier;
        row.min_stage = from;
        // Below lastCommonTier the range widens by one stage every second tier: tier 1 spans 10
        // stages, 1 to 10, and tier 2 spans 11, 11 to 21. From lastCommonTier on each tier spans
        // 60.
        row.max_stage = from + (tier < lastCommonTier ? 9 + tier / 2 : 59);
        // The neighbours are cut off at the ends: tier 1 drops 1 to 2, and tier 30 drops 29 to 30.
        row.min_tier = std::max(tier - 1, 1);
        row.max_tier = std::min(tier + 1, 30);
        // Starting right after the last stage leaves neither a gap nor an overlap between tiers.
        from = row.max_stage + 1;
    }
}

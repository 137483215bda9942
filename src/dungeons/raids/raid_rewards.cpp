/*
 * Works out raid payouts from data tables and random draws. Daily boss raids combine two sources:
 * the king's own row says which items can drop, and the fixed table here says how many for the
 * number of broken bars. The weekly raid ignores the bars and draws one entry from a fixed list,
 * while the night raid looks up its band by kills. Callers do the granting.
 */
#include "dungeons/raids/raid_rewards.h"

#include "core/game_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "data/item_ids.h"

namespace {

struct DailyBossRaidRewardItemRefereceData {
    // Both ends belong to the band.
    int damage_hp_bar_min, damage_hp_bar_max;
    int reward_item_ticket_amount, reward_item_ruby_amount, reward_item_rapid_scroll_amount;
};
// The bands run from 1 to 500 without gaps or overlaps, and edits should keep it so. With 7 broken
// bars the row {6, 10, 3, 30, 3} applies: 3 tickets, 30 rubies and 3 scrolls. Tickets and scrolls
// stop growing at 41 bars, rubies at 61.
const std::vector<DailyBossRaidRewardItemRefereceData> dailyAmounts = {
    {1, 2, 1, 10, 1},      {3, 5, 2, 20, 2},      {6, 10, 3, 30, 3},     {11, 15, 4, 40, 4},
    {16, 20, 5, 50, 5},    {21, 25, 6, 60, 6},    {26, 30, 7, 70, 7},    {31, 40, 8, 80, 8},
    {41, 60, 9, 90, 9},    {61, 80, 9, 100, 9},   {81, 100, 9, 100, 9},  {101, 150, 9, 100, 9},
    {151, 200, 9, 100, 9}, {201, 300, 9, 100, 9}, {301, 400, 9, 100, 9}, {401, 500, 9, 100, 9},
};

struct WeeklyBossRaidRewardItemData {
    // The three lists run in parallel: one drawn index picks both the item and its amount, so they
    // must stay equally long and in the same order. The weights add up to 100, which gives the
    // first entry, 10 demon coins, a 70 percent chance.
    std::vector<int> reward_item_ids{itemId::demonCoin, itemId::rapidBattleScroll, itemId::caravanPartDraw},
        reward_item_amount{10, 1, 1};
    std::vector<float> reward_item_probability{70, 15, 15};
};

const DataManager& data() { return *game().DataManager(); }

// Taking the bounds as member pointers lets one search serve both the bar table and the kill
// table. Both ends count as inside, and null means that no row fits.
template <class Row> const Row* bandOf(const std::vector<Row>& rows, int Row::*least, int Row::*most, int value) {
    return firstIf(rows, [&](const Row& row) { return row.*least <= value && value <= row.*most; });
}

/// One of the ids by their weights, or 0.
int drawn(const std::vector<int>& ids, const std::vector<float>& weights) {
    // The cast turns a negative index into a huge one, so the single comparison rejects both that
    // and an index past the end of ids.
    const size_t index = size_t(UtilsClass::GetRandomIndex(weights));
    return index < ids.size() ? ids[index] : 0;
}

const DailyBossRaidRewardItemData* kindsOf(const BossRaidData& raid) {
    return first(data().serializableDailyBossRaidRewardItemData.datas, &DailyBossRaidRewardItemData::boss_raid_type,
                 raid.boss_raid_type);
}

}  // namespace

std::vector<DropItemData> rollBossRaidRewards(const BossRaidData& raid, int brokenBars) {
    std::vector<DropItemData> rewards;
    // An id without item data is skipped, so the result can hold fewer entries than were drawn.
    auto add = [&](int id, int amount) {
        if (const ItemDataBase* item = data().GetItemData(id)) rewards.push_back({item, double(amount)});
    };
    if (!raid.is_daily_raid) {
        const WeeklyBossRaidRewardItemData weekly;
        const size_t index = size_t(UtilsClass::GetRandomIndex(weekly.reward_item_probability));
        // There is no bounds check here, because the index comes from weights that are as many as
        // the ids and amounts.
        add(weekly.reward_item_ids[index], weekly.reward_item_amount[index]);
    } else if (const DailyBossRaidRewardItemData* kinds = kindsOf(raid)) {
        using Amounts = DailyBossRaidRewardItemRefereceData;
        const Amounts* band =
            bandOf(dailyAmounts, &Amounts::damage_hp_bar_min, &Amounts::damage_hp_bar_max, brokenBars);
        // Zero broken bars match no band and fall back to the first row, so even that fight pays 1
        // ticket, 10 rubies and 1 scroll.
        const Amounts& amounts = band ? *band : dailyAmounts.front();
        // The ticket and the scroll kinds are drawn independently of each other; the ruby id is
        // fixed.
        add(drawn(kinds->reward_ticket_ids, kinds->reward_ticket_probabilities), amounts.reward_item_ticket_amount);
        add(kinds->reward_ruby_id, amounts.reward_item_ruby_amount);
        add(drawn(kinds->reward_rapid_scroll_ids, kinds->reward_rapid_scroll_probabilities),
            amounts.reward_item_rapid_scroll_amount);
    }
    return rewards;
}

std::vector<const ItemDataBase*> possibleRewards(const BossRaidData& raid) {
    const DailyBossRaidRewardItemData* kinds = kindsOf(raid);
    if (!kinds) return {};
    // Lists the candidates as tickets, ruby, then scrolls, without regard to weights or amounts. A
    // raid without a daily row gives an empty list.
    std::vector<int> ids = kinds->reward_ticket_ids;
    ids.push_back(kinds->reward_ruby_id);
    ids.insert(ids.end(), kinds->reward_rapid_scroll_ids.begin(), kinds->reward_rapid_scroll_ids.end());
    return data().GetItemDatas(ids);
}

const NightRaidRewardData* nightRewardFor(int kills) {
    return bandOf(data().serializableNightRaidRewardData.datas, &NightRaidRewardData::kill_count_min,
                  &NightRaidRewardData::kill_count_max, kills);
}

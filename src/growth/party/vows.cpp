/*
 * Turns scroll experience into vow levels and saves them. The tab's preview and the real raise
 * both go through after(), so the same scrolls give the same level in both. commit() turns the
 * counts into a cost and gives the purchase a callback, raise(), which saves the line, refreshes
 * the buffs, shows the result and reports to the quests.
 */
#include "growth/party/vows.h"

#include "battle/in_game_manager.h"
#include "battle/skills/buff_manager.h"
#include "core/game_manager.h"
#include "core/language_manager.h"
#include "data/data_manager.h"
#include "items/purchase/purchase.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/shared/enhance_result_panel.h"
#include "ui/widgets/numbers.h"

namespace vows {

using Line = PartyTranscendanceData;

static UserPartyData& party() { return game().UserManager()->m_UserPartyData; }
static const CharacterData* memberOf(const Line& line) {
    return game().DataManager()->GetCharacterData(line.target_character_id);
}

const Line* lineOf(const CharacterData& member, EPARTY_TRANSCENDANCE_TYPE type) {
    return first(game().DataManager()->serializablePartyTranscendanceData.datas, &Line::target_character_id, member.id,
                 &Line::party_transcendance_type, type);
}

VowProgress savedProgress(const Line& line) {
    const auto* mine = party().GetUserDetailPartyTranscendanceData(memberOf(line), &line);
    // A line without a saved record starts at the table's start level with no experience.
    return mine ? VowProgress{mine->level, mine->exp} : VowProgress{line.start_level, 0};
}

int GetRequiredExp(const Line& line, int level) {
    using Row = PartyTranscendancePerLevelData;
    // Indexed by the line's type, so the order has to match EPARTY_TRANSCENDANCE_TYPE, and a type
    // beyond these four would read past the end.
    constexpr int Row::*columns[] = {&Row::required_main_type_exp, &Row::required_sub1_type_exp,
                                     &Row::required_sub2_type_exp, &Row::required_sub3_type_exp};
    const Row* row = first(game().DataManager()->serializablePartyTranscendancePerLevelData.datas,
                           &Row::target_character_id, line.target_character_id, &Row::target_level, level);
    return row ? row->*columns[int(line.party_transcendance_type)] : 0;
}

VowProgress after(const Line& line, VowProgress from, float exp) {
    // Starting at level 2 with 40 exp and gaining 200 makes 240. If level 2 needs 100 and level 3
    // needs 120, the result is level 4 with 20 left.
    VowProgress to{from.level, from.exp + exp};
    for (; to.level < line.max_level; to.level++) {
        const auto required = float(GetRequiredExp(line, to.level));
        // A level without a table row requires 0 and stops the climb; otherwise such levels would
        // be passed for free up to the maximum.
        if (required <= 0 || to.exp < required) break;
        to.exp -= required;
    }
    return to;
}

float expOf(const Scrolls& scrolls) {
    float exp = 0;
    // Ids that the scroll table doesn't know add nothing.
    for (auto [id, count] : scrolls)
        if (const auto* scroll = game().DataManager()->serializableBreakThroughScrollItemData.find(id))
            exp += scroll->favorability_amount * float(count);
    return exp;
}

static void SetupPartyTranscendanceData(const Line& line, const VowProgress& from, const VowProgress& to) {
    auto bonusAt = [&](int level) {
        return numberText(line.percent_value_per_transcendance_level * float(level), Measure::Percent);
    };
    EnhanceResultPanel::Show({.kind = "name_transcendence",
                              .badge = "+" + twoDigits(to.level),
                              .before = from.level,
                              .after = to.level,
                              .rows = {{explanationOf(line.textcode_explain), bonusAt(from.level), bonusAt(to.level)}},
                              .icon = line.icon_name,
                              .explain = nameOf(line.textcode_name)});
}

static void raise(const Line& line, float exp) {
    // Read before the save overwrites it, because the result panel and the quests need the
    // difference.
    const VowProgress from = savedProgress(line), to = after(line, from, exp);
    party().SetPartyTranscendanceData(memberOf(line), &line, to.level, to.exp);
    // Comes after the save, so that a saved level read here is the new one.
    game().InGameManager()->BuffManager->SetAllFavorabilityVowBuff();

    SetupPartyTranscendanceData(line, from, to);
    // The gain may be 0 when the experience doesn't reach the next level, or more than 1 when it
    // passes several.
    game().QuestManager()->UpdatePartyTrendence(to.level - from.level);
    game().QuestManager()->UpdateALLCharacterTrendence(to.level - from.level);
}

void commit(const Line& line, const Scrolls& scrolls) {
    Cost cost;
    // The tab's lookups leave zero entries in the map, and these must not become part of the cost.
    for (auto [id, count] : scrolls)
        if (count > 0) cost = cost + Cost::item(id, count);
    // The callback holds the line and the scrolls by reference, so it has to run before commit
    // returns.
    Purchase{.cost = cost, .done = [&] { raise(line, expOf(scrolls)); }}.complete();
}

}  // namespace vows

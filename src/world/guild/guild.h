#pragma once
// The adventurers' guild: one request of each kind a day, and the council's reward for finishing all of them.
#include "data/town.h"
#include "engine/base/event.h"
#include "save/user_mini_game_data.h"

namespace guild {

/// Posts the requests anew now if midnight has passed, and at each midnight for as long as the owner lives.
void renewDaily(engine::Object* owner);
/// Raised after the daily renewal, which replaces every saved record.
engine::Event<>& renewed();

/// In the order of their kinds.
const std::vector<AdventurersGuildData>& requests();
/// Seconds, boxes or taps so far.
double progressOf(const AdventurersGuildData& request);
bool isFinished(const AdventurersGuildData& request);
/// Never beyond the target. It is stored by `store`, not with every step.
void advance(const AdventurersGuildData& request, double amount);
void store();
/// Pays its rubies and reports it to the quests. False when it has paid today already.
bool finish(const AdventurersGuildData& request);

/// By the weekday in UTC; none when the table has no row for it.
const AdventurersGuildDailyRewardData* todaysReward();
/// A request that was added since the last midnight does not hold the reward back.
bool allFinished();
bool rewardReceived();

}  // namespace guild

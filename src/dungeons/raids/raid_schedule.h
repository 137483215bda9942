#pragma once
#include "data/dungeons.h"

struct RaidMonsterData;

const BossRaidData* raidOf(EBOSS_RAID_TYPE king);
const RaidMonsterData* kingOf(EBOSS_RAID_TYPE king);

/// A daily raid goes by the local hour of `now`, both ends excluded; a weekly one by today's weekday in UTC.
bool isOpen(const BossRaidData& raid, int64_t now);
/// "Daily at 8 pm", "Every Sat/Sun".
std::string scheduleText(const BossRaidData& raid);

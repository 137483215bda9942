// What a new service begins with: the rankings, the chat, and a welcome.
#include "service.h"

namespace {

/// The bands follow each other without a gap, so each is named by its last rank.
std::string raidRewards(const Tables& tables) {
    std::string bands;
    for (const BossRaidRankRewardData& band : tables.serializableBossRaidRankRewardData.datas) {
        bands += (bands.empty() ? "" : " ") + std::to_string(band.ranking_max);
        for (size_t i = 0; i < band.ranking_reward_id.size(); i++)
            bands += (i ? "," : "=") + std::to_string(band.ranking_reward_id[i]) + 'x' +
                     std::to_string(band.ranking_reward_amount[i]);
    }
    return bands;
}

}  // namespace

// The Korean texts are keys of `texts/online.cpp`, so each player reads them in her language.
service::FirstSetup firstSetupOf(const Tables& tables) {
    // clang-format off
    return {{
        {"ranking", {{"title", "maxStage"}, {"table", "UserRankData"}, {"column", "maxStage"}}},
        {"ranking", {{"title", "adventurerLevel"}, {"table", "UserRankData"}, {"column", "adventurerLevel"}}},
        {"ranking", {{"title", "bossRaid"}, {"table", "UserRankData"}, {"column", "bossRaidDamaged"},
                     {"days", "7"}, {"rewards", raidRewards(tables)}}},
        {"chat", {{"on", "yes"}, {"channels", "200"}}},
        {"letter", {{"title", "극장에 오신 것을 환영합니다"}, {"text", "첫 여행길에 보태 쓰세요."},
                    {"item", "310001x100"}, {"days", "30"}, {"welcome", "yes"}}},
        {"notice", {{"title", "극장에 오신 것을 환영합니다"}, {"text", "막이 올랐습니다. 즐거운 여행 되세요!"}, {"author", "Vesperin"}}},
        {"coupon", {{"code", "CURTAINUP"}, {"title", "Curtain up"}, {"items", "310001x200,340013x3"}}},
    }};
    // clang-format on
}

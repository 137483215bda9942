#pragma once
#include <string>
#include <vector>

enum class EPOST_TYPE : int32_t { PT_ADMIN = 0, PT_ADMIN_RANK_REWARD = 1, PT_USER = 2, PT_LOCAL = 3, PT_NONE = 4 };

/// A letter: from the operator, from a ranking, from another player, or one that the game keeps itself.
struct PostData {
    EPOST_TYPE post_type{};
    bool IsRealPost = false;  ///< it is stored on the service, under `inDate`
    int post_id = 0;
    std::string inDate, title, content, ReceiverNickname, SenderNickname;
    int64_t expirationDateTimeStamp = 0;
    int item_id = 0;
    double itemCount = 0;

    // A ranking's letter brings these in place of the one item.
    std::string rankType, sentDate, reservationDate, rewardName;
    std::vector<int> ranking_reward_id, ranking_reward_amount;
};
using RankRewardPostData = PostData;

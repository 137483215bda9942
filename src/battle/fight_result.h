#pragma once
#include <functional>
#include <optional>

#include "data/items.h"

/// What the result popup shows after a dungeon or a raid. The rewards are granted already.
struct FightResult {
    bool won = false;
    std::string title;
    std::vector<DropItemData> rewards;

    /// Dungeons only. A dungeon also shows the player's own power, and after a defeat the ways to raise it.
    std::optional<double> nextPower;
    /// Starts the next fight and returns whether it did. Offered after a victory.
    std::function<bool()> next;
    bool lacksTicket = false;

    /// The night raid's reveal: first these amounts, then "x 200%", then the real ones.
    std::vector<DropItemData> baseRewards;
    int revealPercent = 0;
};

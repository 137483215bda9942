/*
 * Stores three scores; each setter assigns its value first and then calls send with that field's
 * name.
 */
#pragma once
#include "save/save_table.h"

/// The scores for the rankings.
class UserRankData : public SaveTable<UserRankData> {
  public:
    int maxStage = 1, adventurerLevel = 1;
    float bossRaidDamaged = 0;

    template <class V> void fields(V& v) {
        v("maxStage", maxStage);
        v("adventurerLevel", adventurerLevel);
        v("bossRaidDamaged", bossRaidDamaged);
    }

    // The old value is not compared, so a lower number replaces a higher one. The same holds for
    // the two setters below.
    void SetupMaxStage(int to) { maxStage = to, send({"maxStage"}); }
    void SetupAdventurerLevel(int to) { adventurerLevel = to, send({"adventurerLevel"}); }
    void SetupBossRaidDamaged(float to) { bossRaidDamaged = to, send({"bossRaidDamaged"}); }
};

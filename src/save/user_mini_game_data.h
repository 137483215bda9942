#pragma once
#include "save/owned_items.h"
#include "save/price_change.h"
#include "save/save_table.h"

struct UserDetailCountBaseData {
    int id = 0;
    double curCount = 0;
    FIELDS(id, curCount)
};
/// A request of the adventurers' guild.
struct UserDetailAdventurersGuildData : UserDetailCountBaseData {
    bool bCompleted = false;
    FIELDS_AFTER(UserDetailCountBaseData, bCompleted)
};

/// Today's state of the minigames, the potion store and the guild.
class UserMiniGameData : public SaveTable<UserMiniGameData> {
  public:
    int64_t resetDartCountTimestamp = 0, resetPotionStoreTimestamp = 0, resetRouletteCountTimestamp = 0,
            resetSlotmachineCountTimestamp = 0, resetAdventurersGuildTimestamp = 0;
    bool receivedAdventurersGuildDailyReward = false;
    Records<UserDetailExchageBaseData> potionStoreExchangeDataList;
    Records<UserDetailAdventurersGuildData> adventurersGulidList;
    FIELDS(resetDartCountTimestamp, resetPotionStoreTimestamp, resetRouletteCountTimestamp,
           resetSlotmachineCountTimestamp, resetAdventurersGuildTimestamp, receivedAdventurersGuildDailyReward,
           potionStoreExchangeDataList, adventurersGulidList)
    Records<UserDetailETCData> exposePostionItemList;  ///< what the potion store shows; made anew with the prices

    /// Fills the minigames' tickets up to the daily number.
    void Setup();
    UserDetailExchageBaseData* GetPotionStoreExchangeData(int id) const;
    UserDetailAdventurersGuildData* GetUserDetailAdventurersGuildData(int id) const;
};

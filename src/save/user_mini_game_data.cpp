#include "save/user_mini_game_data.h"

#include "save/daily_refill.h"

void UserMiniGameData::Setup() {
    refillDaily(*this,
                {{"resetDartCountTimestamp", resetDartCountTimestamp, 340007, 1, DailyRefill::FillUp},
                 {"resetRouletteCountTimestamp", resetRouletteCountTimestamp, 340008, 3, DailyRefill::FillUp},
                 {"resetSlotmachineCountTimestamp", resetSlotmachineCountTimestamp, 340009, 3, DailyRefill::FillUp}});
}

UserDetailExchageBaseData* UserMiniGameData::GetPotionStoreExchangeData(int id) const {
    return potionStoreExchangeDataList.find(&UserDetailExchageBaseData::id, id);
}

UserDetailAdventurersGuildData* UserMiniGameData::GetUserDetailAdventurersGuildData(int id) const {
    return adventurersGulidList.find(&UserDetailAdventurersGuildData::id, id);
}

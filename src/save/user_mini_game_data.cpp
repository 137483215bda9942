/*
 * Tops up the minigames' items through one shared daily refill and looks up saved exchange and
 * guild records by id.
 */
#include "save/user_mini_game_data.h"

#include "data/item_ids.h"
#include "save/daily_refill.h"

void UserMiniGameData::Setup() {
    // Each row pairs a stamp's field name with that same field, then gives the item and its daily
    // number: 1 dart, 3 roulette tickets, 3 slot machine tickets. The potion store and guild
    // stamps take no part.
    refillDaily(*this, {{"resetDartCountTimestamp", resetDartCountTimestamp, itemId::dart, 1, DailyRefill::FillUp},
                        {"resetRouletteCountTimestamp", resetRouletteCountTimestamp, itemId::rouletteTicket, 3,
                         DailyRefill::FillUp},
                        {"resetSlotmachineCountTimestamp", resetSlotmachineCountTimestamp, itemId::slotMachineTicket, 3,
                         DailyRefill::FillUp}});
}

UserDetailExchageBaseData* UserMiniGameData::GetPotionStoreExchangeData(int id) const {
    return potionStoreExchangeDataList.find(&UserDetailExchageBaseData::id, id);
}

UserDetailAdventurersGuildData* UserMiniGameData::GetUserDetailAdventurersGuildData(int id) const {
    return adventurersGulidList.find(&UserDetailAdventurersGuildData::id, id);
}

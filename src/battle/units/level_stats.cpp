/*
 * Caps a level at the highest one in the character's tables, then has calcData work out the stats.
 */
#include "battle/units/level_stats.h"

#include "core/game_manager.h"
#include "data/data_manager.h"

static int lastLevel(int characterId) {
    const DataManager& data = *game().DataManager();
    // Without a matching band the cap is 1. Bands that end at 50 and 100 make it 100, so level 120
    // counts as 100.
    int last = 1;
    auto look = [&](const auto& bands) {
        for (const auto& band : bands) last = std::max(last, int(band.max_level));
    };
    const CharacterData* row = data.GetCharacterData(characterId);
    if (dynamic_cast<const PlayerData*>(row)) look(data.serializablePlayerLevelData.datas);
    if (dynamic_cast<const FairyData*>(row)) look(data.serializableFairyLevelData.datas);
    // Companions share one table, so their bands are picked by id.
    for (const auto& band : data.serializablePartyLevelData.datas)
        if (band.target_id == characterId) last = std::max(last, int(band.max_level));
    return last;
}

Status levelStats(int characterId, int level) {
    Status now;
    return game().DataManager()->calcData.GetCharacterLevelPerStatus(now, characterId,
                                                                     std::min(level, lastLevel(characterId)));
}

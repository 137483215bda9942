/*
 * Reads the saved level of a slot, finds the table row of a level and works out what an attempt
 * costs from that row.
 */
#include "upgrades/slots/slot_transcendence.h"

#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/item_ids.h"
#include "save/user_manager.h"

int slotTranscendence::levelOf(ETRANSCENDANCE_TYPE slot) {
    const auto* record = game().UserManager()->m_UserCharacterData.GetTranscendanceData(slot);
    // A slot without a record counts as level 0.
    return record ? record->level : 0;
}

const PlayerLevelPerTranscendanceData* slotTranscendence::rowOf(int level) {
    return first(game().DataManager()->serializablePlayerLevelPerTranscendanceData.datas,
                 &PlayerLevelPerTranscendanceData::level, level);
}

Cost slotTranscendence::priceOf(const PlayerLevelPerTranscendanceData& row) {
    const ItemDataBase* material = game().DataManager()->GetItemData(row.required_item_id);
    // With 10 required and 7 owned, the price is 7 of the material and 3 substitutes.
    const double own = std::min<double>(row.required_item_count, material ? Cost::owned(*material) : 0);
    return Cost::of({material, own}) + Cost::item(itemId::substitute, row.required_item_count - own);
}

/*
 * Manages what the player wears, the transcendence levels, and the cards set into the slots of
 * camps and battle styles. Lookups with find give null when there is no record, whereas camp() and
 * battleStyle() make one. Changes are made in the lists first, and then send marks the columns
 * they touched. The level range and the transcendence roll also depend on tables of DataManager.
 */
#include "save/user_character_data.h"

#include "core/game_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"

// Gives a new player a record for each type below TT_NONE.
UserCharacterData::UserCharacterData() {
    for (int type = 0; type < int(ETRANSCENDANCE_TYPE::TT_NONE); type++)
        transcendanceDataList.findOrMake(&UserDetailTranscendanceData::transcendanceType, ETRANSCENDANCE_TYPE(type));
}

// The upper end is the max_level of the last row, so the rows must be sorted by level. Without
// rows the range is made from 1 alone.
Range UserCharacterData::levelRange() {
    const DataManager* data = game().DataManager();
    if (!data || data->serializablePlayerLevelData.datas.empty()) return {1};
    return {1, double(data->serializablePlayerLevelData.datas.back().max_level)};
}

void UserCharacterData::onLoaded() {
    worn.dropUnsound();
    // Generic because camps and battle styles are different record types that both have
    // authoritySlots. A stored card without a rating becomes RT_D; other ratings stay as they are.
    auto mend = [](auto& jobs) {
        for (auto& job : jobs)
            for (auto& slot : job.authoritySlots)
                if (slot.monsterCard.ratingType == ERATING_TYPE::RT_NONE)
                    slot.monsterCard.ratingType = ERATING_TYPE::RT_D;
    };
    mend(campData);
    mend(battleStyleData);
}

void UserCharacterData::ChangeCostumeValue(int id, ESTATUS_TYPE statusType, int value) {
    changeCostumeValue(*this, costumeItemList, id, statusType, value);
}

// --- transcendence ---

UserDetailTranscendanceData* UserCharacterData::GetTranscendanceData(const EquipItemData* item) {
    if (!item) return nullptr;
    // Accessories are counted on from TT_EARRING, so an acc_item_type of 2 gives TT_EARRING + 2.
    // Other items use the number of their equip type directly, so the order of these enums must
    // agree.
    const int slot = item->item_type == EITEM_TYPE::IT_ACC
                         ? int(ETRANSCENDANCE_TYPE::TT_EARRING) + int(item->acc_item_type)
                         : int(item->equip_item_type);
    return GetTranscendanceData(ETRANSCENDANCE_TYPE(slot));
}

// True only when the level was raised. The row of the current level gives the chance, and a row
// for the level after adding must exist as well: at level 10 with add 1 and no row for 11, it
// returns false without a roll.
bool UserCharacterData::EnhanceTranscendance(ETRANSCENDANCE_TYPE type, int add) {
    UserDetailTranscendanceData* mine = GetTranscendanceData(type);
    // A type without a record counts as level 0; the record itself is made only after a successful
    // roll.
    auto* row = first(game().DataManager()->serializablePlayerLevelPerTranscendanceData.datas,
                      &PlayerLevelPerTranscendanceData::level, mine ? mine->level : 0);
    const bool hasNext = row && first(game().DataManager()->serializablePlayerLevelPerTranscendanceData.datas,
                                      &PlayerLevelPerTranscendanceData::level, row->level + add);
    if (!hasNext || !UtilsClass::GetRandomResult(row->upgrade_probability)) return false;
    transcendanceDataList.findOrMake(&UserDetailTranscendanceData::transcendanceType, type).level += add;
    send({"transcendanceDataList"});
    return true;
}

// --- camp and battle style ---

void UserCharacterData::ChangeCampType(ECAMP_TYPE type) {
    // camp() may add a record for a camp chosen for the first time, so campData is sent together
    // with the choice.
    campType = camp(type).campType;
    send({"campType", "campData"});
}
void UserCharacterData::ChangeBattleStyle(EBATTLE_STYLE_TYPE type) {
    battleStyleType = battleStyle(type).battleStyle;
    send({"battleStyleType", "battleStyleData"});
}

// CT_NONE selects the battle style; with any other camp the style is ignored. Either way a missing
// record is made, but not marked for sending.
UserDetailTranscendenceJobData& UserCharacterData::GetUserDetailTranscendenceJobData(ECAMP_TYPE campType,
                                                                                     EBATTLE_STYLE_TYPE style) {
    if (campType == ECAMP_TYPE::CT_NONE) return battleStyle(style);
    return camp(campType);
}

// Null both when the type has no record and when the record lacks the slot; neither is made here.
static UserDetailAuthoritySlotData* slotOf(const UserDetailTranscendenceJobData* job, int slot) {
    return job ? job->authoritySlots.find(&UserDetailAuthoritySlotData::slotIndex, slot) : nullptr;
}
UserDetailAuthoritySlotData* UserCharacterData::GetCampDataSlotData(ECAMP_TYPE type, int slot) {
    return slotOf(campData.find(&UserDetailTranscendenceCampData::campType, type), slot);
}
UserDetailAuthoritySlotData* UserCharacterData::GetBattleStyleDataSlotData(EBATTLE_STYLE_TYPE type, int slot) {
    return slotOf(battleStyleData.find(&UserDetailTranscendenceBattleStyleData::battleStyle, type), slot);
}

// Makes the slot if it is missing and replaces the card in one that is filled.
static void authorize(UserDetailTranscendenceJobData& job, int slot, const UserDetailDemonSoldierCardData& card) {
    job.authoritySlots.findOrMake(&UserDetailAuthoritySlotData::slotIndex, slot).monsterCard = card;
}
void UserCharacterData::AuthorizeCamp(int slot, const UserDetailDemonSoldierCardData& card) {
    authorize(camp(campType), slot, card);
    send({"campData"});
}
void UserCharacterData::AuthorizeBattleStyle(int slot, const UserDetailDemonSoldierCardData& card) {
    authorize(battleStyle(battleStyleType), slot, card);
    send({"battleStyleData"});
}

// An empty slot changes and sends nothing. Once the slot is found, its camp is known to exist, so
// camp() adds no record here.
void UserCharacterData::DecompositionCamp(int slot) {
    auto* filled = GetCampDataSlotData(campType, slot);
    if (filled && camp(campType).authoritySlots.remove(filled)) send({"campData"});
}
void UserCharacterData::DecompositionBattleStyle(int slot) {
    auto* filled = GetBattleStyleDataSlotData(battleStyleType, slot);
    if (filled && battleStyle(battleStyleType).authoritySlots.remove(filled)) send({"battleStyleData"});
}

UserDetailEquipItemData* UserCharacterData::GetEquipItemData(EEQUIP_ITEM_TYPE slot) {
    return equippedItemList.find(&UserDetailEquipItemData::equipItemType, slot);
}

UserDetailAccItemData* UserCharacterData::GetAccItemData(EACC_ITEM_TYPE slot) {
    return accItemList.find(&UserDetailAccItemData::accItemType, slot);
}

UserDetailCostumeData* UserCharacterData::GetCostumeItemData(ECOSTUME_ITEM_TYPE slot) {
    return costumeItemList.find(&UserDetailCostumeData::costumeItemType, slot);
}

UserDetailTranscendanceData* UserCharacterData::GetTranscendanceData(ETRANSCENDANCE_TYPE type) {
    return transcendanceDataList.find(&UserDetailTranscendanceData::transcendanceType, type);
}

// Can lengthen the list, so a mere query should go through find, as GetCampDataSlotData does.
UserDetailTranscendenceCampData& UserCharacterData::camp(ECAMP_TYPE type) {
    return campData.findOrMake(&UserDetailTranscendenceCampData::campType, type);
}

UserDetailTranscendenceBattleStyleData& UserCharacterData::battleStyle(EBATTLE_STYLE_TYPE type) {
    return battleStyleData.findOrMake(&UserDetailTranscendenceBattleStyleData::battleStyle, type);
}

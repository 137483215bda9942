/*
 * Keeps the party's members, costumes and vows in step with the save. Members are found by
 * character id, while costumes and vows lie in lists shared by the whole party and are matched by
 * wearer or character. Joining, leaving and setting a vow end in send with the list's name;
 * wearing is handed to worn.
 */
#include "save/user_party_data.h"

#include "core/game_manager.h"
#include "save/user_manager.h"

void UserPartyData::onLoaded() {
    worn.dropUnsound();
    // Both skill numbers count from 1, so a stored 0 becomes 1 while a 5 stays 5.
    for (auto& member : partyList) {
        member.skillLevel = std::max(member.skillLevel, 1);
        member.receiveSkillLevelStep = std::max(member.receiveSkillLevelStep, 1);
    }
}

void UserPartyData::AddPartyMember(const CharacterData* character) {
    // Without the membership test, a character who has already joined would be set back to level 1
    // below.
    if (!character || GetUserDetailPartyData(character->id)) return;
    partyList.findOrMake(&UserDetailPartyData::id, character->id).level = 1;
    send({"partyList"});
}

void UserPartyData::RemovePartyMember(const CharacterData* character) {
    // The null test must stand first, because the lookup reads character->id. Nothing is sent
    // unless remove reports success.
    if (character && partyList.remove(GetUserDetailPartyData(character->id))) send({"partyList"});
}

// The owned record only has to exist; the costume put on is looked up by item->id among the user's
// items, and nothing happens if it is not there.
void UserPartyData::EquipItem(int wearer, const ItemDataBase* item, const UserDetailItemData* owned) {
    if (!item || !owned) return;
    auto& costumes = game().UserManager()->m_UserItemData.costumeItemList;
    if (auto* mine = costumes.find(&UserDetailCostumeData::id, item->id)) worn.wear(*mine, wearer);
}

UserDetailPartyTranscendanceData* UserPartyData::GetUserDetailPartyTranscendanceData(
    const CharacterData* character, const PartyTranscendanceData* vow) {
    if (!character || !vow) return nullptr;
    using Vow = UserDetailPartyTranscendanceData;
    auto& vows = userDetailPartyTranscendanceDatas;
    // Character and vow type together identify a vow, so one character can hold several of
    // different types.
    if (auto* mine =
            vows.find(&Vow::target_id, character->id, &Vow::favorability_vow_type, vow->party_transcendance_type))
        return mine;
    // A first request starts the vow at its start_level with no exp. This getter does not call
    // send, so a caller that needs the new record saved must do so.
    return &vows.add({character->id, vow->party_transcendance_type, vow->start_level, 0});
}

void UserPartyData::SetPartyTranscendanceData(const CharacterData* character, const PartyTranscendanceData* vow,
                                              int level, float exp) {
    // A missing vow is made here, and its starting values are then overwritten.
    auto* mine = GetUserDetailPartyTranscendanceData(character, vow);
    if (!mine) return;
    mine->level = level;
    mine->exp = exp;
    send({"userDetailPartyTranscendanceDatas"});
}

UserDetailPartyData* UserPartyData::GetUserDetailPartyData(int id) const {
    return partyList.find(&UserDetailPartyData::id, id);
}

UserDetailCostumeData* UserPartyData::GetCostumeData(int wearer, ECOSTUME_ITEM_TYPE slot) {
    return costumeItemList.find(&UserDetailCostumeData::targetId, wearer, &UserDetailCostumeData::costumeItemType,
                                slot);
}

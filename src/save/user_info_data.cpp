/*
 * Stores a newly chosen representative character and sends that column only when the id changes.
 */
#include "save/user_info_data.h"

#include "data/characters.h"

void UserInfoData::ChangeRepresentativeCharacter(const CharacterData* character) {
    if (!character || character->id == representativeCharacterID) return;
    representativeCharacterID = character->id;
    send({"representativeCharacterID"});
}

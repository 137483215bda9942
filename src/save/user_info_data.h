#pragma once
#include "backend/login_type.h"
#include "save/save_table.h"

struct CharacterData;

/// The player's account data: nickname, adventurer rating, and when she last played.
class UserInfoData : public SaveTable<UserInfoData> {
  public:
    std::string nickname;
    int level = 1;  ///< the adventurer rating
    int pvpRank = -1, stageRank = -1;
    int representativeCharacterID = 100000;  ///< the character shown as her avatar
    eLoginType loginType{};
    int64_t lastAccessTimeStamp = 0;
    int64_t lastEndTimeStamp = 0;  ///< when the fight was last left; the offline reward counts from it
    bool shownOpening = false;

    template <class V> void fields(V& v) {
        v("level", level);
        v("nickname", nickname, Kept::InFile);
        v("pvpRank", pvpRank);
        v("stageRank", stageRank);
        v("representativeCharacterID", representativeCharacterID);
        v("loginType", loginType, Kept::Noted);
        v("lastAccessTimeStamp", lastAccessTimeStamp);
        v("lastEndTimeStamp", lastEndTimeStamp);
        v("shownOpening", shownOpening);
    }

    void ChangeRepresentativeCharacter(const CharacterData* character);
};

#pragma once
#include "backend/login_type.h"
#include "save/save_table.h"

struct CharacterData;

/// The account: who plays, how far the adventurer's rating is, and when she was last here.
class UserInfoData : public SaveTable<UserInfoData> {
  public:
    std::string nickname;
    int level = 1;  ///< the adventurer rating
    int pvpRank = -1, stageRank = -1;
    int representativeCharacterID = 100000;  ///< the player's face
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

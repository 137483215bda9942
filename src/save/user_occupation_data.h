/*
 * Holds the saved lists of freed stages and freed chapters and tells the table base which members
 * to visit. A stage record is a chapter record with a type and two time stamps added, so both
 * kinds share the id and target levels. The add methods hand send the same list names that fields
 * uses.
 */
#pragma once
#include "data/enums.h"
#include "save/save_table.h"

struct UserDetailOccupationChapterData {
    int id = 0, target_chater_level = 0, target_world_level = 0;
    FIELDS(id, target_chater_level, target_world_level)
};
struct UserDetailOccupationData : UserDetailOccupationChapterData {
    int64_t next_continuous_reward_time_stamp_01 = 0, next_continuous_reward_time_stamp_02 = 0;  ///< not used
    // Stays OT_NONE until AddOccupationStage fills in the real type.
    EOCCUPATION_TYPE target_occupation_type = EOCCUPATION_TYPE::OT_NONE;
    FIELDS_AFTER(UserDetailOccupationChapterData, next_continuous_reward_time_stamp_01,
                 next_continuous_reward_time_stamp_02, target_occupation_type)
};

/// The places and towns that the player has freed, in that order.
class UserOccupationData : public SaveTable<UserOccupationData> {
  public:
    Records<UserDetailOccupationData> occupationList;
    bool IsFirstOpen = true;  ///< the map has not been seen yet
    Records<UserDetailOccupationChapterData> occupationChapterList;
    int64_t ContinueRewardTimeStamp = 0;

    // A new member has to be listed here to be visited. IsFirstOpen is the one entry with an extra
    // argument.
    template <class V> void fields(V& v) {
        v("occupationList", occupationList);
        v("IsFirstOpen", IsFirstOpen, Kept::OnService);
        v("occupationChapterList", occupationChapterList);
        v("ContinueRewardTimeStamp", ContinueRewardTimeStamp);
    }

    /// False when it was free already.
    bool AddOccupationStage(int id, EOCCUPATION_TYPE type, int chapterLevel, int worldLevel);
    // Also gives false, without a change, when the id is already in the list.
    bool AddOccupationChapter(int id, int chapterLevel, int worldLevel);

    using Stage = UserDetailOccupationData;
    using Chapter = UserDetailOccupationChapterData;
    // Null when the id has not been freed, which is what the add method tests for.
    Stage* GetUserDetailOccupationData(int id) const;
    Chapter* GetUserDetailOccupationChapterData(int id) const;
    // The vector is built on each call, so one obtained earlier lacks the stages added since.
    std::vector<Stage*> GetOccupationClearDatas() const;
    std::vector<Stage*> GetUserDetailOccupationDatasToWorldLevel(int worldLevel) const;
    std::vector<Stage*> GetUserDetailOccupationDatasToChapterLevel(int chapterLevel) const;
    std::vector<Chapter*> GetOccupationClearChapterDatas() const;
    // Counts stages only: 5 stages and 2 chapters give 5.
    int OccupationCount() const { return int(occupationList.size()); }
};

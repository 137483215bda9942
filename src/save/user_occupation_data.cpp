/*
 * Records freed stages and chapters in two separate lists and answers lookups on them. The add
 * methods search for the id first, so they store it once per list, and they call send with the
 * list's name only after a real addition.
 */
#include "save/user_occupation_data.h"

// The duplicate check has to come first: adding id 7 a second time returns false and leaves the
// type and levels of the first call as they were.
bool UserOccupationData::AddOccupationStage(int id, EOCCUPATION_TYPE type, int chapterLevel, int worldLevel) {
    if (GetUserDetailOccupationData(id)) return false;
    Stage& stage = occupationList.add();
    stage.id = id;
    stage.target_occupation_type = type;
    stage.target_chater_level = chapterLevel;
    stage.target_world_level = worldLevel;
    send({"occupationList"});
    return true;
}

// Looks only in the chapter list, so a chapter may carry the same id as a stage.
bool UserOccupationData::AddOccupationChapter(int id, int chapterLevel, int worldLevel) {
    if (GetUserDetailOccupationChapterData(id)) return false;
    occupationChapterList.add({id, chapterLevel, worldLevel});
    send({"occupationChapterList"});
    return true;
}

UserDetailOccupationData* UserOccupationData::GetUserDetailOccupationData(int id) const {
    return occupationList.find(&Stage::id, id);
}

UserDetailOccupationChapterData* UserOccupationData::GetUserDetailOccupationChapterData(int id) const {
    return occupationChapterList.find(&Chapter::id, id);
}

// Being in the list is what counts as cleared, so nothing is filtered out.
std::vector<UserDetailOccupationData*> UserOccupationData::GetOccupationClearDatas() const {
    return occupationList.all();
}

std::vector<UserDetailOccupationData*> UserOccupationData::GetUserDetailOccupationDatasToWorldLevel(
    int worldLevel) const {
    return occupationList.all(&Stage::target_world_level, worldLevel);
}

std::vector<UserDetailOccupationData*> UserOccupationData::GetUserDetailOccupationDatasToChapterLevel(
    int chapterLevel) const {
    return occupationList.all(&Stage::target_chater_level, chapterLevel);
}

std::vector<UserDetailOccupationChapterData*> UserOccupationData::GetOccupationClearChapterDatas() const {
    return occupationChapterList.all();
}

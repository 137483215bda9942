// Reading and writing the save tables. Instantiated here alone, because the field walkers are slow to compile.
#include "save/user_manager.h"

template <class Self> void SaveTable<Self>::Load(const rapidjson::Value& row) {
    std::vector<std::string> problems;
    ColumnReader reader(row, problems);
    self().fields(reader);
    if (int strangers = reader.strangers()) problems.push_back(std::to_string(strangers) + " unknown members");
    if (!problems.empty()) keepOriginal(row, std::move(problems));
    onLoaded();
}

template <class Self> std::string SaveTable<Self>::text(Kept place, const ColumnWriter::Names* only) const {
    ColumnWriter writer(place, only);
    writer("tableName", tableName, Kept::InFile);
    writer("inDate", inDate, Kept::InFile);
    const_cast<SaveTable*>(this)->self().fields(writer);
    return writer.text();
}

template class SaveTable<UserInfoData>;
template class SaveTable<UserMapData>;
template class SaveTable<UserCharacterData>;
template class SaveTable<UserItemData>;
template class SaveTable<UserTimeData>;
template class SaveTable<UserGoodsData>;
template class SaveTable<UserSkillData>;
template class SaveTable<UserFairyData>;
template class SaveTable<UserOccupationData>;
template class SaveTable<UserCaravanData>;
template class SaveTable<UserTradeData>;
template class SaveTable<UserEncyclopediaData>;
template class SaveTable<UserDungeonData>;
template class SaveTable<UserMiniGameData>;
template class SaveTable<UserStoreData>;
template class SaveTable<UserPartyData>;
template class SaveTable<UserQuestData>;
template class SaveTable<UserCharacterFavorabilityData>;
template class SaveTable<UserFormationData>;
template class SaveTable<UserPostData>;
template class SaveTable<UserAttendance>;
template class SaveTable<UserRankData>;

// Reading and writing the save tables. Instantiated here alone, because the field walkers are slow to compile.
#include "save/user_manager.h"

static constexpr double writtenAsNull = std::numeric_limits<double>::quiet_NaN();

/// A row on the service may lack columns (it is older than the game) or have unknown ones (it is newer). One that does
/// both has a damaged column name.
static bool hasDamagedName(const rapidjson::Value& row, const SavedTable& table) {
    if (!row.IsObject() || !row.HasMember("owner_inDate")) return false;
    rapidjson::Document known;
    if (known.Parse(table.GetParam()).HasParseError()) return false;
    bool lacks = false, hasUnknown = false;
    for (auto& column : known.GetObject()) lacks |= !row.HasMember(column.name);
    for (auto& column : row.GetObject())
        hasUnknown |= !known.HasMember(column.name) && column.name != "inDate" && column.name != "owner_inDate";
    return lacks && hasUnknown;
}

/// Members of a table's file that are not columns and are never read back.
static void fileNotes(SavedTable&, auto&) {}
static void fileNotes(UserMiniGameData& games, auto& v) {
    v("exposePostionItemList", games.exposePostionItemList, Kept::Noted);
}
static void fileNotes(UserGoodsData&, auto& v) {
    double none = writtenAsNull;
    v("OnChangedGoods", none, Kept::Noted);
}

template <class Self> void SaveTable<Self>::Load(const rapidjson::Value& row) {
    std::vector<std::string> problems;
    ColumnReader reader(row, problems);
    self().fields(reader);
    fileNotes(self(), reader);
    if (int strangers = reader.strangers()) problems.push_back(std::to_string(strangers) + " unknown members");
    if (hasDamagedName(row, *this)) problems.push_back("a column's name is damaged");
    if (!problems.empty()) keepOriginal(row, std::move(problems));
    onLoaded();
}

namespace {
/// One of the caravan's four slots as it is stored.
struct CaravanSlot {
    const UserDetailCaravanEquipItemData* part;
};
}  // namespace

template <> void engine::JsonWriter::value(const CaravanSlot& slot) {
    slot.part ? value(*slot.part) : value(writtenAsNull);
}

template <class Table> static void writeColumns(Table& table, ColumnWriter& writer) { table.fields(writer); }

/// The parts in use are stored by slot, with null for an empty one.
static void writeColumns(UserCaravanData& caravan, ColumnWriter& writer) {
    std::array<CaravanSlot, 4> slots;
    for (size_t i = 0; i < slots.size(); i++)
        slots[i] = {caravan.GetEquipedUserDetailCaravanEquipItemData(ECARAVAN_EQUIP_ITEM_TYPE(i))};
    auto column = [&]<class Field>(const char* name, Field& field) {
        if constexpr (std::is_same_v<Field, ItemList<UserDetailCaravanEquipItemData>>) writer(name, slots);
        else writer(name, field);
    };
    caravan.fields(column);
}

template <class Self> std::string SaveTable<Self>::text(Kept place, const ColumnWriter::Names* only) const {
    ColumnWriter writer(place, only);
    writer("tableName", tableName, Kept::InFile);
    writer("inDate", inDate, Kept::InFile);
    Self& table = const_cast<SaveTable*>(this)->self();
    writeColumns(table, writer);
    fileNotes(table, writer);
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

// Rows by their id and by what they are for.
#include "data/data_manager.h"

namespace {

/// Ids from here up to the next range stand in this table, or in none.
template <class Row> struct Range {
    // Inclusive lower bound; the next entry's value is the exclusive upper one.
    int from;
    // Null marks a gap: ids that fall there have no table, and the lookup gives null.
    const Row* (*find)(const Tables&, int) = nullptr;
};
// Turns a table member into a plain function, so tables of different row types fit one array. Row
// is deduced from the field being filled, and the table's own row pointer converts to that base.
template <auto Table, class Row> const Row* in(const Tables& tables, int id) { return (tables.*Table).find(id); }

// Must stay in ascending order, because find scans from the back and takes the first bound that is
// not above the id. The entry at 0 catches everything below 200000, and the one at 400000 ends the
// last table. For example, 356150 is below 356200 but not below 356100, so it goes to the
// break-through scrolls.
constexpr Range<ItemDataBase> items[] = {
    {0},
    {200000, in<&Tables::serializableEquipItemData>},
    {210000, in<&Tables::serializableFairyEquipItemData>},
    {300000, in<&Tables::serializableCostumeData>},
    {310000, in<&Tables::serializableGoodsItemData>},
    {320000, in<&Tables::serializableBoxItemData>},
    {330000, in<&Tables::serializableFairyResearchData>},
    {340000, in<&Tables::serializableETCItemData>},
    {345000, in<&Tables::serializableTierItemPieceData>},
    {350000, in<&Tables::serializablePotionItemData>},
    {355000, in<&Tables::serializableTradeItemData>},
    {356000, in<&Tables::serializableReinforcementStoneItemData>},
    {356100, in<&Tables::serializableBreakThroughScrollItemData>},
    {356200, in<&Tables::serializableRapidBattleScrollItemData>},
    {357000, in<&Tables::serializableBagItemData>},
    {358000, in<&Tables::serializableAncientSummonsScrollItem>},
    {359000, in<&Tables::serializableGodsBagItem>},
    {360000, in<&Tables::serializableMagicStoneBaseData>},
    {370000, in<&Tables::serializableCaravanItemData>},
    {371000, in<&Tables::serializableCaravanEquipItemData>},
    {380000, in<&Tables::serializableDemonSoldierCardItemDataBase>},
    {381000, in<&Tables::serializableCharacterScriptItemData>},
    {400000},
};

// Ids 100000 to 109999 are taken out by GetCharacterData before this list is used. The closing
// entry excludes 199999 itself, while 199998 still goes to the party table.
constexpr Range<CharacterData> characters[] = {
    {0},
    {110000, in<&Tables::serializableMonsterData>},
    {130000, in<&Tables::serializableFairyData>},
    {140000, in<&Tables::serializablePartyData>},
    {199999},
};

// 500999 is still looked up among the player skills, 501000 among the fairy skills.
constexpr Range<SkillDataBase> skills[] = {
    {0},
    {500000, in<&Tables::serializablePlayerSkillData>},
    {501000, in<&Tables::serializableFairySkillData>},
    {599999},
};

// Picks the table by the id's range, then lets that table look for the row. Count comes from the
// array, so a new range needs no other change here.
template <class Row, size_t Count> const Row* find(const Range<Row> (&ranges)[Count], const Tables& tables, int id) {
    // Starts at the last entry and stops at index 0 without testing its bound, so a negative id
    // also ends in the first gap and the index cannot wrap below zero.
    size_t range = Count - 1;
    while (range > 0 && id < ranges[range].from) range--;
    return ranges[range].find ? ranges[range].find(tables, id) : nullptr;
}

// Makes a test for rows with a level band, both ends included: level 10 matches a band of 1 to 10
// but not one of 11 to 20. The level is captured by value, as the returned test outlives this
// call.
auto covers(int level) {
    return [level](const auto& band) { return band.min_level <= level && level <= band.max_level; };
}

}  // namespace

const ItemDataBase* DataManager::GetItemData(int id) const { return find(items, *this, id); }

// Ids without a row are dropped, so the result can be shorter than the input and positions need
// not correspond. Order and repeats are kept; ids {5, 5} give an empty list, since 5 lies below
// the first item table.
std::vector<const ItemDataBase*> DataManager::GetItemDatas(const std::vector<int>& ids) const {
    std::vector<const ItemDataBase*> found;
    for (int id : ids)
        if (auto* item = GetItemData(id)) found.push_back(item);
    return found;
}

// The answer for a player id depends on the current camp and battle style as well, so the same id
// can give another row after either changes.
const CharacterData* DataManager::GetCharacterData(int id) const {
    // The player range is half open: 100000 is handled below, 110000 already belongs to the
    // monsters.
    if (id < 100000 || id >= 110000) return find(characters, *this, id);
    // After the rows come pairs of a field and the value wanted for it. This is the one lookup
    // here that reads player_.
    return first(serializablePlayerData.datas, &PlayerData::id, id, &PlayerData::camp_type, player_->campType(),
                 &PlayerData::battle_style_type, player_->battleStyleType());
}

const SkillDataBase* DataManager::GetSkillData(int id) const { return find(skills, *this, id); }

const PlayerLevelData* DataManager::GetPlayerLevelData(int level) const {
    return firstIf(serializablePlayerLevelData.datas, covers(level));
}
const FairyLevelData* DataManager::GetFairyLevelData(int level) const {
    return firstIf(serializableFairyLevelData.datas, covers(level));
}
// Level bands are kept per character here, so the id has to match as well as the band.
const PartyLevelData* DataManager::GetPartyLevelData(int characterId, int level) const {
    return firstIf(serializablePartyLevelData.datas,
                   [&](auto& band) { return band.target_id == characterId && covers(level)(band); });
}

// Goes in two steps, first the list for the kind of text, then the key within it. An unknown kind
// gives null before any key is looked up.
const LocalizeData* DataManager::GetLocalizeData(ELOCALIZE_TEXT_YPE kind, const std::string& key) const {
    auto* list = first(serializableLocalizeData.LocalizeListDatas, &LocalizeListData::localize_text_type, kind);
    return list ? list->find(key) : nullptr;
}

const GoodsItemData* DataManager::GetGoodsItemDataToGoodsType(EGOODS_TYPE type) const {
    return first(serializableGoodsItemData.datas, &GoodsItemData::goods_type, type);
}
const BreakThroughScrollItemData* DataManager::GetBreakThroughScroll(ERATING_TYPE rating) const {
    return first(serializableBreakThroughScrollItemData.datas, &BreakThroughScrollItemData::rating_type, rating);
}
// The level is compared with target_level itself, not with a band as in the level lookups above.
const BoxItemLevelPerData* DataManager::GetBoxLevelPerData(EBOX_TYPE box, int level) const {
    return first(serializableBoxItemLevelPerData.datas, &BoxItemLevelPerData::target_level, level,
                 &BoxItemLevelPerData::box_item_type, box);
}
std::vector<const BoxItemLevelPerData*> DataManager::GetBoxLevelPerAllData(EBOX_TYPE box) const {
    return all(serializableBoxItemLevelPerData.datas, &BoxItemLevelPerData::box_item_type, box);
}
// Asks the one table directly and so returns the full row type, where GetItemData would give the
// same row as its ItemDataBase.
const MagicStoneBaseData* DataManager::GetMagicStoneBaseData(int id) const {
    return serializableMagicStoneBaseData.find(id);
}
const MagicStoneAddtivePropertyReferenceData* DataManager::GetMagicStoneAddtivePropertyReferenceData(
    EMAGICSTONE_ADDTIVE_DAMAGE_PROPERTY_TYPE type) const {
    return first(serializableMagicStoneReferencesData.AddtivePropertyDatas,
                 &MagicStoneAddtivePropertyReferenceData::addtive_property, type);
}
const CostumeSetEffectData* DataManager::GetCostumeSetEffectData(ECOSTUME_SET_TYPE type) const {
    return first(serializableCostumeSetEffectData.datas, &CostumeSetEffectData::costume_set_type, type);
}
std::vector<const CostumeData*> DataManager::GetALLCostumeDataTargetCostumeSetEffect(ECOSTUME_SET_TYPE type) const {
    return all(serializableCostumeData.datas, &CostumeData::costume_set_type, type);
}
const CaravanEquipItemDataBase* DataManager::GetCaravanEquipItemData(int id) const {
    return serializableCaravanEquipItemData.find(id);
}
const CaravanEquipmentSetEffectData* DataManager::GetCaravanEquipmentSetEffectData(
    ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE type) const {
    return first(serializableCaravanEquipmentSetEffectData.datas,
                 &CaravanEquipmentSetEffectData::caravan_equipment_set_effect_abliity_type, type);
}
// Only ET_TRADE has rows to offer; another type returns an empty list without calling the test.
// The test must hold a callable, since calling an empty std::function throws.
std::vector<const TradeItemData*> DataManager::GetETCItemFindALL(
    EETC_ITEM_TYPE type, const std::function<bool(const TradeItemData&)>& test) const {
    if (type != EETC_ITEM_TYPE::ET_TRADE) return {};
    // The test stands where other calls name a field, and true is the value it has to yield.
    return all(serializableTradeItemData.datas, test, true);
}

const AdventurerData* DataManager::GetAdventurerDataToLevel(int level) const {
    return first(serializableAdventurerData.datas, &AdventurerData::level, level);
}
std::vector<const PartyData*> DataManager::GetPartyDataToMainQuest(const std::string& keyword) const {
    return all(serializablePartyData.datas, &PartyData::unlock_main_quest_keyword, keyword);
}
// Filters by the camp passed in, not by the player's own, and leaves the battle style out of
// account.
std::vector<const PlayerSkillData*> DataManager::GetAttachedCampPlayerSkillDatas(ECAMP_TYPE camp) const {
    return all(serializablePlayerSkillData.datas, &PlayerSkillData::camp_type, camp);
}
std::vector<const PlayerSkillData*> DataManager::GetAttachedBattlePlayerSkillDatas(EBATTLE_STYLE_TYPE style) const {
    return all(serializablePlayerSkillData.datas, &PlayerSkillData::battle_style_type, style);
}
const StatusEffectData* DataManager::GetStatusEffectData(ESTATUS_EFFECT_CAST_TYPE caster,
                                                         ESTATUS_EFFECT_TYPE type) const {
    return first(serializableStatusEffectData.datas, &StatusEffectData::status_effect_cast_type, caster,
                 &StatusEffectData::status_effect_type, type);
}
// Looks up monster-cast effects by apply_index, not by row id. Indexes without a row are skipped,
// and a repeated index gives its row again.
std::vector<const StatusEffectData*> DataManager::GetMonsterStatusEffectData(const std::vector<int>& indexes) const {
    std::vector<const StatusEffectData*> found;
    for (int index : indexes)
        if (auto* row = first(serializableStatusEffectData.datas, &StatusEffectData::status_effect_cast_type,
                              ESTATUS_EFFECT_CAST_TYPE::SECT_MONSTER, &StatusEffectData::apply_index, index))
            found.push_back(row);
    return found;
}
// Depends on LoadBuffData, which puts in the row for heroId.
const FeverDataBase* DataManager::GetFeverData(int characterId) const {
    return first(serializableFeverData.datas, &FeverDataBase::target_id, characterId);
}
const BuffStoreProductData* DataManager::GetBuffStoreProductDataToType(EBUFF_STORE_PRODUCT_TYPE type) const {
    return first(serializableBuffStoreProductData.datas, &BuffStoreProductData::buff_store_product_type, type);
}
std::vector<const BuffStoreProductData*> DataManager::BuffStoreProducts() const {
    return all(serializableBuffStoreProductData.datas);
}

// Tower and magic stone dungeon share a row type but not a table, so the same floor number can
// lead to different maps in the two.
const DungeonStageMapData* DataManager::GetTowerDungeonStageMapData(int floor) const {
    return first(serializableTowerDungeonStageMapData.datas, &DungeonStageMapData::target_level, floor);
}
const DungeonStageMapData* DataManager::GetMagicStoneUnderGroundDungeonStageMapData(int floor) const {
    return first(serializableMagicStoneDungeonStageMapData.datas, &DungeonStageMapData::target_level, floor);
}
std::vector<const MonsterAppearsMapData*> DataManager::GetMonsterAppearsMapDataListByTargetWorldLevel(int world) const {
    return all(serializableMonsterAppearsMapData.datas, &MonsterAppearsMapData::target_world_level, world);
}
const OccupationChapterMapData* DataManager::GetOccupationChapterMapData(int id) const {
    return serializableOccupationChapterMapData.find(id);
}
// Searches the same table as the lookup above, but by target_level instead of id.
const OccupationChapterMapData* DataManager::GetOccupationChapterMapDataToTargetLevel(int level) const {
    return first(serializableOccupationChapterMapData.datas, &OccupationChapterMapData::target_level, level);
}
// The level given is matched against the stage's target_chapter, so pass the chapter's level, not
// its id.
std::vector<const OccupationStageMapData*> DataManager::GetOccupationStageMapDatasToOccupationChapterLevel(
    int level) const {
    return all(serializableOccupationStageMapData.datas, &OccupationStageMapData::target_chapter, level);
}
// Takes the first row whose move_distance is strictly greater, which relies on the rows standing
// in ascending order. With rows at 10, 20 and 30, a distance of 10 gives the row at 20, and a
// distance of 30 matches none.
const TradeMovingToTownEventData* DataManager::GetTradeMovingToTownEventData(float distance) const {
    return firstIf(serializableTradeMovingToTownEventData.datas,
                   [&](auto& row) { return row.move_distance > distance; });
}

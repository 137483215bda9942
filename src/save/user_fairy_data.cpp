/*
 * Runs the fairy's gear, transcendence and essences. Transcendence levels live in this table,
 * while essences and their counts live in the user's item data and are granted or taken through
 * ItemGrants. Both upgrades check the tables and the level or materials first and then roll, and
 * the value getters turn a level into a bonus.
 */
#include "save/user_fairy_data.h"

#include "core/game_manager.h"
#include "core/utils.h"
#include "data/data_manager.h"
#include "save/item_grants.h"
#include "save/user_manager.h"

// GetFairyResearchData rejects ids below this, which includes 0, the id for no essence.
constexpr int firstEssence = 330000;

// Makes a record for every type below FUT_NONE, so a new table starts with the full list at level
// 0.
UserFairyData::UserFairyData() {
    for (int type = 0; type < int(EFAIRY_TRANSCENDANCE_TYPE::FUT_NONE); type++)
        GetFairyTransendanceData(EFAIRY_TRANSCENDANCE_TYPE(type));
}

void UserFairyData::EquipItem(const ItemDataBase* item, const UserDetailItemData* owned) {
    if (!item || !owned) return;
    // The essence is a single id outside the worn lists, so a new one simply replaces the old.
    if (item->item_type != EITEM_TYPE::IT_FAIRY_RESEARCH) return worn.wear(*owned);
    equippedResearchId = owned->id;
    send({"equippedResearchId"});
}

template <class T> static int levels(const T& list) {
    int sum = 0;
    for (auto& record : list) sum += record.level;
    return sum;
}

// --- transcendence ---

static const FairyTranscendanceData* lineOf(EFAIRY_TRANSCENDANCE_TYPE type) {
    return first(game().DataManager()->serializableFairyTranscendanceData.datas,
                 &FairyTranscendanceData::fairy_transcendance_type, type);
}

bool UserFairyData::UpgradeTranscendanceData(EFAIRY_TRANSCENDANCE_TYPE type, const FairyUpgradeData* row, float bonus) {
    const FairyTranscendanceData* line = lineOf(type);
    UserDetailFairyTranscendanceData& mine = GetFairyTransendanceData(type);
    // These refusals and a failed roll both return false, so the caller cannot tell them apart.
    if (!line || !row || mine.level >= line->max_level) return false;
    if (!UtilsClass::GetRandomResult(row->transcendance_probability + bonus)) return false;
    mine.level++;
    send({"fairyTranscendanceDataList"});
    return true;
}

int UserFairyData::GetCurTranscendanceCount() const { return levels(fairyTranscendanceDataList); }

double UserFairyData::GetFairyTranscendanceValue(EFAIRY_TRANSCENDANCE_TYPE type, int level) {
    const FairyTranscendanceData* line = lineOf(type);
    // At 0.5 per level, level 4 gives 2. An explicit level is not held to the maximum.
    return line ? line->level_per_value * double(level < 0 ? GetFairyTransendanceData(type).level : level) : 0;
}

// --- essences ---

void UserFairyData::AddResearchData(int id, int count) {
    if (auto* item = game().DataManager()->GetItemData(id)) ItemGrants::get().grant(item, count);
}

UserDetailFairyResearchData* UserFairyData::GetFairyResearchData(int id) {
    if (id < firstEssence) return nullptr;
    auto& owned = game().UserManager()->m_UserItemData.fairyResearchList;
    using Essence = UserDetailFairyResearchData;
    // Granting 0 pieces is meant to create the record. The list is then searched again, and the
    // result can still be null, for instance when the item table lacks the id.
    if (!owned.find(&Essence::id, id)) AddResearchData(id, 0);
    return owned.find(&Essence::id, id);
}

bool UserFairyData::UpgradeFairyResearch(int id, int levels) {
    const Tables& tables = *game().DataManager();
    UserDetailFairyResearchData* mine = GetFairyResearchData(id);
    const FairyResearchData* row = tables.serializableFairyResearchData.find(id);
    if (!mine || !row || mine->count < row->required_material_count) return false;
    auto* step = first(tables.serializableFairyUpgradeData.datas, &FairyUpgradeData::research_count, mine->level);
    // Checked before the payment, so a level without an upgrade row costs nothing.
    if (!step) return false;
    // Paid before the roll, so a failed attempt uses up the materials as well.
    AddResearchData(id, -row->required_material_count);
    if (!UtilsClass::GetRandomResult(step->research_probability)) return false;
    // Here levels is the parameter, not the helper above. From 9 with 5 more and a maximum of 10,
    // the result is 10.
    mine->level = std::min(mine->level + levels, row->max_level);
    game().UserManager()->m_UserItemData.LevelUpFairyResearch();
    return true;
}

float UserFairyData::GetFairyResearchValue(int id, int level) {
    const UserDetailFairyResearchData* mine = GetFairyResearchData(id);
    const FairyResearchData* row = game().DataManager()->serializableFairyResearchData.find(id);
    // The default value counts even at level 0: a default of 10 with 2 per level gives 16 at level
    // 3.
    return mine && row ? row->default_value + row->level_per_value * float(level < 0 ? mine->level : level) : 0;
}

int UserFairyData::GetCurResearchPoint() const {
    return levels(game().UserManager()->m_UserItemData.fairyResearchList);
}

int UserFairyData::GetRemainSkillPoint() const {
    const UserManager& saved = *game().UserManager();
    // Each skill level uses one point: 30 points at this player level and skill levels adding up
    // to 28 leave 2.
    return game().DataManager()->calcData.GetMaxFairySkillData(saved.m_UserInfoData.level) -
           levels(saved.m_UserSkillData.fairySkillData);
}

UserDetailFairyEquipItemData* UserFairyData::GetFairyEquipItemData(EFAIRY_EQUIP_ITEM_TYPE slot) {
    return fairyEquipItemList.find(&UserDetailFairyEquipItemData::fairyEquipItemType, slot);
}

UserDetailFairyTranscendanceData& UserFairyData::GetFairyTransendanceData(EFAIRY_TRANSCENDANCE_TYPE type) {
    return fairyTranscendanceDataList.findOrMake(&UserDetailFairyTranscendanceData::fairyTranscendanceType, type);
}

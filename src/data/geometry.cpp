// The road counts stages from 1 without an end: ten make a chapter, a hundred a world. The worlds of the tables repeat.
#include "core/texts.h"
#include "core/utils.h"
#include "data/data_manager.h"

namespace {

/// Stages before this one, 0 for the first and for whatever lies in front of it.
int before(int stage) { return std::max(stage, 1) - 1; }

// The index must not be negative, since the cast would turn it into a huge number; callers clamp
// it first. The pointer refers into the table and lasts only as long as its rows stay in place.
template <class Row> const Row* cycled(const std::vector<Row>& rows, int index) {
    return rows.empty() ? nullptr : &rows[size_t(index) % rows.size()];
}

// Listed in world order, 35 names; world 36 starts again with the first.
constexpr std::array worldNames = {
    "ROAD PEAK",         "RIVER NORTH",  "REED HILL",    "CASTLE NORTH",    "CENTRAL",          "MIDDLEWAVE",
    "GREAT EASTGATE",    "WIDEDOCK",     "RIVER EAST",   "PINE HILL",       "BLESSEDGRASS",     "COPPERSPARROW",
    "SHADE MOUTAIN",     "COLLAR CREEK", "NINE ELDERLY", "BELL STREET",     "GREAT WESTGATE",   "CANNABIS PORT",
    "LONG CLIMB PORT",   "PERFECT AREA", "BIG HILL",     "COASTAL NECK",    "WOOD COAST",       "BRIGHT REGION",
    "THE REGION ACROSS", "WATER FIELD",  "BIG FIELD",    "HEAVENLY PEACE",  "CAULDRON MOUTAIN", "DEPRESSED HILL",
    "PEACEFUL EAST",     "CLEAR REGION", "FIELD REGION", "BEAUTIFUL WATER", "DARK AREA",
};

/// Who may say a line: on the field, and where the result is shown.
struct Says {
    // Pointers to members let GetMonsterScript pick the flag to test at run time, with one loop
    // for all kinds of speaker.
    bool MonsterScriptData::*field;
    bool MonsterScriptData::*result;
};
using Line = MonsterScriptData;
constexpr Says normalMonster = {&Line::is_field_normal_monster, &Line::is_result_normal_monster};
constexpr Says middleBossMonster = {&Line::is_field_middle_boss_monster, &Line::is_result_middle_boss_monster};
constexpr Says continentalBossMonster = {&Line::is_field_continental_boss_monster,
                                         &Line::is_result_continental_boss_monster};
constexpr Says nightRaidMonster = {&Line::is_field_night_raid_dungeon, &Line::is_result_night_raid_dungeon};
// Indexed by the numeric tribe, so the order must follow EMONSTER_TRIBE_TYPE.
constexpr Says tribes[] = {
    {&Line::is_field_tribe_lion_monster, &Line::is_result_tribe_lion_monster},
    {&Line::is_field_tribe_sweet_monster, &Line::is_result_tribe_sweet_monster},
    {&Line::is_field_tribe_thorn_monster, &Line::is_result_tribe_thorn_monster},
    {&Line::is_field_tribe_dark_monster, &Line::is_result_tribe_dark_monster},
};

}  // namespace

// Counting from the stages before keeps a world's last stage inside it: stage 100 is world 1,
// chapter 10, and stage 101 is world 2, chapter 1.
int DataManager::GetWorldCompositionLevel(int stage) { return before(stage) / 100 + 1; }
int DataManager::GetWorldCompositionChapterLevel(int stage) { return before(stage) % 100 / 10 + 1; }

std::string DataManager::GetWorldCompositionName(int world) {
    // Here `before` turns a world number, not a stage, into an index from 0; world 0 or less gets
    // the first name.
    return ownText(worldNames[size_t(before(world)) % worldNames.size()]);
}

// The inverse of the two level functions, giving a chapter's first stage: world 2, chapter 3 is
// 100 + 20 + 1 = 121. Nothing is clamped, so both numbers must start from 1.
int DataManager::ConvertCompositionStartLevelToStageLevel(int world, int chapter) {
    return (world - 1) * 100 + (chapter - 1) * 10 + 1;
}

std::vector<int> DataManager::GetCompositionStageLevelToChapter(int world, int chapter, int count) {
    // A negative count gives an empty list. World 2, chapter 3 and count 3 give 121, 122 and 123.
    std::vector<int> stages(size_t(std::max(count, 0)));
    for (int stage = ConvertCompositionStartLevelToStageLevel(world, chapter); int& each : stages) each = stage++;
    return stages;
}

const WorldCompositionData* DataManager::GetWorldCompositionData(int stage) const {
    return cycled(serializableWorldCompositionData.datas, before(stage) / 100);
}

const WorldCompositionChapterData* DataManager::GetWorldCompositionChapterData(int stage) const {
    auto* world = GetWorldCompositionData(stage);
    // The chapters repeat within their world if it lists fewer than ten.
    return world ? cycled(world->datas, before(stage) % 100 / 10) : nullptr;
}

const KingdomCompositionStageMapData* DataManager::GetKingdomCompositionStageMapData(int stage) const {
    // Unlike the lookups above, a stage below 1 finds nothing here instead of falling back to the
    // first.
    auto* chapter = stage >= 1 ? GetWorldCompositionChapterData(stage) : nullptr;
    if (!chapter) return nullptr;
    using Kingdom = KingdomCompositionChapterStageMapData;
    auto* kingdom = first(serializableKingdomCompositionChapterStageMapData.datas, &Kingdom::chapter_tribe_type,
                          chapter->chapter_tribe_type);
    if (!kingdom) return nullptr;
    // Kingdom rows are numbered 1 to 100 within a world: stage 250 looks for 50.
    return first(kingdom->stage_map_list, &KingdomCompositionStageMapData::stage, before(stage) % 100 + 1);
}

const WorldMapData* DataManager::GetWorldMapData(int world) const {
    return first(serializableWorldMapData.datas, &WorldMapData::target_level, world);
}

// Worlds are found by position and do not repeat here. A result that is not null has at least one
// chapter.
const std::vector<ChapterMapData>* DataManager::GetChapterMapDataListToTargetWolrd(int world) const {
    auto& worlds = serializableChapterMapData.Arr;
    if (world < 1 || size_t(world) > worlds.size() || worlds[size_t(world - 1)].datas.empty()) return nullptr;
    return &worlds[size_t(world - 1)].datas;
}

const ChapterMapData* DataManager::GetChapterMapDataToTargetLevel(int chapter) const {
    // Chapters count on across worlds: chapter 25 is searched in the third world, under its full
    // number 25.
    auto* chapters = chapter >= 1 ? GetChapterMapDataListToTargetWolrd((chapter - 1) / 10 + 1) : nullptr;
    return chapters ? first(*chapters, &ChapterMapData::target_level, chapter) : nullptr;
}

// --- monsters ---

const MonsterData* DataManager::GetNormalMonsterData(const KingdomCompositionStageMapData& stage) const {
    return serializableMonsterData.find(stage.target_normal_monster_id);
}
const MonsterData* DataManager::GetBossMonsterData(const KingdomCompositionStageMapData& stage) const {
    return serializableMonsterData.find(stage.target_boss_monster_id);
}
// The stage is represented by its boss; the normal monster needs GetNormalMonsterData.
const MonsterData* DataManager::GetMonsterDataToStage(int stage) const {
    auto* row = GetKingdomCompositionStageMapData(stage);
    return row ? GetBossMonsterData(*row) : nullptr;
}

std::string DataManager::GetStageMonsterName(int stage, bool boss) const {
    using Parts = std::vector<std::string>;
    auto part = [](const Parts& parts, int index) {
        // An index below 0 uses the first part, and an empty list yields empty text, though the
        // joining spaces remain.
        auto* code = cycled(parts, std::max(index, 0));
        return code ? ownText(*code) : std::string();
    };
    auto& names = serializableMonsterNameReferenceData;
    const MonsterNameReferenceData& normal = names.normal_monster_type_names;
    const MonsterNameReferenceData& bosses = names.normal_boss_monster_type_names;
    auto full = [&](const MonsterNameReferenceData& from, int index, bool withThird) {
        std::string name = part(from.textcode_name_01, index) + ' ' + part(from.textcode_name_02, index);
        return withThird ? name + ' ' + part(from.textcode_name_03, index) : name;
    };
    // Must be tested before the tens, since a multiple of 100 is also a multiple of 10. Stage 300
    // reads index 3, while stage 30 below reads index 2.
    if (stage % 100 == 0)
        return full(boss ? names.continental_monster_type_names : names.bodyguard_monster_type_names, stage / 100,
                    boss);
    if (stage % 10 == 0) return full(names.middle_monster_type_names, stage / 10 - 1, boss);

    // Stage 9 has place 8 and stage 11 place 9, so the names run on without a gap.
    const int chapter = stage / 10, place = stage - chapter - 1;  // the place does not count the chapters' last stages
    if (!boss) return part(normal.textcode_name_01, chapter) + ' ' + part(normal.textcode_name_02, place);

    // The middle part tells the bosses of the fifth and the ninth stage from the others.
    const int last = int(bosses.textcode_name_02.size()) - 1;
    std::string middle;
    // The last entry is kept for ninth stages. Fifth stages cycle through those before it: 5, 15
    // and 25 take 0, 1 and 2. The remaining stages use an index that skips both kinds and the
    // tens: stage 8 takes 6 and stage 11 takes 7.
    if (stage % 10 == 9) middle = part(bosses.textcode_name_02, last);
    else if (stage % 10 == 5)
        middle = part(bosses.textcode_name_02, last > 0 ? std::max(stage / 5 - 1 - chapter, 0) % last : 0);
    else middle = part(normal.textcode_name_02, stage - 1 - stage / 5 - stage / 10);
    return part(bosses.textcode_name_01, chapter) + ' ' + middle + ' ' + part(bosses.textcode_name_03, place);
}

MonsterSkins DataManager::GetMonsterSkinNamesAtStage(bool boss, int stage) const {
    auto& skins = monsterSkinReferenceData;
    if (skins.stages.empty()) return {};
    // The length of `stages` sets the cycle for every list: with 40 entries, stage 41 uses the
    // first again. A list shorter than that gives an empty name.
    auto at = [step = size_t(before(stage)) % skins.stages.size()](const std::vector<std::string>& names) {
        return step < names.size() ? names[step] : std::string();
    };
    if (boss)
        return {at(skins.boss_monster_color_skin_names), at(skins.boss_monster_weapon_skin_name),
                at(skins.boos_monster_armor_skin_name)};
    return {at(skins.normal_monster_color_skin_names), at(skins.normal_monster_weapon_skin_name),
            at(skins.normal_monster_armor_skin_name)};
}

std::string DataManager::GetMonsterScript(bool isField, bool continentalBoss, bool middleBoss, bool isNightRaid,
                                          EMONSTER_TRIBE_TYPE tribe) const {
    // The first flag that is set wins: night raid, then continental boss, then middle boss.
    std::vector<Says> may = {isNightRaid       ? nightRaidMonster
                             : continentalBoss ? continentalBossMonster
                             : middleBoss      ? middleBossMonster
                                               : normalMonster};
    // A normal monster says what its kingdom says, too; a line that is both is twice as likely.
    if (!isNightRaid && !continentalBoss && !middleBoss && size_t(tribe) < std::size(tribes))
        may.push_back(tribes[size_t(tribe)]);
    // A row is entered once per matching speaker, which is what gives a double match its double
    // weight.
    std::vector<const MonsterScriptData*> lines;
    for (auto& line : serializableMonsterScriptData.datas)
        for (auto& who : may)
            if (line.*(isField ? who.field : who.result)) lines.push_back(&line);
    // The empty check comes first so that no index is drawn from an empty list.
    return lines.empty() ? "" : lines[size_t(UtilsClass::GetRandomIndex(int(lines.size())))]->textcode_script;
}

// Results follow the order of the indexes, but an index without a row of this type is skipped, so
// positions in the two lists may differ.
std::vector<const MonsterBuffData*> DataManager::GetStageMonsterBuff(const std::vector<int>& indexes,
                                                                     EBUFF_TYPE type) const {
    std::vector<const MonsterBuffData*> found;
    for (int index : indexes)
        if (auto* buff = first(serializableMonsterBuffData.datas, &MonsterBuffData::buff_type, type,
                               &MonsterBuffData::index, index))
            found.push_back(buff);
    return found;
}

const MonsterBuffReferenceData* DataManager::GetMonsterBuffReferenceData(EBUFF_TYPE type) const {
    return first(serializableMonsterBuffReferenceData.datas, &MonsterBuffReferenceData::buff_type, type);
}

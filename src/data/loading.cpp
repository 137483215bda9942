/*
 * Fills the manager's tables, localize data first and then the game data, through one ordered list
 * of load steps. Init can run that list in one go, or LoadInGameDataBySequence queues it as
 * callbacks that count their successes. Either way a failed step keeps m_bIsLoadInGameData false
 * and OnInGameLoadDataComplate uncalled.
 */
#include "core/callbacks.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/table_reader.h"
#include "engine/base/log.h"
#include "engine/scene/kinds.h"

COMPONENT(DataManager);
MANAGER(DataManager, "DataManager");

/// One a frame behind the title's gauge.
static constexpr bool (DataManager::*steps[])() = {
    &DataManager::LoadCharacterData,   &DataManager::LoadFormationData,    &DataManager::LoadMapData,
    &DataManager::LoadItemData,        &DataManager::LoadFavorabilityData, &DataManager::LoadAdventurerData,
    &DataManager::LoadQuestData,       &DataManager::LoadWorldMapData,     &DataManager::LoadMapReferenceData,
    &DataManager::LoadReferenceData,   &DataManager::LoadAttendanceData,   &DataManager::LoadSkillData,
    &DataManager::LoadProbabilityData, &DataManager::LoadTownBuildingData, &DataManager::LoadAdventurersGuildData,
    &DataManager::LoadStoreData,       &DataManager::LoadBMData,           &DataManager::LoadDungeonData,
    &DataManager::LoadRaidData,        &DataManager::LoadStatusData,       &DataManager::LoadEncyclopediaData,
    &DataManager::LoadBuffData,
};

DataManager::DataManager() = default;
DataManager::~DataManager() = default;

// Keeps both addresses without owning them. GetCharacterData goes through player_ for ids 100000
// to 109999, so this must be called before such a lookup.
void DataManager::connect(PlayerState& player, NumericalControlManager& modifiers) {
    player_ = &player;
    modifiers_ = &modifiers;
}

// Only eNone goes on to the game data; in another mode, or when the localize data fails, the flag
// stays false.
void DataManager::Init(eUserDataType mode) {
    m_bIsLoadInGameData = false;
    if (LoadLocalizeData() && mode == eUserDataType::eNone) LoadInGameDatas();
}

void DataManager::Init() { Init(game().m_UserDataType); }

void DataManager::LoadInGameDatas() {
    for (auto step : steps)
        if (!(this->*step)()) return;
    m_bIsLoadInGameData = true;
    OnInGameLoadDataComplate();
}

void DataManager::LoadInGameDataBySequence() {
    // Counter and error are reset before queueing, since an old error would make the queued steps
    // skip themselves. With 22 steps, the 22nd success completes the load.
    m_curLoadingCount = 0;
    m_maxLoadingCount = int(std::size(steps));
    loadingError.clear();
    for (auto step : steps)
        SequentialCallbackManager::Instance()->AddFunc([self = engine::Part(this), step] {
            // After a file that cannot be read the others are not even opened.
            if (self && self->loadingError.empty() && (*self.*step)()) self->CheckLoadCount();
        });
}

void DataManager::CheckLoadCount() {
    if (++m_curLoadingCount < m_maxLoadingCount) return;
    m_bIsLoadInGameData = true;
    OnInGameLoadDataComplate();
}

// Overwrites loadingError each time, so a group that loads well clears an earlier error. That is
// why the && chain in LoadCharacterData has to stop at the first false.
bool DataManager::load(TableGroup group) {
    TableReader reader(*this, group, openTable);
    eachTable(reader);
    loadingError = reader.error;
    if (!loadingError.empty()) engine::complain(loadingError);
    return loadingError.empty();
}

bool DataManager::LoadCharacterData() {
    return LoadPlayerData() && LoadFairyData() && LoadPartyData() && load(TableGroup::Character);
}

bool DataManager::LoadPartyData() {
    if (load(TableGroup::Party)) return true;
    engine::log("DataManager - Load PartyData Failed");
    return false;
}

/// The fever's one row, the heroine's, has no file.
bool DataManager::LoadBuffData() {
    // Assigned as a whole, so loading again replaces the row instead of adding a second.
    serializableFeverData.datas = {{.target_id = heroId,
                                    .icon_name = "icon_fever",
                                    .textcode_name = "name_fever",
                                    .textcode_explain = "explain_fever",
                                    .fever_activation_count = 100,
                                    .fever_duration = 10}};
    return load(TableGroup::Buff);
}

void TableReader::tell(const char* path, const std::vector<std::string>& problems) {
    for (const std::string& problem : problems) engine::complain(std::string(path) + ": " + problem);
}

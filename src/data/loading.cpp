#include "core/game_manager.h"
#include "data/data_manager.h"
#include "data/table_reader.h"
#include "engine/base/log.h"
#include "engine/scene/kinds.h"

COMPONENT(DataManager);
MANAGER(DataManager, "DataManager");

static constexpr int steps = 22;

DataManager::DataManager() = default;
DataManager::~DataManager() = default;

void DataManager::connect(PlayerState& player, NumericalControlManager& modifiers) {
    player_ = &player;
    modifiers_ = &modifiers;
}

void DataManager::Init(eUserDataType mode) {
    m_bIsLoadInGameData = false;
    if (!load(0) || mode != eUserDataType::eNone) return;
    for (int step = 1; step <= steps; step++)
        if (!load(step)) return;
    m_bIsLoadInGameData = true;
}

void DataManager::Init() { Init(game().m_UserDataType); }

void DataManager::LoadInGameDataBySequence() {
    m_curLoadingCount = 0;
    m_maxLoadingCount = steps;
    run(loadStepByStep());
}

engine::Routine DataManager::loadStepByStep() {
    while (m_curLoadingCount < steps) {
        co_await engine::nextFrame();
        if (!load(m_curLoadingCount + 1)) co_return;
        m_curLoadingCount++;
    }
    m_bIsLoadInGameData = true;
    OnInGameLoadDataComplate();
}

bool DataManager::load(int step) {
    TableReader reader(*this, step, openTable);
    eachTable(reader);
    loadingError = reader.error;
    if (!loadingError.empty()) engine::complain(loadingError);

    if (step == steps) {  // the fever is no matter of taste: only the hero has it
        FeverDataBase fever;
        fever.target_id = heroId;
        fever.icon_name = "icon_fever";
        fever.textcode_name = "name_fever";
        fever.textcode_explain = "explain_fever";
        fever.fever_activation_count = 100;
        fever.fever_duration = 10;
        serializableFeverData.datas = {fever};
    }
    return loadingError.empty();
}

void TableReader::tell(const char* path, const std::vector<std::string>& problems) {
    for (const std::string& problem : problems) engine::complain(std::string(path) + ": " + problem);
}

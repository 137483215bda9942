// Clearing a world of monster maps opens the next one and gives a lasting bonus.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "dungeons/dungeon_manager.h"
#include "dungeons/monster_maps/monster_map.h"
#include "save/saved_bonuses.h"
#include "save/user_manager.h"

namespace {

using N = NumericalControlManager;

// Where a row's value goes and how it is combined there. Rows multiply unless they name another
// operator.
struct Benefit {
    CalculatorName calculator;
    EOPERATOR_TYPE how = EOPERATOR_TYPE::OT_MULTIPLY;
};
/// For the benefit table's rows 1 to 10; its row 0 gives nothing.
const Benefit benefits[] = {
    {calculator<&N::m_ReducePlayerLevelupCost>},   {calculator<&N::m_IncreaseOccupationGoldReward>},
    {calculator<&N::m_ReduceFairyLevelupCost>},    {calculator<&N::m_AdditiveMagmaCount>, EOPERATOR_TYPE::OT_PLUS},
    {calculator<&N::m_ReduceSummonerLevelupCost>}, {calculator<&N::m_IncreaseDecompositionItemPoint>},
    {calculator<&N::m_ReduceWizardLevelupCost>},   {calculator<&N::m_ReduceShooterLevelupCost>},
    {calculator<&N::m_ReduceWarriorLevelupCost>},  {calculator<&N::m_IncreaseQuestReward>},
};

UserDungeonData& saved() { return game().UserManager()->m_UserDungeonData; }
const auto& benefitRows() { return game().DataManager()->serializableMonsterAppearsRewardData.datas; }
const auto& maps() { return game().DataManager()->serializableMonsterAppearsMapData.datas; }
// The saved world level, held between 0 and the number of rows so that it can serve as a bound for
// indexing. With 11 rows, a level of 14 gives 11 and a level of -2 gives 0.
size_t rowsInEffect() {
    return size_t(std::clamp(saved().monsterAppearsDungeonWorldLevel, 0, int(benefitRows().size())));
}

// Turns the reached rows into bonuses, counted afresh from the saved level. Level 3 uses rows 1
// and 2, which are benefits[0] and benefits[1]; levels 0 and 1 give an empty list. The second
// bound matters when the data has more rows than the array has entries.
std::vector<Bonus> countBenefits(N& all) {
    std::vector<Bonus> bonuses;
    for (size_t row = 1; row < rowsInEffect() && row <= std::size(benefits); row++)
        bonuses.push_back({benefits[row - 1].calculator(all), double(benefitRows()[row].value), benefits[row - 1].how});
    return bonuses;
}
const SavedBonuses worldBenefits{"MonsterAppearsReward", countBenefits};

}  // namespace

void DungeonManager::SetupMonsterAppears() { worldBenefits.refresh(); }

const std::vector<MonsterAppearsRewardData>& DungeonManager::GetMonsterAppearsRewardDataList() const {
    return benefitRows();
}

const MonsterAppearsRewardData* DungeonManager::GetMonsterAppearsRewardData(int world_level) const {
    return first(benefitRows(), &MonsterAppearsRewardData::target_clear_world_level, world_level);
}

const MonsterAppearsRewardData* DungeonManager::CurrentMonsterAppearsRewardData() const {
    // Level 3 gives row 2. At level 0 there is no row, and the test keeps 0 - 1 from wrapping
    // round to a huge index.
    return rowsInEffect() ? &benefitRows()[rowsInEffect() - 1] : nullptr;
}

// Each map counts once per difficulty, so this is the total to compare the current points with.
int DungeonManager::MonsterAppearsTotalLevelPoint() const { return MonsterMap::difficulties * int(maps().size()); }
int DungeonManager::MonsterAppearsCurrentLevelPoint() const { return saved().GetClearMonsterAppearsDungeonAmount(); }

// Records the clear, then raises the world level if no map of the same world is left incomplete. A
// null map is ignored.
void DungeonManager::ClearMonsterAppearsDungeonStageLevel(const MonsterAppearsMapData* map) {
    if (!map) return;
    saved().ClearMonsterAppearsMapDataLevel(*map);
    saved().send({"MonsterAppearsMapDataList", "monsterAppearsDungeonWorldLevel"});
    int m_iMonsterAppearsMaxWorldLevel = 0;
    for (const MonsterAppearsMapData& other : maps()) {
        // One incomplete map of this world ends the method, with the level and the bonuses left as
        // they are. Maps of other worlds only count towards the maximum.
        if (other.target_world_level == map->target_world_level && !MonsterMap{other}.Complate()) return;
        m_iMonsterAppearsMaxWorldLevel = std::max(m_iMonsterAppearsMaxWorldLevel, other.target_world_level);
    }
    int& world = saved().monsterAppearsDungeonWorldLevel;
    // The highest world in the data is the ceiling: if that is 5, level 4 becomes 5 and level 5
    // stays.
    world = std::min(world + 1, m_iMonsterAppearsMaxWorldLevel);
    // countBenefits reads the saved level, so the refresh has to follow the change.
    SetupMonsterAppears();
}

/*
 * Runs the loading of the data tables against files held in memory. The replaced openTable records
 * each path and answers with an empty object, a prepared text or nothing, which stands for a file
 * that can't be read. Loading advances when the callback manager is played, so each frame() call
 * is one step, and the tests count steps, opened files and complaints.
 */
#include "core/callbacks.h"
#include "data/data_manager.h"
#include "engine/base/log.h"
#include "engine/json/fields.h"
#include "engine/tree/frame.h"
#include "engine/tree/tree.h"

using namespace engine;

namespace {

/// Table files in memory; each is an empty object unless a test says otherwise.
struct LoadingTest : testing::Test {
    Node& node = tree().addChild("data");
    DataManager& data = node.add<DataManager>();
    // A missing entry means an empty table, while an entry without a value means that reading
    // fails.
    std::map<std::string, std::optional<std::string>> files;
    std::vector<std::string> opened;

    void SetUp() override {
        // Complaints outlive a single test, so earlier ones must go before they are compared.
        forgetComplaints();
        // Must be in place before Init, which already opens files.
        data.openTable = [this](const std::string& path) {
            opened.push_back(path);
            auto file = files.find(path);
            return file == files.end() ? "{}" : file->second;
        };
    }
    void TearDown() override {
        node.destroy();
        Frame::finish();
    }
    void frame() { SequentialCallbackManager::Instance()->Play(); }
};

}  // namespace

TEST_F(LoadingTest, LoadsOneStepPerFrameThenReportsCompletion) {
    int told = 0;
    data.OnInGameLoadDataComplate.add(&data, [&] { told++; });
    // With this user type Init reads just the texts; the tables wait for the sequence.
    data.Init(eUserDataType::eBackEndServerData);
    EXPECT_EQ(opened, std::vector<std::string>{"Data/Localize/LocalizeData.json"});

    data.LoadInGameDataBySequence();
    EXPECT_EQ(data.m_curLoadingCount, 0);
    for (int step = 1; step <= 21; step++) {
        frame();
        EXPECT_EQ(data.m_curLoadingCount, step);
    }
    // After 21 loading steps one more frame is needed to set the flag and tell the listeners.
    EXPECT_FALSE(data.m_bIsLoadInGameData);
    frame();
    EXPECT_TRUE(data.m_bIsLoadInGameData);
    EXPECT_EQ(told, 1);
    EXPECT_EQ(opened.size(), 114u);
    // Read from an empty object, this table still has a row: it keeps the rows it was built with.
    EXPECT_EQ(data.serializableFeverData.datas.at(0).target_id, 100000);
}

TEST_F(LoadingTest, DeveloperModeLoadsAllTablesAtOnce) {
    data.Init(eUserDataType::eNone);
    EXPECT_TRUE(data.m_bIsLoadInGameData);
    EXPECT_EQ(opened.size(), 114u);
}

TEST_F(LoadingTest, AFileThatCannotBeReadEndsTheLoading) {
    // Two failures with the same outcome: no content at all, and JSON that breaks off.
    for (std::optional<std::string> broken :
         {std::optional<std::string>(), std::optional<std::string>("{\"datas\":")}) {
        files["Data/Map/MapData.json"] = broken;
        data.LoadInGameDataBySequence();
        // Thirty frames are more than a full load takes, so a count still at 2 means that loading
        // has stopped, not that it is slow.
        for (int i = 0; i < 30; i++) frame();
        EXPECT_EQ(data.m_curLoadingCount, 2);
        EXPECT_FALSE(data.m_bIsLoadInGameData);
        EXPECT_NE(data.loadingError.find("Data/Map/MapData"), std::string::npos) << data.loadingError;
    }
}

TEST_F(LoadingTest, AWrongValueKeepsTheDefaultAndIsReportedWithItsPath) {
    // The enum number and the text are wrong and get reported, and the fields after them are still
    // read. The unknown key passes without a complaint.
    files["Data/Dungeon/TowerDungeonStageMapData.json"] =
        R"({"datas":[{"id":7,"moster_count":3},{"id":8,"target_dungeon_type":9,"moster_count":"many","unknown":1}]})";
    data.Init(eUserDataType::eNone);
    auto& floors = data.serializableTowerDungeonStageMapData.datas;
    ASSERT_EQ(floors.size(), 2u);
    EXPECT_EQ(floors[0].moster_count, 3);
    EXPECT_EQ(floors[1].id, 8);
    EXPECT_EQ(floors[1].moster_count, 1);
    EXPECT_EQ(floors[1].target_dungeon_type, EDUNGEON_TYPE::DT_TOWER_DUNGEON);
    EXPECT_EQ(complaints(),
              (std::vector<std::string>{
                  "Data/Dungeon/TowerDungeonStageMapData: datas[1].target_dungeon_type: expected a member's number",
                  "Data/Dungeon/TowerDungeonStageMapData: datas[1].moster_count: expected a whole number"}));
}

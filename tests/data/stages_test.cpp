/*
 * Checks how a stage number leads to a world, a chapter, a kingdom's row, a boss, a name and a
 * line of speech. The fixture builds three worlds and two kingdoms of a hundred stages. A stage
 * picks its world, the world's chapter names the kingdom, and the kingdom's row gives the boss, so
 * the tables depend on each other. Names and lines of speech come from tables that their own tests
 * fill.
 */
#include "data/data_manager.h"
#include "engine/base/random.h"

namespace {

struct StagesTest : testing::Test {
    DataManager data;

    StagesTest() {
        using enum EMONSTER_TRIBE_TYPE;
        // Three worlds; in the second one the sweet kingdom holds every chapter.
        for (int world = 0; world < 3; world++) {
            WorldCompositionData row;
            row.world_idx = world;
            // All chapters of a world share one kingdom, so the boss found shows which world was
            // used.
            for (int chapter = 0; chapter < 10; chapter++)
                row.datas.push_back({world == 1 ? MTT_SWEET : MTT_LION, chapter});
            data.serializableWorldCompositionData.datas.push_back(row);
        }
        for (auto tribe : {MTT_LION, MTT_SWEET}) {
            KingdomCompositionChapterStageMapData kingdom;
            kingdom.chapter_tribe_type = tribe;
            for (int stage = 1; stage <= 100; stage++) {
                KingdomCompositionStageMapData row;
                row.stage = stage;
                // The boss id carries the kingdom: 110000 for the lion and 110001 for the sweet
                // one.
                row.target_boss_monster_id = 110000 + int(tribe);
                kingdom.stage_map_list.push_back(row);
            }
            data.serializableKingdomCompositionChapterStageMapData.datas.push_back(kingdom);
        }
        // The bosses need rows of their own, since the stage lookup returns the monster and not
        // its id.
        for (int id : {110000, 110001}) {
            MonsterData monster;
            monster.id = id;
            data.serializableMonsterData.datas.push_back(monster);
        }
    }
};

}  // namespace

TEST_F(StagesTest, AStageLiesInAChapterOfAWorld) {
    // A chapter has 10 stages and a world 100, both counted from 1: 3540 is in world 36, and the
    // 40 left over end chapter 4. Zero and negative stages count as the first.
    struct {
        int stage, world, chapter;
    } cases[] = {{-5, 1, 1}, {0, 1, 1}, {1, 1, 1}, {10, 1, 1}, {11, 1, 2}, {100, 1, 10}, {101, 2, 1}, {3540, 36, 4}};
    for (auto& c : cases) {
        EXPECT_EQ(DataManager::GetWorldCompositionLevel(c.stage), c.world) << c.stage;
        EXPECT_EQ(DataManager::GetWorldCompositionChapterLevel(c.stage), c.chapter) << c.stage;
    }
    // The third chapter of world 2 starts after 100 + 20 stages, at 121.
    EXPECT_EQ(DataManager::GetCompositionStageLevelToChapter(2, 3, 3), (std::vector<int>{121, 122, 123}));
    EXPECT_EQ(DataManager::GetWorldCompositionName(36), "ROAD PEAK");
    EXPECT_EQ(DataManager::GetWorldCompositionName(35), "DARK AREA");
}

TEST_F(StagesTest, TheWorldsRepeatWithTheirKingdoms) {
    // Worlds repeat after the third: stage 455 is in the fifth world, which uses the second one's
    // row again, at place 55.
    struct {
        int stage, place, boss;
    } cases[] = {{1, 1, 110000},     {100, 100, 110000}, {101, 1, 110001},
                 {200, 100, 110001}, {301, 1, 110000},   {455, 55, 110001}};
    for (auto& c : cases) {
        ASSERT_TRUE(data.GetKingdomCompositionStageMapData(c.stage)) << c.stage;
        EXPECT_EQ(data.GetKingdomCompositionStageMapData(c.stage)->stage, c.place);
        EXPECT_EQ(data.GetMonsterDataToStage(c.stage)->id, c.boss);
    }
    // Here stage 0 has no row, unlike the level functions, which treat it as stage 1.
    EXPECT_EQ(data.GetKingdomCompositionStageMapData(0), nullptr);
    data.serializableWorldCompositionData.datas.clear();
    EXPECT_EQ(data.GetMonsterDataToStage(1), nullptr);
}

TEST_F(StagesTest, NamesAreMadeOfParts) {
    auto& names = data.serializableMonsterNameReferenceData;
    // Each part tells its origin: by12 would be number 12 of the second list of the normal bosses.
    auto fill = [](MonsterNameReferenceData& kind, const std::string& letter) {
        for (auto* parts : {&kind.textcode_name_01, &kind.textcode_name_02, &kind.textcode_name_03}) {
            std::string list = parts == &kind.textcode_name_01 ? "x" : parts == &kind.textcode_name_02 ? "y" : "z";
            for (int i = 0; i < 40; i++) parts->push_back(letter + list + std::to_string(i));
        }
    };
    fill(names.normal_monster_type_names, "n");
    fill(names.normal_boss_monster_type_names, "b");
    fill(names.middle_monster_type_names, "m");
    fill(names.bodyguard_monster_type_names, "g");
    fill(names.continental_monster_type_names, "c");
    // Shorter than the other lists on purpose: two names for stages ending in 5 and one for those
    // ending in 9.
    names.normal_boss_monster_type_names.textcode_name_02 = {"five0", "five1", "nine"};
    // The first part follows the chapter. Other parts skip the special stages: stage 12 is number
    // 10 when tenth stages are left out, and a boss's middle part is number 8 when those ending in
    // 5 and 9 are left out too. That middle part comes from the normal monsters. Each tenth stage
    // uses the middle or bodyguard lists instead, each hundredth the continental ones for its
    // boss.
    struct {
        int stage;
        bool boss;
        const char* name;
    } cases[] = {
        {1, false, "nx0 ny0"},       {12, false, "nx1 ny10"},      {1, true, "bx0 ny0 bz0"},
        {12, true, "bx1 ny8 bz10"},  {15, true, "bx1 five1 bz13"}, {25, true, "bx2 five0 bz22"},
        {19, true, "bx1 nine bz17"}, {250, false, "mx24 my24"},    {250, true, "mx24 my24 mz24"},
        {300, true, "cx3 cy3 cz3"},  {300, false, "gx3 gy3"},
    };
    for (auto& c : cases) EXPECT_EQ(data.GetStageMonsterName(c.stage, c.boss), c.name) << c.stage;
}

TEST_F(StagesTest, MonstersSayWhatFitsThem) {
    auto& lines = data.serializableMonsterScriptData.datas;
    lines.resize(4);
    // Each line's text is its index, so the answer shows which line was chosen.
    for (size_t i = 0; i < lines.size(); i++) lines[i].textcode_script = std::to_string(i);
    lines[0].is_field_normal_monster = lines[0].is_field_tribe_dark_monster = true;  // twice as likely
    lines[1].is_field_tribe_dark_monster = true;
    lines[2].is_result_normal_monster = true;
    lines[3].is_field_night_raid_dungeon = true;
    // A fixed seed keeps the counts below the same in each run.
    engine::dice().reseed(3);
    std::map<std::string, int> said;
    for (int i = 0; i < 3000; i++)
        said[data.GetMonsterScript(true, false, false, false, EMONSTER_TRIBE_TYPE::MTT_DARK)]++;
    EXPECT_NEAR(said["0"], 2000, 120);
    EXPECT_EQ(said["0"] + said["1"], 3000);
    // With the first argument false the field lines don't count, and the result line is chosen.
    EXPECT_EQ(data.GetMonsterScript(false, false, false, false, EMONSTER_TRIBE_TYPE::MTT_NONE), "2");
    // The last flag outweighs the second: the night raid line is chosen although both are set.
    EXPECT_EQ(data.GetMonsterScript(true, true, false, true, EMONSTER_TRIBE_TYPE::MTT_DARK), "3");
    // If no line fits, the answer is an empty text.
    EXPECT_EQ(data.GetMonsterScript(true, false, true, false, EMONSTER_TRIBE_TYPE::MTT_DARK), "");
}

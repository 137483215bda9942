// The tables that the content program has written, as the game finds them.
#include <filesystem>
#include <regex>

#include "core/texts.h"
#include "engine/base/random.h"
#include "tables/check.h"

namespace {

/// Everything the game loads, read once.
const DataManager& tables() {
    // The first call loads the tables and later calls get the same object. It is handed out const,
    // which keeps a test from changing what the next one reads.
    static const auto data = [] {
        auto data = std::make_unique<DataManager>();
        data->Init(eUserDataType::eNone);
        return data;
    }();
    return *data;
}

/// The files as they lie in the assets, for breaking one of them.
Files written() {
    Files files;
    // Keys go without the ending, as "Data/Quest/MainQuestData", which is the form the cases below
    // use. value() throws on a file that cannot be read, so none is left out in silence.
    for (auto& path : engine::listAssets("Data", ".json"))
        files["Data/" + path] = engine::readAsset("Data/" + path + ".json").value();
    return files;
}

/// Where the pictures lie.
std::string drawn() { return std::filesystem::path(engine::assetPath("atlas/ui.json")).parent_path().parent_path(); }

void replace(std::string& text, const std::string& what, const std::string& with) {
    // Replaces the first occurrence alone. A failed ASSERT leaves this helper but not the test, so
    // the caller goes on with an unbroken text and then fails at its own check for mistakes.
    const size_t place = text.find(what);
    ASSERT_NE(place, std::string::npos) << what;
    text.replace(place, what.size(), with);
}

}  // namespace

TEST(ContentTest, TheCheckReportsEachMistakeAndItsRow) {
    // told is a part of the expected message, while right has to stand in the file exactly, quotes
    // and spacing included.
    struct Case {
        const char *file, *right, *wrong, *told;
    };
    const Case cases[] = {
        {"Data/Quest/MainQuestData", "\"reward_item_id\":[310001", "\"reward_item_id\":[310999",
         "datas[0] reward_item_id[0]: reward_item_id 310999 is no item"},
        {"Data/Town/TownBuildingData", "Guild's Call", "Guild's Cal", "\"Guild's Cal\" is no main quest"},
        {"Data/Character/Monster/MonsterData", "\"textcode_name\":\"monster_110000\"",
         "\"textcode_name\":\"monster_1\"", "\"monster_1\" is no text"},
        {"Data/Map/KingdomCompositionChapterStageMapData", "\"target_boss_monster_id\":112000",
         "\"target_boss_monster_id\":119000", "is no character"},
        {"Data/Item/ETCItemData", "\"icon_name\":\"ticket-fairy\"", "\"icon_name\":\"ticket-fair\"",
         "\"ticket-fair\" is no icon"},
        {"Data/BM/StoreData", "\"icon_name\":\"gift\"", "\"icon_name\":\"ruby\"", "nobody drew ui/package-ruby"},
        {"Data/Character/Player/PlayerLevelData", "\"min_level\":11,", "\"min_level\":12,", "PlayerLevelData: a gap"},
    };
    const Files good = written();
    // The untouched files must pass first: a mistake already there could come before the planted
    // one, and mistakes[0] would be the wrong message.
    EXPECT_EQ(Check(good, drawn()).mistakes, std::vector<std::string>());
    for (auto& [file, right, wrong, told] : cases) {
        // A fresh copy for each case, so that the mistakes do not add up.
        Files broken = good;
        replace(broken[file], right, wrong);
        const Check check(broken, drawn());
        ASSERT_FALSE(check.mistakes.empty()) << told;
        EXPECT_NE(check.mistakes[0].find(told), std::string::npos) << check.mistakes[0];
    }
}

TEST(ContentTest, EveryTextThatAScreenNamesExists) {
    using enum ELOCALIZE_TEXT_YPE;
    // The word boundary keeps out a prefix inside a longer word: "name_start" is found, but
    // nothing in "textcode_name_x", since an underscore counts as part of a word.
    const std::regex key(R"(\b(name|explain|notice)_\w+)");
    for (auto& screen : engine::listAssets("scenes", ".xml")) {
        const std::string text = engine::readAsset("scenes/" + screen + ".xml").value();
        for (std::sregex_iterator found(text.begin(), text.end(), key), end; found != end; ++found) {
            // The prefix does not decide which table holds the key, so one of the three is enough.
            const bool exists =
                std::ranges::any_of(std::array{LTY_NAME, LTY_EXPLAIN, LTY_NOTIFICATION},
                                    [&](auto kind) { return tables().GetLocalizeData(kind, found->str()); });
            EXPECT_TRUE(exists) << screen << ": " << found->str();
        }
    }
}

TEST(ContentTest, EveryStageHasItsMonsters) {
    auto& data = tables();
    // localizedText is global, so the former function is kept and put back once the names have
    // been read.
    const auto before = localizedText;
    localizedText = [&](ELOCALIZE_TEXT_YPE kind, const std::string& key) {
        auto* row = data.GetLocalizeData(kind, key);
        return row ? row->text_eng : "";
    };
    for (int stage = 1; stage <= 450; stage++) {
        auto* map = data.GetKingdomCompositionStageMapData(stage);
        ASSERT_TRUE(map) << stage;
        const auto *soldier = data.GetNormalMonsterData(*map), *boss = data.GetBossMonsterData(*map);
        ASSERT_TRUE(soldier && boss) << stage;
        // Hundreds are asked first because they are tens as well: stage 200 is continental, 210 a
        // middle boss and 211 a normal one.
        const auto rank = stage % 100 == 0  ? eStageMonsterType::SMT_CONTINENTAL_BOSS
                          : stage % 10 == 0 ? eStageMonsterType::SMT_MIDDLE_BOSS
                                            : eStageMonsterType::SMT_NORMAL_BOSS;
        EXPECT_EQ(boss->stage_monster_type, rank) << stage;
        EXPECT_EQ(boss->monster_tribe_type, soldier->monster_tribe_type) << stage;
        // Text keys such as monster_110000 contain an underscore, so one in a name would mean that
        // a key came through untranslated.
        for (bool asBoss : {false, true})
            EXPECT_EQ(data.GetStageMonsterName(stage, asBoss).find('_'), std::string::npos);
    }
    localizedText = before;
}

TEST(ContentTest, EveryItemThatTheStoryGrantsExists) {
    using enum EITEM_TYPE;
    const std::pair<int, EITEM_TYPE> grants[] = {{202000, IT_EQUIPMENT},
                                                 {204000, IT_EQUIPMENT},
                                                 {210000, IT_FAIRY_EQUIPMENT},
                                                 {300007, IT_COSTUME},
                                                 {310006, IT_GOODS},
                                                 {320008, IT_ETC},
                                                 {330033, IT_FAIRY_RESEARCH},
                                                 {340010, IT_ETC},
                                                 {340019, IT_ETC},
                                                 {357000, IT_ETC},
                                                 {356200, IT_ETC},
                                                 {370000, IT_CARAVAN},
                                                 {358000, IT_ETC}};
    for (auto [id, kind] : grants) {
        auto* item = tables().GetItemData(id);
        ASSERT_TRUE(item) << id;
        EXPECT_EQ(item->item_type, kind) << id;
    }
    // Each kind needs something to draw at each tier from 1 to 30; a gap in the tables would yield
    // nothing.
    for (auto kind : {IT_EQUIPMENT, IT_ACC, IT_FAIRY_EQUIPMENT, IT_CARAVAN_EQUIPMENT})
        for (int tier = 1; tier <= 30; tier++) EXPECT_TRUE(tables().randomTierItem(kind, tier)) << tier;
}

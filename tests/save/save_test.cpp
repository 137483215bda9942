/*
 * Checks that user data is stored and comes back unchanged, from JSON files in the test's folder
 * as well as from the cells of the service's database. Fill puts awkward values into a table
 * through fields(), and expectSurvives sends them through both forms. The other tests damage
 * stored data, block a write or kill the process, then start again and look at the loaded values,
 * the texts set aside and the notices. Stored data is altered before a start or after end(), and
 * frames() or awaitFiles() comes before a look at the store, since saving goes on after the call
 * returns.
 */
#include <sys/wait.h>
#include <csignal>

#include "save/saved_game.h"
#include "service/database.h"

namespace {

using engine::Random;
using Mode = eUserDataType;

/// Gives every field of a table a value that is easily lost: doubles and time stamps with all their bits, odd texts.
struct Fill {
    Random random{7};
    int number = 3;

    // This is the call that a table's fields() makes for each column. A Merge among the options
    // means that the list already holds its records, so they are filled in place instead of being
    // added.
    template <class T, class... How> Fill& operator()(const char*, T& field, const How&... how) {
        if constexpr ((std::is_same_v<How, Merge> || ...)) keyed(field, how...);
        else set(field);
        return *this;
    }
    template <class List, class Key> void keyed(List& list, Merge, Key key) {
        for (auto& record : list) {
            // Filling overwrites the key as well, so it is put back; stored records are matched by
            // it, and with a changed key they would find no partner in a fresh table.
            auto name = record.*key;
            record.fields(*this);
            record.*key = name;
        }
    }
    template <class T> void set(T& field) {
        if constexpr (std::is_enum_v<T>) field = T(number % 2);
        else if constexpr (requires { field.add(); }) {
            // Two records with different numbers, so that swapped or doubled records show up;
            // enums follow as 3 % 2 = 1 and 2 % 2 = 0.
            for (int n : {3, 2}) number = n, field.add().fields(*this);
            number = 3;
        } else field.fields(*this);
    }
    // Flipping makes the value differ from the default, whichever that is, so a flag that is not
    // stored is noticed.
    void set(bool& field) { field = !field; }
    void set(int& field) { field = number; }
    void set(int64_t& field) { field = (int64_t(random.next()) << 22) + (int64_t(1) << 60); }
    // Dividing by 3 gives fractions that rarely end after a few decimals, so a text with too few
    // digits would not read back equal.
    void set(float& field) { field = float(random.unit() * 1e9 / 3); }
    void set(double& field) { field = random.unit() * 1e300 / 3; }
    void set(std::string& field) { field = "인벤토리 \"부족\"\n" + std::to_string(random.next()); }
};

struct SaveTest : SavedGameTest {
    template <class Table> void expectSurvives(Table& table) {
        Fill fill;
        table.fields(fill);
        for (Kept place : {Kept::OnService, Kept::InFile}) {
            const std::string text = table.text(place, nullptr);
            rapidjson::Document cells;
            cells.Parse(service::toCells(text));
            engine::JsonText file(text, nullptr);
            // The table starts from its defaults, so a column that Load misses makes the two
            // GetParam texts differ.
            Table loaded;
            if (place == Kept::OnService) loaded.Load(service::fromCells(cells));
            else loaded.Load(file.root());
            // What is only noted comes back as it was at first.
            EXPECT_EQ(loaded.GetParam(), table.GetParam()) << table.tableName;
        }
    }
    std::string fileOf(const char* table) { return folder + "/Data/" + table + ".json"; }
    /// The files that were set aside.
    std::vector<std::string> kept() {
        std::vector<std::string> texts;
        // A directory_iterator throws on a folder that does not exist, and before the first save
        // there may be none.
        if (!std::filesystem::exists(folder + "/Data")) return texts;
        for (auto& file : std::filesystem::directory_iterator(folder + "/Data"))
            if (file.path().string().find(".kept-") != std::string::npos)
                texts.push_back(*engine::readFile(file.path()));
        return texts;
    }
};

}  // namespace

TEST_F(SaveTest, EveryTableRoundTripsExactlyAsRowAndAsFile) {
    // The tables are about to be filled with nonsense; in this mode nothing of it is saved.
    start(Mode::eNone);
    auto& s = *saved;
    expectSurvives(s.m_UserInfoData), expectSurvives(s.m_UserMapData), expectSurvives(s.m_UserCharacterData);
    expectSurvives(s.m_UserItemData), expectSurvives(s.m_UserGoodsData), expectSurvives(s.m_UserSkillData);
    expectSurvives(s.m_UserFairyData), expectSurvives(s.m_UserCaravanData), expectSurvives(s.m_UserTradeData);
    expectSurvives(s.m_UserEncyclopediaData), expectSurvives(s.m_UserDungeonData), expectSurvives(s.m_UserMiniGameData);
    expectSurvives(s.m_UserStoreData), expectSurvives(s.m_UserPartyData), expectSurvives(s.m_UserQuestData);
    expectSurvives(s.m_UserCharacterFavorabilityData), expectSurvives(s.m_UserFormationData);
    expectSurvives(s.m_UserPostData), expectSurvives(s.m_UserAttendance), expectSurvives(s.m_UserRankData);
    expectSurvives(s.m_UserTimeData);
}

TEST_F(SaveTest, WhatIsSavedIsThereAfterARestart) {
    for (Mode mode : {Mode::eLocalData, Mode::eBackEndServerData}) {
        start(mode);
        ASSERT_TRUE(saved->m_bIsLoadBackEndData);
        EXPECT_EQ(saved->m_curLoadingCount, 22);
        // The sum is not exactly 0.3, so it comes back equal only if the text carries all 17
        // digits.
        saved->m_UserGoodsData.Gold = 0.1 + 0.2;
        saved->m_UserTimeData.characterStatusBuffActiveTime = 5;
        saved->m_UserOccupationData.IsFirstOpen = false;
        restart();
        EXPECT_EQ(saved->m_UserGoodsData.Gold, 0.1 + 0.2);
        EXPECT_EQ(saved->m_UserTimeData.characterStatusBuffActiveTime, 0) << "a timer of one run";
        // The flag comes back as false from the service only; on local data it is true again after
        // the restart.
        EXPECT_EQ(saved->m_UserOccupationData.IsFirstOpen, mode == Mode::eLocalData);
        EXPECT_EQ(game().TimeManager()->LastLoginTimeStamp, now);
        end();
    }
}

TEST_F(SaveTest, WhatCannotBeReadIsKeptBeforeTheFirstSave) {
    start(Mode::eLocalData);
    saved->m_UserMapData.stage = 77;
    saved->SaveAllData();
    saved->awaitFiles();
    const std::string good = *engine::readFile(fileOf("UserMapData"));
    struct Case {
        std::string text;
        int stage;
        bool keeps;
    };
    // Text that is cut off, empty or no object gives the default stage 1 and is set aside. A null
    // just means the default for its column, so nothing is kept. One unreadable value or a stage
    // of 0 rejects the value and keeps the text. An unknown column does not stop the 9 from
    // loading, but the next save would drop that column, so the text is kept too.
    for (auto& c : {
             Case{good, 77, false},
             Case{good.substr(0, good.size() / 2), 1, true},
             Case{"", 1, true},
             Case{"[1]", 1, true},
             Case{R"({"stage":9,"maxStage":null})", 9, false},
             Case{R"({"stage":"many","maxStage":5})", 1, true},
             Case{R"({"stage":0})", 1, true},
             Case{R"({"stage":9,"columnOfTheNextVersion":{"a":1}})", 9, true},
         }) {
        // The game ends first, so that it cannot write its own files over the prepared one.
        end();
        std::filesystem::remove_all(folder + "/Data");
        std::filesystem::create_directories(folder + "/Data");
        engine::writeFile(fileOf("UserMapData"), c.text);
        notices.clear();
        start(Mode::eLocalData);
        EXPECT_EQ(saved->m_UserMapData.stage, c.stage) << c.text;
        saved->SaveAllData();
        saved->awaitFiles();
        // Looked at after a save, when the file itself has been replaced: the copy must equal the
        // old text exactly, and there is one notice for it.
        EXPECT_EQ(kept(), c.keeps ? std::vector{c.text} : std::vector<std::string>{});
        EXPECT_EQ(notices.size(), c.keeps) << c.text;
    }
}

TEST_F(SaveTest, FilesAreIndentedAndMayHaveEmptyPlacesInTheirLists) {
    std::filesystem::create_directories(folder + "/Data");
    // Both the null and the object with "NULL" stand for an empty place, so one member is left and
    // nothing counts as damage.
    engine::writeFile(fileOf("UserPartyData"), R"({"partyList":[{"NULL":true},null,{"id":140000,"level":4}]})");
    start(Mode::eLocalData);
    EXPECT_EQ(saved->m_UserPartyData.partyList.size(), 1);
    EXPECT_TRUE(game().SaveAndWait());
    EXPECT_TRUE(kept().empty());
    EXPECT_NE(engine::readFile(fileOf("UserPartyData"))->find("\n    \"partyList\""), std::string::npos);
}

TEST_F(SaveTest, QuotedValuesAndMembersThatAreNotColumnsAreNoDamage) {
    std::filesystem::create_directories(folder + "/Data");
    engine::writeFile(fileOf("UserInfoData"), R"({"level":"7","shownOpening":"True"})");
    // OnChangedGoods, like the two lists below, is a member but no column. Such names are skipped
    // quietly, unlike the unknown column of the test above, which causes a copy to be kept.
    engine::writeFile(fileOf("UserGoodsData"), R"({"Gold":"12.5","OnChangedGoods":null})");
    engine::writeFile(fileOf("UserMiniGameData"), R"({"exposePostionItemList":[{"id":350000}]})");
    engine::writeFile(fileOf("UserPartyData"), R"({"partyList":[{"id":140000,"costumeItemList":[]}]})");
    start(Mode::eLocalData);
    EXPECT_EQ(saved->m_UserInfoData.level, 7);
    EXPECT_TRUE(saved->m_UserInfoData.shownOpening);
    EXPECT_EQ(saved->m_UserGoodsData.Gold, 12.5);
    EXPECT_TRUE(saved->m_UserMiniGameData.exposePostionItemList.empty());
    EXPECT_TRUE(kept().empty());
}

TEST_F(SaveTest, AStoredBoxKeepsTheDefaultsOfKeysThatItLacks) {
    std::filesystem::create_directories(folder + "/Data");
    // The ten boxes exist before loading, and stored ones are merged into them by id. The id 9
    // matches none and adds nothing; 320003 is box 3 and changes only in exp.
    engine::writeFile(fileOf("UserItemData"), R"({"boxItemList":[null,{"id":9},{"id":320003,"exp":120}]})");
    start(Mode::eLocalData);
    auto& boxes = saved->m_UserItemData.boxItemList;
    ASSERT_EQ(boxes.size(), 10);
    EXPECT_EQ(boxes[3].exp, 120);
    EXPECT_EQ(boxes[3].level, 1);
    EXPECT_EQ(boxes[3].itemType, EITEM_TYPE::IT_ETC);
}

TEST_F(SaveTest, ACaravanLoadsOnePartPerSlot) {
    std::filesystem::create_directories(folder + "/Data");
    // The type is the slot. Two parts claim slot 1 and the later one, id 2, wins; type 4 lies
    // outside slots 0 to 3 and is dropped. Stored again, the list has four places with null in the
    // empty ones.
    engine::writeFile(fileOf("UserCaravanData"), R"({"EquippedCaravanEquipmentItemList":[null,
        {"id":1,"caravan_equip_type":1},{"id":2,"caravan_equip_type":1},{"id":3,"caravan_equip_type":4}]})");
    start(Mode::eLocalData);
    auto& parts = saved->m_UserCaravanData.EquippedCaravanEquipmentItemList();
    ASSERT_EQ(parts.size(), 1);
    EXPECT_EQ(parts[0].id, 2);
    rapidjson::Document stored;
    const auto& slots = stored.Parse(saved->m_UserCaravanData.GetParam())["EquippedCaravanEquipmentItemList"];
    ASSERT_EQ(slots.Size(), 4u);
    for (unsigned slot = 0; slot < 4; slot++) EXPECT_EQ(slots[slot].IsNull(), slot != 1) << slot;
}

TEST_F(SaveTest, ASingleTableIsSavedAlone) {
    start(Mode::eLocalData);
    saved->SaveUserGoodsData();
    saved->awaitFiles();
    EXPECT_TRUE(engine::readFile(fileOf("UserGoodsData")));
    EXPECT_FALSE(engine::readFile(fileOf("UserMapData")));
}

TEST_F(SaveTest, ADamagedCellIsKeptAndReported) {
    struct Case {
        const char *column, *cell, *keptText;
    };
    start(Mode::eBackEndServerData);
    // The cells are, in turn, cut off, tagged with "O" where a number has "N", and twice below
    // zero. Each has its own digits, so the kept text can be recognised.
    for (const Case& c : {Case{"level", R"({"N":"4711)", "4711"}, Case{"level", R"({"O":"4712"})", "4712"},
                          Case{"level", R"({"N":"-4713"})", "-4713"}, Case{"Gold", R"({"N":"-4714"})", "-4714"}}) {
        ASSERT_TRUE(game().SaveAndWait());
        end();
        // Copies from the round before would otherwise be found again by kept().
        std::filesystem::remove_all(folder + "/Data");
        // The info and fairy tables have a level too. Leaving their rows out confines the damage
        // to one table, which is why exactly one notice is due.
        service::Database(folder + "/service.db")
            .run(
                "UPDATE saveCell SET value = ? WHERE name = ? AND row IN (SELECT id FROM saveRow WHERE name <> "
                "'UserInfoData' AND name <> 'UserFairyData')",
                {c.cell, c.column});
        notices.clear();
        start(Mode::eBackEndServerData);
        EXPECT_EQ(notices.size(), 1) << c.cell;
        ASSERT_FALSE(kept().empty()) << c.cell;
        EXPECT_NE(kept()[0].find(c.keptText), std::string::npos);
        EXPECT_EQ(saved->m_UserCharacterData.level, 1);
        EXPECT_EQ(saved->m_UserGoodsData.Gold, 0);
    }
}

TEST_F(SaveTest, ACellWithADamagedNameIsKeptAndReportedOnce) {
    start(Mode::eBackEndServerData);
    saved->m_UserMapData.maxStage = 4715;
    ASSERT_TRUE(game().SaveAndWait());
    end();
    // The change hits this column in whichever rows have it, yet the player is to be told once.
    // The restart further down must not add a second notice.
    service::Database(folder + "/service.db").run("UPDATE saveCell SET name = 'maxStagd' WHERE name = 'maxStage'");
    start(Mode::eBackEndServerData);
    EXPECT_EQ(notices.size(), 1);
    ASSERT_FALSE(kept().empty());
    EXPECT_TRUE(std::ranges::any_of(kept(), [](auto& text) { return text.find("4715") != text.npos; }));
    restart();
    EXPECT_EQ(notices.size(), 1);
}

TEST_F(SaveTest, AFailedSendIsReportedOnceAndRetried) {
    start(Mode::eBackEndServerData);
    service::Database store(folder + "/service.db");
    // The trigger makes each insert of a cell fail while the database stays open, so sending can
    // be broken and repaired in the middle of a run.
    const char* refuse = "CREATE TRIGGER full BEFORE INSERT ON saveCell BEGIN SELECT RAISE(FAIL, 'full'); END";
    store.script(refuse);
    saved->m_UserItemData.AddItem(data->GetItemData(340001), 1);
    frames(2);
    saved->m_UserMapData.ChangeStage(2);
    frames(2);
    EXPECT_EQ(notices.size(), 1);

    store.script("DROP TRIGGER full");
    service->units.clear();
    saved->m_UserGoodsData.Ruby = 5;
    frames(2);
    // The refused columns go out in one unit with the new one. They stand in the order of the
    // tables, not of the changes: the item was added before the stage changed.
    EXPECT_EQ(service->units, std::vector<std::string>{"stage etcItemList Ruby "});

    store.script(refuse);
    EXPECT_FALSE(game().SaveAndWait());
    store.script("DROP TRIGGER full");
    EXPECT_TRUE(game().SaveAndWait());
}

TEST_F(SaveTest, FilesAreReplacedAllOrNone) {
    start(Mode::eLocalData);
    ASSERT_TRUE(game().SaveAndWait());
    saved->m_UserMapData.stage = 9;
    // A folder with something in it takes the name that the new quest file needs, so that file
    // cannot be written. The stage of 9 must then not reach its own file either.
    std::filesystem::create_directories(fileOf("UserQuestData") + ".next.new/in the way");
    EXPECT_FALSE(game().SaveAndWait());
    EXPECT_EQ(notices.size(), 1);
    end();
    start(Mode::eLocalData);
    EXPECT_EQ(saved->m_UserMapData.stage, 1);
}

TEST_F(SaveTest, ARowOfANewerVersionLosesNothing) {
    // Reads a single column of the raw row, to see what the formation table itself does not know.
    struct Anything : BackEndData {
        std::string newColumn;
        void Load(const rapidjson::Value& row) override { newColumn = row["newColumn"].GetString(); }
        std::string GetParam() const override { return "{}"; }
    } row;
    row.tableName = "UserFormationData";

    start(Mode::eBackEndServerData);
    // The row has an unknown column and an unknown member inside a list. Saving leaves the column
    // alone, so it is still in the row at the end. The list is one column and is written as a
    // whole, so "mood" would be lost and its text is set aside, once.
    game().BackEndManager()->BackEndGameInfo->UpdateData(
        saved->m_UserFormationData,
        R"({"newColumn":"new","m_UserDetailFormationDatas":[null,{"formation_type":"FT_DEADLY_THORN","level":3,"mood":2}]})");
    frames(2);
    end();
    start(Mode::eBackEndServerData);
    EXPECT_EQ(saved->m_UserFormationData.GetFormationData(EFORMATION_TYPE::FT_DEADLY_THORN)->level, 3);
    ASSERT_EQ(kept().size(), 1);
    EXPECT_NE(kept()[0].find("mood"), std::string::npos);
    restart();
    EXPECT_EQ(kept().size(), 1);
    game().BackEndManager()->BackEndGameInfo->GetMyData(row, {});
    frames(2);
    EXPECT_EQ(row.newColumn, "new");
}

/// Whoever is killed while saving finds the old state or the new one: in the service all tables of one moment.
TEST_F(SaveTest, AKillWhileSavingLosesNothing) {
    for (Mode mode : {Mode::eLocalData, Mode::eBackEndServerData}) {
        start(mode);
        saved->SaveAllData();
        frames(2);
        // The game is closed before the fork, so that the child opens the store itself and shares
        // no open one with its parent.
        end();
        int last = 1;
        for (int kill = 0; kill < 6; kill++) {
            int ready[2];
            ASSERT_EQ(pipe(ready), 0);
            const pid_t child = fork();
            if (!child) {
                start(mode);
                for (int stage = saved->m_UserMapData.stage + 1;; stage++) {
                    saved->m_UserMapData.stage = saved->m_UserRankData.maxStage = saved->m_UserMapData.maxStage = stage;
                    saved->m_UserAttendance.level_up_event_step = stage;
                    saved->SaveAllData();
                    saved->awaitFiles();
                    frames(1);
                    // One byte tells the parent that a save is complete. The loop has no other way
                    // out, so the child never runs on into the rest of the test.
                    if (write(ready[1], "", 1) != 1) _exit(1);
                }
            }
            char saves[2];
            // Waits for two finished saves. The child begins one above the stage it loaded, which
            // is why at least last + 2 must be found later; a failed read counts as 0 bytes and is
            // repeated.
            for (int got = 0; got < 2;) got += int(std::max<ssize_t>(read(ready[0], saves, 2 - size_t(got)), 0));
            // Waits from 0 to 6.5 milliseconds, so that the kills fall into different moments of a
            // save.
            usleep(useconds_t(kill) * 1300);
            ::kill(child, SIGKILL);
            waitpid(child, nullptr, 0);
            close(ready[0]), close(ready[1]);

            start(mode);
            const int stage = saved->m_UserMapData.stage, step = saved->m_UserAttendance.level_up_event_step;
            EXPECT_GE(stage, last + 2);
            // The service takes all tables in one step, so both numbers match. Files are replaced
            // one after another, and a kill in between can leave the attendance one save behind
            // the map.
            if (mode == Mode::eBackEndServerData) EXPECT_EQ(step, stage);
            else EXPECT_TRUE(step == stage || step == stage - 1) << step << " after " << stage;
            EXPECT_TRUE(kept().empty());
            last = step;
            end();
        }
        std::filesystem::remove_all(folder);
        std::filesystem::create_directories(folder);
    }
}

TEST_F(SaveTest, TheColumnsOfOneActionAreSentTogether) {
    start(Mode::eBackEndServerData);
    auto& goods = saved->m_UserGoodsData;
    goods.AddGoods(EGOODS_TYPE::GT_GOLD, 100);
    frames(2);
    EXPECT_TRUE(service->units.empty()) << "gold alone stays";
    // Now the gold that was held back goes out in the same unit as the item and the time stamp, so
    // the store cannot have one without the others.
    goods.AddGoods(EGOODS_TYPE::GT_GOLD, -10);
    saved->m_UserItemData.AddItem(data->GetItemData(340001), 1);
    saved->m_UserStoreData.SetItemBoxStoreResetTimeStamp(320000, now);
    frames(2);
    EXPECT_EQ(service->units, std::vector<std::string>{"etcItemList Gold ItemBoxStoreResetTimeStamp "});

    service->units.clear();
    end();
    start(Mode::eLocalData);
    saved->m_UserGoodsData.Ruby = 1;
    frames(2);
    EXPECT_TRUE(service->units.empty());
}

TEST_F(SaveTest, DailyTicketsComeOnceADayAndNoneAreTaken) {
    start(Mode::eBackEndServerData);
    auto tickets = [&] {
        return std::array{count(340007), count(340008), count(340009), count(340003), count(340002)};
    };
    EXPECT_EQ(tickets(), (std::array{1, 3, 3, 5, 5}));
    saved->m_UserItemData.AddItem(data->GetItemData(340008), 4);
    saved->m_UserItemData.AddItem(data->GetItemData(340009), -1);
    restart();
    EXPECT_EQ(tickets(), (std::array{1, 7, 2, 5, 5})) << "the same day";
    now += 24 * 60 * 60;
    restart();
    // The first three are filled up to 1, 3 and 3: the 7 is more than that and stays, the 2
    // becomes 3. The last two get 5 more each day, whatever is left.
    EXPECT_EQ(tickets(), (std::array{1, 7, 3, 10, 10}));
}

TEST_F(SaveTest, DevelopersBeginWithGoodsAndSaveNothing) {
    start(Mode::eNone);
    EXPECT_EQ(saved->m_UserGoodsData.Gold, 200'000'000);
    EXPECT_EQ(saved->m_UserGoodsData.Ruby, 100'000'000);
    EXPECT_EQ((std::array{count(340012), count(340001), count(340004), count(340010), count(340003)}),
              (std::array{10, 100, 100, 5, 5}));
    EXPECT_EQ(saved->m_UserCaravanData.m_EquippedCarvanItem.id, 370000);
    saved->SaveAllData();
    // Even an explicit save must not create the folder in this mode.
    EXPECT_FALSE(std::filesystem::exists(folder + "/Data"));
}

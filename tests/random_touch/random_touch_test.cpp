// Random touches against the whole game. A few short runs belong to every test run; for more:
//
//     TOUCH_SEEDS=1-100 TOUCHES=4000 build/tests --gtest_filter='*RandomTouch*'
//
// Even seeds play a new account, odd ones a rich one; 3, 7, 11 and so on stay mostly in the town's houses.
// TOUCH_TRACE=1 prints every action.
#include <csignal>
#include <ranges>

#include <execinfo.h>

#include "backend/back_end_authentication.h"
#include "backend/back_end_initialize.h"
#include "backend/back_end_manager.h"
#include "battle/in_game_manager.h"
#include "core/input_manager.h"
#include "core/running_game.h"
#include "quests/quest_manager.h"
#include "random_touch/random_player.h"
#include "ui/navigation.h"
#include "ui/stack/ui_manager.h"
#include "ui/stack/ui_popup_base.h"

using namespace engine;

namespace {

std::vector<int> seeds() {
    int from = 1, to = 3;
    if (const char* given = std::getenv("TOUCH_SEEDS"); given && std::sscanf(given, "%d-%d", &from, &to) == 1)
        to = from;
    std::vector<int> all;
    while (from <= to) all.push_back(from++);
    return all;
}
int touchesEach() { return std::getenv("TOUCHES") ? std::atoi(std::getenv("TOUCHES")) : 500; }

char lastAction[400];  ///< for the crash handler, which may not allocate

void reportCrash(int signal) {
    void* frames[40];
    if (write(STDERR_FILENO, lastAction, std::strlen(lastAction)) > 0)
        backtrace_symbols_fd(frames, backtrace(frames, 40), STDERR_FILENO);
    std::signal(signal, SIG_DFL);
    std::raise(signal);
}

/// Goods, items and companions, and the main quests done up to some point or to their end.
void makeRich(UserManager& saved, Random random) {
    const DataManager& data = *game().DataManager();
    saved.m_UserInfoData.shownOpening = true;
    const auto& quests = game().QuestManager()->GetMainQuestDataList();
    const int done = random.whole(0, 3) ? int(quests.size()) : random.whole(1, int(quests.size()));
    UserMapData& map = saved.m_UserMapData;
    for (const MainQuestData& quest : quests | std::views::take(done)) {
        saved.m_UserQuestData.ClearMainQuest(quest.id);
        map.stage = map.maxStage = std::max(map.maxStage, quest.target_stage);
        saved.m_UserCharacterData.level = std::max(saved.m_UserCharacterData.level, quest.target_character_level);
        for (const PartyData* member : data.GetPartyDataToMainQuest(quest.keyword))
            saved.m_UserPartyData.AddPartyMember(member);
    }
    saved.m_UserRankData.maxStage = map.maxStage;
    for (int goods = 0; goods < 7; goods++) saved.m_UserGoodsData.AddGoods(EGOODS_TYPE(goods), goods ? 1e7 : 1e30);
    auto give = [&](const auto& table, int kinds, int count) {
        for (int i = 0; i < kinds; i++)
            saved.m_UserItemData.AddItem(&table.datas[size_t(random.whole(0, int(table.datas.size())))], count);
    };
    give(data.serializableEquipItemData, 10, 3);
    give(data.serializableFairyEquipItemData, 4, 3);
    give(data.serializableCostumeData, 20, 2);
    give(data.serializableBoxItemData, 5, 5);
    give(data.serializablePotionItemData, 3, 5);
    give(data.serializableReinforcementStoneItemData, 3, 50);
    for (const auto& item : data.serializableETCItemData.datas) saved.m_UserItemData.AddItem(&item, 500);
    saved.m_UserItemData.AddItem(&data.serializableCaravanItemData.datas[0], 1);  // the market needs a wagon
    saved.m_UserCaravanData.EquipCaravanData(&saved.m_UserItemData.caravanItemList[0]);
}

struct RandomTouch : RunningGame, testing::WithParamInterface<int> {
    static constexpr int64_t morning = 1767603600;
    const int seed = GetParam();
    RandomPlayer player{uint64_t(seed)};
    int actions = 0;
    decltype(SIG_DFL) onFault = std::signal(SIGSEGV, reportCrash), onAbort = std::signal(SIGABRT, reportCrash);

    RandomTouch() {
        fakePopups.reset();
        dice().reseed(uint64_t(seed));
        visualRandom().reseed(uint64_t(seed));
        wallClock = [this] { return morning + int64_t(player.played); };
        player.onAction = [this, traces = std::getenv("TOUCH_TRACE")](const std::string& what) {
            std::snprintf(lastAction, sizeof lastAction, "seed %d, action %d at %.1f s: %.300s\n", seed, ++actions,
                          player.played, what.c_str());
            if (traces) std::fputs(lastAction, stderr);
        };
        start();
        scenes().load("TitleScene", Scenes::Mode::Single);
        if (seed % 2) saved().OnDataLoadComplete.add(&saved(), [this] { makeRich(saved(), Random(uint64_t(seed))); });
    }
    ~RandomTouch() override {
        leave();
        forgetComplaints();
        std::signal(SIGSEGV, onFault);
        std::signal(SIGABRT, onAbort);
    }
    static UserManager& saved() { return *game().UserManager(); }
    /// The scenes go before the root object, as in the game.
    void leave() {
        for (Node* scene : std::vector<Node*>(tree().children()))
            if (scene != &scenes().kept()) scene->destroy();
        end();
    }

    bool isOnOpenRoad() {
        return game().InGameManager() && game().m_GameType == EGAME_TYPE::GT_INGAME &&
               game().UIManager()->m_UICallBackFuncList.empty() && !InputManager::Instance()->m_bTouchLock.held();
    }
    /// The far end of the street is hardly ever found by chance, so some runs are taken to its houses.
    void enterAHouse(Random& random) {
        const auto& houses = game().DataManager()->serializableTownBuildingData.datas;
        const TownBuildingData& house = houses[size_t(random.whole(0, int(houses.size())))];
        UIPopupBase* screen = game().UIManager()->find(house.popup_type_name);
        if (!screen || !game().QuestManager()->CheckClearedMainQuest(house.target_main_quest_keyword)) return;
        player.onAction("enter " + house.popup_type_name);
        screen->ShowPopup();
        if (house.popup_type_name != "UIOccupationMapPopUp" || random.whole(0, 2)) return;
        for (const char* button : {"Menu/Trade", "TradeButton"}) pressControl(house.popup_type_name, button);
    }
    /// Backs out and touches on until blows fall on the road. A road that nothing covers must run by itself: starting
    /// the next fight would free a frozen one, and so hide it.
    testing::AssertionResult findsTheRoad() {
        for (int tries = 0; tries < 1500; tries++) {
            if (!isOnOpenRoad()) {
                // With nothing to close, the key would only ask whether to quit, again and again.
                if (game().InGameManager() && !game().UIManager()->m_UICallBackFuncList.empty()) player.pressBack();
                player.wait(0.3f);
                if (!isOnOpenRoad()) player.act();
                continue;
            }
            Object listener;
            bool struck = false;
            game().InGameManager()->struck.add(&listener, [&](auto&...) { struck = true; });
            for (int second = 0; second < 40 && !struck && isOnOpenRoad(); second++) player.wait(1);
            if (struck) return testing::AssertionSuccess();
            if (isOnOpenRoad()) return testing::AssertionFailure() << "the road stands still after " << lastAction;
        }
        return testing::AssertionFailure() << "no way back to the road; the last try was " << lastAction;
    }

    std::map<std::string, std::string> tables() {
        saved().m_UserInfoData.lastAccessTimeStamp = 0;  // stamped by every start
        std::map<std::string, std::string> all;
        for (const SavedTable* table : saved().m_UserDataList) all[table->tableName] = table->GetParam();
        return all;
    }
    void expectTheSaveComesBack() {
        ASSERT_TRUE(game().SaveAndWait());
        const auto left = tables();
        leave();
        wallClock = [] { return morning; };  // so that loading renews nothing
        start();
        game().Tables()->startLoading();
        game().BackEndManager()->BackEndInit->BackendServerInitialize({}, {});
        run(1);
        saved().startLoading();
        run(1);
        ASSERT_TRUE(saved().isLoaded());
        for (const auto& [name, text] : tables()) EXPECT_EQ(text, left.at(name)) << name;
        EXPECT_FALSE(std::filesystem::exists(folder + "/Data")) << "a table was set aside as damaged";
    }
};

TEST_P(RandomTouch, NoDataIsLostAndNoScreenFreezes) {
    Random houses{uint64_t(seed)};
    for (int touch = 1; touch <= touchesEach(); touch++) {
        if (seed % 4 == 3 && isOnOpenRoad() && touch % 4) enterAHouse(houses);
        player.act();
        for (int goods = 0; goods < 7; goods++) {
            const double amount = saved().m_UserGoodsData.GetGoods(EGOODS_TYPE(goods));
            ASSERT_TRUE(std::isfinite(amount) && amount >= 0) << amount << " after " << lastAction;
        }
        if (touch % 250 == 0 || touch == touchesEach()) {
            ASSERT_TRUE(findsTheRoad());
        }
    }
    if (std::getenv("TOUCH_SEEDS"))
        std::printf("seed %d: %d actions on %zu widgets, stage %d\n", seed, actions, player.widgetsTouched(),
                    saved().m_UserMapData.maxStage);
    expectTheSaveComesBack();
}

INSTANTIATE_TEST_SUITE_P(Seed, RandomTouch, testing::ValuesIn(seeds()), testing::PrintToStringParamName());

}  // namespace

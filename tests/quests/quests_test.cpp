/*
 * Checks main quests, achievements, daily quests and the tracker on the main screen, for the most
 * part with quest rows built by the tests. begin() swaps the table, clears the old progress and
 * sets the manager up; the tests then move it on with report(), level-ups or real kills, and read
 * the outcome from the manager, the save or the screen. A cleared main quest stays current until
 * its result panel is closed, so ClosePanel() comes before any look at the next one.
 */
#include "engine/widgets/button.h"
#include "quests/quest_bubble.h"
#include "quests/quest_manager.h"
#include "ui/stack/ui_manager.h"

#include "battle/battle_field.h"
#include "data/data_manager.h"
#include "engine/widgets/button.h"
#include "online/chat/ui_chat_message_popup.h"
#include "quests/main_quest_task.h"
#include "quests/popup/quest_reward_card.h"
#include "quests/quest_scenes.h"
#include "ui/navigation.h"

using enum EQUEST_CONDITIONS_TYPE;

/// Records which scenes are played. They end at once, unless the test plays them itself.
struct FakeScenes final : QuestScenes {
    // When false, the scene is left open and the test moves the quest on itself with
    // UpdateGuide().
    bool endAtOnce = true;
    std::vector<std::string> told;
    bool isPlaying() const override { return false; }
    void ShowProduction(const MainQuestData& quest) override {
        told.push_back(quest.keyword);
        // This calls back into the manager while it is still showing the scene, so a quest with
        // nothing but a guide task is already cleared when begin() returns.
        if (endAtOnce) game().QuestManager()->EndMainQuestProduction();
    }
};

/// A beginner on the road, with a few quests of the test's own.
struct Quests : BattleField {
    // The base fixture is built before these members, so the game they refer to is already
    // running.
    QuestManager& quests = *game().QuestManager();
    DataManager& tables = *game().DataManager();
    UserQuestData& mine = saved.m_UserQuestData;
    MainQuestResultPanel& result = MainQuestResultPanel::one();
    FakeScenes story;

    // Builds a row whose lists run in parallel, with one entry for each task; every task gets the
    // same count. The reward is worth 50 rubies, which the tests add up.
    static MainQuestData quest(int index, int stage, int level, std::vector<EQUEST_CONDITIONS_TYPE> tasks,
                               int count = 1) {
        MainQuestData row;
        row.id = 900000 + index;
        row.index = index;
        row.keyword = "quest " + std::to_string(index);
        row.target_stage = stage;
        row.target_character_level = level;
        row.reward_item_id = {310001};
        row.reward_item_amount = {50};
        row.quest_task_step_max = int(tasks.size());
        row.conditions_count_tasks.assign(tasks.size(), count);
        row.textcode_name_quest_tasks.assign(tasks.size(), "task");
        row.quest_begins_at_boss_tasks.assign(tasks.size(), false);
        // Moved last, because the lines above still need the size of the list.
        row.quest_conditions_type_tasks = std::move(tasks);
        return row;
    }
    void begin(std::vector<MainQuestData> rows) {
        tables.serializableMainQuestData.datas = std::move(rows);
        // Progress, stage, level and rubies are reset before InGameSetup(), which picks the first
        // quest by them and may pay its reward at once.
        mine.userDetailMainQuestDatas.clear();
        saved.m_UserMapData.stage = saved.m_UserMapData.maxStage = 1;
        saved.m_UserCharacterData.level = 1;
        saved.m_UserGoodsData.Ruby = 0;
        quests.InGameSetup();
    }
    // Goes through the character manager instead of writing the level, so that the quests hear of
    // it.
    void raise(int levels) { battle.CharacterManager->CharacterLevelUp(*hero.characterData, levels); }
    bool isCurrent(int index) { return quests.CheckCurrentMainQuest("quest " + std::to_string(index)); }
};

TEST_F(Quests, AfterThreeIdleMinutesABubbleStaysOverTheHeroAndOpensTheQuests) {
    // Stage 99 is out of reach, so the quest never begins and the hero stays idle.
    begin({quest(0, 99, 1, {QCT_GUIDE})});
    quests.ResumeAnthingActionTime();
    const engine::Node& bubble = *QuestBubble::one()->node().find("UIQuestbubble");
    // 170 seconds fall short of the three minutes, and 30 more make 200.
    run(170);
    EXPECT_FALSE(bubble.isVisible());
    run(30);
    ASSERT_TRUE(bubble.isVisible());
    bubble.get<engine::Button>()->press();
    EXPECT_TRUE(game().UIManager()->find("UIQuestPopup")->isOpen());
    EXPECT_FALSE(bubble.isVisible());
}

TEST_F(Quests, EachWaitsForTheLastAndForItsStageAndLevel) {
    // The rows are out of order on purpose: the index decides which quest comes first, not the
    // place in the table.
    begin({quest(1, 2, 3, {QCT_MONSTER_KILL, QCT_MONSTER_KILL}, 2), quest(0, 1, 1, {QCT_GUIDE}),
           quest(2, 2, 1, {QCT_REACH_LEVEL}, 3)});
    EXPECT_TRUE(quests.CheckClearedMainQuest("quest 0"));
    EXPECT_EQ(saved.m_UserGoodsData.Ruby, 50);
    EXPECT_TRUE(isCurrent(0)) << "the player still looks at what he got";
    result.ClosePanel();
    EXPECT_TRUE(isCurrent(1));

    // The quest needs level 3. The first level brings the hero to 2, the second to 3, and only
    // then may the boss for stage 2 be challenged.
    raise(1);
    EXPECT_FALSE(quests.CheckCanBossChallenge()) << "its stage would come before its level";
    raise(1);
    EXPECT_TRUE(quests.CheckCanBossChallenge());
    EXPECT_FALSE(quests.IngMainQuest());
    saved.m_UserMapData.AddStage();
    battle.OnClearStage(1);
    // The quest begins when the field resumes, not at the moment the stage is won.
    battle.fieldResumed();
    EXPECT_TRUE(quests.IngMainQuest());
    EXPECT_FALSE(quests.CheckCanBossChallenge()) << "first the monsters";

    quests.report(QCT_MONSTER_KILL, 1);
    EXPECT_EQ(quests.CurrentMainQuestTaskStep(), 0);
    quests.report(QCT_MONSTER_KILL, 1);
    EXPECT_EQ(quests.CurrentMainQuestTaskStep(), 1);
    // Both tasks ask for two kills, yet the third kill ends the second one: the kills of the first
    // task go on counting.
    quests.report(QCT_MONSTER_KILL, 1);
    EXPECT_TRUE(quests.CheckClearedMainQuest("quest 1"));
    result.ClosePanel();
    EXPECT_TRUE(quests.CheckClearedMainQuest("quest 2")) << "a level that was reached before counts";
    result.ClosePanel();
    EXPECT_EQ(quests.CurrentMainQuestData(), nullptr);
    EXPECT_TRUE(quests.CheckCanBossChallenge());
    // Three quests at 50 rubies each.
    EXPECT_EQ(saved.m_UserGoodsData.Ruby, 150);
}

TEST_F(Quests, TheChatAnnouncesAQuestOnceAndItsEndAfterTheResultPanel) {
    // The number of lines is captured before begin(), so only lines added by this test count.
    const auto lines = [first = chat().shownLines().size()] { return chat().shownLines().size() - first; };
    begin({quest(0, 2, 1, {QCT_GUIDE})});
    EXPECT_EQ(lines(), 1u) << "while it still waits for its stage";
    saved.m_UserMapData.stage = 2;
    // Writing the stage directly tells nobody, so the manager has to be asked to look again.
    quests.CheckAndActiveMainQuest();
    ASSERT_TRUE(quests.CheckClearedMainQuest("quest 0"));
    EXPECT_EQ(lines(), 1u);
    result.ClosePanel();
    EXPECT_EQ(lines(), 2u);
}

TEST_F(Quests, AQuestSceneAdvancesItsTasksAndRestartsAfterAFailure) {
    story.endAtOnce = false;
    auto& told = story.told;
    // The start event and the scenes go into one list, so their order can be checked too.
    quests.OnStartMainQuest.add(&battle, [&](auto&) { told.push_back("start"); });
    begin({quest(0, 1, 1, {QCT_GUIDE, QCT_MONSTER_KILL}, 3)});
    quests.UpdateGuide();
    // Two of the three kills needed, so the task stays open.
    quests.report(QCT_MONSTER_KILL, 2);
    battle.fieldResumed();
    EXPECT_EQ(told, (Names{"start", "quest 0"})) << "a quest that has begun is not told again";

    quests.InGameSetup();  // the player has come back: the story from its beginning, the kills are kept
    EXPECT_EQ(quests.CurrentMainQuestTaskStep(), 0);
    quests.UpdateGuide();
    // A report of 0 adds nothing and shows that the two earlier kills still stand, one short of
    // the goal.
    quests.report(QCT_MONSTER_KILL, 0);
    EXPECT_EQ(quests.CurrentUserMainQuestData()->curQuestCount, 2);

    // Unlike coming back to the game, a failure throws the kills away, and the quest must be
    // activated again before it can go on.
    quests.FailedMainQuest();
    EXPECT_FALSE(quests.IngMainQuest());
    quests.CheckAndActiveMainQuest();
    EXPECT_EQ(quests.CurrentUserMainQuestData()->curQuestCount, 0);
    quests.UpdateGuide();
    quests.report(QCT_MONSTER_KILL, 3);
    EXPECT_TRUE(quests.CheckClearedMainQuest("quest 0"));
}

TEST_F(Quests, SomeBeginOnlyBeforeABossAndAGoldenMonsterComesWhenItIsAskedFor) {
    auto atBoss = quest(0, 1, 1, {QCT_BOSS_MONSTER_KILL});
    atBoss.begins_at_boss = true;
    begin({atBoss, quest(1, 1, 1, {QCT_GOLDEN_PIG_KILL})});
    EXPECT_FALSE(quests.IngMainQuest());
    enterBoss();
    EXPECT_TRUE(quests.IngMainQuest());
    strikeDown(monster());
    EXPECT_FALSE(quests.CheckClearedMainQuest("quest 0")) << "a kill counts when the monster is gone";
    EXPECT_TRUE(until([&] { return quests.CheckClearedMainQuest("quest 0"); }));
    // The fight on the road must be running again before the panel closes, because closing it
    // makes the golden monster's quest the current one.
    ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME && hero.hasLiveTarget(); }));
    result.ClosePanel();
    // The monster already on the road is an ordinary one; it has to fall before the next one can
    // be the golden one.
    strikeDown(monster());
    meet();
    strikeDown(monster());
    EXPECT_TRUE(until([&] { return quests.CheckClearedMainQuest("quest 1"); }));
}

TEST_F(Quests, AnAchievementRisesByItsThresholdsAndPaysEachLevelOnce) {
    AchievementData feat;
    feat.id = 920900;
    feat.quest_conditions_type = QCT_USE_ITEM_BOX;
    feat.start_level = 1, feat.max_level = 3;
    feat.start_clear_count = 10, feat.jump_next_step_count = 2;
    feat.operator_type = EOPERATOR_TYPE::OT_MULTIPLY;
    feat.reward_item_id = {310001}, feat.reward_item_amount = {30};
    AchievementData level = feat;
    level.id++, level.quest_conditions_type = QCT_REACH_CHARACTER_LEVEL;
    // The goal starts at 10 and doubles with each step: 10, 20, 40. Step 0 needs nothing, and
    // steps past the third keep its goal of 40.
    for (auto [step, goal] : {std::pair{0, 0}, {1, 10}, {2, 20}, {3, 40}, {9, 40}})
        EXPECT_EQ(QuestManager::GetAchievementsMaxAccumulate(feat, step), goal) << step;

    tables.serializableAchievementData.datas = {feat, level};
    // Clearing the quest with this keyword is what opens the achievements. It waits for level 2,
    // which leaves time to report something before that.
    auto opens = quest(0, 1, 2, {QCT_GUIDE});
    opens.keyword = "Achievements";
    begin({opens});
    auto& boxes = *mine.GetUserDetailAchievementsData(feat.id);
    quests.report(QCT_USE_ITEM_BOX, 5);
    EXPECT_EQ(boxes.curAccumulateCount, 0) << "nobody knows of them yet";
    // The hero reaches level 25, past the goals of 10 and 20 but not 40, so the third step is the
    // open one even though achievements were still closed.
    raise(24);
    EXPECT_EQ(mine.GetUserDetailAchievementsData(level.id)->step, 3) << "levels are not forgotten";
    ASSERT_TRUE(quests.CheckClearedMainQuest("Achievements"));

    quests.report(QCT_USE_ITEM_BOX, 25);
    // Set to zero after the quest has paid its own reward. A count of 25 completes two steps, so
    // five claims bring 2 × 30 = 60.
    saved.m_UserGoodsData.Ruby = 0;
    for (int take = 0; take < 5; take++) quests.ReceiveAchievementRewardItem(feat);
    EXPECT_EQ(saved.m_UserGoodsData.Ruby, 60);
    // 25 + 100 = 125 passes 40 and moves the step to 4, one beyond the last. The second report is
    // then ignored, so the count stays at 125.
    quests.report(QCT_USE_ITEM_BOX, 100);
    quests.report(QCT_USE_ITEM_BOX, 100);
    EXPECT_EQ(boxes.step, 4);
    EXPECT_EQ(boxes.curAccumulateCount, 125) << "complete";
}

TEST_F(Quests, DailyQuestsResetAtLocalMidnight) {
    quests.SetUnlockDailyQuest();
    run(0.05f);
    const auto& rows = quests.GetDailyQuestDataList();
    ASSERT_EQ(rows[0].quest_conditions_type, QCT_LOGIN);
    EXPECT_EQ(quests.GetCurrentFocusDailyQuest(), &rows[0]);
    saved.m_UserGoodsData.Ruby = 0;
    // The second quest isn't done yet, so claiming it pays nothing; the 20 rubies come from the
    // login quest alone.
    quests.ReceiveDailyQuestRewardItem(rows[1]);
    EXPECT_EQ(quests.ReceiveDailyQuestRewardItem(rows[0]).size(), 1u);
    quests.ReceiveDailyQuestRewardItem(rows[0]);
    EXPECT_EQ(saved.m_UserGoodsData.Ruby, 20) << "only what is done, and once";
    EXPECT_EQ(quests.GetCurrentFocusDailyQuest(), &rows[1]);

    // The fraction is cut off, so 2.9 counts as 2.
    quests.report(QCT_STAGE_CLEAR, 2.9);
    EXPECT_EQ(mine.GetUserDetailDailyQuestData(rows[1].id)->curQuestCount, 2);
    const int64_t midnight = mine.dailyQuestResetTimeStamp;
    // One second past the stored reset time. The value is copied into the clock, since the reset
    // may change the field.
    wallClock = [=] { return midnight + 1; };
    run(1.1f);
    EXPECT_EQ(mine.GetUserDetailDailyQuestData(rows[1].id)->curQuestCount, 0);
    // The login quest is in focus again because its reward can be taken anew.
    EXPECT_EQ(quests.GetCurrentFocusDailyQuest(), &rows[0]);
}

TEST_F(Quests, TheDaysLastClaimHidesItsButton) {
    quests.SetUnlockDailyQuest();
    run(0.05f);
    // Marks every reward as taken except the one for logging in, which leaves a single claim.
    for (const DailyQuestData& row : quests.GetDailyQuestDataList())
        mine.GetUserDetailDailyQuestData(row.id)->bReceivedReward = row.quest_conditions_type != QCT_LOGIN;
    goTo("UIQuestPopup 1");
    auto* claim =
        findControl("UIQuestPopup", "DailyQuestPanel")->first<UIDailyQuestCard>()->node().find("Status/ReceiveButton");
    ASSERT_TRUE(claim->isVisible());
    claim->get<engine::Button>()->press();
    EXPECT_FALSE(claim->isShown());
}

TEST_F(Quests, TheTrackerShowsTheCurrentTaskAndItsShortcutWorks) {
    begin({quest(0, 3, 2, {QCT_MONSTER_KILL}, 5)});
    // Looks the text up anew at each call, so it reads what the tracker shows at that moment.
    auto count = [] {
        return findControl("MainUIManager", "UIQuestNoticeCard/Content/QuestInfo/Progress/Text")
            ->get<engine::Text>()
            ->text();
    };
    // Level 1 of 2 at first; after the level-up stage 1 of 3, and once the quest has begun 2 kills
    // of 5.
    EXPECT_EQ(count(), "1/2") << "the level comes before the stage";
    raise(1);
    EXPECT_EQ(count(), "1/3");
    saved.m_UserMapData.stage = 3;
    battle.fieldResumed();
    quests.report(QCT_MONSTER_KILL, 2);
    EXPECT_EQ(count(), "2/5");

    // The game type is set by hand: during a boss fight the tracker must not open the quests, and
    // on the road it must.
    game().m_GameType = EGAME_TYPE::GT_INGAME_BOSS;
    pressControl("MainUIManager", "UIQuestNoticeCard/Content");
    EXPECT_FALSE(game().UIManager()->find("UIQuestPopup")->isOpen());
    game().m_GameType = EGAME_TYPE::GT_INGAME;
    pressControl("MainUIManager", "UIQuestNoticeCard/Content");
    EXPECT_TRUE(game().UIManager()->find("UIQuestPopup")->isOpen());
}

TEST_F(Quests, TheTrackerCanBeSlidAway) {
    auto left = [] { return findControl("MainUIManager", "UIQuestNotice/Content/Cards")->screenRect().x; };
    const float before = left();
    ASSERT_TRUE(pressControl("MainUIManager", "UIQuestNotice/Content/HideButton"));
    // Half a second lets the slide finish in either direction.
    run(0.5f);
    EXPECT_GE(left(), 1920);
    ASSERT_TRUE(pressControl("MainUIManager", "UIQuestNotice/Content/ShowButton"));
    run(0.5f);
    EXPECT_NEAR(left(), before, 1);
}

TEST_F(Quests, EveryShortCutLeadsSomewhere) {
    const std::pair<const char*, size_t> counts[] = {
        {"Battle Start", 3}, {"fairy equipment", 4}, {"Demon King Cards and Alchemy", 4}, {"Arena", 2}, {"none", 2}};
    for (auto [keyword, count] : counts)
        EXPECT_EQ(quests.GetShortCutFuncList(quests.GetMainQuestData(keyword)).size(), count) << keyword;
    for (const MainQuestData& row : quests.GetMainQuestDataList())
        for (auto& go : quests.GetShortCutFuncList(&row)) {
            // Each shortcut starts from the bare road, so a window left by the one before can't
            // pass for an arrival.
            game().UIManager()->CloseAllPopup();
            goTo("road");
            go();
            // Arriving means that some window is open or that the game is in town.
            const bool arrived =
                !game().UIManager()->m_UICallBackFuncList.empty() || game().m_GameType == EGAME_TYPE::GT_TOWN;
            EXPECT_TRUE(arrived) << row.keyword;
        }
}

/*
 * Exercises the services beneath the game, from time stamps and callback queues to the pool,
 * slides, texts and figures. The state machine is tested bare, while the other tests boot a game
 * on local data. They move it with run(), which plays frames of a fixed step, so a result is
 * looked at after the frames that produce it. The wall clock is a separate function that tests
 * replace and the base fixture puts back.
 */
#include "core/callbacks.h"
#include "core/figures/outfit.h"
#include "core/figures/skeleton_controller.h"
#include "core/language_manager.h"
#include "core/object_pool_manager.h"
#include "core/resources_manager.h"
#include "core/screen_manager.h"
#include "core/state_machine.h"
#include "core/time_manager.h"
#include "core/ui_language_text.h"
#include "engine/scene/build.h"
#include "engine/scene/kinds.h"
#include "engine/widgets/text.h"
#include "running_game.h"

using namespace engine;

namespace {

struct MechanismsTest : RunningGame {
    MechanismsTest() { start(eUserDataType::eLocalData); }
};

// --- time stamps ---

TEST_F(MechanismsTest, DaysBeginAtThePlayersMidnight) {
    // POSIX zones give what must be added to local time to reach UTC, hence the minus for a zone
    // ahead of it.
    setTimeZone("UTC-9");  // nine hours ahead of UTC
    TimeManager& time = *game().TimeManager();
    constexpr int64_t day = 86400, sunday = 1767452400;  // 4 January 2026, 0:00 in Korea
    // One second before midnight, where a slip between today and tomorrow shows. In UTC it is
    // still Sunday, 14:59:59.
    wallClock = [] { return sunday + day - 1; };
    struct Case {
        const char* what;
        int64_t got, expected;
    };
    // A stamp counted in days starts at local midnight, one in smaller units at the present
    // second: half a minute after sunday + day - 1 is sunday + day + 29. Weekday 1 gives Monday
    // the 12th and not tomorrow, because the next week is meant.
    const Case cases[] = {
        {"tomorrow", time.GetTimeStampAddDays(1), sunday + day},
        {"today", time.GetTimeStampAddDays(0), sunday},
        {"Monday of next week, from Sunday", time.GetTimeStampNextDayOfWeek(1), sunday + 8 * day},
        {"no weekday is Sunday", time.GetTimeStampNextDayOfWeek(9), sunday + 7 * day},
        {"second of next month", time.GetTimeStampAddMonth(1), sunday + 29 * day},
        {"tomorrow at six", time.GetTimeStampAdd(1, 18, 0, 0), sunday + day + 18 * 3600},
        {"in half a minute", time.GetTimeStampAdd(0, 0, 0, 30), sunday + day + 29},
        {"in a minute and a half", time.GetTimeStampAddMin(1.5f), sunday + day + 89},
        {"ten minutes before", time.CalcuTimeStamp(1000, 0, 0, -10, 0), 400},
        {"passed", int64_t(time.GetRemainTimeToMinutes(sunday)), 0},
        {"weekdays are told in UTC", time.GetDayOfWeek(), 0},
    };
    for (const Case& c : cases) EXPECT_EQ(c.got, c.expected) << c.what;
    // 345 days after 4 January is 15 December, and 363 days after it is 2 January 2027, so the
    // month must carry into the year.
    wallClock = [] { return sunday + 345 * day; };  // 15 December
    EXPECT_EQ(time.GetTimeStampAddMonth(1), sunday + 363 * day) << "the second of January";
    // The fixture puts back the wall clock but not the zone.
    setTimeZone("UTC");
}

TEST_F(MechanismsTest, StampsFollowTheServersClockOnceItIsKnown) {
    TimeManager& time = *game().TimeManager();
    wallClock = [] { return 1000; };
    // The server says 5000 while the local clock says 1000, so 4000 is added from then on and 1007
    // becomes 5007.
    time.SetTimeStampSyncByServerDateTime(time.UnixTimestampToDateTime(5000));
    wallClock = [] { return 1007; };
    EXPECT_EQ(time.GetTimeStamp(), 5007);
}

// --- states ---

TEST(StateMachine, SetStateRestartsTheCurrentStateAndChangeStateDoesNot) {
    struct Logging : FSM<std::string> {
        Logging(std::string& log, char name) : log(log), name(name) {}
        void Begin() override { log += {'+', name}; }
        void Execute() override { log += name; }
        void Exit() override { log += {'-', name}; }
        std::string& log;
        char name;
    };
    std::string log;
    Logging a(log, 'a'), b(log, 'b');
    StateMachine<std::string> machine;
    machine.SetState(&a);
    machine.SetState(&a);
    EXPECT_EQ(machine.prevState, nullptr);
    machine.ChangeState(&a);
    machine.ChangeState(&b);
    EXPECT_EQ(machine.prevState, &a);
    machine.Execute();
    machine.Exit();
    machine.Execute();
    // Step by step: +a, then -a+a for the restart, nothing for changing to the same state, -a+b, b
    // for running and -b for leaving. The last Execute adds nothing, since no state is left to
    // run.
    EXPECT_EQ(log, "+a-a+a-a+bb-b");
}

// --- queues ---

TEST_F(MechanismsTest, DelayedCallbacksFollowGameTime) {
    auto& later = *CallbackManager::Instance();
    std::string done;
    later.AddCallback([&] { done += "b"; }, 1);
    // "A" is added while the queue is being worked through and has to wait for a later frame,
    // although its delay is 0.
    later.AddCallback([&] { done += "a", later.AddCallback([&] { done += "A"; }, 0); }, 0);
    frameTime().scale = 0;
    run(2);
    EXPECT_EQ(done, "");
    frameTime().scale = 1;
    run(0.01f);
    EXPECT_EQ(done, "a");
    run(0.9f);
    EXPECT_EQ(done, "aA");
    run(0.2f);
    EXPECT_EQ(done, "aAb");
}

TEST_F(MechanismsTest, QueuedActionsRunOnePerFrameAndContinueAfterAFailure) {
    auto& queue = *SequentialCallbackManager::Instance();
    std::string done;
    // "d" is queued from within an action and goes behind "b" and "c", which were waiting already.
    queue.AddFunc([&] { done += "a", queue.AddFunc([&] { done += "d"; }); });
    // The exception uses up this action's frame; it must neither end the game nor hold up "c".
    queue.AddFunc([&] { done += "b", throw std::runtime_error("no such file"); });
    queue.AddFunc([&] { done += "c"; });
    EXPECT_EQ(done, "");
    for (const char* expected : {"a", "ab", "abc", "abcd"}) {
        run(0.01f);
        EXPECT_EQ(done, expected);
    }
    run(0.01f);
    EXPECT_EQ(queue.Count(), 0);
}

TEST_F(MechanismsTest, BackgroundJobsRunInOrderAndReportInTheNextFrame) {
    auto& jobs = *AsyncCallbackManager::Instance();
    std::string worked, told;
    for (char c : {'a', 'b', 'c'}) jobs.AddAsyncCallback([&, c] { worked += c; }, [&, c] { told += c; });
    run(0.01f);
    EXPECT_EQ(worked, "abc");
    EXPECT_EQ(told, "abc");
}

// --- pool ---

struct Spark : PoolingObject {
    void Init() override { made++; }
    static inline int made = 0;
};
COMPONENT(Spark);

TEST_F(MechanismsTest, ThePoolHandsOutCopiesAndTakesEachBackOnce) {
    ObjectPoolManager& pool = *game().ObjectPoolManager();
    Document::fromText("spark", R"(<thing name="Spark"><Spark key="Spark"/></thing>)");
    Node& templates = *pool.node().find("Templates");
    pool.PoolingObjectPrefabList = {
        build(Markup(*Document::load("spark"), Document::load("spark")->root()), templates).get<PoolingObject>()};
    // Counting starts once the template is built: two sparks are made in advance, and the third
    // request makes one more.
    Spark::made = 0;
    pool.InitObjects(2);

    std::vector<Spark*> taken;
    for (int i = 0; i < 3; i++) taken.push_back(pool.GetObject<Spark>("Spark"));
    EXPECT_EQ(Spark::made, 3);
    EXPECT_TRUE(taken[0]->node().isVisible());
    EXPECT_EQ(taken[0]->node().parent(), &scenes().active());

    Ref<Spark> target = taken[0];
    taken[0]->Release();
    // The second Release must change nothing. If the spark lay in the pool twice, two later
    // callers would be given the same one.
    taken[0]->Release();
    EXPECT_FALSE(target) << "it is somebody else's now";
    EXPECT_EQ(pool.PoolingObjectsDic["Spark"].size(), 1u);
    EXPECT_EQ(pool.GetObject<Spark>("Spark"), taken[0]);
    // The old reference stays empty though the same object is in use again; otherwise a former
    // holder could act on the new owner's spark.
    EXPECT_FALSE(target);
    EXPECT_EQ(pool.GetObject<Spark>("nobody"), nullptr);
}

// --- slides ---

TEST_F(MechanismsTest, SlidesEndAtTheirGoalEvenWhenHidden) {
    Node& panel = scenes().kept().addChild("Panel");
    int ended = 0;
    ScreenManager& slides = *ScreenManager::Instance();
    // The callback starts a slide on the same panel, so a new slide is added while the finished
    // one is being dealt with.
    slides.DoAnchoredPos(&panel, {0, 0}, {100, 0}, 0.5f)->OnComplete([&] {
        ended++;
        slides.DoAnchoredPos(&panel, {100, 0}, {0, 0}, 0.5f);
    });
    run(0.25f);
    EXPECT_NEAR(panel.position().x, 50, 4);
    panel.hide();
    frameTime().scale = 0;
    run(1);
    EXPECT_EQ(ended, 0);
    frameTime().scale = 1;
    // 0.25 and 0.3 seconds make 0.55, just past the goal; the second with time stopped does not
    // count.
    run(0.3f);
    EXPECT_EQ(ended, 1);
    run(0.6f);
    EXPECT_EQ(panel.position(), Vec2());
    slides.DoAnchoredPos(&panel, {0, 0}, {100, 0}, 0.5f);
    // A destroyed panel must take its slide along, or a later frame would move a node that is
    // gone.
    panel.destroy();
    run(0.1f);
    EXPECT_TRUE(slides.m_RectCallbacks.empty());
}

// --- texts ---

TEST_F(MechanismsTest, TextsInThreeLanguages) {
    LanguageManager& texts = *game().LanguageManager();
    game().DataManager()->serializableLocalizeData.LocalizeListDatas.front().Datas = {
        {.key = "level", .text_kor = "{0}레벨", .text_eng = "Level {0} of {1}", .text_jpn = "レベル{0}"},
        {.key = "level", .text_kor = "x", .text_eng = "x", .text_jpn = "x"},
    };
    auto name = ELOCALIZE_TEXT_YPE::LTY_NAME;
    texts.ChangeLanguage(E_LANGUAGE_TYPE::E_English);
    // The arguments go in at one pass: the inserted "{1}" is plain text and is not filled again,
    // which would give "Level 9 of 9".
    EXPECT_EQ(texts.GetLocalizeText(name, "level", {"{1}", "9"}), "Level {1} of 9");
    EXPECT_EQ(texts.GetLocalizeText(name, "level", {"3"}), "Level 3 of {1}") << "what is not given stays";
    EXPECT_EQ(texts.GetLocalizeText(name, "level"), "Level {0} of {1}");
    EXPECT_EQ(texts.GetLocalizeText(name, "level", std::vector<std::string>(11)), "");
    EXPECT_EQ(texts.GetLocalizeText(ELOCALIZE_TEXT_YPE::LTY_EXPLAIN, "level"), "");
    auto& label = scenes().kept().addChild("Label").add<UILanguageText>();
    label.SetupText("level", {"3", "9"});
    run(0.1f);
    // The label was set up in English and is not touched again, so it must follow the change by
    // itself. The Korean text has no place for "9", which is dropped.
    texts.ChangeLanguage(E_LANGUAGE_TYPE::E_Korean);
    EXPECT_EQ(label.node().get<Text>()->text(), "3레벨");
    EXPECT_EQ(texts.GetLocalizeText(name, "level", {"3"}), "3레벨");
    texts.Init();
    EXPECT_EQ(texts.m_Language, E_LANGUAGE_TYPE::E_Korean) << "remembered";
}

TEST_F(MechanismsTest, EveryRatingAndFighterHasItsPictures) {
    const ResourcesManager& resources = *game().ResourcesManager();
    for (int i = 0; i <= int(ERATING_TYPE::RT_NONE); i++) {
        const auto rating = ERATING_TYPE(i);
        EXPECT_EQ(bool(resources.GetRatingTextSprite(rating)), rating != ERATING_TYPE::RT_NONE);
        EXPECT_TRUE(resources.GetItemCardBackFrameSprite(rating) && resources.GetItemCardRatingFrameSprite(rating));
    }
    game().DataManager()->LoadCharacterData();
    // The null in the set makes insert fail for a missing picture as well as for one that two
    // fighters share.
    std::set<const Sprite*> grounds{nullptr};
    for (int id : {heroId, 140000, 140001, 140002, 140003}) {
        const CharacterData* who = game().DataManager()->GetCharacterData(id);
        EXPECT_TRUE(grounds.insert(resources.GetSideSkillCutBGSprite(who)).second) << id;
        EXPECT_TRUE(resources.GetSideSkillCutCharacterSprite(who)) << id;
    }
    EXPECT_TRUE(resources.GetMaterial("lion/front"));
    EXPECT_FALSE(resources.GetMaterial("nowhere"));
}

// --- figures ---

TEST_F(MechanismsTest, ARunningLoopIsNotStartedOverUnlessSomethingElsePlayed) {
    auto& hero = scenes().kept().addChild("Hero").add<SkeletonAnimController>();
    hero.SetupSkeletonDataAsset("hero");
    int started = 0;
    hero.OnStart.add(&hero, [&](auto&) { started++; });
    hero.SetAnimation(0, "idle", true);
    hero.SetAnimation(0, "idle", true);
    hero.SetAnimation(0, "no such clip", true);
    EXPECT_EQ(started, 1);
    // Both tracks start, so the count goes from 1 to 3; the single idle makes it 4 and walk 5.
    hero.SetAnimationMix(0, "walk", 1, "hit", true);
    EXPECT_TRUE(hero.CheckAnimationInTrack(1, "hit"));
    hero.SetAnimation(0, "idle", true);
    EXPECT_FALSE(hero.CheckAnimationInTrack(1, "hit")) << "a single clip ends the mix";
    EXPECT_EQ(started, 4);
    hero.SetAnimation("walk", 0, true, 0);
    hero.SetAnimation("walk", 0, true, 0);
    EXPECT_EQ(started, 5);

    hero.SetAnimation(1, "hit", true);
    hero.StopCurAnimation();
    EXPECT_EQ(hero.figure().current(1)->name, "");
    EXPECT_EQ(hero.figure().current(0)->name, "walk") << "only the last one stops";
}

TEST_F(MechanismsTest, AScreenCharacterStartsOnlyTheTrackThatChanges) {
    std::vector<std::string> started;
    auto watch = [&](SkeletonController& figure) {
        figure.SetupSkeletonDataAsset("hero");
        figure.SetAnimationMix(0, "walk", 1, "hit", true);
        figure.OnStart.add(&figure, [&](auto& clip) { started.push_back(clip.name); });
    };
    using Clips = std::vector<std::string>;
    auto& plain = scenes().kept().addChild("Plain").add<SkeletonGraphicController>();
    watch(plain);
    plain.SetAnimationMix(0, "walk", 1, "idle", true);
    EXPECT_EQ(started, Clips{}) << "one of its loops runs";
    // Without a loop both tracks start again, even the one that already plays walk.
    plain.SetAnimationMix(0, "walk", 1, "idle", false);
    EXPECT_EQ(std::exchange(started, {}), (Clips{"walk", "idle"}));

    auto& character = scenes().kept().addChild("Character").add<UICharacterSpine>();
    watch(character);
    // This figure compares each track by itself and leaves the running walk alone.
    character.SetAnimationMix(0, "walk", 1, "idle", false);
    EXPECT_EQ(std::exchange(started, {}), Clips{"idle"});
    character.ChangeAnimation("walk", true, 0);
    character.ChangeAnimation("walk", true, 0);
    EXPECT_EQ(started, (Clips{"walk", "walk"}));
}

TEST_F(MechanismsTest, CostumesCoverEquipment) {
    Outfit hero;
    hero.wear(Outfit::Coat, "own coat");
    hero.wear(EEQUIP_ITEM_TYPE::ET_COAT, "mail");
    hero.wear(EEQUIP_ITEM_TYPE::ET_SHOES, "boots");
    hero.wear(EEQUIP_ITEM_TYPE::ET_BELT, "belt");
    hero.wear(ECOSTUME_ITEM_TYPE::CT_SHOES, "");
    hero.wear(ECOSTUME_ITEM_TYPE::CT_HAIR, "braid");
    // The mail takes the place of the own coat, the belt has no piece to show, and an empty
    // costume name leaves the boots uncovered.
    EXPECT_EQ(hero.pieces, (std::vector<std::string>{"", "mail", "", "", "boots", "braid", ""}));
}

}  // namespace

/*
 * Checks what the battle draws over the field: damage numbers, health bars, status icons, the
 * combo, banners, curtains, the result of a boss fight and skill flashes. The tests drive the
 * battle or the effect canvas, let some time pass and then look at the scenes. Many of these
 * objects are kept and hidden instead of removed, so the tests count the visible ones, and hiding
 * one stands for its end.
 */
#include "battle/battle_field.h"
#include "battle/hud/boss/ui_boss_result_popup.h"
#include "battle/hud/boss/ui_boss_waring_popup.h"
#include "battle/hud/in_game_effect_canvas.h"
#include "battle/hud/in_game_panel.h"
#include "battle/hud/in_game_ui_manager.h"
#include "battle/hud/places.h"
#include "battle/hud/pooled_effects.h"
#include "battle/hud/road/ui_in_game_monster_info.h"
#include "battle/hud/status/ui_status_effect.h"
#include "battle/hud/ui_combo.h"
#include "battle/hud/ui_hp_bar.h"
#include "battle/hud/ui_hp_bar_status_effect.h"
#include "battle/hud/ui_number_effect.h"
#include "core/language_manager.h"
#include "data/data_manager.h"
#include "engine/widgets/image.h"
#include "engine/widgets/text.h"
#include "ui/navigation.h"

using namespace engine;

struct Overlay : BattleField {
    template <class T> std::vector<T*> shown() {
        std::vector<T*> all;
        for (T* one : scenes().all<T>())
            if (one->node().isVisible()) all.push_back(one);
        return all;
    }
    UIBossResultPopup& result() { return *panel().m_UIBossResultPopup; }
    SubPopupPanel& panel() { return *game().SubPopupPanel(); }
};

TEST_F(Overlay, AHitShowsItsDamageNumber) {
    meet();
    run(3);  // earlier numbers are gone
    auto& canvas = *InGameEffectCanvas::Instance();
    struct Case {
        double amount;
        eDamageType type;
        E_LANGUAGE_TYPE language;
        const char* text;
    };
    using enum E_LANGUAGE_TYPE;
    // Korean and Japanese split at ten thousand, so 12345 reads as 1 and 2345. English counts in
    // thousands and shows 12.345 with two decimals.
    for (Case c : {Case{1234, eDamageType::ePhysics, E_Korean, "1234"},
                   {12345, eDamageType::eCritical, E_Korean, "1만 2345"},
                   {12345, eDamageType::ePhysics, E_Japanese, "1万 2345"},
                   {12345, eDamageType::ePhysics, E_English, "12.34 A"},
                   {0, eDamageType::eMiss, E_English, "MISS"}}) {
        game().LanguageManager()->m_Language = c.language;
        // Hides the number of the case before, so that exactly one is left to look at.
        for (auto* old : shown<UINumberEffect>()) old->node().hide();
        canvas.SetNumberEffect(c.amount, {}, c.type, hero);
        const auto numbers = shown<UINumberEffect>();
        ASSERT_EQ(numbers.size(), 1u);
        EXPECT_EQ(numbers[0]->node().find("Text")->get<Text>()->text(), c.text);
        EXPECT_EQ(numbers[0]->node().find("CriticalImage")->isShown(), c.type == eDamageType::eCritical);
    }
    // More than there are: the rest is not shown, and every one is free again afterwards.
    for (int i = 0; i < 200; i++) canvas.SetNumberEffect(i, {}, eDamageType::ePhysics, hero);
    EXPECT_GT(shown<UINumberEffect>().size(), 40u);
    // The battle stands still, yet the numbers must run out, so their time cannot depend on the
    // battle's scale. It also keeps new hits from adding numbers.
    battle.SetInGameScale(0);
    run(1.5f);
    EXPECT_EQ(shown<UINumberEffect>().size(), 0u);
}

TEST_F(Overlay, TheNumbersOfAVolleyStandAboveEachOther) {
    // Stops the fight, so that no real hit adds a fourth number.
    battle.SetInGameScale(0);
    // So high that all are held below the HUD, at the same height.
    for (int i = 0; i < 3; i++) InGameEffectCanvas::Instance()->SetNumberEffect(i, {0, 9}, eDamageType::ePhysics, hero);
    run(0.3f);
    const auto numbers = shown<UINumberEffect>();
    ASSERT_EQ(numbers.size(), 3u);
    for (size_t i = 1; i < numbers.size(); i++)
        EXPECT_GT(std::abs(numbers[i]->node().position().y - numbers[i - 1]->node().position().y), 50);
}

TEST_F(Overlay, ABarFollowsItsMonsterToTheEnd) {
    meet();
    Enemy& first = monster();
    // Enough health to survive the blow of 1 that brings up the bar.
    first.m_curHP = first.status.healthPoint = 1000;
    first.TakeDamage(1, eDamageType::eUtil, &hero);
    ASSERT_TRUE(until([&] { return shown<UIHPBar>().size() == 1; }));
    EXPECT_EQ(shown<UIHPBar>()[0]->unit(), &first);
    strikeDown(first);
    // One frame has to be enough for the bar to leave with its dead monster.
    run(steadyStep);
    EXPECT_TRUE(shown<UIHPBar>().empty());
}

TEST_F(Overlay, AMonsterWithoutABarCarriesItsOwnIcons) {
    const DataManager& data = *game().DataManager();
    ASSERT_TRUE(battle.MoveInGameBossBattle(
        {.type = EGAME_TYPE::GT_INGAME_DUNGEON, .row = data.GetTowerDungeonStageMapData(30)}));
    ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME_DUNGEON && hero.hasLiveTarget(); }));
    auto& canvas = *InGameEffectCanvas::Instance();
    const auto& rows = data.serializableStatusEffectData.datas;
    // The first effect is given twice: that makes three texts but two icons. The repeat does not
    // move its icon to the front, so the second effect stays the newest.
    for (size_t i : {0, 1, 0}) canvas.ShowStatusEffect(monster(), rows[i]);
    run(steadyStep);
    EXPECT_EQ(shown<UIStatusEffectText>().size(), 3u);
    EXPECT_TRUE(shown<UIHPBarStatusEffect>().empty()) << "the tower's bar stands for all of them";
    const auto icons = shown<UIStatusEffectIcon>();
    ASSERT_EQ(icons.size(), 2u) << "one icon for each kind";
    EXPECT_EQ(icons[0]->m_StatusEffectData, &rows[1]) << "the newest first";
    canvas.ReleaseStatusEffect(monster(), rows[1]);
    EXPECT_EQ(shown<UIStatusEffectIcon>().size(), 1u);

    strikeDown(monster());
    run(2);
    EXPECT_TRUE(shown<UIStatusEffect>().empty()) << "the panel is free again";
    EXPECT_TRUE(shown<UICombo>()[0]->node().find("Content")->isShown())
        << "only the road ends the combo with a monster";
}

TEST_F(Overlay, TheComboStandsAtTheMonstersHead) {
    meet();
    monster().m_curHP = monster().status.healthPoint = 1000;
    monster().TakeDamage(1, eDamageType::eUtil, &hero);
    // The combo is placed in the canvas's coordinates, so the head's place in the world is
    // converted before the two are compared.
    const Vec2 head =
        InGameEffectCanvas::Instance()->GetSpawnWorldPostionToViewPort(monster().hitPoint(Character::Head));
    EXPECT_LT((shown<UICombo>()[0]->node().position() - head).length(), 350) << "behind it, also for a broad one";
}

TEST_F(Overlay, EachOfAKingsBarsDiffersFromTheNext) {
    UIHPBar& bar = *InGameEffectCanvas::Instance()->GetUnActiveUIHPBar();
    // Looks the colour up at every call, because SetupHPBar changes it on the same bar.
    auto colour = [&](const char* gauge) { return bar.node().find(gauge)->get<Image>()->colour; };
    for (int step : {500, 11, 10, 1}) {
        bar.SetupHPBar(1, 2, step);
        EXPECT_NE(colour("CurHP"), colour("PrevHP")) << step;
    }
}

TEST_F(Overlay, TheStageBannerLeavesUnlessItStartsTheBossFight) {
    UIInGameMonsterInfo& banner =
        *game().InGameUIManager()->m_InGamePanel->get<InGamePanel>()->InGamePopup().m_UIInGameMonsterInfo;
    banner.ShowPopup_NewStage();
    // The plain banner must still stand at 2.5 s and be gone at 3.1 s.
    run(2.5f);
    EXPECT_TRUE(banner.node().isVisible());
    run(0.6f);
    EXPECT_FALSE(banner.node().isVisible());

    battle.EnemyManager->Release();  // no kill starts the fight first
    battle.SetActiveAutoBossChallange(true, true);
    battle.ForceCanBossChallange();
    banner.ShowPopup_NewStage();
    // With the boss within reach, the banner itself starts the fight, somewhere between 1.9 s and
    // 2.1 s.
    run(1.9f);
    EXPECT_FALSE(battle.isSwitching());
    run(0.2f);
    EXPECT_TRUE(battle.isSwitching());
}

TEST_F(Overlay, AnInterruptedWarningCurtainStillRunsItsCallbacks) {
    ASSERT_TRUE(battle.MoveInGameBossBattle({}));
    ASSERT_TRUE(until([&] { return !shown<UIBossWaringPopup>().empty(); }));
    // Cuts the curtain off before it has finished. The mode change hangs on its callbacks, so
    // without them the battle would be stuck between road and boss.
    shown<UIBossWaringPopup>()[0]->node().hide();
    // Two frames are far less than the curtain's usual course, so the change must come from the
    // interruption.
    run(steadyStep * 2);
    EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_INGAME_BOSS);
    EXPECT_TRUE(until([&] { return hero.hasLiveTarget(); }));
    strikeDown(monster());
    EXPECT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME; }));
}

TEST_F(Overlay, AVictoryPaysBeforeAnyTouchAndLeadsBackByItself) {
    enterBoss();
    // Copied before the strike. The result is compared as soon as it opens, with nothing pressed,
    // so the payment cannot hang on a button.
    const double gold = saved.m_UserGoodsData.Gold;
    const int points = saved.m_UserSkillData.playerSkillPoint;
    strikeDown(monster());
    ASSERT_TRUE(until([&] { return result().isOpen(); }));
    EXPECT_GT(saved.m_UserGoodsData.Gold, gold);
    EXPECT_GT(saved.m_UserSkillData.playerSkillPoint, points)
        << "the boss at the end of the road fell for the first time";
    EXPECT_EQ(result().node().find("InGameBossPanel/ClearPanel/BonusText")->get<Text>()->text(), "+3%");
    EXPECT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME; }));
    EXPECT_FALSE(result().isOpen());
}

TEST_F(Overlay, ABossCanBeFoughtAgainAndAgain) {
    saved.m_UserMapData.stage = 3;
    saved.m_UserMapData.maxStage = 5;
    // With this set, a win leaves the stage at 3, where it would otherwise move on to 4.
    game().m_bIsContinuousBossBattle = true;
    enterBoss();
    strikeDown(monster());
    ASSERT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME; }));
    EXPECT_EQ(saved.m_UserMapData.stage, 3);
    // One kill short of ten, so the next one must start the boss fight again without a press.
    saved.m_UserMapData.stagePrograss = 9;
    meet();
    strikeDown(monster());
    EXPECT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS; })) << "without a touch";
}

TEST_F(Overlay, GivingUpReturnsToTheRoadWithoutAResult) {
    enterBoss();
    popups().askToLeaveBoss();
    // Leaving takes a confirmation; the return to the road starts from this button.
    ASSERT_TRUE(pressControl("UINoticePopup", "ConfirmButton"));
    EXPECT_TRUE(until([&] { return game().m_GameType == EGAME_TYPE::GT_INGAME; }));
    EXPECT_FALSE(result().isOpen());
    EXPECT_FALSE(hero.isDead());
    meet();
}

TEST_F(BattleField, AFlashLastsFourTimesItsClipOnItsOwnersClock) {
    const float clip = engine::FigureAsset::find("skill-flash")->clip("skill01")->length;
    hero.SetupTimeScale(2);
    // Without an owner the flash takes four clip lengths of plain time. With the hero it is
    // divided by her actual time scale, so at 2 it would last two lengths.
    for (auto [owner, lengths] : {std::pair<Character*, float>{nullptr, 4}, {&hero, 4 / hero.GetTimeScale()}}) {
        int ended = 0;
        PoolingObject_SpecialAttack::ShowEffect(owner, {})->OnEndAnimation = [&] { ended++; };
        // Stops 0.05 s before the end and then goes 0.05 s past it, so the flash may be neither
        // early nor late and must report its end once.
        run(clip * lengths - 0.05f);
        EXPECT_EQ(ended, 0);
        run(0.1f);
        EXPECT_EQ(ended, 1);
    }
}

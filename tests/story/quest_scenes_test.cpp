/*
 * Plays the scenes of the main quests on the battle field and checks what they leave behind. The
 * fixture prepares a save in which fights end quickly, begin() brings it to a quest, and play()
 * taps whatever control the bot's reflexes allow until a condition holds or the scene ends. Some
 * tests run scenes through, others break in with a death, a restart, a skip or a change of place.
 * They then compare the quest's state, the items, the music and the party, where guests must not
 * stay.
 */
#include "battle/battle_field.h"
#include "battle/hud/flying_box/flying_box.h"
#include "battle/units/in_game_object_manager.h"
#include "battle/units/party.h"
#include "battle/units/party_manager.h"
#include "bot/finger.h"
#include "bot/rules.h"
#include "core/sound_manager.h"
#include "engine/base/log.h"
#include "engine/widgets/button.h"
#include "items/authority_slot.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "story/flashback/reminisce_manager.h"
#include "story/flashback/ui_reminisce_popup.h"
#include "story/production/ui_main_quest_production_popup.h"
#include "story/ui_narration_popup.h"
#include "ui/navigation.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"
#include "ui/widgets/ui_caption_text_ctrl.h"

using namespace engine;

namespace {

// A guest in earlier quests, who gets a debut as companion in "fourth party".
constexpr int summoner = firstCompanionId + 3;

/// A strong heroine without possessions, and a player who touches only what a scene offers.
struct Story : BattleField {
    QuestManager& quests = *game().QuestManager();
    UIMainQuestProductionPopup& scene = *scenes().all<UIMainQuestProductionPopup>().front();
    // The controls are looked up once for the whole test; one that is gone tests as false and is
    // passed over.
    std::vector<std::pair<const bot::Reflex*, Part<Node>>> offers;
    bot::Finger finger;

    Story() {
        for (auto& [name, reflex] : bot::reflexes())
            offers.emplace_back(reflex, findControl(reflex->screen, reflex->control));
        saved.m_UserPartyData.partyList.clear();
        saved.m_UserQuestData.userDetailMainQuestDatas.clear();
        // High enough to win quickly, together with the damage below. Tests that need to lose put
        // a tiny damage under the same name.
        saved.m_UserCharacterData.level = 400;
        saved.m_UserInfoData.level = 1;
        saved.m_UserGoodsData.Gold = 1e60;
        hero.put("test", {{ESTATUS_TYPE::ST_DAMAGE, 0, 1e20}});
        // What was logged while the scene was being set up is not the test's concern.
        forgetComplaints();
    }

    /// As after a start of the game, with all earlier quests cleared.
    void begin(const std::string& keyword, int stagesAhead = 0) {
        // The listeners go first, so that closing the panel does not run what an earlier quest had
        // attached to it.
        MainQuestResultPanel::one().OnClosePanel.clear();
        MainQuestResultPanel::one().ClosePanel();
        const MainQuestData& quest = *quests.GetMainQuestData(keyword);
        // Only earlier quests are marked as cleared; the save's record of this one is left alone,
        // so a scene can be started repeatedly.
        for (const MainQuestData& earlier : quests.GetMainQuestDataList())
            if (earlier.index < quest.index) saved.m_UserQuestData.ClearMainQuest(earlier.id);
        // With -1 the hero stands one stage short of the quest, which then does not begin yet.
        saved.m_UserMapData.stage = saved.m_UserMapData.maxStage = quest.target_stage + stagesAhead;
        // The party stands before the quests are set up, since that can start the scene at once.
        battle.PartyManager->Setup();
        quests.InGameSetup();
    }

    /// Until it is so, or until the scene is over; false when neither happens.
    bool play(const std::function<bool()>& so = [] { return false; }) {
        for (float t = 0; t < 180 && scene.isPlaying() && !so(); t += 0.2f) {
            // At most one tap in a step: the first offer that is visible, whose condition holds if
            // it has one, and whose tap lands. Then the game gets 0.2 seconds to react.
            for (auto& [reflex, control] : offers)
                if (control && control->isVisible() && (!reflex->when || reflex->when()) && finger.tap(control)) break;
            run(0.2f);
        }
        return !scene.isPlaying() || so();
    }

    // The scene shows this button while the player has to fight, so the tests take it as the sign
    // of a fight.
    static bool isFighting() { return findControl("UIMainQuestProductionPopup", "TouchButton")->isVisible(); }
    static bool inFlashback() { return scenes().isLoaded("ReminisceScene"); }
    // The top of the stack, which must not be empty.
    static const std::string& music() { return game().SoundManager()->m_BGMSoundClipNameStackList.back(); }
    // Counts entries and not amounts, so a gift handed over twice shows up as 2.
    static int owned(int item) {
        return int(std::ranges::count(game().ItemManager()->GetUserDetailItemInInventory(EITEM_TYPE::IT_EQUIPMENT),
                                      item, &UserDetailItemData::id));
    }
    bool wears(int item) {
        const UserDetailItemData* mine = game().ItemManager()->GetUserDetailItemData(item);
        return mine && game().ItemManager()->GetUserDetailItemEquippedItem(*mine);
    }
};

/// Where each quest begins, and with which sword.
struct Start {
    const char* place;
    EBATTLE_STYLE_TYPE style;
};
struct WholeStory : Story, testing::WithParamInterface<Start> {};
INSTANTIATE_TEST_SUITE_P(, WholeStory,
                         testing::Values(Start{"road", EBATTLE_STYLE_TYPE::BST_ONE_HANDED_SWORD},
                                         Start{"town", EBATTLE_STYLE_TYPE::BST_DOUBLE_HANDED_SWORD}),
                         [](auto& start) { return start.param.place; });

// An arrow without its control and a clip that a figure lacks are complained of.
TEST_P(WholeStory, EverySceneCanBePlayedToItsEnd) {
    saved.m_UserCharacterData.battleStyleType = GetParam().style;
    // The shield of "adventurer rating" is expected only with the one-handed sword.
    const bool hasShield = GetParam().style == EBATTLE_STYLE_TYPE::BST_ONE_HANDED_SWORD;
    const std::map<std::string, int> putsOn = {
        {"Battle Start", 202000}, {"adventurer rating", 204000}, {"fairy equipment", 210000}, {"third party", 300007}};
    const Button& bag = findControl("MainUIManager", "InventoryButton")->need<Button>();
    const Node& arrow = *findControl("UIMainQuestProductionPopup", "StepButton/Arrow/Mark");
    const auto captions = scenes().all<UICaptionTextCtrl>();
    for (const MainQuestData& quest : quests.GetMainQuestDataList()) {
        SCOPED_TRACE(quest.keyword);
        // The town can be a starting place only once its discovery is cleared; until then both
        // variants begin on the road.
        goTo(quests.CheckClearedMainQuest("discovery of town") ? GetParam().place : "road");
        begin(quest.keyword);
        ASSERT_TRUE(scene.isPlaying());
        std::set<std::string> shown;
        // The condition returns false each time, so the scene runs to its end and the checks
        // inside are made at every step.
        ASSERT_TRUE(play([&] {
            // A flashback is a scene of its own with its own captions, so the list gathered at the
            // start does not cover it.
            for (auto* caption : inFlashback() ? scenes().all<UICaptionTextCtrl>() : captions)
                if (caption->node().isVisible()) shown.insert(caption->node().get<Text>()->text());
            EXPECT_FALSE(scene.isPlaying() && quests.CheckClearedMainQuest(quest.id)) << "cleared before its end";
            // Asks what a touch on the bag button would hit; during a scene something else has to
            // lie above it.
            EXPECT_FALSE(scene.isPlaying() && touchableAt(bag.node().screenRect().center()) == &bag)
                << "the menu can be touched";
            EXPECT_TRUE(!arrow.isVisible() || scene.node().screenRect().contains(arrow.screenRect().center()))
                << "the arrow is off the screen";
            return false;
        }));
        // An underscore or a brace points to a raw key such as plea_01 or to a placeholder that
        // was not filled in.
        for (const std::string& text : shown) EXPECT_EQ(text.find_first_of("_{"), text.npos) << text;
        // A quest that ends with a guide task is finished by the scene itself. Others may still
        // have a task open, so nothing is asked of them here.
        if (quest.quest_conditions_type_tasks.back() == EQUEST_CONDITIONS_TYPE::QCT_GUIDE) {
            EXPECT_TRUE(quests.CheckClearedMainQuest(quest.id));
        }
        if (putsOn.contains(quest.keyword) && (hasShield || quest.keyword != "adventurer rating")) {
            EXPECT_TRUE(wears(putsOn.at(quest.keyword)));
        }
        EXPECT_EQ(complaints(), std::vector<std::string>());
        // A scene halts the battle's time and plays its own music; both must be undone when it
        // ends.
        EXPECT_GT(battleTime().scale, 0);
        EXPECT_NE(music(), "QOV_BGM_Quest");
        // Cleared after each quest, so that a complaint is blamed on the quest that caused it.
        forgetComplaints();
    }
    EXPECT_EQ(saved.m_UserInfoData.level, 2);
    EXPECT_TRUE(AuthoritySlot::ofCurrentStyle(0).card());
}

TEST_F(Story, AFightLeavesTheTownThatWasEnteredAsTheSceneBegan) {
    begin("fairy transcendence");
    // The quest has already begun when the town is entered, so the fight itself has to lead back
    // to the road.
    goTo("town");
    ASSERT_TRUE(play(isFighting));
    EXPECT_EQ(game().m_GameType, EGAME_TYPE::GT_INGAME);
}

TEST_F(Story, TheBattleAndTheMenuWaitUntilTheSceneIsOver) {
    begin("Battle Start");
    const int kills = battle.kills;
    for (int second = 0; second < 10; second++) {
        // The tap has to miss for ten seconds, while the kill count shows that the battle stands
        // still as well.
        EXPECT_FALSE(finger.tap(findControl("MainUIManager", "InventoryButton"))) << second;
        run(1);
    }
    EXPECT_EQ(battle.kills, kills);
    battle.SetInGameScale(1);  // as at the end of a skill's cut-in
    run(0.1f);
    // Someone else set the time going again; the scene has to halt it within a tenth of a second.
    EXPECT_EQ(battleTime().scale, 0);
    ASSERT_TRUE(play());
    // The scene gives one level on top of the fixture's 400.
    EXPECT_EQ(saved.m_UserCharacterData.level, 401);
}

TEST_F(Story, ASceneWaitsUntilTheNewChaptersMapHasClosed) {
    begin("Adventurer's Advancement", -1);
    // Clearing the stage before the quest's and moving on brings the hero to its stage, where the
    // new chapter's map opens first.
    battle.ClearStage();
    saved.m_UserMapData.bIsNewChapter = true;
    battle.MoveInGame();
    run(3);
    EXPECT_TRUE(findControl("UIGameMapPopup", "")->isVisible());
    EXPECT_FALSE(scene.isPlaying());
    EXPECT_TRUE(until([&] { return scene.isPlaying(); }));
}

TEST_F(Story, NoBoxFliesDuringAScene) {
    FlyingBox& box = FlyingBox::one();
    // Shorter than the three seconds run below, so the box comes due while the scene is playing.
    // It must be set before the box is started.
    game().DataManager()->serializableFlyItemBoxRewardData.referencedatas.front().running_time_sec = 2;
    box.StartFlyItemBox();
    begin("Adventurer's Advancement");
    run(3);
    EXPECT_FALSE(box.isFlying());
    ASSERT_TRUE(play());
    EXPECT_TRUE(until([&] { return box.isFlying(); }));
}

TEST_F(Story, ASceneThatStartsOverGivesItsGiftOnce) {
    for (int start = 0; start < 2; start++) {
        begin("Battle Start");
        // From the second start on the sword is worn from the beginning, so the task step is asked
        // for too.
        ASSERT_TRUE(play([&] { return wears(202000) && quests.CurrentMainQuestTaskStep() == 1; }));
        run(1);
        ASSERT_TRUE(scene.isPlaying());
        // Breaks the scene off after the gift but before its end; the third start plays it
        // through.
        quests.FailedMainQuest();
    }
    begin("Battle Start");
    ASSERT_TRUE(play());
    EXPECT_EQ(owned(202000), 1);
}

TEST_F(Story, ALostBossEndsTheSceneAndSendsTheGuestHome) {
    hero.put("test", {{ESTATUS_TYPE::ST_DAMAGE, 0, 1e-30}});
    begin("first contact");
    ASSERT_TRUE(play(isFighting));
    // The guest joins only with the scene, so its damage can be lowered no earlier than this.
    battle.PartyManager->GetParty(summoner)->put("test", {{ESTATUS_TYPE::ST_DAMAGE, 0, 1e-30}});
    run(20);
    ASSERT_TRUE(isFighting()) << "the boss has no time limit";
    EXPECT_FALSE(findControl("InGameBossPopup", "ChallengeTime")->isVisible());
    // The guest fights in the field but must not be written to the player's saved party.
    EXPECT_FALSE(saved.m_UserPartyData.GetUserDetailPartyData(summoner));
    hero.ChangeState(eState::Die);
    ASSERT_TRUE(play());
    EXPECT_FALSE(quests.CheckClearedMainQuest("first contact"));
    // Failed means neither cleared nor under way, and the guest has left the field too.
    EXPECT_FALSE(quests.IngMainQuest());
    EXPECT_FALSE(battle.PartyManager->GetParty(summoner));

    saved.m_UserMapData.ChangeStage(2);
    battle.fieldResumed();
    EXPECT_TRUE(scene.isPlaying()) << "back on its stage it begins anew";
}

TEST_F(Story, ANewCompanionFellsAMonsterAloneWithASpecialAttack) {
    const std::pair<const char*, int> debuts[] = {
        {"first party", firstCompanionId}, {"second party", firstCompanionId + 1}, {"fourth party", summoner}};
    int star = 0;
    std::set<int> strikers;
    battle.specialAttack.add(&battle, [&](Party& who, const std::string&) { star = who.ID; });
    battle.struck.add(&battle, [&](Character& whom, const Blow&, Character& by) {
        // Only blows against enemies during the scene count, so the fighting after it does not add
        // names.
        if (scene.isPlaying() && dynamic_cast<Enemy*>(&whom)) strikers.insert(by.ID);
    });
    for (auto [keyword, companion] : debuts) {
        strikers.clear();
        begin(keyword);
        const int kills = battle.kills;
        ASSERT_TRUE(play());
        EXPECT_EQ(star, companion) << keyword;
        // Equal sets mean that nobody else struck a blow, the heroine included.
        EXPECT_EQ(strikers, std::set{companion}) << keyword;
        EXPECT_EQ(battle.kills, kills + 1) << keyword;
        // Her attacks are held back for the debut and must be free again afterwards.
        EXPECT_FALSE(hero.m_bBlockNormalAttack);
    }
    // The handlers refer to variables of this test, so they must be gone before it returns.
    battle.specialAttack.remove(&battle);
    battle.struck.remove(&battle);
}

TEST_F(Story, ADefeatInTheFightForAStoneFailsTheQuest) {
    hero.put("test", {{ESTATUS_TYPE::ST_DAMAGE, 0, 1e-30}});
    begin("Character Transcendence");
    ASSERT_TRUE(play(isFighting));
    hero.ChangeState(eState::Die);
    ASSERT_TRUE(play());
    EXPECT_FALSE(quests.CheckClearedMainQuest("Character Transcendence"));
    EXPECT_FALSE(quests.IngMainQuest());
    // The scene's end has to bring her back to life, or the battle could not go on.
    EXPECT_FALSE(hero.isDead());
}

TEST_F(Story, TutorialsTakeNothingFromAPlayerWhoIsAhead) {
    ItemManager& items = *game().ItemManager();
    constexpr int betterShield = 204005;
    items.AddItem(items.GetItemData(betterShield), 1);
    saved.m_UserInfoData.level = 9;
    items.EquipItem(*items.GetUserDetailItemData(betterShield));
    // In the whole story the first of these puts on the plain shield 204000 and the player ends at
    // level 2. Here the better shield and level 9 have to stay.
    for (const char* keyword : {"adventurer rating", "Adventurer's Advancement"}) {
        begin(keyword);
        ASSERT_TRUE(play());
        EXPECT_TRUE(quests.CheckClearedMainQuest(keyword));
        EXPECT_TRUE(wears(betterShield)) << keyword;
    }
    EXPECT_EQ(saved.m_UserInfoData.level, 9);
    EXPECT_EQ(complaints(), std::vector<std::string>());
}

TEST_F(Story, ThreeStartsOfAutomataPayItsRubiesOnceAndKeepNoGuest) {
    saved.m_UserGoodsData.Ruby = 0;
    for (int start = 0; start < 3; start++) {
        begin("Automata");
        // Leaves the scene at the buff store without finishing it, so the next start begins the
        // quest anew.
        ASSERT_TRUE(play([] { return findControl("UIBuffStorePopup", "")->isVisible(); }));
        for (int touch = 0; touch < 12; touch++) {  // past the gift, but no arrow is followed
            pressControl("UINarrationPopup", "TouchPanel");
            run(0.2f);
            // Touches at least four times, even if the rubies are there at once. In later starts
            // they are there from before, and the extra touches give a second payment the chance
            // to show.
            if (saved.m_UserGoodsData.Ruby > 0 && touch > 2) break;
        }
        EXPECT_EQ(saved.m_UserGoodsData.Ruby, 300) << start;
        EXPECT_FALSE(saved.m_UserPartyData.GetUserDetailPartyData(summoner));
    }
}

TEST_F(Story, SkippingAFlashbackLeadsBackToTheRoadOnce) {
    begin("sweet queen");
    // The opening's music tells that the flashback is running.
    ASSERT_TRUE(play([] { return music() == "QOV_BGM_Opening"; }));
    // Opens a line first, so that the skip has to clear away a narration as well.
    game().ReminisceManager()->m_UIReminiscePopup->ShowNarrationPopup({&cast::fairy, "plea_01"});
    run(0.2f);
    const Node* skip = game().ReminisceManager()->node().find("Canvas/UIReminiscePopup/SkipButton");
    for (int touch = 0; touch < 2; touch++) {
        // The first touch must land. The second may miss, but if it lands it must not lead back
        // twice.
        EXPECT_TRUE(finger.tap(skip) || touch > 0);
        run(0.3f);
    }
    run(4);
    EXPECT_FALSE(inFlashback());
    // A line left in this list would mean that its popup still counts as open.
    for (auto& open : game().UIManager()->m_UICallBackFuncList) EXPECT_NE(open.Name, "UINarrationPopup");
    EXPECT_TRUE(quests.CheckClearedMainQuest("sweet queen"));
    EXPECT_EQ(music(), "QOV_BGM_Battle_03");
    // Exactly one monster: a field that was set up twice would hold more.
    EXPECT_EQ(battle.EnemyManager->live().size(), 1);
    EXPECT_TRUE(until([&, before = battle.kills] { return battle.kills > before; }));
}

TEST_F(Story, AFlashbacksFadeReportsAfterItsHoldAndANewOneStartsFromClear) {
    begin("sweet queen");
    ASSERT_TRUE(play([] { return music() == "QOV_BGM_Opening"; }));
    UIReminiscePopup& screen = *game().ReminisceManager()->m_UIReminiscePopup;
    std::string calls;
    // Broken off after 1.2 seconds by the next fade. Neither of its callbacks may report, then or
    // later, so "old " must not appear below.
    screen.FadeInOut({}, 0, [&] { calls += "old "; }, [&] { calls += "old "; });
    run(1.2f);
    screen.FadeInOut({}, 0.5f, [&] { calls += "covered "; }, [&] { calls += "done"; });
    // The picture left half dark by the first fade has to be hidden at once.
    EXPECT_FALSE(screen.node().find("FadeInOutImage")->isShown());
    run(2.1f);
    // After 2.1 seconds the covered state and its hold of half a second are over, but the fade
    // back is not. It reports within the next 1.5.
    EXPECT_EQ(calls, "covered ");
    run(1.5f);
    EXPECT_EQ(calls, "covered done");
}

TEST_F(Story, ANarratorsLineClosesByItselfAndTheCentreIsClearedForTheNext) {
    UINarrationPopup& narration = *game().SubPopupPanel()->m_UINarrationPopup;
    const Node& centre = *narration.node().find("Contents/SpinePanel/Center");
    narration.ShowPopup("plea_01");
    narration.ShowSpineCenterPostion(cast::fairy.illustration, true);
    EXPECT_TRUE(centre.isVisible());
    // The first line is still open. The next takes its place, without the figure shown in the
    // centre for the one before.
    narration.ShowPopup("plea_02");
    EXPECT_TRUE(narration.isOpen());
    EXPECT_FALSE(centre.isVisible());
    // Nothing is touched, so the line has to close by its own time.
    run(5);
    EXPECT_FALSE(narration.isOpen());
}

}  // namespace

TEST_F(Story, TheObjectThatAQuestNamesLiesAtTheBoss) {
    begin("first boss kill");
    // Waits for a live target in the boss fight, because the boss's position is read below.
    ASSERT_TRUE(play([&] { return hero.hasLiveTarget() && game().m_GameType == EGAME_TYPE::GT_INGAME_BOSS; }));
    const auto& objects = battle.InGameObjectManager->m_InGameObjects;
    ASSERT_EQ(objects.size(), 1u);
    // The object belongs half the boss's width to the right of its position, so that it lies at
    // the boss's side and not beneath it.
    EXPECT_NEAR(objects[0]->node().worldPosition().x, monster().node().worldPosition().x + monster().GetWidth() / 2,
                0.5f);
}

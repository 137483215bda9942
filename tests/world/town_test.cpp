/*
 * Checks the town street as a player meets it: houses that open or stay locked, the opening pan,
 * walking characters, and the HUD in and out of a fight. The fixture takes back the finished
 * quests and one companion before it enters the town, so that the street is built from the changed
 * save. Houses are touched by screen position, which lets a lock lying over a house take the
 * touch.
 */
#include "battle/battle_field.h"
#include "data/data_manager.h"
#include "engine/widgets/scroll.h"
#include "quests/quest_manager.h"
#include "ui/navigation.h"
#include "world/town/town_map_ctrl.h"
#include "world/town/ui_buliding_card.h"
#include "world/town/ui_town_character.h"
#include "world/town_manager.h"

using engine::Node;

struct Town : BattleField {
    TownManager& town = *game().TownManager();
    TownMapCtrl& street = *town.TownMapCtrl();
    engine::Scroll& scroll = *street.node().get<engine::Scroll>();

    Town() {
        // The developers' game has every quest done and every companion.
        saved.m_UserQuestData.userDetailMainQuestDatas.clear();
        saved.m_UserPartyData.partyList.removeIf([](auto& member) { return member.id == firstCompanionId + 3; });
        goTo("town");
    }
    /// As a finger would: whatever lies on top takes the touch.
    void touch(const Node& node) {
        auto* button = dynamic_cast<engine::Button*>(engine::touchableAt(node.screenRect().center()));
        // The cast gives null when nothing lies there and also when it is no button. The failed
        // check leaves this helper, not the whole test.
        ASSERT_TRUE(button);
        button->press();
    }
    std::string topPopup() {
        const auto& open = game().UIManager()->m_UICallBackFuncList;
        // The last entry is the popup opened latest; an empty name means that none is open.
        return open.empty() ? "" : open.back().Name;
    }
};

TEST_F(Town, ALockedHouseNamesTheQuestThatUnlocksIt) {
    QuestManager& quests = *game().QuestManager();
    const MainQuestData& quest = *quests.GetMainQuestData("visit to the blacksmith");
    ASSERT_FALSE(quests.CheckClearedMainQuest(quest.id));
    Node& forge = street.GetBulidingCard("UIBlacksmithPopup")->node();
    touch(forge);
    EXPECT_EQ(topPopup(), "UIInfoPopup");
    // The notice has to go first, or it could take the next touch in place of the house.
    game().UIManager()->CloseAllPopup();

    // The same house must open right after the quest, without entering the town again.
    quests.OnClearMainQuest(quest);
    touch(forge);
    EXPECT_EQ(topPopup(), "UIBlacksmithPopup");
}

TEST_F(Town, TheArenaStaysUnderConstruction) {
    // The arena's card is registered under the literal name "null". Clearing its quest must
    // neither lift the lock nor open a popup.
    Node& arena = street.GetBulidingCard("null")->node();
    game().QuestManager()->OnClearMainQuest(*game().QuestManager()->GetMainQuestData("Arena"));
    touch(arena);
    EXPECT_TRUE(arena.find("LockPanel")->isVisible());
    EXPECT_EQ(topPopup(), "");
    EXPECT_FALSE(street.GetBulidingCard("UINoSuchPopup"));
}

TEST_F(Town, TheIntroPansAlongTheStreetOnce) {
    int ended = 0;
    street.OnComplateMoveContent = [&] { ended++; };
    town.FirstOpenTown();
    // The street is already at its far end before a frame has run. Dragging stays off until the
    // pan has come back to 0, and the callback must come once.
    EXPECT_GT(scroll.offset().x, 4000);
    EXPECT_FALSE(scroll.usable);
    run(2.6f);
    EXPECT_NEAR(scroll.offset().x, 0, 0.1);
    EXPECT_TRUE(scroll.usable);
    EXPECT_EQ(ended, 1);
}

TEST_F(Town, CharactersWalkAndSpeakWhenTouched) {
    Node& heroine = *findControl("TownManager", "UITownCharacter_Main");
    EXPECT_FALSE(findControl("TownManager", "UITownCharacter_Summoner")->isShown()) << "she has not joined";
    heroine.get<UITownCharacter>()->OnClickTownCharacter();
    EXPECT_TRUE(heroine.find("UISpeechbubble")->isVisible());
    const engine::Vec2 start = heroine.position();
    run(2.1f);
    EXPECT_FALSE(heroine.find("UISpeechbubble")->isVisible());
    // The walk may go either way, so the distance counts without its sign; the height must not
    // change.
    EXPECT_TRUE(until([&] { return std::abs(heroine.position().x - start.x) > 20; }));
    EXPECT_EQ(heroine.position().y, start.y);
}

TEST_F(Town, AFightLeavesTheTown) {
    EXPECT_FALSE(findControl("InGameUIManager", "InGamePanel")->isShown());
    enterBoss();
    EXPECT_FALSE(street.node().isVisible());
    EXPECT_TRUE(findControl("InGameUIManager", "InGamePanel")->isShown());
}

TEST_F(Town, TheHudIsOpenForQuestsThatTheDevelopersGameSkipped) {
    // The fixture emptied the list of main quests, yet the town button must carry no lock.
    EXPECT_FALSE(findControl("MainUIManager", "TownButton/LockPanel")->isShown());
}

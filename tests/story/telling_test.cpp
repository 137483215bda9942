/*
 * Drives the narration popup and the skill cut popup inside a running battle and checks them by
 * what their nodes show. The fixture presses the popup's own TouchPanel, so a test goes the way a
 * player's touch goes. Callbacks add to local counters, which tell whether a line led on once,
 * twice or not at all. Between the steps run lets game time pass, since lines and cuts unfold over
 * time.
 */
#include "battle/battle_field.h"
#include "core/texts.h"
#include "story/skill_cut/ui_skill_cut_popup.h"
#include "story/ui_narration_popup.h"

using namespace engine;

namespace {

struct Telling : BattleField {
    UINarrationPopup& story = *panel().m_UINarrationPopup;

    static SubPopupPanel& panel() { return *game().SubPopupPanel(); }
    void touch() { story.node().find("TouchPanel")->get<Button>()->press(); }
    Text& words() { return *story.node().find("Contents/UINarrationPanel/TextPanel/CaptionText")->get<Text>(); }
};

TEST_F(Telling, TheFirstTouchCompletesTheLineAndTheNextAdvances) {
    int read = 0;
    story.ShowPopup({&cast::fairy, "One, {0}, three"}, [&] { read++; }, {"two"});
    run(0.2f);
    EXPECT_EQ(words().text(), "One, two, three");
    // After 0.2 seconds fewer than 8 of the 15 letters may be out, although text() already holds
    // the whole line with {0} filled in. Once the line is complete, letters is -1.
    EXPECT_LT(words().letters, 8);
    touch();
    EXPECT_EQ(words().letters, -1);
    EXPECT_EQ(read, 0);
    const Node& guest = *story.node().find("Contents/SpinePanel/Right");
    EXPECT_TRUE(guest.isVisible());
    // This replaces a line whose callback has not run yet. Adding 10 instead of 1 keeps the two
    // apart: 11 would mean that the old callback ran too, 20 that the new one ran twice.
    story.ShowPopup({&cast::heroine, "Again"}, [&] { read += 10; });
    EXPECT_FALSE(guest.isVisible()) << "only who speaks is shown";
    run(1);
    touch();
    touch();
    EXPECT_EQ(read, 10) << "the line that was replaced leads nowhere, and the new one once";

    story.ShowPopup({&cast::narrator, "Which way?"});
    run(1);
    story.UseSelectPanel({{"left", [&] { read = 1; }}, {"right", [&] { read = 2; }}});
    touch();
    EXPECT_TRUE(story.isOpen()) << "an answer is awaited";
    // Children follow the order of the answers, so index 1 is "right" and read becomes 2.
    story.node().find("Contents/SelectPanel")->children()[1]->get<Button>()->press();
    EXPECT_EQ(read, 2);
    touch();
    EXPECT_FALSE(story.isOpen());
}

TEST_F(Telling, APlayersNameIsNotTranslated) {
    const Speaker player{.name = "완료", .isNickname = true};
    // The name has to be one that ownText would change; otherwise the check below would pass even
    // if nicknames were translated.
    ASSERT_NE(ownText(player.name), player.name);
    story.ShowPopup({&player, "Hello"});
    EXPECT_EQ(story.node().find("Contents/UINarrationPanel/TitlePanel/Text")->get<Text>()->text(), player.name);
}

TEST_F(Telling, ACutInShowsTheAttackerAndHides) {
    auto& cuts = *panel().m_UISkillCutPopup;
    cuts.ShowFullSkillCut(hero.characterData, "Finale");
    Node& cut = *cuts.node().find("FullSkillCutPanel/UIFullSkillCut");
    EXPECT_EQ(cut.find("Words/ExplainText")->get<Text>()->text(), "Finale");
    run(0.7f);
    EXPECT_TRUE(cut.isVisible());
    run(1);
    EXPECT_FALSE(cut.isVisible());
}

}  // namespace

/*
 * Feeds a skill card a skill and its saved record, and reads back the charges, the waiting time
 * and the empty state.
 */
#include "../../ui/battle_screen.h"
#include "battle/hud/ui_in_game_skill_card.h"
#include "engine/scene/build.h"

struct SkillCardTest : BattleScreen {};

TEST_F(SkillCardTest, ShowsTheChargesAndTheWaitForTheNext) {
    const int64_t now = wallClock();
    // The clock is frozen so that the 65 seconds cannot shrink to 01:04 before they are read.
    wallClock = [now] { return now; };
    auto& card = *engine::buildFile("battle/SkillCard", panel.node())->get<UIInGameSkillCard>();
    PlayerSkillData skill;
    skill.id = 500000;
    skill.icon_name = "star";
    skill.max_count = 3;
    auto& record = game().UserManager()->m_UserSkillData.playerSkillData.findOrMake(&UserDetailSkillData::id, skill.id);
    record.count = 1;
    record.rechargeTimeStamp = now + 65;
    card.Setup(&skill, &record);
    EXPECT_EQ(words(card, "Content/CountText"), "<color=#FF0000>1</color>/3");
    EXPECT_EQ(words(card, "Content/TimeText"), "01:05");
    record.count = 3;
    // The card reads the record it was given anew in a frame, so no second Setup() is needed after
    // a change.
    card.onFrame();
    EXPECT_EQ(words(card, "Content/TimeText"), "MAX");
    card.Setup(nullptr, nullptr);
    EXPECT_FALSE(card.node().find("Content")->isShown());
}

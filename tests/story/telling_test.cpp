#include "battle/battle_field.h"
#include "core/language_manager.h"
#include "core/texts.h"
#include "quests/quest_manager.h"
#include "story/production/step.h"
#include "story/production/ui_main_quest_production_popup.h"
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

TEST_F(Telling, TheFirstTouchShowsTheLineAndTheNextLeadsOn) {
    int read = 0;
    story.ShowPopup({&cast::fairy, "One, {0}, three"}, [&] { read++; }, {"two"});
    run(0.2f);
    EXPECT_EQ(words().text(), "One, two, three");
    EXPECT_LT(words().letters, 8);
    touch();
    EXPECT_EQ(words().letters, -1);
    EXPECT_EQ(read, 0);
    story.ShowPopup({&cast::heroine, "Again"}, [&] { read += 10; });
    run(1);
    touch();
    touch();
    EXPECT_EQ(read, 10) << "the line that was replaced leads nowhere, and the new one once";

    story.ShowPopup({&cast::narrator, "Which way?"});
    run(1);
    story.UseSelectPanel({{"left", [&] { read = 1; }}, {"right", [&] { read = 2; }}});
    touch();
    EXPECT_TRUE(story.isOpen()) << "an answer is awaited";
    story.node().find("Contents/SelectPanel")->children()[1]->get<Button>()->press();
    EXPECT_EQ(read, 2);
    touch();
    EXPECT_FALSE(story.isOpen());
}

TEST_F(Telling, TheFirstLessonWaitsForThePlayerAndLeavesHimStronger) {
    QuestManager& quests = *game().QuestManager();
    saved.m_UserQuestData.userDetailMainQuestDatas.clear();
    saved.m_UserMapData.stage = saved.m_UserMapData.maxStage = 1;
    saved.m_UserCharacterData.level = 1;
    saved.m_UserGoodsData.Gold = 1000;
    quests.InGameSetup();
    ASSERT_TRUE(quests.IngMainQuest());
    run(2);
    const int kills = battle.kills;
    run(20);
    EXPECT_EQ(battle.kills, kills) << "nobody fights while somebody talks";

    Node& arrow =
        *scenes().find("Sub Canvas/SubPopupPanel/AlwaysOpen/UIMainQuestProductionPopup/Contents")->find("StepButton");
    for (float t = 0; t < 90 && !quests.CheckClearedMainQuest("Battle Start"); t += 0.25f) {
        if (arrow.isVisible()) arrow.get<Button>()->press();
        else if (story.isOpen()) touch();
        run(0.25f);
    }
    EXPECT_TRUE(quests.CheckClearedMainQuest("Battle Start"));
    EXPECT_EQ(saved.m_UserCharacterData.level, 2);
    const auto* sword = saved.m_UserCharacterData.GetEquipItemData(EEQUIP_ITEM_TYPE::ET_WEAPON);
    ASSERT_TRUE(sword);
    EXPECT_EQ(sword->id, 202000);
    EXPECT_GT(battleTime().scale, 0);
}

TEST_F(Telling, ASceneThatStartsOverGivesItsGiftOnce) {
    QuestManager& quests = *game().QuestManager();
    auto& scene = *scenes().all<UIMainQuestProductionPopup>().front();
    auto swords = [&] {
        return saved.m_UserItemData.equippedItemList.all(&UserDetailEquipItemData::id, 202000).size();
    };
    saved.m_UserQuestData.userDetailMainQuestDatas.clear();
    saved.m_UserItemData.equippedItemList.clear();
    saved.m_UserMapData.stage = saved.m_UserMapData.maxStage = 1;
    for (int start = 0; start < 2; start++) {
        quests.InGameSetup();
        for (const Step& step : productionOf("Battle Start")->steps)
            if (step.play == &UIMainQuestProductionPopup::GrantItem) scene.run(scene.GrantItem(step));
        EXPECT_EQ(swords(), 1);
    }
}

TEST_F(Telling, EveryLineOfTheQuestsHasItsWords) {
    for (const MainQuestData& quest : game().QuestManager()->GetMainQuestDataList())
        if (const Production* scene = productionOf(quest.keyword))
            for (const Step& step : scene->steps)
                if (!step.line.text.empty()) {
                    EXPECT_NE(localizedText(ELOCALIZE_TEXT_YPE::LTY_SCRIPT, step.line.text), "") << step.line.text;
                    EXPECT_NE(nameOf(step.line.who->name), "") << step.line.who->name;
                }
}

TEST_F(Telling, ACutInShowsWhoStrikesAndGoes) {
    auto& cuts = *panel().m_UISkillCutPopup;
    cuts.ShowFullSkillCut(hero.characterData, "Finale");
    Node& cut = *cuts.node().find("FullSkillCutPanel/UIFullSkillCut");
    EXPECT_EQ(cut.find("Words/ExplainText")->get<Text>()->text(), "Finale");
    run(1);
    EXPECT_TRUE(cut.isVisible());
    run(1);
    EXPECT_FALSE(cut.isVisible());
}

}  // namespace

#include "battle/in_game_manager.h"
#include "battle/skills/skill_manager.h"
#include "growth/hub/ui_character_total_popup.h"
#include "growth/skills/ui_skill_slot.h"
#include "quests/quest_manager.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"

struct SkillBoard : BattleScreen {
    UserManager& saved = *game().UserManager();
    SkillManager& skills = *game().InGameManager()->SkillManager;
    engine::Node& board = *panel.m_UICharacterTotalPopup->node().find("InnerPanel/CharacterPlayerSkill");

    void press(const std::string& path) { board.find(path)->get<engine::Button>()->press(); }
    void pressSlot(const std::string& row, size_t place) {
        board.find(row)->all<UISkillSlot>()[place]->Button().press();
    }
};

TEST_F(SkillBoard, LearnsStrengthensTakesAlongAndForgets) {
    saved.m_UserQuestData.ClearMainQuest(game().QuestManager()->GetMainQuestData("Character Transcendence")->id);
    saved.m_UserSkillData.playerSkillPoint = 2;
    saved.m_UserGoodsData.Ruby = 100;
    panel.m_UICharacterTotalPopup->ShowPopup(0, 4);
    pressSlot("SkillSlot", 5);  // the first one for his arms
    press("EquipButton");
    const PlayerSkillData& skill = *skills.row(500014);
    ASSERT_TRUE(skills.mine(skill.id));
    EXPECT_EQ(skills.GetCurPlayerSkillPoint(), 1);
    press("LevelUpButton");  // from the first level it always succeeds
    EXPECT_EQ(skills.mine(skill.id)->level, 2);
    pressSlot("ActiveSlot", 3);
    EXPECT_EQ(skills.inSlot(3), &skill);

    press("SkillSlot/BattleStyle/ResetButton");
    button(popup("UINoticePopup"), "InnerPanel/Buttons/ConfirmButton").press();
    EXPECT_FALSE(skills.mine(skill.id)->bIsEquip);
    EXPECT_EQ(skills.inSlot(3), nullptr);
    EXPECT_EQ(double(saved.m_UserGoodsData.Ruby), 0);
}

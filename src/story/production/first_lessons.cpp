// The first evening: how to strike, how to grow, and how to meet a boss.
#include "engine/tree/routine.h"
#include "story/production/ui_main_quest_production_popup.h"

using Scene = UIMainQuestProductionPopup;
using enum eExpressionType;

// Leaves screen and control at their defaults, as a spoken step has no button to point at.
static Step fairy(const char* text, eExpressionType face = eNormal) { return {&Scene::Say, {&cast::fairy, text, face}}; }
static Step heroine(const char* text, eExpressionType face = eNormal) { return {&Scene::Say, {&cast::heroine, text, face}}; }
// The empty braces stand in for the line, so that screen and control land in their own fields. The
// control is a path below the screen, such as "AutoEquipButton/Content".
static Step press(const char* screen, const char* control) { return {&Scene::Press, {}, screen, control}; }

// Finds the lesson whose keyword equals the given one exactly, capitals included: "Battle Start"
// is found, "battle start" is not.
const Production* productionOf(const std::string& keyword) {
    // Built at the first call and kept until the program ends, so the returned pointer stays
    // valid. The order of the steps carries meaning: the sword lesson grants its item before it
    // asks for the equip button, and the boss lesson forces the challenge open before it points at
    // the stage button.
    static const Production all[] = {
        {"Battle Start",
         {
             fairy("lesson_start_01", eExcitement),
             heroine("lesson_start_02", eAbsurd),
             fairy("lesson_start_03", eSerious),
             {&Scene::TouchFight},
             fairy("lesson_start_04", eLaugh),
             heroine("lesson_start_05", eDifficulty),
             press("MainUIManager", "CharacterButton"),
             fairy("lesson_start_06"),
             press("UICharacterTotalPopup", "UICharacterLevelUpButton/Content"),
             {&Scene::UpdateGuide},
             fairy("lesson_start_07", eShame),
             {&Scene::CloseScreens},
             {.play = &Scene::GrantItem, .item = 202000},
             press("MainUIManager", "AutoEquipButton/Content"),
             press("UIEquipmentHelperPopup", "AutoEquipButton"),
             {&Scene::CloseScreens},
             heroine("lesson_start_08", eExcitement),
         }},
        {"first boss kill",
         {
             fairy("lesson_boss_01", eSurprised),
             heroine("lesson_boss_02", eDifficulty),
             {&Scene::UnlockContents},
             {&Scene::ForceCanBossChallange},
             press("MainUIManager", "UIStageButton"),
             fairy("lesson_boss_03", eSerious),
             press("UIBossChallengePopup", "BattleButton"),
             {&Scene::BossFight},
             heroine("lesson_boss_04", eShame),
             fairy("lesson_boss_05", eLaugh),
         }},
        {"Reach character level 15",
         {
             fairy("lesson_level_01", eSerious),
             heroine("lesson_level_02", eAbsurd),
             fairy("lesson_level_03", eLaugh),
         }},
        {"golden pig gift",
         {
             fairy("lesson_pig_01", eSurprised),
             heroine("lesson_pig_02", eExcitement),
             fairy("lesson_pig_03", eSerious2),
         }},
        {"Defeat 3 Demon Kings",
         {
             heroine("lesson_road_01", eAnnoying),
             fairy("lesson_road_02", eNormal),
             heroine("lesson_road_03", eLaugh2),
         }},
    };
    for (const Production& one : all)
        if (one.keyword == keyword) return &one;
    // A keyword without a lesson gives null, which the caller has to test for.
    return nullptr;
}

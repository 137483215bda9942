// The scenes of the main quests: the lessons of the first evening, and how the company comes together.
#include "engine/tree/routine.h"
#include "story/production/ui_main_quest_production_popup.h"

using Scene = UIMainQuestProductionPopup;
using enum eExpressionType;

// The step keeps the address of `who`, not a copy, and the table in productionOf lives until the
// program ends. The speaker must therefore live as long: a temporary would bind to this reference
// without complaint and leave a dangling pointer in the table.
static Step say(const Speaker& who, const char* text, eExpressionType face = eNormal) {
    return {&Scene::Say, {&who, text, face}};
}
// Only the speaker is fixed here. A call without a face gets eNormal, so fairy("lesson_start_06")
// builds the same step as say(cast::fairy, "lesson_start_06", eNormal).
static Step fairy(const char* text, eExpressionType face = eNormal) { return say(cast::fairy, text, face); }
// Speakers without such a shorthand, like the guest or the wizard, go through say directly.
static Step heroine(const char* text, eExpressionType face = eNormal) { return say(cast::heroine, text, face); }
// The empty braces stand for the line, so the step has no speaker. Both names are plain strings
// and the compiler cannot notice a swap: the screen comes first, then the control, which may be a
// path below it, as in "UICharacterLevelUpButton/Content".
static Step press(const char* screen, const char* control) { return {&Scene::Press, {}, screen, control}; }
// Named members skip the line, the screen and the control, which stay empty. What the number means
// depends on the method it is paired with: 202000 goes to GrantItem, while 140003 goes to
// AddPartyMember and later to RemovePartyMember. The compiler checks only the method's signature,
// not whether the number suits it.
static Step with(engine::Routine (Scene::*play)(const Step&), int item) { return {.play = play, .item = item}; }
// The text travels in the third member, the one that press and the OpenScreen steps fill with a
// screen's name. Whoever changes the order of the members in Step has to keep the three in
// agreement.
static Step alert(const char* text) { return {&Scene::Alert, {}, text}; }

// The keyword is compared letter by letter, including case and spaces: "Battle Start" is found,
// "battle start" is not. The result points into the static table, so a caller may keep it and must
// not delete it.
const Production* productionOf(const std::string& keyword) {
    // Built on the first call and kept for later ones. Within a scene the order matters: an item
    // is granted before the arrow leads to AutoEquipButton, and screens are closed before the
    // arrow goes back to a button of MainUIManager. What a scene adds for its own use it also
    // takes away: "first contact" adds 140003 near its start and removes it as its last step. A
    // new scene needs a keyword of its own, since an entry with a repeated one would not be
    // reached.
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
             with(&Scene::GrantItem, 202000),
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
        {"adventurer rating",
         {
             heroine("lesson_rating_01", eSurprised),
             fairy("lesson_rating_02", eExcitement),
             alert("모험가 등급을 획득했습니다."),
             {&Scene::UpdateGuide},
             {&Scene::UnlockContents},
             {&Scene::OpenScreen, {}, "UIAdventurerRatingPopup"},
             fairy("lesson_rating_03"),
             heroine("lesson_rating_04", eDifficulty),
             {&Scene::UpdateGuide},
             {&Scene::CloseScreens},
             with(&Scene::GrantItem, 204000),
             press("MainUIManager", "AutoEquipButton/Content"),
             press("UIEquipmentHelperPopup", "AutoEquipButton"),
             {&Scene::CloseScreens},
             fairy("lesson_rating_05", eLaugh),
         }},
        {"Achievements",
         {
             fairy("lesson_feats_01", eExcitement),
             heroine("lesson_feats_02", eAbsurd),
             {&Scene::UnlockContents},
             press("MainUIManager", "UIQuestButton"),
             {&Scene::OpenScreen, {}, "UIQuestPopup 2"},
             fairy("lesson_feats_03", eLaugh),
             {&Scene::CloseScreens},
         }},
        {"Quests are important",
         {
             heroine("lesson_daily_01", eSurprised),
             fairy("lesson_daily_02"),
             {&Scene::UnlockContents},
             press("MainUIManager", "UIQuestButton"),
             {&Scene::OpenScreen, {}, "UIQuestPopup 1"},
             fairy("lesson_daily_03", eExcitement),
             heroine("lesson_daily_04", eLaugh),
             {&Scene::CloseScreens},
         }},
        {"change formation",
         {
             say(cast::warrior, "lesson_places_01", eDifficulty),
             fairy("lesson_places_02", eExcitement),
             {&Scene::UnlockContents},
             press("MainUIManager", "FormationButton"),
             fairy("lesson_places_03"),
             heroine("lesson_places_04", eSerious),
             {&Scene::CloseScreens},
         }},

        // --- the company ---
        {"first contact",
         {
             say(cast::guest, "party_contact_01"),
             heroine("party_contact_02", eShame),
             with(&Scene::AddPartyMember, 140003),
             say(cast::guest, "party_contact_03", eLaugh),
             heroine("party_contact_04", eExcitement),
             {&Scene::MoveInGameBossBattle},
             say(cast::guest, "party_contact_05"),
             heroine("party_contact_06", eSurprised),
             say(cast::guest, "party_contact_07", eLaugh2),
             with(&Scene::RemovePartyMember, 140003),
         }},
        {"first party",
         {
             fairy("party_wizard_01", eSurprised),
             heroine("party_wizard_02", eShouting),
             with(&Scene::SpecialAttack, 140000),
             say(cast::wizard, "party_wizard_03", eSorry),
             heroine("party_wizard_04", eAbsurd),
             say(cast::wizard, "party_wizard_05", eShame),
             fairy("party_wizard_06", eExcitement),
             alert("마도사 타니아가 합류하였습니다."),
         }},
        {"second party",
         {
             say(cast::wizard, "party_warrior_01", eSurprised),
             heroine("party_warrior_02", eAbsurd),
             with(&Scene::SpecialAttack, 140001),
             say(cast::warrior, "party_warrior_03", eSorry),
             heroine("party_warrior_04", eDifficulty),
             say(cast::warrior, "party_warrior_05", eLaugh),
             say(cast::wizard, "party_warrior_06", eSadness),
             alert("무투가 켈리가 합류하였습니다."),
         }},
        {"third party",
         {
             say(cast::shooter, "party_shooter_01", eAsleep),
             heroine("party_shooter_02"),
             say(cast::shooter, "party_shooter_03", eSleepy),
             fairy("party_shooter_04", eAbsurd),
             {&Scene::UpdateGuide},
             with(&Scene::SpecialAttack, 140002),
             heroine("party_shooter_05", eExcitement),
             say(cast::shooter, "party_shooter_06", eAsleep),
         }},
        {"fourth party",
         {
             say(cast::guest, "party_summoner_01"),
             heroine("party_summoner_02", eExcitement),
             with(&Scene::SpecialAttack, 140003),
             say(cast::summoner, "party_summoner_03", eLaugh),
             say(cast::wizard, "party_summoner_04", eExcitement),
             say(cast::warrior, "party_summoner_05", eLaugh),
             say(cast::shooter, "party_summoner_06", eSleepy),
             heroine("party_summoner_07", eLaugh2),
         }},
    };
    // Taken by reference, because the address of `one` is handed out; a copy would be gone after
    // the return. The first match wins: for "golden pig gift" three entries are passed over and
    // the fourth is returned.
    for (const Production& one : all)
        if (one.keyword == keyword) return &one;
    // An unknown keyword is an ordinary result here, so the caller has to test for null before it
    // reads the steps.
    return nullptr;
}

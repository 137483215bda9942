// The lessons of the character hub: transcendence, skills, the fairy, formations and the second rank.
#include "battle/in_game_manager.h"
#include "battle/skills/fever_manager.h"
#include "battle/units/fairy_manager.h"
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "growth/hub/ui_character_total_popup_info.h"
#include "growth/rating/ui_adventurer_rating_popup.h"
#include "items/item_manager.h"
#include "save/user_manager.h"
#include "story/production/ui_main_quest_production_popup.h"
#include "story/production/vocabulary.h"
#include "ui/stack/sub_popup_panel.h"
#include "ui/stack/ui_manager.h"
#include "ui/widgets/ui_equippable_item_slot.h"

namespace script {
namespace {

// Both strings are lookup keys. The hub name is handed to UIManager's find and to control, and the
// stone name to the marker steps of two scenes, so a change here has to match the names in the UI
// and the world.
constexpr const char *hub = "UICharacterTotalPopup", *stone = "InGameObject_TutoMov_TrandencenStone";
constexpr int fairyPage = 1, wizardPage = 2, warriorPage = 3;
// These indices select tabs of the same hub popup that the costume and authority scenes of
// treasures.cpp use. That file numbers its tabs 2 and 3 itself, so a new tab order has to be
// carried into both places.
constexpr int researchTab = 1, transcendenceTab = 3, skillTab = 4;
// Item ids. The gear's id is granted and then searched for by canPutOn and the press steps, so
// they all have to use this one constant.
constexpr int fairyGear = 210000, firstEssence = 330000;

// Looked up anew on each call instead of being kept. Both pointers are followed without a test, so
// it may run only while a battle manager exists.
FeverManager& fever() { return *game().InGameManager()->FeverManager; }

/// The first slot of the hub that holds something.
engine::Node* filledSlot() {
    // Requires the hub to be open already, since the popup is found by name and its info page is
    // used at once.
    auto* slot =
        game().UIManager()->find(hub)->node().first<UICharacterTotalPopup_Info>()->GetEquippedEquippableItemSlot();
    // Null stands for a hub without equipment. The slots scene tests for it to choose between
    // pressing a slot and showing the reinforcement popup directly.
    return slot ? &slot->node() : nullptr;
}

// Calls the fairy into the battle and suspends the scene until her arrival callback has fired, so
// later steps can rely on her being there.
Step fairyFliesIn() {
    return {[](UIMainQuestProductionPopup& scene) -> engine::Routine {
        // The flag is shared because the fairy's callback keeps its own copy. If the scene were
        // dropped during her flight, the callback would still write to living memory, not into a
        // destroyed coroutine frame.
        const auto hasArrived = std::make_shared<bool>(false);
        scene.holdBattle(false);
        game().InGameManager()->FairyManager->AppearFairy(nullptr, [hasArrived] { *hasArrived = true; });
        // Capturing by reference is enough here, because the flag is a local of this suspended
        // coroutine and lives as long as the wait does.
        co_await engine::until([&hasArrived] { return *hasArrived; });
    }};
}

// Completes the second tier one piece at a time. With two of five items owned, three are added,
// and a further call adds nothing as long as those items are kept.
void grantMissingSecondTier() {
    ItemManager& items = *game().ItemManager();
    for (const TierItemDataBase* item : game().DataManager()->GetEquipItemListToTier(2))
        if (!items.GetUserDetailItemData(item->id)) items.AddItem({{item, 1}});
}

// clang-format off
const Production slots{"Slot Transcendence", {
    fairy("slots_01", eSurprised),
    heroine("slots_02", eDifficulty),
    fade(),
    heroine("slots_03", eSurprised),
    alert("캐릭터 > 장비 > 슬롯강화 오픈"),
    warrior("slots_04", eLaugh),
    warrior("slots_05"),
    heroine("slots_06"),
    warrior("slots_07", eExcitement),
    openHub(),
    when([] { return filledSlot() != nullptr; }, {
        press({"a filled slot", filledSlot}),
        unlockContents(),
        press(control("UIItemInformationPopup", "SlotTranscendanceButton")),
    }, {
        warrior("장착된 장비가 없으니 바로 슬롯 강화로 넘어갈게요."),
        show("UIReinforcePopup 2"),  // the helmet's slot
    }),
    heroine("slots_08", eLaugh),
    refreshOnResult("UIReinforcePopup"),
}};

// The marker is placed before the enemy is met and released after the fight. The hub then opens
// once and switches from the transcendence tab to the skill tab without being closed in between.
const Production transcendence{"Character Transcendence", {
    markerAtEnemy(stone),
    advanceGuide(),
    meetEnemy(),
    fairy("앗! {0} 저것을 빨리!!", eSurprised),
    touchFight(),
    releaseMarker(),
    heroine("shine_01", eSurprised),
    fairy("shine_02", eExcitement),
    fade(),
    alert("캐릭터 초월이 오픈되었습니다."),
    openHub(),
    hubTab(transcendenceTab),
    fairy("shine_03"),
    fairy("shine_04"),
    heroine("shine_05", eDifficulty),
    fairy("shine_06", eLaugh),
    hubTab(skillTab),
    fairy("shine_07"),
    fairy("shine_08"),
    fairy("shine_09", eLaugh),
    closeScreens(),
}};

const Production skills{"transcendence skill", {
    fairy("swordplay_01", eSerious),
    heroine("swordplay_02", eAbsurd),
    openHub(),
    hubTab(skillTab),
    fairy("swordplay_03"),
    fairy("swordplay_04"),
    fairy("swordplay_05", eExcitement),
}};

// The wizard's page is chosen before the skill tab, so that the tab is opened for her and not for
// the character the hub started with.
const Production finale{"special attack", {
    wizard("finale_01", eShame),
    openHub(),
    hubCharacter(wizardPage),
    hubTab(skillTab),
    ShowCenterWizardNarration("finale_02", eNormal, nullptr, Blur::Off),
    heroine("finale_03", eDifficulty),
    wizard("finale_04", eSorry),
}};

// Passes the page to openHub directly, where the scene above opens the hub first and changes the
// character in a second step.
const Production fairySkills{"fairy skill", {
    wizard("lessons_01"),
    fairy("lessons_02", eAnnoying),
    fairy("lessons_03", eShame),
    openHub(fairyPage),
    hubTab(skillTab),
    fairy("lessons_04", eExcitement),
}};

// Order matters here. The gear is granted before canPutOn asks for it, and if the answer is no,
// the whole group of equip steps is skipped. The essence is topped up before the research buttons
// are pressed. The fairy has to arrive before a bubble can hang over her, and the fever count is
// added before the fight that takes IngFeverTime as its condition.
const Production fairyJoins{"fairy equipment", {
    ShowCenterFairyNarration("prim_01", eSerious, "name_fairy"),
    once({grant(fairyGear)}),
    alert("캐릭터 > 요정 기능 오픈 완료"),
    openHub(),
    hubCharacter(fairyPage),
    fairy("prim_02", eExcitement),
    fairy("prim_03", eShame),
    advanceGuide(),
    when(canPutOn(fairyGear), {pressSlotOf(fairyGear), pressCardOf(fairyGear), pressEquip(), close("UIInventoryPopup")}),
    topUp(firstEssence, 1),
    announce("요정 > 연구 오픈 완료"),
    fairy("prim_04", eLaugh),
    hubTab(researchTab),
    advanceGuide(),
    fairy("prim_05"),
    fairy("prim_06"),
    press(control(hub, "FairyResearch/RightPanel/Scroll View/Content", 0)),
    press(control(hub, "FairyResearch/RightPanel/Buttons/EquipButton")),
    announce("버프 > 피버 오픈 완료"),
    fairy("prim_07", eExcitement),
    closeScreens(),
    fairyFliesIn(),
    bubble(Over::Fairy, "당신의 여행을 함께할게요.", 1.5f),
    call([] { fever().MustAddPlayerFeverCount(); }),
    touchFight(Hint::Shown, [] { return fever().IngFeverTime(); }),
    bubble(Over::Heroine, "굉장한 힘이에요!"),
}};

// Uses the same stone marker as the character's transcendence scene, and likewise releases it
// after the fight, before the hub opens on the fairy's page.
const Production wings{"fairy transcendence", {
    markerAtEnemy(stone),
    meetEnemy(),
    fairy("wings_01", eSurprised),
    touchFight(),
    releaseMarker(),
    wizard("wings_02", eSurprised),
    fade(),
    openHub(fairyPage),
    hubTab(transcendenceTab),
    fairy("정수와 초월석을 통해서 에너지를 얻으면\n제 능력들은 더 강해질 수 있어요"),
}};

const Production vows{"party transcendence", {
    warrior("vows_01", eSerious),
    heroine("vows_02", eDifficulty),
    warrior("vows_03", eLaugh),
    fade(),
    openHub(warriorPage),
    hubTab(transcendenceTab),
    warrior("vows_04"),
    heroine("vows_05"),
    warrior("vows_06", eLaugh),
}};

const Production formation{"change formation", {
    shooter("places_01", eSleepy),
    heroine("places_02", eDifficulty),
    shooter("places_03"),
    heroine("places_04", eSerious),
    shooter("places_05", eAsleep),
    press(menu("FormationButton")),
    shooter("places_06"),
}};

// Handed to when as a function, so it is evaluated when that step is reached. The second rank
// scene asks it twice, because the answer can change while the scene runs.
bool hasBetterGear() { return !game().ItemManager()->GetAutoEquipItemList().empty(); }

// At level 1 the player hears promotion_01 and the press calls the popup's own promotion method;
// at level 2 or more there is just promotion_10. The second-tier gear is granted after this and
// before hasBetterGear is first asked, so the new pieces can count as better. Without better gear
// the helper is still shown, but the equip press gives way to another line.
const Production secondRank{"Adventurer's Advancement", {
    show("UIAdventurerRatingPopup"),
    unlockContents(),
    // She may have been promoted before, or in an earlier run of this scene.
    when([] { return game().UserManager()->m_UserInfoData.level > 1; }, {fairy("promotion_10", eLaugh)}, {
        fairy("promotion_01", eExcitement),
        press(control("UIAdventurerRatingPopup", "AdvencementButton"),
              [] { game().SubPopupPanel()->m_UIAdventurerRatingPopup->MustClickAdvencementAtMainQuest(); }),
    }),
    advanceGuide(),
    heroine("promotion_02", eExcitement),
    fairy("promotion_03"),
    closeScreens(),
    heroine("promotion_04", eDifficulty),
    fairy("promotion_05", eLaugh),
    once({call(grantMissingSecondTier), alert("모험가 등급 2단계 장비 획득")}),
    unlockContents(),
    // The HUD and the helper have their buttons only while something better lies in the bag.
    when(hasBetterGear, {press(menu("AutoEquipButton/Content"))}, {show("UIEquipmentHelperPopup")}),
    heroine("promotion_06", eSurprised),
    fairy("promotion_07"),
    when(hasBetterGear, {
        press(control("UIEquipmentHelperPopup", "Content/AutoEquipButton")),
        fairy("promotion_08", eLaugh),
    }, {fairy("promotion_09")}),
    closeScreens(),
    bubble(Over::Heroine, "나도 이제는 모험가야!"),
}};
// clang-format on

}  // namespace
}  // namespace script

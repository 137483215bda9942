// The first fights: striking, levels, bosses, the golden pig, the flying box, and the way to the town.
#include "battle/formation_manager.h"
#include "battle/hud/flying_box/flying_box.h"
#include "battle/hud/flying_box/ui_reward_fly_item_panel.h"
#include "battle/in_game_manager.h"
#include "battle/units/enemy_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "core/game_manager.h"
#include "engine/widgets/button.h"
#include "story/production/vocabulary.h"
#include "ui/stack/sub_popup_panel.h"

namespace script {
namespace {

// Teaches the basics through scripted fights, from the first strikes to the adventurer's rank.
// Where a scene has a fight, one step brings the party to the monster or boss, and touchFight or
// fightBoss then runs it; a defeat there ends the scene, which begins anew later. Unlocks come
// before the arrows that rely on them, and the lessons on gear run only when canPutOn holds.
constexpr int propSword = 202000, firstShield = 204000;

// Shows name_fairy in place of the real name and lets the caller choose the blur, which the fairy
// shorthand does not.
Step theFairy(const char* text, eExpressionType face = eNormal, Blur blur = Blur::On) {
    return ShowCenterFairyNarration(text, face, "name_fairy", blur);
}

// The spawn comes last, so neither Release can touch the pig, and the meetEnemy after this call
// walks up to it.
void bringGoldenPig() {
    InGameManager& battle = *game().InGameManager();
    battle.EnemyManager->Release();
    battle.CharacterManager->Release();
    battle.EnemyManager->SpawnGoldenPig();
}

/// The box flies to the middle of the sky and hovers there.
Step bringFlyingBox() {
    return {[](UIMainQuestProductionPopup&) -> engine::Routine {
        FlyingBox& box = FlyingBox::one();
        // Set before the flight starts, so that it is in place whenever the box gets half way. The
        // capture refers to the box itself, not to a local of the routine.
        box.OnHalfFly = [&box] { box.StopFlyItemBox(); };
        box.ForceStartFlyItemBox();
        // An emptied OnHalfFly is taken as the sign that the middle was reached. The second test
        // ends the wait if the flight is over in another way, so the scene does not hang.
        co_await engine::until([&box] { return !box.OnHalfFly || !box.isFlying(); });
    }};
}

/// A touch beside the box's notice would throw its reward away.
Step allowDecliningBox(bool allowed) {
    // The step runs after this function has returned, so the flag is captured by value. The
    // setting is not undone by itself: a false needs a later true.
    return call(
        [allowed] { game().SubPopupPanel()->m_UIRewardFlyItemPanel->NoticeTouchPanelButton().setUsable(allowed); });
}

// clang-format off
const Production battleStart{"Battle Start", {
    theFairy("저기 마왕군이에요. 이제부터는 실전이에요.\n잘 따라와야 해요", eExcitement),
    heroine("start_01", eAbsurd),
    theFairy("start_02", eShame),
    theFairy("start_03", eSerious),
    bubble(Over::Heroine, "탭하면 더 빠르게 때릴 수 있어!"),
    touchFight(Hint::Shown),
    theFairy("start_04", eExcitement),
    theFairy("start_05"),
    theFairy("start_06", eLaugh),
    heroine("start_07", eDifficulty),
    theFairy("start_08"),
    unlockContents(),
    openHub(),
    theFairy("start_09"),
    theFairy("start_10"),
    press(control("UICharacterTotalPopup", "UICharacterLevelUpButton/Content")),
    advanceGuide(),
    theFairy("start_11", eExcitement),
    once({grant(propSword)}),
    theFairy("start_12", eShame),
    when(canPutOn(propSword), {
        pressSlotOf(propSword),
        theFairy("start_13"),
        pressCardOf(propSword),
        theFairy("start_14", eNormal, Blur::Off),
        pressEquip(),
        theFairy("start_15", eLaugh),
        leave("UIInventoryPopup"),
    }),
    closeScreens(),
}};

// The challenge is forced open before the arrows on the stage button and BattleButton, which the
// player follows to the boss.
const Production firstBoss{"first boss kill", {
    call([] { game().InGameManager()->ForceCanBossChallange(); }),
    theFairy("boss_01", eSurprised),
    unlockContents(),
    press(menu("UIStageButton")),
    theFairy("boss_02", eSerious, Blur::Off),
    press(control("UIBossChallengePopup", "BattleButton")),
    meetBoss(),
    theFairy("boss_03", eExcitement),
    bubble(Over::Fairy, "보스를 무찔러요!"),
    fightBoss(),
}};

// Only words: no step here checks the level that the string names. The bubble has a wait of 0 and
// so does not hold up the end.
const Production levels{"Reach character level 15", {
    theFairy("level_01", eSerious),
    theFairy("level_02", eShame),
    theFairy("level_03", eLaugh),
    bubble(Over::Heroine, "레벨업을 하기 위해선 골드가 필요해"),
}};

const Production crowdedRoad{"Defeat 3 Demon Kings", {
    heroine("road_01", eAnnoying),
    theFairy("road_02"),
    theFairy("road_03", eLaugh),
    bubble(Over::Heroine, "좋아! 내 힘으로 무찌르겠어"),
}};

const Production goldenPig{"golden pig gift", {
    call(bringGoldenPig),
    meetEnemy(),
    theFairy("pig_01", eSurprised, Blur::Light),
    theFairy("pig_02", eSerious2, Blur::Light),
}};

// A step built by hand does not tell that it needs the battlefield, so onRoad marks it and the
// scene begins on the road; the town hides the box.
const Production flyingBox{"god's joke", {
    onRoad(bringFlyingBox()),
    ShowCenterFairyNarration("box_01", eSurprised, nullptr, Blur::Light),
    allowDecliningBox(false),
    press(menu("FlyingBox/Box")),
    allowDecliningBox(true),
    heroine("휴, 간신히 잡았어요.", eShame),
}};

// The marker from meetFurthestBoss outlasts the fight and is released by its own step.
const Production townGate{"discovery of town", {
    shake(),
    ShowOnlyNarration("???", "쿵~!!!!!! 쿵~!!!!!"),
    heroine("gate_01", eSurprised),
    fairy("gate_02", eSerious),
    meetFurthestBoss("InGameObject_TutoMov_Enfinition"),
    fairy("gate_03", eSerious2),
    fightBoss(),
    releaseMarker(),
    heroine("gate_04", eShame),
    fairy("gate_05", eExcitement),
    heroine("gate_06", eLaugh),
    fairy("gate_07", eLaugh),
    unlockContents(),
    alert("마을을 발견하였습니다."),
    enterTown(),
    fade(),
}};

// The marker comes first because a bubble hangs over it. The two advanceGuide steps complete one
// task after the fight and another after the rating screen. The shield is granted in once, but
// canPutOn is tested outside it, so a restarted scene still offers the lesson while the slot is
// available.
const Production firstRank{"adventurer rating", {
    markerAtEnemy("InGameObject_TutoMov"),
    heroine("rank_01", eSurprised),
    fairy("rank_02", eSerious),
    meetEnemy(),
    bubble(Over::Marker, "으..으…."),
    touchFight(),
    heroine("rank_03"),
    advanceGuide(),
    fairy("rank_04", eAbsurd),
    ShowOnlyCutIconNarration(cast::adventurer, "rank_05"),
    alert("모험가 등급을 획득했습니다."),
    shake(),
    ShowOnlyNarration("", "쿵~!쿵~!!"),
    heroine("rank_06", eDifficulty),
    once({grant(firstShield)}),
    fairy("rank_07", eExcitement),
    fairy("rank_08"),
    unlockContents(),
    press(menu("AdventurerRatingInfo")),
    fairy("rank_09"),
    fairy("rank_10", eLaugh),
    advanceGuide(),
    releaseMarker(),
    leave("UIAdventurerRatingPopup"),
    when(canPutOn(firstShield), {openHub(), pressSlotOf(firstShield), pressCardOf(firstShield), pressEquip()}),
    fairy("rank_11", eLaugh),
    closeScreens(),
}};
// clang-format on

}  // namespace
}  // namespace script

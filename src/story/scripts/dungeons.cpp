// The labyrinth, the raids, the rapid battle and the arena.
#include "core/game_manager.h"
#include "dungeons/rapid/ui_rapid_battle_popup.h"
#include "story/production/vocabulary.h"
#include "ui/stack/sub_popup_panel.h"

namespace script {
namespace {

// Leads the player to new places by talk, alerts and arrows. Four scenes open the labyrinth popup
// with enterHouse and only then point at one of its cards, since the cards belong to that popup.
// The other two use the HUD's rapid battle button and the town's street.
constexpr const char* labyrinth = "UIDungeonSelectPopup";

// clang-format off
const Production tower{"tower dungeon", {
    wizard("tower_01", eSadness),
    wizard("tower_02", eSerious),
    heroine("tower_03", eSerious),
    alert("마을 > 미궁 > 무너진 마탑 오픈"),
    wizard("tower_04", eExcitement),
    enterHouse(labyrinth),
    wizard("tower_05"),
    press(control(labyrinth, "DungeonCard0")),
}};

// The number in the path picks the card and does not follow the order of the scenes: this one
// points at 4, the next at 1. A path without a control is logged and skipped, so the arrow would
// be missing.
const Production nightRaid{"night raid", {
    shooter("night_01", eSerious),
    heroine("night_02", eSurprised),
    enterHouse(labyrinth),
    alert("마을 > 미궁 > 야습 오픈"),
    press(control(labyrinth, "DungeonCard4")),
}};

const Production wanted{"Monster Appears", {
    heroine("wanted_01", eSurprised),
    fairy("wanted_02", eAbsurd),
    fairy("wanted_03", eSerious),
    heroine("wanted_04", eExcitement),
    fairy("wanted_05", eLaugh),
    enterHouse(labyrinth),
    alert("마을 > 미궁 > 강적출현 오픈"),
    press(control(labyrinth, "DungeonCard1")),
    fairy("wanted_06"),
}};

// The last line asks for Blur::On because ShowOnlyCutIconNarration leaves it off by default.
const Production bossRaid{"Lion King's Wrath", {
    fairy("wrath_01", eSurprised),
    heroine("wrath_02", eDifficulty),
    fairy("wrath_03", eSerious),
    fairy("wrath_04", eSerious2),
    alert("마을 > 미궁 > 보스 레이드 오픈"),
    enterHouse(labyrinth),
    fairy("도전 해보러 가볼까요?"),
    press(control(labyrinth, "DungeonCard3")),
    ShowOnlyCutIconNarration(cast::lionKing, "wrath_05", Blur::On),
}};

// A touch on the free card runs the lambda instead of the button's own action, and once keeps a
// restarted scene from repeating it.
const Production rapidBattle{"rapid battle", {
    warrior("rapid_01", eSurprised),
    fade(),
    warrior("rapid_02", eDifficulty),
    wizard("rapid_03", eSurprised),
    warrior("rapid_04"),
    warrior("rapid_05", eExcitement),
    warrior("rapid_06", eLaugh),
    wizard("rapid_07", eSadness),
    warrior("rapid_08", eLaugh),
    press(menu("UIRapidBattleButton")),
    once({
        press(control("UIRapidBattlePopup", "RapidBattleCard0/Buttons/FreeUseButton"),
              [] { game().SubPopupPanel()->m_UIRapidBattlePopup->MustClickRapidBattleCardInFreeUse(); }),
    }),
}};

// The scene ends after scrolling to the house; no arrow leads inside.
const Production arena{"Arena", {
    warrior("arena_01", eExcitement),
    heroine("arena_02"),
    warrior("arena_03", eLaugh),
    alert("마을 > 아레나 오픈"),
    enterTown(),
    lookAtHouse("null"),  // the arena: the one house whose row names no screen
    heroine("엥? 아레나가 공사중이라는데요?", eSurprised),
    warrior("arena_04", eSorry),
}};
// clang-format on

}  // namespace
}  // namespace script

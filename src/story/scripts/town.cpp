// The town: guild, forge, library, quests and the caravan.
#include "core/game_manager.h"
#include "items/item_manager.h"
#include "quests/quest_manager.h"
#include "story/production/vocabulary.h"
#include "world/caravan/caravan_manager.h"
#include "world/town_manager.h"

namespace script {
namespace {

// The show steps below write the forge popup's name out with a tab number behind it, so renaming
// it means changing those strings as well as this constant.
constexpr const char *forge = "UIBlacksmithPopup", *library = "UIEncyclopediaPopup";
// One id serves both topUp and EquipCaravan, so the caravan that is equipped is the one that was
// just handed out.
constexpr int firstCaravan = 370000;

// The three helpers fix the speaker and leave every other setting of the cut icon narration at its
// default.
Step clerk(const char* text) { return ShowOnlyCutIconNarration(cast::clerk, text); }
Step guide(const char* text) { return ShowOnlyCutIconNarration(cast::guide, text); }
Step smith(const char* text) { return ShowOnlyCutIconNarration(cast::smith, text); }
// Used for the shooter's explanations in the caravan scene, with mood, name and blur fixed. Her
// other lines there go through the plain shooter step.
Step shooterExplains(const char* text) { return ShowCenterShooterNarration(text, eSleepy, "name_shooter", Blur::Off); }

/// It replaces no caravan that the player drives already.
void equipFirstCaravan() {
    CaravanManager& caravan = *game().TownManager()->CaravanManager();
    // Null means that no caravan is equipped. A player with any other one keeps it, even though
    // the first caravan has just been topped up, and running the step again changes nothing.
    if (!caravan.EquippedCaravanItemData()) caravan.EquipCaravan(firstCaravan);
}

// clang-format off
const Production guild{"Guild's Call", {
    show("town"),
    lookAtHouse("UIAdventurersGuildPopup"),
    heroine("guild_01", eSurprised),
    fairy("guild_02", eExcitement),
    clerk("guild_03"),
    fairy("guild_04", eShame),
    clerk("guild_05"),
    clerk("guild_06"),
    ShowOnlyNarration("", "잠시후…"),
    clerk("guild_07"),
    heroine("guild_08", eShame),
    fairy("guild_09", eAnnoying),
    heroine("guild_10", eLaugh),
    fairy("guild_11", eLaugh),
    clerk("guild_12"),
    show("UIAdventurerRatingPopup"),
    alert("모험가정보 오픈"),
    clerk("guild_13"),
    clerk("guild_14"),
    heroine("guild_15"),
    closeScreens(),
    clerk("모험가등급은 현재 알려진바로는 \"30 등급까지\" 있습니다. 현재 당신은 2등급이구요.\n2등급 부터는 길드 게시판을 이용할 수 있으니, 의뢰 달성에 신경써 주세요."),
    advanceGuide(),
    enterHouse("UIAdventurersGuildPopup"),
}};

// Pure talk: no step opens a screen, grants an item or moves the guide on. The next scene is built
// the same way.
const Production farewell{"Dummy", {
    guide("farewell_01"),
    guide("farewell_02"),
}};

const Production news{"burning continent", {
    guide("news_01"),
    guide("news_02"),
    guide("news_03"),
    guide("news_04"),
    guide("news_05"),
}};

// Walks through the forge's five tabs, 0 to 4. Each show comes before the smith's line about that
// tab, so inserting or moving a tab means moving its line as well. The screens are closed at the
// end, which the second visit doesn't do.
const Production firstVisit{"visit to the blacksmith", {
    show("town"),
    clerk("forge_01"),
    enterHouse(forge),
    fairy("forge_02", eSurprised),
    smith("forge_03"),
    show("UIBlacksmithPopup 0"),
    smith("forge_04"),
    show("UIBlacksmithPopup 1"),
    smith("forge_05"),
    show("UIBlacksmithPopup 2"),
    smith("forge_06"),
    show("UIBlacksmithPopup 3"),
    smith("forge_07"),
    show("UIBlacksmithPopup 4"),
    smith("아이템의 조각들을 30개를 이용해서 선택된 1등급의 아이템으로 제작해준다네."),
    fairy("forge_08"),
    smith("forge_09"),
    heroine("forge_10"),
    smith("forge_11"),
    heroine("forge_12"),
    closeScreens(),
}};

// The first tab is selected explicitly after entering, and all of the smith's lines that follow
// are spoken with it in view.
const Production secondVisit{"rediscover to the blacksmith", {
    show("town"),
    smith("자네, 어서 대장간으로 와보게나"),
    heroine("evolve_01", eDifficulty),
    enterHouse(forge),
    show("UIBlacksmithPopup 0"),
    smith("evolve_02"),
    smith("evolve_03"),
    smith("evolve_04"),
    smith("evolve_05"),
    smith("evolve_06"),
    smith("evolve_07"),
}};

const Production collection{"library", {
    fairy("library_01", eSurprised),
    heroine("library_02"),
    fairy("library_03", eSerious),
    enterHouse(library),
    heroine("library_04"),
    fairy("library_05"),
    ShowOnlyNarration("???", "library_06", Blur::On),
    heroine("library_07"),
    fairy("library_08"),
    ShowCenterWizardNarration("library_09", eNormal, "name_wizard"),
    ShowCenterPlayerNarration("library_10", eNormal, Blur::Off),
    ShowCenterWizardNarration("library_11", eNormal, "name_wizard"),
    heroine("library_12"),
    fairy("library_13"),
    wizard("library_14"),
    heroine("library_15"),
    wizard("library_16"),
    heroine("library_17"),
    wizard("library_18"),
    fairy("library_19"),
    wizard("library_20"),
    fade(),
    alert("도감을 획득하였습니다."),
    heroine("library_21"),
    wizard("library_22"),
    wizard("library_23"),
    fairy("library_24"),
}};

// Contents are unlocked before the equipment tab is pressed. Other scenes keep this order too, so
// that the press comes after the unlock.
const Production gearPages{"the secret of the book", {
    wizard("book_01", eExcitement),
    wizard("book_02", eShame),
    enterHouse(library),
    wizard("book_03"),
    unlockContents(),
    press(control(library, "EquipmentTab")),
    wizard("book_04"),
}};

// Shows the library directly instead of entering it as a house. After the talk the screens are
// closed and the road is shown, which undoes the town view of the first step before the buff store
// opens on its page 1. The wizard's opening line uses the placeholder {0} twice, so both places
// receive the same text.
const Production runaway{"magic runaway", {
    show("town"),
    show(library),
    wizard("{0} {0}!!! 이거봐요!! 대단해요!!!"),
    heroine("runaway_01"),
    wizard("runaway_02"),
    heroine("runaway_03"),
    wizard("runaway_04"),
    heroine("runaway_05"),
    closeScreens(),
    show("road"),
    fade(),
    alert("버프 상점에서 마력폭주를 사용할수 있게되었습니다."),
    show("UIBuffStorePopup 1"),
}};

// The quest popup is opened first. The daily quests are then unlocked in the quest manager, and
// unlockContents runs after that, so it already finds the new state when the tab at index 2 is
// pressed.
const Production achievements{"Achievements", {
    heroine("feats_01", eAbsurd),
    fairy("feats_02", eExcitement),
    fairy("feats_03", eLaugh),
    press(menu("UIQuestButton")),
    alert("퀘스트 업적 오픈되었습니다."),
    call([] { game().QuestManager()->SetUnlockDailyQuest(); }),
    unlockContents(),
    press(control("UIQuestPopup", "TabList", 2)),
}};

// Opens the same popup as the achievements scene but picks the tab at index 1, and has no
// unlocking step of its own.
const Production dailyQuests{"Quests are important", {
    fairy("daily_01", eSurprised),
    fairy("daily_02", eShame),
    press(menu("UIQuestButton")),
    press(control("UIQuestPopup", "TabList", 1)),
    fairy("daily_03"),
}};

// The first caravan has to be in the player's possession before equipFirstCaravan runs, and both
// steps come before page 1 of the map is shown, so that the page opens with a caravan equipped.
// The alert about the caravan follows a few lines later, after the shooter has talked about it.
const Production caravan{"town occupation", {
    warrior("caravan_01", eSerious),
    shooter("caravan_02", eSleepy),
    heroine("caravan_03", eSerious),
    shooter("caravan_04"),
    alert("마을 > 원정 오픈"),
    advanceGuide(),
    enterHouse("UIOccupationMapPopUp"),
    shooterExplains("caravan_05"),
    ShowCenterPlayerNarration("caravan_06", eNormal, Blur::Off),
    topUp(firstCaravan, 1),
    call(equipFirstCaravan),
    show("UIOccupationMapPopUp 1"),
    shooter("caravan_07"),
    shooter("caravan_08"),
    shooter("caravan_09"),
    alert("수레 획득"),
    shooterExplains("caravan_10"),
    shooterExplains("caravan_11"),
    shooterExplains("caravan_12"),
}};
// clang-format on

}  // namespace
}  // namespace script

// The stores of the town and the games of luck.
#include "core/game_manager.h"
#include "data/data_manager.h"
#include "stores/packages/ui_store_popup.h"
#include "story/production/vocabulary.h"
#include "ui/stack/sub_popup_panel.h"

namespace script {
namespace {

// Shared by the letter, roulette and dart scenes, for entering the store and, in the last two, for
// refreshOnResult.
constexpr const char* luckyStore = "UILuckyStorePopup";

Step merchant(const char* text) { return ShowOnlyCutIconNarration(cast::merchant, text); }
// Asks for the blur explicitly, unlike the two helpers around it, which leave it at its default.
// treasures.cpp has its own copy of this helper, so a change here doesn't reach the scenes there.
Step alchemist(const char* text) { return ShowOnlyCutIconNarration(cast::alchemist, text, Blur::On); }
Step stallKeeper(const char* text) { return ShowOnlyCutIconNarration(cast::stallKeeper, text); }

// Fetched on each call, so the popup has to exist by the time a press action runs, not when the
// scene is built.
UIStorePopup& store() { return *game().SubPopupPanel()->m_UIStorePopup; }

// Finds the tab by the quest keyword in the store data instead of a fixed number, so the tabs may
// be reordered freely. The keyword equals the title of the supplies scene.
int suppliesTab() {
    const auto& tabs = game().DataManager()->serializableStoreData.datas;
    // The distance from the start is the index: a match in the third entry gives 2. Without a
    // match it would equal the number of tabs, which is no tab, so the keyword has to stay in the
    // data.
    return int(std::ranges::find(tabs, "supply arrival", &StoreData::unlock_quest_keyword) - tabs.begin());
}

// clang-format off
const Production backStreet{"backstreet store", {
    warrior("alley_01", eSurprised),
    heroine("alley_02"),
    warrior("alley_03"),
    heroine("alley_04", eAbsurd),
    warrior("alley_05", eShame),
    wizard("alley_06", eDifficulty),
    warrior("alley_07", eLaugh),
    enterHouse("UIBackStreetStorePopup"),
    merchant("이봐 이곳은 처음인가요?"),
    heroine("alley_08"),
    merchant("alley_09"),
    merchant("alley_10"),
    merchant("alley_11"),
    merchant("원하는게 없으면 루비를 소모해 리셋해보게."),
    heroine("alley_12"),
    merchant("alley_13"),
    fairy("alley_14"),
}};

// The shake and the bang come before anyone speaks. The store is announced first and entered
// afterwards, and the later lines are spoken inside it.
const Production potions{"postion store", {
    shake(),
    ShowOnlyNarration("", "펑!!", Blur::On),
    alchemist("potion_01"),
    wizard("potion_02", eSorry),
    alchemist("potion_03"),
    wizard("potion_04", eShame),
    alchemist("potion_05"),
    alchemist("요즘은 마력이 있는 사람이 귀하다보니\n내 특별히 자네는 하루에 5번씩은 만들 수 있는 권한을 주겠네"),
    wizard("potion_06", eExcitement),
    alert("마을 > 포션상점 오픈"),
    enterHouse("UIPotionStorePopup"),
    alchemist("potion_07"),
    alchemist("potion_08"),
    alchemist("potion_09"),
    alchemist("potion_10"),
    warrior("potion_11"),
    alchemist("potion_12"),
}};

// Contents are unlocked before the alert and before the event store is shown. This store is opened
// with show, not entered as a house.
const Production festival{"village festival", {
    stallKeeper("festival_01"),
    heroine("festival_02", eSurprised),
    stallKeeper("festival_03"),
    heroine("festival_04", eExcitement),
    stallKeeper("festival_05"),
    unlockContents(),
    alert("이벤트 상점이 오픈되었습니다."),
    stallKeeper("festival_06"),
    show("UIEventStorePopup"),
    heroine("festival_07"),
}};

// Here the marker is released after the store has been entered; the roulette and dart scenes
// release it beforehand.
const Production letter{"Lucky Store", {
    markerAtHero("TutorialLuckyPost"),
    alert("행운의 편지를 획득하였습니다."),
    heroine("letter_01", eDifficulty),
    wizard("letter_02", eSurprised),
    wizard("letter_03", eExcitement),
    heroine("letter_04", eAbsurd),
    wizard("letter_05", eLaugh),
    enterHouse(luckyStore),
    releaseMarker(),
    alert("행운상점의 행운의 편지를 이용할 수 있습니다."),
}};

// Unlocking follows the entry, so it happens with the store already open, and the refresh on a
// result is set up as the last step.
const Production roulette{"lucky roulette", {
    markerAtHero("TutorialLuckyPost"),
    alert("행운의 편지를 획득하였습니다."),
    heroine("roulette_01", eAnnoying),
    fairy("roulette_02", eSurprised),
    fairy("roulette_03", eExcitement),
    releaseMarker(),
    advanceGuide(),
    alert("행운상점 > 룰렛 오픈"),
    enterHouse(luckyStore),
    unlockContents(),
    fairy("roulette_04"),
    refreshOnResult(luckyStore),
}};

const Production darts{"lucky dart", {
    markerAtHero("TutorialLuckyDart"),
    heroine("dart_01", eShouting),
    wizard("dart_02", eSurprised),
    wizard("dart_03", eLaugh),
    alert("행운의 상점 > 다트 오픈"),
    releaseMarker(),
    enterHouse(luckyStore),
    unlockContents(),
    refreshOnResult(luckyStore),
}};

// Both presses bring their own action, which calls the store popup directly with the tab looked up
// at that moment. The purchase sits inside once but the opening doesn't, so the store can be shown
// again without a second forced purchase.
const Production supplies{"supply arrival", {
    fairy("supplies_01", eExcitement),
    unlockContents(),
    press(menu("StoreButton"), [] { store().ShowPopup(suppliesTab()); }),
    once({
        press(control("UIStorePopup", "PurchaseButton"), [] { store().ForcePurchase(suppliesTab()); }),
    }),
    fairy("supplies_02"),
}};
// clang-format on

}  // namespace
}  // namespace script

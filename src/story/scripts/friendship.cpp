// Favorability and the awakening of memories.
#include "core/game_manager.h"
#include "favorability/ui_favorability_popup.h"
#include "favorability/ui_favorability_popup_awakening.h"
#include "story/production/vocabulary.h"
#include "ui/stack/sub_popup_panel.h"

namespace script {
namespace {

// Introduces favorability and the awakening of memories. Both scenes open the hub first, because
// the button that openFavorability points at belongs to it.
constexpr const char* screen = "UIFavorabilityPopup";
// Both count from 0: the hub has the heroine at 0 and the fairy at 1, so 2 is the first companion,
// and 3 is the fourth child of FavorabilityMenu.
constexpr int wizardPage = 2, awakeningTab = 3;

Step clerk(const char* text) { return ShowOnlyCutIconNarration(cast::clerk, text); }
Step openFavorability() { return press(control("UICharacterTotalPopup", "FavorabilitySwitchButton")); }

void fillUpPieces() {
    game().SubPopupPanel()->m_UIFavorabilityPopup->FavorabilityPopup_Awakening().MakePossibleAwakenState();
}

// clang-format off
const Production favorability{"favorability", {
    clerk("favor_01"),
    clerk("favor_02"),
    heroine("favor_03", eDifficulty),
    clerk("favor_04"),
    openHub(),
    openFavorability(),
    clerk("favor_05"),
    clerk("favor_06"),
    clerk("favor_07"),
    clerk("favor_08"),
    clerk("favor_09"),
    heroine("favor_10", eShame),
    clerk("favor_11"),
}};

// fillUpPieces runs before the arrows on the item and AwakenButton, to make the awakening
// possible. The steps up to the tab stay outside once, so a restarted scene still opens it, skips
// the awakening and goes on with awaken_07.
const Production awakening{"memory awakening", {
    show("town"),
    wizard("awaken_01", eSadness),
    heroine("awaken_02"),
    wizard("awaken_03", eSerious),
    alert("호감도 > 기억각성 오픈"),
    press(menu("TownButton")),
    openHub(),
    hubCharacter(wizardPage),
    openFavorability(),
    press(control(screen, "FavorabilityMenu", awakeningTab)),
    once({
        call(fillUpPieces),
        wizard("awaken_04"),
        press(control(screen, "MagicCircle/Item/Content")),
        wizard("awaken_05"),
        wizard("awaken_06", eSerious),
        press(control(screen, "AwakenButton")),
    }),
    wizard("awaken_07", eSurprised),
    heroine("awaken_08"),
    fairy("awaken_09", eExcitement),
    wizard("awaken_10", eLaugh),
    alert("호감도 > 기억각성 모든 멤버 오픈"),
    wizard("awaken_11", eLaugh),
}};
// clang-format on

}  // namespace
}  // namespace script

/*
 * Turns a touch on a menu button into a visit to the place named by `to_`, and ties the button's
 * red dot to `somethingWaitsAt` for the same name. One string thus drives both, and it has to
 * match a row in the table of marks for a dot to appear.
 */
#include "battle/hud/main/menu_entry.h"

#include "battle/hud/main/waiting_marks.h"
#include "battle/in_game_manager.h"
#include "core/game_manager.h"
#include "core/sound_manager.h"
#include "engine/scene/kinds.h"
#include "engine/scene/settings.h"
#include "engine/widgets/button.h"
#include "ui/navigation.h"
#include "ui/widgets/control_look.h"

using namespace engine;

COMPONENT(MenuEntry);
COMPONENT(UICharacterButton);
COMPONENT(UIInventoryButton);

void openFromMenu(const std::string& place) {
    playSelectSound();
    goTo(game().InGameManager()->IsOnAutoBossChallange() ? "UIAutoChallangeNoticePopup" : place);
}

void MenuEntry::settings(Settings& s) { s("to", to_); }

void MenuEntry::onCreated() {
    // Both lambdas read `to_` when they run, not when they are made.
    node().get<Button>()->clicked.add(this, [this] { openFromMenu(to_); });
    watchState(node(), [this] { return waitingIf(somethingWaitsAt(to_)); });
}

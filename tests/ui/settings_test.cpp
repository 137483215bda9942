/*
 * Drives the settings popup through its controls and checks the stored music preference and the
 * order in which the back key closes things.
 */
#include "core/language_panel.h"
#include "engine/widgets/toggle.h"
#include "ui/battle_screen.h"
#include "ui/navigation.h"

using namespace engine;

TEST_F(BattleScreen, SettingsAreStored) {
    preferences().setNumber("TurnSoundBGM", 0);
    stack.ShowPopup("UISettingPopup");
    // The selected index is the opposite of the stored number: 0 shows as index 1, and choosing
    // index 0 stores 1.
    auto& music = *findControl("UISettingPopup", "BGM/OnOFF")->get<ToggleGroup>();
    EXPECT_EQ(music.selected(), 1);
    music.select(0);
    EXPECT_EQ(preferences().number("TurnSoundBGM", 0), 1);

    // The back key closes the language panel first.
    pressControl("UISettingPopup", "LanguageButton");
    pressBack();
    EXPECT_EQ(open(), Names{"UISettingPopup"});
    pressBack();
    EXPECT_EQ(open(), Names{});
}

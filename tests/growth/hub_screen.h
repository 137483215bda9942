/*
 * Gives the growth tests a hub popup over a battle, with references to the save, the tables and
 * the modifiers. Controls are found by screen name and path, and pressed as a player would press
 * them. Items are counted and set through the same two helpers, so a test can state an exact
 * stock.
 */
#pragma once
#include "battle/in_game_manager.h"
#include "battle/units/in_game_character_manager.h"
#include "battle/units/vesperin.h"
#include "engine/base/random.h"
#include "growth/hub/ui_character_total_popup.h"
#include "items/item_manager.h"
#include "items/purchase/cost.h"
#include "save/saved_bonuses.h"
#include "save/user_manager.h"
#include "ui/battle_screen.h"
#include "ui/navigation.h"

/// The character hub over a running battle, operated by the names of its controls.
struct HubScreen : BattleScreen {
    UserManager& saved = *game().UserManager();
    DataManager& data = *game().DataManager();
    NumericalControlManager& modifiers = *game().NumericalControlManager();
    InGameManager& battle = *game().InGameManager();
    UICharacterTotalPopup& hub = *panel.m_UICharacterTotalPopup;

    // A fixed seed makes chance results repeat from run to run.
    HubScreen() { engine::dice().reseed(1); }

    engine::Node& at(const std::string& path) {
        engine::Node* found = findControl("UICharacterTotalPopup", path);
        // Throwing with the path names the missing control, where a null pointer would only crash.
        if (!found) throw std::runtime_error("the hub has no " + path);
        return *found;
    }
    std::string text(const std::string& path) { return at(path).get<engine::Text>()->text(); }
    void press(const std::string& path, const char* screen = "UICharacterTotalPopup") {
        EXPECT_TRUE(pressControl(screen, path)) << path;
    }
    void confirm() { press("ConfirmButton", "UINoticePopup"); }

    int count(int itemId) { return int(Cost::owned(*data.GetItemData(itemId))); }
    // Sets the stock and does not add to it: with 7 owned, own(id, 3) adds -4.
    void own(int itemId, int amount) { saved.m_UserItemData.AddItem(data.GetItemData(itemId), amount - count(itemId)); }
};

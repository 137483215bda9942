#pragma once
#include "../ui/battle_screen.h"
#include "items/item_manager.h"
#include "items/purchase/cost.h"
#include "save/user_manager.h"
#include "ui/navigation.h"

/// The battle scene with a clock that stands at Wednesday, 4 June 2025, 10:00 UTC until a test moves it.
struct StoreScreen : BattleScreen {
    static constexpr int gold = 310000, ruby = 310001, townCoin = 310002, arenaCoin = 310003, stone = 340005;
    static constexpr int64_t hour = 3600, midnight = 1749081600;
    ItemManager& items = *game().ItemManager();
    UserManager& saved = *game().UserManager();
    int64_t now = midnight - 14 * hour;

    StoreScreen() {
        setTimeZone("UTC");
        wallClock = [this] { return now; };
    }
    double owned(int id) const { return Cost::owned(*items.GetItemData(id)); }
    void own(int id, int amount) {
        Cost::item(id, owned(id)).pay();
        if (amount) items.AddItem(items.GetItemData(id), amount);
    }
    /// One of the cards or buttons of a list.
    static engine::Node& entry(const std::string& screen, const std::string& list, size_t index) {
        return *findControl(screen, list)->children().at(index);
    }
    /// False when a player could not touch it.
    static bool press(engine::Node* control) {
        auto* button = control->get<engine::Button>();
        if (!control->isVisible() || !button->usable) return false;
        button->press();
        return true;
    }
    static const std::string& textOf(const engine::Node& below, const std::string& path) {
        return below.find(path)->first<engine::Text>()->text();
    }
    /// The battle scene anew on the same saved game, as after a restart.
    void reloadScene() {
        engine::scenes().load("InGameScene_Copy", engine::Scenes::Mode::Single);
        const engine::Part<engine::Component> old = game().SubPopupPanel();
        for (int tries = 0; tries < 50 && old; tries++) run(0.1f);
        run(0.2f);
        game().UIManager()->CloseAllPopup();
    }
};

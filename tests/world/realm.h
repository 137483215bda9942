/*
 * Gives tests direct references to the managers, the occupation map and the balances in the save,
 * and lets them move time. Time has two parts here: `now`, which the wall clock reads, and the
 * frames in which the game notices the change, so a helper that moves the clock also plays frames.
 */
#pragma once
#include "battle/battle_field.h"
#include "core/time_manager.h"
#include "data/data_manager.h"
#include "items/item_manager.h"
#include "ui/navigation.h"
#include "world/caravan/caravan_manager.h"
#include "world/occupation/occupation_manager.h"
#include "world/occupation/ui_occupation_map_popup.h"
#include "world/town_manager.h"
#include "world/trade/trade_manager.h"

/// The battle scene with the realm's managers, under a wall clock that only the test moves.
struct Realm : BattleField {
    static constexpr int home = 720000, neighbour = 720001;
    DataManager& tables = *game().DataManager();
    OccupationManager& occupation = *game().TownManager()->OccupationManager();
    CaravanManager& caravan = *game().TownManager()->CaravanManager();
    TradeManager& trade = *game().TownManager()->TradeManager();
    UIOccupationMapPopUp& map = *game().SubPopupPanel()->m_UIOccupationMapPopUp.get();
    UserGoodsData::Balance &food = saved.m_UserGoodsData.CaravanFood, &coins = saved.m_UserGoodsData.OccupationCoin;
    // Takes the clock's value before the constructor body replaces the clock with one that reads
    // this field.
    int64_t now = wallClock();

    Realm() {
        wallClock = [this] { return now; };
        // Without random events on the road, caravan trips run the same way each time.
        for (auto& odds : tables.serializableTradeMovingToTownEventData.datas) odds.occurs_event_percent = 0;
    }
    /// A frame a second.
    void pass(int seconds) {
        for (int i = 0; i < seconds; i++) now++, engine::playFrame(engine::steadyStep);
    }
    void passMidnight() {
        // One second into the next day; the run is longer than a second, so a check made once a
        // second still comes round.
        now = game().TimeManager()->GetTimeStampAddDays(1) + 1;
        run(1.1f);
    }
    void liberate(int townId) {
        const int level = tables.GetOccupationChapterMapData(townId)->target_level;
        for (auto* site : tables.GetOccupationStageMapDatasToOccupationChapterLevel(level))
            occupation.AddRewardStage(site);
        // AddRewardStage opens the map, which would otherwise stay in front of the test.
        map.ClosePopup();
    }
    engine::Node& control(const std::string& path) { return *findControl("UIOccupationMapPopUp", path); }
    bool press(const std::string& path) { return pressControl("UIOccupationMapPopUp", path); }
    std::string words(const std::string& path) { return control(path).first<engine::Text>()->text(); }
};

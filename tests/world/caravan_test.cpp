/*
 * Tests the trading caravan: its cargo slots, parts and wagons, the route search, and trips with
 * their food, events and saved state. The tests change the live data tables to get round numbers,
 * then drive the caravan directly or through the map's controls. Time moves only as the tests
 * advance it, one second at a time for road events. A trip's progress lives in the save, so
 * calling Setup again stands for a restart.
 */
#include "world/realm.h"

using enum ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE;

struct Caravan : Realm {
    // This is the game's own table, so a changed duration or list of neighbours takes effect on
    // the next trip or search.
    std::vector<OccupationChapterMapData>& towns = tables.serializableOccupationChapterMapData.datas;

    std::vector<int> cargo() {
        std::vector<int> counts;
        for (auto& slot : saved.m_UserCaravanData.m_TradeInventoryList) counts.push_back(slot.target_item_count);
        return counts;
    }
    UserDetailItemData& equipPart(int id, ECARAVAN_EQUIPMENT_SET_EFFECT_ABILITY_TYPE set) {
        game().ItemManager()->AddItem(tables.GetItemData(id), 1);
        auto& part = static_cast<UserDetailCaravanEquipItemData&>(*game().ItemManager()->GetUserDetailItemData(id));
        // The set is chosen before equipping, so that the part already counts towards it when it
        // goes on.
        part.caravan_equipment_set_effect_abliity_type = set;
        game().ItemManager()->EquipItem(part);
        return part;
    }
    // The ASSERT inside needs a function returning void, and on failure it leaves only this
    // helper, not the test that called it.
    void departOnATripOf(float cost) {
        towns[1].duration_of_time_amount = cost;
        ASSERT_TRUE(caravan.SetCaravanMoveChapter(neighbour));
    }
    /// Each second brings this one event.
    void onlyEvent(float TradeMovingToTownEventData::*weight) {
        using Odds = TradeMovingToTownEventData;
        // The order matters: every weight is cleared first and the chosen one is raised last,
        // otherwise it would be wiped with the others.
        for (Odds& odds : tables.serializableTradeMovingToTownEventData.datas) {
            odds.interrimdeal_percent = odds.findbox_percent = odds.tollpayment_percent = 0;
            odds.rescue_percent = odds.findshortcut_percent = 0;
            odds.*weight = odds.occurs_event_percent = 100;
        }
    }
};

TEST_F(Caravan, CargoFillsItsSlotsFromTheFrontAndEmptiesThemFromTheBack) {
    TradeItemData& good = tables.serializableTradeItemData.datas[0];
    good.slot_max_weight = 10;
    good.weight = 1;
    caravan.PurchasedTradeItem(good, 25);
    caravan.PurchasedTradeItem(good, 7);
    // 25 pieces fill slots of 10, 10 and 5. The next 7 first top up the third slot by 5, and the
    // last 2 open a fourth.
    EXPECT_EQ(cargo(), (std::vector{10, 10, 10, 2}));
    // Four slots of 10 hold 40, and 32 are loaded, so 8 still fit although 100 were asked for.
    EXPECT_EQ(caravan.CheckCanPurchaseCount(good, 100), 8) << "the first wagon has four slots";
    caravan.RemoveTradeItem(good, 14);
    // Taking 14 from the back empties the slots of 2 and 10 and takes 2 more from the second.
    EXPECT_EQ(cargo(), (std::vector{10, 8}));
    good.weight = 5;
    // At weight 5 the 18 pieces weigh 90, and the 10 left take two more.
    EXPECT_EQ(caravan.CheckCanPurchaseCount(good, 100), 2) << "90 of 100 are loaded";
}

TEST_F(Caravan, PartsRaiseItsStatsAndTwoOfASetTheHeroines) {
    const double damage = hero.status.damage;
    UserDetailItemData& handle = equipPart(371009, CESEAT_STRONG);
    EXPECT_FLOAT_EQ(caravan.MoveSpeed(), 1.4f);
    // One part of a set has no set effect yet; the second matching part below brings it.
    EXPECT_EQ(hero.status.damage, damage);
    equipPart(372000, CESEAT_STRONG);
    equipPart(373000, CESEAT_NONE);
    EXPECT_EQ(caravan.GrossWeight(), 120);
    EXPECT_GT(hero.status.damage, damage);
    game().ItemManager()->ReinforceItem(static_cast<UserDetailReinforceableItem&>(handle));
    // Reinforcing raises the part's own bonus by a tenth, from 0.4 to 0.44.
    EXPECT_FLOAT_EQ(caravan.MoveSpeed(), 1.44f);
    game().ItemManager()->UnEquipItem(handle);
    // Without the handle only one part of the set is left, so speed and damage both return to
    // where they began.
    EXPECT_EQ(caravan.MoveSpeed(), 1);
    EXPECT_EQ(hero.status.damage, damage);
}

TEST_F(Caravan, ACompanionsSetRaisesHerDamage) {
    const Character& wizard = *battle.CharacterManager->GetCharacter(*tables.GetCharacterData(firstCompanionId));
    const double damage = wizard.status.damage;
    equipPart(371000, CESEAT_RECOGNITION);
    equipPart(372000, CESEAT_RECOGNITION);
    EXPECT_NEAR(wizard.status.damage / damage, 1.05, 1e-6);
}

TEST_F(Caravan, AWagonCostsCoinsAndCapacityDoesNotShrink) {
    const CaravanItemData& wagon = tables.serializableCaravanItemData.datas[1];
    map.ShowTardePanel(nullptr);
    ASSERT_TRUE(press("CaravanEquipmentButton") && press("370001"));
    // Each pair fails by exactly one: first the trade level with enough coins, then the coins with
    // enough level. Pressing the equip button afterwards must not help either.
    const std::pair<int, double> refused[] = {{wagon.need_trade_level - 1, wagon.price},
                                              {wagon.need_trade_level, wagon.price - 1}};
    for (auto [level, purse] : refused) {
        saved.m_UserTradeData.trade_level = level;
        coins = purse;
        press("GaragePanel/PurchaseButton");
        press("EquipmentButton");
        EXPECT_EQ(coins, purse);
        EXPECT_EQ(caravan.EquippedCaravanItemData()->id, 370000);
    }
    // The trade level still stands at the required value from the second refused case, so only the
    // coins are missing.
    coins = wagon.price;
    press("GaragePanel/PurchaseButton");
    press("EquipmentButton");
    EXPECT_EQ(coins, 0);
    EXPECT_EQ(caravan.EquippedCaravanItemData(), &wagon);
    caravan.EquipCaravan(370000);
    // Back in the first wagon the larger capacity remains, while the speed is that of the first
    // wagon again.
    EXPECT_EQ(caravan.GrossWeight(), wagon.gross_weight);
    EXPECT_EQ(caravan.MoveSpeed(), 1);
}

TEST_F(Caravan, TheRouteSearchTakesACheaperParentButKeepsItsFirstCost) {
    // A diamond: the dear town comes first in the list of neighbours. The far end lies in the third kingdom.
    towns = {{.id = 1, .target_world = 1, .neighboring_town_ids = {2, 3}},
             {.id = 2, .target_world = 1, .duration_of_time_amount = 100, .neighboring_town_ids = {1, 4}},
             {.id = 3, .target_world = 1, .duration_of_time_amount = 10, .neighboring_town_ids = {1, 4}},
             {.id = 4, .target_world = 3, .duration_of_time_amount = 5},
             {.id = 5, .target_world = 1}};
    auto& tolls = tables.serializableOccupationMapReferenceData.tollfeedatas;
    tolls.clear();
    const Route route = GetPath(1, 4);
    ASSERT_EQ(route.size(), 3);
    EXPECT_EQ(route[1].chapter->id, 3);
    // The route runs through town 3, yet the cost is still the one recorded when town 4 was first
    // reached through town 2: 100 + 5 + 50 for the border. Through town 3 it would add up to 65.
    EXPECT_EQ(route[2].origincost, 100 + 5 + 50);
    tolls = {{EMONSTER_TRIBE_TYPE::MTT_LION, {}}};
    // With an entry in the toll table the 50 for the border disappears, leaving 100 + 5.
    EXPECT_EQ(GetPath(1, 4).back().origincost, 105);
    // Nothing leads to town 5. A route from a town to itself is empty too, so callers cannot tell
    // the two apart by the result.
    EXPECT_TRUE(GetPath(1, 5).empty());
    EXPECT_TRUE(GetPath(1, 1).empty());
}

TEST_F(Caravan, ATripNeedsFoodEatsItAndEndsInAReport) {
    towns[1].duration_of_time_amount = 60;
    map.ShowTardePanel(nullptr);
    press("720001/ChapterBtn");
    // A trip of 60 needs 60 food at departure, so 59 must be refused.
    food = 59;
    press("MoveButton");
    EXPECT_FALSE(caravan.IngCaravanMove());
    food = 100;
    press("MoveButton");
    pass(30);
    // Food is eaten along the way, one per second, and not taken at the start.
    EXPECT_EQ(food, 70);
    const engine::Vec2 halfway = (control("720000").position() + control("720001").position()) / 2;
    EXPECT_LT((control("UICaravan").position() - halfway).length(), 10);

    map.ClosePopup();
    pass(30);
    // After exactly 60 seconds the caravan is still moving; it arrives with the next second, even
    // though the map is closed.
    EXPECT_TRUE(caravan.IngCaravanMove());
    pass(1);
    EXPECT_EQ(saved.m_UserCaravanData.cur_caravan_chapter_id, neighbour);
    map.ShowPopup();
    ASSERT_TRUE(press("LogButton")) << "the report has waited";
    EXPECT_EQ(game().UIManager()->m_UICallBackFuncList.back().Name, "UIEventLogListPopup");
}

TEST_F(Caravan, ASavedTripGoesOnAfterARestart) {
    towns[1].duration_of_time_amount = 300;
    UserCaravanData& trip = saved.m_UserCaravanData;
    trip.ing_move_chapter = true;
    trip.target_caravan_chapter_id = neighbour;
    // 100 seconds of the 300 are already over, so one more second leaves 199.
    trip.start_move_timestamp = now - 100;
    trip.arrive_timestamp = now + 200;
    caravan.Setup();
    pass(1);
    EXPECT_EQ(caravan.CurrentEstimatedTime(), 199);

    // Now the arrival time has passed while the game was away, so Setup itself has to finish the
    // trip.
    now += 1000;
    caravan.Setup();
    EXPECT_EQ(trip.cur_caravan_chapter_id, neighbour);
    EXPECT_TRUE(control("OFFlineText").isShown());
}

TEST_F(Caravan, AShortcutShortensWhatIsLeft) {
    departOnATripOf(300);
    pass(100);
    caravan.ReduceMoveToTownTime(30);
    caravan.Setup();  // only what is saved counts
    // 300 - 100 - 30 = 170. Setup reads the trip from the save again, so a shortcut kept only in
    // memory would be lost here.
    EXPECT_EQ(caravan.CurrentEstimatedTime(), 170);
}

TEST_F(Caravan, RoadEventsPayAndAreLoggedButNotATollThatCannotBePaid) {
    using Odds = TradeMovingToTownEventData;
    const Odds& odds = tables.serializableTradeMovingToTownEventData.datas[0];
    departOnATripOf(300);
    // The toll comes twice. At first there are no coins, so it is neither paid nor logged; after
    // the deal has brought some, it is.
    for (auto event : {&Odds::tollpayment_percent, &Odds::interrimdeal_percent, &Odds::tollpayment_percent,
                       &Odds::rescue_percent, &Odds::findbox_percent}) {
        onlyEvent(event);
        pass(1);
    }
    EXPECT_EQ(coins, odds.interrimdeal_coin_amount - odds.tollpayment_coin_amount);
    EXPECT_EQ(trade.CurExperience(), odds.trade_leve_exp_amount);
    // Four of the five events are logged, on top of one entry that is not from these events.
    ASSERT_EQ(caravan.MoveTownEventList().size(), 1 + 4);
    // A brace left in the text would mean a placeholder that was not filled in.
    for (const EventLog& line : caravan.MoveTownEventList()) EXPECT_EQ(line.logExplain.find('{'), std::string::npos);
}

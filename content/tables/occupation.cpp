// The map of towns that the demon army holds: twenty towns with four places each.
#include "levels.h"
#include "realm.h"

// clang-format off
const std::vector<Text> townNames = {
    {"북골", "Drumdale", "太鼓の里"}, {"보리나루", "Maltferry", "麦の渡し"},
    {"해바라기 마을", "Sunflower End", "ひまわり村"}, {"깃발터", "Bannerfield", "旗の原"},
    {"갈기성", "Manehold", "たてがみ城"},
    {"솜사탕 언덕", "Candyfloss Hill", "綿あめの丘"}, {"부채골", "Fanborough", "扇の里"},
    {"꿀샘", "Honeywell", "蜜の泉"}, {"젤리만", "Jelly Bay", "ゼリー湾"}, {"코코아항", "Cocoaport", "ココア港"},
    {"장미문", "Rosegate", "薔薇門"}, {"이끼촌", "Mosswick", "苔の村"}, {"안개찻집", "Mistle Inn", "霧の茶屋"},
    {"씨앗장터", "Seedmarket", "種の市"}, {"바늘숲", "Needlewood", "針の森"},
    {"양초골목", "Candle Row", "ろうそく小路"}, {"거울호수", "Mirrormere", "鏡の湖"},
    {"먹물우물", "Inkwell", "墨の井戸"}, {"까마귀둥지", "Crow's Nest", "鴉の巣"},
    {"가면시장", "Mask Market", "仮面の市"},
};
// clang-format on

namespace {

using namespace itemId;

// In the order of the worlds, and so of the towns: the first towns in townNames belong to the
// first kingdom here.
const Text kingdoms[] = {{"용기왕국", "Lion Kingdom", "勇気の王国"},
                         {"달콤왕국", "Sweet Kingdom", "お菓子の王国"},
                         {"가시왕국", "Thorn Kingdom", "茨の王国"},
                         {"어둠왕국", "Dark Kingdom", "闇の王国"}};
// The order is shared by placeIcons, by firstRewards below and by the values of EOCCUPATION_TYPE,
// since one index serves for all of them. Moving a place means moving it everywhere.
const Text places[] = {{"마왕군 주둔지", "Garrison", "魔王軍の駐屯地"},
                       {"상업 거리", "Trade Street", "商いの町"},
                       {"특산물 창고", "Specialty Store", "特産品の町"},
                       {"유적지", "Ruins", "遺跡"}};
// The icon's name is also the key of the place's texts.
const char* const placeIcons[] = {"place-garrison", "place-trade", "place-store", "place-ruins"};

}  // namespace

// Builds the map from the top down, with kingdoms, then towns, then the four places of each town,
// and closes with the reference tables for levels and tolls. A town's number decides nearly
// everything about it: its id, kingdom, neighbours, time and rewards.
void addOccupation(Content& c) {
    Tables& t = c.tables;
    for (int world = 0; world < 4; world++) {
        WorldMapData& row = add(t.serializableOccupationWorldMapData);
        row.id = row.target_level = world + 1;
        row.icon_name = "icon_type_S" + std::to_string(world + 1);
        row.textcode_name = c.texts.name("occupation_world_" + std::to_string(world + 1), kingdoms[world]);
        row.textcode_explain = c.texts.explain("occupation_world_" + std::to_string(world + 1), kingdoms[world]);
    }
    const int count = int(townNames.size());
    for (int i = 0; i < count; i++) {
        OccupationChapterMapData& town = add(t.serializableOccupationChapterMapData);
        town.id = firstTownId + i;
        town.target_level = town.distance_index = i + 1;
        // Whole division groups the towns in their listed order. With five to a kingdom, the sixth
        // town has i = 5 and opens world 2, and the twentieth falls in world 4.
        town.target_world = i / townsPerKingdom + 1;
        town.icon_name = "town";
        const std::string key = "town_" + std::to_string(i + 1);
        town.textcode_name = c.texts.name(key, townNames[size_t(i)]);
        town.textcode_explain = c.texts.explain(key, townNames[size_t(i)]);
        // From 50 for the first town to 240 for the twentieth.
        town.duration_of_time_amount = float(50 + 10 * i);
        // One long road, with a short cut between the first towns of neighbouring kingdoms.
        if (i > 0) town.neighboring_town_ids.push_back(town.id - 1);
        // The last town has no next one. Roads are written down at both ends, so a change here
        // needs its match in the line above, or a road would lead only one way.
        if (i + 1 < count) town.neighboring_town_ids.push_back(town.id + 1);
        // The short cut back to the kingdom before. With five towns to a kingdom, the town at i =
        // 5 is joined to 4 and 6 by the road and to 0 and 10 by short cuts.
        if (i % townsPerKingdom == 0 && i >= townsPerKingdom)
            town.neighboring_town_ids.push_back(town.id - townsPerKingdom);
        // The same short cut seen from its other end. The last kingdom has nothing ahead, and the
        // test against count keeps it from pointing to a town that does not exist.
        if (i % townsPerKingdom == 0 && i + townsPerKingdom < count)
            town.neighboring_town_ids.push_back(town.id + townsPerKingdom);

        for (int place = 0; place < 4; place++) {
            // Counts the places across all towns, from 0 to 79. Ids, levels and rewards grow with
            // it, so within a town too each place is a little harder and richer than the one
            // before.
            const int number = 4 * i + place;
            OccupationStageMapData& site = add(t.serializableOccupationStageMapData);
            site.id = 730000 + number;
            site.target_level = number + 1;
            // An odd start plus an even step is always odd, so the level can't be a multiple of
            // ten, where chapters end. It runs from 331 to 331 + 8 * 79 = 963.
            site.target_boss_stage_level = 331 + 8 * number;  // never the last stage of a chapter
            site.target_dungeon_type = EDUNGEON_TYPE::DT_NONE;
            site.target_occupation_type = EOCCUPATION_TYPE(place);
            site.target_chapter = town.target_level;
            site.target_world = town.target_world;
            site.icon_name = placeIcons[place];
            // Keyed by the kind of place and not by the town, so all twenty garrisons share one
            // name and one explanation.
            site.textcode_name = c.texts.name(site.icon_name, places[place]);
            site.textcode_explain = c.texts.explain(site.icon_name, places[place]);
            site.continue_reward_caravan_food = 40 + 2 * number;
            // The worth of two hundred kills at the level of the place's boss, so this reward
            // keeps step with what the road pays there.
            site.continue_reward_gold = roundPrice(200 * goldOfAKill(site.target_boss_stage_level));
            // Each town outfits the caravan: food for a few trips and coins for a load.
            const std::pair<int, double> firstRewards[] = {{caravanFood, 300},
                                                           {occupationCoin, 250 + 40 * number},
                                                           {occupationCoin, 250 + 40 * number},
                                                           {ruby, 100}};
            // The pair is taken apart into two fields of the row. In the first town the trade
            // street gives 250 + 40 * 1 = 290 coins and the store 330.
            std::tie(site.first_reward_item_id, site.first_reward_item_amount) = firstRewards[place];
            site.continue_reward_caravan_food_duration = site.continue_reward_gold_duration = 86400;
        }
    }
    auto& reference = t.serializableOccupationMapReferenceData;
    const int sites = 4 * count;
    // Bands of ten with both ends included: 0 to 9, 10 to 19 and so on. The test is <= so that the
    // full count of 80 gets a band too, which makes nine levels; the last is 80 to 89 with 4500
    // and 40.
    for (int level = 1, from = 0; from <= sites; level++, from += 10)
        reference.leveldatas.push_back({level, from, from + 9, 500 * level, 5 * (level - 1)});
    for (int start = 0; start < 4; start++) {
        auto& row = reference.tollfeedatas.emplace_back();
        row.start_type = EMONSTER_TRIBE_TYPE(start);
        // The place in the list is the kingdom of arrival. The toll is 60 for each kingdom of
        // distance, the same both ways: nothing within one kingdom, 180 from the first to the
        // last.
        for (int end = 0; end < 4; end++) row.tollfeeList.push_back(60 * std::abs(start - end));
    }
}

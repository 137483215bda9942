#pragma once

/// The items that code and tables name one by one. Their rows are in `content/tables/goods.cpp` and `scrolls.cpp`.
namespace itemId {

// clang-format off
// Currencies.
constexpr int gold = 310000, ruby = 310001, townCoin = 310002, arenaCoin = 310003, occupationCoin = 310004,
              demonCoin = 310005, caravanFood = 310006;
// Materials.
constexpr int memoryPiece = 340000, magicStonePiece = 340001, cardPiece = 340004, transcendentalStone = 340005,
              magicCube = 340010, furnaceFuel = 340012, substitute = 340019, fairyFeather = 340101, primrosePetal = 340102;
// Tickets that let the player in.
constexpr int raidTicket = 340002, labyrinthTicket = 340003, brewingTicket = 340006, dart = 340007,
              rouletteTicket = 340008, slotMachineTicket = 340009;
// Tickets for one draw each.
constexpr int equipmentDraw = 340013, fairyGearDraw = 340014, caravanPartDraw = 340015, magicStoneDraw = 340016,
              essenceDraw = 340017, breakthroughDraw = 340018;
// The first of several ratings, whose ids follow one by one.
constexpr int whetstone = 356000, breakthroughScroll = 356100, rapidBattleScroll = 356200,
              ancientGearScroll = 358000, ancientAccessoryScroll = 358010, godsBag = 359000;
constexpr int foodBag = 357000, rubyBag = 357001, townCoinBag = 357002, memoryBag = 357003;
// clang-format on

}  // namespace itemId

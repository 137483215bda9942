/*
 * Declares one function for each family of pictures, and gallery, which calls them and returns the
 * joined album. They share one signature so that gallery.cpp can hold them in a table of plain
 * function pointers. What a function finds in its album depends on where it is called: those in
 * the table start with an empty one, the later ones get what has been gathered so far.
 */
#pragma once
#include "kit/album.h"
#include "kit/palette.h"

// Everything there is to draw. A new family of pictures is a function here and a row in gallery.cpp.
namespace art {

// The order of the declarations has no effect; the order in gallery.cpp does.
void drawFrames(Album& album);
void drawWidgets(Album& album);
void drawTheatre(Album& album);
void drawFeelings(Album& album);
void drawCurtain(Album& album);

void drawEquipmentIcons(Album& album);
void drawThingIcons(Album& album);
void drawMenuIcons(Album& album);
void drawTradeIcons(Album& album);
void drawPlaceIcons(Album& album);
void drawKingdomIcons(Album& album);
void drawSortIcons(Album& album);
void drawJewelleryIcons(Album& album);
void drawFairyGearIcons(Album& album);
void drawCaravanIcons(Album& album);
void drawStepIcons(Album& album);
void drawSkillIcons(Album& album);
// Unlike the icon families around it, this one is called after the merge and is handed the full
// album rather than an empty one.
void drawFaceIcons(Album& album);
void drawCostumeIcons(Album& album);
void drawEmblemIcons(Album& album);
void drawStoryIcons(Album& album);
void drawHouseIcons(Album& album);
void drawGoodsIcons(Album& album);
void drawBelongingIcons(Album& album);
void drawBoostIcons(Album& album);
void drawFlowerIcons(Album& album);
// Called right after drawFaceIcons on the same album, so the face icons are already there.
void drawCardIcons(Album& album);
void drawChanceIcons(Album& album);

void drawPeople(Album& album);
void drawIllustrations(Album& album);
void drawLion(Album& album);
void drawCub(Album& album);
void drawHyena(Album& album);
void drawRhino(Album& album);
void drawCenturion(Album& album);
void drawCookie(Album& album);
void drawGummy(Album& album);
void drawBonbon(Album& album);
void drawWaffle(Album& album);
void drawGateau(Album& album);
void drawThornling(Album& album);
void drawToadstool(Album& album);
void drawCactus(Album& album);
void drawStump(Album& album);
void drawStag(Album& album);
void drawGhoul(Album& album);
void drawImp(Album& album);
void drawCrow(Album& album);
void drawHollow(Album& album);
void drawButler(Album& album);
void drawPig(Album& album);
void drawShieldStone(Album& album);
void drawLionKing(Album& album);
void drawSweetQueen(Album& album);
void drawThornKing(Album& album);
void drawDarkKing(Album& album);
void drawDemonKing(Album& album);
void drawRoyalProps(Album& album);
void drawMarkers(Album& album);

void drawEffects(Album& album);
void drawThrown(Album& album);
void drawSpecialAttacks(Album& album);
void drawMoments(Album& album);
void drawFever(Album& album);
void drawStorm(Album& album);
void drawFairyMagic(Album& album);
void drawHeroMagic(Album& album);
void drawPortraits(Album& album);

void drawLionLand(Album& album);
void drawSweetLand(Album& album);
void drawThornLand(Album& album);
void drawDarkLand(Album& album);
void drawTownLand(Album& album);
void drawTowerLand(Album& album);
void drawUndergroundLand(Album& album);
void drawNightLand(Album& album);
void drawCourts(Album& album);
// Last of the first three to run on the merged album. It stands among the lands here but cannot
// move into the parallel table if it is to see their pictures.
void drawViews(Album& album);
void drawRealm(Album& album);
void drawStage(Album& album);

void drawReveal(Album& album);
void drawDrawChest(Album& album);
void drawRanks(Album& album);
void drawCutInGrounds(Album& album);
void drawMagicCircle(Album& album);
void drawMarks(Album& album);
void drawRankings(Album& album);
// From here to drawVignettes the functions run last, one by one and in this order. Each can show
// what the ones before it have added, so a change of order in gallery.cpp can take a picture away
// from a later one.
void drawDungeonCards(Album& album);
void drawDungeonScreens(Album& album);
void drawPackages(Album& album);
void drawProducts(Album& album);
void drawBanners(Album& album);
void drawLibrary(Album& album);
void drawVignettes(Album& album);

void drawStreet(Album& album);
void drawHouses(Album& album);
void drawMapMarks(Album& album);
void drawRoadEvents(Album& album);
void drawCraftsfolk(Album& album);
void drawMerchants(Album& album);
void drawFairground(Album& album);
void drawDarts(Album& album);
void drawRoulette(Album& album);
void drawSlots(Album& album);
void drawBrewing(Album& album);
void drawRequests(Album& album);
void drawCatBoxes(Album& album);
void drawMiners(Album& album);

/// All of it.
Album gallery();

}  // namespace art

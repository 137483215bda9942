/*
 * Runs the drawing functions and gathers what they make into one album. The table holds families
 * that can be drawn side by side; the later loops run one after another on the merged album,
 * because they build on pictures already in it.
 */
#include "gallery.h"

namespace art {

// Each call draws everything anew, as nothing is kept between calls.
Album gallery() {
    // clang-format off
    void (*families[])(Album&) = {
        drawFrames, drawWidgets, drawTheatre, drawFeelings, drawCurtain,
        drawEquipmentIcons, drawThingIcons, drawMenuIcons, drawTradeIcons, drawPlaceIcons, drawKingdomIcons,
        drawJewelleryIcons, drawFairyGearIcons, drawCaravanIcons, drawStepIcons, drawCostumeIcons, drawSortIcons,
        drawGoodsIcons, drawBelongingIcons, drawBoostIcons, drawFlowerIcons, drawSkillIcons, drawEmblemIcons,
        drawHouseIcons, drawStoryIcons, drawChanceIcons,
        drawPeople, drawIllustrations, drawPortraits,
        drawLion, drawCub, drawHyena, drawRhino, drawCenturion,
        drawDemonKing, drawRoyalProps, drawMarkers, drawStorm, drawFairyMagic, drawHeroMagic,
        drawCookie, drawGummy, drawBonbon, drawWaffle, drawGateau,
        drawThornling, drawToadstool, drawCactus, drawStump, drawStag,
        drawGhoul, drawImp, drawCrow, drawHollow, drawButler, drawPig, drawShieldStone,
        drawLionKing, drawSweetQueen, drawThornKing, drawDarkKing,
        drawStreet, drawHouses, drawMapMarks, drawRoadEvents, drawCraftsfolk, drawMerchants,
        drawFairground, drawDarts, drawRoulette, drawSlots, drawBrewing, drawRequests, drawCatBoxes, drawMiners,
        drawEffects, drawThrown, drawFever, drawSpecialAttacks, drawMoments,
        drawLionLand, drawSweetLand, drawThornLand, drawDarkLand, drawTownLand, drawTowerLand,
        drawUndergroundLand, drawNightLand, drawCourts, drawRealm, drawStage,
        drawReveal, drawDrawChest, drawRanks, drawCutInGrounds, drawMagicCircle, drawMarks, drawRankings,
    };
    // clang-format on
    std::vector<Album> albums(std::size(families));
    // Each family writes to its own album, so the threads share no target and need no lock. A
    // family in the table must not count on another one's pictures.
    onAllCores(albums.size(), [&](size_t i) { families[i](albums[i]); });
    Album all;
    // Merged in table order, so the result does not depend on which thread finished first.
    for (auto& album : albums) all.add(album);
    // These show what has been drawn before.
    for (auto draw : {drawFaceIcons, drawCardIcons, drawViews}) draw(all);
    // These follow the three above and can use their pictures too.
    for (auto draw :
         {drawDungeonCards, drawDungeonScreens, drawPackages, drawProducts, drawBanners, drawLibrary, drawVignettes})
        draw(all);
    return all;
}

}  // namespace art

#include "gallery.h"

namespace art {

Album gallery() {
    // clang-format off
    void (*families[])(Album&) = {
        drawFrames, drawWidgets, drawTheatre, drawCurtain,
        drawEquipmentIcons, drawThingIcons, drawMenuIcons, drawTradeIcons, drawPlaceIcons, drawKingdomIcons,
        drawChanceIcons,
        drawPeople, drawIllustrations, drawPortraits,
        drawLion, drawCub, drawHyena, drawRhino, drawCenturion,
        drawCookie, drawGummy, drawBonbon, drawWaffle, drawGateau,
        drawThornling, drawToadstool, drawCactus, drawStump, drawStag,
        drawGhoul, drawImp, drawCrow, drawHollow, drawButler, drawPig, drawShieldStone,
        drawLionKing, drawSweetQueen, drawThornKing, drawDarkKing,
        drawEffects, drawThrown, drawSpecialAttacks, drawMoments,
        drawLionLand, drawSweetLand, drawThornLand, drawDarkLand, drawStage,
    };
    // clang-format on
    std::vector<Album> albums(std::size(families));
    onAllCores(albums.size(), [&](size_t i) { families[i](albums[i]); });
    Album all;
    for (auto& album : albums) all.add(album);
    return all;
}

}  // namespace art

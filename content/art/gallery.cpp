#include "gallery.h"

namespace art {

Album gallery() {
    // clang-format off
    void (*families[])(Album&) = {
        drawFrames, drawWidgets, drawTheatre,
        drawEquipmentIcons, drawThingIcons, drawMenuIcons, drawTradeIcons, drawPlaceIcons, drawKingdomIcons,
        drawChanceIcons,
        drawHero, drawFairy, drawWizard, drawWarrior, drawShooter, drawSummoner, drawPortraits,
        drawLion, drawCookie, drawThornling, drawGhoul,
        drawEffects, drawThrown, drawFever,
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

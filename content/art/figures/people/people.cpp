#include "looks.h"

namespace art {

void drawPeople(Album& album) {
    for (auto* figure : {heroFigure, fairyFigure, wizardFigure, warriorFigure, shooterFigure, summonerFigure})
        album.add(figure());
    drawSummonerWeapons(album);
}

}  // namespace art

#include "looks.h"

namespace art {

/// The summoner's weapons have skins of their own name, by which a fight chooses the two that circle her.
static Puppet summonerWithWeapons() {
    Puppet summoner = summonerFigure();
    Part own;
    for (Part& part : summoner.parts) {
        if (part.skin == "weapon/surfer") part.skin = "02_weapon/weapon_c1";
        if (part.skin == "weapon/stars") part.skin = "02_weapon/weapon_ex";
        if (part.skin == "default" && part.slot == "weapon") own = part;
    }
    own.skin = "02_weapon/weapon_00";
    summoner.parts.push_back(own);
    return summoner;
}

void drawPeople(Album& album) {
    for (auto* figure : {heroFigure, fairyFigure, wizardFigure, warriorFigure, shooterFigure, summonerWithWeapons})
        album.add(figure());
    drawSummonerWeapons(album);
}

}  // namespace art

#pragma once
#include "kit/album.h"
#include "kit/palette.h"

// Everything there is to draw. A new family of pictures is a function here and a row in gallery.cpp.
namespace art {

void drawFrames(Album& album);
void drawWidgets(Album& album);
void drawTheatre(Album& album);

void drawEquipmentIcons(Album& album);
void drawThingIcons(Album& album);
void drawMenuIcons(Album& album);
void drawTradeIcons(Album& album);
void drawPlaceIcons(Album& album);
void drawKingdomIcons(Album& album);
void drawChanceIcons(Album& album);

void drawHero(Album& album);
void drawFairy(Album& album);
void drawWizard(Album& album);
void drawWarrior(Album& album);
void drawShooter(Album& album);
void drawSummoner(Album& album);
void drawLion(Album& album);
void drawCookie(Album& album);
void drawThornling(Album& album);
void drawGhoul(Album& album);

void drawEffects(Album& album);
void drawThrown(Album& album);
void drawFever(Album& album);
void drawPortraits(Album& album);

void drawLionLand(Album& album);
void drawSweetLand(Album& album);
void drawThornLand(Album& album);
void drawDarkLand(Album& album);
void drawStage(Album& album);

/// All of it.
Album gallery();

}  // namespace art

/*
 * Calls the four drawing functions of special.h on one album.
 */
#include "special.h"

namespace art {

void drawSpecialAttacks(Album& album) {
    for (auto* draw : {drawPhoenix, drawMallet, drawBullseye, drawMarch}) draw(album);
}

}  // namespace art

#pragma once
#include "../figures/body.h"
#include "carpentry.h"

// A shopkeeper is one figure with room and counter. It fills a "ui/arch" as the theatre does and stands on the middle
// of its lower edge. The keeper is drawn in the units of all people, with the neck on zero.
namespace art::town {

constexpr double roomWidth = 476, roomHeight = 768, counterTop = -190;

struct Keeper {
    std::string name;
    Drawing room, counter;
    Drawing flicker;  ///< a flame or a light in the room that pulses, around its own zero
    Point flickerAt;
    Drawing torso, head;
    Ink lids = skin, lashes = ink;
    Drawing nearArm, farArm;  ///< the forearms with what they hold, seen from the elbows
    Drawing flourish;         ///< what flies up when the work is done, around its own zero
    Point flourishAt;
    double swing = 24;  ///< how far the near arm turns at work
};
void addKeeper(Album& album, const Keeper& keeper);

/// The whole back wall, a little larger than the opening.
Shape backWall();
Drawing counterOf(const Ink& wood, const Drawing& badge);
Drawing shelf(double x, double y, double wide);
/// The chest with both upper arms; `front` is laid over it.
Drawing torso(const Ink& cloth, const Ink& sleeve, const Drawing& front, double broad = 1);
/// From the elbow to a hand that is closed around `held`, which is seen from the hand.
Drawing forearm(const Point& hand, const Ink& sleeve, const Ink& glove, const Drawing& held = {});
Drawing sparks(const Ink& ink);

}  // namespace art::town

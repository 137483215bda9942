#pragma once
#include "../town/carpentry.h"

// What the games of chance share.
namespace art::town {

inline const Ink fairRed = "#D8433F", fairGreen = "#3FA86A", fairBlue = "#3F7FC4", fairDark = "#2E2658";

/// One of `count` slices of a disc around zero; slice 0 points up, the others follow clockwise.
Shape slice(int index, int count, double radius);
Drawing bulb(double x, double y, double radius = 9);
/// A square of this half side around zero.
inline Box around(double half) { return {-half, -half, half, half}; }

struct Band {
    double reach;  ///< from the middle of the gauge, where 1 is its end
    Ink ink;
};
/// The track that a marker sweeps, 1000 long; the bands are given from the outermost inwards.
Picture gauge(const std::string& name, const std::vector<Band>& bands);

// Each game as its sign shows it, around zero.
Drawing dartsDisplay();
Drawing rouletteDisplay();
Drawing slotsDisplay();

}  // namespace art::town

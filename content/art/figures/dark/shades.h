#pragma once
#include "../army.h"

// Who stays in the theatre when the lights are out.
namespace art {

extern const Army shades;

/// A wide sleeve with a hand of bone.
Drawing sleeve(const Uniform& uniform, bool far);
/// An eye that glows out of the dark; shut, it is a line of light.
Drawing coal(double x, double y, double size, const Ink& flame);
Drawing coalLine(double x, double y, const Ink& flame);
Drawing candle(double x, double y, double height, const Ink& wax, const Ink& flame);
/// The legs may be there only for the way he moves.
std::vector<Bone> shadeBones(const Point& head = {-4, -172}, const Point& brow = {4, -268});

}  // namespace art

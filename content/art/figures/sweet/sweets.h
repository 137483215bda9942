#pragma once
#include "../army.h"

// What the kitchens of the candy kingdom send to war.
namespace art {

extern const Army sweets;

Drawing biscuitLimb(const Uniform& uniform, bool far);
Drawing biscuitFoot(const Uniform& uniform, bool far);
Drawing sweetEye(double x, double y, double size);
/// Icing that has run over an edge and down.
Shape drips(double x0, double x1, double y, double thick, double length);
std::vector<Bone> sweetBones(const Point& head = {-4, -164}, const Point& brow = {-4, -250});

}  // namespace art

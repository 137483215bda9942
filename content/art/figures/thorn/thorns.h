#pragma once
#include "../army.h"

// What grows in the thorn kingdom once nobody looks after the garden.
namespace art {

extern const Army thorns;

/// A root to walk on, and a vine to hold things with.
Drawing root(const Uniform& uniform, bool far);
Drawing vineArm(const Uniform& uniform, bool far);
Drawing spike(double x, double y, double turn, const Ink& ink, double size = 1);
Drawing emberEye(double x, double y, double size);
/// Leaves around a neck or a waist.
Drawing ruff(const std::vector<double>& turns, double length, const Ink& ink);
Drawing rose(double size, const Ink& ink);
std::vector<Bone> thornBones(const Point& head = {-2, -158}, const Point& brow = {0, -238});

}  // namespace art

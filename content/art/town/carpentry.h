#pragma once
#include "../icons/signs.h"
#include "../land/land.h"

// What the town's houses, rooms and stalls are built from. Whatever takes no place stands on zero.
namespace art::town {

inline const Ink timber = "#7A4632", plank = "#C77C48", iron = "#4A3F66", stone = "#B9AEC4", lamplight = "#FFD97A",
                 doorway = "#35203F", foliage = "#5F9A5A";
inline const Light thinPart{.shade = {3, 2}, .rim = {1.6, 1.8}}, largePart{.shade = {14, 12}, .rim = {3, 3.4}};

/// Round at the top, with its foot at (x, y).
Shape arch(double x, double y, double wide, double high);
Drawing glow(double x, double y, double radius, const Ink& ink = "#FFD27A", double opacity = 0.6);
Drawing shadow(double halfWidth);

Drawing plaster(const Shape& wall, const Ink& ink);
Drawing masonry(const Shape& wall, const Ink& ink);
Drawing boards(const Shape& wall, const Ink& ink, double wide = 34);
Drawing shingles(const Shape& roof, const Ink& ink);
/// A roof with hollow sides, from its eaves up to a ridge; without a ridge it is a spire.
Shape roofShape(double x, double eaves, double wide, double high, double ridge = 0);
Drawing beam(const Point& from, const Point& to, double width = 11, const Ink& ink = timber);
Drawing window(const Shape& opening, const Ink& frame = timber, const Ink& glass = lamplight);
Drawing door(double x, double wide, double high, const Ink& ink, const Ink& frame = stone);
/// Striped cloth with a scalloped hem, hanging from (x, y).
Drawing awning(double x, double y, double wide, double high, const Ink& ink, int stripes);
/// A round shop sign around zero.
Drawing emblem(const Shape& mark, const Ink& ink, double radius);
Drawing flag(const Ink& ink, double high = 80);
Drawing bunting(const Point& from, const Point& to, double sag, int count);
/// Around zero, with its light.
Drawing lantern(const Ink& glass = lamplight);
/// Rises from zero, a puff for each colour.
Drawing smoke(const std::vector<Ink>& puffs);

Drawing barrel();
Drawing crate(const Ink& ink = plank);
Drawing sack(const Ink& ink = "#E8C890");
Drawing shrub(const Ink& blossom);
Drawing bottle(int form, const Ink& juice);
Drawing books(int count, unsigned seed);
Drawing anvil();
Drawing fire(double size);
/// Around zero.
Drawing cartwheel(double radius);
Drawing coin(double radius);
Drawing coveredWagon(const Ink& stripe);

}  // namespace art::town

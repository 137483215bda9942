#pragma once
#include "../gallery.h"

// What the people of this world have in common. Heroes face right, monsters face left, and nobody is ever mirrored: the
// light stays at the upper left.
namespace art {

inline const Ink skin = "#FFD3A8", skinShade = "#EFA585", ink = "#1D1638";

/// Narrow shade and no rim, for hair that lies on hair.
inline const Light soft{.shade = {4, 5}, .rim = none};

// --- faces: the head's zero is the neck ---
Drawing skull(const Ink& skin = art::skin, const Ink& shade = skinShade);
Drawing eye(double x, double y, double rx = 7.4, double ry = 11);
Drawing shutEye(double x, double y, double width = 9);
/// Half open: tired, bored, or just rude.
Drawing sleepyEye(double x, double y, double size = 1);
Drawing brow(double x, double y, double width, double turn, const Ink& ink, double thick = 4.8);
Drawing blush(double x, double y, double radius, const Ink& ink = "#F58A6B");
Drawing smile(double x, double y, double width);
Drawing lip(double x, double y, double width);

struct Strand {
    double x0, y0, x1, y1, width, bend = 0;
};
Drawing strands(const std::vector<Strand>& strands, const Ink& ink,
                const Light& light = {.shade = {4, 5}, .rim = {1.8, 2.2}});

// --- bodies ---
Drawing leg(const Ink& cloth, const Ink& boot, const Ink& cuff = cream);
Drawing arm(const Ink& sleeve, const Ink& glove = leather, const Ink& cuff = cream);
/// The soft disc of shade under the feet.
Part groundShadow(double width);
/// Root, hip, chest, head, two arms with hands, two legs. N is the near side, F the far one.
std::vector<Bone> humanBones();
/// Moves a drawing of the upper body, made on the figure's paper, to the chest's bone.
template <class T> T onChest(const T& drawn) { return drawn.moved(0, 80); }

}  // namespace art

#pragma once
#include "icon.h"
#include "signs.h"

// Silhouettes that many icons share. A thing is known by its kind's shape; which one it is, colour and mark tell.
namespace art {

/// For what is small within an icon.
inline const Light fine{.shade = {2.6, 3.4}, .rim = {1.4, 1.7}};

/// One of a kind.
struct Sort {
    const char* name;
    Ink ink;
    Shape mark;
};

Drawing chest(const Ink& wood, const Ink& metal = gold);
/// A coin of paper with a mark, to be laid on things.
Drawing medal(const Ink& ink, const Shape& mark, double radius = 20);
Drawing flask(const Ink& juice);
Drawing crystal(const Ink& ink);
/// The square picture of something that is done rather than owned; the drawing lies on it.
Drawing tile(const Ink& top, const Ink& foot);
/// A scrap of the plan for something: enough of them make the whole.
Drawing scrapOf(const Drawing& whole);
/// A mark as a thing of its own.
Drawing figureOf(const Shape& mark, const Ink& ink, double size = 2.1);
/// Better or worse: a small arrow at the lower right.
Drawing raised();
Drawing lowered();

}  // namespace art

#pragma once
#include "../icons/faces.h"
#include "../ui/frame.h"

/// What the large pictures of the screens have in common. All of it is drawn around zero.
namespace art::prop {

/// For large parts: a wider shade and rim.
inline const Light broad{.shade = {11, 12}, .rim = {3, 3.6}};
inline const Ink velvet = "#C93A3E", silver = "#C9D8EE", bronze = "#D08A54", timber = "#9A5636", lamplight = "#FFE9A8";

/// Adds "ui/NAME", which counts as `w` by `h` around zero.
void add(Album& album, const std::string& page, const std::string& name, const Drawing& drawing, double w, double h,
         double sharp = 1);
/// The same for a view that reaches beyond its size: it is cut to round corners and gets a gold line. In a wider
/// box its right `unstretched` units keep their size.
void addFramed(Album& album, const std::string& page, const std::string& name, const Drawing& drawing, double w,
               double h, int unstretched = 0);
/// A picture that fills the canvas, drawn from its upper left corner. It lies on a page of its own.
void addBackdrop(Album& album, const std::string& name, const Drawing& drawing);

/// The size of a small framed landscape, and the sheets that fill it.
struct View {
    double wide, high;
    Drawing sky(const std::vector<Stop>& stops) const;
    /// From about `y` down to the lower edge.
    Drawing hill(double y, double tilt, const Ink& ink) const;
};

/// A shape and its mirror image. Light it afterwards, so that the sun stays on the left.
inline Shape paired(const Shape& right) { return right | right.scaled(-1, 1); }
/// A shape repeated around zero.
Shape around(const Shape& shape, int count);
/// A lit part with its shadow on the paper behind.
Drawing lifted(const Shape& shape, const Ink& ink, const Light& light = {});

Drawing glow(double radius, const Ink& ink, double opacity = 1);
/// Rays that fade out before `radius`. Their count must be even.
Drawing sunburst(double radius, int count, const Ink& ink, double opacity = 1);
struct Spot {
    double x, y, size;
};
Drawing twinkles(const std::vector<Spot>& spots, const Ink& ink = "#FFF6D0");
/// Paper stars on threads that come down from `top`.
Drawing hangingStars(const std::vector<Spot>& spots, double top);
/// Pennants on a string that sags between (0, 0) and (`width`, 0).
Drawing bunting(double width, double sag, int count);

Drawing gem(double radius, const Ink& ink);
/// About 130 wide, standing on zero.
Drawing crown(const Ink& metal);
/// Two branches that grow up a circle from its foot.
Drawing laurel(double radius, const Ink& ink);
/// A pair, 500 from tip to tip; the lower feathers run into `deep`.
Drawing wings(const Ink& ink, const Ink& deep);
/// A ribbon with folded, forked ends; `w` and `h` are the size of its face.
Drawing streamer(double w, double h, const Ink& ink);
/// A round stage with a velvet skirt, 2 * `radius` wide. Zero is the middle of its floor.
Drawing dais(double radius, const Ink& cloth);
/// A wrapped box with a bow, standing on zero.
Drawing present(double w, double h, const Ink& paper, const Ink& band);
/// A sun or a moon in its halo.
Drawing orb(double radius, const Ink& ink);

// What has been drawn before, to be used again.
Drawing icon(const Album& album, const std::string& name, double size);
/// A figure at rest, with its feet on zero.
Drawing standing(const Album& album, const std::string& figure, double height);
/// The same without its shadow on the ground.
Drawing flying(const Album& album, const std::string& figure, double height);
/// All sheets of a land, where they lie on the canvas.
Drawing vista(const Album& album, const std::string& land);

}  // namespace art::prop

#pragma once
#include <random>

#include "../gallery.h"

// Scenery is sheets of paper, one behind the other, as wide as `lap` and as high as the canvas. Each goes on without a
// seam where it ends. A sprite keeps its place on the canvas in what was cut off above it: all layers of a land are
// drawn at the same spot and lie right.
namespace art {

constexpr double lap = 2040, canvasHeight = 1080;

/// Numbers that scatter things, always the same ones for the same seed.
class Scatter {
  public:
    explicit Scatter(unsigned seed) : next_(seed) {}
    double operator()(double from, double to) { return from + next_() / 2147483647. * (to - from); }

  private:
    std::minstd_rand0 next_;
};

/// What reaches over an end of the lap shows at the other one, too.
Drawing lapped(const Drawing& drawing);

struct Sheet {
    std::vector<Point> ridge;  ///< its upper edge from 0 to `lap`
    Paint paint;
    Ink rim = "#FFE6AC";
    double shade = 0.13;  ///< the shadow on the sheet behind
    double rimHeight = 5;
};
Drawing sheet(const Sheet& sheet);

/// Something on its own that has a place on the canvas: the sun, a castle. Adds "land/KINGDOM/NAME".
void addThing(Album& album, const std::string& kingdom, const std::string& name, const Drawing& drawing);
/// The three sheets behind the fight, from the palest to the field it stands on.
void addHills(Album& album, const std::string& kingdom, const Drawing& far, const Drawing& middle,
              const Drawing& field);

/// What every kingdom has in its own paper.
struct Climate {
    std::string kingdom;
    std::vector<Stop> sky;
    Ink sun, halo, cloud, cloudShade;
    Ink wing, front, floor;  ///< the dark sheets before the figures
    Ink frontRim, tuft;
    Shape blade;   ///< of the grass or whatever grows at the front, standing on zero
    Drawing mote;  ///< what its wind carries
    Drawing face;  ///< over the sun, a radius of 110 around zero
    Drawing hung;  ///< from the threads, instead of clouds
    Drawing post;  ///< at both sides of the stage, instead of tall blades; at most 380 high, standing on zero
};
void addClimate(Album& album, const Climate& climate);

/// Flagstones instead of a meadow, larger the nearer they are.
Drawing pavement(const Ink& ink, double opacity = 0.4);

/// The kingdom on the map of the world: a piece of its land, cut out of paper, with the castle and a few plants. Adds
/// "icon/world_KINGDOM"; whoever stands on it stands at the middle of its frame.
struct Island {
    std::string kingdom;
    Ink ground, cliff, rim;
    Drawing castle, plant;
};
void addIsland(Album& album, const Island& island);

/// What makes a field out of a sheet: stripes of light, and tufts along its far edge.
Drawing meadow(const Shape& blade, const Ink& ink, const Ink& light);
/// Three of them, growing out of the ground.
Drawing crystals(const Ink& ink);
/// A handful of blades, as wide as they are high.
Drawing tuft(Scatter& scatter, const Shape& blade, const Ink& ink, int count, const Light& light = {.shade = {3, 2}});

}  // namespace art

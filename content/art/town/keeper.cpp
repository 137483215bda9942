/*
 * Turns one Keeper description into an animated puppet and supplies the stock pieces such
 * descriptions are made of. addKeeper sets up the bones, stacks the parts from the back wall
 * forward, takes the clips from clipsOf and hands the figure to the album. Tracks and slots find
 * their bones and parts by name, so a name changed in clipsOf must be changed in addKeeper too.
 * Body drawings come in the units of people and are enlarged by zoom, while room, counter, flicker
 * and flourish are already in room units.
 */
#include "keeper.h"

namespace art::town {

namespace {
constexpr double zoom = 2.1;
// The neck is in room units but the elbow is in body units, seen from the neck. With zoom 2.1 the
// near elbow lands on -6 - 54 * 2.1 = -119.4 and -366 + 58 * 2.1 = -244.2, a little above the
// counter.
constexpr Point neck{-6, -366}, elbow{54, 58};

// The centres must stay those of the eyes the heads draw, or the lids miss them. Since y grows
// downwards, a positive bend lets the middle of the lash line sag and a negative one arches it.
Drawing lidsOf(const Keeper& keeper, double bend) {
    Drawing lids;
    for (Point eye : {Point{6, -44}, {42, -45}})
        lids += fill(oval(eye.x, eye.y, 8.6, 11.8), keeper.lids) +
                fill(ribbon({{eye.x - 8, eye.y + 1}, {eye.x, eye.y + 1 + bend}, {eye.x + 8, eye.y + 1}}, 3.6),
                     keeper.lashes);
    return lids.scaled(zoom);
}

// Every track begins and ends at rest, so a clip can repeat or give way to another without a jump.
std::vector<Clip> clipsOf(const Keeper& keeper) {
    // Each beat has a tall, narrow peak in its middle and a rest at its end. For 3.2 and 4 beats
    // the peaks fall on 0.4, 1.2, 2 and 2.8, and the last rest on 3.2.
    auto flicker = [](double length, int beats) {
        Track track{"flicker", {{0}}};
        for (int i = 0; i < beats; i++)
            track.keys.insert(track.keys.end(),
                              {{(i + 0.5) * length / beats, 0, 0, 0, 0.95, 1.1}, {(i + 1) * length / beats}});
        return track;
    };
    // In "work" the arm arrives at this angle at 0.36, the same moment as the "hit" event and the
    // flourish; these times must move together.
    const double swing = keeper.swing;
    return {{.name = "idle",
             .length = 3.2,
             .tracks = {{"chest", {{0}, {1.6, 0, 0, 5}, {3.2}}},
                        {"head", {{0}, {1.8, 2.4, 0, 2}, {3.2}}},
                        {"armN", {{0}, {1.5, -4}, {3.2}}},
                        {"armF", {{0}, {1.7, -5}, {3.2}}},
                        flicker(3.2, 4)},
             .slots = {{"lids", {{0, 1, ""}, {2.2f, 1, "shut"}, {2.33f, 1, ""}}}}},
            {.name = "happy",
             .length = 1,
             .tracks =
                 {{"chest",
                   {{0}, slowEnd({0.16, 0, 0, -16}), {0.34, 0, 0, 3}, slowEnd({0.5, 0, 0, -12}), {0.7, 0, 0, 2}, {1}}},
                  {"head", {{0}, {0.2, -7}, {0.7, -5}, {1}}},
                  {"armN", {{0}, {0.2, -12}, {0.4, 4}, {0.6, -12}, {1}}},
                  {"armF", {{0}, {0.2, -16}, {0.4, 2}, {0.6, -16}, {1}}},
                  flicker(1, 2)},
             .slots = {{"lids", {{0, 1, "merry"}, {0.9f, 1, ""}}}}},
            {.name = "work",
             .length = 0.8,
             .tracks = {{"chest", {{0}, slowStart({0.24, -2, 0, -6}), {0.36, 2, 0, 4}, {0.8}}},
                        {"head", {{0}, {0.24, -4}, {0.38, 5}, {0.8}}},
                        {"armN", {{0}, slowStart({0.24, -10}), {0.36, swing}, {0.46, swing * 0.9}, {0.8}}},
                        {"flourish", {{0}, slowEnd({0.36, 0, 0, 0, 0.3, 0.3}), {0.7, 0, 0, -14, 1.2, 1.2}, {0.8}}},
                        flicker(0.8, 2)},
             .events = {{0.36f, "hit"}},
             .slots = {{"flourish",
                        {{0, 1, ""},
                         {0.36f, 1, "flourish"},
                         {0.56f, 0.6f, "flourish"},
                         {0.63f, 0.3f, "flourish"},
                         {0.7f, 1, ""}}}}}};
}
}  // namespace

void addKeeper(Album& album, const Keeper& keeper) {
    // The upper radii are half the width, 238, so the two corners meet in a round arch.
    const Shape opening =
        rectangle(-roomWidth / 2, -roomHeight, roomWidth, roomHeight, {roomWidth / 2, roomWidth / 2, 16, 16});
    // Taking away the moved copy leaves a band along the left and upper edges, which reads as the
    // shadow of the frame.
    const Drawing vignette = fill(opening - opening.moved(10, 14), night, 0.25);
    Puppet figure{.name = "keeper-" + keeper.name, .page = "keeper-" + keeper.name, .sharp = 1.2};
    // Positions count from the figure's zero, not from the parent: head and chest share the neck's
    // numbers although one hangs on the other.
    figure.bones = {{"root"},
                    {"flicker", "root", keeper.flickerAt.x, keeper.flickerAt.y},
                    {"flourish", "root", keeper.flourishAt.x, keeper.flourishAt.y},
                    {"chest", "root", neck.x, neck.y},
                    {"head", "chest", neck.x, neck.y},
                    {"armN", "chest", neck.x - elbow.x * zoom, neck.y + elbow.y * zoom},
                    {"armF", "chest", neck.x + elbow.x * zoom, neck.y + elbow.y * zoom}};
    // The order is the depth. The counter covers the lower body, and the arms follow it so that
    // the hands lie in front.
    figure.parts = {{.slot = "room", .bone = "root", .drawing = keeper.room + vignette, .window = opening},
                    {"flicker", "flicker", keeper.flicker},
                    {"torso", "chest", keeper.torso.scaled(zoom)},
                    {"head", "head", keeper.head.scaled(zoom)},
                    {"lids", "head", lidsOf(keeper, 5), "shut", false},
                    {"lids", "head", lidsOf(keeper, -6), "merry", false},
                    {.slot = "counter", .bone = "root", .drawing = keeper.counter, .window = opening},
                    {"armF", "armF", keeper.farArm.scaled(zoom)},
                    {"armN", "armN", keeper.nearArm.scaled(zoom)},
                    {"flourish", "flourish", keeper.flourish, "", false}};
    figure.clips = clipsOf(keeper);
    album.add(figure);
}

Shape backWall() { return rectangle(-roomWidth / 2 - 2, -roomHeight - 2, roomWidth + 4, roomHeight + 4); }

// The front starts 20 below the top and ends 2 below the floor. The slab hides its upper 16, and
// of the dark band only the 16 beneath the slab remain as its shadow.
Drawing counterOf(const Ink& wood, const Drawing& badge) {
    const double half = roomWidth / 2 + 2;
    return boards(rectangle(-half, counterTop + 20, half * 2, -counterTop - 18), dark(wood, 0.2), 60) +
           fill(rectangle(-half, counterTop + 30, half * 2, 22), night, 0.25) +
           lit(rectangle(-half, counterTop, half * 2, 36), wood, {.shade = {0, 12}, .rim = {0, 4}}) +
           badge.moved(0, -76);
}

// x is the middle and y the upper edge, so goods that stand on zero can be moved to the same y.
Drawing shelf(double x, double y, double wide) {
    return fill(rectangle(x - wide / 2 + 4, y + 10, wide, 10), night, 0.22) +
           lit(rectangle(x - wide / 2, y, wide, 12, 3), plank, thinPart);
}

// `broad` widens chest, shoulders and sleeves but leaves the elbows alone, because the forearm
// bones sit there. The far arm goes behind the chest, the near one before it.
Drawing torso(const Ink& cloth, const Ink& sleeve, const Drawing& front, double broad) {
    const Shape chest =
        smooth({{-22, -4}, {22, -4}, {38, 18}, {36, 60}, {44, 104, 1}, {-44, 104, 1}, {-36, 60}, {-38, 18}});
    auto upperArm = [&](double side) {
        return lit(ribbon({{side * 33 * broad, 18}, {side * 48, 36}, {side * elbow.x, elbow.y}}, 23 * broad), sleeve,
                   middlePart);
    };
    return upperArm(1) + lit(chest.scaled(broad, 1), cloth) + upperArm(-1) + front;
}

// The sleeve stops at 0.66 of the way: for a hand at {30, 14} that is {19.8, 9.24}. The glove is
// drawn after `held`, so the fingers close over it.
Drawing forearm(const Point& hand, const Ink& sleeve, const Ink& glove, const Drawing& held) {
    return lit(ribbon({{0, 0}, {hand.x * 0.66, hand.y * 0.66}}, 21), sleeve, {.shade = {3, 4}, .rim = {1.2, 1.4}}) +
           (held + lit(oval(0, 0, 12, 11) | oval(hand.x > 0 ? 3 : -3, -9, 5, 6), glove,
                       {.shade = {3, 3}, .rim = {1.2, 1.4}, .depth = 0.2}))
               .moved(hand.x, hand.y);
}

// Seven rays fan out from -81 to 81 degrees. For a negative odd i the remainder is -1, which still
// counts as true, so stars and streaks alternate on both sides.
Drawing sparks(const Ink& ink) {
    Drawing all = glow(0, 0, 80, ink, 0.8);
    for (int i = -3; i <= 3; i++)
        all += fill((i % 2 ? sparkle(0, -92, 16, 0.22) : lock(0, -36, 0, -84, 10)).turned(i * 27), i % 2 ? cream : ink);
    return all;
}

}  // namespace art::town

/*
 * Draws what the brewing minigame shows: a cellar, a falling drop, a cauldron as an animated
 * puppet and a gauge. drawBrewing hands each finished piece to the album, and the drop goes there
 * both inside the puppet and as a picture of its own. In the puppet, bones give the places, parts
 * hang pictures on them, and clips move the bones and swap the pictures by name, so these names
 * must agree.
 */
#include "fairground.h"

namespace art {

using namespace town;

namespace {
const Ink brew = "#F080B8";

Drawing cellar() {
    const Ink juices[] = {"#F0708A", "#FFC95A", "#7FD08A", "#5FB4F0", "#B583F5"};
    // The wall grows by 1.5 to x 1980 and y 945, so it passes the right side and ends behind the
    // floor, which starts at 900.
    Drawing all = masonry(rectangle(-10, -10, 1330, 640), "#46366A").scaled(1.5) +
                  masonry(arch(960, 920, 760, 780), "#64507E") + fill(arch(960, 920, 660, 730), "#2A1E4E") +
                  glow(960, 640, 520, brew, 0.4) + boards(rectangle(-10, 900, 1940, 200), "#4A3050", 160) +
                  beam({-10, 900}, {1930, 900}, 14, "#6A4A5E");
    for (double x : {290., 1630.}) {
        for (int row = 0; row < 3; row++) {
            // Steps of 3 through five juices give 0, 3, 1, 4, 2, so no colour repeats within a
            // row. Both 290 and 1630 divide by 5, so the two sides match.
            for (int i = 0; i < 5; i++)
                all += bottle(i + row, juices[(i * 3 + row + int(x)) % 5])
                           .scaled(1.4)
                           .moved(x - 160 + i * 80, 350 + row * 170);
            all += beam({x - 210, 358. + row * 170}, {x + 210, 358. + row * 170}, 18);
        }
        all += barrel().scaled(1.9).moved(x - 80, 930) + sack().scaled(1.7).moved(x + 60, 936);
    }
    return all;
}

Drawing drop() {
    return lit(smooth({{0, -44, 1}, {24, 4}, {0, 30}, {-24, 4}}), "#8FDCFF",
               {.shade = {6, 7}, .shadeInk = Ink("#4FA9EE")}) +
           fill(oval(-9, 2, 5, 9), "#FFFFFF");
}

Puppet cauldron() {
    const Shape belly = oval(0, -210, 230, 170) & rectangle(-240, -330, 480, 300);
    const Drawing pot =
        beam({-140, -80}, {-176, -12}, 36, iron) + beam({140, -80}, {176, -12}, 36, iron) +
        lit(hoop(-232, -250, 44, 28) | hoop(232, -250, 44, 28), gold, smallPart) +
        lit(belly, "#54508A", {.shade = {34, 26}, .rim = {4, 5}}) +
        fill(ribbon({{-190, -250}, {-186, -190}, {-156, -136}}, 16), "#9A9AD0", 0.7) +
        emblem(sign::drop(), "#B83A6A", 56).moved(0, -190) + lit(oval(0, -330, 214, 56), "#7A78B0") +
        fill(oval(0, -334, 182, 38), dark(brew)) + fill(oval(0, -328, 174, 31), brew) +
        fill(edge(oval(0, -328, 110, 18), 4) | oval(0, -328, 40, 6), bright(brew)) +
        lit(ribbon({{-104, -296}, {-104, -254}}, 22) | ribbon({{-130, -304}, {-76, -294}}, 20), brew, thinPart);
    const Drawing bubble =
        fill(disc(0, 0, 22), brew, 0.55) + fill(hoop(0, 0, 22, 18) | disc(-7, -8, 5), bright(brew, 0.7));
    Drawing splash = glow(0, -40, 190, "#FFE0F0", 0.8);
    // Each drop is moved up before it is turned, so the seven fan out around zero from -63 to 63
    // degrees, the odd ones starting lower.
    for (int i = -3; i <= 3; i++)
        splash += lit(smooth({{0, 0, 1}, {-17, -62}, {0, -82}, {17, -62}}).moved(0, i % 2 ? -40 : -100).turned(i * 21),
                      i % 2 ? bright(brew) : brew, smallPart) +
                  fill(sparkle(0, -214, 18, 0.22).turned(i * 24), cream);
    Puppet figure{.name = "cauldron", .page = "brewing"};
    figure.bones = {
        {"root"}, {"pot", "root"}, {"fire", "root"}, {"drop", "root", 0, -640}, {"splash", "root", 0, -328}};
    figure.parts = {
        {"shadow", "root", shadow(260)},
        {"pot", "pot", pot},
        {"fire", "fire",
         glow(0, -40, 160, "#FF9A3A") + fire(80).moved(-70, -10) + fire(80).moved(70, -10) + fire(116).moved(0, -10)},
        {"logs", "root", beam({-110, -4}, {90, -16}, 24) + beam({110, -2}, {-70, -16}, 24, "#9A5636")},
        {"drop", "drop", drop(), "", false},
        {"splash", "splash", splash, "", false}};
    Clip idle{.name = "idle",
              .length = 1.6,
              .tracks = {{"fire", {{0}, {0.4, 0, 0, 0, 0.95, 1.14}, {0.8}, {1.2, 0, 0, 0, 1.04, 1.1}, {1.6}}}}};
    for (int i = 0; i < 3; i++) {
        const std::string name = "bubble" + std::to_string(i + 1);
        const double start = i * 0.25, size = 1.2 - i * 0.2;
        // i * 2 % 3 gives 0, 2, 1, so the bubbles rise at -90, 90 and 0 and not simply from left
        // to right.
        figure.bones.push_back({name, "root", -90. + i * 2 % 3 * 90, -334});
        figure.parts.push_back({name, name, bubble, "", false});
        // The first bubble starts at 0, so the added 0.01 keeps its second key later than its
        // first. The last one ends at 0.5 + 1.05 = 1.55, inside the clip's 1.6.
        idle.tracks.push_back(
            {name,
             {{0, 0, 0, 0, 0.2, 0.2}, {start + 0.01, 0, 0, 0, 0.2, 0.2}, {start + 1.05, 0, 12, -150, size, size}}});
        // The picture is taken away at start + 1, shortly before the movement ends at start +
        // 1.05, so the bubble is gone before it stops.
        idle.slots.push_back(
            {name, {{0, 1, ""}, {float(start), 1, name}, {float(start + 0.9), 0.5f, name}, {float(start + 1), 1, ""}}});
    }
    // idle is copied into this list, so its bubbles must be added before. In the second clip 0.6
    // ties everything together: the drop has fallen 300 from -640, about to the surface, and
    // vanishes, the splash appears, the pot begins to squash and the event fires. Change these
    // times together.
    figure.clips = {
        idle,
        {.name = "brew",
         .length = 1.5,
         .tracks = {{"drop", {{0, 0, 0, 0, 0.2, 0.2}, slowStart({0.25}), {0.6, 0, 0, 300, 0.8, 1.3}}},
                    {"pot", {{0}, {0.6}, {0.7, 0, 0, 0, 1.06, 0.93}, {0.86, 0, 0, 0, 0.97, 1.05}, {1.05}}},
                    {"fire", {{0}, {0.6}, {0.8, 0, 0, 0, 1.3, 1.5}, {1.5}}},
                    {"splash", {{0}, slowEnd({0.6, 0, 0, 0, 0.3, 0.2}), {1.3, 0, 0, -10, 1.15, 1.25}}}},
         .events = {{0.6f, "splash"}},
         .slots = {
             {"drop", {{0, 1, "drop"}, {0.6f, 1, ""}}},
             {"splash",
              {{0, 1, ""}, {0.6f, 1, "splash"}, {1.15f, 0.6f, "splash"}, {1.25f, 0.3f, "splash"}, {1.35f, 1, ""}}}}}};
    return figure;
}
}  // namespace

void drawBrewing(Album& album) {
    album.add(cauldron());
    album.add("brewing",
              {.name = "minigame/cellar", .drawing = cellar(), .sharp = 0.75, .filled = Box::sized(0, 0, 1920, 1080)});
    album.add("brewing", {.name = "minigame/drop", .drawing = drop(), .frame = around(48)});
    album.add("brewing",
              gauge("minigame/brew-gauge",
                    {{1, "#98A4BE"}, {0.5, "#63C48C"}, {0.25, "#4FA9EE"}, {0.1, "#B583F5"}, {0.05, "#FFC247"}}));
}

}  // namespace art

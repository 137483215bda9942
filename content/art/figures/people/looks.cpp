/*
 * Stacks the layers of a head, hangs a set of looks on a puppet, and draws summer clothes that
 * several figures share. Drawings are added up, the later pieces lying over the earlier. dress()
 * walks the table of seats from back to front and asks the looks for their drawing at each seat:
 * the first look gives the default part, the others give parts under skins of their own. Face and
 * eyes come from the first look alone, so costumes change what surrounds a face, not its features.
 */
#include "looks.h"

namespace art {

// The eyes are missing because dress() adds them as separate parts, once open and once shut; all()
// draws them open.
Drawing Head::face() const {
    const Features& f = features;
    return skull + blush(f.near.x - 16, f.near.y + 18, 9, f.blush) + blush(f.far.x + 4.5, f.far.y + 18, 6, f.blush) +
           mouthOf(f, Mood::smiling) + browsOf(f, Mood::even);
}

Drawing Head::all() const { return tail + back + face() + eyesOf(features, Mood::open) + mask + front + plume + hat; }

// At 0.02 opacity this can hardly be seen, but its svg is not empty, so dress() keeps it where it
// would drop an empty drawing.
Drawing bare() { return fill(rectangle(-1, -1, 2, 2), "#FFFFFF", 0.02); }

namespace {
// `of` fetches the drawing from a look and is null for the head, which dress() builds itself.
// `kind` becomes the first half of a costume's skin, so seats of one kind change together: the
// machine look's torso, arms and cape are all "coat/machine".
struct Seat {
    const char *slot, *bone, *kind;
    const Drawing& (*of)(const Look&);
};
// clang-format off
const Seat seats[] = {  // from back to front
    {"cape",        "cape",  "coat",   [](const Look& l) -> auto& { return l.cape; }},
    {"weapon",      "handN", "weapon", [](const Look& l) -> auto& { return l.weapon; }},
    {"armF",        "armF",  "coat",   [](const Look& l) -> auto& { return l.armF; }},
    {"legF",        "legF",  "shoes",  [](const Look& l) -> auto& { return l.legF; }},
    {"legN",        "legN",  "shoes",  [](const Look& l) -> auto& { return l.legN; }},
    {"torso",       "chest", "coat",   [](const Look& l) -> auto& { return l.torso; }},
    {"tail",        "head",  "hair",   [](const Look& l) -> auto& { return l.head.tail; }},
    {"hairB",       "head",  "hair",   [](const Look& l) -> auto& { return l.head.back; }},
    {"collar",      "chest", "coat",   [](const Look& l) -> auto& { return l.collar; }},
    {"head",        "head",  "",       nullptr},
    {"mask",        "head",  "face",   [](const Look& l) -> auto& { return l.head.mask; }},
    {"hairF",       "head",  "hair",   [](const Look& l) -> auto& { return l.head.front; }},
    {"hat",         "head",  "helmet", [](const Look& l) -> auto& { return l.head.hat; }},
    {"weaponFront", "handN", "weapon", [](const Look& l) -> auto& { return l.weapon; }},
    {"armN",        "armN",  "coat",   [](const Look& l) -> auto& { return l.armN; }},
    {"pauldron",    "armN",  "coat",   [](const Look& l) -> auto& { return l.pauldron; }},
    {"shield",      "handF", "weapon", [](const Look& l) -> auto& { return l.shield; }},
};
// clang-format on
}  // namespace

// `looks` must hold at least one look. Parts are appended and nothing is cleared, so what has to
// lie behind the body, such as a ground shadow, must be in `parts` before the call.
void dress(Puppet& puppet, const std::vector<Look>& looks, Carries carries) {
    const Head& own = looks[0].head;
    for (auto& seat : seats) {
        const std::string slot = seat.slot;
        if (!seat.of) {
            puppet.parts.push_back({"head", "head", own.face()});
            puppet.parts.push_back({"eyes", "head", eyesOf(own.features, Mood::open)});
            puppet.parts.push_back({"eyes", "head", eyesOf(own.features, Mood::calm), "shut"});
            continue;
        }
        const bool front = slot == "weaponFront";
        // One weapon drawing has two seats. Carried in front it gets "weaponFront" alone; behind,
        // it gets both, with the front one hidden; apart, it gets "weapon" alone, on a bone called
        // "spirit" that the puppet must have.
        if (slot == "weapon" && carries == Carries::inFront) continue;
        if (front && carries == Carries::apart) continue;
        const char* bone = slot == "weapon" && carries == Carries::apart ? "spirit" : seat.bone;
        for (auto& look : looks) {
            Drawing drawing = seat.of(look);
            // Compared by address: the place in the vector makes a look the default, not its
            // `set`.
            const bool first = &look == &looks[0];
            // A costume that lacks something the first look wears gets bare() there, so that its
            // skin has a part to put in place of the default one. If the first look has nothing
            // there either, the seat is skipped.
            if (drawing.svg.empty() && !first && !seat.of(looks[0]).svg.empty()) drawing = bare();
            if (drawing.svg.empty()) continue;
            puppet.parts.push_back({.slot = slot,
                                    .bone = bone,
                                    .drawing = drawing,
                                    .shown = !front || carries == Carries::inFront,
                                    .skin = first ? "default" : std::string(seat.kind) + "/" + look.set,
                                    .page = first ? "" : std::string("costume-") + look.set});
        }
    }
}

// `length` is where the sleeve ends at the sides, and its middle hangs 5 lower: 14 gives an edge
// from 14 to 19.
Drawing bareArm(const Ink& sleeve, const Ink& ink, const Ink& shade, double length) {
    return lit(smooth({{-11, -4},
                       {0, -10},
                       {11, -4},
                       {12, 24},
                       {12, 48},
                       {15, 62},
                       {2, 74},
                       {-12, 64},
                       {-11, 46},
                       {-12, 22}}),
               ink, {.shade = {5, 4}, .shadeInk = shade}) +
           lit(smooth({{-14, -6}, {0, -15}, {14, -6}, {18, length}, {0, length + 5}, {-17, length}}), sleeve,
               {.shade = {6, 4}});
}

Drawing bareLeg(const Ink& shorts, const Ink& ink, const Ink& shade, const Ink& sandal) {
    return lit(smooth({{-11, 0}, {12, 0}, {12, 56}, {18, 66}, {32, 72}, {34, 80}, {-11, 80}, {-12, 56}}), ink,
               {.shade = {5, 4}, .shadeInk = shade}) +
           lit(rectangle(-14, 76, 50, 7, 3), sandal, {.shade = {0, 3}}) +
           fill(ribbon({{8, 76}, {20, 66}, {29, 76}}, 4.4), sandal) +
           lit(smooth({{-16, -10}, {16, -10}, {19, 24}, {0, 28}, {-18, 24}}), shorts, {.shade = {6, 3}});
}

Drawing straw(const Ink& band) {
    const Ink hay = "#F6D58A";
    Shape dome =
        smooth({{-54, -82}, {-52, -116}, {-26, -142}, {12, -146}, {44, -130}, {58, -100}, {58, -82}, {0, -72}});
    Shape brim = smooth({{-104, -66},
                         {-66, -92},
                         {0, -100},
                         {70, -94},
                         {106, -74},
                         {98, -62},
                         {60, -70},
                         {4, -72},
                         {-48, -62},
                         {-88, -52}});
    Light light{.shade = {10, 10}};
    Shape weave;
    // Eight curved lines, from y = -150 to -59 in steps of 13. They run from -120 to 120, wider
    // than dome and brim, so one weave serves both.
    for (double y = -150; y < -50; y += 13) weave |= ribbon({{-120, y + 12}, {0, y}, {120, y + 10}}, 2);
    return lit(dome, hay, light) + inlay(dome, weave, dark(hay, 0.16), {.shade = none}) +
           inlay(dome, smooth({{-70, -80}, {-66, -104}, {0, -94}, {66, -104}, {70, -80}, {0, -66}}), band, light) +
           lit(brim, hay, {.shade = {5, 8}}) + inlay(brim, weave, dark(hay, 0.16), {.shade = none});
}

Drawing glasses(const Features& f, const Ink& frame, const Ink& lens, double opacity, double k) {
    const double a = f.wide * k * 1.2, b = f.wide * k * 1.08;
    Shape near = disc(f.near.x, f.near.y, a), far = disc(f.far.x + 1, f.far.y, b);
    // A lens minus itself shrunk by 3.4 leaves the rim. The bridge starts 2 inside the near rim
    // and ends 1 inside the far one, whose centre is shifted by 1, so no gap opens.
    return fill(near | far, lens, opacity) +
           fill((near - near.grown(-3.4)) | (far - far.grown(-3.4)) |
                    ribbon({{f.near.x + a - 2, f.near.y - 2},
                            {(f.near.x + f.far.x) / 2 + 1, f.near.y - 5},
                            {f.far.x - b + 2, f.far.y - 1}},
                           3.4),
                frame) +
           (opacity > 0.5
                ? fill(ribbon({{f.near.x - a * 0.5, f.near.y - a * 0.1}, {f.near.x - a * 0.1, f.near.y - a * 0.5}}, 4) |
                           ribbon({{f.far.x - b * 0.4, f.far.y - b * 0.1}, {f.far.x, f.far.y - b * 0.5}}, 3.4),
                       "#FFFFFF", 0.8)
                : Drawing{});
}

}  // namespace art

/*
 * Writes the clips that move the puppets, as tracks of timed keys for bones found by name. sway
 * and the walking helpers compute their keys from a sine wave, while blows, falls and attacks are
 * posed by hand. A key's turn is the bone's whole turn, its resting turn included, but x and y are
 * shifts from where the bone rests. addHumanMoves gives the basic clips and addHeroMoves builds on
 * it; wobble, hover and flap change only clips that are already there, so they have to be called
 * after the clips are added.
 */
#include "moves.h"

#include <numbers>

namespace art {

namespace {
constexpr int samples = 12;  // of a round

// Counts in rounds, not radians: wave(0.25) is 1, wave(0.75) is -1, and a whole round more or less
// changes nothing.
double wave(double round) { return std::sin(round * 2 * std::numbers::pi); }

bool has(const Puppet& puppet, const std::string& name) {
    return std::any_of(puppet.bones.begin(), puppet.bones.end(), [&](auto& bone) { return bone.name == name; });
}

/// One leg of a walk: it pushes back along the ground and comes forward lifted.
Track stepping(const Puppet& puppet, const std::string& leg, double length, double stride, double lift, double late) {
    // The leg swings back to its full stride at a quarter round and forward to the opposite one at
    // three quarters. Only between these two is y negative, with the foot highest at half a round,
    // so it is lifted just while it comes forward. The keys already follow the curve, hence
    // straight lines between them.
    Track track{leg};
    for (int i = 0; i <= samples; i++) {
        double round = double(i) / samples - late;
        track.keys.push_back({.time = length * i / samples,
                              .turn = puppet.bone(leg).turn + wave(round) * stride,
                              .y = -std::max(0., -wave(round + 0.25)) * lift,
                              .way = Key::straight});
    }
    return track;
}

/// The hip sinks as far as the legs are apart, so that the standing foot stays on the ground.
Track sinking(const Puppet& puppet, double length, double stride, double hop, double lean) {
    Track track{"hip"};
    // The ground is at y = 0, so the height of the hip is the length of the leg. With a leg of 80
    // and a stride of 15 degrees the hip sinks by 80 * (1 - cos 15°), about 2.7. A hop is taken
    // off again and is strongest when the legs are farthest apart.
    double leg = -puppet.bone("hip").y;
    for (int i = 0; i <= samples; i++) {
        double apart = wave(double(i) / samples);
        track.keys.push_back({.time = length * i / samples,
                              .turn = lean,
                              .y = leg * (1 - std::cos(apart * stride * std::numbers::pi / 180)) - hop * apart * apart,
                              .way = Key::straight});
    }
    return track;
}

Clip going(const Puppet& puppet, const Bearing& b, const std::string& name, double length, double stride, double lean,
           double hop) {
    // Each arm swings against the leg on its own side, as legF runs half a round late. An arm that
    // ends in a handN swings less than half as far.
    double f = b.facing;
    bool armed = has(puppet, "handN");
    Clip clip{.name = name, .length = length};
    clip.tracks = {
        sinking(puppet, length, stride, hop, 0),
        stepping(puppet, "legN", length, stride * f, 5 + hop / 2, 0),
        stepping(puppet, "legF", length, stride * f, 5 + hop / 2, 0.5),
        sway(puppet, "armN", length, {.turn = -stride * (armed ? 0.4 : 0.9) * f}, 0.04),
        sway(puppet, "armF", length, {.turn = stride * 0.9 * f}, 0.04),
        sway(puppet, "head", length, {.turn = 2 * f, .y = 1.5}, 0.1, 2),
    };
    // sway starts from the resting turn; the lean is then added to every key alike, so the chest
    // nods around a leaning pose and the loop still closes.
    Track chest = sway(puppet, "chest", length, {.turn = 2 * f}, 0, 2);
    for (auto& key : chest.keys) key.turn += lean * f;
    clip.tracks.push_back(chest);
    // The delay grows before each use, 0.16 for the first loose bone and 0.22 for the second, so
    // they trail one after the other.
    double late = 0.1;
    for (auto& bone : b.loose) {
        Track track = sway(puppet, bone, length, {.turn = b.swing * 1.3}, late += 0.06, 2);
        for (auto& key : track.keys) key.turn += lean * f;  // the wind of going lifts it
        clip.tracks.push_back(track);
    }
    // At a quarter and three quarters of the clip the legs are farthest apart and a lifted foot
    // comes down, first legF, then legN.
    clip.events = {{float(length / 4), "step"}, {float(length * 3 / 4), "step"}};
    return clip;
}
}  // namespace

Track sway(const Puppet& puppet, const std::string& bone, double length, const Key& reach, double late, int rounds) {
    Track track{bone};
    double rest = puppet.bone(bone).turn;
    for (int i = 0; i <= samples * rounds; i++) {
        double part = double(i) / (samples * rounds), w = wave(part * rounds - late);
        track.keys.push_back({part * length, rest + reach.turn * w, reach.x * w, reach.y * w, 1 + (reach.wide - 1) * w,
                              1 + (reach.high - 1) * w, Key::straight});
    }
    return track;
}

// Needs its bones and parts in place, as it reads resting turns and looks for closed eyes. Except
// for the arms and the hand, a bare {0} stands for the resting pose, so hip, chest, head and legs
// should rest at a turn of 0. The facing mirrors the poses; the weight lengthens clips and
// shortens throws.
void addHumanMoves(Puppet& puppet, const Bearing& b) {
    double f = b.facing, slow = b.heavy;
    auto rest = [&](const char* bone) { return puppet.bone(bone).turn; };
    // Without a "shut" look to change to, no clip gets a track for the eyes.
    bool blinks = std::any_of(puppet.parts.begin(), puppet.parts.end(), [](auto& part) { return part.look == "shut"; });
    // The eyes are set open at 0 as well, so that a clip doesn't begin with whatever look the last
    // one left.
    auto shut = [&](double from, double to) {
        std::vector<engine::SlotTrack> tracks;
        if (blinks) tracks.push_back({"eyes", {{0, 1, "eyes"}, {float(from), 1, "shut"}, {float(to), 1, "eyes"}}});
        return tracks;
    };

    Clip idle{.name = "idle", .length = 2.4 * slow};
    idle.tracks = {sway(puppet, "chest", idle.length, {.y = 1.8, .high = 0.994}),
                   sway(puppet, "head", idle.length, {.turn = 1.2, .y = 0.8}, 0.1),
                   sway(puppet, "armN", idle.length, {.turn = 2.5}, 0.12),
                   sway(puppet, "armF", idle.length, {.turn = -3}, 0.12)};
    double late = 0.14;
    for (auto& bone : b.loose) idle.tracks.push_back(sway(puppet, bone, idle.length, {.turn = b.swing}, late += 0.06));
    idle.slots = shut(idle.length * 0.7, idle.length * 0.7 + 0.12);

    Clip walk = going(puppet, b, "walk", 0.8 * slow, b.stride, 3, 0);
    // A run has 1.6 times the stride and leans far more. Weight lowers the hop: at 1.4 it is 22 /
    // 1.4, about 15.7.
    Clip run = going(puppet, b, "run", 0.52 * slow, b.stride * 1.6, 13, 22 / slow);

    // The length stays 0.4 whatever the weight, since only the way thrown is divided by it. The
    // arms add to their resting turns because their keys hold whole turns.
    Clip hit{.name = "hit", .length = 0.4, .slots = shut(0.01, 0.26)};
    hit.tracks = {{"hip", {{0}, slowEnd({.time = 0.07, .x = -9 * f / slow}), {0.4}}},
                  {"chest", {{0}, {0.07, -13 * f / slow}, {0.2, -8 * f / slow}, {0.4}}},
                  {"head", {{0}, {0.1, -12 * f}, {0.24, 4 * f}, {0.4}}},
                  {"armN", {{0, rest("armN")}, {0.09, rest("armN") - 24 * f}, {0.4, rest("armN")}}},
                  {"armF", {{0, rest("armF")}, {0.09, rest("armF") - 30 * f}, {0.4, rest("armF")}}}};
    for (auto& bone : b.loose) hit.tracks.push_back({bone, {{0}, {0.12, 14 * f}, {0.26, -6 * f}, {0.4}}});

    // A monster is thrown back; whoever falls is gone before he would come to his feet again.
    if (f < 0) {
        // Everything set above is replaced, not added to, so the loose bones need their tracks
        // again below. The numbers carry no facing, as it is known here to be negative: a positive
        // x is backwards. At weight 1.4 the hip slides 66 / 1.4, about 47, lies there from 0.39 to
        // 0.48, and is back at 0 by 0.6.
        hit.length = 0.6;
        hit.slots = shut(0.01, 0.46);
        hit.tracks = {{"hip",
                       {{0},
                        slowEnd({0.04, 4, 10, 5, 1.06, 0.9}),
                        slowEnd({0.14, 16, 34 / slow, -30 / slow, 0.95, 1.07}),
                        slowStart({0.27, 8, 58 / slow, 2, 1.08, 0.9}),
                        {0.33, 2, 64 / slow, -6 / slow},
                        {0.39, 0, 66 / slow},
                        {0.48, 0, 66 / slow},
                        {0.6}}},
                      {"chest", {{0}, slowEnd({0.05, 20 / slow}), {0.15, 12}, {0.29, -12}, {0.4, -6}, {0.6}}},
                      {"head", {{0}, slowEnd({0.06, 20}), {0.17, -6}, {0.3, -14}, {0.42, -4}, {0.6}}},
                      {"armN",
                       {{0, rest("armN")},
                        {0.1, rest("armN") - 46},
                        {0.28, rest("armN") + 20},
                        {0.44, rest("armN")},
                        {0.6, rest("armN")}}},
                      {"armF",
                       {{0, rest("armF")},
                        {0.1, rest("armF") + 62},
                        {0.28, rest("armF") - 16},
                        {0.44, rest("armF")},
                        {0.6, rest("armF")}}},
                      {"legN", {{0}, {0.12, -26}, {0.27, -10}, {0.4, 6}, {0.6}}},
                      {"legF", {{0}, {0.12, 14}, {0.27, 12}, {0.4, -4}, {0.6}}}};
        for (auto& bone : b.loose) hit.tracks.push_back({bone, {{0}, {0.1, -24}, {0.26, 18}, {0.4, -8}, {0.6}}});
    }

    // Back on the heels, over, a short bounce, and still.
    double lie = -86 * f, drop = -puppet.bone("hip").y * 0.3;
    // The eyes are shut from the start and have no key that opens them. The tracks end in the
    // lying pose, not at rest, so the body stays down; a hip 80 high drops by 80 * 0.3 = 24.
    Clip die{.name = "die",
             .length = 1.1,
             .slots = blinks ? std::vector<engine::SlotTrack>{{"eyes", {{0, 1, "shut"}}}}
                             : std::vector<engine::SlotTrack>{}};
    die.tracks = {{"hip",
                   {{0},
                    slowStart({0.16, -10 * f, -8 * f}),
                    slowEnd({0.52, lie, -4 * f, drop}),
                    slowStart({0.62, lie + 7 * f, -2 * f, drop - 12}),
                    {0.74, lie, 0, drop},
                    {1.1, lie, 0, drop}}},
                  {"head", {{0}, {0.16, -14 * f}, {0.5, 16 * f}, {0.66, -8 * f}, {0.8, -3 * f}, {1.1, -3 * f}}},
                  {"armN", {{0, rest("armN")}, {0.2, -70 * f}, {0.55, -90 * f}, {0.78, 8 * f}, {1.1, 8 * f}}},
                  {"armF", {{0, rest("armF")}, {0.2, -80 * f}, {0.55, -130 * f}, {0.75, -30 * f}, {1.1, -26 * f}}},
                  {"legN", {{0}, {0.3, -20 * f}, {0.52, -36 * f}, {0.76, 4 * f}, {1.1, 4 * f}}},
                  {"legF", {{0}, {0.3, -34 * f}, {0.52, -50 * f}, {0.8, -8 * f}, {1.1, -8 * f}}}};

    if (has(puppet, "handN"))
        die.tracks.push_back({"handN", {{0, rest("handN")}, {0.3, rest("handN")}, {0.78, -14 * f}, {1.1, -14 * f}}});

    for (auto& bone : b.loose) die.tracks.push_back({bone, {{0}, {0.4, 20 * f}, {0.76, -50}, {1.1, -50}}});

    // Two hops for joy.
    Clip victory{.name = "victory", .length = 1.2 * slow, .slots = shut(0.2, 0.9)};
    // Key times are parts of the length, so a heavy figure moves through the same poses more
    // slowly. Each track ends on the values it began with, so the clip can repeat.
    double l = victory.length;
    victory.tracks = {{"hip",
                       {slowEnd({.time = 0, .high = 0.95}),
                        slowStart({.time = l * 0.3, .y = -34 / slow, .wide = 0.98, .high = 1.03}),
                        {.time = l * 0.6, .high = 0.93},
                        {.time = l * 0.76, .high = 1.02},
                        {.time = l, .high = 0.95}}},
                      {"legN", {{0, 4}, {l * 0.3, 24 * f}, {l * 0.6, 4}, {l, 4}}},
                      {"legF", {{0, -4}, {l * 0.3, -26 * f}, {l * 0.6, -4}, {l, -4}}},
                      {"head", {{0, -4 * f}, {l * 0.3, -10 * f}, {l * 0.66, 2 * f}, {l, -4 * f}}},
                      {"armN", {{0, -196 * f}, {l * 0.3, -212 * f}, {l * 0.66, -192 * f}, {l, -196 * f}}},
                      {"armF", {{0, -120 * f}, {l * 0.3, -160 * f}, {l * 0.66, -112 * f}, {l, -120 * f}}}};
    if (has(puppet, "handN")) victory.tracks.push_back({"handN", {{0, 186 * f}, {l * 0.36, 214 * f}, {l, 186 * f}}});
    for (auto& bone : b.loose)
        victory.tracks.push_back({bone, {{0}, {l * 0.2, 12 * f}, {l * 0.5, -12 * f}, {l * 0.75, 8 * f}, {l}}});

    for (auto& clip : {idle, walk, run, hit, die, victory}) puppet.clips.push_back(clip);
}

// Takes the slot name of the weapon and expects a second slot of that name with "Front" behind it.
// The bone handN is required, the tail is not. The poses are for a figure that faces left, where a
// negative x is forward.
void addSlam(Puppet& monster, const std::string& weapon, double length) {
    double arm = monster.bone("armN").turn, hand = monster.bone("handN").turn, far = monster.bone("armF").turn;
    // For a length of 1 the weapon is up at 0.33, strikes at 0.45 and is held until 0.69. The
    // stroke takes 0.12 seconds however long the clip is, so a length under about 0.45 would put
    // the keys of the tail out of order.
    double up = length / 3, down = up + 0.12, held = length * 0.69;
    Clip clip{.name = "attack", .length = length, .events = {{float(down), "fire"}}};
    clip.tracks = {{"hip", {{0}, slowStart({up, 0, 14, 2}), {down, 0, -34, 8}, {held, 0, -36, 9}, {length}}},
                   {"chest", {{0}, slowStart({up, 14}), {down, -18}, {held, -20}, {length}}},
                   {"head", {{0}, {up, -8}, {down, 12}, {held, 12}, {length}}},
                   {"legN", {{0}, slowStart({up, 6}), {down, -26}, {held, -27}, {length}}},
                   {"legF", {{0}, slowStart({up, -4}), {down, 24}, {held, 25}, {length}}},
                   {"armF", {{0, far}, {up, 70}, {down, -40}, {held, -44}, {length, far}}},
                   {"armN", {{0, arm}, slowStart({up, -150}), {down, -262}, {held, -268}, {length, arm}}},
                   {"handN", {{0, hand}, slowStart({up, 170}), {down, 180}, {held, 182}, {length, hand}}}};
    if (has(monster, "tail"))
        clip.tracks.push_back({"tail", {{0}, {up, 16}, {down + 0.04, -26}, {held, 10}, {length}}});
    // At the top of the swing the weapon behind the body vanishes and the one in front appears; at
    // 88 percent they change back. Both slots share the same times, so there are never two weapons
    // or none.
    float over = float(up), back = float(length * 0.88);
    clip.slots = {{weapon, {{over, 1, ""}, {back, 1, weapon}}},
                  {weapon + "Front", {{over, 1, weapon + "Front"}, {back, 1, ""}}}};
    monster.clips.push_back(clip);
}

void wobble(Puppet& monster) {
    for (auto& clip : monster.clips)
        for (auto& track : clip.tracks) {
            // The chest takes the full wave and the head 0.7 of it, 0.3 of a round late; all other
            // bones are left alone.
            const double part = track.bone == "chest" ? 1 : track.bone == "head" ? 0.7 : 0;
            if (!part) continue;
            for (auto& key : track.keys) {
                // What a key gains in width it loses in height, so the body seems to keep its
                // bulk: at the peak of an attack key 1.05 wide and 0.95 high. The factors multiply
                // what is there, so poses keep their own stretch, and a second call would add to
                // the first.
                const double w = wave(key.time / clip.length * (clip.name == "hit" ? 3 : 2) - (1 - part)) * part;
                const double reach = clip.name == "idle" ? 0.025 : 0.05;
                key.wide *= 1 + w * reach;
                key.high *= 1 - w * reach;
            }
        }
}

// The hip's own track is removed before the floating one is added, so that two don't pull at the
// same bone. hit and die keep theirs, since the throw and the fall are in the hip.
void hover(Puppet& monster, double height) {
    for (auto& clip : monster.clips) {
        if (clip.name == "hit" || clip.name == "die") continue;
        std::erase_if(clip.tracks, [](auto& track) { return track.bone == "hip"; });
        clip.tracks.push_back(sway(monster, "hip", clip.length, {.turn = 1.5, .y = height}));
    }
}

void flap(Puppet& monster, const std::vector<std::string>& wings, double reach) {
    for (auto& clip : monster.clips)
        for (size_t i = 0; i < wings.size(); i++)
            clip.tracks.push_back(sway(monster, wings[i], clip.length, {.turn = i % 2 ? -reach : reach, .wide = 0.88},
                                       0, std::max(1, int(clip.length * 3))));
}

// The clip must already be there, because what the search finds is used at once. The copy stands
// alone: later changes to one don't reach the other.
void alias(Puppet& puppet, const std::string& clip, const std::string& name) {
    Clip copy = *std::find_if(puppet.clips.begin(), puppet.clips.end(), [&](auto& one) { return one.name == clip; });
    copy.name = name;
    puppet.clips.push_back(copy);
}

void addSpecialAttack(Puppet& companion) {
    Clip clip{.name = "special_attack", .length = 1.2, .events = {{0.66f, "fire"}}};
    // Every bone goes through the same times: crouch at 0.18, leap held from 0.42 to 0.54, sign
    // held from 0.66, where "fire" goes off, to 0.95, and back at rest by 1.2. Bones the companion
    // lacks are skipped. The turns are whole turns, not added to the resting one.
    auto pose = [&](const char* bone, Key crouch, Key leap, Key sign) {
        if (!has(companion, bone)) return;
        const double rest = companion.bone(bone).turn;
        // The key is a copy, so setting its time leaves the pose itself unchanged and leap can be
        // used twice.
        auto at = [](double time, Key key) { return key.time = time, key; };
        clip.tracks.push_back({bone,
                               {{0, rest},
                                slowEnd(at(0.18, crouch)),
                                at(0.42, leap),
                                slowStart(at(0.54, leap)),
                                at(0.66, sign),
                                at(0.95, sign),
                                {1.2, rest}}});
    };
    pose("hip", {.y = 6, .wide = 1.06, .high = 0.92}, {.y = -64, .wide = 0.97, .high = 1.04}, {.x = 16, .y = 8});
    pose("chest", {.turn = 12}, {.turn = -12}, {.turn = 12});
    pose("head", {.turn = 8}, {.turn = -10}, {.turn = -10});
    pose("legN", {.turn = 16}, {.turn = 32}, {.turn = 24});
    pose("legF", {.turn = -16}, {.turn = 12}, {.turn = -22});
    pose("armN", {.turn = -10}, {.turn = -205}, {.turn = -92});
    pose("handN", {.turn = 70}, {.turn = 180}, {.turn = 150});
    pose("armF", {.turn = 10}, {.turn = -80}, {.turn = 20});
    pose("spirit", {.wide = 0.7, .high = 0.7}, {.x = 30, .y = -90, .wide = 1.4, .high = 1.4},
         {.x = 60, .wide = 1.3, .high = 1.3});
    clip.slots = {{"eyes", {{0.08f, 1, "shut"}, {0.56f, 1, "eyes"}}}};
    // What is carried behind the body comes in front of it.
    auto carries = [&](const char* slot) {
        return std::any_of(companion.parts.begin(), companion.parts.end(),
                           [&](auto& part) { return part.slot == slot; });
    };
    // Only with both slots is there something to change to; with just one, the weapon would vanish
    // in the middle of the attack.
    if (carries("weapon") && carries("weaponFront")) {
        clip.slots.push_back({"weapon", {{0.58f, 1, ""}, {1.08f, 1, "weapon"}}});
        clip.slots.push_back({"weaponFront", {{0.58f, 1, "weaponFront"}, {1.08f, 1, ""}}});
    }
    companion.clips.push_back(clip);
}

void addHeroMoves(Puppet& hero) {
    // The resting turns have to be set before addHumanMoves, which reads them. The attacks below
    // begin and end on the same -46, 86 and -18 written out as numbers, so a new value here must
    // be changed there too.
    for (auto& bone : hero.bones) {
        if (bone.name == "armN") bone.turn = -46;
        if (bone.name == "handN") bone.turn = 86;
        if (bone.name == "armF") bone.turn = -18;
    }
    addHumanMoves(hero, {.loose = {"cape", "tail", "feather"}});

    // Cape, tail and feather lag a little behind the body and whip round after the blow. Their
    // last swing is at blow + 0.18, so the clip has to last longer than that.
    auto cloth = [](double back, double blow, double end) {
        return std::vector<Track>{{"cape", {{0}, {back, -8}, slowEnd({blow, 26}), {blow + 0.14, 8}, {end}}},
                                  {"tail", {{0}, {back + 0.02, 8}, {blow + 0.03, -14}, {blow + 0.16, 8}, {end}}},
                                  {"feather", {{0}, {back + 0.04, 14}, {blow + 0.04, -24}, {blow + 0.18, 12}, {end}}}};
    };
    // The tracks come by value, so the cloth can be added to them. back and blow only time the
    // cloth and the "fire" event; they have to match the times written in the tracks, such as 0.17
    // and 0.26 in the first attack. An attack that turns the hip to 360, like the last one, needs
    // a jump back to 0, or the hero would unwind on his way to rest.
    auto attack = [&](const char* name, double length, double back, double blow, std::vector<Track> tracks) {
        for (auto& track : cloth(back, blow, length)) tracks.push_back(track);
        hero.clips.push_back({.name = name, .length = length, .tracks = tracks, .events = {{float(blow), "fire"}}});
    };

    // From over the shoulder down to the ground.
    attack("attack_1", 0.62, 0.17, 0.26,
           {{"hip", {{0}, slowStart({0.17, 0, -9, 2}), {0.26, 0, 20, 8}, {0.42, 0, 22, 9}, {0.62}}},
            {"chest", {{0}, slowStart({0.17, -14}), {0.26, 17}, {0.42, 20}, {0.62}}},
            {"head", {{0}, {0.17, 8}, {0.26, -12}, {0.42, -13}, {0.62}}},
            {"legN", {{0}, slowStart({0.17, 8}), {0.26, 30}, {0.42, 31}, {0.62}}},
            {"legF", {{0}, slowStart({0.17, -6}), {0.26, -28}, {0.42, -29}, {0.62}}},
            {"armF", {{0, -18}, {0.17, -70}, {0.26, 44}, {0.42, 48}, {0.62, -18}}},
            {"armN", {{0, -46}, slowStart({0.17, -196}), {0.26, -64}, {0.42, -56}, {0.62, -46}}},
            {"handN", {{0, 86}, slowStart({0.17, 150}), {0.26, 172}, {0.42, 180}, {0.62, 86}}}});
    // Back up from below.
    attack("attack_2", 0.58, 0.15, 0.24,
           {{"hip", {{0}, slowStart({0.15, 0, -4, 9}), {0.24, 0, 16, 2}, {0.4, 0, 18, 2}, {0.58}}},
            {"chest", {{0}, slowStart({0.15, 18}), {0.24, -12}, {0.4, -15}, {0.58}}},
            {"head", {{0}, {0.15, -14}, {0.24, 6}, {0.4, 8}, {0.58}}},
            {"legN", {{0}, {0.15, 26}, {0.24, 18}, {0.4, 18}, {0.58}}},
            {"legF", {{0}, {0.15, -26}, {0.24, -16}, {0.4, -16}, {0.58}}},
            {"armF", {{0, -18}, {0.15, 30}, {0.24, 60}, {0.4, 62}, {0.58, -18}}},
            {"armN", {{0, -46}, slowStart({0.15, 34}), {0.24, -112}, {0.4, -122}, {0.58, -46}}},
            {"handN", {{0, 86}, slowStart({0.15, 160}), {0.24, 160}, {0.4, 152}, {0.58, 86}}}});
    // Straight ahead with the whole body behind it.
    attack("attack_3", 0.6, 0.18, 0.26,
           {{"hip", {{0}, slowStart({0.18, 0, -16, 4}), {0.26, 0, 34, 13}, {0.43, 0, 37, 14}, {0.6}}},
            {"chest", {{0}, slowStart({0.18, -8}), {0.26, 14}, {0.43, 15}, {0.6}}},
            {"head", {{0}, {0.18, 4}, {0.26, -12}, {0.43, -12}, {0.6}}},
            {"legN", {{0}, slowStart({0.18, 10}), {0.26, 40}, {0.43, 41}, {0.6}}},
            {"legF", {{0}, slowStart({0.18, -12}), {0.26, -36}, {0.43, -36}, {0.6}}},
            {"armF", {{0, -18}, {0.18, -60}, {0.26, 56}, {0.43, 58}, {0.6, -18}}},
            {"armN", {{0, -46}, slowStart({0.18, 38}), {0.26, -98}, {0.43, -100}, {0.6, -46}}},
            {"handN", {{0, 86}, slowStart({0.18, 58}), {0.26, 172}, {0.43, 174}, {0.6, 86}}}});
    // A leap, once around in the air, and down with all the weight.
    attack("attack_4", 0.92, 0.36, 0.5,
           {{"hip",
             {{0},
              slowEnd({0.12, 0, -4, 12}),
              {0.22, 70, 4, -128, 1, 1, Key::straight},
              {0.33, 200, 14, -158, 1, 1, Key::straight},
              {0.43, 315, 26, -86, 1, 1, Key::straight},
              {0.5, 360, 34, 12},
              {0.72, 360, 34, 13, 1, 1, Key::jump},
              {0.73, 0, 34, 13},
              {0.92}}},
            {"chest", {{0}, {0.12, 16}, slowStart({0.34, -20}), {0.5, 26}, {0.72, 28}, {0.92}}},
            {"head", {{0}, {0.12, -8}, {0.34, 10}, {0.5, -18}, {0.72, -18}, {0.92}}},
            {"legN", {{0}, {0.12, 28}, {0.34, 48}, {0.5, 36}, {0.72, 36}, {0.92}}},
            {"legF", {{0}, {0.12, -30}, {0.34, -52}, {0.5, -34}, {0.72, -34}, {0.92}}},
            {"armF", {{0, -18}, {0.12, 40}, {0.34, -150}, {0.5, 50}, {0.72, 54}, {0.92, -18}}},
            {"armN", {{0, -46}, {0.12, -20}, slowStart({0.34, -206}), {0.5, -62}, {0.72, -58}, {0.92, -46}}},
            {"handN", {{0, 86}, {0.12, 110}, slowStart({0.34, 146}), {0.5, 170}, {0.72, 172}, {0.92, 86}}}});
}

}  // namespace art

/*
 * Turns the field figures into large portraits that are cut off at the bottom and can change their
 * expression. closeUp() copies a figure's bones, shifts and poses them, then collects one piece
 * per slot and look, replacing the simple face with separate pictures for eyes, brows, mouth and
 * extras. faceClip() makes a clip for each mood that picks among these pictures by name, so both
 * rely on the same tables of names. drawIllustrations() runs this for six figures and puts the
 * results into the album.
 */
#include "looks.h"

namespace art {

namespace {
// How the pictures of a face are called; the first of each is the one at rest.
const char* const eyeLooks[] = {"", "shut", "merry", "wide", "tired", "tight", "wet", "starry", "blank"};
// Mood's enumerators serve as indices into these tables, so the order of the names has to follow
// the order of the enumerators.
const char* const browLooks[] = {"", "raised", "stern", "worried", "crooked"};
const char* const mouthLooks[] = {"", "line", "frown", "laughing", "shouting", "round", "wavy", "teeth", "pout"};
const char* const extraLooks[] = {"", "glow", "sweat", "tear", "anger", "sleep", "shine", "gloom"};

std::string nameOf(const char* slot, const char* look) { return *look ? look : slot; }

/// Somebody's face takes on a mood; they go on breathing.
Clip faceClip(const Features& face, const Mood& mood) {
    Clip clip{.name = std::string("face_") + mood.name, .length = 3};
    const std::string eyes = nameOf("eyes", eyeLooks[mood.eyes]);
    // The picture at rest goes by the name of its slot: nameOf("eyes", "") is "eyes". An empty
    // name shows nothing, as for a face without a drawn mouth.
    clip.slots = {
        {"eyes", {{0, 1, eyes}}},
        {"brows", {{0, 1, nameOf("brows", browLooks[mood.brows])}}},
        {"mouth", {{0, 1, mouthOf(face, mood.mouth).svg.empty() ? "" : nameOf("mouth", mouthLooks[mood.mouth])}}},
        {"extra", {{0, 1, extraLooks[mood.extra]}}}};
    // Only these eyes blink, closing at 1.9 and returning at 2.02. The keys go to slots[0], so
    // "eyes" has to stay first in the list above.
    if (mood.eyes == Mood::open || mood.eyes == Mood::wet || mood.eyes == Mood::tired)
        for (auto [time, look] : {std::pair{1.9f, std::string("shut")}, {2.02f, eyes}})
            clip.slots[0].keys.push_back({time, 1, look});
    const double t = mood.tilt, s = mood.shakes ? 3 : 0;
    // The head overshoots, shakes if the mood asks for it, and settles. With t = 4 and s = 3 it
    // turns to 5.6, 1, 7, 1, 5.8 and then 4.
    clip.tracks = {{"head",
                    {{0},
                     slowEnd({0.14, t * 1.4, 0, t / 4}),
                     {0.3, t - s},
                     {0.42, t + s},
                     {0.54, t - s},
                     {0.66, t + s * 0.6},
                     {0.8, t},
                     {1.9, t + 1},
                     {3, t}}}};
    if (mood.extra)
        clip.tracks.push_back(
            {"extra", {{0, 0, 0, 0, 0.4, 0.4}, slowEnd({0.16, 0, 0, 0, 1.12, 1.12}), {0.3}, {1.6, 0, 0, 3}, {3}}});
    return clip;
}

/// A field figure seen from near: cut at the thigh, with a face that can show all moods. Every costume is a whole look.
Puppet closeUp(const Puppet& figure, const std::string& name, const std::vector<Look>& looks, double size, double floor,
               const std::map<std::string, double>& pose = {}) {
    const Features& face = looks[0].head.features;
    Puppet near{.name = "Character_Illustration_" + name,
                .page = "portrait-" + figure.name,
                .size = size,
                .sharp = std::min(size * 0.86, 2.3),
                .bones = figure.bones};
    // Moves the cutting line to y = 0: with a floor of -70, the hero's tail bone goes from -236 to
    // -166. The root stays where it is.
    for (auto& bone : near.bones)
        if (!bone.parent.empty()) bone.y -= floor;
    for (auto& bone : near.bones)
        if (auto turn = pose.find(bone.name); turn != pose.end()) bone.turn = turn->second;
    near.bones.push_back({"extra", "head", near.bone("head").x, near.bone("head").y});

    auto add = [&](Part part, const Look& look) {
        // The window ends at y = 0 of the figure, expressed in the bone's coordinates, and so cuts
        // legs, torso and robe there. Pieces that begin lower than 2 units above that line are
        // dropped entirely.
        const Bone& bone = near.bone(part.bone);
        if (part.slot.starts_with("leg") || part.slot == "torso" || part.slot == "robe")
            part.window = rectangle(-400, -900, 800, 900).moved(-bone.x, -bone.y);
        if (part.drawing.box.y0 > -bone.y - 2) return;
        part.skin = look.set;
        part.page.clear();
        near.parts.push_back(part);
    };
    // What somebody wears in a slot: of the costume's piece, or their own.
    auto worn = [&](const Part& own, const Look& look) {
        for (auto& part : figure.parts)
            if (part.slot == own.slot && part.skin.ends_with(std::string("/") + look.set)) return part;
        return own;
    };
    auto features = [&](const char* slot, auto& names, auto draw, const char* bone = "head") {
        // An empty picture at rest becomes bare(), so that its name still exists; for "extra", and
        // for the other looks, an empty picture is skipped.
        for (auto& look : looks)
            for (int i = 0; i < int(std::size(names)); i++)
                if (Drawing drawing = i || slot == std::string("extra") || !draw(0).svg.empty() ? draw(i) : bare();
                    !drawing.svg.empty())
                    add({.slot = slot,
                         .bone = bone,
                         .drawing = drawing,
                         .look = names[i],
                         .shown = bone == std::string("head")},
                        look);
    };
    auto mouth = [&] { features("mouth", mouthLooks, [&](int i) { return mouthOf(face, Mood::Mouth(i)); }); };

    std::set<std::string> done{"shadow", "eyes", "weaponFront", "hilt", "fist"};
    if (figure.name != "warrior") done.erase("weaponFront");
    for (auto& part : figure.parts) {
        // A slot is handled once, at its first part, which keeps the figure's order from back to
        // front.
        if (!done.insert(part.slot).second) continue;
        if (part.slot == "head") {
            const Drawing skull = looks[0].head.skull + blush(face.near.x - 16, face.near.y + 18, 9, face.blush) +
                                  blush(face.far.x + 4.5, face.far.y + 18, 6, face.blush);
            for (auto& look : looks) add({"head", "head", skull}, look);
            if (!face.bearded) mouth();
            features("eyes", eyeLooks, [&](int i) { return eyesOf(face, Mood::Eyes(i)); });
            features("brows", browLooks, [&](int i) { return browsOf(face, Mood::Brows(i)); });
            continue;
        }
        for (auto& look : looks) {
            // worn() may hand back a piece of equipment such as "shield/1", which belongs to no
            // look and is left out below.
            Part piece = worn(part, look);
            const bool own = piece.skin == "default";
            if ((!own && !piece.skin.ends_with(std::string("/") + look.set)) || piece.drawing.svg == bare().svg)
                continue;
            add(piece, look);
        }
        if (part.slot == "hairF" && face.bearded) mouth();
    }
    features(
        "extra", extraLooks, [&](int i) { return extraOf(face, Mood::Extra(i)); }, "extra");

    // The keys hold full turns, so they need the difference made by the pose: if a bone goes from
    // 0 to -34, a key of 2 becomes -32.
    Clip idle = figure.clips[0];
    for (auto& track : idle.tracks)
        for (auto& key : track.keys) key.turn += near.bone(track.bone).turn - figure.bone(track.bone).turn;
    near.clips = {idle};
    for (auto& mood : moods) near.clips.push_back(faceClip(face, mood));
    // The blinking that is played over "idle", and the reaction to a tap.
    for (auto [clip, like] : {std::pair{"eye", "face_normal"}, {"idle_01", "face_laugh"}}) {
        // This needs moods named "normal" and "laugh", since the result of the search is used
        // unchecked. Copying first keeps the clip intact when push_back moves the vector.
        Clip copy = *std::ranges::find(near.clips, like, &Clip::name);
        copy.name = clip;
        near.clips.push_back(copy);
    }
    return near;
}
}  // namespace

/// The six as they speak in stories and stand on their own pages.
void drawIllustrations(Album& album) {
    album.add(closeUp(heroFigure(), "Hero", heroLooks(), 3, -70, {{"armN", -34}, {"handN", 92}}));
    album.add(closeUp(fairyFigure(), "Fairy", fairyLooks(), 3.2, -138));
    album.add(closeUp(wizardFigure(), "Wizard", wizardLooks(), 2.3, -66, {{"handN", 92}}));
    album.add(closeUp(warriorFigure(), "Warrior", warriorLooks(), 3, -66));
    album.add(closeUp(shooterFigure(), "Shooter", shooterLooks(), 2.9, -70));
    album.add(closeUp(summonerFigure(), "Summoner", summonerLooks(), 2.7, -66));
}

}  // namespace art

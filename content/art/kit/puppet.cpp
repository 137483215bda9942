/*
 * Turns a puppet told on paper into the record the engine loads, or assembles it at rest as one
 * drawing. Both ways look bones up by name through bone(), which throws for an unknown one. Rest
 * places are kept on the whole figure's paper, so a place seen from the parent is the difference
 * of the two.
 */
#include "puppet.h"

#include <set>
#include <stdexcept>

namespace art {

using namespace engine;

const Bone& Puppet::bone(const std::string& wanted) const {
    for (auto& bone : bones)
        if (bone.name == wanted) return bone;
    throw std::runtime_error(name + " has no bone " + wanted);
}

Drawing Puppet::atRest(const std::string& from, const std::string& skin) const {
    Drawing all;
    std::set<std::string> drawn;
    for (auto& part : parts) {
        // A slot with any picture in the wanted skin uses that skin only; other slots fall back to
        // the default one.
        const bool worn =
            std::any_of(parts.begin(), parts.end(), [&](auto& p) { return p.slot == part.slot && p.skin == skin; });
        if (part.skin != (worn ? skin : "default") || !part.shown || drawn.contains(part.slot)) continue;
        Drawing piece = part.drawing;
        std::string at = part.bone;
        // Climbs from the part's bone to the wanted one. At each step the piece is scaled and
        // turned around the bone's own zero before it is moved; another order would swing it
        // around the wrong point. A bone at (10, -80) under a parent at (10, -50) moves it by (0,
        // -30).
        for (; !at.empty() && at != from; at = bone(at).parent) {
            const Bone &here = bone(at), parent = here.parent.empty() ? Bone{} : bone(here.parent);
            piece = piece.scaled(here.scale).turned(here.turn).moved(here.x - parent.x, here.y - parent.y);
        }
        // The climb ended at the root without meeting the wanted bone, so the part hangs
        // elsewhere. An empty `from` matches here and keeps the whole figure.
        if (at != from) continue;
        drawn.insert(part.slot);
        all += piece;
    }
    return all;
}

std::string Puppet::sprite(const Part& part) const {
    std::string look = part.look.empty() ? "" : "-" + part.look;
    return "figure/" + name + (part.skin == "default" ? "" : "/" + part.skin) + "/" + part.slot + look;
}

FigureData Puppet::record(const std::function<Box(const Part&)>& painted) const {
    FigureData figure{.name = name};
    for (auto& one : bones) {
        Bone parent = one.parent.empty() ? Bone{} : bone(one.parent);
        figure.bones.push_back({one.name, one.parent, float((one.x - parent.x) * size),
                                float((parent.y - one.y) * size), float(-one.turn), float(one.scale),
                                float(one.scale)});
    }

    auto named = [](auto& list, const std::string& name) {
        return std::find_if(list.begin(), list.end(), [&](auto& one) { return one.name == name; });
    };
    figure.skins = {{.name = "default"}};
    Box whole;
    for (auto& part : parts) {
        Box box = painted(part);
        std::string look = part.look.empty() ? part.slot : part.look;
        // The first part of a slot decides its bone, its place in the order and what it shows at
        // rest.
        if (named(figure.slots, part.slot) == figure.slots.end())
            figure.slots.push_back({part.slot, part.bone, part.shown ? look : ""});
        auto skin = named(figure.skins, part.skin);
        if (skin == figure.skins.end()) skin = figure.skins.insert(skin, {.name = part.skin});
        // From atlas points to canvas units: size 0.5, sharp 2 and coarse 2 give 0.5.
        float scale = float(size / sharp * part.coarse);
        skin->attachments.push_back({part.slot, look, sprite(part), float((box.x0 + box.x1) / 2 * size),
                                     float(-(box.y0 + box.y1) / 2 * size), 0, scale, scale});
        const Bone& at = bone(part.bone);
        if (part.skin == "default")
            whole = whole.with({at.x + box.x0 * at.scale, at.y + box.y0 * at.scale, at.x + box.x1 * at.scale,
                                at.y + box.y1 * at.scale});
    }
    figure.width = std::round(float(whole.width() * size));
    // Measured from the ground up, so whatever hangs below zero doesn't count: a top at -300 with
    // size 0.5 gives 150.
    figure.height = std::round(float(-whole.y0 * size));

    for (auto& clip : clips) {
        ClipData data{.name = clip.name, .length = float(clip.length), .slots = clip.slots, .events = clip.events};
        for (auto& track : clip.tracks) {
            BoneTrack moves{.bone = track.bone};
            // Keys hold the full angle seen from the parent, the record only the difference from
            // rest, with the sign turned over: rest 10 and key 30 become -20.
            double rest = bone(track.bone).turn;
            for (auto& key : track.keys)
                moves.keys.push_back({float(key.time), float(rest - key.turn), float(key.x * size),
                                      float(-key.y * size), float(key.wide), float(key.high), key.way});
            data.bones.push_back(moves);
        }
        figure.clips.push_back(data);
    }
    return figure;
}

}  // namespace art

#pragma once
#include "drawing.h"
#include "engine/figure/figure_data.h"

namespace art {

// How a figure is told by the one who draws it. All places are paper: the figure stands on (0, 0), up is negative,
// turns are clockwise. `art` turns them over when it writes the figure.

struct Bone {
    std::string name, parent;
    double x = 0, y = 0;  ///< where it is at rest, on the whole figure's paper, as if nothing was turned
    double turn = 0;      ///< at rest, seen from its parent
    double scale = 1;
};

struct Part {
    std::string slot, bone;
    Drawing drawing;    ///< seen from the bone
    std::string look;   ///< another picture for the same slot, such as shut eyes; the first one is shown at rest
    bool shown = true;  ///< false: only clips show it
    double coarse = 1;  ///< soft light and shade need fewer points
    std::string skin = "default";  ///< another one lays this picture over the default one of the same slot
    std::string page;              ///< of the atlas; empty: the puppet's own
    std::optional<Shape> window;   ///< only what lies inside is kept
};

/// Where a bone is at a moment: its angle as seen from its parent, and how far it is moved and stretched from its rest.
struct Key {
    double time = 0, turn = 0, x = 0, y = 0, wide = 1, high = 1;
    enum Way { soft, straight, jump, slowStart, slowEnd } way = soft;
};
/// From this key on it gathers speed, as before a blow, or comes to rest.
inline Key slowStart(Key key) { return key.way = Key::slowStart, key; }
inline Key slowEnd(Key key) { return key.way = Key::slowEnd, key; }

struct Track {
    std::string bone;
    std::vector<Key> keys;
};
struct Clip {
    std::string name;
    double length = 1;
    std::vector<Track> tracks;
    std::vector<engine::EventKey> events;
    std::vector<engine::SlotTrack> slots;
};

struct Puppet {
    std::string name, page;
    double size = 1;   ///< canvas units a unit of the drawing
    double sharp = 1;  ///< points of the atlas a unit of the drawing
    std::vector<Bone> bones;
    std::vector<Part> parts;  ///< from back to front
    std::vector<Clip> clips;

    std::string sprite(const Part& part) const;
    const Bone& bone(const std::string& name) const;
    /// What hangs on this bone and its children as the figure stands at rest, seen from that bone.
    Drawing atRest(const std::string& bone, const std::string& skin = "default") const;
    /// The record the game loads. `painted` tells the box of a part's sprite, seen from its bone.
    engine::FigureData record(const std::function<Box(const Part&)>& painted) const;
};

}  // namespace art

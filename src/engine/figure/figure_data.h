#pragma once
#include <string>
#include <vector>

namespace engine {

// The format of a skeletal figure such as "figures/hero.json": bones that move, slots that show a picture at a bone,
// skins that choose the pictures, and clips. Right and up are positive, angles turn counter-clockwise, one unit is one
// canvas unit. The figure's origin is where it stands on the ground.

struct BoneData {
    std::string name, parent;  ///< the parent stands earlier in the list; the first bone has none
    float x = 0, y = 0;        ///< rest position, relative to the parent
    float angle = 0, scaleX = 1, scaleY = 1;
    template <class V> void fields(V& v) {
        v("name", name)("parent", parent)("x", x)("y", y)("angle", angle)("scaleX", scaleX)("scaleY", scaleY);
    }
};

/// Slots are drawn in the order of the list.
struct SlotData {
    std::string name, bone;
    std::string picture;  ///< name of the attachment at rest; empty: none
    template <class V> void fields(V& v) { v("name", name)("bone", bone)("picture", picture); }
};

/// A sprite, centred at a position relative to the slot's bone.
struct AttachmentData {
    std::string slot, name, sprite;
    float x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1;
    template <class V> void fields(V& v) {
        v("slot", slot)("name", name)("sprite", sprite);
        v("x", x)("y", y)("angle", angle)("scaleX", scaleX)("scaleY", scaleY);
    }
};

/// A look, whole or in part ("default", "helmet/knight_3"). Looks are laid over each other.
struct SkinData {
    std::string name;
    std::vector<AttachmentData> attachments;
    template <class V> void fields(V& v) { v("name", name)("attachments", attachments); }
};

/// A keyframe: a bone's offset from its rest pose. Values are interpolated with the earlier key's easing.
struct BoneKey {
    float time = 0, angle = 0, x = 0, y = 0, scaleX = 1, scaleY = 1;
    int way = 0;  ///< easing: 0 in and out, 1 linear, 2 step, 3 ease in, 4 ease out
    template <class V> void fields(V& v) {
        v("time", time)("angle", angle)("x", x)("y", y)("scaleX", scaleX)("scaleY", scaleY)("way", way);
    }
};
struct BoneTrack {
    std::string bone;
    std::vector<BoneKey> keys;
    template <class V> void fields(V& v) { v("bone", bone)("keys", keys); }
};

/// From this moment the slot shows this attachment ("" for none) with this opacity.
struct SlotKey {
    float time = 0, opacity = 1;
    std::string picture;
    template <class V> void fields(V& v) { v("time", time)("opacity", opacity)("picture", picture); }
};
struct SlotTrack {
    std::string slot;
    std::vector<SlotKey> keys;
    template <class V> void fields(V& v) { v("slot", slot)("keys", keys); }
};

/// A named event in a clip: the hit lands ("fire"), a foot touches the ground ("step").
struct EventKey {
    float time = 0;
    std::string name;
    template <class V> void fields(V& v) { v("time", time)("name", name); }
};

struct ClipData {
    std::string name;
    float length = 1;
    std::vector<BoneTrack> bones;
    std::vector<SlotTrack> slots;
    std::vector<EventKey> events;
    template <class V> void fields(V& v) {
        v("name", name)("length", length)("bones", bones)("slots", slots)("events", events);
    }
};

struct FigureData {
    std::string name;
    float width = 0, height = 0;  ///< roughly what it takes up at rest
    std::vector<BoneData> bones;
    std::vector<SlotData> slots;
    std::vector<SkinData> skins;  ///< the first one is "default"
    std::vector<ClipData> clips;
    template <class V> void fields(V& v) {
        v("name", name)("width", width)("height", height)("bones", bones)("slots", slots)("skins", skins)("clips",
                                                                                                          clips);
    }
};

}  // namespace engine

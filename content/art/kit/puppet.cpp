#include "puppet.h"

#include <stdexcept>

namespace art {

using namespace engine;

FigureData Puppet::record(const std::function<Box(const Part&)>& painted) const {
    FigureData figure{.name = name};
    auto boneNamed = [&](const std::string& wanted) -> const Bone& {
        for (auto& bone : bones)
            if (bone.name == wanted) return bone;
        throw std::runtime_error(name + " has no bone " + wanted);
    };
    for (auto& bone : bones) {
        Bone parent = bone.parent.empty() ? Bone{} : boneNamed(bone.parent);
        figure.bones.push_back({.name = bone.name, .parent = bone.parent, .x = float((bone.x - parent.x) * size),
                                .y = float((parent.y - bone.y) * size), .scaleX = float(bone.scale),
                                .scaleY = float(bone.scale)});
    }

    SkinData skin{.name = "default"};
    Box whole;
    for (auto& part : parts) {
        Box box = painted(part);
        const Bone& bone = boneNamed(part.bone);
        bool shown = std::find(hidden.begin(), hidden.end(), part.slot) == hidden.end();
        figure.slots.push_back({part.slot, part.bone, shown ? part.slot : ""});
        skin.attachments.push_back({.slot = part.slot, .name = part.slot, .sprite = sprite(part),
                                    .x = float((box.x0 + box.x1) / 2 * size), .y = float(-(box.y0 + box.y1) / 2 * size),
                                    .scaleX = float(size / sharp), .scaleY = float(size / sharp)});
        if (shown)
            whole = whole.with({bone.x + box.x0 * bone.scale, bone.y + box.y0 * bone.scale, bone.x + box.x1 * bone.scale,
                                bone.y + box.y1 * bone.scale});
    }
    figure.skins.push_back(skin);
    figure.width = std::round(float(whole.width() * size));
    figure.height = std::round(float(-whole.y0 * size));

    for (auto& clip : clips) {
        ClipData data{.name = clip.name, .length = float(clip.length), .slots = clip.slots, .events = clip.events};
        for (auto& track : clip.tracks) {
            BoneTrack bones{.bone = boneNamed(track.bone).name};
            for (auto& key : track.keys)
                bones.keys.push_back({float(key.time), float(-key.turn), float(key.x * size), float(-key.y * size),
                                      float(key.wide), float(key.high), key.way});
            data.bones.push_back(bones);
        }
        figure.clips.push_back(data);
    }
    return figure;
}

}  // namespace art

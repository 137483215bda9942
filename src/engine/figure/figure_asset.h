#pragma once
#include <unordered_map>

#include "engine/base/vec.h"
#include "engine/draw/sprite.h"
#include "engine/figure/figure_data.h"

namespace engine {

/// A loaded figure file, with names resolved to indexes. Shared by every figure that uses it.
class FigureAsset {
  public:
    /// Null, with a complaint in the log, if there is no such file.
    static const FigureAsset* find(const std::string& name);
    explicit FigureAsset(FigureData data);

    struct Picture {
        const Sprite* sprite;
        Matrix place;  ///< relative to the bone
    };
    struct Skin {
        std::string name;
        std::unordered_map<std::string, Picture> pictures;  ///< by "slot/attachment"
    };

    const FigureData& data() const { return data_; }
    const Skin* skin(std::string_view name) const;
    const ClipData* clip(std::string_view name) const;
    int bone(std::string_view name) const;
    int slot(std::string_view name) const;
    int parentOf(size_t bone) const { return parents_[bone]; }
    int boneOf(size_t slot) const { return slotBones_[slot]; }
    /// For each track of a clip, the bone (and slot) that it moves.
    struct Targets {
        std::vector<int> bones, slots;
    };
    const Targets& targets(const ClipData& clip) const { return targets_[size_t(&clip - data_.clips.data())]; }

  private:
    FigureData data_;
    std::vector<int> parents_, slotBones_;
    std::vector<Skin> skins_;
    std::vector<Targets> targets_;
};

}  // namespace engine

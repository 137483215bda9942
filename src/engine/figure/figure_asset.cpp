/*
 * Reads each figure's JSON file once and prepares it for playing. The constructor resolves the
 * names of bones, slots and sprites to indices and pointers, so posing needs no search for them.
 * Loaded figures stay until the program ends, which lets Figure and ClipPlayer hold plain pointers
 * into them.
 */
#include "engine/figure/figure_asset.h"

#include "engine/base/log.h"
#include "engine/draw/sprites.h"
#include "engine/json/fields.h"
#include "engine/platform/files.h"

namespace engine {

template <class L> static int indexOf(const L& list, std::string_view name) {
    for (size_t i = 0; i < list.size(); i++)
        if (list[i].name == name) return int(i);
    return -1;
}

const FigureAsset* FigureAsset::find(const std::string& name) {
    static std::unordered_map<std::string, std::unique_ptr<FigureAsset>> all;
    // A name that fails to load keeps its empty entry, so the file is tried and complained about
    // once; later calls get null from here.
    auto [at, fresh] = all.try_emplace(name);
    if (!fresh) return at->second.get();
    FigureData data;
    auto text = readAsset("figures/" + name + ".json");
    if (text && readJson(*text, data)) at->second = std::make_unique<FigureAsset>(std::move(data));
    else complain("no figure is called " + name);
    return at->second.get();
}

FigureAsset::FigureAsset(FigureData data) : data_(std::move(data)) {
    // A parent that is not found gives -1, which makes the bone a root. A slot without a known
    // bone hangs on the first one instead.
    for (auto& b : data_.bones) parents_.push_back(indexOf(data_.bones, b.parent));
    for (auto& s : data_.slots) slotBones_.push_back(std::max(0, indexOf(data_.bones, s.bone)));
    for (auto& from : data_.skins) {
        Skin& skin = skins_.emplace_back();
        skin.name = from.name;
        for (auto& a : from.attachments)
            skin.pictures[a.slot + '/' + a.name] = {&sprite(a.sprite),
                                                    Matrix::place({a.x, a.y}, a.angle, {a.scaleX, a.scaleY})};
    }
    // `targets_` runs parallel to the clips, and its lists to each clip's tracks. A -1 marks a
    // name this figure lacks, and ClipPlayer passes over it.
    for (auto& clip : data_.clips) {
        Targets& targets = targets_.emplace_back();
        for (auto& track : clip.bones) targets.bones.push_back(bone(track.bone));
        for (auto& track : clip.slots) targets.slots.push_back(slot(track.slot));
    }
}

const FigureAsset::Skin* FigureAsset::skin(std::string_view name) const {
    int i = indexOf(skins_, name);
    return i < 0 ? nullptr : &skins_[size_t(i)];
}
const ClipData* FigureAsset::clip(std::string_view name) const {
    int i = indexOf(data_.clips, name);
    return i < 0 ? nullptr : &data_.clips[size_t(i)];
}
int FigureAsset::bone(std::string_view name) const { return indexOf(data_.bones, name); }
int FigureAsset::slot(std::string_view name) const { return indexOf(data_.slots, name); }

}  // namespace engine

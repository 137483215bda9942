/*
 * Loads the atlases and figures from their JSON files and checks that the names and key times in
 * them fit together. The sprite names of all atlases are gathered first, then each figure is
 * checked against them and against its own bones, slots and looks. Faults within figures are
 * collected in one text, so a single run reports them all.
 */
#include <set>

#include "engine/draw/sprite.h"
#include "engine/figure/figure_data.h"
#include "engine/json/fields.h"
#include "engine/platform/files.h"

using namespace engine;

namespace {
template <class T> std::vector<T> loadAll(const std::string& folder) {
    std::vector<T> records;
    for (auto& name : listAssets(folder, ".json")) {
        T record;
        std::vector<std::string> problems;
        std::string path = folder + "/" + name + ".json";
        EXPECT_TRUE(readJson(readAsset(path).value_or(""), record, &problems)) << path;
        // The message is only built when the check fails, so front() is never called on an empty
        // list.
        EXPECT_TRUE(problems.empty()) << path << ": " << problems.front();
        records.push_back(record);
    }
    return records;
}
}  // namespace

// A figure is told in names: of sprites, bones, slots and looks. A wrong one would only be seen as a missing limb.
TEST(Art, FiguresNameOnlyWhatExists) {
    // One set for all atlases, because an attachment names its sprite without saying which atlas
    // holds it.
    std::set<std::string> sprites;
    for (auto& atlas : loadAll<AtlasFile>("atlas"))
        for (auto& sprite : atlas.sprites)
            EXPECT_TRUE(sprites.insert(sprite.name).second) << sprite.name << " is there twice";

    std::string wrong;
    auto figures = loadAll<FigureData>("figures");
    // With no figures the loop below would check nothing and the test would pass.
    EXPECT_FALSE(figures.empty());
    for (auto& figure : figures) {
        auto need = [&](bool fine, const std::string& what) {
            if (!fine) wrong += figure.name + ": " + what + "\n";
        };
        std::set<std::string> bones, slots, looks{""};
        for (auto& bone : figure.bones) {
            // Only the first bone may lack a parent, and a parent must be listed before its
            // children: body, then arm on body passes, the reverse fails. Checked before the
            // insert, so a bone cannot be its own parent.
            need(bone.parent.empty() ? bones.empty() : bones.contains(bone.parent), "the parent of bone " + bone.name);
            need(bones.insert(bone.name).second, "bone " + bone.name + " twice");
        }
        for (auto& skin : figure.skins)
            for (auto& a : skin.attachments) {
                need(sprites.contains(a.sprite), "sprite " + a.sprite);
                // The slot is part of the key, so a picture counts only for its own slot,
                // whichever skin brings it.
                looks.insert(a.slot + "/" + a.name);
            }
        for (auto& slot : figure.slots) {
            need(slots.insert(slot.name).second, "slot " + slot.name + " twice");
            need(bones.contains(slot.bone), "bone " + slot.bone + " of slot " + slot.name);
            need(slot.picture.empty() || looks.contains(slot.name + "/" + slot.picture),
                 "picture of slot " + slot.name);
        }
        for (auto& clip : figure.clips) {
            auto needTimes = [&](auto& keys, const std::string& of) {
                float last = 0;
                for (auto& key : keys) {
                    // Times may repeat but not go back, and may pass the end by a rounding error:
                    // with length 1, the times 0, 0.5, 0.5, 1.0005 pass, while 0.5, 0.4 fails.
                    need(key.time >= last && key.time <= clip.length + 0.001f, "a time of " + of + " in " + clip.name);
                    last = key.time;
                }
            };
            for (auto& track : clip.bones) {
                need(bones.contains(track.bone), "bone " + track.bone + " in " + clip.name);
                needTimes(track.keys, track.bone);
            }
            for (auto& track : clip.slots) {
                need(slots.contains(track.slot), "slot " + track.slot + " in " + clip.name);
                needTimes(track.keys, track.slot);
                for (auto& key : track.keys)
                    need(key.picture.empty() || looks.contains(track.slot + "/" + key.picture),
                         "picture " + key.picture + " in " + clip.name);
            }
            needTimes(clip.events, "the events");
        }
    }
    EXPECT_EQ(wrong, "");
}

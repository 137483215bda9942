#include "preview.h"

#include <stdexcept>

#include "engine/base/vec.h"
#include "engine/draw/sprite.h"
#include "engine/figure/figure_data.h"
#include "engine/json/fields.h"
#include "engine/platform/files.h"
#include "kit/album.h"

namespace art {

using namespace engine;

namespace {
template <class T>
T load(const std::string& path) {
    T record;
    auto text = readFile(path);
    if (!text || !readJson(*text, record)) throw std::runtime_error("Cannot read " + path);
    return record;
}

float along(int way, float t) {
    switch (way) {
        case 1: return t;
        case 2: return 0;
        case 3: return t * t;
        case 4: return t * (2 - t);
        default: return t * t * (3 - 2 * t);
    }
}

BoneKey moment(const BoneTrack& track, float time) {
    size_t next = 0;
    while (next < track.keys.size() && track.keys[next].time <= time) next++;
    if (next == 0) return track.keys.front();
    if (next == track.keys.size()) return track.keys.back();
    const BoneKey &a = track.keys[next - 1], &b = track.keys[next];
    float t = along(a.way, (time - a.time) / (b.time - a.time));
    return {time,
            mix(a.angle, b.angle, t),
            mix(a.x, b.x, t),
            mix(a.y, b.y, t),
            mix(a.scaleX, b.scaleX, t),
            mix(a.scaleY, b.scaleY, t)};
}

/// Lays a sprite on the picture; the matrix leads from the sprite's middle to the picture, both with y upwards.
void lay(Pixels& picture, const Pixels& page, const Sprite& sprite, const Matrix& place) {
    Matrix back = place.inverse();
    for (int y = 0; y < picture.h; y++)
        for (int x = 0; x < picture.w; x++) {
            Vec2 p = back * Vec2{x + 0.5f, picture.h - y - 0.5f};
            float sx = p.x + sprite.w / 2.f, sy = sprite.h / 2.f - p.y;
            if (sx < 0 || sy < 0 || sx >= sprite.w || sy >= sprite.h) continue;
            const Pixel& from = page.at(sprite.x + int(sx), sprite.y + int(sy));
            Pixel& to = picture.at(x, y);
            auto over = [&](uint8_t below, uint8_t above) {
                return uint8_t((below * (255 - from.a) + above * from.a) / 255);
            };
            to = {over(to.r, from.r), over(to.g, from.g), over(to.b, from.b), 255};
        }
}
}  // namespace

void drawStrip(const std::string& folder, const std::string& figureName, const std::string& clipName,
               const std::string& path) {
    constexpr int moments = 8, sharp = 2;
    FigureData figure = load<FigureData>(folder + "/figures/" + figureName + ".json");
    std::map<std::string, std::pair<std::shared_ptr<Pixels>, Sprite>> sprites;
    for (const char* page : {"cast", "foes"}) {
        std::string file = folder + "/atlas/" + page;
        if (!readFile(file + ".json")) continue;
        auto pixels = std::make_shared<Pixels>(Pixels::loadPng(file + ".png"));
        for (auto& sprite : load<AtlasFile>(file + ".json").sprites) sprites[sprite.name] = {pixels, sprite};
    }
    auto clip = std::find_if(figure.clips.begin(), figure.clips.end(), [&](auto& c) { return c.name == clipName; });
    if (clip == figure.clips.end()) throw std::runtime_error(figureName + " has no clip " + clipName);

    int w = int(figure.height * 1.7f), h = int(figure.height * 1.4f);
    Pixels strip(w * moments, h);
    onAllCores(moments, [&](size_t i) {
        float time = clip->length * float(i) / (moments - 1);
        Pixels picture(w * sharp, h * sharp);
        std::fill(picture.data.begin(), picture.data.end(), Pixel{243, uint8_t(i % 2 ? 178 : 186), 110, 255});
        std::map<std::string, Matrix> bones;
        for (auto& bone : figure.bones) {
            BoneKey key;
            for (auto& track : clip->bones)
                if (track.bone == bone.name) key = moment(track, time);
            Matrix own = Matrix::place({bone.x + key.x, bone.y + key.y}, bone.angle + key.angle,
                                       {bone.scaleX * key.scaleX, bone.scaleY * key.scaleY});
            Matrix parent = bone.parent.empty()
                                ? Matrix::place({w * sharp * 0.5f, h * sharp * 0.12f}, 0, {sharp, sharp})
                                : bones.at(bone.parent);
            bones[bone.name] = parent * own;
        }
        for (auto& slot : figure.slots) {
            std::string shown = slot.picture;
            for (auto& track : clip->slots)
                for (auto& key : track.keys)
                    if (track.slot == slot.name && key.time <= time) shown = key.picture;
            for (auto& a : figure.skins.front().attachments)
                if (a.slot == slot.name && a.name == shown) {
                    auto& [page, sprite] = sprites.at(a.sprite);
                    lay(picture, *page, sprite,
                        bones.at(slot.bone) * Matrix::place({a.x, a.y}, a.angle, {a.scaleX, a.scaleY}));
                }
        }
        strip.paste(picture.halved(), int(i) * w, 0);
    });
    strip.savePng(path);
}

}  // namespace art

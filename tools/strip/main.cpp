// Draws moments of a figure's clip side by side, to judge a movement without playing up to it.
#include <cstdio>

#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/figure/clip_player.h"

using namespace engine;

/// Draws the figure as it stands `seconds` after the clip began, on the ground at this place of the picture.
static void drawMoment(Painter& painter, const FigureAsset& asset, const std::vector<std::string>& skins,
                const std::string& clip, float seconds, Vec2 ground) {
    auto& data = asset.data();
    Pose pose;
    pose.bones.resize(data.bones.size());
    for (auto& slot : data.slots) pose.slots.push_back({slot.picture});
    auto deaf = [](auto&&...) {};
    ClipPlayer player;
    player.setAsset(&asset);
    player.play(0, clip, false, 0, deaf);
    player.advance(seconds, deaf);
    player.apply(pose);

    std::vector<Matrix> bones;
    for (size_t i = 0; i < data.bones.size(); i++) {
        auto& rest = data.bones[i];
        auto& now = pose.bones[i];
        Matrix own = Matrix::place({rest.x + now.x, rest.y + now.y}, rest.angle + now.angle,
                                   {rest.scaleX * now.scaleX, rest.scaleY * now.scaleY});
        int parent = asset.parentOf(i);
        bones.push_back((parent < 0 ? Matrix::place(ground) : bones[size_t(parent)]) * own);
    }
    std::unordered_map<std::string, FigureAsset::Picture> pictures;
    for (auto& skin : skins)
        if (auto* found = asset.skin(skin))
            for (auto& [name, picture] : found->pictures) pictures[name] = picture;
    for (size_t i = 0; i < data.slots.size(); i++) {
        auto picture = pictures.find(data.slots[i].name + "/" + pose.slots[i].picture);
        if (picture != pictures.end())
            painter.sprite(*picture->second.sprite, bones[size_t(asset.boneOf(i))] * picture->second.place);
    }
}
int main(int count, char** words) {
    if (count != 4) {
        std::fprintf(stderr, "strip FIGURE CLIP OUT.png    skins may follow the figure: hero+helmet/3+weapon/5\n");
        return 2;
    }
    constexpr int moments = 8;
    std::vector<std::string> skins{""};
    for (char c : std::string(words[1])) c == '+' ? skins.push_back("") : skins.back().push_back(c);
    const FigureAsset* asset = FigureAsset::find(std::exchange(skins[0], "default"));
    const ClipData* clip = asset ? asset->clip(words[2]) : nullptr;
    if (!clip) {
        std::fprintf(stderr, "strip: there is no clip %s of %s\n", words[2], words[1]);
        return 1;
    }

    float w = asset->data().height * 1.7f, h = asset->data().height * 1.5f;
    if (!graphics().open(int(w) * moments, int(h), false, "")) return 1;
    graphics().begin();
    Painter painter;
    painter.begin({w * moments, h});
    for (int i = 0; i < moments; i++) {
        painter.sprite(sprite("ui/white"), Rect{w * i, 0, w, h}, Colour::hex(i % 2 ? "F3B26E" : "F5BC74"));
        drawMoment(painter, *asset, skins, clip->name, clip->length * i / (moments - 1), {w * (i + 0.5f), h * 0.14f});
    }
    painter.flush();
    bool saved = graphics().savePicture(words[3]);
    graphics().close();
    return saved ? 0 : 1;
}

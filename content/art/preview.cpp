/*
 * Renders a clip as one picture of eight cells, from its first moment to its last. drawStrip
 * splits the name from the skins, finds the figure and the clip, opens the graphics and calls
 * drawMoment for each cell. drawMoment starts a new player each time, so no cell depends on the
 * one before. A missing clip, no display or a failed write ends in std::runtime_error.
 */
#include "preview.h"

#include <SDL_stdinc.h>

#include <stdexcept>

#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/figure/clip_player.h"

namespace art {

using namespace engine;

namespace {
/// Draws the figure as it stands `seconds` after the clip began, on the ground at this place of the picture.
void drawMoment(Painter& painter, const FigureAsset& asset, const std::vector<std::string>& skins,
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
    // Positions and angles add to the rest pose, while scales multiply. A bone uses its parent's
    // finished matrix, so the data must list parents before their children; a bone without a
    // parent stands on the ground point.
    for (size_t i = 0; i < data.bones.size(); i++) {
        auto& rest = data.bones[i];
        auto& now = pose.bones[i];
        Matrix own = Matrix::place({rest.x + now.x, rest.y + now.y}, rest.angle + now.angle,
                                   {rest.scaleX * now.scaleX, rest.scaleY * now.scaleY});
        int parent = asset.parentOf(i);
        bones.push_back((parent < 0 ? Matrix::place(ground) : bones[size_t(parent)]) * own);
    }
    std::unordered_map<std::string, FigureAsset::Picture> pictures;
    // Later skins replace pictures of the same name from earlier ones, and a skin that the figure
    // lacks is passed over silently.
    for (auto& skin : skins)
        if (auto* found = asset.skin(skin))
            for (auto& [name, picture] : found->pictures) pictures[name] = picture;
    for (size_t i = 0; i < data.slots.size(); i++) {
        auto picture = pictures.find(data.slots[i].name + "/" + pose.slots[i].picture);
        if (picture != pictures.end())
            painter.sprite(*picture->second.sprite, bones[size_t(asset.boneOf(i))] * picture->second.place);
    }
}
}  // namespace

void drawStrip(const std::string& folder, const std::string& figureAndSkins, const std::string& clip,
               const std::string& file) {
    constexpr int moments = 8;
    std::vector<std::string> skins{""};
    // "hero+helmet/3" splits into "hero" and "helmet/3". Then "default" takes the place of the
    // name, so the base skin comes first and the others can replace its pictures.
    for (char c : figureAndSkins) c == '+' ? skins.push_back("") : skins.back().push_back(c);
    const std::string figure = std::exchange(skins[0], "default");
    SDL_setenv("VESPERIN_ASSETS", folder.c_str(), 1);
    const FigureAsset* asset = FigureAsset::find(figure);
    const ClipData* data = asset ? asset->clip(clip) : nullptr;
    if (!data) throw std::runtime_error(figure + " has no clip " + clip);

    float w = asset->data().height * 1.7f, h = asset->data().height * 1.5f;
    if (!graphics().open(int(w) * moments, int(h), false, ""))
        throw std::runtime_error("Cannot draw without a display");
    graphics().begin();
    Painter painter;
    painter.begin({w * moments, h});
    // Dividing by 7 puts the first cell at zero and the last at the clip's full length: a clip of
    // 1.4 seconds is shown every 0.2 seconds.
    for (int i = 0; i < moments; i++) {
        painter.sprite(sprite("ui/white"), Rect{w * i, 0, w, h}, Colour::hex(i % 2 ? "F3B26E" : "F5BC74"));
        drawMoment(painter, *asset, skins, clip, data->length * i / (moments - 1), {w * (i + 0.5f), h * 0.14f});
    }
    painter.flush();
    if (!graphics().savePicture(file)) throw std::runtime_error("Cannot write " + file);
    graphics().close();
}

}  // namespace art

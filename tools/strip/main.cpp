// Draws moments of a figure's clip side by side, to judge a movement without playing up to it.
#include <cstdio>

#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/draw/world_scale.h"
#include "engine/figure/figure.h"
#include "engine/tree/node.h"

using namespace engine;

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
        Node node("Figure");
        Figure& figure = node.add<Figure>();
        figure.setAsset(asset->data().name);
        figure.setSkins(skins);
        figure.play(clip->name, false, 0, 0);
        figure.advance(clip->length * i / (moments - 1));
        painter.matrix = Matrix::place({w * (i + 0.5f), h * 0.14f}, 0, {1 / worldUnit, 1 / worldUnit});
        figure.onDraw(painter);
        painter.matrix = {};
    }
    painter.flush();
    bool saved = graphics().savePicture(words[3]);
    graphics().close();
    return saved ? 0 : 1;
}

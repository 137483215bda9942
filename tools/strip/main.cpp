// Draws moments of figures' clips side by side, to judge a cast or a movement without playing up to it.
#include <cstdio>

#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"
#include "engine/draw/world_scale.h"
#include "engine/figure/figure.h"
#include "engine/tree/node.h"

using namespace engine;

// Begins with one empty word so that there is always a last one to add to. Empty parts are kept:
// "a,,b" gives three words, and an empty text gives one.
static std::vector<std::string> cut(const std::string& text, char at) {
    std::vector<std::string> words{""};
    for (char c : text) c == at ? words.push_back("") : words.back().push_back(c);
    return words;
}

// One square of the picture. The asset and the clip are only pointed to, not owned.
struct Cell {
    const FigureAsset* asset;
    std::vector<std::string> skins;
    const ClipData* clip;
    // From 0 at the start to 1 at the end.
    float part;  ///< of the clip
};

int main(int count, char** words) {
    if (count != 4 && count != 5) {
        std::fprintf(stderr,
                     "strip FIGURES CLIPS OUT.png [MOMENTS]    several are parted by commas, each has a row;\n"
                     "    one moment puts them all side by side; skins may follow: hero+helmet/3+weapon/5,lion\n"
                     "    one that begins with = takes the place of the default one\n");
        return 2;
    }
    const int moments = count == 5 ? std::max(1, std::atoi(words[4])) : 8;
    std::vector<Cell> cells;
    float size = 0;
    for (auto& figure : cut(words[1], ','))
        for (auto& name : cut(words[2], ',')) {
            auto skins = cut(figure, '+');
            // The first word names the figure, and "default" takes its place as a skin:
            // "hero+helmet/3" looks up hero and leaves "default" and "helmet/3". A second word
            // "=gold" puts "gold" first instead.
            const FigureAsset* asset = FigureAsset::find(std::exchange(skins[0], "default"));
            if (skins.size() > 1 && skins[1][0] == '=') skins[0] = skins[1].substr(1);
            const ClipData* clip = asset ? asset->clip(name) : nullptr;
            // An unknown figure and an unknown clip both end here, before any picture is opened.
            if (!clip) {
                std::fprintf(stderr, "strip: there is no clip %s of %s\n", name.c_str(), figure.c_str());
                return 1;
            }
            // The tallest figure sets one scale for all, so their sizes can be compared; the extra
            // 30 percent leaves room around it.
            size = std::max(size, asset->data().height * 1.3f);
            // Five moments fall at 0, 0.25, 0.5, 0.75 and 1. A single one would divide by zero, so
            // it is taken at 0.3.
            for (int i = 0; i < moments; i++)
                cells.push_back({asset, skins, clip, moments > 1 ? i / (moments - 1.f) : 0.3f});
        }

    // With several moments each clip fills a row of its own; with one, up to eight clips share a
    // row.
    const int columns = moments > 1 ? moments : std::min(8, int(cells.size()));
    const int rows = (int(cells.size()) + columns - 1) / columns;
    const float w = 1960.f / columns, scale = w / size;
    if (!graphics().open(int(w * columns), int(w * rows), false, "")) return 1;
    graphics().begin();
    Painter painter;
    painter.begin({w * columns, w * rows});
    for (size_t i = 0; i < cells.size(); i++) {
        const Cell& cell = cells[i];
        const int column = int(i) % columns, row = int(i) / columns;
        const float x = w * column, y = w * (rows - 1 - row);
        painter.sprite(sprite("ui/white"), Rect{x, y, w, w}, Colour::hex((column + row) % 2 ? "F3B26E" : "F5BC74"));
        // A new figure for each cell, so that no pose or skin carries over from the one before.
        Node node("Figure");
        Figure& figure = node.add<Figure>();
        figure.setAsset(cell.asset->data().name);
        figure.setSkins(cell.skins);
        figure.play(cell.clip->name, false, 0, 0);
        // The clip has to be playing before it can be moved on: a part of 0.25 in a clip of 2
        // seconds shows the pose at 0.5.
        figure.advance(cell.clip->length * cell.part);
        // Puts the figure's origin in the middle of the cell, a tenth of its width above the lower
        // edge. The matrix is reset after drawing, because the next background is given in the
        // picture's own coordinates.
        painter.matrix = Matrix::place({x + w / 2, y + w * 0.1f}, 0, {scale / worldUnit, scale / worldUnit});
        figure.onDraw(painter);
        painter.matrix = {};
    }
    painter.flush();
    bool saved = graphics().savePicture(words[3]);
    graphics().close();
    return saved ? 0 : 1;
}

// Draws sprites side by side on the ground they are seen on, large and at 48 pixels, and prints their names row by row.
#include <cstdio>

#include "engine/draw/graphics.h"
#include "engine/draw/painter.h"
#include "engine/draw/sprites.h"

using namespace engine;

int main(int count, char** words) {
    if (count < 3) {
        std::fprintf(stderr, "contact OUT.png BEGINNING...    as in: contact out.png icon/skill icon/box\n");
        return 2;
    }
    // Sprites are gathered beginning by beginning, so the order of the words decides the order in
    // the picture, and a sprite that fits two of them is shown twice.
    std::vector<const Sprite*> shown;
    for (int i = 2; i < count; i++)
        for (const Sprite* s : allSprites())
            if (s->name.starts_with(words[i]) && !s->name.ends_with(":grey")) shown.push_back(s);
    constexpr int columns = 12;
    constexpr float cell = 152, large = 96, small = 48;
    // Rounds up, so that a last row may be partly filled: 13 sprites give (13 + 11) / 12 = 2 rows.
    // No match gives 0, and the program ends before a picture is opened.
    const int rows = (int(shown.size()) + columns - 1) / columns;
    if (!rows || !graphics().open(int(cell) * columns, int(large + 12) * rows, false, "")) return 1;
    graphics().begin();
    Painter painter;
    painter.begin({cell * columns, (large + 12) * float(rows)});
    auto show = [&](const Sprite& s, float x, float y, float size) {
        // The longer side fills the square and the shorter one is centred: 200 by 100 at size 96
        // gives 96 by 48, moved up by 24.
        const float k = size / std::max(s.width, s.height);
        painter.sprite(s, Rect{x + (size - s.width * k) / 2, y + (size - s.height * k) / 2, s.width * k, s.height * k});
    };
    painter.sprite(sprite("ui/white"), Rect{0, 0, 9999, 9999}, Colour::hex("1B2858"));
    for (size_t i = 0; i < shown.size(); i++) {
        const int row = int(i) / columns, column = int(i) % columns;
        // Heights count from the bottom, so the first row gets the largest y: of two rows, the
        // first stands at 114 and the second at 6.
        const float x = float(column) * cell + 2, y = float(rows - 1 - row) * (large + 12) + 6;
        if ((row + column) % 2)
            painter.sprite(sprite("ui/white"), Rect{x - 2, y - 6, cell, large + 12}, Colour::hex("2A3B78"));
        show(*shown[i], x, y, large);
        show(*shown[i], x + large + 2, y, small);
        // Prints what follows the first slash. Without a slash, find gives npos, and adding 1
        // wraps it to 0, so the whole name is printed.
        std::printf("%s%c", shown[i]->name.substr(shown[i]->name.find('/') + 1).c_str(),
                    column == columns - 1 ? '\n' : ' ');
    }
    std::printf("\n");
    painter.flush();
    const bool saved = graphics().savePicture(words[1]);
    graphics().close();
    return saved ? 0 : 1;
}

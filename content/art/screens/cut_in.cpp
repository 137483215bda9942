#include "props.h"

namespace art {

/// The grounds of the skill cut-ins: light behind the face on the left, dark behind the words, with speed lines.
void drawCutInGrounds(Album& album) {
    const std::pair<const char*, Ink> grounds[] = {
        {"blue", "#2F5FB8"}, {"red", "#B8333F"}, {"yell", "#C08A1E"}, {"gray", "#5F6878"}, {"purple", "#6B3FB5"},
    };
    for (auto& [name, ink] : grounds) {
        Drawing ground = fill(rectangle(-175, -48, 350, 96),
                              sideways({{0, bright(ink, 0.3)}, {0.35, ink}, {1, dark(ink, 0.65)}}));
        for (int i = 0; i < 9; i++) {
            const double y = -42 + i * 10.5, tip = -20 + i * 67 % 170;
            ground += fill(polygon({{-175, y - 1.4}, {tip, y}, {-175, y + 1.4}}), bright(ink, 0.7), 0.3);
        }
        prop::add(album, "marks", std::string("cutbg_") + name, ground, 350, 96);
    }
}

}  // namespace art

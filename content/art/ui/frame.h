#pragma once
#include "../gallery.h"

namespace art {

/// Something on the screen's paper. It counts as `w` by `h`; its shadow hangs over.
struct Frame {
    std::string name;
    double w, h;
    Drawing drawing;
    int left = 0, top = 0, right = 0, bottom = 0;  ///< borders that keep their size, measured from its own edges
};
void addFrame(Album& album, const Frame& frame);

inline const Ink panelTop = "#24346C", panelFoot = "#18234F", lampBlue = "#7C92D6";

/// The colours of an item's rating, from D to S.
struct Rating {
    const char* letter;
    Ink light, deep;
};
inline const Rating ratings[] = {
    {"D", "#98A4BE", "#5C6785"}, {"C", "#63C48C", "#2C7A5C"}, {"B", "#4FA9EE", "#235FA8"},
    {"A", "#B583F5", "#6239B0"}, {"S", "#FFC247", "#D9612B"},
};

/// The shadow that something lifted casts on what is behind it.
inline Drawing shadowOf(const Shape& shape, double dx, double dy, double opacity) {
    return fill(shape.moved(dx, dy), night, opacity);
}
}  // namespace art

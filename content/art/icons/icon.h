#pragma once
#include "../gallery.h"

namespace art {

/// Icons are drawn around (0, 0) in a square of 96: big shapes first, one light, no outline.
struct Icon {
    std::string name;
    Drawing drawing;
    double sharp = 1.1875;  ///< points a unit; more for the ones that are shown large
};
inline void addIcons(Album& album, const std::vector<Icon>& icons) {
    for (auto& icon : icons)
        album.add("ui", {.name = "icon/" + icon.name,
                         .drawing = icon.drawing,
                         .sharp = icon.sharp,
                         .frame = Box::sized(-48, -48, 96, 96)});
}

}  // namespace art

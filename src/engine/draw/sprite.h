#pragma once
#include <string>
#include <vector>

#include "engine/base/vec.h"

namespace engine {

/// A picture in an atlas. Sizes and positions are in canvas units; one unit is one pixel of the atlas.
struct Sprite {
    std::string name;                ///< "icon/sword", "ui/panel", "figure/hero/torso"
    int page = 0;                    ///< which atlas
    int x = 0, y = 0, w = 0, h = 0;  ///< the painted pixels on the page, from the upper left
    float width = 0, height = 0;     ///< the sprite's logical size
    float left = 0, top = 0;         ///< offset of the painted pixels; a shadow may overhang
    int cut[4] = {0, 0, 0, 0};       ///< nine-slice borders: left, top, right, bottom

    bool isFrame() const { return cut[0] || cut[1] || cut[2] || cut[3]; }
    template <class V> void fields(V& v) {
        v("name", name)("page", page)("x", x)("y", y)("w", w)("h", h)("left", left)("top", top);
        v("width", width)("height", height);
        v("cutLeft", cut[0])("cutTop", cut[1])("cutRight", cut[2])("cutBottom", cut[3]);
    }
};

/// One picture file with many sprites: "atlas/ui.pixels" beside "atlas/ui.json".
struct AtlasFile {
    std::string image;  ///< its path among the assets
    /// Below this row the page is empty. One page keeps much room there, for letters.
    int freeFrom = 0, pageWidth = 0, pageHeight = 0;
    std::vector<Sprite> sprites;

    template <class V> void fields(V& v) {
        v("image", image)("freeFrom", freeFrom)("pageWidth", pageWidth)("pageHeight", pageHeight)("sprites", sprites);
    }
};

}  // namespace engine

/*
 * Loads the atlas descriptions on first use and serves their sprites by name from then on.
 * findSprite and sprite search the same index; where the first gives null, the second complains
 * and returns a square of 64 units that lies on no page.
 */
#include "engine/draw/sprites.h"

#include "engine/base/log.h"
#include "engine/json/fields.h"
#include "engine/platform/files.h"

namespace engine {
namespace {

struct Shelf {
    std::vector<AtlasFile> pages;
    std::vector<const Sprite*> list;
    std::unordered_map<std::string_view, const Sprite*> byName;
    Sprite missing;

    Shelf() {
        for (auto& name : listAssets("atlas", ".json")) {
            AtlasFile& page = pages.emplace_back();
            auto text = readAsset("atlas/" + name + ".json");
            if (!text || !readJson(*text, page)) complain("cannot read the atlas " + name);
        }
        // The index is built only once the pages are all in. While `pages` still grew, its
        // elements could move, and the pointers and name views taken here would dangle. Of two
        // sprites with one name, the first is found by name, but `list` holds both.
        for (size_t i = 0; i < pages.size(); i++)
            for (Sprite& s : pages[i].sprites) {
                s.page = int(i);
                list.push_back(&s);
                byName.emplace(s.name, &s);
            }
        missing.name = "missing";
        missing.page = -1;
        missing.width = missing.height = missing.w = missing.h = 64;
    }
};

Shelf& shelf() {
    static Shelf one;
    return one;
}

}  // namespace

const Sprite* findSprite(std::string_view name) {
    auto found = shelf().byName.find(name);
    return found == shelf().byName.end() ? nullptr : found->second;
}

const Sprite& sprite(std::string_view name) {
    if (const Sprite* found = findSprite(name)) return *found;
    complain("no picture is called " + std::string(name));
    return shelf().missing;
}

const std::vector<const Sprite*>& allSprites() { return shelf().list; }
const std::vector<AtlasFile>& atlasPages() { return shelf().pages; }

}  // namespace engine

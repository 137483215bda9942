/*
 * Collects pictures by page and writes them as packed pages with their descriptions. The add
 * methods only store; the work happens in write, which paints each picture, checks the names,
 * clears the old folders, packs and saves the pages, and finally records the puppets with the
 * boxes found while painting. Painting and packing are spread over threads by onAllCores, where
 * each job keeps to its own element, so the shared vectors need no lock. Failures travel as
 * exceptions to whoever called write.
 */
#include "album.h"

#include <atomic>
#include <exception>
#include <filesystem>
#include <mutex>
#include <stdexcept>
#include <thread>

#include "engine/base/page_file.h"
#include "engine/draw/sprite.h"
#include "engine/json/fields.h"
#include "engine/platform/files.h"

namespace art {

using engine::AtlasFile;
using engine::Sprite;

namespace {
constexpr int pageWidth = 2048, lettersRoom = 768;
// That leaves 3328 rows for sprites on any page, so that "ui" can still add the room for letters
// and stay within 4096.
constexpr int mostHeight = 4096 - lettersRoom;  // no graphics card refuses 4096
constexpr int gap = 1;                          // around each sprite

struct Painted {
    Sprite sprite;
    Pixels pixels;  // with the gap around it
    Box box;        // what is painted, in the drawing's units
};

// The area is widened to whole points, so that the paint falls on the same grid as the pixels: at
// a sharpness of 2 an edge at -3.3 becomes floor(-6.6) / 2 = -3.5. The sharpness divides here and
// must be above zero.
Painted paintPicture(const Picture& picture) {
    double k = picture.sharp;
    Box all = picture.filled.value_or(picture.drawing.box);
    Box area{std::floor(all.x0 * k) / k, std::floor(all.y0 * k) / k, std::ceil(all.x1 * k) / k,
             std::ceil(all.y1 * k) / k};
    Pixels pixels = paint(picture.drawing, area, k);
    // The window is painted with the same area and sharpness, so the two images match pixel for
    // pixel. Cutting before the search below lets the sprite shrink to what is left.
    if (picture.window) pixels.cutTo(paint(fill(*picture.window, "#FFFFFF"), area, k));

    // Finds the smallest rectangle around the paint, with x1 and y1 one past the last pixel. An
    // alpha of 1 or less counts as empty. If nothing is found, x1 stays 0 and the check below
    // throws.
    int x0 = pixels.w, y0 = pixels.h, x1 = 0, y1 = 0;
    for (int y = 0; y < pixels.h; y++)
        for (int x = 0; x < pixels.w; x++)
            if (pixels.at(x, y).a > 1) x0 = std::min(x0, x), y0 = std::min(y0, y), x1 = std::max(x1, x + 1), y1 = y + 1;
    if (x1 <= x0) throw std::runtime_error("Nothing is painted on " + picture.name);
    // A filled picture keeps its whole area, since trimming would change the distance at which it
    // repeats. This comes after the check, so an empty one is still refused.
    if (picture.filled) x0 = y0 = 0, x1 = pixels.w, y1 = pixels.h;

    Painted painted;
    painted.pixels = Pixels(x1 - x0 + gap * 2, y1 - y0 + gap * 2);
    painted.pixels.paste(pixels.cropped(x0, y0, x1 - x0, y1 - y0), gap, gap);
    // The gap takes the colour of the nearest edge pixel, so that smooth scaling at the border
    // does not mix in emptiness. With a width of 12, column 0 copies column 1 and column 11 copies
    // column 10. Inner pixels copy themselves, which is why this works in place.
    if (picture.filled) {
        Pixels& p = painted.pixels;
        for (int y = 0; y < p.h; y++)
            for (int x = 0; x < p.w; x++)
                p.at(x, y) = p.at(std::clamp(x, gap, p.w - gap - 1), std::clamp(y, gap, p.h - gap - 1));
    }

    painted.box = {area.x0 + x0 / k, area.y0 + y0 / k, area.x0 + x1 / k, area.y0 + y1 / k};
    Box frame = picture.frame.value_or(painted.box);
    Sprite& s = painted.sprite;
    s.name = picture.name;
    s.w = x1 - x0;
    s.h = y1 - y0;
    // Offsets and size are in points and relative to the frame. With a frame from -48 to 48, paint
    // that begins at -40 and a sharpness of 2, left is 16 and width 192. Without a frame, left and
    // top are 0.
    s.left = std::round(float((painted.box.x0 - frame.x0) * k));
    s.top = std::round(float((painted.box.y0 - frame.y0) * k));
    s.width = std::round(float(frame.width() * k));
    s.height = std::round(float(frame.height() * k));
    std::copy_n(picture.cut, 4, s.cut);
    return painted;
}

/// Lays the sprites on a page, the longest first, each where it comes to lie highest. Returns the height that is used.
int pack(const std::string& page, std::vector<Painted*> sprites) {
    // Equal lengths are ordered by name, because std::sort promises no order for ties and the
    // layout should not depend on it.
    std::sort(sprites.begin(), sprites.end(), [](auto* a, auto* b) {
        int longA = std::max(a->pixels.w, a->pixels.h), longB = std::max(b->pixels.w, b->pixels.h);
        return longA != longB ? longA > longB : a->sprite.name < b->sprite.name;
    });
    // For each column the first row that is still free. Holes that remain under a sprite are not
    // used again.
    std::vector<int> filled(pageWidth);
    std::map<std::vector<uint32_t>, Sprite*> seen;  // what looks the same lies there once
    for (Painted* painted : sprites) {
        auto* points = reinterpret_cast<const uint32_t*>(painted->pixels.data.data());
        auto [twin, isNew] = seen.try_emplace({points, points + painted->pixels.data.size()}, &painted->sprite);
        // A twin shares the place found earlier and takes no new room, but keeps its own name,
        // frame and borders.
        if (!isNew) {
            painted->sprite.x = twin->second->x;
            painted->sprite.y = twin->second->y;
            continue;
        }
        int w = painted->pixels.w, h = painted->pixels.h, bestX = -1, bestY = mostHeight;
        for (int x = 0; x + w <= pageWidth; x++) {
            // A column level with its left neighbour cannot give a higher place than that
            // neighbour, so only the starts of level stretches are tried. On equal heights the
            // leftmost wins.
            if (x && filled[x] == filled[x - 1]) continue;
            int y = *std::max_element(filled.begin() + x, filled.begin() + x + w);
            if (y < bestY) bestX = x, bestY = y;
        }
        // bestX is still -1 if the sprite is wider than the page or no column range has a free row
        // left.
        if (bestX < 0 || bestY + h > mostHeight) throw std::runtime_error("The page \"" + page + "\" is full.");
        std::fill_n(filled.begin() + bestX, w, bestY + h);
        painted->sprite.x = bestX + gap;
        painted->sprite.y = bestY + gap;
    }
    return *std::max_element(filled.begin(), filled.end());
}

void save(const std::string& path, const std::string& text) {
    if (!engine::writeFile(path, text)) throw std::runtime_error("Cannot write " + path);
}
}  // namespace

// Each thread draws the next number from the counter until none is left, so jobs run at the same
// time and in no fixed order; `work` must not touch what another job writes. A thread that catches
// an exception stops while the others go on. After all have joined, the exception caught last is
// thrown again. hardware_concurrency may return 0, hence at least one thread.
void onAllCores(size_t count, const std::function<void(size_t)>& work) {
    std::atomic<size_t> next = 0;
    std::exception_ptr failure;
    std::mutex lock;
    std::vector<std::thread> threads;
    for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); i++)
        threads.emplace_back([&] {
            try {
                for (size_t job; (job = next++) < count;) work(job);
            } catch (...) {
                std::lock_guard guard(lock);
                failure = std::current_exception();
            }
        });
    for (auto& thread : threads) thread.join();
    if (failure) std::rethrow_exception(failure);
}

void Album::add(const std::string& page, const Picture& picture) { pages_[page].push_back(picture); }

void Album::add(const Puppet& puppet) {
    // A part without a page goes to that of its puppet. Coarse parts get fewer points: a sharpness
    // of 4 with coarse 2 is painted at 2. The sprite name must stay the one that write looks up
    // later.
    for (auto& part : puppet.parts)
        add(part.page.empty() ? puppet.page : part.page, {.name = puppet.sprite(part),
                                                          .drawing = part.drawing,
                                                          .sharp = puppet.sharp / part.coarse,
                                                          .window = part.window});
    puppets_.push_back(puppet);
}

// An unknown page throws out_of_range from at, an unknown name the error below. The reference
// points into the page's list and may dangle once another picture is added to that page.
const Drawing& Album::drawing(const std::string& page, const std::string& name) const {
    for (auto& picture : pages_.at(page))
        if (picture.name == name) return picture.drawing;
    throw std::runtime_error(name + " is not drawn yet.");
}

void Album::add(const Album& other) {
    for (auto& [page, pictures] : other.pages_)
        pages_[page].insert(pages_[page].end(), pictures.begin(), pictures.end());
    puppets_.insert(puppets_.end(), other.puppets_.begin(), other.puppets_.end());
}

void Album::write(const std::string& folder) const {
    std::vector<const Picture*> pictures;
    for (auto& [page, list] : pages_)
        for (auto& picture : list) pictures.push_back(&picture);
    // Sized before the threads start, so each job fills its own slot and nothing is moved
    // meanwhile.
    std::vector<Painted> painted(pictures.size());
    onAllCores(pictures.size(), [&](size_t i) { painted[i] = paintPicture(*pictures[i]); });

    std::map<std::string, Box> boxes;
    std::map<std::string, std::vector<Painted>> sheets;
    // Counts through the pages in the same order as the first loop, which is what brings each
    // picture back together with its painted result.
    size_t next = 0;
    for (auto& [page, list] : pages_)
        for (auto& picture : list) {
            Painted& sprite = painted[next++];
            // Boxes are kept by name alone, so a name has to be unique across pages, not just
            // within one.
            if (!boxes.emplace(picture.name, sprite.box).second)
                throw std::runtime_error(picture.name + " is drawn twice.");
            // The grey copy is taken while the sprite still has its pixels; the move below gives
            // them away.
            if (picture.greyTwin) {
                sheets[page].push_back(sprite);
                sheets[page].back().sprite.name += ":grey";
                sheets[page].back().pixels.turnGrey();
            }
            sheets[page].push_back(std::move(sprite));
        }

    // Painting and the check of names are done by now, so a failure there leaves the earlier
    // output untouched.
    for (const char* kind : {"/atlas", "/figures"}) {
        std::filesystem::remove_all(folder + kind);  // what was drawn before may be gone from the gallery
        std::filesystem::create_directories(folder + kind);
    }
    std::vector<std::pair<const std::string, std::vector<Painted>>*> order;
    for (auto& sheet : sheets) order.push_back(&sheet);
    onAllCores(order.size(), [&](size_t i) {
        auto& [page, sprites] = *order[i];
        std::vector<Painted*> all;
        for (auto& sprite : sprites) all.push_back(&sprite);
        // pack also sets x and y in the sprites, and the width and the pasting below rely on that.
        AtlasFile atlas{.image = "atlas/" + page + ".pixels", .freeFrom = pack(page, all), .pageWidth = pageWidth};
        if (page != "ui") {
            atlas.pageWidth = 0;  // no wider than needed: loading a page costs by its area
            // A sprite at 901 with a width of 98 needs 901 + 98 + 1 = 1000 columns.
            for (auto& painted : sprites)
                atlas.pageWidth = std::max(atlas.pageWidth, painted.sprite.x + painted.sprite.w + gap);
        }
        // Letters are drawn beside the widgets they stand on.
        atlas.pageHeight = atlas.freeFrom + (page == "ui" ? lettersRoom : 0);
        Pixels picture(atlas.pageWidth, atlas.pageHeight);
        for (auto& sprite : sprites) {
            // x and y point at the paint, while the pixels begin one gap earlier.
            picture.paste(sprite.pixels, sprite.sprite.x - gap, sprite.sprite.y - gap);
            atlas.sprites.push_back(sprite.sprite);
        }
        save(folder + "/" + atlas.image, engine::encodePage(picture.premultiplied()));
        save(folder + "/atlas/" + page + ".json", engine::writeJson(atlas));
    });
    // Uses the boxes in units of the drawing, not places on a page, so a figure does not depend on
    // how its sprites were packed.
    for (auto& puppet : puppets_)
        save(folder + "/figures/" + puppet.name + ".json",
             engine::writeJson(puppet.record([&](const Part& part) { return boxes.at(puppet.sprite(part)); })));
}

}  // namespace art

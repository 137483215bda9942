/*
 * Owns the SDL window and renderer and turns batches of triangles into SDL calls. A frame runs
 * begin, draw, end; between beginLayer and endLayer the same draw fills an off-screen texture
 * instead. Textures are loaded when a page is first needed, within a budget per frame, and
 * giveBackUnused drops them later, except for pages with painted letters. While recording is set,
 * it takes the calls in place of the renderer.
 */
#include "engine/draw/graphics.h"

#include <chrono>

#include <SDL.h>
#include <SDL_image.h>

#include "engine/base/log.h"
#include "engine/base/page_file.h"
#include "engine/draw/sprites.h"
#include "engine/platform/files.h"

namespace engine {
namespace {

// Pictures are stored multiplied by their opacity: edges stay clean when scaled, and light can be added in the same
// call.
SDL_BlendMode blend() {
    // Source + target * (1 - source opacity): half-opaque white, stored as 128, over 200 gives 128
    // + 200 * 127 / 255, about 228.
    return SDL_ComposeCustomBlendMode(SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD,
                                      SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
}

SDL_Rect pixelsOf(const Rect& r) { return {int(r.x), int(r.y), int(std::ceil(r.w)), int(std::ceil(r.h))}; }

}  // namespace

bool Graphics::open(int width, int height, bool visible, const std::string& title) {
    spreadsLoading = visible;
    // SDL picks its driver during initialisation, so the variable has to be set first. The hints
    // likewise precede the renderer and textures that read them.
    if (!visible) SDL_setenv("SDL_VIDEODRIVER", "offscreen", 1);
    SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
    SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "1");
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) {
        log(std::string("no display: ") + SDL_GetError());
        return false;
    }
    uint32_t flags = visible ? SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI : SDL_WINDOW_HIDDEN;
    window_ = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height, flags);
    renderer_ = window_ ? SDL_CreateRenderer(window_, -1, SDL_RENDERER_ACCELERATED) : nullptr;
    if (!renderer_ && window_) renderer_ = SDL_CreateRenderer(window_, -1, 0);
    if (!renderer_) {
        log(std::string("cannot draw: ") + SDL_GetError());
        close();
        return false;
    }
    return true;
}

void Graphics::close() {
    // Failed pages share plain_, which must be destroyed just once. Textures go before the
    // renderer, which would free them itself.
    for (Page& page : pages_)
        if (page.texture && page.texture != plain_) SDL_DestroyTexture(page.texture);
    pages_.clear();
    if (plain_) SDL_DestroyTexture(plain_);
    if (layer_) SDL_DestroyTexture(std::exchange(layer_, nullptr));
    if (renderer_) SDL_DestroyRenderer(renderer_);
    if (window_) SDL_DestroyWindow(window_);
    plain_ = nullptr;
    renderer_ = nullptr;
    window_ = nullptr;
}

SDL_Texture* Graphics::texture(int page) {
    // Made first, because load returns it on failure. Stored in the page, it also stops further
    // attempts to read the file.
    if (!plain_) {
        plain_ = SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, 2, 2);
        const uint32_t magenta[4] = {0xFFFF40FF, 0xFFFF40FF, 0xFFFF40FF, 0xFFFF40FF};
        SDL_UpdateTexture(plain_, nullptr, magenta, 8);
    }
    if (page < 0) return plain_;
    if (size_t(page) >= pages_.size()) pages_.resize(size_t(page) + 1);
    pages_[size_t(page)].drawn = frame_;
    SDL_Texture*& texture = pages_[size_t(page)].texture;
    if (!texture) texture = load(page);
    return texture;
}

SDL_Texture* Graphics::load(int page) {
    const AtlasFile& atlas = atlasPages().at(size_t(page));
    const size_t bytes = size_t(atlas.pageWidth) * size_t(atlas.pageHeight) * 4;
    if (decoded_.size() < bytes) decoded_.resize(bytes);
    const auto file = readAsset(atlas.image);
    // After a bigger page the buffer is longer than needed, so decoding gets exactly this page's
    // bytes; 2048 by 2048 takes 16 MiB.
    if (!file || !decodePage(*file, {decoded_.data(), bytes})) {
        complain("cannot load " + atlas.image);
        return plain_;
    }
    const auto start = std::chrono::steady_clock::now();
    SDL_Texture* texture = SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC,
                                             atlas.pageWidth, atlas.pageHeight);
    SDL_UpdateTexture(texture, nullptr, decoded_.data(), atlas.pageWidth * 4);
    uploadSeconds += std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
    SDL_SetTextureScaleMode(texture, SDL_ScaleModeLinear);
    if (SDL_SetTextureBlendMode(texture, blend()) != 0) SDL_SetTextureBlendMode(texture, SDL_BLENDMODE_BLEND);
    return texture;
}

// Counted and not timed: on a slow machine a time would be used up by the first letter of every frame.
static constexpr int pagesAFrame = 2, lettersAFrame = 120;

// The count before the increment is compared, so the first two loads pass and the third is
// refused. allowAllLetters starts the letters' count at the lowest int, far below the limit.
bool Graphics::mayLoadPage() { return !spreadsLoading || pagesLoaded_++ < pagesAFrame; }
bool Graphics::mayRenderLetter() { return !spreadsLoading || lettersRendered_++ < lettersAFrame; }

// The minute assumes 60 frames a second. Since end calls this every 60 frames, a page goes 3601 to
// 3660 frames after its last use. The null pointer left behind makes texture load it again.
void Graphics::giveBackUnused() {
    constexpr int minute = 3600;
    for (Page& page : pages_)
        if (page.texture && page.texture != plain_ && !page.written && frame_ - page.drawn > minute)
            SDL_DestroyTexture(std::exchange(page.texture, nullptr));
}

// An all-zero rectangle switches clipping off. Painter::flush holds back batches whose clip has no
// area, so they do not arrive here as unclipped.
void Graphics::setClip(const Rect& clip) {
    const SDL_Rect area = pixelsOf(clip);
    SDL_RenderSetClipRect(renderer_, clip == Rect{} ? nullptr : &area);
    clip_ = clip;
}

void Graphics::begin() {
    pagesLoaded_ = lettersRendered_ = 0;
    setClip({});
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 255);
    if (!recording) SDL_RenderClear(renderer_);
}

void Graphics::draw(int page, std::span<const Corner> corners, std::span<const int> indices, const Rect& clip) {
    // Empty batches leave before the budget is touched, and a page that is already loaded costs
    // none of it.
    const bool loaded = page < 0 || (size_t(page) < pages_.size() && pages_[size_t(page)].texture);
    if (indices.empty() || (!loaded && !mayLoadPage())) return;
    SDL_Texture* from = texture(page);
    if (recording)
        return recording->push_back({page, {corners.begin(), corners.end()}, {indices.begin(), indices.end()}, clip});
    if (clip != clip_) setClip(clip);
    // The cast needs Corner to keep the order of SDL_Vertex as well as its size: position, colour,
    // texture coordinates.
    static_assert(sizeof(Corner) == sizeof(SDL_Vertex));
    SDL_RenderGeometry(renderer_, from, reinterpret_cast<const SDL_Vertex*>(corners.data()), int(corners.size()),
                       indices.data(), int(indices.size()));
}

bool Graphics::beginLayer() {
    int width = 0, height = 0, layerWidth = 0, layerHeight = 0;
    if (!renderer_ || recording || SDL_GetRendererOutputSize(renderer_, &width, &height) != 0) return false;
    if (layer_) SDL_QueryTexture(layer_, nullptr, nullptr, &layerWidth, &layerHeight);
    // Also true while there is no layer, as its size is then 0. A new texture has undefined
    // content, so all of it counts as used.
    if (layerWidth != width || layerHeight != height) {
        if (layer_) SDL_DestroyTexture(layer_);
        layer_ = SDL_CreateTexture(renderer_, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_TARGET, width, height);
        if (layer_ && SDL_SetTextureBlendMode(layer_, blend()) != 0)
            SDL_SetTextureBlendMode(layer_, SDL_BLENDMODE_BLEND);
        layerUsed_ = {0, 0, float(width), float(height)};
    }
    if (!layer_ || SDL_SetRenderTarget(renderer_, layer_) != 0) return false;
    setClip({});
    const SDL_Rect used = pixelsOf(layerUsed_);
    SDL_SetRenderDrawColor(renderer_, 0, 0, 0, 0);
    SDL_RenderFillRect(renderer_, &used);
    return true;
}

// The area must cover all that was drawn on the layer, since it is also what beginLayer wipes next
// time.
void Graphics::endLayer(const Rect& area, float opacity, const Rect& clip) {
    SDL_SetRenderTarget(renderer_, nullptr);
    setClip(clip);
    layerUsed_ = area;
    const SDL_Rect pixels = pixelsOf(area);
    const auto share = uint8_t(opacity * 255 + 0.5f);
    // Premultiplied pixels fade correctly only if colour and opacity shrink alike: 0.5 gives 128
    // for both.
    SDL_SetTextureColorMod(layer_, share, share, share);
    SDL_SetTextureAlphaMod(layer_, share);
    SDL_RenderCopy(renderer_, layer_, &pixels, &pixels);
}

void Graphics::end() {
    if (++frame_ % 60 == 0) giveBackUnused();
    if (!recording) SDL_RenderPresent(renderer_);
}

void Graphics::paint(int page, int x, int y, int w, int h, const uint32_t* pixels) {
    if (!renderer_ || w <= 0 || h <= 0) return;
    SDL_Rect area{x, y, w, h};
    // Loads the page if need be, outside the budget, and makes sure that its entry in pages_
    // exists for the next line.
    SDL_UpdateTexture(texture(page), &area, pixels, w * 4);
    if (page >= 0) pages_[size_t(page)].written = true;
}

// Call it before end: SDL does not promise what the back buffer holds after presenting.
bool Graphics::savePicture(const std::string& file) {
    int w = 0, h = 0;
    SDL_GetRendererOutputSize(renderer_, &w, &h);
    SDL_Surface* picture = SDL_CreateRGBSurfaceWithFormat(0, w, h, 32, SDL_PIXELFORMAT_RGB888);
    bool good =
        picture &&
        SDL_RenderReadPixels(renderer_, nullptr, picture->format->format, picture->pixels, picture->pitch) == 0 &&
        IMG_SavePNG(picture, file.c_str()) == 0;
    if (!good) log("could not save " + file + ": " + SDL_GetError());
    SDL_FreeSurface(picture);
    return good;
}

Graphics& graphics() {
    static Graphics one;
    return one;
}

}  // namespace engine

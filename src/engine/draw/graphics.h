#pragma once
#include <cstdint>
#include <limits>
#include <span>
#include <string>
#include <vector>

#include "engine/base/vec.h"

struct SDL_Renderer;
struct SDL_Texture;
struct SDL_Window;

namespace engine {

/// A vertex: pixels from the upper left, and a premultiplied colour. Opacity 0 with a colour blends additively.
struct Corner {
    float x, y;
    uint8_t r, g, b, a;
    float u, v;
};

/// The window and the textures. Without a window, everything but drawing still works. An atlas page is loaded when
/// something on it is drawn, and unloaded after a minute without use.
class Graphics {
  public:
    /// Opens a window, or an offscreen target of that size. False, with the reason in the log, if that fails.
    bool open(int width, int height, bool visible, const std::string& title);
    void close();
    bool isOpen() const { return renderer_ != nullptr; }

    void begin();
    /// Triangles of one page, inside the clip rectangle (pixels from the upper left) unless it is empty.
    void draw(int page, std::span<const Corner> corners, std::span<const int> indices, const Rect& clip);
    /// Until `endLayer`, `draw` goes to a transparent render target of the screen's size. False if there is none.
    bool beginLayer();
    /// Draws this area of the render target (pixels from the upper left) on the screen.
    void endLayer(const Rect& area, float opacity, const Rect& clip);
    void end();

    /// One recorded call of `draw`, for the benchmark.
    struct Call {
        int page;
        std::vector<Corner> corners;
        std::vector<int> indices;
        Rect clip;
    };
    /// For the benchmark: while set, calls go into this list and not to the driver.
    std::vector<Call>* recording = nullptr;
    double uploadSeconds = 0;  ///< total time spent uploading pages
    /// Each frame has a budget for loading pages and rendering new glyphs. What is left out is drawn in the next frame,
    /// so that a screen opens without a stall.
    bool mayRenderLetter();
    /// Lifts the budget for letters in this frame.
    void allowAllLetters() { lettersRendered_ = std::numeric_limits<int>::min(); }
    bool spreadsLoading = false;  ///< off for screenshots, which must be whole

    /// Writes pixels into a free area of a page; used for glyphs.
    void paint(int page, int x, int y, int w, int h, const uint32_t* pixels);
    bool savePicture(const std::string& file);

    SDL_Renderer* renderer() const { return renderer_; }
    SDL_Window* window() const { return window_; }

  private:
    SDL_Texture* texture(int page);
    SDL_Texture* load(int page);
    bool mayLoadPage();
    void giveBackUnused();
    void setClip(const Rect& clip);
    SDL_Window* window_ = nullptr;
    SDL_Renderer* renderer_ = nullptr;
    struct Page {
        SDL_Texture* texture = nullptr;
        int drawn = 0;         ///< the last frame that needed it
        bool written = false;  ///< it holds rendered glyphs, which cannot be reloaded
    };
    std::vector<Page> pages_;
    std::vector<uint8_t> decoded_;               ///< reused: fresh memory costs as much as the decoding
    int pagesLoaded_ = 0, lettersRendered_ = 0;  ///< in this frame
    int frame_ = 0;
    SDL_Texture* plain_ = nullptr;  ///< stands in for pages that failed to load
    SDL_Texture* layer_ = nullptr;
    Rect layerUsed_;  ///< what has to be wiped before the layer is used again
    Rect clip_;
};

Graphics& graphics();

}  // namespace engine

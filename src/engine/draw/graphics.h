#pragma once
#include <cstdint>
#include <span>
#include <string>
#include <vector>

#include "engine/base/vec.h"

struct SDL_Renderer;
struct SDL_Texture;
struct SDL_Window;

namespace engine {

/// A corner of a triangle: pixels from the upper left, colour already multiplied by its opacity. Opacity 0 with a
/// colour adds light instead of covering.
struct Corner {
    float x, y;
    uint8_t r, g, b, a;
    float u, v;
};

/// The window and the pictures in the drawing driver's memory. Without one, everything but drawing goes on. A page is
/// loaded when something on it is drawn, and given back when nothing was for a minute.
class Graphics {
  public:
    /// A window, or an invisible picture of that size. False, with a reason in the log, when neither can be had.
    bool open(int width, int height, bool visible, const std::string& title);
    void close();
    bool isOpen() const { return renderer_ != nullptr; }

    void begin();
    /// Triangles of one page, inside the clip rectangle (pixels from the upper left) unless it is empty.
    void draw(int page, std::span<const Corner> corners, std::span<const int> indices, const Rect& clip);
    /// Until `endLayer`, `draw` goes to a transparent picture of the screen's size. False when there can be none.
    bool beginLayer();
    /// Lays this area of that picture (pixels from the upper left) on the screen.
    void endLayer(const Rect& area, float opacity, const Rect& clip);
    void end();
    int callsOfLastFrame() const { return calls_; }

    /// One call of `draw`, kept to be measured.
    struct Call {
        int page;
        std::vector<Corner> corners;
        std::vector<int> indices;
        Rect clip;
    };
    /// For the benchmark: while set, calls go into this list and not to the driver.
    std::vector<Call>* recording = nullptr;
    double uploadSeconds = 0;  ///< what the driver has taken so far to accept pages
    /// A frame loads only so many pages and renders only so many new letters. What it leaves out comes with the next
    /// one, so that a screen opens without a stall.
    bool mayRenderLetter();
    bool spreadsLoading = false;  ///< off for screenshots, which must be whole

    /// Letters are drawn into free areas of a page.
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
        bool written = false;  ///< its letters exist nowhere else
    };
    std::vector<Page> pages_;
    std::vector<uint8_t> decoded_;               ///< reused: fresh memory costs as much as the decoding
    int pagesLoaded_ = 0, lettersRendered_ = 0;  ///< in this frame
    int frame_ = 0;
    SDL_Texture* plain_ = nullptr;  ///< for pages that could not be had
    SDL_Texture* layer_ = nullptr;
    Rect layerUsed_;  ///< what has to be wiped before the layer is used again
    int calls_ = 0, counting_ = 0;
    Rect clip_;
};

Graphics& graphics();

}  // namespace engine

/*
 * Turns drawings into pictures of single points and reworks those pictures. A drawing is wrapped
 * in an SVG head, painted by SDL_image at twice the wanted size, copied out of the SDL surface and
 * halved, which smooths its edges. Colours stay unmultiplied through all of this, so
 * premultiplied() comes last: its bytes no longer suit the other methods.
 */
#include "pixels.h"

#include <SDL_image.h>

#include <stdexcept>

namespace art {

namespace {
// Takes over the loaded surface and frees it, so a loader's result can be passed straight in; null
// becomes an exception with SDL's reason.
Pixels fromSurface(SDL_Surface* loaded) {
    if (!loaded) throw std::runtime_error(std::string("No picture: ") + SDL_GetError());
    SDL_Surface* surface = SDL_ConvertSurfaceFormat(loaded, SDL_PIXELFORMAT_RGBA32, 0);
    SDL_FreeSurface(loaded);
    Pixels pixels(surface->w, surface->h);
    // Row by row, because a surface's pitch may be larger than its width in bytes.
    for (int y = 0; y < surface->h; y++)
        std::memcpy(&pixels.at(0, y), static_cast<char*>(surface->pixels) + size_t(y) * surface->pitch,
                    size_t(surface->w) * sizeof(Pixel));
    SDL_FreeSurface(surface);
    return pixels;
}
}  // namespace

Pixels Pixels::cropped(int x, int y, int width, int height) const {
    Pixels part(width, height);
    for (int row = 0; row < height; row++) std::copy_n(&at(x, y + row), width, &part.at(0, row));
    return part;
}

void Pixels::paste(const Pixels& other, int x, int y) {
    for (int row = 0; row < other.h; row++) std::copy_n(&other.at(0, row), other.w, &at(x, y + row));
}

// An odd last column or row is dropped by the whole-number division.
Pixels Pixels::halved() const {
    Pixels small(w / 2, h / 2);
    for (int y = 0; y < small.h; y++)
        for (int x = 0; x < small.w; x++) {
            // Colours are weighted by opacity, so clear points don't darken an edge: one solid red
            // point and three clear ones give full red with opacity (255 + 2) / 4 = 64.
            int r = 0, g = 0, b = 0, a = 0;
            for (int i = 0; i < 4; i++) {
                const Pixel& p = at(x * 2 + i % 2, y * 2 + i / 2);
                r += p.r * p.a, g += p.g * p.a, b += p.b * p.a, a += p.a;
            }
            if (a)
                small.at(x, y) = {uint8_t((r + a / 2) / a), uint8_t((g + a / 2) / a), uint8_t((b + a / 2) / a),
                                  uint8_t((a + 2) / 4)};
        }
    return small;
}

void Pixels::cutTo(const Pixels& window) {
    for (size_t i = 0; i < data.size(); i++) data[i].a = uint8_t(data[i].a * window.data[i].a / 255);
}

void Pixels::turnGrey() {
    const Ink night = "#1C2754", mist = "#A9B5DC";
    for (Pixel& p : data) {
        Ink grey = blend(night, mist, (p.r * 0.3 + p.g * 0.59 + p.b * 0.11) / 255);
        p = {uint8_t(grey.r * 255), uint8_t(grey.g * 255), uint8_t(grey.b * 255), p.a};
    }
}

std::vector<uint8_t> Pixels::premultiplied() const {
    std::vector<uint8_t> bytes;
    bytes.reserve(data.size() * 4);
    for (const Pixel& p : data) {
        for (int channel : {p.r, p.g, p.b}) bytes.push_back(uint8_t((channel * p.a + 127) / 255));
        bytes.push_back(p.a);
    }
    return bytes;
}

Pixels paint(const Drawing& drawing, const Box& area, double scale) {
    // Rounded before doubling, so both sides are even and halved() loses nothing: 10.3 units at
    // scale 2 give 21, painted as 42.
    int w = int(std::lround(area.width() * scale)) * 2, h = int(std::lround(area.height() * scale)) * 2;
    char head[256];
    std::snprintf(head, sizeof head,
                  "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"%d\" height=\"%d\"><g transform=\"matrix(%g 0 0 "
                  "%g %g %g)\">",
                  w, h, scale * 2, scale * 2, -area.x0 * scale * 2, -area.y0 * scale * 2);
    std::string svg = head + drawing.svg + "</g></svg>";
    return fromSurface(IMG_LoadSizedSVG_RW(SDL_RWFromConstMem(svg.data(), int(svg.size())), w, h)).halved();
}

}  // namespace art

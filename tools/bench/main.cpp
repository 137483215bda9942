// Measures what the game promises: `build/bench [SCENE]`. Nothing here decides whether a test passes.
#include <chrono>
#include <cstdio>
#include <fstream>

#include <SDL.h>

#include "engine/draw/graphics.h"
#include "engine/platform/loop.h"
#include "engine/scene/scenes.h"

using namespace engine;

namespace {

double milliseconds(int times, const std::function<void()>& work) {
    auto start = std::chrono::steady_clock::now();
    for (int i = 0; i < times; i++) work();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count() / times;
}

long memory(const char* line) {
    std::ifstream status("/proc/self/status");
    for (std::string word; status >> word;)
        if (long kilobytes; word == line && status >> kilobytes) return kilobytes / 1024;
    return 0;
}

void row(const char* what, double value, const char* unit, const std::string& bar) {
    std::printf("%-44s %10.2f %-6s %s\n", what, value, unit, bar.c_str());
}

}  // namespace

int main(int argc, char** argv) {
    const std::string scene = argc > 1 ? argv[1] : "Gallery";
    auto load = scenes().load(scene, Scenes::Mode::Single);
    row("scene ready", milliseconds(1, [&] { while (!load->done()) playFrame(steadyStep); }), "ms", "");
    for (int i = 0; i < 120; i++) playFrame(steadyStep);

    const double logic = milliseconds(3600, [] { playFrame(steadyStep); });
    row("a frame, logic alone", logic, "ms", "under 1");
    row("a minute of play", logic * 3.6, "s", "under 0.3");
    const long before = memory("VmRSS:");
    row("memory without drawing", double(before), "MB", "under 150");

    if (!graphics().open(1920, 1080, false, "bench")) return 1;
    for (int i = 0; i < 5; i++) drawFrame();
    std::vector<Graphics::Call> calls;
    graphics().recording = &calls;
    drawFrame();
    graphics().recording = nullptr;
    size_t quads = 0;
    for (auto& call : calls) quads += call.indices.size() / 6;

    // The same triangles by hand, in turn with the game's own drawing, so that both meet the same machine. Reading a pixel
    // waits until the driver is done.
    auto wait = [] {
        uint32_t pixel;
        SDL_Rect one{0, 0, 1, 1};
        SDL_RenderReadPixels(graphics().renderer(), &one, SDL_PIXELFORMAT_RGBA32, &pixel, 4);
    };
    auto bare = [&] {
        graphics().begin();
        for (auto& call : calls) graphics().draw(call.page, call.corners, call.indices, call.clip);
        graphics().end();
        wait();
    };
    auto game = [&] {
        drawFrame();
        wait();
    };
    std::vector<double> own, plain;
    for (int i = 0; i < 300; i++) {
        plain.push_back(milliseconds(1, bare));
        own.push_back(milliseconds(1, game));
    }
    auto middle = [](std::vector<double>& all) {
        std::nth_element(all.begin(), all.begin() + long(all.size() / 2), all.end());
        return all[all.size() / 2];
    };
    row("drawing a frame", middle(own), "ms", "");
    row("the same triangles in a bare loop", middle(plain), "ms", "");
    row("drawing against the bare loop", middle(own) / middle(plain), "x", "at most 1.3");
    row("draw calls", double(calls.size()), "", "under 20, 60 with a full screen open");
    row("quads", double(quads), "", "");
    graphics().close();
}

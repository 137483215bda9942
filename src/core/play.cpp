#include "core/play.h"

#include "engine/base/log.h"
#include "engine/base/random.h"
#include "engine/draw/graphics.h"
#include "engine/platform/files.h"
#include "engine/platform/loop.h"
#include "engine/platform/window.h"
#include "engine/scene/scenes.h"
#include "engine/sound/mixer.h"

using namespace engine;

int play(const Options& options) {
    const bool headless = options.headlessSeconds >= 0;
    if (!options.saveFolder.empty()) setSaveFolder(options.saveFolder);
    if (options.seed >= 0) dice().reseed(uint64_t(options.seed));
    if (!headless && !window().open("Vesperin")) return 1;
    openSound(!headless);

    bool ending = false;
    scenes().load(options.scene.empty() ? "Gallery" : options.scene, Scenes::Mode::Single);
    double played = 0;
    while (!ending && (!headless || played < options.headlessSeconds)) {
        if (!headless) window().listen();
        playFrame(steadyStep);
        played += steadyStep;
        if (!headless) drawFrame();
    }
    if (!options.shotFile.empty()) {
        if (!graphics().isOpen() && !graphics().open(1920, 1080, false, "Vesperin")) return 1;
        drawFrame();
        if (!graphics().savePicture(options.shotFile)) return 1;
    }
    graphics().close();
    return 0;
}

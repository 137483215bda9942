/*
 * Runs a step of play and a drawing pass as separate calls, so a headless run can make the first
 * without the second. Input is delivered ahead of the scenes, hooks and routines that may ask for
 * it, and endFrame closes it after them.
 */
#include "engine/platform/loop.h"

#include "engine/draw/draw_tree.h"
#include "engine/draw/font.h"
#include "engine/draw/graphics.h"
#include "engine/draw/painter.h"
#include "engine/figure/figure.h"
#include "engine/input/input.h"
#include "engine/scene/scenes.h"
#include "engine/tree/frame.h"
#include "engine/world/contacts.h"

namespace engine {

void playFrame(float seconds) {
    frameTime().advance(seconds);
    input().deliver();
    scenes().step();
    Frame::callFrameHooks();
    routines::step();
    Figure::stepAll();
    Collider::meetAll();
    Frame::callLateHooks();
    Frame::finish();
    input().endFrame();
}

void drawFrame() {
    if (!graphics().isOpen()) return;
    // Built by the first call that finds graphics open, then reused for later frames.
    static Painter painter;
    graphics().begin();
    font().makeRoom();
    drawTree(painter);
    graphics().end();
}

}  // namespace engine

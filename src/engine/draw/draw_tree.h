#pragma once

namespace engine {

class Painter;

/// Draws what can be seen: the world through its camera, in the order of the drawing numbers, then the canvases.
void drawTree(Painter& painter);

}  // namespace engine

#pragma once
#include <unordered_set>

namespace engine {

class Node;
class Painter;

/// Draws what can be seen: the world through its camera, in the order of the drawing numbers, then the canvases.
void drawTree(Painter& painter);

/// The nodes of the world whose own drawing is switched off; their children and their behaviour are not affected.
inline std::unordered_set<const Node*> undrawn;

}  // namespace engine

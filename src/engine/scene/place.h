#pragma once

namespace engine {

class Markup;
class Node;

/// Gives a node the place, size and look that its element tells.
///
/// A box hangs on the sides that it names: `left="20" width="100"` keeps its distance from the left, `left="20"
/// right="20"` stretches, neither stands in the middle (`x="-40"` moves it from there). The same holds for `top`,
/// `bottom`, `height` and `y`. Without any size it takes its content's, and without that it fills its parent.
///
/// `needs="$icon"` hides a piece of a template for which nothing is given.
void place(Node& node, const Markup& markup);

}  // namespace engine
